import { amountsOf } from 'client/Tool/define/cells';
import { ShopBuyType } from 'client/Tool/netWork/codes';
import ShopDrawExcel from 'client/Script/data/ShopDrawExcel';
import ShopExcel from 'client/Script/data/ShopExcel';
import { nextUse, type Uses } from 'client/Script/game/item/nextUse';
import { playerRecord } from 'client/Script/game/manager/record';
import { GameUnlockEnum } from 'client/Script/game/type/Enum';
import { DataMgr } from '../DataMgr';
import { isUnlock } from '../game/unlocks';

// What in the shop can be had without paying. Each check of a part takes what others have found so far.

const isLeft = (offer: Uses | undefined, used: Uses): boolean =>
  nextUse(offer ?? {}, used) !== ShopBuyType.buy;

/** Pages of the shop by the sections that they hold. */
const categories: Record<number, number> = { 102: 1, 103: 1, 104: 1, 201: 2, 301: 3 };

export function checkShopItem(current: boolean, category: number): boolean {
  const goods = (playerRecord().shopInfos ?? []).filter(({ shopType }) => categories[shopType] === category);
  return goods.some((info) => isLeft(ShopExcel.shop[info.goodsId], info)) || current;
}

export function checkShopItemOnce(current: boolean, goodsId: number | string): boolean {
  const own = (playerRecord().shopInfos ?? []).filter((info) => info.goodsId === Number(goodsId));
  return own.some((info) => isLeft(ShopExcel.shop[info.goodsId], info)) || current;
}

export function checkShopBoxFree(current: boolean, boxId: number): boolean {
  const own = (playerRecord().boxDrawInfos ?? []).filter((info) => info.boxId === boxId);
  return own.some((info) => isLeft(ShopDrawExcel.boxDraw[boxId], info)) || current;
}

/** Whether the bag holds what one draw (kind 1) or ten (kind 2) take. */
export function checkShopBox(current: boolean, boxId: number, kind: number): boolean {
  const [key] = amountsOf(ShopDrawExcel.boxDraw[boxId]?.costItemList);
  const needed = [Infinity, 1, 10][kind] ?? Infinity;
  return DataMgr.ins.getItem(key?.id ?? 0) >= needed || current;
}

export function canDrawOne(boxId: number): boolean {
  return isUnlock(GameUnlockEnum.ShopUI) && checkShopBox(checkShopBoxFree(false, boxId), boxId, 1);
}

export function canDrawTen(boxId: number): boolean {
  return isUnlock(GameUnlockEnum.ShopUI) && checkShopBox(false, boxId, 2);
}

/** Whether goods of a category, which a feature opens, can be had for nothing. */
export function isItemFree(feature: GameUnlockEnum, category: number): boolean {
  return isUnlock(feature) && checkShopItem(false, category);
}
