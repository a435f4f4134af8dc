/*
 * Builds the table of gun rows for the player's side, keyed by gun id. `gun` fills in a plain row
 * and works out its `gunValue`; `beam` and `row` build on it for lasting beams and for groups of
 * guns that differ by angle. Four tables made this way are spread into `playerGuns` after guns 1
 * and 2. All of it is built once, when the module loads, and a repeated id would silently replace
 * the earlier row, so ids must stay distinct across the tables.
 */
import type { Table } from '../../Table';
import type { GunRow } from '../rows';

/**
 * As a cycle time it makes `worth` round down to 0, so guns that use it that way give their own
 * `gunValue`.
 */
const never = 999999999;
const forever = 999999;

/** `gunValue` of a plain gun: bullets a second in 1/10000. */
const worth = (bullets: number, cycleTime: number) => Math.floor((bullets * 10_000_000) / cycleTime);

/** One bullet each `cycleTime` straight ahead, unless the rest says otherwise. */
function gun(res: number, cycleTime: number, rest: Partial<GunRow> = {}): GunRow {
  // Read before the row is built because `worth` needs it: 3 bullets each 500 ms give 3 *
  // 10,000,000 / 500 = 60000. `BurstNum` isn't counted, so guns with bursts state their
  // `gunValue`.
  const bulletNum = rest.bulletNum ?? 1;
  // `rest` comes last and wins over every default, the computed `gunValue` included. A key set to
  // undefined in it would wipe out the default too.
  return {
    res,
    shootAngle: 90,
    bulletNum,
    cycleTime,
    power: 10000,
    bulletSpeed: 2000,
    lifeTime: 5,
    shootDelay: 0,
    gunValue: worth(bulletNum, cycleTime),
    ...rest,
  };
}

/** A beam that lasts as long as its owner and hurts what it touches every 50 ms. */
const beam = (res: number, gunValue: number): GunRow =>
  gun(res, never, {
    bulletSpeed: never,
    lifeTime: forever,
    penetrateType: never,
    continuousDamageInterval: 50,
    gunValue,
  });

/** The same gun at several angles, with ids that count up. */
function row(first: number, angles: number[], make: (angle: number, i: number) => GunRow): Table<GunRow> {
  // The id comes from the place in the list, not from the angle: six angles from 1004101 on give
  // 1004101 to 1004106, and [90, 90] gives two guns. An angle inserted in the middle shifts the
  // ids after it.
  return Object.fromEntries(angles.map((angle, i) => [first + i, make(angle, i)]));
}

const homing = { Maxlockdt: 0.05, AutoFollow: 8 };

/**
 * An id and its `res` may differ, as for 108401. What follows a spread `beam` replaces its fields
 * but doesn't recompute `gunValue`: the two bullets of 116401 leave it at 1.
 */
const skillGuns: Table<GunRow> = {
  101401: gun(101401, 200, { bulletSpeed: 1500, gunValue: 1 }),
  103401: { ...beam(103401, 1), bulletSpeed: 2000 },
  104401: gun(104401, 50, { bulletSpeed: 1500, penetrateType: -1, gunValue: 1 }),
  107401: gun(107401, never, { bulletSpeed: 1, lifeTime: 1, penetrateType: -1, gunValue: 1 }),
  107402: gun(107402, never, { bulletSpeed: 1, lifeTime: 1, penetrateType: -1, gunValue: 1 }),
  107403: gun(107403, never, { bulletSpeed: 1, lifeTime: 1, penetrateType: -1, gunValue: 1 }),
  108401: gun(60013001, 1000, { bulletSpeed: 1200, BurstNum: '5=100', ...homing, gunValue: 1 }),
  111401: gun(20110501, 30, { bulletSpeed: 800, changeSpeed: '4=0.15', gunValue: 1 }),
  112401: { ...beam(40010401, 1), penetrateType: -1 },
  113401: gun(113401, 5000, { bulletSpeed: 1000, lifeTime: 10, BurstNum: '10=200', ...homing, gunValue: 1 }),
  114401: { ...beam(114401, 1), penetrateType: -1 },
  116401: { ...beam(116401, 1), penetrateType: -1, bulletNum: 2, shootIntervalAngel: 150 },
};

/**
 * 1006101 to 1006120 are two sweeps that cross, one from 81 up to 99 and one back down. `i % 10`
 * restarts the delay for the second, so both run from 0.02 to 0.2 in step.
 */
const mainGuns: Table<GunRow> = {
  1000101: gun(200101, 200),
  1001101: gun(200201, 140),
  1002101: gun(300101, 300, { bulletSpeed: 1, lifeTime: 0.18, penetrateType: -1, gunValue: 66666 }),
  1003101: { ...beam(400101, 250000), bulletSpeed: 1000 },
  ...row(1004101, [80, 84, 88, 92, 96, 100], (shootAngle) => gun(200301, 200, { shootAngle })),
  1005101: gun(20050401, 200, { bulletSpeed: 2500 }),
  ...row(1006101, sweep(81, 2).concat(sweep(99, -2)), (shootAngle, i) =>
    gun(200501, 200, {
      shootAngle,
      bulletSpeed: 3000,
      penetrateType: 1,
      shootDelay: ((i % 10) + 1) / 50,
    }),
  ),
  1007101: gun(20070401, 1000, { bulletSpeed: 2500, BurstNum: '3=100', gunValue: 30000 }),
  ...row(1008101, [90, 90], () => gun(20080301, 100, { bulletSpeed: 2500 })),
  ...row(1009101, [75, 80, 85, 90, 95, 100, 105], (shootAngle) => gun(20060401, 500, { shootAngle })),
  1010101: gun(20100401, 250),
  1010102: gun(20100401, 500, { BurstNum: '2=125', gunValue: 40000 }),
  1010103: gun(20100401, 750, { BurstNum: '3=100', gunValue: 40000 }),
  1010104: gun(20100401, 500, { BurstNum: '2=100', gunValue: 40000 }),
  1010105: gun(20100401, 250),
  1011101: beam(103401, 750187),
};

/** Ten angles from `first` on. */
function sweep(first: number, step: number): number[] {
  // It has to stay a function declaration: `mainGuns` above calls it while the module loads, and a
  // const would not be ready by then.
  return Array.from({ length: 10 }, (_, i) => first + i * step);
}

/**
 * Shared by 3005101 and 3005102, whose `autoRotate` values add up to 360 (18 and 342); change them
 * as a pair.
 */
const spiral = { bulletSpeed: 500, shootDelay: 1, changeSpeed: '6=0.2' };

/**
 * Stated values of bursts match plain guns: '3=80' each 600 ms is 50000, as is one bullet each 200
 * ms. Where `shootScopeAngel` is given, it lists as many angles as `bulletNum` has bullets.
 */
const wingGuns: Table<GunRow> = {
  ...row(3001101, [69, 75, 81, 87, 93, 99, 105, 111], (shootAngle) => gun(20030201, 300, { shootAngle })),
  ...row(3002101, [90, 90], () =>
    gun(20120201, 200, { bulletNum: 4, shootIntervalAngel: 10, bulletSpeed: 2500, shootDelay: 1 }),
  ),
  // It glows and rests.
  3003101: { ...beam(40010301, 125000), cycleTime: 4000, lifeTime: 2.2 },
  ...row(3004101, [72, 77, 82, 87, 93, 98, 103, 108], (shootAngle) => gun(20040601, 200, { shootAngle })),
  3005101: gun(20170201, 100, { ...spiral, autoRotate: 18 }),
  3005102: gun(20170201, 100, { ...spiral, autoRotate: 342 }),
  3006101: gun(20060201, 360, { BurstNum: '2=100', bulletSpeed: 2500, gunValue: 60060 }),
  3007101: gun(200207, 250),
  3007102: gun(20070201, 500, { BurstNum: '2=80', gunValue: 40000 }),
  3007103: gun(20070201, 500, { BurstNum: '2=80', gunValue: 40000 }),
  3008101: gun(20080201, 250, { bulletSpeed: 2500 }),
  3009101: gun(20040701, 1000, {
    bulletNum: 6,
    shootScopeAngel: '78;82;87;93;98;102',
    bulletSpeed: 1500,
    shootDelay: 1,
  }),
  3009102: gun(20040701, 1000, {
    bulletNum: 6,
    shootScopeAngel: '83;85;89;91;95;97',
    bulletSpeed: 1500,
    shootDelay: 1.5,
  }),
  3010101: gun(20100201, 600, { BurstNum: '3=80', gunValue: 50000 }),
  3010102: gun(20100201, 200),
  3010103: gun(20100201, 200),
  3010104: gun(20100201, 600, { BurstNum: '3=80', gunValue: 50000 }),
  3010105: gun(20100201, 600, { BurstNum: '3=80', gunValue: 50000 }),
};

const hunter = { bulletSpeed: 1400, lifeTime: 10, shootDelay: 1, Maxlockdt: 0.05, AutoFollow: 16 };

/**
 * Several rows state a `gunValue` that the formula wouldn't give: 4006101 would get 12 *
 * 10,000,000 / 1000 = 120000. Changing their `bulletNum` or cycle time therefore leaves the value
 * as it is.
 */
const missileGuns: Table<GunRow> = {
  4001101: gun(200204, 200, { shootDelay: 1 }),
  4002101: beam(400106, 250000),
  4003101: gun(20030501, 1000, { BurstNum: '4=80', shootDelay: 1, gunValue: 40000 }),
  4004101: gun(20040501, 500, { bulletNum: 3, shootIntervalAngel: 15, shootDelay: 1 }),
  4005101: gun(20050201, 400, { penetrateType: 3, shootDelay: 1, gunValue: 50000 }),
  4006101: gun(20040201, 1000, {
    bulletNum: 12,
    shootIntervalAngel: 15,
    penetrateType: 3,
    shootDelay: 1,
    gunValue: 519480,
  }),
  4007101: gun(60016001, 300, hunter),
  4008101: gun(60027001, 1000, { ...hunter, penetrateType: 3, gunValue: 25000 }),
  ...row(4009101, [150, 30], (shootAngle) =>
    gun(60024001, 1000, {
      shootAngle,
      bulletNum: 2,
      bulletSpeed: 1000,
      lifeTime: 10,
      shootDelay: 0.25,
      Maxlockdt: 0.01,
      AutoFollow: 3,
      gunValue: 14285,
    }),
  ),
};

/** Guns of the player's weapons, wing men and plane skills. Gun 1 never fires. */
export const playerGuns: Table<GunRow> = {
  1: gun(101401, never, { power: 1, bulletSpeed: 1000, lifeTime: 10, shootDelay: never, gunValue: 1 }),
  2: gun(20140601, 1000, {
    bulletSpeed: 1000,
    lifeTime: 10,
    shootDelay: 0.25,
    autoShootAngel: 1,
    Maxlockdt: 1,
    AutoFollow: 360,
    penetrateType: -1,
    continuousDamageInterval: 50,
    changeSpeed: '10=0.25',
    gunValue: 1,
  }),
  ...skillGuns,
  ...mainGuns,
  ...wingGuns,
  ...missileGuns,
};
