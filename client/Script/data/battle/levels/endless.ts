import PlaneExcel from '../../PlaneExcel';
import type { Table } from '../../Table';
import type { SpawnRow } from '../rows';
import { marksmen } from '../guns/endlessGuns';
import {
  abreast,
  boss,
  carousel,
  champion,
  columns,
  escorted,
  hold,
  lanes,
  later,
  mixed,
  pincer,
  rain,
  rockets,
  snake,
  stairs,
  supply,
  together,
  twins,
  vee,
  wall,
  type Figure,
} from './figures';
import { fixed } from './fleet';
import { rowsOfWaves, type Wave } from './pace';
import { addRows, rowsOfScore } from './score';

const { dart, diver, glider, hunter, kite, bee, moth, bomb, charge, rocket } = fixed;
/** It carries a weapon that lasts until the end: with it, beginners bring a boss down in half a minute. */
const sparks = 303106;

/** What an endless level's planes are, the carriers with their gifts, and who waits at its end. */
interface Cast {
  light: [number, number];
  carriers: [number, number, number];
  end: (help: Help) => Figure;
}

/** What joins a boss now and then. */
type Help = () => Figure;

/** A boss of many parts. */
const fortress = (id: number) => (help: Help) => escorted(boss(id), help, 26);

/** One to three bosses in one body; the second and the third take the places beside the first, a while after it. */
const parade =
  (first: number, ...others: number[]) =>
  (help: Help): Figure => {
    const figures = others.map((id, i) => later(8 * (i + 1), champion(id, 'boss_4105_1')));
    figures.forEach(({ spawns: [spawn] }, i) => Object.assign(spawn!, { x: i ? 315 : -315, y: 90 }));
    return together(
      escorted(boss(first, others.length ? 'boss_4104_1' : 'boss_4101_1'), help, 26),
      ...figures,
    );
  };

const casts: Cast[] = [
  { light: [dart, diver], carriers: [301101, 301103, 301107], end: parade(402101) },
  { light: [diver, kite], carriers: [301101, 302101, 301110], end: fortress(908101) },
  { light: [kite, bee], carriers: [301103, 302101, 301105], end: parade(401101) },
  { light: [moth, glider], carriers: [301105, 302102, 301109], end: fortress(901101) },
  { light: [hunter, dart], carriers: [301107, 302102, 304101], end: parade(403101) },
  { light: [bee, moth], carriers: [301110, 301101, 304101], end: fortress(902101) },
  { light: [kite, hunter], carriers: [301105, 304102, 304103], end: parade(404101, 403101) },
  { light: [glider, diver], carriers: [301107, 301105, 302101], end: fortress(905101) },
  { light: [dart, kite], carriers: [301109, 304101, 302101], end: parade(405101, 404101, 406101) },
  { light: [moth, bee], carriers: [301110, 304102, 301109], end: parade(407101, 406101, 405101) },
  { light: [hunter, glider], carriers: [301103, 304103, 302102], end: parade(411101, 407101, 406101) },
];

/** Three ways to begin and three to go on; together they make nine different levels. */
const openings = [
  ({ light: [a, b], carriers: [first, second] }: Cast): Figure[][] => [
    [carousel(first, a, 10), twins(b, 'climb_1001', 6, 430)],
    [lanes(a, 8, 3, 0.27), hold(second, [[0, 110]])],
    [mixed(bomb, 9, rain(b, 18, 0.14)), snake(a, 'loop_1002', 8, 'left', 300)],
  ],
  ({ light: [a, b], carriers: [first, second] }: Cast): Figure[][] => [
    [twins(a, 'braid_1001', 10, 0, 0.26), hold(first, [[0, 60]])],
    [vee(b, 9), later(0.8, vee(a, 9)), hold(second, abreast(2, 640))],
    [twins(b, 'climb_1001', 8, 430, 0.26), columns(a, [0], 6, 0.3)],
  ],
  ({ light: [a, b], carriers: [first, second] }: Cast): Figure[][] => [
    [stairs(a, 10, 'left', 0.16), hold(first, [[200, 0]]), twins(b, 'climb_1001', 5, 430)],
    [wall(a, 2), later(0.7, wall(b, 5)), later(1.4, wall(a, 3)), later(2.2, columns(charge, [0], 1))],
    [carousel(second, b, 10), snake(a, 'bow_1001', 9, 'right', 250, 0.27)],
  ],
];

const middles = [
  ({ light: [a, b], carriers: [, , third] }: Cast): Figure[][] => [
    [lanes(b, 8, 3, 0.27), hold(third, abreast(2, 420))],
    [twins(a, 'climb_1001', 9, 430, 0.26), rain(b, 14, 0.16)],
  ],
  ({ light: [a, b], carriers: [, , third] }: Cast): Figure[][] => [
    [carousel(third, a, 11), twins(b, 'turn_1002', 6, 430, 0.28)],
    [snake(a, 'loop_1002', 13, 'left', 300, 0.27), hold(third, [[200, 0]])],
  ],
  ({ light: [a, b], carriers: [, , third] }: Cast): Figure[][] => [
    [twins(b, 'braid_1001', 11, 0, 0.25), hold(third, [[0, 60]])],
    [columns(a, [-390, -195, 0, 195, 390], 4, 0.35), hold(third, abreast(2, 520))],
  ],
];

/** Behind its shield, whoever is armed gets to shoot, however strong the player's weapons are. */
function shielded(figure: Figure, seconds: number): Figure {
  for (const spawn of figure.spawns) if (PlaneExcel.plane[spawn.enemy]?.gun) spawn.shield = seconds;
  return figure;
}

/** What makes the climb: each level has marksmen of its own kind, and from the third on two pairs of them. */
const guard = (i: number): Figure => shielded(pincer(marksmen[i]!, i < 2 ? [420] : [560, 340]), 3 + i * 0.2);

/** From the fifth level on, rockets fall between the waves. */
const shower = (i: number): Wave[] =>
  i < 4 ? [] : [rockets(rocket, [0, -300, 300, -150, 150].slice(0, i - 2), 0.7)];

/** Seconds that it takes to shoot a hit point away: who gets further has better weapons. */
const effortAt = (i: number) => 1 / (40_000 + 12_000 * i);

/** Endless levels 1 to 11, played round after round. */
export function endless(): Table<SpawnRow> {
  const table: Table<SpawnRow> = {};
  casts.forEach((cast, i) => {
    const guarded = (waves: Figure[][]): Wave[] =>
      waves.map((wave) => [...wave.map((figure) => shielded(figure, 2)), guard(i)]);
    const waves = [
      supply(399999),
      ...guarded(openings[i % 3]!(cast)),
      ...shower(i),
      ...guarded(middles[Math.floor(i / 3) % 3]!(cast)),
      supply(sparks),
      cast.end(() => shielded(pincer(marksmen[i]!, [240]), 3 + i * 0.2)),
    ];
    addRows(table, rowsOfWaves(i + 1, waves, 1 + i * 0.02, effortAt(i)));
  });
  // The test level: one small boss and some company.
  addRows(table, rowsOfScore(99001, [vee(dart, 5), champion(3081001, 'boss_4101_1')]));
  return table;
}
