/*
 * Builds the spawn script of levels 61 to 70, in which long snakes of bees alternate with planes
 * that guard and siege place. Each snake of bees passes a last number of its own, from 0.25 to
 * 0.28, while the snakes of wasps and sowers leave it to the helper; a bee snake written without
 * it would fall back to that usual value. Levels 63, 65, 67, 69 and 70 call supply twice, with
 * 399999 before 399997. Champions close 63 and 67, bosses 65 and 70, and being last in the list
 * they start after the length of all figures before them.
 */
import {
  both, mixed, boss, champion, columns, convoy, guard, raid, rain, siege, snake, split, stairs, supply, together, twins,
  vee, wall, type Figure,
} from '../figures'; // prettier-ignore

/** Light planes: a plain one, one that aims a seed, one that sows two rows. */
const [bee, wasp, sower] = [1021001, 3101001, 3102001];
/**
 * The place of mixed in a nest matters. In level 66 it stands outside both, as mixed(bomb, 5,
 * both(stairs(…))), so it counts through the figure that both has already returned; put inside, it
 * would work on the single stairs, and both would then take the bombs along. In this table bombs
 * are mixed among bees only, never among wasps or sowers. The number is the same as in rings.
 */
const bomb = 1032001;
/**
 * The hive grows from one place in level 61 to three in 69. In level 64 it marches instead, and
 * the columns beside it change sides with it: bees at 40, 200 and 360 while the convoy is given
 * 'left', sowers at -360 and -100 while it is given 'right'. Whoever turns one convoy round has to
 * move its columns too. The wheel is the same plane as in rings and comes just twice, alone in 66
 * and as a pair in 69.
 */
const [hive, keeper, wheel] = [3131001, 3141001, 2007001];

/** Levels 61 to 70: swarms. Long, dense snakes, and hives that send them seekers. */
export const swarm = (): Record<number, Figure[]> => ({
  // The swarm wakes.
  61: [
    both(snake(bee, 'curve_1001', 12, 'left', 250, 0.26)),
    rain(bee, 20, 0.3),
    guard(hive, [0]),
    supply(399999),
    both(snake(wasp, 'turn_1001', 7, 'left', 350)),
    twins(bee, 'loop_1001', 10, 330),
    columns(sower, [-250, 250], 4, 0.6),
    both(stairs(bee, 11, 'left', 0.2)),
    guard(keeper, [-230, 230]),
    rain(wasp, 14, 0.45),
    both(vee(bee, 9, -60)),
    split(sower, 'curve_1001', 7),
    rain(bee, 20, 0.3, 'wave_1001'),
  ],
  // Rows of seeds.
  62: [
    columns(sower, [-360, -120, 120, 360], 3, 0.7),
    both(snake(bee, 'turn_1001', 12, 'left', 350, 0.26)),
    rain(wasp, 14, 0.45),
    supply(399997),
    siege(hive, [-230, 230], 3),
    both(vee(sower, 7, -140)),
    mixed(bomb, 4, rain(bee, 18, 0.35)),
    both(snake(wasp, 'slope_1001', 8, 'left', 400)),
    guard(keeper, [-260, 0, 260]),
    twins(bee, 'curve_1002', 12, 330, 0.28),
    both(stairs(sower, 8, 'right')),
    raid(bee, 16, 'side_1001', 0.35),
    wall(wasp, 3),
  ],
  // The queen's guard.
  63: [
    both(snake(bee, 'loop_1001', 12, 'left', 300, 0.28)),
    guard(keeper, [-230, 230]),
    rain(sower, 14, 0.45),
    supply(399999),
    both(vee(wasp, 7, -140)),
    mixed(bomb, 4, rain(bee, 16, 0.35)),
    supply(399997),
    champion(3091001, 'boss_4101_1'),
  ],
  // Hives on the march.
  64: [
    together(convoy(hive, 'march_2001', 3, 'left', 230, 3), columns(bee, [40, 200, 360], 6, 0.8)),
    both(snake(wasp, 'curve_1001', 8, 'left', 250)),
    together(convoy(hive, 'march_2001', 3, 'right', 230, 3), columns(sower, [-360, -100], 5, 1)),
    supply(399999),
    raid(bee, 18, 'side_1002', 0.32),
    siege(keeper, [-240, 240], 3),
    both(snake(bee, 'turn_1001', 12, 'left', 350, 0.26)),
    both(vee(sower, 7, -140)),
    rain(wasp, 16, 0.4),
    split(bee, 'curve_1001', 12),
    both(stairs(wasp, 9, 'left')),
  ],
  // Wings that close.
  65: [
    both(snake(sower, 'slope_1001', 7, 'left', 400)),
    rain(bee, 20, 0.3),
    supply(399999),
    guard(hive, [-230, 230]),
    both(vee(wasp, 7, -140)),
    supply(399997),
    twins(bee, 'turn_1002', 10, 400),
    boss(4071001, 'boss_4102_1'),
  ],
  // Pollen: nothing but bees and bombs.
  66: [
    mixed(bomb, 4, rain(bee, 24, 0.28)),
    both(snake(bee, 'curve_1001', 14, 'left', 250, 0.25)),
    columns(bee, [-390, -195, 0, 195, 390], 6),
    supply(399998),
    twins(bee, 'loop_1001', 12, 330, 0.3),
    mixed(bomb, 5, both(stairs(bee, 11, 'left', 0.2))),
    both(snake(bee, 'turn_1001', 14, 'left', 350, 0.25)),
    guard(wheel, [0]),
    raid(bee, 20, 'side_1001', 0.3),
    mixed(bomb, 4, rain(bee, 24, 0.28, 'wave_1001')),
    both(vee(bee, 9, -60)),
    rain(wasp, 8, 0.7),
  ],
  // Hives left and right.
  67: [
    siege(hive, [-270, 270], 3),
    both(snake(wasp, 'turn_1001', 8, 'left', 350)),
    rain(sower, 14, 0.45, 'wave_1001'),
    supply(399999),
    guard(keeper, [-260, 0, 260]),
    both(vee(bee, 9, -60)),
    raid(wasp, 10, 'side_1002', 0.5),
    supply(399997),
    champion(3081001, 'boss_4104_1'),
  ],
  // Seekers in the swarm.
  68: [
    guard(keeper, [-300, -100, 100, 300]),
    both(snake(bee, 'slope_1001', 12, 'left', 400, 0.26)),
    siege(keeper, [0], 3),
    columns(sower, [-350, 350], 5, 0.6),
    supply(399999),
    rain(wasp, 16, 0.4),
    both(snake(sower, 'curve_1001', 8, 'left', 250)),
    mixed(bomb, 4, rain(bee, 20, 0.32)),
    siege(hive, [-230, 230], 3),
    both(stairs(wasp, 9, 'right')),
    twins(bee, 'turn_1002', 12, 400, 0.3),
    both(vee(sower, 7, -140)),
  ],
  // The whole nest.
  69: [
    siege(hive, [-280, 0, 280], 3),
    rain(wasp, 16, 0.4, 'wave_1001'),
    both(snake(sower, 'turn_1001', 8, 'left', 350)),
    guard(keeper, [-260, 0, 260]),
    supply(399999),
    raid(wasp, 14, 'side_1001', 0.45),
    both(vee(wasp, 9, -60)),
    siege(wheel, [-230, 230], 3),
    supply(399997),
    both(snake(bee, 'curve_1001', 14, 'left', 250, 0.25)),
    siege(hive, [-200, 200], 3),
    rain(sower, 16, 0.4),
    wall(wasp, 4),
  ],
  // The spider.
  70: [
    both(snake(bee, 'loop_1001', 12, 'left', 300, 0.28)),
    guard(hive, [-230, 230]),
    rain(wasp, 14, 0.4),
    supply(399999),
    both(vee(sower, 7, -140)),
    supply(399997),
    raid(bee, 14, 'side_1002', 0.35),
    boss(9061002),
  ],
});
