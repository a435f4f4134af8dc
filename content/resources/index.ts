/*
 * Gathers the login, account, notice and waiting screens, with the cells of their lists, into one
 * bundle under "item" and "UI". The bundle adds to these prefabs the picture page that they need.
 */
import { type BundleSource, pictures } from 'engine';
import { listed, prefabBundle } from 'content/families';
import { pageCell, serverCell } from './item/servers';
import { buyLoading } from './ui/BuyLoading';
import { guestScreen } from './ui/LoginChangeUI';
import { agreementScreen } from './ui/LoginTipsUI';
import { loginScreen } from './ui/LoginUI';
import { netOverlay } from './ui/netUI';
import { accountScreen } from './ui/RegisterUI';
import { serverScreen } from './ui/SelectServerUI';
import { developerLogin, lineRow } from './ui/TestLoginUI';
import { numberToast, rewardToast, textToast } from './ui/toasts';
import { privacyScreen } from './ui/UserPrivacyUI';
import { waitingPanel } from './ui/watingUI';

const screens = prefabBundle({
  item: listed(pageCell, serverCell, lineRow),
  UI: listed(
    ...[textToast, numberToast, rewardToast, waitingPanel, netOverlay, privacyScreen, buyLoading],
    ...[loginScreen, agreementScreen, serverScreen, accountScreen, guestScreen, developerLogin],
  ),
});

/** What can be shown before anything else is loaded. All of it is made of pictures from one page. */
export const bundle: BundleSource = {
  ...screens,
  // One picture is enough to find the page it lies on. As a function, this looks the page up when
  // asked, not while the module loads.
  pages: () => pictures.pagesOf(['resources/kit/popup']),
};
