import type { Table } from '../../Table';
import type { GunRow } from '../rows';
import { ahead, aimed, aimedFan, beam, fan, ring, seeker, type Shot } from './patterns';

/**
 * Three shots at the player, one after the other. Whoever moves on loses nothing; to whoever stays, and heals, each of
 * them counts: the plane is safe for 0.2 s after a hit.
 */
const salvo = (kind: Shot, after: number) =>
  aimed(kind, { every: 4.4, speed: 540, after, burst: '3=230', power: 11000 });

/**
 * Straight down, after a warning: it burns whoever stays below faster than any skill heals. Its strength comes in many
 * small bites, so that whoever is late by a moment loses little.
 */
export const scorch = {
  ...beam('ray', 1.2, { every: 4.8, after: 1.8, power: 10000 }),
  continuousDamageInterval: 250,
};

/**
 * The guns of the ordinary planes, by plane. Light planes cross the screen in five seconds and
 * shoot once or twice; the others stay for a while and shoot in a rhythm that can be learnt. The first ones
 * that aim forgive a hit.
 */
const guns: Record<number, GunRow[]> = {
  1001001: [ahead('orb', { every: 4, speed: 500, after: 0.6 })],
  1004001: [aimed('ember', { every: 4, speed: 480, after: 0.7, power: 5000 })],
  1012001: [fan('petal', 3, 24, { every: 4, speed: 560, power: 7000 })],
  1013001: [aimed('orb', { every: 4, speed: 560, burst: '2=230', power: 7000 })],
  1023001: [fan('ember', 3, 20, { every: 4, speed: 560, power: 7000 })],
  1024001: [aimed('needle', { every: 3.5, speed: 820, after: 1.1, power: 8000 })],
  1042001: [ahead('moon', { every: 4, speed: 560, power: 12000 })],
  1043001: [aimedFan('orb', 2, 30, { every: 4, speed: 600, power: 7000 })],
  1072001: [aimed('needle', { every: 3, speed: 720, burst: '2=230', power: 7000 })],
  1073001: [seeker('star', { every: 5, speed: 480, after: 1 })],
  1074001: [fan('shard', 3, 32, { every: 3.5, speed: 640 })],

  2001001: [fan('orb', 2, 26, { every: 3.2, speed: 440, power: 7000 })],
  2001002: [fan('orb', 3, 20, { every: 3.4, speed: 440, power: 7000 })],
  2005001: [aimed('ember', { every: 3.2, speed: 520, burst: '2=230', power: 7000 })],
  2006001: [
    fan('petal', 2, 16, { every: 3.6, speed: 460, power: 8000 }, 22),
    fan('petal', 2, 16, { every: 3.6, speed: 460, after: 2.6, power: 8000 }, -22),
  ],
  2007001: [ring('orb', 10, 90, { every: 3.6, speed: 380, turn: 35, power: 8000 })],

  3011001: [fan('ember', 3, 24, { every: 3.6, speed: 460, power: 6500 })],
  3021001: [aimed('orb', { every: 4, speed: 540, burst: '2=260', power: 9000 })],
  3031001: [
    fan('moon', 2, 32, { every: 3.4, speed: 420, power: 8000 }),
    aimed('ember', { every: 5, speed: 520, after: 2.2, burst: '2=230', power: 6500 }),
  ],
  3041001: [ring('ember', 9, 100, { every: 3.6, speed: 400, turn: 30, power: 7000 }), salvo('orb', 2)],
  3051001: [aimedFan('petal', 3, 24, { every: 3.4, speed: 480, power: 12000 })],
  3061001: [aimed('needle', { every: 3.4, speed: 720, burst: '2=230', power: 9000 })],
  3062001: [fan('needle', 3, 26, { every: 3.4, speed: 700, power: 8000 })],
  3071001: [
    ahead('star', { every: 1, speed: 420, turn: 24 }),
    ahead('star', { every: 1, speed: 420, turn: -24 }),
  ],
  3101001: [salvo('seed', 0.8)],
  3102001: [ahead('seed', { every: 3, speed: 560, burst: '3=230' })],
  3121001: [fan('hoop', 5, 20, { every: 3, speed: 440, power: 6500 })],
  3122001: [aimed('hoop', { every: 2.8, speed: 480, burst: '3=250', power: 7500 })],
  3131001: [fan('pearl', 5, 20, { every: 4, speed: 430, power: 10400 })],
  3141001: [seeker('star', { every: 4, speed: 380 }), ahead('rocket', { every: 9, speed: 900, after: 0.3 })],
  3151001: [ring('hoop', 10, 100, { every: 4, speed: 370, turn: -26, power: 6000 }), salvo('needle', 2)],
  3161001: [],
  3171001: [aimedFan('shard', 5, 26, { every: 4.4, speed: 480, power: 12000 })],
  3181001: [
    ahead('mine', { every: 1.8, speed: 700, change: '6=-0.08', turn: 34, power: 7000 }),
    salvo('ember', 1.4),
  ],
  3191001: [
    ahead('needle', { every: 3, speed: 600, burst: '3=230', power: 8500 }, 12),
    ahead('needle', { every: 3, speed: 600, after: 2.3, burst: '3=230', power: 8500 }, -12),
  ],
  3201001: [
    fan('pearl', 3, 40, { every: 1.5, speed: 420, power: 7000 }),
    aimed('ember', { every: 4, speed: 540, power: 18000 }),
  ],
  3211001: [ring('shard', 12, 80, { every: 3.6, speed: 400, turn: 40, power: 7000 })],

  7002001: [ahead('moon', { every: 1.2, speed: 420 })],
  7002002: [fan('shard', 3, 24, { every: 1.8, speed: 440 })],
  7002003: [aimed('needle', { every: 1.6, speed: 640, burst: '3=120' })],
  7002004: [beam('lance', 1.4, { every: 5, after: 1 })],
};
/** The heaviest planes of each ten levels, from 21 on. */
export const scorchers = [2006001, 3041001, 3071001, 3121001, 3141001, 3161001, 3181001, 3211001];
/** Who meets the first of them has yet to learn what the thin line means. */
const firstScorch = { ...scorch, power: 8000 };
scorchers.forEach((plane, i) => guns[plane]!.push(i < 3 ? firstScorch : scorch));

/** A gun's id is its plane's id and two digits that count the plane's guns. */
const gunIds = (owner: number, count: number): string =>
  Array.from({ length: count }, (_, i) => owner * 100 + i + 1).join(';');

/** The gun list of a plane; a plane without guns has the empty one. */
export function gunsOf(plane: number): string | number {
  const count = guns[plane]?.length ?? 0;
  return count === 1 ? plane * 100 + 1 : gunIds(plane, count);
}

export function planeGuns(): Table<GunRow> {
  const table: Table<GunRow> = {};
  for (const [plane, rows] of Object.entries(guns)) {
    rows.forEach((row, i) => (table[Number(plane) * 100 + i + 1] = row));
  }
  return table;
}
