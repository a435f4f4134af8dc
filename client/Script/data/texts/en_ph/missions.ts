/*
 * Labels the mission screens in en_ph: the daily, story and achievement tabs, their progress lines
 * and the buttons on each mission. The import is for the type only and disappears when compiled,
 * so the module is plain data.
 */
import type { Texts } from '../Texts';

/**
 * Some values are only part of a phrase: "New missions in" needs a time after it, and "Achievement
 * points:" a number. In task_storyChapter {1} is the chapter, so 3 gives "Chapter 3". The color
 * tag in task_storyStay must keep its closing half.
 */
export const missions: Texts = {
  task_Tile: 'Missions',
  task_DailyTile: 'Daily',
  task_StoryTile: 'Story',
  task_AchieveTile: 'Achievements',
  task_DailyGet: 'sa chests ngayong araw',
  task_daily_time: 'New missions in',
  task_achievePoint: 'Achievement points:',
  task_storyChapter: 'Chapter {1}',
  task_storyStay: '<color=#0fffff>Abangan</color>',
  task_storyAllCom: 'Tapos mo na ang lahat ng story chapter sa ngayon',
  task_itemRw: 'Reward:',
  task_itemBtnClaim: 'Kunin',
  task_itemBtnGo: 'Go',
  task_itemBtnCompleted: 'Tapos Na',
};
