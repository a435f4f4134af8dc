import type { Component } from 'engine';
import type { GoodsInfo } from 'client/Script/data/GameInfo';
import { GameMgr } from 'client/Script/game/manager/GameMgr';
import { replaceFirst } from './inventory';
import { redraw } from './screens';
import { shownScreen } from './shownScreen';

/** Takes over the new state of one of the shop's goods. Whoever is about to buy it must look again. */
export function setShopInfo(info: GoodsInfo | null | undefined): void {
  shownScreen<Component & { closeUI(): void }>('ShopBuyUI')?.closeUI();
  if (info) replaceFirst(GameMgr.ins.gameInfo.shopInfos, ({ goodsId }) => goodsId === info.goodsId, info);
  redraw('ShopUI');
}
