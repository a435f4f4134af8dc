/*
 * Holds the Arabic battle texts as a flat table that ar.ts spreads into the table of the whole
 * language.
 */
import { lines, type Texts } from '../Texts';

/**
 * The strings are stored in reading order, so an editor may display {1} or a full stop in another
 * place than it has in the string; move them by their position in the text, not by how they look.
 * Two texts go through lines, which puts \r\n between their parts, so each part is a line of its
 * own.
 */
export const battle: Texts = {
  guide_drag: 'اسحب لتطير! إلى اليسار أولًا، ثم إلى اليمين.',
  guide_speaker: 'المدرّب',
  guide_goon: 'اضغط للمتابعة',

  tips_helpTile: 'أُسقطت طائرتك',
  tips_helpIntroduce: 'هل تعود إلى الجو فورًا؟',
  tips_helpTips: lines('نُصلح طائرتك', 'وتستمر المعركة.'),
  tips_victoryText: 'يا لها من قوة! اجتزت المرحلة.',
  tips_victoryLast: lines('كانت هذه آخر مرحلة.', 'السماء لك الآن.'),
  tips_victoryCleared: 'اجتزت المرحلة {1}',
  tips_victoryNext: 'التالية',
  tips_victoryBack: 'رجوع',
  tips_victoryEndlessNext: 'التالية',
  tips_victoryEndlessBack: 'رجوع',
  tips_defeatReached: 'وصلت إلى المرحلة {1}. مرة أخرى؟',
  tips_defeatTips: 'هكذا تصبح أقوى',
  tips_defeatBack: 'رجوع',
  tips_defeatAgain: 'حاول مجددًا',
  tips_pauseGameTile: 'إيقاف مؤقت',
  tips_pauseGameContent: 'إن غادرت الآن فستخسر كل ما كسبته في هذه المعركة.',
  tips_pauseGameCancel: 'واصل الطيران',
  tips_pauseGameQuit: 'مغادرة',

  // What helps after a defeat.
  JumpExcel_jump_name_6: 'اجمع الطاقة وأنفقها على المهارات',
  JumpExcel_jump_name_7: 'رقِّ معداتك',
  JumpExcel_jump_name_8: 'في المتجر معدات أفضل',
};
