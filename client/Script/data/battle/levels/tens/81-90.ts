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
import { charge, ember, layer, moth, pinkRocket, sandyBomb, seeker, shard, shark, spinner } from '../fleet';
import type { Wave } from '../pace';

/** Levels 81 to 90: minefields. What hangs in the air stays there for a while. */
export const mines = (): Record<number, Wave[]> => ({
  // The first field.
  81: [
    [hold(layer, [[0, 0]]), snake(moth, 'turn_1001', 11, 'left', 350, 0.27)],
    [hold(shark, arrow(3)), mixed(shard, 3, vee(moth, 9))],
    supply(399999),
    [carousel(layer, moth, 10), mixed(shard, 2, twins(moth, 'turn_1002', 4, 420))],
    [vee(shark, 5, 0, 170), stairs(ember, 9, 'left', 0.2)],
    supply(399997),
    [hold(layer, [[0, 0]]), twins(moth, 'braid_1001', 9, 0, 0.28)],
    [hold(shark, abreast(2, 420)), hold(layer, [[0, 0]]), raid(moth, 12, 'side_1001', 0.22)],
  ],
  // Charges: one hit sweeps the screen.
  82: [
    [vee(shard, 9), hold(shark, arrow(3)), later(1.6, columns(charge, [0], 1))],
    [mixed(ember, 3, snake(moth, 'bow_1001', 12, 'left', 250, 0.27)), hold(layer, abreast(2, 400))],
    supply(399997),
    [carousel(shark, moth, 10), pincer(shark, [600, 400])],
    [hold(layer, abreast(2, 440)), mixed(shard, 3, lanes(ember, 7, 3))],
    [squadron(layer, layer, moth), twins(moth, 'climb_1001', 8, 430, 0.28)],
    supply(399999),
    [hold(shark, arrow(3)), pincer(layer, [600]), rain(shard, 12, 0.2)],
    [
      mixed(ember, 3, twins(moth, 'braid_1001', 11, 0, 0.26)),
      hold(shark, abreast(2, 560)),
      hold(layer, [[0, 0]]),
      later(2.4, columns(charge, [0], 1)),
    ],
  ],
  // Mines in the way of a heavy plane.
  83: [
    [hold(layer, abreast(2, 440)), snake(shard, 'bow_1001', 8, 'left', 250)],
    [hold(layer, abreast(2, 440)), hold(shark, [[0, 0]]), mixed(ember, 3, rain(moth, 14, 0.18))],
    [carousel(layer, moth, 10), pincer(shark, [600])],
    supply(399999),
    [squadron(layer, layer, ember), twins(moth, 'climb_1001', 5, 430)],
    supply(399997),
    escorted(champion(4081001, 'boss_4104_1'), (side) =>
      together(pincer(side < 0 ? layer : shark, [220]), mixed(shard, 2, twins(moth, 'turn_1002', 6, 420))),
    ),
  ],
  // Minelayers on the march.
  84: [
    [
      convoy(layer, 'march_2001', 2, 'left', 220, 1.5),
      vee(moth, 9),
      later(1, twins(shard, 'turn_1002', 3, 420)),
    ],
    [hold(shark, abreast(2, 420)), snake(moth, 'loop_1002', 10, 'left', 300, 0.27)],
    supply(399999),
    [convoy(layer, 'patrol_2001', 1, 'left'), rain(ember, 10, 0.22, 'dive_1001')],
    [squadron(layer, layer, shard), twins(moth, 'climb_1001', 5, 430)],
    [hold(shark, arrow(3)), mixed(shard, 2, lanes(moth, 7, 2))],
    supply(399997),
    [
      convoy(layer, 'march_2001', 2, 'left', 300, 1.4),
      convoy(shark, 'march_2001', 1, 'right', 220),
      twins(moth, 'braid_1001', 8, 0, 0.28),
    ],
  ],
  // Rings in pairs.
  85: [
    [hold(spinner, abreast(2, 420)), vee(shard, 9)],
    [carousel(layer, moth, 10), twins(ember, 'turn_1002', 3, 420)],
    supply(399999),
    [hold(shark, [[0, 0]]), raid(moth, 12, 'side_1001', 0.22)],
    [squadron(spinner, shark, moth), twins(moth, 'climb_1001', 5, 430)],
    together(
      heralded(boss(4101001, 'boss_4103_1'), () => mixed(shard, 2, twins(moth, 'climb_1001', 7, 430, 0.28))),
      hunters(),
    ),
  ],
  // Demolition.
  86: [
    [mixed(shard, 3, twins(moth, 'braid_1001', 12, 0, 0.25)), hold(shark, abreast(2, 420))],
    [mixed(ember, 3, mixed(sandyBomb, 9, lanes(moth, 9, 3, 0.27))), hold(shark, abreast(2, 520))],
    supply(399998),
    [
      mixed(sandyBomb, 11, carousel(shark, moth, 11)),
      pincer(shark, [600]),
      twins(moth, 'climb_1001', 7, 430, 0.28),
    ],
    [mixed(shard, 4, mixed(sandyBomb, 6, rain(moth, 24, 0.12))), hold(layer, abreast(2, 440))],
    [
      columns(moth, [-390, -195, 0, 195, 390], 4, 0.4),
      later(1.6, columns(charge, [-95], 1)),
      pincer(shark, [620]),
    ],
    supply(399999),
    [
      mixed(ember, 3, mixed(sandyBomb, 8, snake(moth, 'bow_1001', 15, 'left', 250, 0.27))),
      hold(shark, [[220, 0]]),
      hold(layer, [[-200, 0]]),
    ],
    [
      mixed(ember, 4, twins(moth, 'braid_1001', 13, 0, 0.24)),
      hold(shark, arrow(3, 260)),
      later(3, columns(charge, [0], 1)),
    ],
  ],
  // The narrow passage.
  87: [
    [hold(layer, abreast(2, 640)), columns(shard, [-160, 0, 160], 4, 0.4)],
    [hold(shark, [[0, 0]]), twins(moth, 'climb_1001', 7, 430, 0.28)],
    supply(399999),
    [hold(layer, abreast(2, 640)), vee(ember, 7), hold(shark, [[0, 40]])],
    supply(399997),
    together(
      escorted(champion(4061001, 'boss_4104_1'), (side) =>
        side < 0 ? pincer(shark, [220]) : mixed(shard, 3, twins(moth, 'turn_1002', 6, 420)),
      ),
      later(6, rockets(pinkRocket, [-390, 390, -390, 390], 3)),
    ),
  ],
  // Sharks circle.
  88: [
    [carousel(layer, moth, 10), pincer(shark, [600])],
    [hold(shark, [[0, 0]]), snake(ember, 'bow_1001', 8, 'left', 250, 0.27)],
    supply(399999),
    [convoy(shark, 'patrol_2001', 3, 'left', 0, 1.2), mixed(ember, 3, twins(moth, 'braid_1001', 8, 0, 0.28))],
    [squadron(layer, shark, shard), twins(moth, 'climb_1001', 4, 430)],
    [carousel(shark, moth, 9), twins(seeker, 'turn_1002', 2, 420, 0.6)],
    supply(399997),
    [convoy(shark, 'patrol_2002', 3, 'left', 360, 1.2), mixed(ember, 3, vee(moth, 9))],
    [carousel(shark, moth, 11), mixed(shard, 3, vee(moth, 7))],
  ],
  // Nothing is left out.
  89: [
    [squadron(layer, shark, shard), raid(moth, 9, 'side_1001', 0.26)],
    [hold(spinner, abreast(2, 420)), vee(moth, 9)],
    supply(399999),
    [hold(shark, arrow(3)), twins(moth, 'braid_1001', 8, 0, 0.28)],
    [carousel(layer, shard, 9), pincer(shark, [600])],
    rockets(pinkRocket, [0, -300, 300], 0.7),
    supply(399997),
    [hold(shark, abreast(2, 440)), hold(layer, [[0, 130]]), lanes(moth, 7, 2)],
    [squadron(spinner, shark, ember), twins(moth, 'climb_1001', 6, 430), later(2.5, columns(charge, [0], 1))],
  ],
  // The ark, wide awake.
  90: [
    [hold(shark, arrow(3)), snake(moth, 'turn_1001', 10, 'left', 350, 0.27)],
    [hold(layer, [[0, 0]]), vee(moth, 9)],
    supply(399999),
    [hold(layer, abreast(2, 440)), twins(moth, 'climb_1001', 5, 430)],
    supply(399997),
    escorted(boss(9051001), (side) =>
      side < 0 ? pincer(layer, [200]) : mixed(shard, 3, twins(moth, 'climb_1001', 7, 430, 0.28)),
    ),
  ],
});
