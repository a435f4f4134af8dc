/*
 * Holds the en_ph wording for flight lessons, pause, revive, victory and defeat, plus the hints
 * offered after a defeat. The keys are the same as in the Spanish battle texts; only the values
 * differ between languages, so a key must be renamed in both.
 */
import { lines, type Texts } from '../Texts';

/**
 * {1} stands for a level number: with 7, tips_victoryCleared reads "Na-clear ang Level 7". Texts
 * of two parts go through lines, which takes each part as its own argument. The Endless buttons
 * repeat the wording of the normal victory buttons but have their own keys, so changing one pair
 * leaves the other as it was. tips_pauseGameContent warns that quitting loses everything earned in
 * the battle, which must stay true of the quit button.
 */
export const battle: Texts = {
  guide_drag: 'I-drag para lumipad! Pakaliwa muna, tapos pakanan.',
  guide_speaker: 'Instructor',
  guide_goon: 'I-tap para magpatuloy',

  tips_helpTile: 'Napabagsak',
  tips_helpIntroduce: 'Lipad ulit agad?',
  tips_helpTips: lines('Aayusin ang plane mo', 'at tuloy ang laban.'),
  tips_victoryText: 'Ang lupit! Na-clear natin ang level na ito.',
  tips_victoryLast: lines('Iyon na ang huling level.', 'Sa iyo na ang langit.'),
  tips_victoryCleared: 'Na-clear ang Level {1}',
  tips_victoryNext: 'Next Level',
  tips_victoryBack: 'Balik',
  tips_victoryEndlessNext: 'Next Level',
  tips_victoryEndlessBack: 'Balik',
  tips_defeatReached: 'Umabot ka sa level {1}. Isa pa?',
  tips_defeatTips: 'Ganito ka lalakas',
  tips_defeatBack: 'Balik',
  tips_defeatAgain: 'Isa Pa',
  tips_pauseGameTile: 'Naka-pause ang Laban',
  tips_pauseGameContent: 'Kung aalis ka ngayon, mawawala ang lahat ng nakuha mo sa labang ito.',
  tips_pauseGameCancel: 'Lipad Pa',
  tips_pauseGameQuit: 'Umalis',

  // What helps after a defeat.
  JumpExcel_jump_name_6: 'Mag-ipon ng energy para sa skills',
  JumpExcel_jump_name_7: 'I-upgrade ang equipment mo',
  JumpExcel_jump_name_8: 'Humanap ng mas maganda sa shop',
};
