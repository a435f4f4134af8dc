/*
 * Builds the last ten levels as a table from level number to a flat list of figures, making fresh
 * lists at each call. The other tens group figures into waves with inner arrays; here an entry is
 * a single figure, so things that must overlap are joined with together, and later delays a part
 * of it. The plane numbers are constants of this module, not imports from the fleet. One of them
 * is called arrow, the name of a figure function elsewhere, so importing that function here would
 * clash. Champions come in through duel, whose callback supplies the company: for a side of -1,
 * level 93 puts a lancer at -370.
 */
import {
  both,
  boss,
  champion,
  columns,
  convoy,
  duel,
  guard,
  later,
  mixed,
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

/** The best of all light planes. */
const [guardsman, needle, seed, fork] = [1071001, 1024001, 3101001, 3062001];
/** From the lands before. */
const [diver, kite, arrow, moth] = [1002001, 1011001, 1021001, 1041001];
/**
 * Flies alone down the middle, and just in levels 94 and 96, each time inside together and behind
 * a delay. In level 94 the rain of 22 guardsmen starts first and this one follows 2 later; without
 * the delay both would start at once.
 */
const charge = 3111001;
/**
 * Goes only to rockets, which takes a list of lanes and not a path. The order of the lanes is
 * deliberate data, not sorted: levels 92, 93 and 95 name both sides and then the middle, as in
 * -120, 120, 0, while level 99 begins with the middle. Keep that order when moving a lane.
 */
const rocket = 1062001;
/**
 * These three appear only in guard and siege, never in rain, snakes or stairs. The names are bound
 * by position and all are plain numbers, so swapping two of them still compiles but changes the
 * planes in every level that uses them.
 */
const [lancer, herald, crown] = [3191001, 3201001, 3211001];
/**
 * The first holds a row of four in level 98, from -300 to 300 in steps of 200; the second comes in
 * pairs, at 240 to each side in level 94 and closer, at 180, in level 99.
 */
const [lamp, layer] = [3161001, 3181001];
/** Armoured: keep out of their way until they are gone. */
const [barge, picket] = [7002001, 7002002];

/** Levels 91 to 100: the last stronghold. Everything seen so far, together. */
export const crowns = (): Record<number, Figure[]> => ({
  // The outer guard.
  91: [
    both(vee(needle, 7, -140)),
    guard(lancer, [-230, 230]),
    both(snake(guardsman, 'curve_1001', 13, 'left', 250, 0.26)),
    together(convoy(barge, 'march_2001', 1, 'left', 0), later(1, columns(guardsman, [-340, 340], 9, 0.6))),
    supply(399999),
    rain(seed, 16, 0.4),
    guard(herald, [0]),
    raid(fork, 14, 'side_1001', 0.42),
    both(stairs(needle, 9, 'left')),
    twins(seed, 'turn_1002', 9, 400),
    guard(crown, [0], 'stay_2002', 4),
    rain(guardsman, 24, 0.28, 'wave_1001'),
  ],
  // Lancers in front, rockets behind.
  92: [
    siege(lancer, [-250, 250], 3),
    rockets(rocket, [-120, 120, 0], 1),
    both(snake(seed, 'slope_1001', 9, 'left', 400)),
    rain(fork, 16, 0.4),
    supply(399997),
    guard(herald, [-260, 0, 260]),
    both(vee(needle, 9, -60)),
    together(
      convoy(picket, 'march_2001', 2, 'left', 300, 4),
      later(1, rain(guardsman, 12, 0.5, 'dive_1001')),
    ),
    raid(guardsman, 20, 'side_1002', 0.3),
    both(snake(fork, 'turn_1001', 9, 'left', 350)),
    siege(crown, [0], 4),
    both(stairs(seed, 9, 'right')),
  ],
  // The gatekeeper.
  93: [
    both(snake(needle, 'curve_1001', 9, 'left', 250)),
    guard(lancer, [-240, 240]),
    rain(seed, 16, 0.4),
    supply(399999),
    both(vee(fork, 9, -60)),
    rockets(rocket, [-300, 300, 0], 1),
    supply(399997),
    duel(champion(3081001, 'boss_4103_1'), (side) => guard(lancer, [370 * side])),
  ],
  // Lamps and mines.
  94: [
    siege(lamp, [-300, 300], 3),
    rain(needle, 16, 0.4),
    siege(layer, [-240, 240], 3),
    both(snake(guardsman, 'turn_1001', 13, 'left', 350, 0.26)),
    supply(399999),
    guard(herald, [-280, 0, 280]),
    both(vee(seed, 9, -60)),
    raid(needle, 16, 'side_1001', 0.4),
    together(rain(guardsman, 22, 0.3), later(2, columns(charge, [0], 1))),
    siege(lancer, [-230, 230], 3),
    both(snake(fork, 'slope_1001', 9, 'left', 400)),
  ],
  // The crown.
  95: [
    both(vee(seed, 7, -140)),
    guard(herald, [-240, 240]),
    rain(needle, 16, 0.4),
    supply(399999),
    raid(fork, 12, 'side_1002', 0.42),
    supply(399997),
    rockets(rocket, [-250, 250, 0], 1),
    boss(4111001, 'boss_4101_1'),
  ],
  // The last holiday: old acquaintances fly past.
  96: [
    mixed(fork, 4, rain(diver, 24, 0.28)),
    both(mixed(fork, 4, snake(kite, 'loop_1001', 13, 'left', 300, 0.28))),
    raid(arrow, 22, 'side_1001', 0.28),
    supply(399998),
    both(mixed(seed, 4, snake(moth, 'curve_1001', 14, 'left', 250, 0.25))),
    together(columns(diver, [-390, -195, 195, 390], 7), later(1, columns(charge, [0], 1))),
    guard(crown, [0], 'stay_2002', 4),
    twins(arrow, 'turn_1002', 14, 400, 0.3),
    both(mixed(seed, 4, stairs(moth, 11, 'left', 0.2))),
    mixed(needle, 4, rain(kite, 24, 0.28, 'wave_1001')),
    guard(herald, [0]),
    both(vee(guardsman, 9, -60)),
    both(mixed(seed, 4, snake(guardsman, 'turn_1001', 14, 'left', 350, 0.25))),
  ],
  // The inner guard.
  97: [
    siege(crown, [-230, 230], 3),
    both(snake(seed, 'turn_1001', 9, 'left', 350)),
    siege(herald, [0], 3),
    supply(399999),
    rain(fork, 16, 0.4, 'wave_1001'),
    both(vee(needle, 9, -60)),
    raid(seed, 14, 'side_1001', 0.42),
    supply(399997),
    duel(champion(3091001, 'boss_4103_1'), () => guard(herald, [-370, 370])),
  ],
  // Armour on both sides.
  98: [
    together(
      convoy(picket, 'march_2001', 2, 'left', 380, 4),
      convoy(picket, 'march_2001', 2, 'right', 380, 4),
    ),
    both(vee(seed, 7, 0)),
    siege(lancer, [-260, 0, 260], 3),
    rain(needle, 18, 0.38),
    supply(399999),
    guard(lamp, [-300, -100, 100, 300], 'stay_2002', 4),
    both(snake(fork, 'curve_1001', 9, 'left', 250)),
    rockets(rocket, [-360, -180, 0, 180, 360], 0.8),
    siege(herald, [-230, 230], 3),
    both(stairs(seed, 10, 'left')),
    split(needle, 'curve_1001', 9),
  ],
  // The throne room.
  99: [
    siege(crown, [-280, 0, 280], 3),
    rain(seed, 18, 0.38),
    both(snake(needle, 'slope_1001', 10, 'left', 400)),
    siege(lancer, [-290, -100, 100, 290], 3),
    supply(399999),
    raid(fork, 18, 'side_1002', 0.38),
    siege(layer, [-180, 180], 3),
    both(vee(seed, 9, -60)),
    supply(399997),
    siege(herald, [-260, 0, 260], 3),
    rockets(rocket, [0, -300, 300, -150, 150], 0.85),
    rain(needle, 18, 0.38, 'wave_1001'),
    wall(seed, 3),
    wall(fork, 4),
  ],
  // The armoured train, to the end of the line.
  100: [vee(seed, 9), supply(399999, -150), supply(399997, 150), boss(9071001)],
});
