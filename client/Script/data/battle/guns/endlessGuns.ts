import type { Table } from '../../Table';
import type { GunRow } from '../rows';
import { aimed, aimedFan, fan, ring } from './patterns';
import { scorch } from './planeGuns';

/** Here two of them burn at once. */
const scorches = { ...scorch, power: scorch.power / 2 };

/** The marksmen of endless levels 1 to 11, and what they shoot: each kind asks for another way to dodge. */
const arms: Record<number, GunRow[]> = {
  301101: [aimedFan('ember', 2, 20, { every: 1.4, speed: 500 })],
  301102: [fan('ember', 3, 20, { every: 1.4, speed: 500 })],
  301104: [aimedFan('orb', 2, 26, { every: 1.5, speed: 500, burst: '2=260' })],
  301106: [aimedFan('petal', 3, 24, { every: 1.7, speed: 480 })],
  303101: [ring('petal', 9, 96, { every: 1.8, speed: 480, turn: 32 })],
  303102: [aimedFan('orb', 3, 28, { every: 1.5, speed: 520, burst: '2=240' })],
  303103: [aimedFan('hoop', 4, 20, { every: 2.6, speed: 500 }), scorches],
  303104: [aimedFan('moon', 3, 22, { every: 2.1, speed: 520 }), scorches],
  303105: [ring('hoop', 11, 84, { every: 1.55, speed: 480, turn: 32 }), scorches],
  303107: [aimedFan('shard', 4, 22, { every: 1.35, speed: 540 }), scorches],
  303108: [
    aimedFan('shard', 3, 20, { every: 2, speed: 540 }),
    aimed('needle', { every: 9, speed: 720, after: 1.8 }),
    scorches,
  ],
};
export const marksmen = Object.keys(arms).map(Number);

/** 301101 is the first fixed-strength sister of 3011001: its guns are numbered with hers, from 11 on. */
const numberOf = (plane: number, i: number) =>
  (Math.floor(plane / 100) * 1000 + 1) * 100 + (plane % 100) * 10 + i + 1;

/** The gun list of a marksman; nothing for those that are armed like others. */
export const marksmanGuns = (plane: number): string | undefined =>
  arms[plane]?.map((_, i) => numberOf(plane, i)).join(';');

/** Bosses of fixed strength, as one meets them. */
export const endlessBosses = [402101, 401101, 403101, 404101, 405101, 406101, 407101, 411101];

/** The later one meets a boss, the less it rests between its attacks. */
export function asMet(boss: number, gun: GunRow): GunRow {
  const rest = 1 - 0.03 * Math.max(0, endlessBosses.indexOf(boss));
  return { ...gun, cycleTime: Math.round(gun.cycleTime! * rest) };
}

export function endlessGuns(): Table<GunRow> {
  const table: Table<GunRow> = {};
  for (const plane of marksmen) arms[plane]!.forEach((gun, i) => (table[numberOf(plane, i)] = gun));
  return table;
}

/** Attacks of the campaign, at the level where they are as strong as endless ones, and at its end. */
const campaign = { start: 500, end: 61_057 };
/** How hard endless shots hit against those of the campaign: ten of them bring the plane down. */
const might = 1.15;
/** Each round begins where the last one has ended. */
const mightOfRound = 1.8;
/** Weak weapons need a minute for a boss: each of its shots does less, then. */
const mercy = 0.5;

/**
 * How many times as hard as their guns say endless enemies hit somebody who has come to where the campaign's attacks
 * have this `strength`. It is the same in all levels of a round: later ones are harder by what flies there.
 */
export const wrathOf = (strength: number, rounds: number, isBoss: boolean): number =>
  (strength / campaign.start) *
  might *
  mightOfRound ** rounds *
  (isBoss ? (strength / campaign.end) ** mercy : 1);
