import { liveScreen } from 'client/Script/game/util/liveScreen';
import type { IHandler } from '../IHandler';
import { bundle } from '../protobufBundle/bundle';
import { setShopInfo } from './inventory';

/** Goods have changed by themselves: a new day has come. */
export class ShopGoodsInfoReqHandler implements IHandler {
  execute(data: Uint8Array): void {
    // Whoever is about to buy must look again.
    liveScreen('ShopBuyUI')?.closeUI();
    setShopInfo(bundle.shop.GoodsInfo.decode(data));
  }
}
