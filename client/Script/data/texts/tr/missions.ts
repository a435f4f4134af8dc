/*
 * Gives the Turkish wording of the mission screen: its tabs, chapter headings, rewards and button
 * labels.
 */
import type { Texts } from '../Texts';

/**
 * `task_storyStay` brings its own colour tags, so new wording belongs between them.
 */
export const missions: Texts = {
  task_Tile: 'Görevler',
  task_DailyTile: 'Günlük',
  task_StoryTile: 'Hikâye',
  task_AchieveTile: 'Başarımlar',
  task_DailyGet: 'bugünün sandıklarında',
  task_daily_time: 'Yeni görevlere:',
  task_achievePoint: 'Başarım puanı:',
  task_storyChapter: '{1}. Kısım',
  task_storyStay: '<color=#0fffff>Devamı yakında</color>',
  task_storyAllCom: 'Hikâyenin bütün kısımlarını tamamladın',
  task_itemRw: 'Ödül:',
  task_itemBtnClaim: 'Al',
  task_itemBtnGo: 'Git',
  task_itemBtnCompleted: 'Tamamlandı',
};
