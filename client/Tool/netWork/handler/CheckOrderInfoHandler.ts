import { BuyMgr } from 'client/Script/game/manager/BuyMgr';
import type { IHandler } from '../IHandler';
import { bundle } from '../protobufBundle/bundle';

/** The server has looked at what a store says about a payment. */
export class CheckOrderInfoHandler implements IHandler {
  execute(data: Uint8Array): void {
    const { orderStatus, orderToken } = bundle.order.CheckOrderInfoResp.decode(data);
    console.log('orderStatus =', orderStatus);
    if (orderStatus === 0) BuyMgr.ins.supplementOrderOK(orderToken);
  }
}
