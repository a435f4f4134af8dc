import CommonExcel from 'client/Script/data/CommonExcel';
import { ItemType } from 'client/Script/data/economy/rows';
import type { ItemInfo } from 'client/Script/data/GameInfo';
import { diamonds } from 'client/Script/data/itemIds';
import ItemExcel from 'client/Script/data/ItemExcel';
import { amountsOf, type Cell } from 'client/Tool/define/cells';
import type { PlayerState } from '../players/PlayerState';
import { ensure, Status } from '../Refusal';

/** What a cell lists, so many times. */
export const itemList = (cell: Cell, times = 1): ItemInfo[] =>
  amountsOf(cell).map(({ id, num }) => ({ id, num: num * times }));

/** One entry an item, in the order in which they come first. */
export function sumUp(items: readonly ItemInfo[]): ItemInfo[] {
  const counts = new Map<number, number>();
  for (const { id, num } of items) counts.set(id, (counts.get(id) ?? 0) + num);
  return [...counts].map(([id, num]) => ({ id, num }));
}

export const countOf = (state: PlayerState, id: number): number => state.items[id] ?? 0;

/** Takes all of the cost or nothing. */
export function pay(state: PlayerState, cost: readonly ItemInfo[]): void {
  const total = sumUp(cost);
  for (const { id, num } of total)
    ensure(countOf(state, id) >= num, id === diamonds ? Status.notEnoughDiamonds : Status.notEnoughItems);
  for (const { id, num } of total) if (num) state.items[id] = countOf(state, id) - num;
}

/** Adds to a count, up to the largest stack; gives what was added. */
export function addItem(state: PlayerState, id: number, num: number): number {
  const before = countOf(state, id);
  state.items[id] = Math.max(before, Math.min(before + num, CommonExcel.common.bagGridStackLimit));
  return state.items[id]! - before;
}

/** Whether the item is a mere count: no piece, plane or box. */
export const isCounted = (id: number): boolean =>
  ![ItemType.plane, ItemType.equipment, ItemType.box].includes(ItemExcel.item[id]!.type);
