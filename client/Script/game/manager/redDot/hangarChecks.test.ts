/*
 * Tests the dots of the first equipment slot and of the planes on made-up players. `have` turns a
 * short description of pieces, items and planes into a whole `GameInfo` and installs it, after
 * which the operations of `RedDotLogic` are called as they are. Costs and limits come from the
 * game tables.
 */
import { type EquipInfo, GameInfo, type ListedPlane } from 'client/Script/data/GameInfo';
import { expect, test } from 'vitest';
import { GameMgr } from '../GameMgr';
import { RedDotLogic } from '../RedDotLogic';

const gun = 10111;
const armour = 20011;
const plane = 1031;
const shard = plane + 1000;

interface Owned {
  pieces?: Partial<EquipInfo>[];
  items?: Record<number, number>;
  planes?: Partial<ListedPlane>[];
}

/** A player who has unlocked everything. Pieces are worn unless they say otherwise. */
function have({ pieces = [], items = {}, planes = [] }: Owned): void {
  // Ids start at 1 because 0 marks an empty slot. The spread comes last, so that a case can
  // override each default.
  const equipInfo = pieces.map((piece, i) => ({ specialId: i + 1, dress: true, lv: 1, star: 1, ...piece }));
  const wornIn = (post: number) =>
    equipInfo.find(({ type, dress }) => type === post && dress)?.specialId ?? 0;
  const info = new GameInfo();
  info.playerEquipInfos = {
    equipInfo: equipInfo as EquipInfo[],
    equipWearIds: [1, 2, 3, 4, 5].map((post) => ({ post, specialId: wornIn(post) })),
  } as GameInfo['playerEquipInfos'];
  info.itemPackage = {
    items: Object.entries(items).map(([id, num]) => ({ id: Number(id), num })),
  } as GameInfo['itemPackage'];
  info.planeInfos = planes as ListedPlane[];
  info.mainLevelInfo = { level: 100 } as GameInfo['mainLevelInfo'];
  GameMgr.ins.gameInfo = info;
}

/**
 * Plenty of each item, so that a false result cannot come from a cost that is too high.
 */
const rich = { 1: 1e6, 101: 1e6, 102: 1e6, 103: 1e6 };
const myGun = { id: gun, type: 1 };

// The gun's second level takes 50 of item 1 and 3 of item 101, so 2 of the latter must fail. At
// level 100 the level check finds nothing, and only the star check can still pass.
test.each<[string, Owned, boolean]>([
  ['an empty slot and a piece for it', { pieces: [{ ...myGun, dress: false }] }, true],
  ['an empty slot and nothing for it', { pieces: [{ id: armour, type: 2 }], items: rich }, false],
  ['a worn gun and both costs of its next level', { pieces: [myGun], items: { 1: 50, 101: 3 } }, true],
  ['a worn gun and one of the costs', { pieces: [myGun], items: { 1: 50, 101: 2 } }, false],
  ['the highest level, but a star in reach', { pieces: [{ ...myGun, lv: 100 }], items: rich }, true],
  ['all levels and stars', { pieces: [{ ...myGun, lv: 100, star: 15 }], items: rich }, false],
])('the first slot: %s', (_, owned, isWaiting) => {
  have(owned);
  expect(RedDotLogic.Root_Equip_equip_cell1()).toBe(isWaiting);
  // The same player with only the level lowered: the lock must win even where something waits.
  GameMgr.ins.gameInfo.mainLevelInfo!.level = 0;
  expect(RedDotLogic.Root_Equip_equip_cell1()).toBe(false);
});

// Building takes 100 shards. An owned plane must not count as buildable: at star 5 even a million
// shards give nothing.
test.each<[string, Owned, boolean]>([
  ['enough shards for a new one', { items: { [shard]: 100 } }, true],
  ['one shard too few', { items: { [shard]: 99 } }, false],
  [
    'a listed plane is not an owned one',
    { items: { [shard]: 100 }, planes: [{ planeId: plane, star: 0, isNotGet: true }] },
    true,
  ],
  ['a star in reach', { items: { [shard]: 175 }, planes: [{ planeId: plane, star: 2 }] }, true],
  ['all stars', { items: { [shard]: 1e6 }, planes: [{ planeId: plane, star: 5 }] }, false],
])('planes: %s', (_, owned, isWaiting) => {
  have(owned);
  expect(RedDotLogic.Root_Equip_plane()).toBe(isWaiting);
});
