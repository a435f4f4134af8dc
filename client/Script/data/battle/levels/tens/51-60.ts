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
import { greyBomb, hooper, kite, pinkRocket, slinger, stinger, tracker, trident } from '../fleet';
import type { Wave } from '../pace';

/** Levels 51 to 60: raids. They come from the sides, low and in a hurry. */
export const raiders = (): Record<number, Wave[]> => ({
  // The first raid, led by a bomber.
  51: [
    [hold(slinger, [[0, 0]]), mixed(stinger, 4, raid(kite, 11, 'side_1001', 0.24))],
    [hold(slinger, abreast(2, 380)), mixed(trident, 3, snake(kite, 'bow_1001', 10, 'left', 250, 0.27))],
    supply(399999),
    [squadron(slinger, slinger, kite), twins(kite, 'climb_1001', 5, 430)],
    [mixed(kite, 2, raid(stinger, 8, 'side_1001', 0.3)), hold(tracker, [[0, 0]])],
    [hold(slinger, [[0, 0]]), mixed(trident, 3, twins(kite, 'turn_1002', 5, 400))],
    supply(399997),
    [hold(hooper, [[0, 0]]), mixed(stinger, 3, raid(kite, 10, 'side_1001', 0.25))],
  ],
  // Rockets from above, raiders from the sides.
  52: [
    [mixed(trident, 3, raid(kite, 10, 'side_1001', 0.25)), hold(slinger, arrow(5))],
    [hold(hooper, [[0, 0]]), snake(trident, 'slope_1001', 9, 'left', 400), pincer(slinger, [600])],
    rockets(pinkRocket, [-200, 200], 0.8),
    supply(399999),
    [mixed(stinger, 2, lanes(kite, 6, 3, 0.27)), hold(hooper, [[0, 130]]), hold(slinger, abreast(3, 260))],
    [hold(slinger, arrow(3)), pincer(tracker, [600]), raid(stinger, 10, 'side_1001', 0.25)],
    rockets(pinkRocket, [-320, 0, 320], 0.7),
    [hold(hooper, abreast(2, 420)), mixed(stinger, 4, twins(kite, 'climb_1001', 9, 430, 0.28))],
    supply(399997),
    [pincer(slinger, [560, 340]), mixed(stinger, 4, raid(kite, 12, 'side_1001', 0.2))],
  ],
  // A heavy plane with an escort of raiders.
  53: [
    [hold(slinger, arrow(3)), snake(stinger, 'bow_1001', 6, 'left', 250)],
    [hold(slinger, [[0, 0]]), raid(kite, 10, 'side_1001', 0.25)],
    supply(399999),
    [pincer(tracker, [560]), vee(trident, 5)],
    supply(399997),
    together(
      heralded(champion(4091001, 'boss_4103_1'), () => twins(kite, 'climb_1001', 4, 430)),
      later(20, supply(399997, 300)),
    ),
  ],
  // Hoops in the middle of the raid.
  54: [
    [hold(hooper, abreast(2, 420)), raid(kite, 9, 'side_1001', 0.28)],
    [mixed(trident, 3, carousel(hooper, kite, 9)), pincer(slinger, [600])],
    supply(399997),
    [hold(slinger, arrow(3)), twins(trident, 'turn_1002', 4, 400)],
    [squadron(hooper, tracker, stinger), raid(kite, 7, 'side_1001', 0.3)],
    supply(399999),
    [mixed(stinger, 2, carousel(hooper, kite, 8)), twins(kite, 'climb_1001', 4, 430)],
    [hold(hooper, abreast(2, 420)), lanes(kite, 6, 2)],
  ],
  // Two spirals against each other.
  55: [
    [hold(slinger, abreast(3, 280)), raid(kite, 9, 'side_1001', 0.28)],
    [hold(hooper, [[0, 0]]), mixed(stinger, 2, twins(kite, 'turn_1002', 4, 400))],
    supply(399999),
    [squadron(hooper, slinger, trident)],
    [lanes(kite, 6, 3, 0.27), hold(slinger, abreast(2, 380))],
    escorted(boss(4051001, 'boss_4103_1'), () => mixed(stinger, 4, twins(kite, 'climb_1001', 5, 430))),
  ],
  // The great race: everybody overtakes everybody.
  56: [
    [
      mixed(stinger, 3, twins(kite, 'climb_1001', 9, 430, 0.28)),
      mixed(trident, 2, lanes(kite, 6, 2, 0.27)),
      hold(slinger, abreast(2, 380)),
    ],
    [mixed(stinger, 3, raid(kite, 16, 'side_1001', 0.18)), hold(hooper, abreast(2, 420))],
    supply(399998),
    [
      mixed(trident, 3, twins(kite, 'braid_1001', 10, 0, 0.28)),
      pincer(slinger, [600, 380]),
      hold(hooper, [[0, 0]]),
    ],
    [
      mixed(stinger, 4, rain(kite, 16, 0.16, 'dive_1001')),
      twins(trident, 'climb_1001', 5, 430),
      hold(tracker, arrow(3)),
    ],
    [mixed(stinger, 4, raid(kite, 14, 'side_1001', 0.2)), hold(hooper, abreast(2, 420))],
    supply(399999),
    [mixed(stinger, 3, lanes(kite, 9, 3, 0.27)), hold(slinger, arrow(5))],
    [
      twins(kite, 'climb_1001', 10, 430, 0.25),
      mixed(trident, 3, rain(kite, 14, 0.2, 'dive_1001')),
      hold(hooper, [[0, 60]]),
    ],
  ],
  // Spirals, and no way around.
  57: [
    [pincer(slinger, [560, 340]), vee(stinger, 7)],
    [hold(hooper, abreast(2, 420)), snake(trident, 'bow_1001', 7, 'left', 250)],
    supply(399999),
    [hold(tracker, abreast(3, 280)), mixed(stinger, 3, raid(kite, 10, 'side_1001', 0.25))],
    [squadron(hooper, slinger, stinger), twins(trident, 'turn_1002', 4, 420)],
    supply(399997),
    together(
      escorted(champion(3091001, 'boss_4104_1'), () =>
        together(pincer(slinger, [200]), mixed(trident, 2, twins(kite, 'climb_1001', 7, 430))),
      ),
      later(6, rockets(pinkRocket, [-390, 390, -390, 390], 3)),
    ),
  ],
  // Low passes: three lanes, then a bomber.
  58: [
    [mixed(trident, 3, lanes(kite, 7, 3, 0.27)), hold(hooper, abreast(2, 420))],
    [hold(hooper, [[0, 0]]), mixed(kite, 2, lanes(stinger, 7, 3, 0.27))],
    supply(399999),
    [hold(slinger, arrow(3)), pincer(tracker, [600]), mixed(trident, 2, lanes(kite, 7, 3, 0.27))],
    [squadron(hooper, slinger, kite), mixed(stinger, 2, raid(kite, 6, 'side_1001', 0.3))],
    rockets(pinkRocket, [-330, 0, 330], 0.7),
    supply(399997),
    [mixed(stinger, 3, lanes(kite, 8, 3, 0.27)), pincer(slinger, [620]), hold(hooper, [[0, 0]])],
    [hold(hooper, abreast(2, 420)), mixed(stinger, 3, lanes(kite, 7, 3, 0.27))],
  ],
  // The raiders' own ground.
  59: [
    [squadron(hooper, slinger, stinger), raid(kite, 7, 'side_1001', 0.3)],
    [hold(tracker, abreast(2, 420)), mixed(trident, 2, twins(kite, 'braid_1001', 6, 0))],
    supply(399999),
    [hold(slinger, [[0, 0]]), mixed(kite, 2, vee(stinger, 7))],
    [vee(slinger, 3, 0, 190), raid(kite, 9, 'side_1001', 0.28)],
    [hold(slinger, arrow(3)), mixed(greyBomb, 5, lanes(kite, 7, 2))],
    supply(399997),
    [squadron(hooper, slinger, kite), twins(kite, 'climb_1001', 5, 430)],
    [pincer(slinger, [600]), hold(hooper, [[0, 0]]), mixed(stinger, 4, raid(kite, 8, 'side_1001', 0.28))],
  ],
  // The cruiser.
  60: [
    [hold(slinger, arrow(3)), raid(kite, 10, 'side_1001', 0.25)],
    [hold(hooper, abreast(2, 420)), snake(trident, 'bow_1001', 7, 'left', 250)],
    supply(399999),
    [squadron(hooper, slinger, kite), raid(kite, 7, 'side_1001', 0.3)],
    [hold(slinger, [[0, 0]]), twins(kite, 'climb_1001', 5, 430)],
    supply(399997),
    together(
      escorted(boss(9081002), (side) =>
        side < 0 ? twins(kite, 'climb_1001', 6, 430) : twins(kite, 'turn_1002', 5, 420),
      ),
      hunters(),
      // Raiders, once it is alone; rockets along both edges, when these look safe.
      later(29, mixed(stinger, 3, raid(kite, 9, 'side_1001', 0.3))),
      later(35, mixed(trident, 3, raid(kite, 9, 'side_1001', 0.3))),
      later(43, rockets(pinkRocket, [-390, 390, -390, 390], 1.5)),
    ),
  ],
});
