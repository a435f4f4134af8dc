import type { Table } from '../../Table';
import type { GunRow } from '../rows';

const never = 999999999;

function gun(res: number, cycleTime: number, rest: Partial<GunRow> = {}): GunRow {
  return {
    res,
    shootAngle: 90,
    bulletNum: 1,
    cycleTime,
    power: 10000,
    bulletSpeed: 2000,
    lifeTime: 5,
    gunValue: 1,
    ...rest,
  };
}

const homing = { bulletSpeed: 1200, Maxlockdt: 0.05, AutoFollow: 10 };

/** A beam that goes through everything. */
const beam = (res: number): GunRow =>
  gun(res, never, {
    bulletSpeed: never,
    lifeTime: 999999,
    penetrateType: -1,
    continuousDamageInterval: 50,
  });

/** Eighty muzzles that fire one after the other, all around. */
function spiral(first: number): Table<GunRow> {
  return Object.fromEntries(
    Array.from({ length: 80 }, (_, i) => [
      first + i,
      gun(20060701, 1600, {
        shootAngle: (90 + i * 9) % 360,
        shootDelay: Math.round(i * 2) / 100,
        bulletSpeed: 1400,
        penetrateType: 3,
      }),
    ]),
  );
}

/** Guns of the pickups' weapons and of skill equipment. */
export const skillGuns = (): Table<GunRow> => ({
  // Of the pickups 501 to 510.
  50100101: gun(20030601, 100),
  50200101: beam(40050701),
  50300101: gun(101401, 140, { bulletSpeed: 1500 }),
  50400101: gun(20050301, 300, { bulletSpeed: 1600 }),
  50500101: gun(20060301, 330, homing),
  ...spiral(50600101),
  50700101: gun(20070501, 400, { bulletSpeed: 2500 }),
  50800101: gun(20080601, 250, { bulletNum: 5, shootIntervalAngel: 12 }),
  50900101: gun(20070601, 100, { bulletNum: 3, shootIntervalAngel: 8 }),
  51000101: gun(20130301, 500, { bulletNum: 2, shootIntervalAngel: 20 }),
  // Of the pickups 1021 and 1041.
  102401: gun(20050701, 200, { bulletNum: 3, shootIntervalAngel: 15 }),
  104402: gun(20060501, 250, homing),
  // Of skill equipment. For the same gold, all do about as much.
  5001101: gun(20050301, 300, { bulletSpeed: 1600, power: 530000 }),
  5003101: gun(20130401, 200, { bulletNum: 3, shootIntervalAngel: 10, power: 65000 }),
  5004101: { ...beam(40070201), power: 1750000 },
  5005101: gun(20070301, 400, { ...homing, BurstNum: '2=100', power: 120000 }),
  5006101: gun(20070701, 100, { bulletNum: 5, shootIntervalAngel: 20, power: 110000 }),
  50070111: gun(20180601, 250, { bulletSpeed: 1500, penetrateType: -1, power: 50000 }),
  5008101: gun(20170601, 900, { bulletSpeed: 1200, penetrateType: -1, power: 50000 }),
});
