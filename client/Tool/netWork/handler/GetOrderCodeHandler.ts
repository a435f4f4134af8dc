import { BuyMgr } from 'client/Script/game/manager/BuyMgr';
import { GameUtil } from 'client/Script/game/util/GameUtil';
import type { IHandler } from '../IHandler';
import { bundle } from '../protobufBundle/bundle';

/** The server has opened an order: it can be paid. */
export class GetOrderCodeHandler implements IHandler {
  execute(data: Uint8Array): void {
    const { orderCode, rechargeId } = bundle.order.GetOrderCodeResp.decode(data);
    BuyMgr.ins.payOrder(orderCode, rechargeId);
  }

  failed(text: string): void {
    GameUtil.showTips(text);
    BuyMgr.ins.hideBuyLoading();
  }
}
