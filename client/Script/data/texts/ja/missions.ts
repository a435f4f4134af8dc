/*
 * Supplies the Japanese wording of the mission screens, from tab titles to reward and button
 * labels.
 */
import type { Texts } from '../Texts';

/**
 * The chapter number stands inside its counter, so 3 gives "第3章"; text on both sides of {1}
 * belongs to it. Labels use the full-width colon.
 */
export const missions: Texts = {
  task_Tile: 'ミッション',
  task_DailyTile: 'デイリー',
  task_StoryTile: 'ストーリー',
  task_AchieveTile: '実績',
  task_DailyGet: '本日の宝箱',
  task_daily_time: '次の更新まで',
  task_achievePoint: '実績ポイント：',
  task_storyChapter: '第{1}章',
  task_storyStay: '<color=#0fffff>続きをお楽しみに</color>',
  task_storyAllCom: '現在のストーリーは全章クリア済みです',
  task_itemRw: '報酬：',
  task_itemBtnClaim: '受取',
  task_itemBtnGo: '移動',
  task_itemBtnCompleted: '達成',
};
