import { type Cell, fastStringSplit } from 'client/Tool/define/cells';
import type { Table } from '../../Table';
import { returns } from '../returns';
import type { GunRow } from '../rows';
import { bossPlaneGuns } from './bossPlaneGuns';
import { laterGuns } from './laterGuns';
import { ahead, aimed, aimedFan, fan, ring } from './patterns';

type Guns = Record<number, GunRow | typeof silent>;

/** What a boss's guns shoot at first, and when half of it is gone. */
interface Halves {
  first: Guns;
  later: Guns;
}

/** Instead of a gun: its wing burns, and it is silent. */
export const silent = -1;

/**
 * How small bosses fight when one meets them again: what one has learnt the first time doesn't help. By boss and gun, and
 * once more for their second half.
 */
const comebacks: Record<number, Halves> = {
  /** Walls from both wings, with a wheel between them; then two whirls around a salvo. */
  3091001: {
    first: {
      1: fan('orb', 5, 14, { every: 2.6, speed: 420, after: 1 }, 20),
      2: ring('hoop', 15, 84, { every: 2.6, speed: 390, after: 2.3, turn: 36 }),
      3: fan('orb', 5, 14, { every: 2.6, speed: 420, after: 1 }, -20),
    },
    later: {
      1: ahead('shard', { every: 0.24, speed: 430, after: 0.4, turn: 23 }),
      2: aimed('ember', { every: 2.2, speed: 540, after: 1, burst: '4=130' }),
      3: ahead('shard', { every: 0.24, speed: 430, after: 0.4, turn: -23 }),
    },
  },
  /** A whirl, and needles to both sides of whoever waits; then two wheels that turn against each other. */
  3081001: {
    first: {
      1: ahead('star', { every: 0.22, speed: 420, after: 1, turn: 22 }),
      2: aimedFan('needle', 2, 24, { every: 2.4, speed: 620, after: 2, burst: '3=120' }),
    },
    later: {
      1: ring('pearl', 13, 96, { every: 2.8, speed: 390, after: 0.4, turn: 34 }),
      2: ring('orb', 13, 96, { every: 2.8, speed: 420, after: 1.6, turn: -34 }),
    },
  },
};

/** The cruiser without its coat: a wheel beside two columns; then whirls from both sides between falling hoops. */
export const bareCruiser = 9081001;
const bodies: Record<number, Halves> = {
  [bareCruiser]: {
    first: {
      1: ring('shard', 16, 90, { every: 3.4, power: 7000, speed: 390, after: 0.6, turn: 44 }),
      2: ahead('moon', { every: 3.4, speed: 460, after: 1, burst: '5=120' }, 12),
      3: ahead('moon', { every: 3.4, speed: 460, after: 2.4, burst: '5=120' }, -12),
      4: aimedFan('needle', 2, 18, { every: 3.4, power: 7000, speed: 640, after: 1.8, burst: '2=140' }),
    },
    later: {
      1: fan('hoop', 7, 22, { every: 2.6, speed: 400, after: 1 }),
      2: ahead('star', { every: 0.24, speed: 420, after: 0.6, turn: 26 }),
      3: ahead('star', { every: 0.24, speed: 420, after: 0.6, turn: -26 }),
      4: aimed('ember', { every: 2.8, speed: 560, after: 2, burst: '4=120' }),
    },
  },
};

/** From half their health on, these fight with one wing: the other one shoots twice as much. */
const wounds: Record<number, Guns> = {
  4101001: {
    1: silent,
    2: ring('moon', 13, 92, { every: 2.6, speed: 380, after: 1.4, turn: 40 }),
    3: fan('shard', 5, 15, { every: 1.5, speed: 460, after: 0.4, burst: '2=180' }, 18),
  },
  4111001: {
    1: silent,
    2: silent,
    3: ahead('star', { every: 0.2, speed: 420, after: 0.3, turn: 25 }),
    4: aimedFan('needle', 2, 26, { every: 2, speed: 600, after: 1, burst: '3=120' }),
    5: ring('pearl', 14, 88, { every: 1.9, speed: 390, after: 1.4, turn: -34 }),
  },
};

// Their numbers follow those of the guns for which they stand.
const [comeback, lastStand] = [40, 60];

/** The gun for which one stands, and its own number. */
const numbered = (boss: string, first: number, guns: Guns) =>
  Object.entries(guns).map(([number, row]) => {
    const gun = Number(boss) * 100 + Number(number);
    return { gun, id: row === silent ? silent : gun + first, row };
  });

const halvesOf = (fights: Record<number, Halves>) =>
  Object.entries(fights).flatMap(([boss, { first, later }]) => {
    const then = numbered(boss, lastStand, later);
    return numbered(boss, comeback, first).map((one, i) => ({ ...one, then: then[i]! }));
  });

const returning = halvesOf(comebacks);
const halves = [...returning, ...halvesOf(bodies)];
const wounded = Object.entries(wounds).flatMap(([boss, guns]) => numbered(boss, lastStand, guns));

/** What a boss goes on with hits as hard as what it stands for. */
const asBefore = (row: GunRow | typeof silent, before: GunRow | typeof silent | undefined) =>
  row === silent || !before || before === silent ? row : { ...row, power: before.power };

export function turnedGuns(): Table<GunRow> {
  const own = bossPlaneGuns();
  const all = [
    ...halves,
    ...halves.map(({ row, then }) => ({ id: then.id, row: asBefore(then.row, row) })),
    ...wounded.map(({ gun, id, row }) => ({ id, row: asBefore(row, own[gun]) })),
  ];
  return Object.fromEntries(all.flatMap(({ id, row }) => (row === silent ? [] : [[id, row]])));
}

type Exchange = [gun: number, other: number];
const known = new Map(returning.map(({ gun, id }): Exchange => [gun, id]));
const turns = new Map([
  ...halves.map(({ id, then }): Exchange => [id, then.id]),
  ...wounded.map(({ gun, id }): Exchange => [gun, id]),
]);

/** The guns with which a plane comes in a level: those of its row, unless it is a boss that one has met before. */
export function gunsIn(level: number, guns: Cell): Cell {
  const ids = returns[level] ? fastStringSplit(guns, ';') : [];
  return ids.some((id) => known.has(Number(id)))
    ? ids.map((id) => known.get(Number(id)) ?? id).join(';')
    : guns;
}

/** What it goes on with when half of the boss is gone. */
export const nextGun = (gun: number): number | undefined => turns.get(gun) ?? laterGuns().get(gun);

/** All guns that can take the place of one in a battle: what they shoot has to be loaded with it. */
export function heirsOf(gun: number): number[] {
  const own = [gun, known.get(gun) ?? gun];
  return [...own, ...own.map(nextGun)].filter(
    (id): id is number => id !== undefined && id !== silent && id !== gun,
  );
}

/** The guns of a body that has its own, from the first on. */
export const gunsOfBody = (boss: number): number[] =>
  numbered(String(boss), comeback, bodies[boss]!.first).map(({ id }) => id);
