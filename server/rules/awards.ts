/*
 * Turns awards and boxes into the items that a player really gets. drawAward and openBoxes call
 * each other, because a box's value is the id of another award; this ends only if no award keeps
 * leading back to itself.
 */
import AwardExcel from 'client/Script/data/AwardExcel';
import { AwardType, ItemType } from 'client/Script/data/economy/rows';
import type { ItemInfo } from 'client/Script/data/GameInfo';
import ItemExcel from 'client/Script/data/ItemExcel';
import { fastStringSplit, type Cell } from 'client/Tool/define/cells';
import type { Chances } from '../chance';
import { itemList } from './items';

/** Reads "id=min_max=weight;…". */
export const rangeList = (cell: Cell) =>
  fastStringSplit(cell, ';').map((entry) => {
    // "5=1_3=200" splits at both signs into id 5, min 1, max 3 and weight 200.
    const [id, min, max, weight] = entry.split(/[=_]/).map(Number);
    return { id: id!, min: min!, max: max!, weight: weight! };
  });

/** What a bundle gives this time. A box in it opens at once. */
export function drawAward(awardId: number, chance: Chances): ItemInfo[] {
  const { type, awards } = AwardExcel.awards[awardId]!;
  if (type === AwardType.all) return openBoxes(itemList(awards), chance);
  const entries = rangeList(awards);
  // For one, weights count against each other and a single entry comes out. Otherwise each entry
  // rolls by itself, 2500 being a quarter, so several or none may come.
  const drawn =
    type === AwardType.one
      ? [entries[chance.randomWeightIndex(entries.map(({ weight }) => weight))!]!]
      : entries.filter(({ weight }) => chance.randomInt(1, 10000) <= weight);
  return openBoxes(
    drawn.map(({ id, min, max }) => ({ id, num: chance.randomInt(min, max) })),
    chance,
  );
}

export const openBoxes = (items: readonly ItemInfo[], chance: Chances): ItemInfo[] =>
  items.flatMap((item) => {
    const { type, value } = ItemExcel.item[item.id]!;
    if (type !== ItemType.box) return item;
    return Array.from({ length: item.num }, () => drawAward(Number(value), chance)).flat();
  });
