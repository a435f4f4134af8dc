import type { GoodsInfo } from 'client/Script/data/GameInfo';
import { GameMgr } from 'client/Script/game/manager/GameMgr';
import { liveScreen } from 'client/Script/game/util/liveScreen';
import { replaceFirst } from './inventory';
import { redraw } from './screens';

/** Takes over the new state of one of the shop's goods. Whoever is about to buy it must look again. */
export function setShopInfo(info: GoodsInfo | null | undefined): void {
  liveScreen('ShopBuyUI')?.closeUI();
  if (info) replaceFirst(GameMgr.ins.gameInfo.shopInfos, ({ goodsId }) => goodsId === info.goodsId, info);
  redraw('ShopUI');
}
