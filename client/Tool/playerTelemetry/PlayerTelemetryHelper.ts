import { kwaiHelper } from './kwaiHelper';

/** Reports moments of the player's life to whoever has brought the player here. */
export class PlayerTelemetryHelper {
  /** A payment page opens. */
  static sendAddToCartEvent(): void {
    kwaiHelper.addToCart();
  }

  /** A card payment is confirmed. */
  static sendPurchaseEvent(): void {
    kwaiHelper.purchase();
  }
}
