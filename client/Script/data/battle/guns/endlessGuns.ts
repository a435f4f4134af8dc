import type { Table } from '../../Table';
import type { GunRow } from '../rows';
import { ahead, aimed, aimedFan, fan, ring } from './patterns';
import { scorch } from './planeGuns';

/**
 * How hard the shots of endless levels 1 to 11 hit, against those of the first: as the campaign's do from its beginning
 * to its end. Whoever has got so far can take about a dozen of them.
 */
const might = [1, 2.5, 5, 8, 12, 18, 26, 37, 53, 78, 122];

const times = (factor: number, guns: GunRow[]): GunRow[] =>
  guns.map((gun) => ({ ...gun, power: Math.round(gun.power * factor) }));

const asIn = (level: number, guns: GunRow[]) => times(might[level - 1]!, guns);

/** How hard the campaign's shots hit from some of its levels on. Who has got there is no beginner here, either. */
const ranks: [level: number, might: number][] = [[31, 11], [51, 26], [71, 51], [91, 84], [100, 122]]; // prettier-ignore
/** The share of that which endless levels have from the second on. */
const shares = [0, 0.35, 0.5, 0.65, 0.8, 1];

const mightFor = (rank: number, level: number) =>
  Math.max(might[level - 1]!, ranks[rank]![1] * (shares[level - 1] ?? 1));

/** Each endless level has planes that shoot, all of one kind. Those of the first level are armed as in the campaign. */
export const marksmen = [
  301101, 301102, 301104, 301106, 303101, 303102, 303103, 303104, 303105, 303107, 303108,
];

/** Here two of them burn at once. */
const scorches = { ...scorch, power: scorch.power / 2 };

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

/** The guns with which a marksman meets somebody who has come so far in the campaign. */
export function veteranGuns(plane: number, level: number): string | undefined {
  const rank = ranks.findLastIndex(([from]) => level >= from);
  return rank < 0 ? undefined : ownGuns[plane]?.map((_, i) => veteranGun(plane, i, rank)).join(';');
}
const veteranGun = (plane: number, i: number, rank: number) => (plane * 100 + i + 1) * 10 + rank;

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
  marksmen.forEach((plane, i) =>
    ranks.forEach((_, rank) =>
      times(mightFor(rank, i + 1), arms[i]!).forEach((gun, k) => (table[veteranGun(plane, k, rank)] = gun)),
    ),
  );
  return table;
}
