/*
 * Supplies the Korean wording of the mission screens: tabs, countdown label, story chapters,
 * rewards and buttons.
 */
import type { Texts } from '../Texts';

/**
 * The chapter number follows the word here, so 3 gives "챕터 3". The tags around the text of
 * task_storyStay are markup and stay untranslated.
 */
export const missions: Texts = {
  task_Tile: '임무',
  task_DailyTile: '일일',
  task_StoryTile: '스토리',
  task_AchieveTile: '업적',
  task_DailyGet: '오늘의 상자',
  task_daily_time: '새 임무까지',
  task_achievePoint: '업적 점수:',
  task_storyChapter: '챕터 {1}',
  task_storyStay: '<color=#0fffff>곧 공개됩니다</color>',
  task_storyAllCom: '지금 공개된 스토리를 모두 완료했습니다',
  task_itemRw: '보상:',
  task_itemBtnClaim: '받기',
  task_itemBtnGo: '이동',
  task_itemBtnCompleted: '완료',
};
