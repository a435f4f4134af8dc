/*
 * Brings the screens and popups together in families, from which they are asked for by name. The
 * modules imported here build the pages, and nothing is laid out in this place. `screens` is a
 * plain list, so a new popup has to be both imported and handed to `listed` before it belongs to
 * the family. The hangar has a family of its own, because that one also answers with names that
 * depend on the pictures at hand.
 */
import { pictures } from 'engine';
import { type Family, listed } from 'content/families';
import { videoStandIn } from './ADUI';
import { bag } from './BackpackUI';
import { boxOpening } from './BoxDrawUI';
import { scrapyard } from './DecomposeEquipUI';
import { defeat } from './DefeatUI';
import { hangar } from './EquipUI';
import { workshop } from './EquipUpUI';
import { battle } from './GameUI';
import { reviveOffer } from './HelpUI';
import { homePage } from './HomeUI';
import { languageChoice } from './LanguageUI';
import { leaderboards } from './LeaderboardUI';
import { mailbox, mailDetails } from './mails';
import { dailyNotes } from './RecordUI';
import { signIn } from './SignInUI';
import { missionScreen } from './TaskUI';
import { itemDetails } from './ItemUI';
import { levelMap } from './LevelUI';
import { loading } from './LoadingUI';
import { hall } from './MainUI';
import { idleRewards } from './NoHookAwardsUI';
import { pauseScreen } from './PauseGameUI';
import { cardPayment } from './PayUI';
import { planeStars } from './PlaneUpUI';
import { rewards } from './RewardUI';
import { quantityPopup } from './ShopBuyUI';
import { poolPreview } from './ShopDrawUI';
import { settings } from './SettingUI';
import { shop } from './ShopUI';
import { developerPanel } from './TestUI';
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
  ...[workshop, scrapyard, planeStars, bag, itemDetails],
  ...[shop, quantityPopup, poolPreview, boxOpening, idleRewards, cardPayment],
  missionScreen,
  signIn,
  mailbox,
  mailDetails,
  leaderboards,
  dailyNotes,
  ...[settings, languageChoice, developerPanel],
);

/** Any plane may stand in it. */
export const hangarScreen: Family = {
  ...listed(hangar),
  // A function and not a list, so the names are looked up when somebody asks and not while this
  // module loads.
  more: () => pictures.names('GameSpine/player_role_'),
};
