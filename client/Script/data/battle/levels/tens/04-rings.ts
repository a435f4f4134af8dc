/*
 * Builds the spawn script of levels 31 to 40 as a table from level number to a list of figures.
 * List order is time order: such a list has the form of a Score, and rowsOfScore starts the first
 * figure at second 1 and each next one after the length of the one before. Calls run from the
 * inside out: snake or vee makes a figure, both or mixed takes it on, and together joins several
 * into a single entry. Figures can be changed in place, as pace.ts does with spawns, so the table
 * is a function that runs the helpers anew on each call.
 */
import {
  both, mixed, boss, champion, columns, convoy, guard, later, rain, siege, snake, split, stairs, supply, together, twins, vee,
  wall, type Figure,
} from '../figures'; // prettier-ignore

/** Light planes: a plain one, one that drops a moon, one that shoots past both sides of the player. */
const [moth, moon, fork] = [1041001, 1042001, 1043001];
/**
 * Levels 33, 34, 36 and 38 pass it to mixed with a 4 and a rain of moths; level 34 also sets it
 * alone at 0, between columns of moths at -300 and 300. The name holds for this table only:
 * raiders and mines give other numbers to their own bomb. A new number also decides about the
 * warning: rowOf marks a plane that is no boss once its hp is above 50,000, with type 2 and 1.5
 * seconds. A number that the plane table lacks counts as hp 0, so its row is still made, but
 * without that mark.
 */
const bomb = 1032001;
/** They fire rings with one gap: two sizes, and one that turns the gap. */
const [wheel, spinner, sniper] = [2007001, 3041001, 3021001];

/** Levels 31 to 40: rings. Find the gap and go through it. */
export const rings = (): Record<number, Figure[]> => ({
  // One ring at a time.
  31: [
    both(snake(moth, 'curve_1001', 7, 'left', 250)),
    siege(wheel, [0], 4),
    rain(moon, 12, 0.5),
    both(vee(moth, 7, -140)),
    supply(399999),
    guard(spinner, [0]),
    both(stairs(fork, 7, 'left')),
    twins(moth, 'turn_1002', 8, 400),
    together(guard(wheel, [0]), columns(moon, [-370, 370], 5, 0.6)),
    rain(moth, 16, 0.35, 'wave_1001'),
    both(snake(fork, 'slope_1001', 5, 'left', 400)),
    guard(wheel, [-260, 260]),
    both(snake(moth, 'loop_1001', 8, 'left', 300)),
    rain(fork, 10, 0.5),
  ],
  // Moons roll down between the formations.
  32: [
    both(vee(moon, 5, -200)),
    rain(moth, 16, 0.35),
    columns(moon, [-240, 240], 4, 0.6),
    both(snake(fork, 'turn_1001', 6, 'left', 350)),
    supply(399997),
    together(convoy(spinner, 'march_2001', 1, 'left', 0), later(1, columns(moth, [-300, 300], 6, 0.8))),
    both(stairs(moon, 8, 'right')),
    split(fork, 'curve_1001', 6),
    wall(moth, 3),
    wall(moon, 4),
    guard(sniper, [-240, 0, 240]),
    twins(moth, 'curve_1002', 8, 330),
    both(snake(moon, 'slope_1001', 6, 'left', 400)),
    rain(fork, 12, 0.45),
    both(vee(moth, 9, -60)),
  ],
  // A heavy plane among wheels.
  33: [
    rain(fork, 12, 0.45),
    both(snake(moth, 'turn_1001', 8, 'left', 350)),
    guard(wheel, [-230, 230]),
    supply(399999),
    both(vee(moon, 7, -140)),
    mixed(bomb, 4, rain(moth, 12, 0.4)),
    twins(fork, 'curve_1002', 6, 330),
    champion(3081001, 'boss_4102_1'),
  ],
  // Bombs in the rings.
  34: [
    together(columns(moth, [-300, 300], 6), columns(bomb, [0], 3, 0.9)),
    siege(spinner, [-200, 200], 3),
    both(snake(moth, 'loop_1001', 9, 'left', 300)),
    rain(moon, 14, 0.4),
    supply(399999),
    both(guard(wheel, [-250], 'stay_2003', 2)),
    mixed(bomb, 4, rain(moth, 16, 0.35)),
    both(stairs(fork, 8, 'left')),
    twins(moon, 'turn_1002', 6, 400),
    guard(spinner, [-260, 0, 260]),
    split(moth, 'curve_1001', 9),
    both(vee(fork, 7, -140)),
    rain(moth, 14, 0.4, 'wave_1001'),
  ],
  // Mines and needles.
  35: [
    both(snake(fork, 'curve_1001', 7, 'left', 250)),
    guard(wheel, [-220, 220]),
    rain(moon, 12, 0.45),
    supply(399999),
    both(stairs(moth, 9, 'left', 0.25)),
    wall(moon, 3),
    supply(399997),
    twins(fork, 'turn_1002', 6, 400),
    boss(4061001, 'boss_4101_1'),
  ],
  // Moths by moonlight: a breather.
  36: [
    rain(moth, 20, 0.3),
    both(snake(moth, 'curve_1001', 10, 'left', 250)),
    columns(moth, [-360, -180, 0, 180, 360], 4),
    supply(399998),
    both(snake(moth, 'turn_1001', 10, 'left', 350)),
    mixed(bomb, 4, rain(moth, 18, 0.35, 'wave_1001')),
    guard(wheel, [0]),
    twins(moth, 'loop_1001', 9, 330),
    both(stairs(moth, 11, 'right', 0.2)),
    rain(moon, 10, 0.6),
    both(vee(moth, 9, -60)),
    twins(moth, 'curve_1002', 10, 330),
    split(moth, 'curve_1001', 9),
  ],
  // Spirals behind a wall.
  37: [
    wall(fork, 2),
    wall(moon, 5),
    both(snake(moth, 'slope_1001', 8, 'left', 400)),
    siege(sniper, [-240, 240], 3),
    supply(399999),
    rain(fork, 12, 0.45, 'wave_1001'),
    both(vee(moon, 7, -140)),
    guard(spinner, [-200, 200]),
    supply(399997),
    champion(3091001, 'boss_4104_1'),
  ],
  // Wheels that cross the field.
  38: [
    together(convoy(wheel, 'patrol_2001', 2, 'left', 0, 3), later(1, rain(moth, 10, 0.5, 'dive_1001'))),
    both(snake(fork, 'turn_1001', 7, 'left', 350)),
    together(convoy(spinner, 'patrol_2001', 2, 'right', 0, 3), later(1, rain(moon, 8, 0.6, 'dive_1001'))),
    supply(399999),
    both(stairs(moth, 10, 'left', 0.22)),
    guard(sniper, [-300, -100, 100, 300]),
    rain(fork, 14, 0.4),
    both(snake(moon, 'loop_1001', 6, 'left', 300)),
    siege(wheel, [-230, 230], 3),
    mixed(bomb, 4, rain(moth, 16, 0.35)),
    twins(fork, 'curve_1002', 7, 330),
    both(vee(moon, 7, -140)),
  ],
  // Ring after ring.
  39: [
    guard(wheel, [-260, 0, 260]),
    both(vee(fork, 7, -140)),
    guard(spinner, [-260, 0, 260]),
    both(snake(moon, 'curve_1001', 7, 'left', 250)),
    supply(399999),
    siege(wheel, [-200, 200], 3),
    rain(fork, 14, 0.4),
    both(snake(moth, 'turn_1001', 10, 'left', 350)),
    siege(spinner, [0], 3),
    both(stairs(moon, 9, 'left')),
    supply(399997),
    guard(wheel, [-280, -90, 90, 280]),
    rain(fork, 14, 0.4, 'wave_1001'),
    wall(moon, 3),
  ],
  // The fortress of light.
  40: [
    both(vee(fork, 7, -140)),
    guard(spinner, [-220, 220]),
    rain(moon, 14, 0.4),
    supply(399999),
    both(snake(moth, 'slope_1001', 8, 'left', 400)),
    wall(fork, 4),
    supply(399997),
    twins(moth, 'turn_1002', 8, 400),
    boss(9041002),
  ],
});
