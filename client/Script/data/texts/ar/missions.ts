/*
 * Holds the Arabic mission texts, which ar.ts spreads into the Arabic table.
 */
import type { Texts } from '../Texts';

/**
 * The keys match those of the German and English mission tables; only the values are translated,
 * while {1} and the color tag stay as they are.
 */
export const missions: Texts = {
  task_Tile: 'المهام',
  task_DailyTile: 'يومية',
  task_StoryTile: 'القصة',
  task_AchieveTile: 'الإنجازات',
  task_DailyGet: 'في صناديق اليوم',
  task_daily_time: 'مهام جديدة بعد',
  task_achievePoint: 'نقاط الإنجاز:',
  task_storyChapter: 'الفصل {1}',
  task_storyStay: '<color=#0fffff>ترقّب المزيد</color>',
  task_storyAllCom: 'أكملت كل فصول القصة المتاحة',
  task_itemRw: 'المكافأة:',
  task_itemBtnClaim: 'استلام',
  task_itemBtnGo: 'انطلق',
  task_itemBtnCompleted: 'مكتملة',
};
