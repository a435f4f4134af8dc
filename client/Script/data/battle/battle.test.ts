/*
 * Holds the generated battle tables, and the flights and muzzles worked out in code, to known
 * results. Settled cells are compared with table rows, a flight's waypoints with those of its
 * mirror image, and muzzle counts with the gun lists of an emitter's owners. The tests share the
 * tables, so a changed row stays changed for later ones.
 */
import { expect, test } from 'vitest';
import BossExcel from '../BossExcel';
import BossPartExcel from '../BossPartExcel';
import GunExcel from '../GunExcel';
import LevelConfigExcel from '../LevelConfigExcel';
import LevelExcel from '../LevelExcel';
import PlaneExcel from '../PlaneExcel';
import SkillExcel from '../SkillExcel';
import type { Table } from '../Table';
import { muzzles } from './emitters';
import { waypoints } from './flightPath';

/** Cells that are settled: whoever changes a generator finds out here. */
const settled: [name: string, table: () => Table<object>, id: number, cells: object][] = [
  ['level', () => LevelConfigExcel.levelConfig, 1, { planeHpTemp: 1500, planeAtkTemp: 500, levelType: 1 }],
  [
    'level',
    () => LevelConfigExcel.levelConfig,
    20,
    { bg: 'gameGB7', planeHpTemp: 3052, planeAtkTemp: 3048, bossHpTemp: 6559, levelType: 2 },
  ],
  [
    'level',
    () => LevelConfigExcel.levelConfig,
    99,
    { bg: 'gameGB11', Coordinates: '487;27615', idleAwards2: 103099, antiCheatTime: 3000 },
  ],
  [
    'spawn',
    () => LevelExcel.level,
    1001,
    { showtime: 1, enemyID: 1003001, posX: -173, flyin: 'line_1001_1' },
  ],
  [
    'spawn',
    () => LevelExcel.level,
    1066,
    { showtime: 3.5, enemyID: 1004001, posX: -50, flyin: 'curve_1001_2' },
  ],
  [
    'spawn',
    () => LevelExcel.level,
    1083,
    { showtime: 8.6, enemyID: 1004001, posX: 200, flyin: 'curve_1001_1' },
  ],
  ['plane', () => PlaneExcel.plane, 1001001, { atk: 112500, hp: 2994 }],
  ['plane', () => PlaneExcel.plane, 407101, { hp: 1700000, gun: '407100181;407100181;407100181' }],
  ['gun', () => GunExcel.gun, 1006103, { shootAngle: 85, shootDelay: 0.06, gunValue: 50000 }],
  [
    'gun',
    () => GunExcel.gun,
    3002101,
    { res: 20120201, bulletNum: 4, shootIntervalAngel: 10, gunValue: 200000 },
  ],
  [
    'part',
    () => BossPartExcel.bossPart,
    90710141,
    { id: 'stage3_12', hp: 18948, drop2: '10000;115101;1#10000;1091;1' },
  ],
  [
    'boss',
    () => BossExcel.boss,
    9061001,
    { bgSpeed: 100, autoMonsterLv: 91002, small_res: 'pic_big_boss_6' },
  ],
  ['skill', () => SkillExcel.skill, 103402, { power: 224900, num: 6, powerValue: 30000, price: '1=100' }],
];

test('settled cells stay as they are', () => {
  // Only the listed cells are compared; a missing row fails too. Part 90710141 is ordinal 41 of
  // owner 907101: stages 1 and 2 take 14 and 15, which leaves the twelfth of stage 3, `stage3_12`.
  for (const [name, table, id, cells] of settled) expect(table()[id], `${name} ${id}`).toMatchObject(cells);
});

test('a table is built once, so that what is added to its rows stays', () => {
  LevelExcel.level[1001]!.key = '1001';
  // Reads the table again instead of keeping the row: a rebuilt one would have lost the key.
  expect(LevelExcel.level[1001]!.key).toBe('1001');
});

test('a mirrored flight keeps its pace, and no nose turns by more than it can be seen to', () => {
  const [flight, mirrored] = [waypoints('loop_1001_1')!, waypoints('loop_1001_2')!];
  // Angles are left out, since a mirrored nose turns the other way.
  expect(mirrored.map(({ seconds, x, y }) => [seconds, -x, y])).toEqual(
    flight.map(({ seconds, x, y }) => [seconds, x, y]),
  );
  for (const places of [flight, mirrored]) {
    places.slice(1).forEach(({ x, y, angle }, i) => {
      const isSeen = Math.abs(x) < 480 && Math.abs(y) < 850;
      // Plain subtraction will do because `turnNoses` lets angles run past a full turn: after 350
      // comes 370, not 10.
      if (isSeen) expect(Math.abs(angle - places[i]!.angle)).toBeLessThan(35);
    });
  }
  // The flight exists, but only `_1` and `_2` name a side.
  expect(waypoints('loop_1001_3')).toBeUndefined();
});

test('an emitter has one muzzle for each gun of its owners', () => {
  // Four fixed muzzles and four abreast, for the eight guns of the ark's second stage.
  expect(muzzles('bigBoss5_emitler2_1')).toHaveLength(8);
  expect(muzzles('gun_location_equip_10061')).toHaveLength(20);
  // A layout fits this name, but its owners list no guns, so its size is 0.
  expect(muzzles('gun_location_0')).toEqual([]);
});
