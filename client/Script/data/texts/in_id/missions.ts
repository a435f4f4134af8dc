/*
 * Supplies the Indonesian wording of the mission screens as one flat key-to-text table, with {1}
 * marking the value to be put in.
 */
import type { Texts } from '../Texts';

/**
 * The chapter number goes in for {1}, so 3 gives "Bab 3". Labels ending in a colon carry no value
 * themselves, and the color tag needs both its halves.
 */
export const missions: Texts = {
  task_Tile: 'Misi',
  task_DailyTile: 'Harian',
  task_StoryTile: 'Cerita',
  task_AchieveTile: 'Pencapaian',
  task_DailyGet: 'di peti hari ini',
  task_daily_time: 'Misi baru dalam',
  task_achievePoint: 'Poin pencapaian:',
  task_storyChapter: 'Bab {1}',
  task_storyStay: '<color=#0fffff>Tunggu lanjutannya</color>',
  task_storyAllCom: 'Semua bab misi cerita yang ada sudah selesai',
  task_itemRw: 'Hadiah:',
  task_itemBtnClaim: 'Klaim',
  task_itemBtnGo: 'Ayo',
  task_itemBtnCompleted: 'Selesai',
};
