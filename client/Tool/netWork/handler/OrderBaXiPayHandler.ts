/*
 * Opens the payment page at the address that the server sends, after reporting the step to
 * telemetry. Without an address neither happens. A refusal shows its text and takes the loading
 * display away.
 */
import { PlayerTelemetryHelper } from 'client/Tool/playerTelemetry/PlayerTelemetryHelper';
import { BuyMgr } from 'client/Script/game/manager/BuyMgr';
import { openNewUrl } from 'client/Script/game/util/addresses';
import { showTips } from 'client/Script/game/util/toasts';
import type { IHandler } from '../IHandler';
import { bundle } from '../protobufBundle/bundle';

/** A card payment goes on, on a page of its own. */
export class OrderBaXiPayHandler implements IHandler {
  execute(data: Uint8Array): void {
    const { payUrl } = bundle.order.OrderBaXiPayResp.decode(data);
    if (!payUrl) return;
    PlayerTelemetryHelper.sendAddToCartEvent();
    openNewUrl(payUrl);
  }

  failed(text: string): void {
    showTips(text);
    BuyMgr.ins.hideBuyLoading();
  }
}
