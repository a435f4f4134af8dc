import type { Table } from '../../Table';
import type { GunRow } from '../rows';
import { ahead, aimed, aimedFan, fan, ring } from './patterns';
import { scorch } from './planeGuns';

/**
 * How hard the shots of endless levels 1 to 11 hit, against those of the first: as the campaign's do from its beginning
 * to its end. Whoever has got so far can take about a dozen of them.
 */
const might = [1, 2.5, 5, 8, 12, 18, 26, 37, 53, 78, 122];

const asIn = (level: number, guns: GunRow[]): GunRow[] =>
  guns.map((gun) => ({ ...gun, power: Math.round(gun.power * might[level - 1]!) }));

/** Each endless level has planes that shoot, all of one kind. Those of the first level are armed as in the campaign. */
export const marksmen = [
  301101, 301102, 301104, 301106, 303101, 303102, 303103, 303104, 303105, 303107, 303108,
];

/** Here two of them burn at once. */
const scorches = { ...scorch, power: scorch.power / 2 };

export const endlessLevels = marksmen.length;

const arms: GunRow[][] = [
  [],
  [fan('ember', 3, 24, { every: 3, speed: 440 })],
  [aimed('orb', { every: 2.6, speed: 500 })],
  [fan('petal', 4, 22, { every: 3, speed: 440 })],
  [aimedFan('petal', 3, 24, { every: 3, speed: 460, power: 8000 })],
  [aimed('orb', { every: 2.4, speed: 500, burst: '3=240' })],
  [fan('hoop', 5, 20, { every: 2.6, speed: 440 }), scorches],
  [aimedFan('moon', 3, 20, { every: 2.2, speed: 470, power: 8000 }), scorches],
  [ring('hoop', 8, 100, { every: 3.4, speed: 460, turn: 32 }), scorches],
  [aimedFan('shard', 5, 24, { every: 2.8, speed: 480 }), scorches],
  [aimedFan('shard', 3, 26, { every: 2.4, speed: 500 }), ahead('needle', { every: 2, speed: 700 }), scorches],
];

const ownGuns = Object.fromEntries(
  marksmen.flatMap((plane, i) => (arms[i]!.length ? [[plane, asIn(i + 1, arms[i]!)]] : [])),
) as Record<number, GunRow[] | undefined>;

/** The gun list of a marksman; nothing for those that are armed like others. */
export const marksmanGuns = (plane: number): string | undefined =>
  ownGuns[plane]?.map((_, i) => plane * 100 + i + 1).join(';');

/** Bosses of fixed strength are at home in one endless level each, and return in later ones. */
const homes: Record<number, number> = {
  401101: 1,
  402101: 3,
  403101: 4,
  404101: 7,
  405101: 9,
  406101: 9,
  407101: 10,
  411101: 11,
};

/** The guns of a boss, as hard as those of its endless level. */
export const asAtHome = (boss: number, gun: GunRow): GunRow => asIn(homes[boss] ?? 1, [gun])[0]!;
export const endlessBosses = Object.keys(homes).map(Number);

export function endlessGuns(): Table<GunRow> {
  const table: Table<GunRow> = {};
  for (const [plane, guns] of Object.entries(ownGuns))
    guns!.forEach((gun, i) => (table[Number(plane) * 100 + i + 1] = gun));
  return table;
}

/** Where the campaign's attacks are as strong as those of the first endless level. */
const beginners = 500;
/**
 * How hard shots hit against those of the campaign: in the first endless level, with each further one, and at most. Then
 * half a dozen hits are the end.
 */
const share = { first: 0.6, step: 0.3, most: 2 };

/**
 * How many times as hard as its guns say somebody hits in the endless level that is flown as the `flown`th of a row. Who
 * has come far in the campaign, where attacks have `strength` by now, is to be in danger here, too.
 */
export function wrathOf(id: number, flown: number, strength: number): number {
  const home = marksmen.indexOf(id) + 1 || homes[id];
  // Bosses of many parts have the guns of the campaign.
  const own = home ? might[home - 1]! : 1;
  const part = Math.min(share.most, share.first + share.step * (flown - 1));
  return Math.max(1, ((strength / beginners) * part) / own);
}
