/*
 * Supplies the Japanese battle texts: instructor's lines, the offer to fly on after being shot
 * down, and the victory, defeat and pause dialogs.
 */
import { lines, type Texts } from '../Texts';

/**
 * The two pieces of tips_helpTips form one sentence broken after its comma, so they have to be
 * edited together and keep their order. The level number sits in the sentence without spaces: 12
 * gives "ステージ12クリア".
 */
export const battle: Texts = {
  guide_drag: 'ドラッグで飛ぶんだ！　まず左、それから右だ。',
  guide_speaker: '教官',
  guide_goon: 'タップして次へ',

  tips_helpTile: '撃墜された！',
  tips_helpIntroduce: 'すぐに空へ戻りますか？',
  tips_helpTips: lines('機体を修理して、', 'そのまま戦闘を続けます。'),
  tips_victoryText: '見事な飛びっぷり！　ステージクリアです。',
  tips_victoryLast: lines('全ステージ制覇！', 'この空はもう、思いのままです。'),
  tips_victoryCleared: 'ステージ{1}クリア',
  tips_victoryNext: '次のステージ',
  tips_victoryBack: '戻る',
  tips_victoryEndlessNext: '次のステージ',
  tips_victoryEndlessBack: '戻る',
  tips_defeatReached: 'ステージ{1}まで到達！　もう一度？',
  tips_defeatTips: '強くなるには',
  tips_defeatBack: '戻る',
  tips_defeatAgain: '再挑戦',
  tips_pauseGameTile: '一時停止中',
  tips_pauseGameContent: '今離脱すると、この戦闘で手に入れたものは失われます。',
  tips_pauseGameCancel: '飛び続ける',
  tips_pauseGameQuit: '離脱',

  // What helps after a defeat.
  JumpExcel_jump_name_6: 'エネルギーをスキルに使おう',
  JumpExcel_jump_name_7: '装備を強化しよう',
  JumpExcel_jump_name_8: 'ショップで良い装備を探そう',
};
