/*
 * Gives the Simplified Chinese wording for battle, from the flying lesson to the victory, defeat
 * and pause panels and the hints after a defeat.
 */
import { lines, type Texts } from '../Texts';

/**
 * `{1}` stands inside the ordinal, so 3 reads `第3关`. The first part of `tips_helpTips` ends in a
 * comma because both parts form one sentence.
 */
export const battle: Texts = {
  guide_drag: '按住战机拖动就能飞！先往左，再往右。',
  guide_speaker: '教官',
  guide_goon: '点击继续',

  tips_helpTile: '战机被击落',
  tips_helpIntroduce: '马上重返蓝天？',
  tips_helpTips: lines('战机当场修好，', '战斗继续进行。'),
  tips_victoryText: '太强了！本关顺利通过。',
  tips_victoryLast: lines('全部通关！', '整片天空都是你的了。'),
  tips_victoryCleared: '第{1}关已通过',
  tips_victoryNext: '下一关',
  tips_victoryBack: '返回',
  tips_victoryEndlessNext: '下一关',
  tips_victoryEndlessBack: '返回',
  tips_defeatReached: '你飞到了第{1}关，再来一次？',
  tips_defeatTips: '想变强，试试这些',
  tips_defeatBack: '返回',
  tips_defeatAgain: '再来一次',
  tips_pauseGameTile: '战斗暂停',
  tips_pauseGameContent: '现在退出，本场战斗的收获就全没了。',
  tips_pauseGameCancel: '继续飞',
  tips_pauseGameQuit: '退出',

  // What helps after a defeat.
  JumpExcel_jump_name_6: '多捡能量，拿去放技能',
  JumpExcel_jump_name_7: '升级你的装备',
  JumpExcel_jump_name_8: '去商店淘点好装备',
};
