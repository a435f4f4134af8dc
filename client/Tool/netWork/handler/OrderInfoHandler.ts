import { PlayerTelemetryHelper } from 'client/Tool/playerTelemetry/PlayerTelemetryHelper';
import { PayPlatform } from 'client/Script/data/GameConfig';
import { liveScreen } from 'client/Script/game/util/liveScreen';
import type { IHandler } from '../IHandler';
import { bundle } from '../protobufBundle/bundle';

/** How the payment of an order has ended. */
export class OrderInfoHandler implements IHandler {
  execute(data: Uint8Array): void {
    const { code, platformType } = bundle.order.OrderPayInfo.decode(data);
    if (code !== 0) return;
    // What was paid for shows below the form.
    liveScreen('PayUI')?.closeUI();
    if (platformType === PayPlatform.ANDROID_H5PAY) PlayerTelemetryHelper.sendPurchaseEvent();
    else console.log('An order was paid on platform', platformType);
  }
}
