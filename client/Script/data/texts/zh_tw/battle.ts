/*
 * Gives the Traditional Chinese wording for battle, from the flying lesson to the victory, defeat
 * and pause panels and the hints after a defeat.
 */
import { lines, type Texts } from '../Texts';

/**
 * `{1}` stands inside the ordinal, so 3 reads `第3關`. Both parts of `tips_helpTips` form one
 * sentence, hence the comma that ends the first.
 */
export const battle: Texts = {
  guide_drag: '按住戰機拖曳就能飛！先往左，再往右。',
  guide_speaker: '教官',
  guide_goon: '點一下繼續',

  tips_helpTile: '戰機遭擊落',
  tips_helpIntroduce: '馬上重返天空？',
  tips_helpTips: lines('戰機立刻修好，', '戰鬥繼續進行。'),
  tips_victoryText: '太神啦！順利通過這一關。',
  tips_victoryLast: lines('全部破關！', '整片天空都是你的了。'),
  tips_victoryCleared: '第{1}關已通過',
  tips_victoryNext: '下一關',
  tips_victoryBack: '返回',
  tips_victoryEndlessNext: '下一關',
  tips_victoryEndlessBack: '返回',
  tips_defeatReached: '你飛到了第{1}關，再來一次？',
  tips_defeatTips: '想變強？試試這些',
  tips_defeatBack: '返回',
  tips_defeatAgain: '再來一次',
  tips_pauseGameTile: '戰鬥暫停',
  tips_pauseGameContent: '現在離開，這場戰鬥的收穫就全沒了。',
  tips_pauseGameCancel: '繼續飛',
  tips_pauseGameQuit: '離開',

  // What helps after a defeat.
  JumpExcel_jump_name_6: '多撿能量，拿來放技能',
  JumpExcel_jump_name_7: '升級你的裝備',
  JumpExcel_jump_name_8: '去商店找更好的裝備',
};
