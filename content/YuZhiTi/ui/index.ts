import { listed } from 'content/families';
import { videoStandIn } from './ADUI';
import { battle } from './GameUI';
import { homePage } from './HomeUI';
import { levelMap } from './LevelUI';
import { loading } from './LoadingUI';
import { hall } from './MainUI';
import { rewards } from './RewardUI';
import { messageBox } from './TipsUI';
import { endlessVictory, victory } from './victory';

/** Screens and popups, by the names that open them. */
export const screens = listed(
  battle,
  endlessVictory,
  hall,
  homePage,
  levelMap,
  loading,
  messageBox,
  rewards,
  victory,
  videoStandIn,
);
