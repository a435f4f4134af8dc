/*
 * Hands the code of the new order and its recharge id on to `BuyMgr` for payment. A refusal shows
 * its text and takes the loading display away.
 */
import { BuyMgr } from 'client/Script/game/manager/BuyMgr';
import { showTips } from 'client/Script/game/util/toasts';
import type { IHandler } from '../IHandler';
import { bundle } from '../protobufBundle/bundle';

/** The server has opened an order: it can be paid. */
export class GetOrderCodeHandler implements IHandler {
  execute(data: Uint8Array): void {
    const { orderCode, rechargeId } = bundle.order.GetOrderCodeResp.decode(data);
    BuyMgr.ins.payOrder(orderCode, rechargeId);
  }

  failed(text: string): void {
    showTips(text);
    BuyMgr.ins.hideBuyLoading();
  }
}
