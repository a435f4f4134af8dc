import { type Cell, fastStringSplit } from 'client/Tool/define/cells';
import { DataMgr } from 'client/Script/game/manager/DataMgr';

/** So many of an item. */
export interface Cost {
  id: number;
  num: number;
}

/** Reads a list of items from a table cell: "1=500;102=3". */
export function costsOf(cell: Cell): Cost[] {
  return fastStringSplit(cell, ';').map((entry) => {
    const [id, num = 0] = entry.split('=').map(Number);
    return { id, num };
  });
}

/** Whether the player has all that it takes; nothing named is never enough. */
export const isCovered = (costs: readonly Cost[]): boolean =>
  costs.length > 0 && costs.every(({ id, num }) => DataMgr.ins.getItem(id) >= num);
