/*
 * Supplies the Romanian words for the mission screens: tabs, chapter headings, rewards and the
 * buttons of a mission.
 */
import type { Texts } from '../Texts';

/**
 * Some values are only part of what is read: "Misiuni noi în" breaks off before a time, and labels
 * ending in a colon lead up to a value. With 3 for {1}, task_storyChapter reads "Capitolul 3".
 */
export const missions: Texts = {
  task_Tile: 'Misiuni',
  task_DailyTile: 'Zilnice',
  task_StoryTile: 'Poveste',
  task_AchieveTile: 'Realizări',
  task_DailyGet: 'în cuferele de azi',
  task_daily_time: 'Misiuni noi în',
  task_achievePoint: 'Puncte de realizări:',
  task_storyChapter: 'Capitolul {1}',
  task_storyStay: '<color=#0fffff>Va urma</color>',
  task_storyAllCom: 'Ai terminat toate capitolele de până acum',
  task_itemRw: 'Recompensă:',
  task_itemBtnClaim: 'Ridică',
  task_itemBtnGo: 'Mergi',
  task_itemBtnCompleted: 'Gata',
};
