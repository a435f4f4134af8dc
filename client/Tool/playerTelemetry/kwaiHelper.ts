/** What the web page may provide to follow its advertisements. */
interface Pixel {
  instance(id: string): { track(event: string): void } | null | undefined;
}

/** Tells the page's advertising pixel about a few moments. Without one, nothing happens. */
export class kwaiHelper {
  static pixelId = '000000000000000';

  static addToCart = (): void => this.track('addToCart');
  static purchase = (): void => this.track('purchase');

  private static track(event: string): void {
    (globalThis as { kwaiq?: Pixel }).kwaiq?.instance(this.pixelId)?.track(event);
  }
}
