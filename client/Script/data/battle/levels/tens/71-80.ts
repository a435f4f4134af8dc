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
import { fork, juggler, lamp, redRocket, thorn, whirl, wisp } from '../fleet';
import type { Wave } from '../pace';

/** Levels 71 to 80: beams. A thin line first, then the light: leave the line in time. */
export const light = (): Record<number, Wave[]> => ({
  // One lamp.
  71: [
    [hold(lamp, [[0, 0]]), snake(wisp, 'bow_1001', 10, 'left', 250, 0.27)],
    [hold(juggler, abreast(2, 420)), mixed(thorn, 3, vee(wisp, 9))],
    supply(399999),
    [carousel(lamp, wisp, 10), twins(thorn, 'turn_1002', 3, 420)],
    [hold(juggler, [[0, 0]]), mixed(fork, 3, stairs(wisp, 9, 'left', 0.2))],
    [hold(lamp, [[0, 0]]), columns(wisp, [-380, 380], 4, 0.35)],
    supply(399997),
    [hold(lamp, [[0, 0]]), twins(wisp, 'braid_1001', 9, 0, 0.28)],
  ],
  // Lamps that wander.
  72: [
    [convoy(lamp, 'patrol_2001', 1, 'left'), mixed(thorn, 3, rain(wisp, 14, 0.18, 'dive_1001'))],
    [hold(juggler, arrow(3)), snake(thorn, 'turn_1001', 9, 'left', 350, 0.27)],
    supply(399997),
    [squadron(juggler, juggler, wisp), mixed(thorn, 2, twins(wisp, 'turn_1002', 5, 420))],
    [convoy(lamp, 'patrol_2001', 1, 'right'), hold(juggler, [[0, -60]]), mixed(thorn, 2, lanes(wisp, 6, 2))],
    [
      convoy(lamp, 'patrol_2001', 1, 'right'),
      hold(juggler, arrow(3)),
      mixed(thorn, 2, twins(wisp, 'climb_1001', 6, 430)),
    ],
    supply(399999),
    [convoy(lamp, 'patrol_2001', 1, 'left'), vee(fork, 9)],
    [squadron(juggler, juggler, wisp), pincer(juggler, [600]), twins(wisp, 'climb_1001', 6, 430)],
  ],
  // A heavy plane in the spotlight.
  73: [
    [hold(lamp, abreast(2, 460)), snake(thorn, 'bow_1001', 8, 'left', 250)],
    [hold(juggler, abreast(2, 420)), rain(fork, 12, 0.2)],
    supply(399999),
    [squadron(lamp, juggler, wisp), twins(wisp, 'climb_1001', 4, 430)],
    supply(399997),
    escorted(champion(4071001, 'boss_4103_1'), (side) =>
      together(hold(lamp, [[330 * side, -40]]), mixed(thorn, 2, twins(wisp, 'turn_1002', 4, 420))),
    ),
  ],
  // A grid of light.
  74: [
    [hold(lamp, abreast(2, 460)), snake(wisp, 'turn_1001', 9, 'left', 350, 0.27)],
    [hold(juggler, [[0, 0]]), lanes(fork, 6, 2), twins(wisp, 'climb_1001', 4, 430)],
    supply(399999),
    [hold(lamp, abreast(2, 300)), vee(thorn, 9)],
    [hold(juggler, arrow(3)), mixed(thorn, 3, twins(wisp, 'loop_1002', 7, 330))],
    rockets(redRocket, [-300, 0, 300, 0], 1),
    supply(399997),
    [hold(lamp, abreast(3, 300)), rain(wisp, 14, 0.18)],
  ],
  // Seekers from the flanks.
  75: [
    [hold(lamp, [[0, 0]]), mixed(thorn, 3, stairs(wisp, 9, 'left', 0.2))],
    [pincer(juggler, [560]), vee(fork, 7)],
    supply(399999),
    [carousel(whirl, wisp, 10), twins(wisp, 'turn_1002', 4, 420)],
    [hold(lamp, abreast(2, 460)), mixed(thorn, 3, twins(wisp, 'climb_1001', 5, 430))],
    supply(399997),
    together(
      escorted(
        boss(4081001, 'boss_4101_1'),
        (side) => (side > 0 ? pincer(juggler, [200]) : twins(wisp, 'climb_1001', 6, 430)),
        40,
      ),
      hunters(),
    ),
  ],
  // Sparks at night.
  76: [
    [twins(wisp, 'braid_1001', 10, 0, 0.28), hold(juggler, [[0, 60]])],
    [mixed(fork, 3, lanes(wisp, 8, 3, 0.3)), hold(juggler, abreast(2, 520))],
    supply(399998),
    [carousel(juggler, wisp, 11), twins(wisp, 'climb_1001', 4, 430)],
    [mixed(thorn, 5, snake(wisp, 'bow_1001', 15, 'left', 250, 0.27)), hold(juggler, [[220, 0]])],
    [columns(wisp, [-390, -195, 0, 195, 390], 3, 0.4), pincer(juggler, [620])],
    supply(399999),
    [mixed(fork, 5, rain(wisp, 16, 0.18)), hold(lamp, [[0, 0]])],
    [twins(wisp, 'braid_1001', 9, 0, 0.28), hold(juggler, [[0, 60]])],
  ],
  // Light above, hoops below.
  77: [
    [hold(juggler, abreast(2, 420)), snake(thorn, 'turn_1001', 9, 'left', 350, 0.27)],
    [hold(lamp, [[0, 60]]), vee(fork, 9)],
    supply(399999),
    [squadron(juggler, juggler, wisp), twins(wisp, 'climb_1001', 5, 430)],
    supply(399997),
    together(
      heralded(champion(4031001, 'boss_4102_1'), () => twins(wisp, 'turn_1002', 4, 420)),
      hunters(),
      later(25, supply(399997, 300)),
    ),
  ],
  // Between the lines.
  78: [
    [hold(lamp, abreast(2, 660)), mixed(thorn, 3, columns(wisp, [-220, 0, 220], 5, 0.35))],
    [hold(whirl, abreast(2, 300)), snake(fork, 'bow_1001', 9, 'left', 250, 0.27)],
    supply(399999),
    [hold(lamp, [[0, 0]]), pincer(juggler, [600]), columns(thorn, [-390, 390], 5, 0.4)],
    [hold(juggler, abreast(2, 420)), hold(lamp, [[0, 0]]), mixed(fork, 3, twins(wisp, 'climb_1001', 6, 430))],
    rockets(redRocket, [-330, 0, 330], 1),
    [
      squadron(lamp, juggler, fork),
      pincer(juggler, [600]),
      mixed(thorn, 2, raid(wisp, 8, 'side_1001', 0.28)),
    ],
    supply(399997),
    [hold(lamp, abreast(2, 660)), hold(juggler, [[0, 0]]), mixed(thorn, 3, twins(wisp, 'braid_1001', 7, 0))],
  ],
  // Full beam.
  79: [
    [hold(lamp, abreast(2, 460)), mixed(fork, 3, rain(wisp, 12, 0.2, 'wave_1001'))],
    [hold(juggler, abreast(2, 420)), mixed(thorn, 3, vee(wisp, 9))],
    supply(399999),
    [squadron(juggler, whirl, wisp), snake(wisp, 'turn_1001', 8, 'left', 380, 0.27)],
    [mixed(thorn, 2, carousel(whirl, wisp, 9)), pincer(juggler, [600])],
    [hold(lamp, abreast(2, 420)), pincer(juggler), mixed(fork, 3, lanes(wisp, 6, 2))],
    supply(399997),
    [hold(juggler, arrow(3)), hold(lamp, [[0, 130]]), mixed(thorn, 2, twins(wisp, 'climb_1001', 7, 430))],
  ],
  // The crab returns, and its squadrons with it.
  80: [
    [squadron(lamp, juggler, wisp), twins(wisp, 'turn_1002', 4, 420)],
    [hold(juggler, abreast(2, 420)), rain(wisp, 16, 0.16)],
    supply(399999),
    [squadron(juggler, juggler, wisp), snake(wisp, 'slope_1001', 8, 'left', 400)],
    [hold(lamp, abreast(2, 460)), mixed(thorn, 3, raid(wisp, 10, 'side_1001', 0.26))],
    supply(399997),
    escorted(boss(9021001), () => mixed(fork, 4, twins(wisp, 'climb_1001', 7, 430, 0.28))),
  ],
});
