/*
 * Holds the German mission texts, which de.ts spreads into the German table.
 */
import type { Texts } from '../Texts';

/**
 * task_DailyGet and task_daily_time are fragments, not sentences: one starts in lower case and the
 * other ends on "in", so keep these open ends when rewording.
 */
export const missions: Texts = {
  task_Tile: 'Missionen',
  task_DailyTile: 'Täglich',
  task_StoryTile: 'Story',
  task_AchieveTile: 'Erfolge',
  task_DailyGet: 'in den Tagestruhen',
  task_daily_time: 'Neue Missionen in',
  task_achievePoint: 'Erfolgspunkte:',
  task_storyChapter: 'Kapitel {1}',
  task_storyStay: '<color=#0fffff>Es geht bald weiter</color>',
  task_storyAllCom: 'Du hast alle Kapitel der Story geschafft',
  task_itemRw: 'Belohnung:',
  task_itemBtnClaim: 'Abholen',
  task_itemBtnGo: 'Los',
  task_itemBtnCompleted: 'Geschafft',
};
