import type { EquipInfo, GoodsInfo, ItemInfo, PlaneInfo, Reward } from 'client/Script/data/GameInfo';
import { change } from 'client/Script/game/manager/record';
import type { Message } from '../protobufBundle/Message';

// Takes over into the player's record what the server says that the player has.

/** Whether an item's count is its new total, or what is added to it. */
export type Counting = 'total' | 'added';

/** Puts a record in the place of the first one that has the same key. False if there is none. */
export function replaceFirst<T>(list: T[] | null | undefined, key: keyof T, entry: T): boolean {
  const at = list?.findIndex((old) => old[key] === entry[key]) ?? -1;
  if (at >= 0) list![at] = entry;
  return at >= 0;
}

/** Of several entries for one item, the last counts. */
export function setItem(items: readonly ItemInfo[], counting: Counting = 'total'): void {
  const counts = new Map(items.map(({ id, num }) => [id, num]));
  for (const [id, num] of [...counts].sort(([a], [b]) => a - b)) setItemPackage(id, num, counting);
}

export function setItemPackage(id: number, num: number, counting: Counting = 'total'): void {
  const items = change('itemPackage').itemPackage?.items;
  if (!items) return;
  const held = items.find((item) => item.id === id);
  if (!held) items.push({ id, num });
  else held.num = counting === 'added' ? held.num + num : num;
}

/** Adds new pieces: the server tells of each once. */
export function setEquip(equips: readonly EquipInfo[]): void {
  change('playerEquipInfos').playerEquipInfos.equipInfo.push(...equips);
}

/** Takes over the new state of a piece that the player has already. */
export function addEquip(equip: EquipInfo | null | undefined): void {
  const { equipInfo } = change('playerEquipInfos').playerEquipInfos;
  if (equip) replaceFirst(equipInfo, 'specialId', equip);
}

export function setPlane(planes: readonly PlaneInfo[]): void {
  planes.forEach(addPlane);
}

export function addPlane(plane: PlaneInfo): void {
  const planes = (change('planeInfos').planeInfos ??= []);
  if (!replaceFirst(planes, 'planeId', plane)) planes.push(plane);
}

/** Takes over the new state of one of the shop's goods. */
export function setShopInfo(info: GoodsInfo | null | undefined): void {
  if (info) replaceFirst(change('shopInfos').shopInfos, 'goodsId', info);
}

/** The player's mails, in the order in which they came, to be changed. */
export const mails = (): Message<'email.EmailInfo'>[] => (change('emailInfos').emailInfos ??= []);

/** Leaves these out. */
export function setMail(ids: readonly number[]): void {
  change('emailInfos').emailInfos = mails().filter(({ id }) => !ids.includes(id));
}

/** Missions take the place of their older records; others are left out. */
export function replaceMissions(changed: readonly Message<'mission.MissionInfo'>[]): void {
  const { missionSetInfo } = change('missionSetInfo');
  for (const mission of changed) replaceFirst(missionSetInfo?.missionInfos, 'missionId', mission);
}

/** All that a package holds, as rewards. */
export function getReward(pack: Partial<Message<'item.ItemPackageInfo'>> | null | undefined): Reward[] {
  const { equipInfos = [], planeInfos = [], items = [] } = pack ?? {};
  return [
    ...equipInfos.map(({ id }) => ({ id, num: 1 })),
    ...planeInfos.map(({ planeId }) => ({ id: planeId, num: 1 })),
    ...items,
  ];
}

/** One entry for each id, with all that it comes to. */
export function sumRewards(rewards: readonly Reward[]): Reward[] {
  const sums = new Map<number, number>();
  for (const { id, num } of rewards) sums.set(id, (sums.get(id) ?? 0) + num);
  return [...sums].sort(([a], [b]) => a - b).map(([id, num]) => ({ id, num }));
}
