import {
  abreast,
  arrow,
  boss,
  carousel,
  champion,
  columns,
  convoy,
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
  stairs,
  supply,
  together,
  twins,
  vee,
} from '../figures';
import type { Wave } from '../pace';

/** Light planes: a plain one, one with needles, one that shoots past both sides of the player. */
const [spark, needle, fork] = [1071001, 1072001, 1043001];
const rocket = 1061001;
/** A lamp marks a line and then burns along it. */
const [lamp, hoops, whirl] = [3161001, 3151001, 3071001];

/** Levels 71 to 80: beams. A thin line first, then the light: leave the line in time. */
export const light = (): Record<number, Wave[]> => ({
  // One lamp.
  71: [
    [hold(lamp, [[0, 0]]), snake(spark, 'bow_1001', 10, 'left', 250, 0.27)],
    [hold(hoops, abreast(2, 420)), mixed(needle, 3, vee(spark, 9))],
    supply(399999),
    [carousel(lamp, spark, 10), twins(needle, 'turn_1002', 3, 420)],
    [hold(hoops, [[0, 0]]), mixed(fork, 3, stairs(spark, 9, 'left', 0.2))],
    [hold(lamp, [[0, 0]]), columns(spark, [-380, 380], 4, 0.35)],
    supply(399997),
    [hold(lamp, [[0, 0]]), twins(spark, 'braid_1001', 9, 0, 0.28)],
  ],
  // Lamps that wander.
  72: [
    [convoy(lamp, 'patrol_2001', 1, 'left'), mixed(needle, 3, rain(spark, 14, 0.18, 'dive_1001'))],
    [hold(hoops, arrow(3)), snake(needle, 'turn_1001', 9, 'left', 350, 0.27)],
    supply(399997),
    [squadron(hoops, hoops, spark), mixed(needle, 2, twins(spark, 'turn_1002', 5, 420))],
    [convoy(lamp, 'patrol_2001', 1, 'right'), hold(hoops, [[0, -60]]), mixed(needle, 2, lanes(spark, 6, 2))],
    [
      convoy(lamp, 'patrol_2001', 1, 'right'),
      hold(hoops, arrow(3)),
      mixed(needle, 2, twins(spark, 'climb_1001', 6, 430)),
    ],
    supply(399999),
    [convoy(lamp, 'patrol_2001', 1, 'left'), vee(fork, 9)],
    [squadron(hoops, hoops, spark), pincer(hoops, [600]), twins(spark, 'climb_1001', 6, 430)],
  ],
  // A heavy plane in the spotlight.
  73: [
    [hold(lamp, abreast(2, 460)), snake(needle, 'bow_1001', 8, 'left', 250)],
    [hold(hoops, abreast(2, 420)), rain(fork, 12, 0.2)],
    supply(399999),
    [squadron(lamp, hoops, spark), twins(spark, 'climb_1001', 4, 430)],
    supply(399997),
    escorted(champion(4071001, 'boss_4103_1'), (side) =>
      together(hold(lamp, [[330 * side, -40]]), mixed(needle, 2, twins(spark, 'turn_1002', 4, 420))),
    ),
  ],
  // A grid of light.
  74: [
    [hold(lamp, abreast(2, 460)), snake(spark, 'turn_1001', 9, 'left', 350, 0.27)],
    [hold(hoops, [[0, 0]]), lanes(fork, 6, 2), twins(spark, 'climb_1001', 4, 430)],
    supply(399999),
    [hold(lamp, abreast(2, 300)), vee(needle, 9)],
    [hold(hoops, arrow(3)), mixed(needle, 3, twins(spark, 'loop_1002', 7, 330))],
    rockets(rocket, [-300, 0, 300, 0], 1),
    supply(399997),
    [hold(lamp, abreast(3, 300)), rain(spark, 14, 0.18)],
  ],
  // Seekers from the flanks.
  75: [
    [hold(lamp, [[0, 0]]), mixed(needle, 3, stairs(spark, 9, 'left', 0.2))],
    [pincer(hoops, [560]), vee(fork, 7)],
    supply(399999),
    [carousel(whirl, spark, 10), twins(spark, 'turn_1002', 4, 420)],
    [hold(lamp, abreast(2, 460)), mixed(needle, 3, twins(spark, 'climb_1001', 5, 430))],
    supply(399997),
    together(
      escorted(
        boss(4081001, 'boss_4101_1'),
        (side) => (side > 0 ? pincer(hoops, [200]) : twins(spark, 'climb_1001', 6, 430)),
        40,
      ),
      hunters(),
    ),
  ],
  // Sparks at night.
  76: [
    [twins(spark, 'braid_1001', 10, 0, 0.28), hold(hoops, [[0, 60]])],
    [mixed(fork, 3, lanes(spark, 8, 3, 0.3)), hold(hoops, abreast(2, 520))],
    supply(399998),
    [carousel(hoops, spark, 11), twins(spark, 'climb_1001', 4, 430)],
    [mixed(needle, 5, snake(spark, 'bow_1001', 15, 'left', 250, 0.27)), hold(hoops, [[220, 0]])],
    [columns(spark, [-390, -195, 0, 195, 390], 3, 0.4), pincer(hoops, [620])],
    supply(399999),
    [mixed(fork, 5, rain(spark, 16, 0.18)), hold(lamp, [[0, 0]])],
    [twins(spark, 'braid_1001', 9, 0, 0.28), hold(hoops, [[0, 60]])],
  ],
  // Light above, hoops below.
  77: [
    [hold(hoops, abreast(2, 420)), snake(needle, 'turn_1001', 9, 'left', 350, 0.27)],
    [hold(lamp, [[0, 60]]), vee(fork, 9)],
    supply(399999),
    [squadron(hoops, hoops, spark), twins(spark, 'climb_1001', 5, 430)],
    supply(399997),
    together(
      heralded(champion(4031001, 'boss_4102_1'), () => twins(spark, 'turn_1002', 4, 420)),
      hunters(),
      later(25, supply(399997, 300)),
    ),
  ],
  // Between the lines.
  78: [
    [hold(lamp, abreast(2, 660)), mixed(needle, 3, columns(spark, [-220, 0, 220], 5, 0.35))],
    [hold(whirl, abreast(2, 300)), snake(fork, 'bow_1001', 9, 'left', 250, 0.27)],
    supply(399999),
    [hold(lamp, [[0, 0]]), pincer(hoops, [600]), columns(needle, [-390, 390], 5, 0.4)],
    [hold(hoops, abreast(2, 420)), hold(lamp, [[0, 0]]), mixed(fork, 3, twins(spark, 'climb_1001', 6, 430))],
    rockets(rocket, [-330, 0, 330], 1),
    [squadron(lamp, hoops, fork), pincer(hoops, [600]), mixed(needle, 2, raid(spark, 8, 'side_1001', 0.28))],
    supply(399997),
    [hold(lamp, abreast(2, 660)), hold(hoops, [[0, 0]]), mixed(needle, 3, twins(spark, 'braid_1001', 7, 0))],
  ],
  // Full beam.
  79: [
    [hold(lamp, abreast(2, 460)), mixed(fork, 3, rain(spark, 12, 0.2, 'wave_1001'))],
    [hold(hoops, abreast(2, 420)), mixed(needle, 3, vee(spark, 9))],
    supply(399999),
    [squadron(hoops, whirl, spark), snake(spark, 'turn_1001', 8, 'left', 380, 0.27)],
    [mixed(needle, 2, carousel(whirl, spark, 9)), pincer(hoops, [600])],
    [hold(lamp, abreast(2, 420)), pincer(hoops), mixed(fork, 3, lanes(spark, 6, 2))],
    supply(399997),
    [hold(hoops, arrow(3)), hold(lamp, [[0, 130]]), mixed(needle, 2, twins(spark, 'climb_1001', 7, 430))],
  ],
  // The crab returns, and its squadrons with it.
  80: [
    [squadron(lamp, hoops, spark), twins(spark, 'turn_1002', 4, 420)],
    [hold(hoops, abreast(2, 420)), rain(spark, 16, 0.16)],
    supply(399999),
    [squadron(hoops, hoops, spark), snake(spark, 'slope_1001', 8, 'left', 400)],
    [hold(lamp, abreast(2, 460)), mixed(needle, 3, raid(spark, 10, 'side_1001', 0.26))],
    supply(399997),
    escorted(boss(9021001), () => mixed(fork, 4, twins(spark, 'climb_1001', 7, 430, 0.28))),
  ],
});
