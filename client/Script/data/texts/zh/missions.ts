/*
 * Gives the Simplified Chinese wording of the mission screen, its rewards and its buttons.
 */
import type { Texts } from '../Texts';

/**
 * In `task_storyStay` the colour tags are part of the text.
 */
export const missions: Texts = {
  task_Tile: '任务',
  task_DailyTile: '每日',
  task_StoryTile: '主线',
  task_AchieveTile: '成就',
  task_DailyGet: '今日宝箱可得',
  task_daily_time: '刷新倒计时',
  task_achievePoint: '成就点',
  task_storyChapter: '第{1}章',
  task_storyStay: '<color=#0fffff>敬请期待</color>',
  task_storyAllCom: '当前主线任务已全部完成',
  task_itemRw: '奖励：',
  task_itemBtnClaim: '领取',
  task_itemBtnGo: '前往',
  task_itemBtnCompleted: '已完成',
};
