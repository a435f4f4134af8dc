/*
 * Keeps the counters of shop goods and draw boxes in the player's state and shapes them into the
 * records for the client. refreshGoods measures periods from state.refreshTime, so that time may
 * move on only after it has run.
 */
import type { BoxDrawInfo, GoodsInfo } from 'client/Script/data/GameInfo';
import ShopDrawExcel from 'client/Script/data/ShopDrawExcel';
import ShopExcel from 'client/Script/data/ShopExcel';
import { rowsOf } from 'client/Script/data/Table';
import { periodEnds } from 'client/Script/formulas/periodEnds';
import type { PlayerState, Purchases } from '../players/PlayerState';

/**
 * A rule without a period end gives 0; fractions are rounded up, so the time given isn't before
 * the real end.
 */
const refreshTime = (section: number, now: number) =>
  Math.ceil(periodEnds[ShopExcel.shopType[section]!.refreshRule]?.(now) ?? 0);

/**
 * Shared by all, so whoever stores it must store a copy, or one purchase would count for every
 * player.
 */
const none: Purchases = { bought: 0, free: 0, videos: 0 };

export const purchasesOf = (state: PlayerState, goodsId: number): Purchases =>
  (state.goods[goodsId] ??= { ...none });

export const drawsOf = (state: PlayerState, boxId: number): PlayerState['boxes'][number] =>
  (state.boxes[boxId] ??= { ...none, untilGuaranteed: ShopDrawExcel.boxDraw[boxId]!.guaranteed });

export function goodsInfo(state: PlayerState, goodsId: number, now: number): GoodsInfo {
  const { shopTypeId, projectId } = ShopExcel.shop[goodsId]!;
  // Reads without making a record, so merely listing the goods doesn't fill the state.
  const { bought, free, videos } = state.goods[goodsId] ?? none;
  return {
    goodsId,
    shopType: shopTypeId,
    boughNum: bought,
    firstBuy: !!projectId && !state.doubled.includes(projectId),
    freeNum: free,
    adNum: videos,
    refreshTime: refreshTime(shopTypeId, now),
  };
}

export const goodsInfos = (state: PlayerState, now: number): GoodsInfo[] =>
  rowsOf(ShopExcel.shop).map(([id]) => goodsInfo(state, id, now));

export function boxInfo(state: PlayerState, boxId: number, now: number): BoxDrawInfo {
  const { shopTypeId, guaranteed } = ShopDrawExcel.boxDraw[boxId]!;
  // With guaranteed 10 and untilGuaranteed 7, mustNum becomes 3.
  const { bought, free, videos, untilGuaranteed } = drawsOf(state, boxId);
  return {
    boxId,
    boxType: boxId,
    shopType: shopTypeId,
    boughNum: bought,
    freeNum: free,
    adNum: videos,
    mustNum: guaranteed - untilGuaranteed,
    refreshTime: refreshTime(shopTypeId, now),
  };
}

export const boxInfos = (state: PlayerState, now: number): BoxDrawInfo[] =>
  rowsOf(ShopDrawExcel.boxDraw).map(([id]) => boxInfo(state, id, now));

/** Puts back what periods that are over have counted; gives the goods that can be bought anew. */
export function refreshGoods(state: PlayerState, now: number): number[] {
  // Takes the end of the period in which the last refresh fell. Without a rule it is Infinity, so
  // such a section is never over.
  const isOver = (section: number) =>
    (periodEnds[ShopExcel.shopType[section]!.refreshRule]?.(state.refreshTime) ?? Infinity) < now;
  for (const [id, { shopTypeId }] of rowsOf(ShopDrawExcel.boxDraw))
    if (isOver(shopTypeId)) Object.assign(drawsOf(state, id), { free: 0, videos: 0 });
  const refreshed = rowsOf(ShopExcel.shop).filter(
    ([id, { shopTypeId }]) => state.goods[id] && isOver(shopTypeId),
  );
  // Goods lose bought as well, while boxes keep it along with their way to the guarantee.
  for (const [id] of refreshed) delete state.goods[id];
  return refreshed.map(([id]) => id);
}
