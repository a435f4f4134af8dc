import {
  abreast,
  arrow,
  boss,
  carousel,
  champion,
  escorted,
  heralded,
  hold,
  hunters,
  lanes,
  later,
  mixed,
  pincer,
  raid,
  rain,
  rockets,
  snake,
  squadron,
  supply,
  together,
  twins,
  vee,
} from '../figures';
import type { Wave } from '../pace';

/** Fast light planes: a plain one, one that aims a needle, one that throws two. */
const [swift, stinger, fork] = [1011001, 3061001, 3062001];
const bomb = 1051001;
const rocket = 1062001;
const [hooper, gunner, tracker] = [3121001, 3122001, 3051001];

/** Levels 51 to 60: raids. They come from the sides, low and in a hurry. */
export const raiders = (): Record<number, Wave[]> => ({
  // The first raid, led by a bomber.
  51: [
    [hold(gunner, [[0, 0]]), mixed(stinger, 4, raid(swift, 11, 'side_1001', 0.24))],
    [hold(gunner, abreast(2, 380)), mixed(fork, 3, snake(swift, 'bow_1001', 10, 'left', 250, 0.27))],
    supply(399999),
    [squadron(gunner, gunner, swift), twins(swift, 'climb_1001', 5, 430)],
    [mixed(swift, 2, raid(stinger, 8, 'side_1001', 0.3)), hold(tracker, [[0, 0]])],
    [hold(gunner, [[0, 0]]), mixed(fork, 3, twins(swift, 'turn_1002', 5, 400))],
    supply(399997),
    [hold(hooper, [[0, 0]]), mixed(stinger, 3, raid(swift, 10, 'side_1001', 0.25))],
  ],
  // Rockets from above, raiders from the sides.
  52: [
    [mixed(fork, 3, raid(swift, 10, 'side_1001', 0.25)), hold(gunner, arrow(5))],
    [hold(hooper, [[0, 0]]), snake(fork, 'slope_1001', 9, 'left', 400), pincer(gunner, [600])],
    rockets(rocket, [-200, 200], 0.8),
    supply(399999),
    [mixed(stinger, 2, lanes(swift, 6, 3, 0.27)), hold(hooper, [[0, 130]]), hold(gunner, abreast(3, 260))],
    [hold(gunner, arrow(3)), pincer(tracker, [600]), raid(stinger, 10, 'side_1001', 0.25)],
    rockets(rocket, [-320, 0, 320], 0.7),
    [hold(hooper, abreast(2, 420)), mixed(stinger, 4, twins(swift, 'climb_1001', 9, 430, 0.28))],
    supply(399997),
    [pincer(gunner, [560, 340]), mixed(stinger, 4, raid(swift, 12, 'side_1001', 0.2))],
  ],
  // A heavy plane with an escort of raiders.
  53: [
    [hold(gunner, arrow(3)), snake(stinger, 'bow_1001', 6, 'left', 250)],
    [hold(gunner, [[0, 0]]), raid(swift, 10, 'side_1001', 0.25)],
    supply(399999),
    [pincer(tracker, [560]), vee(fork, 5)],
    supply(399997),
    together(
      heralded(champion(4091001, 'boss_4103_1'), () => twins(swift, 'climb_1001', 4, 430)),
      later(20, supply(399997, 300)),
    ),
  ],
  // Hoops in the middle of the raid.
  54: [
    [hold(hooper, abreast(2, 420)), raid(swift, 9, 'side_1001', 0.28)],
    [mixed(fork, 3, carousel(hooper, swift, 9)), pincer(gunner, [600])],
    supply(399997),
    [hold(gunner, arrow(3)), twins(fork, 'turn_1002', 4, 400)],
    [squadron(hooper, tracker, stinger), raid(swift, 7, 'side_1001', 0.3)],
    supply(399999),
    [mixed(stinger, 2, carousel(hooper, swift, 8)), twins(swift, 'climb_1001', 4, 430)],
    [hold(hooper, abreast(2, 420)), lanes(swift, 6, 2)],
  ],
  // Two spirals against each other.
  55: [
    [hold(gunner, abreast(3, 280)), raid(swift, 9, 'side_1001', 0.28)],
    [hold(hooper, [[0, 0]]), mixed(stinger, 2, twins(swift, 'turn_1002', 4, 400))],
    supply(399999),
    [squadron(hooper, gunner, fork)],
    [lanes(swift, 6, 3, 0.27), hold(gunner, abreast(2, 380))],
    escorted(boss(4051001, 'boss_4103_1'), () => mixed(stinger, 4, twins(swift, 'climb_1001', 5, 430))),
  ],
  // The great race: everybody overtakes everybody.
  56: [
    [
      mixed(stinger, 3, twins(swift, 'climb_1001', 9, 430, 0.28)),
      mixed(fork, 2, lanes(swift, 6, 2, 0.27)),
      hold(gunner, abreast(2, 380)),
    ],
    [mixed(stinger, 3, raid(swift, 16, 'side_1001', 0.18)), hold(hooper, abreast(2, 420))],
    supply(399998),
    [
      mixed(fork, 3, twins(swift, 'braid_1001', 10, 0, 0.28)),
      pincer(gunner, [600, 380]),
      hold(hooper, [[0, 0]]),
    ],
    [
      mixed(stinger, 4, rain(swift, 16, 0.16, 'dive_1001')),
      twins(fork, 'climb_1001', 5, 430),
      hold(tracker, arrow(3)),
    ],
    [mixed(stinger, 4, raid(swift, 14, 'side_1001', 0.2)), hold(hooper, abreast(2, 420))],
    supply(399999),
    [mixed(stinger, 3, lanes(swift, 9, 3, 0.27)), hold(gunner, arrow(5))],
    [
      twins(swift, 'climb_1001', 10, 430, 0.25),
      mixed(fork, 3, rain(swift, 14, 0.2, 'dive_1001')),
      hold(hooper, [[0, 60]]),
    ],
  ],
  // Spirals, and no way around.
  57: [
    [pincer(gunner, [560, 340]), vee(stinger, 7)],
    [hold(hooper, abreast(2, 420)), snake(fork, 'bow_1001', 7, 'left', 250)],
    supply(399999),
    [hold(tracker, abreast(3, 280)), mixed(stinger, 3, raid(swift, 10, 'side_1001', 0.25))],
    [squadron(hooper, gunner, stinger), twins(fork, 'turn_1002', 4, 420)],
    supply(399997),
    together(
      escorted(champion(3091001, 'boss_4104_1'), () =>
        together(pincer(gunner, [200]), mixed(fork, 2, twins(swift, 'climb_1001', 7, 430))),
      ),
      later(6, rockets(rocket, [-390, 390, -390, 390], 3)),
    ),
  ],
  // Low passes: three lanes, then a bomber.
  58: [
    [mixed(fork, 3, lanes(swift, 7, 3, 0.27)), hold(hooper, abreast(2, 420))],
    [hold(hooper, [[0, 0]]), mixed(swift, 2, lanes(stinger, 7, 3, 0.27))],
    supply(399999),
    [hold(gunner, arrow(3)), pincer(tracker, [600]), mixed(fork, 2, lanes(swift, 7, 3, 0.27))],
    [squadron(hooper, gunner, swift), mixed(stinger, 2, raid(swift, 6, 'side_1001', 0.3))],
    rockets(rocket, [-330, 0, 330], 0.7),
    supply(399997),
    [mixed(stinger, 3, lanes(swift, 8, 3, 0.27)), pincer(gunner, [620]), hold(hooper, [[0, 0]])],
    [hold(hooper, abreast(2, 420)), mixed(stinger, 3, lanes(swift, 7, 3, 0.27))],
  ],
  // The raiders' own ground.
  59: [
    [squadron(hooper, gunner, stinger), raid(swift, 7, 'side_1001', 0.3)],
    [hold(tracker, abreast(2, 420)), mixed(fork, 2, twins(swift, 'braid_1001', 6, 0))],
    supply(399999),
    [hold(gunner, [[0, 0]]), mixed(swift, 2, vee(stinger, 7))],
    [vee(gunner, 3, 0, 190), raid(swift, 9, 'side_1001', 0.28)],
    [hold(gunner, arrow(3)), mixed(bomb, 5, lanes(swift, 7, 2))],
    supply(399997),
    [squadron(hooper, gunner, swift), twins(swift, 'climb_1001', 5, 430)],
    [pincer(gunner, [600]), hold(hooper, [[0, 0]]), mixed(stinger, 4, raid(swift, 8, 'side_1001', 0.28))],
  ],
  // The cruiser.
  60: [
    [hold(gunner, arrow(3)), raid(swift, 10, 'side_1001', 0.25)],
    [hold(hooper, abreast(2, 420)), snake(fork, 'bow_1001', 7, 'left', 250)],
    supply(399999),
    [squadron(hooper, gunner, swift), raid(swift, 7, 'side_1001', 0.3)],
    [hold(gunner, [[0, 0]]), twins(swift, 'climb_1001', 5, 430)],
    supply(399997),
    together(
      escorted(boss(9081002), (side) =>
        side < 0 ? twins(swift, 'climb_1001', 6, 430) : twins(swift, 'turn_1002', 5, 420),
      ),
      hunters(),
      // Raiders, once it is alone; rockets along both edges, when these look safe.
      later(29, mixed(stinger, 3, raid(swift, 9, 'side_1001', 0.3))),
      later(35, mixed(fork, 3, raid(swift, 9, 'side_1001', 0.3))),
      later(43, rockets(rocket, [-390, 390, -390, 390], 1.5)),
    ),
  ],
});
