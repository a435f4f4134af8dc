/*
 * Gives the Traditional Chinese wording of the mission screen, its rewards and its buttons.
 */
import type { Texts } from '../Texts';

/**
 * In `task_storyStay` the colour tags are part of the text.
 */
export const missions: Texts = {
  task_Tile: '任務',
  task_DailyTile: '每日',
  task_StoryTile: '劇情',
  task_AchieveTile: '成就',
  task_DailyGet: '今日寶箱可得',
  task_daily_time: '更新倒數',
  task_achievePoint: '成就點數',
  task_storyChapter: '第{1}章',
  task_storyStay: '<color=#0fffff>敬請期待</color>',
  task_storyAllCom: '目前的劇情任務已全部完成',
  task_itemRw: '獎勵：',
  task_itemBtnClaim: '領取',
  task_itemBtnGo: '前往',
  task_itemBtnCompleted: '已完成',
};
