import { listed } from 'content/families';
import { videoStandIn } from './ADUI';
import { defeat } from './DefeatUI';
import { battle } from './GameUI';
import { reviveOffer } from './HelpUI';
import { homePage } from './HomeUI';
import { levelMap } from './LevelUI';
import { loading } from './LoadingUI';
import { hall } from './MainUI';
import { pauseScreen } from './PauseGameUI';
import { rewards } from './RewardUI';
import { messageBox } from './TipsUI';
import { endlessVictory, victory } from './victory';

/** Screens and popups, by the names that open them. */
export const screens = listed(
  battle,
  defeat,
  endlessVictory,
  hall,
  homePage,
  levelMap,
  loading,
  messageBox,
  pauseScreen,
  reviveOffer,
  rewards,
  victory,
  videoStandIn,
);
