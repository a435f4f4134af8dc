import type { GoodsInfo } from 'client/Script/data/GameInfo';
import { change } from 'client/Script/game/manager/record';
import { liveScreen } from 'client/Script/game/util/liveScreen';
import { replaceFirst } from './inventory';

/** Takes over the new state of one of the shop's goods. Whoever is about to buy it must look again. */
export function setShopInfo(info: GoodsInfo | null | undefined): void {
  liveScreen('ShopBuyUI')?.closeUI();
  if (info) replaceFirst(change('shopInfos').shopInfos, 'goodsId', info);
}
