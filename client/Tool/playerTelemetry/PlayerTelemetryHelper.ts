import { device } from 'client/Tool/device';
import { callHost } from 'client/Tool/hostBridge';
import { GameEvent } from 'client/Script/game/manager/GameEvent';
import { kwaiHelper } from './kwaiHelper';

type Parameter = string | undefined;

/** Reports moments of the player's life to whoever has brought the player here. Nothing waits for that. */
export class PlayerTelemetryHelper {
  static sendLaunchEvent(): void {
    kwaiHelper.launch();
  }

  static sendLoginEvent(): void {
    this.sendEventSystem(GameEvent.EVENT_LOGIN);
  }

  static sendRegisterEvent(): void {
    kwaiHelper.completeRegistration();
    this.sendEventSystem('register');
  }

  static placeOrder(): void {
    kwaiHelper.placeOrder();
  }

  /** A payment page opens. */
  static sendAddToCartEvent(): void {
    kwaiHelper.addToCart();
  }

  /** A card payment is confirmed. */
  static sendPurchaseEvent(): void {
    kwaiHelper.purchase();
  }

  /** Into the event log of the host, where it keeps one. */
  static sendEventSystem(
    eventName: string,
    ...[one = 'null', two = 'null', three = 'null', four = 'null']: Parameter[]
  ): void {
    console.log(
      `sendEventSystem eventName = ${eventName} param1 = ${one} param2 = ${two} param3 = ${three} param4 = ${four}`,
    );
    if (device.system === 'ios') callHost('logEvent', [eventName, one, two, three, four].join('#'));
  }
}
