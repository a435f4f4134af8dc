import { type Cell, fastStringSplit } from 'client/Tool/define/cells';
import type { Table } from '../../Table';
import { returns } from '../returns';
import type { GunRow } from '../rows';
import { aimingGun, lightGun, weapon } from './bossPartGuns';
import { bossPlaneGuns } from './bossPlaneGuns';
import { laterGuns } from './laterGuns';
import { ahead, aimed, aimedFan, beam, fan, hanging, ring, seeker } from './patterns';

type Guns = Record<number, GunRow | typeof silent>;

/** What a boss's guns shoot at first, and when half of it is gone. */
interface Halves {
  first: Guns;
  later: Guns;
}

/** Instead of a gun: its wing burns, and it is silent. */
export const silent = -1;

/**
 * How bosses fight when one meets them again: what one has learnt the first time doesn't help. By boss and gun, and
 * once more for their second half.
 */
const comebacks: Record<number, Halves> = {
  /** Walls from both wings, with a wheel between them; then two whirls around a salvo. */
  3091001: {
    first: {
      1: fan('orb', 5, 14, { every: 2.6, speed: 420, after: 1, power: 12500 }, 20),
      2: ring('hoop', 15, 84, { every: 2.6, speed: 390, after: 2.3, turn: 36, power: 12500 }),
      3: fan('orb', 5, 14, { every: 2.6, speed: 420, after: 1, power: 12500 }, -20),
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
      1: ahead('star', { every: 0.22, speed: 420, after: 1, turn: 22, power: 12500 }),
      2: aimedFan('needle', 2, 24, { every: 2.4, speed: 620, after: 2, burst: '3=120', power: 12500 }),
    },
    later: {
      1: ring('pearl', 13, 96, { every: 2.8, speed: 390, after: 0.4, turn: 34 }),
      2: ring('orb', 13, 96, { every: 2.8, speed: 420, after: 1.6, turn: -34 }),
    },
  },
  /**
   * The manta beats its wings: waves roll out of them. Then it throws its feathers into the sky: they hang there, and all
   * of them fall at once.
   */
  9031001: {
    first: {
      1: fan('pearl', 6, 20, { every: 2.2, speed: 400, after: 0.6, power: 6000 }),
      2: aimedFan('needle', 2, 24, { every: 2.8, speed: 560, after: 1.6, burst: '3=130', power: 6000 }),
      11: fan('needle', 8, 13, { every: 3.6, after: 0.6, ...hanging }, 12),
      12: fan('needle', 8, 13, { every: 3.6, after: 2.4, ...hanging }, -12),
      21: aimedFan('pearl', 4, 17, { every: 2.4, speed: 480, after: 0.8, burst: '3=180', power: 7000 }),
      22: ring('pearl', 15, 86, { every: 2.8, speed: 400, after: 2, turn: 34, power: 7000 }),
    },
    later: {
      1: ring('pearl', 15, 84, { every: 2.2, speed: 400, after: 0.6, turn: 34 }),
      2: aimed('ember', { every: 2.4, speed: 540, after: 1.4, burst: '3=130' }),
      11: ahead('star', { every: 0.17, speed: 430, after: 0.4, turn: 26 }),
      12: ahead('star', { every: 0.17, speed: 430, after: 0.4, turn: -26 }),
      21: fan('needle', 9, 12, { every: 3, after: 0.6, ...hanging }),
      22: ring('hoop', 16, 80, { every: 2.6, speed: 400, after: 1.6, turn: 38 }),
    },
  },
  /** Streams from the crab's claws close like scissors: one is through before they meet, or stays outside. */
  9021001: {
    first: {
      1: ahead('shard', { every: 0.17, speed: 430, after: 0.6, turn: 5, power: 8000 }, 100),
      2: ahead('shard', { every: 0.17, speed: 430, after: 0.6, turn: -5, power: 8000 }, -100),
      11: fan('ember', 4, 18, { every: 3.4, speed: 420, after: 1.2, burst: '2=200' }),
      12: ring('petal', 17, 84, { every: 3.2, speed: 380, after: 2.4, turn: 40 }),
    },
    later: {
      1: ahead('shard', { every: 0.15, speed: 430, turn: 6 }, 100),
      2: ahead('shard', { every: 0.15, speed: 430, turn: -6 }, -100),
      11: aimedFan('needle', 2, 22, { every: 2.2, speed: 600, after: 1.2, burst: '3=120' }),
      12: ring('petal', 18, 80, { every: 2.6, speed: 390, after: 0.8, turn: -36 }),
    },
  },
  /** Out of the ark's four wings opens a flower that turns; one petal of it is missing. */
  9051001: {
    first: {
      1: ring('hoop', 18, 84, { every: 2.2, power: 9500, speed: 390, after: 0.6, turn: 34 }),
      2: aimedFan('needle', 2, 20, { every: 3.4, speed: 620, after: 2, burst: '3=120' }),
      11: ring('pearl', 17, 84, { every: 2.9, power: 9500, speed: 380, after: 0.6, turn: 26 }),
      12: ahead('star', { every: 0.34, speed: 420, after: 1, turn: 27 }),
      13: ahead('star', { every: 0.34, speed: 420, after: 1, turn: -27 }),
      14: aimedFan('needle', 2, 18, { every: 4, power: 9500, speed: 620, after: 2.4, burst: '3=130' }),
      15: ahead('petal', { every: 4, after: 2.8, power: 9500, burst: '2=260', ...hanging }),
    },
    later: {
      1: ring('shard', 18, 84, { every: 2, speed: 400, turn: -34 }),
      2: aimed('ember', { every: 2.6, speed: 560, after: 1, burst: '4=130' }),
      11: ring('shard', 15, 92, { every: 2.4, speed: 390, after: 0.6, turn: -26 }),
      12: ahead('star', { every: 0.3, speed: 430, after: 0.6, turn: 23 }),
      13: ahead('star', { every: 0.3, speed: 430, after: 0.6, turn: -23 }),
      14: aimed('needle', { every: 3, speed: 620, after: 1.6, burst: '3=110' }),
      15: ahead('petal', { every: 3, after: 1.2, burst: '3=220', ...hanging }),
    },
  },
};

/**
 * The cruiser without its coat: a wheel beside two columns; a cage of light, in which moons roll down, and no way
 * around it; a river whose banks sway with it; whirls from both sides between falling hoops; at the end, a sword.
 */
export const bareCruiser = 9081001;
const bodies: Record<number, Guns[]> = {
  [bareCruiser]: [
    {
      1: ring('shard', 18, 76, { every: 2.4, power: 7500, speed: 400, after: 0.6, turn: 44 }),
      2: ahead('moon', { every: 2.8, speed: 460, after: 1, burst: '5=120' }, 12),
      3: ahead('moon', { every: 2.8, speed: 460, after: 2.4, burst: '5=120' }, -12),
      4: aimedFan('needle', 2, 18, { every: 2.8, power: 7500, speed: 640, after: 1.8, burst: '3=140' }),
    },
    {
      1: ahead('moon', { every: 1.1, speed: 400, after: 1.4 }),
      2: beam('lance', 3.2, { every: 6, after: 0.6, power: 5000 }, 15),
      3: beam('lance', 3.2, { every: 6, after: 0.6, power: 5000 }, -15),
      4: ring('pearl', 18, 64, { every: 2, power: 7500, speed: 400, after: 2.6 }),
    },
    {
      1: aimed('ember', { every: 2.8, power: 7500, speed: 540, after: 2.4, burst: '3=130' }),
      2: ahead('shard', { every: 0.17, power: 3500, speed: 430, after: 1.4 }, 13),
      3: ahead('shard', { every: 0.17, power: 3500, speed: 430, after: 1.4 }, -13),
      4: fan('hoop', 2, 64, { every: 1.2, power: 7500, speed: 420, after: 2 }),
    },
    {
      1: fan('hoop', 9, 18, { every: 2, power: 7500, speed: 420, after: 1 }),
      2: ahead('star', { every: 0.2, speed: 430, after: 0.6, turn: 26 }),
      3: ahead('star', { every: 0.2, speed: 430, after: 0.6, turn: -26 }),
      4: aimed('ember', { every: 2.4, power: 7500, speed: 580, after: 2, burst: '4=120' }),
    },
    {
      1: fan('petal', 8, 18, { every: 2, power: 6000, speed: 420, after: 1.2 }),
      2: beam('lance', 2.2, { every: 5, after: 0.6, power: 3000 }),
      3: ahead('star', { every: 0.17, power: 7500, speed: 420, after: 0.8, turn: 26 }),
      4: aimed('ember', { every: 3, power: 7500, speed: 560, after: 2, burst: '3=130' }),
    },
  ],
};

/** From half their health on, these fight with one wing: the other one shoots twice as much. */
const wounds: Record<number, Guns> = {
  4101001: {
    1: silent,
    2: silent,
    3: ring('moon', 14, 84, { every: 2.2, speed: 390, after: 1.4, turn: 40 }),
    // Round and round, like a sprinkler.
    4: ahead('shard', { every: 0.09, speed: 460, after: 0.4, turn: 8 }),
  },
  4111001: {
    1: silent,
    2: silent,
    4: ring('pearl', 12, 104, { every: 2.1, speed: 390, after: 1.4, turn: -34 }),
    5: ahead('star', { every: 0.3, speed: 420, after: 0.3, turn: 25 }),
  },
};

/** What some keep for the end: each of their attacks lasts for a third of their health, then. */
const finales: Record<number, Guns> = {
  /** The cage is open, and what was in it hunts: one leads it away between the moons. */
  4041001: {
    1: seeker('star', { every: 2.6, speed: 380, after: 0.6, burst: '3=220', power: 7000 }, 50),
    3: fan('moon', 6, 18, { every: 1.8, speed: 420, after: 1.2, power: 7000 }),
    5: seeker('star', { every: 2.6, speed: 380, after: 1.9, burst: '3=220', power: 7000 }, -50),
  },
  /** Its last pearls hang in the air like a string, and fall at once; salvos drive one out from below. */
  4051001: {
    1: fan('pearl', 8, 13, { every: 2.6, after: 0.6, power: 7000, ...hanging }, 12),
    2: aimed('ember', { every: 2.6, speed: 540, after: 1.6, burst: '4=130', power: 7000 }),
    3: fan('pearl', 8, 13, { every: 2.6, after: 1.9, power: 7000, ...hanging }, -12),
  },
  /** Fans from both wings cross to a net, and one flies through its meshes. */
  4071001: {
    1: fan('shard', 5, 16, { every: 1.3, speed: 390, after: 0.4, power: 7000 }, 18),
    2: ring('hoop', 13, 98, { every: 2.6, speed: 390, after: 1.6, turn: -34, power: 7000 }),
    3: fan('shard', 5, 16, { every: 1.3, speed: 390, after: 0.4, power: 7000 }, -18),
  },
  /** The wheel turns back, and beats all the faster. */
  4111001: {
    3: aimedFan('needle', 2, 26, { every: 3, speed: 600, after: 2, burst: '2=130', power: 5000 }),
    4: ring('pearl', 12, 104, { every: 1.3, speed: 390, after: 0.6, turn: 38, power: 5000 }),
    5: ahead('star', { every: 0.14, speed: 430, after: 0.3, turn: -22, power: 5000 }),
  },
  /** Two of the ark's wings are gone. From those that are left fall columns, wherever it darts, and salvos cross them. */
  9051001: {
    11: fan('hoop', 6, 22, { every: 2.6, speed: 420, after: 1.4, power: 7500 }),
    12: ahead('seed', { every: 3.2, speed: 430, after: 1, burst: '5=110', power: 7500 }, 34),
    13: ahead('seed', { every: 3.2, speed: 430, after: 2.6, burst: '5=110', power: 7500 }, -34),
    14: aimed('ember', { every: 3.4, speed: 560, after: 2, burst: '3=130', power: 7500 }),
    15: ahead('moon', { every: 2.4, speed: 460, after: 0.6, burst: '6=120', power: 7500 }),
  },
};

// Their numbers follow those of the guns for which they stand. 81 belongs to a boss of endless levels.
const [comeback, lastStand, finale] = [30, 70, 82];
const steps = [comeback, 40, 50, 60, lastStand];

/** What a boss goes on with hits as hard as what it stands for. */
const asBefore = (row: GunRow | typeof silent, before: GunRow | typeof silent | undefined) =>
  row === silent || !before || before === silent ? row : { ...row, power: before.power };

/** The gun for which one stands, and its own number. */
const numbered = (boss: string, first: number, guns: Guns) =>
  Object.entries(guns).map(([number, row]) => {
    const gun = Number(boss) * 100 + Number(number);
    return { gun, id: row === silent ? silent : gun + first, row };
  });

/** All but the last, each with what follows it. */
const inTurn = (all: ReturnType<typeof numbered>[]) =>
  all.slice(0, -1).flatMap((guns, i) => guns.map((one, k) => ({ ...one, then: all[i + 1]![k]! })));

const returning = Object.entries(comebacks).flatMap(([boss, { first, later }]) => {
  const before = numbered(boss, comeback, first);
  const then = numbered(boss, lastStand, later);
  return inTurn([before, then.map((one, i) => ({ ...one, row: asBefore(one.row, before[i]!.row) }))]);
});
const changing = [
  ...returning,
  ...Object.entries(bodies).flatMap(([boss, all]) =>
    inTurn(all.map((guns, i) => numbered(boss, steps[i]!, guns))),
  ),
];
const wounded = Object.entries(wounds).flatMap(([boss, guns]) => numbered(boss, lastStand, guns));
const last = Object.entries(finales).flatMap(([boss, guns]) => numbered(boss, finale, guns));

export function turnedGuns(): Table<GunRow> {
  const own = bossPlaneGuns();
  const all = [
    ...changing,
    ...changing.map(({ then }) => then),
    ...wounded.map(({ gun, id, row }) => ({ id, row: asBefore(row, own[gun]) })),
    ...last,
  ];
  return Object.fromEntries(all.flatMap(({ id, row }) => (row === silent ? [] : [[id, row]])));
}

type Exchange = [gun: number, other: number];
const known = new Map(returning.map(({ gun, id }): Exchange => [gun, id]));
/** Parts that have begun with the guns of ordinary planes come back with their own. */
const knownParts = new Map([
  ...known,
  ...[lightGun, aimingGun].map((gun, i): Exchange => [gun, known.get(weapon(9031001, i + 1))!]),
]);
const turns = new Map([
  ...changing.map(({ id, then }): Exchange => [id, then.id]),
  ...wounded.map(({ gun, id }): Exchange => [gun, id]),
]);
// The end comes after all else that a gun goes on with.
for (const { gun, id } of last) {
  const first = known.get(gun) ?? gun;
  turns.set(gunsAfter(first).at(-1) ?? first, id);
}

/** The guns with which a plane or a part comes in a level: those of its row, unless one has met that boss before. */
export function gunsIn(level: number, guns: Cell, isPart = false): Cell {
  const ids = returns[level] ? fastStringSplit(guns, ';') : [];
  const others = isPart ? knownParts : known;
  return ids.some((id) => others.has(Number(id)))
    ? ids.map((id) => others.get(Number(id)) ?? id).join(';')
    : guns;
}

/** What it goes on with when the boss changes its attack: mostly when half of it is gone. */
export function nextGun(gun: number): number | undefined {
  return turns.get(gun) ?? laterGuns().get(gun);
}

/** All that a gun goes on with, in turn. */
export function gunsAfter(gun: number): number[] {
  const next = nextGun(gun);
  return next === undefined || next === silent ? [] : [next, ...gunsAfter(next)];
}

/** All guns that can take the place of one in a battle: what they shoot has to be loaded with it. */
export function heirsOf(gun: number): number[] {
  const returned = knownParts.get(gun);
  return [...gunsAfter(gun), ...(returned ? [returned, ...gunsAfter(returned)] : [])];
}

/** The guns of a body that has its own, from the first on. */
export const gunsOfBody = (boss: number): number[] =>
  numbered(String(boss), comeback, bodies[boss]![0]!).map(({ id }) => id);
