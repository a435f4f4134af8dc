/*
 * Builds the spawn script of levels 71 to 80 around the lamp, first alone, then in pairs and
 * grids, with light planes in between. Where lamps and columns share one together, their places
 * are chosen against each other: in level 78 lamps at -330 and 330 go with sparks at -110 and 110,
 * which leaves 220 between neighbours, and lamps at -130 and 130 go with needles at -380 and 380,
 * which leaves 250. Move one list and the other has to follow. The columns also sit in later(1.5,
 * …), so that they do not begin together with the lamps.
 */
import {
  both, boss, champion, columns, convoy, guard, later, raid, rain, rockets, siege, snake, split, stairs, supply,
  together, twins, vee, wall, type Figure,
} from '../figures'; // prettier-ignore

/** Light planes: a plain one, one with needles, one that shoots past both sides of the player. */
const [spark, needle, fork] = [1071001, 1072001, 1043001];
/**
 * Used in levels 74 and 78 only, and not the number that raiders and mines have under this name.
 * The list of level 74, [-300, 0, 300, 0], holds the middle twice on purpose of order: four
 * entries, not three, so removing the double would shorten the volley. A rocket's row gets its
 * mark from rowOf, either because the spawn asks for one or because the plane has more than 50,000
 * hp and is no boss; the mark is type 2 and runs 1.5 seconds.
 */
const rocket = 1061001;
/** A lamp marks a line and then burns along it. */
const [lamp, hoops, whirl] = [3161001, 3151001, 3071001];

/** Levels 71 to 80: beams. A thin line first, then the light: leave the line in time. */
export const light = (): Record<number, Figure[]> => ({
  // One lamp.
  71: [
    both(snake(spark, 'curve_1001', 10, 'left', 250)),
    guard(lamp, [0], 'stay_2002', 4),
    rain(needle, 14, 0.42),
    both(vee(spark, 9, -60)),
    supply(399999),
    guard(lamp, [-240, 240], 'stay_2002', 4),
    both(stairs(fork, 8, 'left')),
    twins(spark, 'turn_1002', 10, 400),
    together(guard(lamp, [0], 'stay_2002'), later(1, columns(spark, [-360, 360], 8, 0.5))),
    rain(spark, 20, 0.3, 'wave_1001'),
    both(snake(needle, 'slope_1001', 8, 'left', 400)),
    guard(hoops, [-230, 230]),
    rain(fork, 14, 0.4),
  ],
  // Lamps that wander.
  72: [
    together(convoy(lamp, 'patrol_2001', 2, 'left', 0, 3.5), later(1, rain(spark, 12, 0.5, 'dive_1001'))),
    both(snake(fork, 'turn_1001', 8, 'left', 350)),
    rain(needle, 16, 0.4),
    supply(399997),
    together(convoy(lamp, 'patrol_2001', 2, 'right', 0, 3.5), later(1, rain(spark, 12, 0.5, 'dive_1001'))),
    both(vee(needle, 7, -140)),
    guard(hoops, [-260, 0, 260]),
    raid(spark, 16, 'side_1002', 0.35),
    both(snake(spark, 'loop_1001', 11, 'left', 300)),
    siege(whirl, [-230, 230], 3),
    both(stairs(needle, 9, 'right')),
    split(fork, 'curve_1001', 8),
  ],
  // A heavy plane in the spotlight.
  73: [
    guard(lamp, [-250, 250], 'stay_2002', 4),
    rain(fork, 16, 0.4),
    both(snake(needle, 'curve_1001', 8, 'left', 250)),
    supply(399999),
    guard(hoops, [0]),
    both(vee(spark, 9, -60)),
    supply(399997),
    champion(3081001, 'boss_4102_1'),
  ],
  // A grid of light.
  74: [
    siege(lamp, [-320, 0, 320], 4),
    rain(spark, 18, 0.35),
    both(snake(fork, 'slope_1001', 8, 'left', 400)),
    siege(lamp, [-160, 160], 4),
    supply(399999),
    raid(needle, 14, 'side_1001', 0.42),
    both(vee(fork, 7, -140)),
    guard(hoops, [-260, 0, 260]),
    both(snake(spark, 'turn_1001', 12, 'left', 350)),
    rockets(rocket, [-300, 0, 300, 0], 1),
    rain(needle, 16, 0.4, 'wave_1001'),
    twins(fork, 'curve_1002', 8, 330),
  ],
  // Seekers from the flanks.
  75: [
    both(stairs(needle, 9, 'left')),
    guard(lamp, [-240, 240], 'stay_2002', 4),
    rain(spark, 18, 0.32),
    supply(399999),
    both(vee(fork, 7, -140)),
    supply(399997),
    raid(needle, 12, 'side_1002', 0.45),
    boss(4081001, 'boss_4101_1'),
  ],
  // Sparks at night.
  76: [
    rain(spark, 26, 0.26),
    both(snake(spark, 'curve_1001', 13, 'left', 250, 0.27)),
    raid(spark, 22, 'side_1001', 0.28),
    supply(399998),
    both(snake(spark, 'loop_1001', 13, 'left', 300, 0.28)),
    guard(lamp, [0], 'stay_2002', 4),
    columns(spark, [-390, -195, 0, 195, 390], 6),
    twins(spark, 'turn_1002', 13, 400, 0.3),
    both(stairs(spark, 11, 'right', 0.2)),
    rain(spark, 24, 0.28, 'wave_1001'),
    both(vee(spark, 9, -60)),
    rain(needle, 10, 0.6),
    both(snake(spark, 'turn_1001', 13, 'left', 350, 0.27)),
  ],
  // Light above, hoops below.
  77: [
    siege(hoops, [-240, 240], 3),
    both(snake(needle, 'turn_1001', 9, 'left', 350)),
    guard(lamp, [0], 'stay_2002', 4),
    supply(399999),
    rain(fork, 16, 0.4),
    both(vee(needle, 7, -140)),
    siege(lamp, [-300, 300], 3),
    supply(399997),
    champion(3091001, 'boss_4101_1'),
  ],
  // Between the lines.
  78: [
    together(siege(lamp, [-330, 330], 3), later(1.5, columns(spark, [-110, 110], 8, 0.45))),
    both(snake(fork, 'curve_1001', 9, 'left', 250)),
    together(siege(lamp, [-130, 130], 3), later(1.5, columns(needle, [-380, 380], 7, 0.5))),
    supply(399999),
    rain(needle, 16, 0.4),
    both(stairs(fork, 9, 'left')),
    siege(whirl, [0], 3),
    raid(spark, 20, 'side_1002', 0.3),
    both(vee(fork, 9, -60)),
    rockets(rocket, [-360, -180, 0, 180, 360], 0.85),
    guard(hoops, [-280, 0, 280]),
    both(snake(needle, 'slope_1001', 9, 'left', 400)),
  ],
  // Full beam.
  79: [
    siege(lamp, [-300, -100, 100, 300], 4),
    rain(fork, 16, 0.4, 'wave_1001'),
    both(vee(needle, 9, -60)),
    siege(hoops, [-260, 0, 260], 3),
    supply(399999),
    both(snake(fork, 'turn_1001', 9, 'left', 350)),
    raid(needle, 16, 'side_1001', 0.4),
    siege(lamp, [-220, 220], 3),
    supply(399997),
    rain(needle, 18, 0.38),
    siege(whirl, [-240, 240], 3),
    both(stairs(fork, 9, 'right')),
    wall(needle, 4),
  ],
  // The carrier returns, and its squadrons with it.
  80: [
    both(vee(needle, 7, -140)),
    guard(lamp, [-240, 240], 'stay_2002', 4),
    rain(spark, 20, 0.3),
    supply(399999),
    both(snake(fork, 'slope_1001', 9, 'left', 400)),
    supply(399997),
    raid(needle, 12, 'side_1001', 0.42),
    boss(9021001),
  ],
});
