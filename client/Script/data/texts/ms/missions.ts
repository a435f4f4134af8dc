/*
 * Supplies the Malay wording of the mission screen, with its daily, story and achievement tabs, as
 * plain data under task_ keys.
 */
import type { Texts } from '../Texts';

/**
 * Some values are fragments that need a neighbour: 'Misi baharu dalam' ends in a preposition and
 * expects a time after it, while 'dalam peti hari ini' continues something placed before it. The
 * color tag in task_storyStay is markup, so translate the words between its two halves and keep
 * both halves.
 */
export const missions: Texts = {
  task_Tile: 'Misi',
  task_DailyTile: 'Harian',
  task_StoryTile: 'Cerita',
  task_AchieveTile: 'Pencapaian',
  task_DailyGet: 'dalam peti hari ini',
  task_daily_time: 'Misi baharu dalam',
  task_achievePoint: 'Mata pencapaian:',
  task_storyChapter: 'Bab {1}',
  task_storyStay: '<color=#0fffff>Nantikan</color>',
  task_storyAllCom: 'Semua bab cerita setakat ini sudah selesai',
  task_itemRw: 'Ganjaran:',
  task_itemBtnClaim: 'Tuntut',
  task_itemBtnGo: 'Jom',
  task_itemBtnCompleted: 'Selesai',
};
