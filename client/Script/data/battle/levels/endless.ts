import type { Table } from '../../Table';
import type { SpawnRow } from '../rows';
import {
  abreast,
  boss,
  carousel,
  champion,
  columns,
  hold,
  lanes,
  later,
  mixed,
  rain,
  rockets,
  snake,
  stairs,
  supply,
  twins,
  vee,
  wall,
  type Figure,
} from './figures';
import { rowsOfWaves, type Wave } from './pace';
import { addRows, rowsOfScore } from './score';

/** Planes of fixed strength: all others would hit ten times as hard here as in the campaign. */
const [glider, diver, scout, hunter, kite, dart, moth] = [
  100101, 100201, 100301, 100401, 101101, 102101, 104101,
];
const [bomb, charge, rocket] = [103101, 311101, 106101];
/** The only ones that hit hard: who comes so far can take it, and their shots are slow. */
const [marksman, turret] = [3021001, 3031001];
/** They outlast all others. */
const gunShips = [7002001, 7002002, 7002003];
/** It carries a weapon that lasts until the end: with it, the boss falls in half a minute. */
const sparks = 303106;

/** What an endless level's planes are, the leaders with their gifts, and the boss at its end. */
interface Cast {
  light: [number, number];
  leaders: [number, number, number];
  end: Figure;
}

const casts: Cast[] = [
  { light: [glider, diver], leaders: [301101, 301103, 301107], end: boss(401101, 'boss_4101_1') },
  { light: [diver, kite], leaders: [301102, 303101, 301110], end: boss(402101, 'boss_4103_1') },
  { light: [kite, dart], leaders: [301104, 302101, 303103], end: boss(901101) },
  { light: [moth, scout], leaders: [301105, 303104, 301109], end: boss(403101, 'boss_4103_1') },
  { light: [hunter, glider], leaders: [301106, 302102, 303105], end: boss(902101) },
  { light: [dart, moth], leaders: [303107, 301101, 304101], end: boss(404101, 'boss_4102_1') },
  { light: [kite, hunter], leaders: [301102, 303108, 304103], end: boss(908101) },
  { light: [scout, diver], leaders: [301107, 301105, 303103], end: boss(405101, 'boss_4103_1') },
  { light: [glider, kite], leaders: [303101, 301104, 302101], end: boss(905101) },
  { light: [moth, dart], leaders: [301110, 303104, 301106], end: boss(411101, 'boss_4101_1') },
  { light: [hunter, scout], leaders: [301103, 303107, 302102], end: boss(906101) },
];

/** Three ways to begin and three to go on; together they make nine different levels. */
const openings = [
  ({ light: [a, b], leaders: [first, second] }: Cast): Wave[] => [
    [carousel(first, a, 10), twins(b, 'climb_1001', 6, 430)],
    [lanes(a, 8, 3, 0.27), hold(second, [[0, 110]])],
    [mixed(bomb, 9, rain(b, 18, 0.14)), snake(a, 'loop_1002', 8, 'left', 300)],
  ],
  ({ light: [a, b], leaders: [first, second] }: Cast): Wave[] => [
    [twins(a, 'braid_1001', 10, 0, 0.26), hold(first, [[0, 60]])],
    [vee(b, 9), later(0.8, vee(a, 9)), hold(second, abreast(2, 640))],
    [twins(b, 'climb_1001', 8, 430, 0.26), columns(a, [0], 6, 0.3)],
  ],
  ({ light: [a, b], leaders: [first, second] }: Cast): Wave[] => [
    [stairs(a, 10, 'left', 0.16), hold(first, [[200, 0]]), twins(b, 'climb_1001', 5, 430)],
    [wall(a, 2), later(0.7, wall(b, 5)), later(1.4, wall(a, 3)), later(2.2, columns(charge, [0], 1))],
    [carousel(second, b, 10), snake(a, 'bow_1001', 9, 'right', 250, 0.27)],
  ],
];

const middles = [
  ({ light: [a, b], leaders: [, , third] }: Cast): Wave[] => [
    [lanes(b, 8, 3, 0.27), hold(third, abreast(2, 420))],
    [twins(a, 'climb_1001', 9, 430, 0.26), rain(b, 14, 0.16)],
  ],
  ({ light: [a, b], leaders: [, , third] }: Cast): Wave[] => [
    [carousel(third, a, 11), twins(b, 'turn_1002', 6, 430, 0.28)],
    [snake(a, 'loop_1002', 13, 'left', 300, 0.27), hold(third, [[200, 0]])],
  ],
  ({ light: [a, b], leaders: [, , third] }: Cast): Wave[] => [
    [twins(b, 'braid_1001', 11, 0, 0.25), hold(third, [[0, 60]])],
    [columns(a, [-390, -195, 0, 195, 390], 4, 0.35), hold(third, abreast(2, 520))],
  ],
];

/** From the fifth level on, rockets fall between the waves; from the seventh, marksmen and gun ships join them. */
function company(cast: Cast, i: number): Wave[] {
  const middle = middles[Math.floor(i / 3) % 3]!;
  if (i < 4) return middle(cast);
  const lanes = [0, -300, 300, -150, 150].slice(0, i - 2);
  if (i < 6) return [rockets(rocket, lanes, 0.7), ...middle(cast)];
  const heavy = [marksman, turret].map((plane, turn) => [
    hold(plane, abreast(2, 620), 0, -120),
    hold(gunShips[(i + turn) % gunShips.length]!, [[0, 230]]),
    ...middle(cast).flat(),
  ]);
  return [rockets(rocket, lanes, 0.7), ...heavy];
}

/** Seconds that it takes to shoot a hit point away: who gets further has better weapons. */
const effortAt = (i: number) => 1 / (40_000 + 12_000 * i);

/** Endless levels 1 to 11, played round after round. */
export function endless(): Table<SpawnRow> {
  const table: Table<SpawnRow> = {};
  casts.forEach((cast, i) => {
    const opening = openings[i % 3]!;
    const waves = [supply(399999), ...opening(cast), ...company(cast, i), supply(sparks), cast.end];
    addRows(table, rowsOfWaves(i + 1, waves, 1 + i * 0.02, effortAt(i)));
  });
  // The test level: one small boss and some company.
  addRows(table, rowsOfScore(99001, [vee(glider, 5), champion(3081001, 'boss_4101_1')]));
  return table;
}
