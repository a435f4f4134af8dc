import type { IHandler } from '../IHandler';
import { bundle } from '../protobufBundle/bundle';
import { setShopInfo } from './inventory';

/** Goods have changed by themselves: a new day has come. */
export class ShopGoodsInfoReqHandler implements IHandler {
  execute(data: Uint8Array): void {
    setShopInfo(bundle.shop.GoodsInfo.decode(data));
  }
}
