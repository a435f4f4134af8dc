import AttributeExcel from 'client/Script/data/AttributeExcel';
import type { Arsenal, AttrInfo } from 'client/Script/data/GameInfo';

/** What the player's planes add up to. Percentages are in 1/10000. */
export interface AttributeSums {
  atk: number;
  hp: number;
  /** Of the main gun. */
  aktPercent: number;
  /** Of the armour. */
  hpPercent: number;
  allAtkPercent: number;
  allHpPercent: number;
}

/** Which sums an attribute raises. */
const raised: Record<number, (keyof AttributeSums)[] | undefined> = {
  101: ['hp'],
  102: ['atk'],
  201: ['aktPercent'],
  202: ['hpPercent'],
  301: ['allHpPercent'],
  302: ['allAtkPercent'],
  303: ['allAtkPercent', 'allHpPercent'],
};

const onEveryPlane = 2;

export function addAction(
  type: number,
  value: number | undefined,
  sums?: AttributeSums,
): AttributeSums | undefined {
  if (sums) for (const name of raised[type] ?? []) sums[name] += value ?? 0;
  return sums;
}

/** Adds a plane's attributes; some count on the flown plane alone. */
export function computeAdd(
  isDriven: boolean,
  attributes: readonly AttrInfo[] = [],
  sums: AttributeSums,
): AttributeSums {
  for (const { id, value } of attributes) {
    const addType = AttributeExcel.attribute[id]?.addType;
    if (addType === onEveryPlane || (addType === 1 && isDriven)) addAction(id, value, sums);
  }
  return sums;
}

/** The sums over all planes while the given one flies. */
export function computeAllAdd(player: Arsenal, planeId: number): AttributeSums {
  const sums = { atk: 0, hp: 0, aktPercent: 0, hpPercent: 0, allAtkPercent: 0, allHpPercent: 0 };
  for (const plane of player.planeInfos ?? []) computeAdd(plane.planeId === planeId, plane.attrInfos, sums);
  return sums;
}
