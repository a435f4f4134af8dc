import type { Table } from '../../Table';
import type { SpawnRow } from '../rows';
import {
  both,
  boss,
  champion,
  columns,
  guard,
  mixed,
  raid,
  rain,
  siege,
  snake,
  split,
  stairs,
  supply,
  twins,
  vee,
  wall,
  type Figure,
} from './figures';
import { rowsWithCompany } from './company';
import { addRows, rowsOfScore } from './score';

/** Planes of fixed strength, which drop their coins for certain, and shooters that grow with each round. */
const [glider, diver, kite, moth] = [100101, 100201, 101101, 104101];
const bomb = 103101;
const [dart, hunter, petal, needle, shard] = [1001001, 1004001, 1012001, 1024001, 1074001];
const [leader, wheel, fanner, whirl, hoops, lamp, shark, crown] = [
  2001001, 2007001, 2001002, 3071001, 3151001, 3161001, 3171001, 3211001,
];

/** What an endless level's planes are, from light to strong, and the boss at its end. */
interface Cast {
  plain: number;
  shooter: number;
  strong: number;
  end: Figure;
}

const casts: Cast[] = [
  { plain: glider, shooter: dart, strong: leader, end: boss(401101, 'boss_4101_1') },
  { plain: diver, shooter: hunter, strong: fanner, end: boss(402101, 'boss_4103_1') },
  { plain: kite, shooter: petal, strong: wheel, end: boss(901101) },
  { plain: moth, shooter: dart, strong: whirl, end: boss(403101, 'boss_4103_1') },
  { plain: glider, shooter: needle, strong: hoops, end: boss(902101) },
  { plain: diver, shooter: petal, strong: lamp, end: boss(404101, 'boss_4102_1') },
  { plain: kite, shooter: shard, strong: shark, end: boss(908101) },
  { plain: moth, shooter: hunter, strong: fanner, end: boss(405101, 'boss_4103_1') },
  { plain: glider, shooter: shard, strong: wheel, end: boss(905101) },
  { plain: diver, shooter: needle, strong: whirl, end: boss(411101, 'boss_4101_1') },
  { plain: kite, shooter: petal, strong: crown, end: boss(906101) },
];

/** Three ways to begin and three to go on; together they make nine different levels. */
const openings = [
  ({ plain, shooter }: Cast): Figure[] => [
    both(vee(plain, 7, -140)),
    both(snake(shooter, 'curve_1001', 6, 'left', 250)),
    supply(303101),
    mixed(bomb, 5, rain(plain, 16, 0.4)),
  ],
  ({ plain, shooter }: Cast): Figure[] => [
    both(stairs(plain, 9, 'left', 0.25)),
    twins(shooter, 'turn_1002', 6, 400),
    supply(301103),
    raid(plain, 12),
  ],
  ({ plain, shooter }: Cast): Figure[] => [
    both(snake(plain, 'turn_1001', 9, 'left', 350)),
    split(shooter, 'curve_1001', 6),
    supply(301110),
    mixed(bomb, 4, columns(plain, [-300, -100, 100, 300], 4)),
  ],
];

const middles = [
  ({ plain, shooter, strong }: Cast): Figure[] => [
    guard(strong, [-230, 230]),
    both(stairs(shooter, 7, 'right')),
    wall(plain, 3),
    supply(399999),
    siege(strong, [0], 3),
  ],
  ({ plain, shooter, strong }: Cast): Figure[] => [
    siege(strong, [-240, 240], 3),
    rain(shooter, 12, 0.45, 'wave_1001'),
    supply(399998),
    both(snake(plain, 'loop_1001', 8, 'left', 300)),
  ],
  ({ plain, shooter, strong }: Cast): Figure[] => [
    both(snake(shooter, 'slope_1001', 6, 'left', 400)),
    guard(strong, [-260, 0, 260]),
    supply(399999),
    both(vee(plain, 9, -60)),
    rain(shooter, 10, 0.5),
  ],
];

/** Endless levels 1 to 11, played round after round. */
export function endless(): Table<SpawnRow> {
  const table: Table<SpawnRow> = {};
  casts.forEach((cast, i) => {
    const score = [...openings[i % 3]!(cast), ...middles[Math.floor(i / 3) % 3]!(cast), cast.end];
    const light = [cast.plain, cast.plain, cast.shooter];
    addRows(table, rowsWithCompany(i + 1, score, 1 + i * 0.02, light, 0.6));
  });
  // The test level: one small boss and some company.
  addRows(table, rowsOfScore(99001, [vee(glider, 5), champion(3081001, 'boss_4101_1')]));
  return table;
}
