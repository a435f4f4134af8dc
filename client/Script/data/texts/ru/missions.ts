/*
 * Supplies the Russian words for the mission screens: tabs, chapter headings, rewards and the
 * buttons of a mission.
 */
import type { Texts } from '../Texts';

/**
 * "Новые через" stops where a time has to follow, so it can't be reworded without regard to what
 * comes after it. The colour tags around task_storyStay count as marks and have to match the
 * English ones exactly, colour code included.
 */
export const missions: Texts = {
  task_Tile: 'Задания',
  task_DailyTile: 'Ежедневные',
  task_StoryTile: 'Сюжет',
  task_AchieveTile: 'Достижения',
  task_DailyGet: 'в сундуках дня',
  task_daily_time: 'Новые через',
  task_achievePoint: 'Очки достижений:',
  task_storyChapter: 'Глава {1}',
  task_storyStay: '<color=#0fffff>Продолжение следует</color>',
  task_storyAllCom: 'Все главы сюжета пройдены',
  task_itemRw: 'Награда:',
  task_itemBtnClaim: 'Забрать',
  task_itemBtnGo: 'Вперёд',
  task_itemBtnCompleted: 'Готово',
};
