import { listed, prefabBundle } from 'content/families';
import { loginScreen } from './ui/LoginUI';
import { netOverlay } from './ui/netUI';
import { numberToast, rewardToast, textToast } from './ui/toasts';
import { privacyScreen } from './ui/UserPrivacyUI';
import { waitingPanel } from './ui/watingUI';

/** What can be shown before anything else is loaded. */
export const bundle = prefabBundle({
  UI: listed(textToast, numberToast, rewardToast, waitingPanel, netOverlay, privacyScreen, loginScreen),
});
