/*
 * Holds the English mission texts, which en.ts spreads into the English table and which other
 * languages fall back on.
 */
import type { Texts } from '../Texts';

/**
 * task_storyChapter takes the chapter as {1}, so 3 gives "Chapter 3"; the labels that end in a
 * colon hold no placeholder, so their values are not part of the text.
 */
export const missions: Texts = {
  task_Tile: 'Missions',
  task_DailyTile: 'Daily',
  task_StoryTile: 'Story',
  task_AchieveTile: 'Achievements',
  task_DailyGet: "in today's chests",
  task_daily_time: 'New missions in',
  task_achievePoint: 'Achievement points:',
  task_storyChapter: 'Chapter {1}',
  task_storyStay: '<color=#0fffff>Stay tuned</color>',
  task_storyAllCom: 'Completed all current main line mission chapters',
  task_itemRw: 'Reward:',
  task_itemBtnClaim: 'Claim',
  task_itemBtnGo: 'Go',
  task_itemBtnCompleted: 'Completed',
};
