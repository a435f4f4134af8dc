import {
  abreast,
  arrow,
  boss,
  carousel,
  champion,
  columns,
  convoy,
  escorted,
  hold,
  lanes,
  later,
  mixed,
  pincer,
  rain,
  snake,
  squadron,
  stairs,
  supply,
  together,
  twins,
  vee,
  wall,
} from '../figures';
import { fork, moon, moth, sniper, spinner, violetBomb, wheel } from '../fleet';
import type { Wave } from '../pace';

/** Levels 31 to 40: rings. Find the gap and go through it. */
export const rings = (): Record<number, Wave[]> => ({
  // One ring at a time.
  31: [
    [hold(wheel, abreast(2, 380)), pincer(sniper), mixed(fork, 3, snake(moth, 'bow_1001', 7, 'left', 250))],
    [hold(sniper, arrow(5)), mixed(fork, 2, twins(moth, 'turn_1002', 4, 400))],
    supply(399999),
    [hold(spinner, [[-200, 0]]), vee(sniper, 3, 150, 170), stairs(fork, 7, 'right', 0.25)],
    [hold(spinner, abreast(2, 420)), mixed(fork, 2, lanes(moth, 6, 2)), pincer(sniper, [600, 380])],
    [vee(sniper, 5, 0, 170), twins(moon, 'climb_1001', 4, 430)],
    supply(399997),
    [mixed(moon, 3, carousel(spinner, moth, 9)), pincer(sniper, [600, 380])],
    [hold(sniper, abreast(4, 220)), twins(fork, 'braid_1001', 5, 0)],
    [hold(wheel, abreast(2, 380)), hold(sniper, abreast(2, 160)), mixed(moon, 3, rain(moth, 10, 0.2))],
  ],
  // Moons roll down between the formations.
  32: [
    [columns(moon, [-300, -100, 100, 300], 3, 0.6), hold(sniper, abreast(2, 560))],
    [hold(sniper, arrow(5)), snake(moon, 'bow_1001', 6, 'left', 250)],
    supply(399997),
    [hold(spinner, [[0, 0]]), wall(moon, 2), later(1, wall(moon, 5))],
    [pincer(sniper, [560, 340]), vee(moon, 7)],
    [squadron(wheel, sniper, moth), twins(moth, 'turn_1002', 4, 420)],
    supply(399999),
    [hold(sniper, abreast(4, 220)), mixed(moon, 2, stairs(moth, 9, 'left', 0.22))],
    [hold(wheel, abreast(2, 400)), twins(moth, 'loop_1002', 6, 330)],
    [vee(sniper, 5, 0, 170), lanes(moth, 5, 2), columns(moon, [-400, 400], 3, 0.6)],
  ],
  // A heavy plane in a shower of moons.
  33: [
    [hold(sniper, arrow(5)), vee(moon, 5)],
    [hold(spinner, [[0, 0]]), pincer(sniper), twins(moth, 'climb_1001', 5, 430)],
    supply(399999),
    [vee(sniper, 5, 0, 130), snake(fork, 'loop_1002', 7, 'left', 350)],
    [hold(spinner, arrow(3)), rain(moth, 10, 0.22)],
    escorted(champion(4031001, 'boss_4102_1'), (side) =>
      together(pincer(side < 0 ? spinner : sniper, [200]), twins(moon, 'turn_1002', 5, 420)),
    ),
  ],
  // One bomb in each ring: wait until it is where it does most.
  34: [
    [mixed(violetBomb, 9, mixed(fork, 2, carousel(sniper, moth, 9))), pincer(sniper, [600])],
    [hold(sniper, arrow(5)), mixed(fork, 2, snake(moth, 'bow_1001', 6, 'left', 250))],
    supply(399999),
    [mixed(violetBomb, 9, carousel(spinner, fork, 9)), pincer(sniper, [600])],
    [
      vee(sniper, 5, 0, 130),
      later(1.5, columns(violetBomb, [0], 1)),
      mixed(fork, 2, twins(moth, 'turn_1002', 4, 430)),
    ],
    [hold(spinner, abreast(2, 420)), mixed(moon, 3, lanes(moth, 6, 2)), pincer(sniper, [600])],
    supply(399997),
    [mixed(violetBomb, 9, mixed(moon, 3, carousel(spinner, moth, 9))), pincer(sniper, [600, 360])],
    [hold(sniper, abreast(4, 220)), twins(fork, 'braid_1001', 6, 0)],
    [
      hold(spinner, abreast(2, 420)),
      hold(sniper, abreast(2, 160)),
      mixed(violetBomb, 12, rain(moth, 12, 0.18)),
    ],
  ],
  // Mines and needles.
  35: [
    [hold(spinner, [[0, 0]]), pincer(sniper), vee(fork, 7)],
    [hold(sniper, arrow(5)), twins(moon, 'turn_1002', 4, 400)],
    supply(399999),
    [carousel(spinner, moth, 9), pincer(sniper, [600])],
    [vee(sniper, 5, 0, 170), hold(spinner, [[0, 130]]), lanes(fork, 5, 2)],
    [hold(spinner, abreast(2, 400)), mixed(fork, 3, stairs(moth, 9, 'left', 0.2))],
    escorted(boss(4061001, 'boss_4104_1'), (side) =>
      together(pincer(side < 0 ? spinner : sniper, [200]), mixed(fork, 2, twins(moth, 'climb_1001', 6, 430))),
    ),
  ],
  // Moths by moonlight: great numbers, few shots.
  36: [
    [mixed(fork, 3, twins(moth, 'braid_1001', 10, 0, 0.28)), hold(wheel, abreast(2, 380))],
    [mixed(moon, 2, lanes(moth, 8, 3, 0.27)), hold(sniper, arrow(3))],
    supply(399998),
    [mixed(fork, 2, carousel(spinner, moth, 10)), twins(moth, 'climb_1001', 6, 430)],
    [
      columns(moon, [-390, -195, 0, 195, 390], 4, 0.4),
      pincer(sniper, [600, 380]),
      mixed(fork, 2, twins(moth, 'climb_1001', 5, 430)),
    ],
    [hold(spinner, abreast(2, 420)), pincer(sniper, [600]), mixed(fork, 2, twins(moth, 'loop_1002', 7, 330))],
    supply(399999),
    [mixed(moon, 3, twins(moth, 'climb_1001', 10, 430, 0.26)), hold(sniper, arrow(3))],
    [mixed(fork, 2, twins(moth, 'turn_1002', 9, 400, 0.28)), vee(sniper, 5, 0, 130)],
    [
      mixed(moon, 3, twins(moth, 'braid_1001', 12, 0, 0.25)),
      hold(spinner, [[0, 60]]),
      hold(sniper, abreast(2, 500)),
    ],
  ],
  // Spirals behind a wall.
  37: [
    [wall(fork, 2), later(0.8, hold(sniper, arrow(5)))],
    [hold(spinner, [[0, 0]]), mixed(moon, 3, wall(moth, 5)), later(1, wall(moth, 2)), pincer(sniper, [600])],
    supply(399999),
    [vee(sniper, 5, 0, 130), twins(fork, 'turn_1002', 5, 430)],
    [hold(spinner, abreast(2, 400)), wall(moon, 3), later(1, wall(moth, 4))],
    supply(399997),
    escorted(champion(3091001, 'boss_4104_1'), () =>
      together(
        pincer(sniper, [200]),
        columns(fork, [-415, 415], 4, 0.6),
        mixed(fork, 4, twins(moth, 'climb_1001', 4, 430)),
      ),
    ),
  ],
  // Wheels that cross the field.
  38: [
    [
      convoy(wheel, 'patrol_2001', 2, 'left', 0, 1.4),
      snake(moth, 'bow_1001', 7, 'left', 250),
      hold(sniper, [[0, 0]]),
    ],
    [convoy(sniper, 'patrol_2002', 4, 'left', 360, 0.8), twins(fork, 'braid_1001', 5, 0)],
    supply(399999),
    [squadron(spinner, sniper, moth), pincer(sniper, [600])],
    [convoy(spinner, 'patrol_2001', 1, 'right'), hold(sniper, arrow(3)), rain(moth, 9, 0.22, 'dive_1001')],
    [hold(wheel, abreast(2, 400)), lanes(moon, 4, 2)],
    supply(399997),
    [
      convoy(wheel, 'march_2001', 2, 'left', 220, 1.2),
      convoy(sniper, 'march_2001', 3, 'right', 220, 0.8),
      vee(fork, 7),
    ],
    [hold(sniper, arrow(5)), twins(moth, 'turn_1002', 6, 400)],
    [
      convoy(wheel, 'patrol_2001', 3, 'left', 0, 1.2),
      hold(sniper, arrow(3)),
      twins(moth, 'climb_1001', 5, 430),
    ],
  ],
  // Ring after ring.
  39: [
    [hold(wheel, abreast(2, 360)), hold(sniper, [[0, 90]]), vee(moth, 7)],
    [hold(spinner, abreast(2, 420)), snake(fork, 'bow_1001', 6, 'left', 250)],
    supply(399999),
    [squadron(wheel, spinner, moth), pincer(sniper, [600])],
    [hold(sniper, arrow(5)), twins(moon, 'turn_1002', 4, 400)],
    [carousel(wheel, fork, 8), pincer(sniper, [600])],
    supply(399997),
    [hold(wheel, abreast(2, 420)), hold(spinner, [[0, 0]]), lanes(moth, 6, 2)],
    [vee(sniper, 5, 0, 170), twins(fork, 'braid_1001', 5, 0)],
    [hold(wheel, arrow(3)), pincer(sniper, [600, 360]), rain(moth, 10, 0.2)],
  ],
  // The orb, and its light.
  40: [
    [hold(sniper, arrow(5)), snake(fork, 'bow_1001', 6, 'left', 250)],
    [hold(wheel, abreast(2, 400)), rain(moth, 12, 0.2)],
    supply(399999),
    [carousel(spinner, moon, 7), pincer(sniper, [600])],
    [vee(sniper, 5, 0, 170), mixed(moon, 2, twins(moth, 'climb_1001', 6, 430))],
    [hold(wheel, arrow(3)), lanes(fork, 5, 2)],
    supply(399997),
    together(
      escorted(
        boss(9041002),
        (side) =>
          together(
            pincer(side < 0 ? spinner : sniper, [200]),
            mixed(fork, 2, twins(moth, 'climb_1001', 5, 430)),
          ),
        49,
      ),
      later(20, supply(399997, 300)),
    ),
  ],
});
