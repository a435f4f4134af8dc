import { lines, type Texts } from '../Texts';

/** The lessons for beginners, pause, revive, victory and defeat. */
export const battle: Texts = {
  guide_drag: 'Drag to fly! First to the left, then to the right.',
  guide_speaker: 'Instructor',
  guide_goon: 'Tap to continue',

  tips_helpTile: 'Shot Down',
  tips_helpIntroduce: 'Get back in the air right away?',
  tips_helpTips: lines('Your plane is repaired', 'and the battle goes on.'),
  tips_victoryText: "It's so powerful. We successfully passed this level.",
  tips_victoryLast: lines('That was the last level.', 'The sky is yours.'),
  tips_victoryCleared: 'Level {1} cleared',
  tips_victoryNext: 'Next Level',
  tips_victoryBack: 'Back',
  tips_victoryEndlessNext: 'Next Level',
  tips_victoryEndlessBack: 'Back',
  tips_defeatReached: 'You made it to level {1}. Once more?',
  tips_defeatTips: "Here's how to get stronger",
  tips_defeatBack: 'Back',
  tips_defeatAgain: 'Try Again',
  tips_pauseGameTile: 'Battle Paused',
  tips_pauseGameContent: "Leave now and you'll lose everything you've won in this battle.",
  tips_pauseGameCancel: 'Keep Flying',
  tips_pauseGameQuit: 'Leave',

  // What helps after a defeat.
  JumpExcel_jump_name_6: 'Gather energy and spend it on skills',
  JumpExcel_jump_name_7: 'Upgrade your equipment',
  JumpExcel_jump_name_8: 'Find better gear in the shop',
};
