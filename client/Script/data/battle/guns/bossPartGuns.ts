import type { Table } from '../../Table';
import type { GunRow } from '../rows';
import { ahead, aimed, aimedFan, beam, fan, ring, seeker } from './patterns';

/**
 * The weapons of the bosses that are made of parts, by boss and weapon number. A boss has several parts
 * at work at once, so each of them leaves the others room: long pauses, few shots.
 */
const weapons: Record<number, Record<number, GunRow>> = {
  /** The battleship: turrets, broadsides, then arcs beside a beam, then all that is left. */
  9011001: {
    11: fan('orb', 3, 17, { every: 2.8, speed: 400, after: 0.6, burst: '4=150' }),
    12: aimed('ember', { every: 2.8, speed: 520, after: 2, burst: '3=130' }),
    13: fan('petal', 5, 15, { every: 3, speed: 420, after: 0.6, burst: '2=260' }),
    14: fan('orb', 4, 22, { every: 3, speed: 400, after: 2.1, burst: '2=260' }),
    21: fan('ember', 5, 16, { every: 1.5, speed: 400, after: 0.7 }),
    22: beam('lance', 1.8, { every: 6, after: 0.8 }),
    23: fan('orb', 4, 17, { every: 3, speed: 360, after: 1.2, burst: '6=150' }),
    31: fan('petal', 7, 15, { every: 2.4, speed: 420, after: 0.6 }),
    32: ahead('moon', { every: 0.3, speed: 380, after: 1.2, turn: 25 }),
    33: ahead('moon', { every: 0.3, speed: 380, after: 1.2, turn: -25 }),
  },
  /** The crab: crossing salvos, then arcs from its claws and a ring from its heart. */
  9021001: {
    1: fan('needle', 2, 22, { every: 3, speed: 560, after: 0.6, burst: '4=110' }, 10),
    2: fan('needle', 2, 22, { every: 3, speed: 560, after: 2.1, burst: '4=110' }, -10),
    11: fan('ember', 5, 16, { every: 3.2, speed: 420, after: 0.6, burst: '3=200' }),
    12: ring('petal', 22, 70, { every: 3.2, speed: 380, after: 2.2, turn: 40 }),
  },
  /** The manta: light guns first, heavier ones behind them. */
  9031001: {
    11: ahead('star', { every: 0.22, speed: 420, after: 0.6, turn: 26 }),
    12: ahead('star', { every: 0.22, speed: 420, after: 0.6, turn: -26 }),
    21: aimedFan('pearl', 5, 15, { every: 2.4, speed: 480, after: 0.8, burst: '2=200' }),
    22: ring('pearl', 20, 66, { every: 2.8, speed: 400, after: 2, turn: 34 }),
  },
  /** The orb: light that cuts the field into lanes. */
  9041001: {
    11: beam('ray', 1, { every: 6, after: 1 }),
    12: fan('moon', 5, 18, { every: 2, speed: 400, after: 0.6 }),
    21: fan('mine', 4, 30, { every: 4, speed: 620, after: 0.6, change: '6=-0.07' }),
    22: aimed('needle', { every: 3, speed: 680, after: 2.6, burst: '5=110' }),
    31: beam('lance', 1.6, { every: 7, after: 1 }),
    32: fan('seed', 7, 14, { every: 1.9, speed: 440, after: 0.6 }),
  },
  /** The ark: one body, and all the more shots; most of them hurt less. */
  9051001: {
    1: ring('hoop', 20, 84, { every: 2.6, power: 7000, speed: 380, after: 0.6, turn: 38 }),
    2: aimed('ember', { every: 3.6, speed: 540, after: 2, burst: '2=130' }),
    11: ring('shard', 16, 90, { every: 3.4, power: 7000, speed: 390, after: 0.6, turn: 44 }),
    12: ahead('star', { every: 0.3, speed: 420, after: 1, turn: 27 }),
    13: ahead('star', { every: 0.3, speed: 420, after: 1, turn: -27 }),
    14: aimedFan('needle', 2, 18, { every: 4, power: 7000, speed: 640, after: 2.4, burst: '2=140' }),
    15: ahead('petal', { every: 4.8, speed: 420, after: 2.8, power: 7000 }),
    21: fan('shard', 5, 24, { every: 2.8, power: 7000, speed: 440, after: 1.2 }),
    22: ahead('star', { every: 2.4, speed: 420, after: 1.2, turn: 35 }),
    23: ahead('star', { every: 2.4, speed: 420, after: 2.4, turn: -35 }),
    24: aimed('needle', { every: 3, power: 7000, speed: 640, after: 2.4, burst: '3=110' }),
    25: ahead('petal', { every: 3, speed: 440, after: 1.2, burst: '5=150', power: 7000 }),
  },
  /** The spider: seven legs that strike in turn. */
  9061001: {
    1: ahead('shard', { every: 3.5, speed: 500, after: 0.6, burst: '4=110' }, 8),
    2: ahead('shard', { every: 3.5, speed: 500, after: 1.5, burst: '4=110' }, -8),
    3: aimed('seed', { every: 3.5, speed: 520, after: 2.4, burst: '3=140' }),
    4: seeker('star', { every: 5, speed: 360, after: 1.2 }),
    5: ring('pearl', 16, 80, { every: 3.5, speed: 390, after: 2.6, turn: 42 }),
    11: ahead('shard', { every: 2.4, speed: 440, after: 1.2, burst: '5=130' }, 17),
    12: ahead('shard', { every: 2.4, speed: 440, after: 1.2, burst: '5=130' }, -17),
  },
};

export const weapon = (boss: number, number: number) => boss * 100 + number;

/**
 * A body without parts to lose changes its attack instead, when half its health is gone: pillars of shots, and fans
 * between them.
 */
export const laterGuns: Record<string, number> = Object.fromEntries(
  [
    [9051001, 11, 12, 13, 14, 15],
    [9061001, 1, 2],
  ].flatMap(([boss, ...numbers]) => numbers.map((n) => [weapon(boss!, n), weapon(boss!, n + 10)])),
);

export function bossPartGuns(): Table<GunRow> {
  const table: Table<GunRow> = {};
  for (const [boss, guns] of Object.entries(weapons)) {
    for (const [number, gun] of Object.entries(guns)) table[weapon(Number(boss), Number(number))] = gun;
  }
  return table;
}
