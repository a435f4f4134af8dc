import type { Table } from '../../Table';
import type { GunRow } from '../rows';
import { ahead, aimed, aimedFan, beam, fan, hanging, hurried, ring, seeker } from './patterns';

/** The spider's parts are as strong in each level: only its guns can keep up with what players can take. */
const venom = 320_000;

/**
 * The weapons of the bosses that are made of parts, by boss and weapon number. A boss has several parts
 * at work at once, so each of them leaves the others room: long pauses, few shots.
 */
const weapons: Record<number, Record<number, GunRow>> = {
  /** The battleship: turrets, broadsides, then arcs beside a beam, then all that is left. */
  9011001: {
    11: fan('orb', 3, 17, { every: 2.8, speed: 400, after: 0.6, burst: '4=150', power: 9500 }),
    12: aimed('ember', { every: 2.8, speed: 540, after: 2, burst: '4=130', power: 9500 }),
    // Walls as it comes down; then a broadside that rolls from wing to wing, and a breath.
    13: fan('petal', 5, 15, { every: 8.4, speed: 420, after: 0.6, burst: '2=1400', power: 7500 }),
    14: fan('orb', 4, 22, { every: 8.4, speed: 400, after: 1.3, burst: '2=1400', power: 7500 }),
    15: fan('ember', 2, 12, { every: 8.4, speed: 460, after: 3.9, burst: '5=120', power: 7500 }),
    16: fan('ember', 2, 12, { every: 8.4, speed: 460, after: 4.5, burst: '5=120', power: 7500 }),
    17: fan('ember', 2, 12, { every: 8.4, speed: 460, after: 5.1, burst: '5=120', power: 7500 }),
    18: fan('ember', 2, 12, { every: 8.4, speed: 460, after: 5.7, burst: '5=120', power: 7500 }),
    // What opens later hits less hard: whoever has needed long for the first stages has little health left.
    21: fan('ember', 5, 16, { every: 1.4, speed: 420, after: 0.7, power: 5000 }),
    // It swings to one side and to the other while this burns.
    22: beam('lance', 2.2, { every: 6, after: 0.8, power: 5000 }),
    23: fan('orb', 4, 17, { every: 3, speed: 360, after: 1.2, burst: '5=150', power: 5000 }),
    24: aimed('ember', { every: 3.2, speed: 560, after: 2.4, burst: '4=120', power: 5000 }),
    // Its engines; then what the last ones left shoot.
    25: fan('hoop', 5, 17, { every: 1.5, speed: 420, after: 0.7, power: 5000 }),
    26: fan('orb', 4, 22, { every: 3, speed: 400, after: 2.1, burst: '2=260' }),
    27: ring('petal', 14, 90, { every: 3.2, speed: 400, after: 0.6, turn: 34 }),
    28: ring('orb', 14, 90, { every: 3.2, speed: 400, after: 2.2, turn: -34 }),
    29: ring('hoop', 15, 84, { every: 2.4, speed: 400, after: 0.8, turn: 36 }),
    31: fan('petal', 7, 15, { every: 2.4, speed: 420, after: 0.6, power: 5000 }),
    32: ahead('moon', { every: 0.3, speed: 380, after: 1.2, turn: 25 }),
    33: ahead('moon', { every: 0.3, speed: 380, after: 1.2, turn: -25 }),
    34: aimed('ember', { every: 3.4, speed: 540, after: 1.6, burst: '3=130' }),
    35: ahead('star', { every: 0.3, speed: 420, after: 1, turn: 23 }),
    // The dreadnought's, a deck at a time: a wheel, a whirl, a beam between walls, and all of it at the end.
    41: ring('orb', 15, 80, { every: 3.2, speed: 400, after: 0.8, turn: 34, power: 1450 }),
    42: fan('petal', 3, 16, { every: 3.6, speed: 440, after: 0.6, burst: '2=200', power: 1450 }, 12),
    43: fan('petal', 3, 16, { every: 3.6, speed: 440, after: 2.4, burst: '2=200', power: 1450 }, -12),
    44: aimed('ember', { every: 4.8, speed: 540, after: 1.4, burst: '3=130', power: 1450 }),
    45: ahead('star', { every: 0.4, speed: 410, after: 0.8, turn: 25, power: 1450 }),
    46: ahead('star', { every: 0.4, speed: 410, after: 0.8, turn: -25, power: 1450 }),
    47: fan('needle', 2, 24, { every: 3.6, speed: 560, after: 0.6, burst: '3=110', power: 1450 }, 10),
    48: fan('needle', 2, 24, { every: 3.6, speed: 560, after: 2.4, burst: '3=110', power: 1450 }, -10),
    49: fan('hoop', 7, 18, { every: 2.4, speed: 420, after: 1, power: 1450 }),
    52: ahead('orb', { every: 2.4, speed: 400, after: 1.2, turn: 33, power: 1450 }),
    51: beam('lance', 1.8, { every: 6, after: 0.8, power: 4000 }),
    50: ring('pearl', 15, 84, { every: 3, speed: 390, after: 1.6, turn: -36, power: 1450 }),
    // Its heart, which opens last: then it beats three times as fast.
    53: ring('hoop', 15, 84, { every: 4.8, speed: 400, after: 1, turn: 34, power: 1450 }),
    54: ahead('star', { every: 0.9, speed: 410, after: 1.2, turn: 25, power: 1450 }),
    55: ahead('star', { every: 0.9, speed: 410, after: 1.2, turn: -25, power: 1450 }),
    56: aimedFan('needle', 2, 22, { every: 6, speed: 580, after: 3, burst: '3=110', power: 1450 }),
  },
  /** The crab: crossing salvos, then arcs from its claws and a ring from its heart. */
  9021001: {
    1: fan('needle', 2, 22, { every: 2.4, speed: 560, after: 0.6, burst: '4=110' }, 10),
    2: fan('needle', 2, 22, { every: 2.4, speed: 560, after: 1.8, burst: '4=110' }, -10),
    11: fan('ember', 5, 16, { every: 2.6, speed: 420, after: 0.6, burst: '3=200' }),
    12: ring('petal', 22, 70, { every: 2.6, speed: 380, after: 1.9, turn: 40 }),
  },
  /** The manta: light guns first, heavier ones behind them. */
  9031001: {
    11: ahead('star', { every: 0.22, speed: 420, after: 0.6, turn: 26 }),
    12: ahead('star', { every: 0.22, speed: 420, after: 0.6, turn: -26 }),
    21: aimedFan('pearl', 5, 15, { every: 2.4, speed: 480, after: 0.8, burst: '2=200', power: 8500 }),
    22: ring('pearl', 20, 66, { every: 2.8, speed: 400, after: 2, turn: 34, power: 8500 }),
    // Instead of its light guns, and no stronger than these.
    23: aimedFan('pearl', 5, 15, { every: 2.4, speed: 480, after: 0.8, burst: '2=200', power: 7000 }),
    24: ring('pearl', 20, 66, { every: 2.8, speed: 400, after: 2, turn: 34, power: 7000 }),
  },
  /** The orb: light that cuts the field into lanes. */
  9041001: {
    11: beam('ray', 1, { every: 6, after: 1 }),
    12: fan('moon', 5, 18, { every: 1.6, speed: 400, after: 0.6 }),
    21: fan('mine', 4, 30, { every: 4, speed: 620, after: 0.6, change: '6=-0.07' }),
    22: aimed('needle', { every: 2.4, speed: 680, after: 2.2, burst: '5=110' }),
    // A lighthouse: both burn while it turns, to the end.
    31: beam('lance', 3.8, { every: 8, after: 0.6, power: 3000 }, 20),
    33: beam('lance', 3.8, { every: 8, after: 0.6, power: 3000 }, -20),
    32: fan('seed', 7, 14, { every: 1.6, speed: 440, after: 0.6 }),
  },
  /** The ark: one body, and all the more shots. */
  9051001: {
    1: ring('hoop', 20, 80, { every: 2.2, power: 15000, speed: 380, after: 0.6, turn: 38 }),
    2: aimed('ember', { every: 2.6, speed: 570, after: 2, burst: '4=130' }),
    11: ring('shard', 18, 76, { every: 2.6, power: 15000, speed: 400, after: 0.6, turn: 44 }),
    12: ahead('star', { every: 0.26, speed: 420, after: 1, turn: 27 }),
    13: ahead('star', { every: 0.26, speed: 420, after: 1, turn: -27 }),
    14: aimedFan('needle', 2, 18, { every: 2.8, power: 15000, speed: 640, after: 2.4, burst: '3=140' }),
    15: ahead('petal', { every: 4.8, after: 2.8, power: 15000, burst: '3=260', ...hanging }),
    21: ring('shard', 20, 72, { every: 2.4, power: 15000, speed: 420, after: 1.2, turn: -40 }),
    22: ahead('star', { every: 0.3, speed: 420, after: 1.2, turn: 23 }),
    23: ahead('star', { every: 0.3, speed: 420, after: 1.2, turn: -23 }),
    24: aimed('needle', { every: 3, power: 15000, speed: 640, after: 2.4, burst: '4=110' }),
    25: ahead('petal', { every: 3, after: 1.2, burst: '4=220', power: 15000, ...hanging }),
  },
  /** The spider: seven legs that strike in turn. */
  9061001: {
    1: ahead('shard', { every: 2.8, speed: 500, after: 0.6, burst: '4=110', power: venom }, 8),
    2: ahead('shard', { every: 2.8, speed: 500, after: 1.3, burst: '4=110', power: venom }, -8),
    3: aimed('seed', { every: 2.8, speed: 520, after: 2, burst: '4=140', power: venom }),
    4: seeker('star', { every: 5, speed: 360, after: 1.2, power: venom }),
    5: ring('pearl', 16, 80, { every: 2.2, speed: 390, after: 1.8, turn: 42, power: venom }),
    // The moment in which it comes down from its leap.
    6: fan('star', 16, 12, { every: 8.8, speed: 460, after: 8.3, burst: '2=260', power: venom }),
    // Threads that its wheels spin, and what they aim.
    7: ahead('seed', { every: 0.4, speed: 420, after: 1, turn: 25, power: venom }),
    8: ahead('seed', { every: 0.4, speed: 420, after: 1, turn: -25, power: venom }),
    9: aimed('ember', { every: 2.6, speed: 580, after: 1.4, burst: '3=120', power: venom }),
    11: ahead('shard', { every: 2.4, speed: 440, after: 1.2, burst: '5=130' }, 17),
    12: ahead('shard', { every: 2.4, speed: 440, after: 1.2, burst: '5=130' }, -17),
  },
};

export const weapon = (boss: number, number: number) => boss * 100 + number;

/**
 * What takes the place of a weapon when half of the body, or half of the parts that fight at once, is gone: the sky stays
 * full to the end.
 */
const successors: Record<number, Record<number, number>> = {
  9011001: {
    ...{ 11: 31, 12: 26, 13: 27, 14: 28, 15: 34, 16: 34, 17: 34, 18: 34, 21: 31, 24: 35, 25: 29, 31: 29 },
    ...{ 42: 49, 43: 50, 44: 41, 47: 49, 48: 50, 52: 44 },
  },
  9021001: { 1: 11, 2: 11, 11: 12 },
  9031001: { 21: 22, 22: 21, 23: 23, 24: 24 },
  9041001: { 11: 12, 12: 32, 21: 32, 22: 32 },
  9051001: { 11: 21, 12: 22, 13: 23, 14: 24, 15: 25 },
  9061001: { 1: 11, 2: 12, 3: 5, 4: 5 },
};

/** Their numbers follow those of the first guns. */
const later = 40;

/** The first guns of the first bosses are those of ordinary planes. */
export const [lightGun, aimingGun] = [101200101, 200500101];
const lightGuns: [gun: number, later: number][] = [
  [lightGun, weapon(9031001, later + 24)],
  [aimingGun, weapon(9031001, later + 23)],
];

export const laterPartGuns = (): [gun: number, later: number][] => [
  ...lightGuns,
  ...Object.entries(successors).flatMap(([boss, guns]) =>
    Object.entries(guns).map(([gun, next]): [number, number] => [
      weapon(Number(boss), Number(gun)),
      weapon(Number(boss), later + next),
    ]),
  ),
];

export function bossPartGuns(): Table<GunRow> {
  const table: Table<GunRow> = {};
  for (const [boss, guns] of Object.entries(weapons)) {
    for (const [number, gun] of Object.entries(guns)) table[weapon(Number(boss), Number(number))] = gun;
    // They hit as hard as what they stand for.
    for (const [gun, next] of Object.entries(successors[Number(boss)] ?? {}))
      table[weapon(Number(boss), later + next)] ??= hurried({
        ...guns[next]!,
        power: guns[Number(gun)]!.power,
      });
  }
  return table;
}
