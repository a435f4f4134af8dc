/*
 * Builds the spawn script of levels 51 to 60, mostly from raids, snakes and rains that follow one
 * another in list order. What has to overlap must stand inside one together: in level 53 the
 * columns of swifts are wrapped in later(8, …) beside the champion, for as a list entry of their
 * own they would start only after the champion's whole length. Rows are sorted by time before
 * addRows numbers them, from 51001 on for level 51. A figure put in early therefore shifts the ids
 * of the rows after it, and more than 1000 rows would run into the ids of level 52.
 */
import {
  both, mixed, boss, champion, columns, guard, later, raid, rain, rockets, siege, snake, stairs, supply, together,
  twins, vee, wall, type Figure,
} from '../figures'; // prettier-ignore

/** Fast light planes: a plain one, one that aims a needle, one that throws two. */
const [swift, stinger, fork] = [1011001, 3061001, 3062001];
/**
 * In this table it comes only through mixed, in levels 52, 54, 56 and 58, with a 4 and a rain of
 * 16 or 18 swifts. The number differs from the bomb of rings and swarm, so a figure copied from
 * there brings in another plane under the same name.
 */
const bomb = 1051001;
/**
 * The more places a volley of level 52 has, the smaller its last number: 1.4 for two, 1.2 for
 * three, 0.9 for five. Places are not sorted from left to right: [-200, 200, 0] in level 55 names
 * both sides first and the middle last, so tidying such a list would change the order that rockets
 * is given.
 */
const rocket = 1062001;
/**
 * Names and numbers pair by position, so a change in one list needs the same change in the other.
 * The three come in by steps: hooper stands alone at 0 in level 51, at three places in 52 and at
 * four in 54, while tracker first appears in 54. Level 59 brings all three, each in a siege of its
 * own.
 */
const [hooper, gunner, tracker] = [3121001, 3122001, 3051001];

/** Levels 51 to 60: raids. They come from the sides, low and in a hurry. */
export const raiders = (): Record<number, Figure[]> => ({
  // The first raid.
  51: [
    raid(swift, 12),
    both(vee(stinger, 5, -200)),
    raid(swift, 12, 'side_1002'),
    guard(hooper, [0]),
    supply(399999),
    both(snake(swift, 'turn_1001', 9, 'left', 350)),
    raid(fork, 8, 'side_1001', 0.6),
    rain(stinger, 12, 0.5),
    guard(gunner, [-230, 230]),
    both(stairs(swift, 10, 'left', 0.22)),
    raid(swift, 14, 'side_1001', 0.35),
    twins(fork, 'curve_1002', 6, 330),
    rain(swift, 16, 0.35, 'wave_1001'),
    wall(stinger, 3),
  ],
  // Rockets from above, raiders from the sides.
  52: [
    raid(stinger, 8, 'side_1001', 0.6),
    rockets(rocket, [-250, 250], 1.4),
    both(snake(swift, 'slope_1001', 9, 'left', 400)),
    supply(399997),
    raid(fork, 10, 'side_1002'),
    rockets(rocket, [0, -300, 300], 1.2),
    guard(hooper, [-240, 0, 240]),
    both(vee(swift, 9, -60)),
    mixed(bomb, 4, rain(swift, 16, 0.35)),
    siege(gunner, [-220, 220], 3),
    raid(swift, 14, 'side_1001', 0.35),
    rockets(rocket, [-380, -190, 0, 190, 380], 0.9),
    both(stairs(fork, 8, 'left')),
    twins(stinger, 'turn_1002', 7, 400),
  ],
  // A heavy plane with an escort of raiders.
  53: [
    raid(swift, 12),
    both(snake(stinger, 'curve_1001', 7, 'left', 250)),
    guard(gunner, [-230, 230]),
    supply(399999),
    rain(fork, 14, 0.4),
    raid(stinger, 8, 'side_1002', 0.6),
    both(vee(swift, 9, -60)),
    together(champion(3081001, 'boss_4101_1'), later(8, columns(swift, [-410, 410], 6, 2))),
  ],
  // Hoops in the middle of the raid.
  54: [
    together(siege(hooper, [0], 3), later(1, columns(swift, [-360, 360], 7, 0.5))),
    raid(swift, 14, 'side_1002', 0.35),
    both(snake(fork, 'turn_1001', 7, 'left', 350)),
    supply(399999),
    guard(hooper, [-280, -90, 90, 280]),
    mixed(bomb, 4, rain(swift, 18, 0.35)),
    both(stairs(stinger, 8, 'left')),
    raid(fork, 12),
    siege(tracker, [-230, 230], 3),
    both(vee(stinger, 7, -140)),
    twins(swift, 'loop_1001', 9, 330),
    rain(fork, 14, 0.4, 'wave_1001'),
  ],
  // Two spirals against each other.
  55: [
    raid(stinger, 10, 'side_1002', 0.5),
    both(vee(fork, 7, -140)),
    supply(399999),
    guard(hooper, [-230, 230]),
    both(snake(swift, 'slope_1001', 9, 'left', 400)),
    supply(399997),
    rockets(rocket, [-200, 200, 0], 1.1),
    boss(4051001, 'boss_4103_1'),
  ],
  // The great race.
  56: [
    raid(swift, 20, 'side_1001', 0.3),
    both(snake(swift, 'turn_1001', 12, 'left', 350)),
    raid(swift, 20, 'side_1002', 0.3),
    supply(399998),
    rain(swift, 22, 0.28),
    both(snake(swift, 'curve_1001', 11, 'left', 250)),
    rockets(rocket, [-300, 300, -100, 100], 1),
    mixed(bomb, 4, rain(swift, 18, 0.35, 'wave_1001')),
    guard(gunner, [0]),
    twins(swift, 'turn_1002', 12, 400),
    both(stairs(swift, 11, 'right', 0.2)),
    rain(stinger, 10, 0.6),
    both(vee(swift, 9, -60)),
  ],
  // Spirals, and no way around.
  57: [
    both(snake(fork, 'curve_1001', 8, 'left', 250)),
    raid(stinger, 10, 'side_1001', 0.5),
    siege(gunner, [-240, 240], 3),
    supply(399999),
    rain(swift, 18, 0.32),
    wall(fork, 2),
    wall(fork, 5),
    supply(399997),
    champion(3091001, 'boss_4104_1'),
  ],
  // Low passes.
  58: [
    raid(fork, 14, 'side_1001', 0.4),
    guard(tracker, [-260, 0, 260]),
    both(snake(stinger, 'turn_1001', 8, 'left', 350)),
    rockets(rocket, [0, -330, 330], 1),
    supply(399999),
    raid(stinger, 12, 'side_1002', 0.5),
    both(vee(fork, 7, -140)),
    siege(hooper, [-230, 230], 3),
    mixed(bomb, 4, rain(swift, 18, 0.35)),
    both(snake(fork, 'slope_1001', 8, 'left', 400)),
    guard(gunner, [-280, 0, 280]),
    raid(swift, 16, 'side_1001', 0.35),
    both(stairs(stinger, 8, 'left')),
  ],
  // The raiders' own ground.
  59: [
    siege(hooper, [-260, 0, 260], 3),
    raid(stinger, 12, 'side_1002', 0.45),
    rockets(rocket, [-360, -120, 120, 360], 0.9),
    both(vee(fork, 9, -60)),
    supply(399999),
    siege(gunner, [-230, 230], 3),
    rain(fork, 16, 0.4, 'wave_1001'),
    both(snake(stinger, 'curve_1001', 8, 'left', 250)),
    supply(399997),
    siege(tracker, [-280, 0, 280], 3),
    raid(swift, 18, 'side_1001', 0.32),
    twins(fork, 'turn_1002', 8, 400),
    wall(stinger, 4),
  ],
  // The deep cruiser.
  60: [
    raid(swift, 12),
    both(vee(stinger, 7, -140)),
    guard(hooper, [-230, 230]),
    supply(399999),
    rockets(rocket, [-250, 250, 0], 1.1),
    both(snake(fork, 'slope_1001', 8, 'left', 400)),
    supply(399997),
    rain(swift, 16, 0.35),
    boss(9081002),
  ],
});
