import type { Table } from '../../Table';
import type { GunRow } from '../rows';
import { asMet, endlessBosses } from './endlessGuns';
import { ahead, aimed, aimedFan, beam, fan, hurried, ring, seeker } from './patterns';

/**
 * How the one-body bosses fight. Each has a rhythm of a few seconds that repeats: `after` says when in
 * it a gun speaks, `every` how long it is. The number is the gun's place on the boss.
 */
const attacks: Record<number, Record<number, GunRow>> = {
  /** Wide fans from the nose; after every second one, the wings close in from the sides. */
  4011001: {
    1: fan('orb', 5, 15, { every: 2, speed: 440, after: 1 }),
    2: fan('petal', 3, 10, { every: 4, speed: 480, after: 2 }, 26),
    3: fan('petal', 3, 10, { every: 4, speed: 480, after: 2 }, -26),
  },
  /** A wheel of shots whose gap walks around, and from both wings in turn a salvo at whoever stands still. */
  4021001: {
    1: aimed('ember', { every: 4.4, speed: 540, after: 2.1, burst: '4=130' }),
    2: ring('orb', 19, 66, { every: 2, speed: 410, after: 1, turn: 34 }),
    3: aimed('ember', { every: 4.4, speed: 540, after: 4.3, burst: '4=130' }),
  },
  /** A curtain that falls from left to right and back; then six eyes open, one after the other. */
  4031001: {
    ...wing(1, 8, (i) =>
      ahead(
        'needle',
        { every: 4, speed: 480, after: 1 + i * 0.2, burst: '3=110', power: 7500 },
        7 * (i - 3.5),
      ),
    ),
    ...wing(11, 6, (i) =>
      aimed('seed', { every: 4, speed: 460, after: 2.6 + i * 0.3, burst: '2=230', power: 7500 }),
    ),
  },
  /** A cage of two lances that flies with it: who stays inside flies along, and dodges the moons that roll down there. */
  4041001: {
    1: beam('lance', 3.4, { every: 7, after: 1, power: 6000 }),
    2: ahead('moon', { every: 2, speed: 380, after: 1 }),
    3: aimed('ember', { every: 2.2, speed: 540, after: 2.2, burst: '4=120' }),
    4: ahead('moon', { every: 2, speed: 380, after: 2 }),
    5: beam('lance', 3.4, { every: 7, after: 1, power: 6000 }),
  },
  /** Two spirals that turn against each other. */
  4051001: {
    1: ahead('pearl', { every: 0.2, speed: 420, after: 1, turn: 22, power: 6500 }),
    2: aimedFan('ember', 3, 24, { every: 3, speed: 520, after: 2, power: 7000 }),
    3: ahead('pearl', { every: 0.2, speed: 420, after: 1, turn: -22, power: 6500 }),
  },
  /** Mines are thrown out and hang in the air; shots come through the holes. */
  4061001: {
    1: fan('orb', 3, 16, { every: 4, speed: 420, after: 3 }, 14),
    2: aimed('needle', { every: 4, speed: 720, after: 2.6, burst: '3=120', power: 8000 }),
    3: fan('mine', 6, 24, { every: 4, speed: 620, after: 1, change: '6=-0.06', power: 7500 }),
    4: aimed('needle', { every: 4, speed: 720, after: 4.6, burst: '3=120', power: 8000 }),
    5: fan('orb', 3, 16, { every: 4, speed: 420, after: 3 }, -14),
  },
  /** Both wings sweep inwards and cross far below. */
  4071001: {
    1: ahead('shard', { every: 4, speed: 520, after: 1, burst: '8=90', power: 8500 }, -14),
    2: ring('hoop', 15, 86, { every: 2.4, speed: 380, after: 2.6, turn: 28, power: 9500 }),
    3: ahead('shard', { every: 4, speed: 520, after: 1, burst: '8=90', power: 8500 }, 14),
  },
  /** A pack of stars that hunts the player: one leads it away, through the holes of the fans. */
  4081001: {
    1: seeker('star', { every: 2.8, speed: 380, after: 1, burst: '3=200', power: 7500 }, 60),
    2: fan('hoop', 8, 14, { every: 1.9, speed: 450, after: 2.2, power: 8000 }),
    3: seeker('star', { every: 2.8, speed: 380, after: 2.4, burst: '3=200', power: 7500 }, -60),
  },
  /** Dense rings in pairs: pass one gap, then the other. */
  4101001: {
    1: aimed('moon', { every: 3, speed: 500, after: 3, burst: '3=170', power: 8500 }),
    2: ring('shard', 17, 76, { every: 3, speed: 420, after: 1, turn: 46, power: 5500 }),
    3: ring('pearl', 17, 76, { every: 3, speed: 420, after: 1.7, turn: -46, power: 5500 }),
    4: aimed('moon', { every: 3, speed: 500, after: 4.5, burst: '3=170', power: 8500 }),
  },
  /** The crown: a blade of light down the middle, spirals beside it, salvos at the end. */
  4111001: {
    1: ahead('star', { every: 0.5, speed: 400, after: 1, turn: 26 }),
    2: aimedFan('needle', 2, 30, { every: 4, speed: 580, after: 4, burst: '2=120' }),
    3: beam('blade', 2.4, { every: 6, after: 1 }),
    4: ring('seed', 13, 90, { every: 4.6, speed: 380, after: 3, turn: 32 }),
    5: ahead('star', { every: 0.5, speed: 400, after: 1, turn: -26 }),
  },
  /** Small bosses: one idea each. */
  3081001: {
    1: fan('ember', 4, 22, { every: 4.4, speed: 420, after: 1, burst: '3=450' }),
    2: aimed('orb', { every: 4.4, speed: 500, after: 3.4, burst: '4=140' }),
  },
  3091001: {
    1: ahead('petal', { every: 0.35, speed: 440, after: 1, turn: 18 }),
    2: ahead('petal', { every: 0.35, speed: 440, after: 1, turn: -18 }),
    3: aimed('moon', { every: 3.5, speed: 480, after: 2.5, burst: '2=200' }),
  },
  /** Three mouths of the same kind. */
  407101: { 41: fan('hoop', 3, 18, { every: 1.7, speed: 460, after: 1 }) },
};

/**
 * What they do from half their health on, gun by gun: what one has learnt by then no longer helps. A shot keeps the
 * strength that it had before.
 */
const encores: typeof attacks = {
  /** The fans close to a wheel, and the wings aim. */
  4011001: {
    1: ring('orb', 16, 76, { every: 2, speed: 420, turn: 34 }),
    2: aimed('petal', { every: 3, speed: 540, burst: '3=140' }),
    3: aimed('petal', { every: 3, speed: 540, after: 2.3, burst: '3=140' }),
  },
  /** The wheel unrolls to a spiral. */
  4021001: {
    1: aimedFan('ember', 3, 22, { every: 3.4, speed: 520, after: 1.4, burst: '2=220' }),
    2: ahead('orb', { every: 0.15, speed: 400, turn: 23 }),
    3: aimedFan('ember', 3, 22, { every: 3.4, speed: 520, after: 3.1, burst: '2=220' }),
  },
  /** A gate that closes from outside; the eyes look in all directions. */
  4031001: {
    ...wing(1, 8, (i) =>
      ahead('needle', {
        every: 3.4,
        speed: 500,
        after: 0.6 + 0.25 * (3.5 - Math.abs(i - 3.5)),
        burst: '3=120',
      }),
    ),
    ...wing(11, 6, (i) => fan('seed', 2, 30, { every: 3.4, speed: 400, after: 2 + i * 0.2 }, 9 * (i - 2.5))),
  },
  /** No more lances: embers rain from where they burnt. */
  4041001: {
    1: ahead('ember', { every: 0.3, speed: 430, turn: 21 }),
    2: aimed('needle', { every: 6, speed: 640, after: 1.6, burst: '4=110' }),
    3: fan('moon', 3, 32, { every: 1.8, speed: 380 }),
    4: aimed('needle', { every: 6, speed: 640, after: 4.6, burst: '4=110' }),
    5: ahead('ember', { every: 0.3, speed: 430, turn: -21 }),
  },
  /** The spirals break up into fans. */
  4051001: {
    1: fan('pearl', 4, 17, { every: 3.8, speed: 430, burst: '2=200' }, 16),
    2: ring('ember', 16, 84, { every: 3, speed: 390, after: 2, turn: 34 }),
    3: fan('pearl', 4, 17, { every: 3.8, speed: 430, after: 1.9, burst: '2=200' }, -16),
  },
  /** It throws its mines farther, and a wheel turns behind them. */
  4061001: {
    2: aimedFan('needle', 2, 28, { every: 4, speed: 680, after: 1.6, burst: '3=110' }),
    3: ring('orb', 16, 80, { every: 2.4, speed: 400, turn: -36 }),
    4: aimedFan('needle', 2, 28, { every: 4, speed: 680, after: 3.6, burst: '3=110' }),
    5: fan('mine', 5, 28, { every: 3.6, speed: 640, after: 2, change: '6=-0.05' }),
  },
  /** The sweeps become whirls. */
  4071001: {
    1: ahead('shard', { every: 0.28, speed: 440, turn: 19 }),
    2: aimedFan('hoop', 3, 30, { every: 2.8, speed: 460, after: 1.6 }),
    3: ahead('shard', { every: 0.28, speed: 440, turn: -19 }),
  },
  /** Out of seekers: stars by the handful. */
  4081001: {
    1: ahead('star', { every: 0.24, speed: 430, after: 1, turn: 23 }),
    2: aimedFan('hoop', 4, 20, { every: 2.8, speed: 500, after: 2, burst: '2=240' }),
    3: ahead('star', { every: 0.24, speed: 430, after: 1, turn: -23 }),
  },
  /** The rings open to salvos from both sides. */
  4101001: {
    2: fan('shard', 4, 16, { every: 3, speed: 460, burst: '3=160' }, 20),
    3: fan('shard', 4, 16, { every: 3, speed: 460, after: 2.3, burst: '3=160' }, -20),
    4: aimed('moon', { every: 2.4, speed: 460, after: 1.5 }),
  },
  /** The blade breaks, the spirals run twice as fast. */
  4111001: {
    1: ahead('star', { every: 0.36, speed: 420, turn: 25 }),
    2: aimed('needle', { every: 3.6, speed: 620, after: 2, burst: '4=110' }),
    3: fan('seed', 6, 20, { every: 2.6, speed: 440 }),
    4: ring('pearl', 14, 86, { every: 3.6, speed: 380, after: 3, turn: -34 }),
    5: ahead('star', { every: 0.36, speed: 420, turn: -25 }),
  },
  3081001: {
    1: ring('ember', 11, 104, { every: 2.6, speed: 390, turn: 32 }),
    2: fan('orb', 4, 22, { every: 2.6, speed: 440, after: 2, burst: '2=300' }),
  },
  3091001: {
    1: fan('petal', 4, 15, { every: 2.6, speed: 460, burst: '2=220' }, 22),
    2: fan('petal', 4, 15, { every: 2.6, speed: 460, after: 2.1, burst: '2=220' }, -22),
    3: aimed('moon', { every: 2.6, speed: 480, after: 1.4, burst: '2=200' }),
  },
};
/** Their numbers follow those of the first guns. */
const later = 20;

function wing(first: number, count: number, make: (i: number) => GunRow): Record<number, GunRow> {
  return Object.fromEntries(Array.from({ length: count }, (_, i) => [first + i, make(i)]));
}

/** Whose guns a boss carries, where they aren't its own. */
const borrowed: Record<number, number> = { 4091001: 4041001 };

/**
 * How hard a boss hits against those around it: one has it alone, and sees all that comes. The small ones of the first ten
 * levels do so when they return.
 */
const mightOf = (boss: number) => (boss > 4_000_000 ? 1.25 : 1);

/** 401101 is the fixed-strength twin of 4011001. */
const twinOf = (boss: number) => (boss < 1_000_000 ? Math.floor(boss / 100) * 1000 + 1 : boss);

/** Whose way to fight a boss has. */
function styleOf(boss: number): number {
  const own = attacks[boss] ? boss : twinOf(boss);
  return borrowed[own] ?? own;
}

/** Bosses of endless levels have guns of their own, numbered behind those of their twins. */
const gunBase = (boss: number) =>
  endlessBosses.includes(boss) ? twinOf(boss) * 100 + 40 : styleOf(boss) * 100;

export function bossGunsOf(boss: number): { emitter: string; gun: string } {
  const numbers = Object.keys(attacks[styleOf(boss)]!).map((n) => gunBase(boss) + Number(n));
  const list = boss === 407101 ? [...numbers, ...numbers, ...numbers] : numbers;
  return { emitter: `gun_boss_${attacks[boss] ? boss : twinOf(boss)}`, gun: list.join(';') };
}

export function bossPlaneGuns(): Table<GunRow> {
  const table: Table<GunRow> = {};
  for (const boss of [...Object.keys(attacks).map(Number), ...endlessBosses]) {
    const style = styleOf(boss);
    for (const [number, gun] of Object.entries(attacks[style]!))
      table[gunBase(boss) + Number(number)] = { ...asMet(boss, gun), power: gun.power * mightOf(boss) };
    for (const [number, gun] of Object.entries(encores[style] ?? {})) {
      const first = gunBase(boss) + Number(number);
      table[first + later] = hurried({ ...gun, power: table[first]!.power });
    }
  }
  return table;
}

export const laterPlaneGuns = (): [gun: number, later: number][] =>
  [...Object.keys(attacks).map(Number), ...endlessBosses].flatMap((boss) =>
    Object.keys(encores[styleOf(boss)] ?? {}).map((number): [number, number] => {
      const gun = gunBase(boss) + Number(number);
      return [gun, gun + later];
    }),
  );
