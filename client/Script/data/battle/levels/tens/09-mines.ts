/*
 * Builds the spawn script of levels 81 to 90, where layers and sharks hold places while light
 * planes pass. The charge comes singly, at 0, and always in a later inside a together, so that it
 * arrives among other planes. In levels 82 and 86 the drones' columns leave the middle free for
 * it: the nearest stand 180 and 195 away. Seekers come in small numbers, 3 in a vee, 4 in a snake
 * and 8 or 10 in a rain, where drones come by 9 and more. Levels 83 and 87 end in a duel, 85 and
 * 90 in a boss.
 */
import {
  both,
  mixed,
  boss,
  champion,
  columns,
  convoy,
  duel,
  guard,
  later,
  raid,
  rain,
  rockets,
  siege,
  snake,
  split,
  stairs,
  supply,
  together,
  twins,
  vee,
  wall,
  type Figure,
} from '../figures';

/** Light planes: a plain one, one with shards, one with a seeker, one with three embers. */
const [drone, shard, seeker, ember] = [1041001, 1074001, 1073001, 1023001];
/** One hit, and the whole screen is swept clean. */
const charge = 3111001;
/**
 * Found in levels 84 and 86 only. In 84 and at the start of 86 it is mixed into a rain of drones;
 * later in 86 three of it come as a column at 0, in later(2, …) beside a raid. Level 86 also shows
 * both ways to nest: both(mixed(shard, 4, snake(…))) changes the snake before both receives it,
 * while mixed(bomb, 5, both(stairs(…))) works on what both has returned. Swapping the two calls
 * changes which planes are replaced.
 */
const bomb = 1033001;
/**
 * Besides the volleys of levels 82, 87 and 89 it serves the duel that ends 87. There rockets
 * stands behind an arrow, as does guard in level 83, so nothing is built when the table is made:
 * duel gets a function and has a new figure from each call of it. Passing the figure itself would
 * not fit, and one shared figure would carry any change made to its spawns from one use to the
 * next. The places -390, 390, -390, 390 keep to the two edges, with 1.6 as the last number,
 * against 0.9 in the volley of four before it.
 */
const rocket = 1062001;
/** A layer throws mines that stay in the air; a shark fires shards in fours. */
const [layer, shark, spinner] = [3181001, 3171001, 3041001];

/** Levels 81 to 90: minefields. What hangs in the air stays there for a while. */
export const mines = (): Record<number, Figure[]> => ({
  // The first field.
  81: [
    both(vee(drone, 9, -60)),
    guard(layer, [0], 'stay_2002', 4),
    rain(shard, 14, 0.45),
    both(snake(drone, 'turn_1001', 12, 'left', 350, 0.27)),
    supply(399999),
    guard(shark, [-230, 230]),
    both(stairs(ember, 9, 'left')),
    guard(layer, [-250, 250], 'stay_2002', 4),
    together(rain(drone, 20, 0.32), later(2, columns(charge, [0], 1))),
    twins(shard, 'curve_1002', 8, 330),
    raid(drone, 18, 'side_1001', 0.32),
    rain(seeker, 8, 0.7),
    both(snake(ember, 'slope_1001', 8, 'left', 400)),
  ],
  // A charge in each formation.
  82: [
    together(both(vee(shard, 9, -60)), later(1, columns(charge, [0], 1))),
    rain(ember, 16, 0.4),
    siege(shark, [-240, 240], 3),
    supply(399997),
    together(columns(drone, [-360, -180, 180, 360], 6), later(0.7, columns(charge, [0], 1))),
    both(snake(shard, 'loop_1001', 9, 'left', 300)),
    guard(layer, [-280, 0, 280], 'stay_2002', 4),
    rockets(rocket, [-200, 200, 0], 1),
    both(stairs(drone, 11, 'right', 0.2)),
    raid(shard, 14, 'side_1002', 0.42),
    rain(seeker, 8, 0.7),
    split(ember, 'curve_1001', 8),
    both(snake(drone, 'turn_1001', 12, 'left', 350, 0.27)),
  ],
  // Mines in the way of a heavy plane.
  83: [
    both(snake(ember, 'curve_1001', 9, 'left', 250)),
    guard(layer, [-240, 240], 'stay_2002', 4),
    rain(shard, 16, 0.4),
    supply(399999),
    both(vee(seeker, 3, -220)),
    raid(drone, 16, 'side_1002', 0.32),
    supply(399997),
    duel(champion(3091001, 'boss_4103_1'), () => guard(layer, [-370, 370])),
  ],
  // Minelayers on the march.
  84: [
    together(convoy(layer, 'march_2001', 3, 'left', 230, 3), columns(drone, [40, 200, 360], 6, 0.8)),
    both(vee(shard, 9, -60)),
    together(convoy(layer, 'march_2001', 3, 'right', 230, 3), columns(ember, [-360, -100], 5, 1)),
    supply(399999),
    both(snake(seeker, 'slope_1001', 4, 'left', 400, 0.6)),
    siege(shark, [-260, 0, 260], 3),
    mixed(bomb, 4, rain(drone, 22, 0.3)),
    both(stairs(shard, 9, 'left')),
    guard(spinner, [-240, 240]),
    twins(ember, 'turn_1002', 9, 400),
    rain(shard, 16, 0.4, 'wave_1001'),
  ],
  // Rings in pairs.
  85: [
    both(vee(ember, 7, -140)),
    guard(shark, [-230, 230]),
    rain(shard, 16, 0.4),
    supply(399999),
    both(snake(drone, 'turn_1001', 12, 'left', 350, 0.27)),
    supply(399997),
    raid(ember, 12, 'side_1001', 0.45),
    boss(4101001, 'boss_4103_1'),
  ],
  // Demolition.
  86: [
    mixed(bomb, 4, rain(drone, 26, 0.27)),
    both(mixed(shard, 4, snake(drone, 'curve_1001', 14, 'left', 250, 0.25))),
    together(columns(drone, [-390, -195, 195, 390], 6), later(0.8, columns(charge, [0], 1))),
    supply(399998),
    together(raid(drone, 20, 'side_1001', 0.3), later(2, columns(bomb, [0], 3, 1.2))),
    twins(drone, 'loop_1001', 13, 330, 0.3),
    guard(layer, [0], 'stay_2002', 4),
    mixed(bomb, 5, both(stairs(drone, 11, 'left', 0.2))),
    both(mixed(ember, 4, snake(drone, 'turn_1001', 14, 'left', 350, 0.25))),
    together(rain(drone, 24, 0.28, 'wave_1001'), later(3, columns(charge, [0], 1))),
    both(vee(drone, 9, -60)),
    rain(shard, 10, 0.6),
  ],
  // The narrow passage.
  87: [
    siege(layer, [-290, 290], 3),
    both(snake(shard, 'slope_1001', 9, 'left', 400)),
    rain(ember, 16, 0.4),
    supply(399999),
    siege(shark, [-220, 220], 3),
    both(vee(shard, 9, -60)),
    rockets(rocket, [-330, 330, -110, 110], 0.9),
    supply(399997),
    duel(champion(3081001, 'boss_4104_1'), () => rockets(rocket, [-390, 390, -390, 390], 1.6)),
  ],
  // Sharks circle.
  88: [
    together(convoy(shark, 'patrol_2002', 2, 'left', 360, 4), later(2.5, rain(drone, 12, 0.5, 'dive_1001'))),
    both(snake(ember, 'turn_1001', 9, 'left', 350)),
    guard(layer, [-280, 0, 280], 'stay_2002', 4),
    supply(399999),
    together(convoy(shark, 'patrol_2002', 2, 'right', 360, 4), later(1, rain(shard, 12, 0.5, 'dive_1001'))),
    both(vee(ember, 9, -60)),
    rain(seeker, 10, 0.6),
    raid(shard, 16, 'side_1002', 0.4),
    siege(spinner, [-250, 0, 250], 3),
    both(stairs(shard, 10, 'right')),
    twins(drone, 'curve_1002', 13, 330, 0.28),
  ],
  // Nothing is left out.
  89: [
    siege(layer, [-280, 0, 280], 3),
    rain(shard, 18, 0.38),
    rockets(rocket, [-360, -180, 0, 180, 360], 0.85),
    both(snake(seeker, 'curve_1001', 4, 'left', 250, 0.6)),
    supply(399999),
    siege(shark, [-290, -100, 100, 290], 3),
    both(vee(ember, 9, -60)),
    raid(ember, 16, 'side_1001', 0.4),
    siege(spinner, [-230, 230], 3),
    supply(399997),
    rain(ember, 18, 0.38, 'wave_1001'),
    siege(layer, [-200, 200], 3),
    both(snake(shard, 'turn_1001', 10, 'left', 350)),
    wall(shard, 3),
  ],
  // The eye, wide awake.
  90: [
    both(vee(shard, 9, -60)),
    guard(shark, [-230, 230]),
    supply(399999),
    rain(ember, 14, 0.4),
    supply(399997),
    boss(9051001),
  ],
});
