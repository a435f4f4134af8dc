/*
 * Supplies the Thai words for the mission screens: tabs, chapter headings, rewards and the buttons
 * of a mission.
 */
import type { Texts } from '../Texts';

/**
 * "ภารกิจใหม่ในอีก" leads up to a time and is incomplete without it. With 3 for {1},
 * task_storyChapter reads "บทที่ 3". The tags in task_storyStay stay in Latin letters, because
 * they are marks and not words.
 */
export const missions: Texts = {
  task_Tile: 'ภารกิจ',
  task_DailyTile: 'รายวัน',
  task_StoryTile: 'เนื้อเรื่อง',
  task_AchieveTile: 'ความสำเร็จ',
  task_DailyGet: 'ในหีบของวันนี้',
  task_daily_time: 'ภารกิจใหม่ในอีก',
  task_achievePoint: 'แต้มความสำเร็จ:',
  task_storyChapter: 'บทที่ {1}',
  task_storyStay: '<color=#0fffff>โปรดติดตามตอนต่อไป</color>',
  task_storyAllCom: 'ทำภารกิจเนื้อเรื่องครบทุกบทที่มีแล้ว',
  task_itemRw: 'รางวัล:',
  task_itemBtnClaim: 'รับ',
  task_itemBtnGo: 'ไป',
  task_itemBtnCompleted: 'สำเร็จ',
};
