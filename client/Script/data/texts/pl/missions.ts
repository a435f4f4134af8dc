/*
 * Supplies the Polish wording of the mission screen, covering the daily, story and achievement
 * tabs, as plain data under task_ keys.
 */
import type { Texts } from '../Texts';

/**
 * 'Dzienne' is plural to agree with 'Misje', so a different noun for missions would need a
 * different form here. 'Nowe misje za' is unfinished by itself and expects the remaining time
 * after it. The chapter number replaces {1}, giving "Rozdział 3" for chapter 3.
 */
export const missions: Texts = {
  task_Tile: 'Misje',
  task_DailyTile: 'Dzienne',
  task_StoryTile: 'Fabuła',
  task_AchieveTile: 'Osiągnięcia',
  task_DailyGet: 'w dzisiejszych kufrach',
  task_daily_time: 'Nowe misje za',
  task_achievePoint: 'Punkty osiągnięć:',
  task_storyChapter: 'Rozdział {1}',
  task_storyStay: '<color=#0fffff>Ciąg dalszy nastąpi</color>',
  task_storyAllCom: 'Wszystkie rozdziały fabuły ukończone',
  task_itemRw: 'Nagroda:',
  task_itemBtnClaim: 'Odbierz',
  task_itemBtnGo: 'Leć',
  task_itemBtnCompleted: 'Gotowe',
};
