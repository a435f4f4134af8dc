import type { Node } from 'engine';
import { gameDefine } from 'client/Tool/gameDefine';
import { GameMgr } from 'client/Script/game/manager/GameMgr';
import { worldPlace } from './places';

/** What an enemy leaves behind, by drop list: what each entry weighs, which goods it is and how many. */
export interface DropLists {
  dropStrList: string[];
  weight_list: number[][];
  id_list: string[][];
  num_list: number[][];
}

/** Reads the columns drop1, drop2, ... up to the first empty one: "weight;goods;count#…". */
export function readDropLists(row: object): DropLists {
  const columns = row as Record<string, string | number | undefined>;
  const dropStrList: string[] = [];
  for (let i = 1; columns[`drop${i}`]; i++) dropStrList.push(String(columns[`drop${i}`]));
  const lists = dropStrList.map((list) => list.split('#').map((entry) => entry.split(';')));
  return {
    dropStrList,
    weight_list: lists.map((entries) => entries.map(([weight]) => Number(weight))),
    id_list: lists.map((entries) => entries.map(([, id]) => id)),
    num_list: lists.map((entries) => entries.map(([, , count]) => Number(count ?? 0))),
  };
}

/** Drops one entry of each list where a node is. */
export function dropFrom({ weight_list, id_list, num_list }: DropLists, node: Node): void {
  const { x, y, z } = worldPlace(node, { x: 0, y: 0, z: 0 });
  weight_list.forEach((weights, list) => {
    const i = gameDefine.randomWeightIndex(weights);
    if (i === undefined) return;
    for (let n = num_list[list][i]; n > 0; n--) GameMgr.ins.dropItem(id_list[list][i], { x, y, z });
  });
}
