import type { Node } from 'engine';
import { randomWeightIndex } from 'client/Tool/dice';
import { dropsOf } from 'client/Script/data/battle/drops';
import { GameMgr } from 'client/Script/game/manager/GameMgr';
import { worldPlace } from './places';

/** What an enemy leaves behind, by drop list: what each entry weighs, which goods it is and how many. */
export interface DropLists {
  dropStrList: string[];
  weight_list: number[][];
  id_list: string[][];
  num_list: number[][];
}

export function readDropLists(row: object): DropLists {
  const lists = dropsOf(row);
  const columns = row as Record<string, unknown>;
  return {
    dropStrList: lists.map((_, i) => String(columns[`drop${i + 1}`])),
    weight_list: lists.map((drops) => drops.map(({ weight }) => weight)),
    id_list: lists.map((drops) => drops.map(({ id }) => id)),
    num_list: lists.map((drops) => drops.map(({ count }) => count)),
  };
}

/** Drops one entry of each list where a node is. */
export function dropFrom({ weight_list, id_list, num_list }: DropLists, node: Node): void {
  const { x, y, z } = worldPlace(node, { x: 0, y: 0, z: 0 });
  weight_list.forEach((weights, list) => {
    const i = randomWeightIndex(weights);
    if (i === undefined) return;
    for (let n = num_list[list][i]; n > 0; n--) GameMgr.ins.dropItem(id_list[list][i], { x, y, z });
  });
}
