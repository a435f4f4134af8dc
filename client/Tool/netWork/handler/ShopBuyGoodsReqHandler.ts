/*
 * Closes the purchase form first, then stores the new state of the goods and shows the rewards, so
 * these don't meet a form that is done.
 */
import { liveScreen } from 'client/Script/game/util/liveScreen';
import type { IHandler } from '../IHandler';
import { bundle } from '../protobufBundle/bundle';
import { setShopInfo } from './inventory';
import { showRewards } from './screens';

/** Goods have been bought. */
export class ShopBuyGoodsReqHandler implements IHandler {
  execute(data: Uint8Array): void {
    const { goodsInfo, showReward } = bundle.shop.BuyGoodsResp.decode(data);
    liveScreen('ShopBuyUI')?.closeUI();
    setShopInfo(goodsInfo);
    showRewards(showReward);
  }
}
