/** What the web page may provide to follow its advertisements. */
interface Pixel {
  instance(id: string): { track(event: string): void } | null | undefined;
}

const pixel = () => (globalThis as { kwaiq?: Pixel }).kwaiq;

/** The pixel is somebody else's: whatever happens in there, the game goes on. */
const tracks = (event: string) => (): void => {
  try {
    pixel()?.instance(kwaiHelper.pixelId)?.track(event);
  } catch (error) {
    console.warn('The pixel has failed', error);
  }
};

/** Tells the page's advertising pixel about moments of the player's life. Without one, nothing happens. */
export class kwaiHelper {
  static pixelId = '000000000000000';

  static launch = tracks('launch');
  static completeRegistration = tracks('completeRegistration');
  static addToCart = tracks('addToCart');
  static purchase = tracks('purchase');
  static placeOrder(): void {
    if (!pixel()) console.log('placeOrder: kwaiq is not defined');
    tracks('placeOrder')();
  }

  // For campaigns that follow more than the game reports today.
  static addPaymentInfo = tracks('addPaymentInfo');
  static addToWishlist = tracks('addToWishlist');
  static subscribe = tracks('subscribe');
  static adClick = tracks('adClick');
  static adShown = tracks('adShown');
  static download = tracks('download');
  static firstDeposit = tracks('firstDeposit');
  static creditCardApplication = tracks('creditCardApplication');
  static keyInappEvent2 = tracks('keyInappEvent2');
  static keyInappEvent3 = tracks('keyInappEvent3');
  static keyInappEvent4 = tracks('keyInappEvent4');
  static guideDone = tracks('guideDone');
  static levelPassed = tracks('levelPassed');
  static levelFailed = tracks('levelFailed');
  static missionDone = tracks('missionDone');
  static signIn = tracks('signIn');
  static boxOpened = tracks('boxOpened');
  static planeUnlocked = tracks('planeUnlocked');
  static invite = tracks('invite');
  static share = tracks('share');
  static search = tracks('search');
  static rate = tracks('rate');
}
