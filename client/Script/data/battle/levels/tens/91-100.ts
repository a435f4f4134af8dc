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
  supply,
  together,
  twins,
  vee,
} from '../figures';
import {
  bee,
  charge,
  crown,
  diver,
  herald,
  kite,
  lamp,
  lancer,
  layer,
  moth,
  needle,
  pinkRocket,
  trident,
  wasp,
  wisp,
} from '../fleet';
import type { Wave } from '../pace';

/** Levels 91 to 100: the last stronghold. Everything seen so far, together. */
export const crowns = (): Record<number, Wave[]> => ({
  // The outer guard.
  91: [
    [hold(lancer, arrow(3)), snake(wisp, 'bow_1001', 11, 'left', 250, 0.27)],
    [squadron(crown, herald, wisp), twins(wasp, 'turn_1002', 3, 420)],
    supply(399999),
    [hold(herald, abreast(2, 420)), mixed(trident, 3, vee(wisp, 9))],
    [carousel(crown, wisp, 10), twins(wasp, 'climb_1001', 3, 430)],
    supply(399997),
    [hold(herald, abreast(2, 420)), lanes(wisp, 6, 2)],
    [squadron(crown, herald, wasp), twins(wisp, 'climb_1001', 6, 430)],
  ],
  // Lancers in front, rockets behind.
  92: [
    [hold(herald, abreast(2, 420)), snake(wasp, 'slope_1001', 8, 'left', 400)],
    [hold(lancer, [[0, 0]]), rain(wisp, 16, 0.16), twins(trident, 'climb_1001', 3, 430)],
    rockets(pinkRocket, [-270, 270, 0], 1),
    supply(399997),
    [squadron(crown, lancer, wasp), raid(wisp, 8, 'side_1001', 0.28)],
    [vee(lancer, 3, 0, 130), mixed(wasp, 3, twins(wisp, 'turn_1002', 6, 420))],
    rockets(pinkRocket, [-300, 300, -150, 150], 0.8),
    supply(399999),
    [hold(lancer, abreast(2, 420)), mixed(wisp, 2, twins(needle, 'braid_1001', 7, 0))],
  ],
  // The gatekeeper.
  93: [
    [hold(lancer, arrow(3)), mixed(needle, 3, snake(wisp, 'bow_1001', 9, 'left', 250, 0.27))],
    [hold(herald, abreast(2, 420)), mixed(wasp, 3, vee(wisp, 9))],
    supply(399999),
    [squadron(crown, herald, wisp), twins(wisp, 'climb_1001', 5, 430)],
    supply(399997),
    together(
      heralded(champion(4101001, 'boss_4103_1'), () => mixed(needle, 2, twins(wisp, 'turn_1002', 5, 420))),
      later(20, supply(399997, 300)),
    ),
  ],
  // Lamps and mines.
  94: [
    [hold(lamp, [[0, 0]]), pincer(lancer, [600]), mixed(wasp, 4, rain(wisp, 14, 0.18))],
    [hold(layer, [[0, 0]]), mixed(wasp, 2, snake(wisp, 'turn_1001', 9, 'left', 350, 0.27))],
    supply(399999),
    [squadron(crown, herald, wisp), twins(wasp, 'turn_1002', 3, 420)],
    [hold(herald, abreast(2, 420)), mixed(trident, 3, lanes(wisp, 6, 2))],
    supply(399997),
    [carousel(layer, wisp, 10), pincer(lancer, [600])],
    [hold(lamp, abreast(2, 460)), mixed(wasp, 3, vee(wisp, 9)), later(2, columns(charge, [0], 1))],
  ],
  // The crown.
  95: [
    [hold(herald, abreast(2, 420)), vee(wisp, 7)],
    [hold(lancer, abreast(2, 300)), raid(wisp, 12, 'side_1001', 0.22)],
    supply(399999),
    [carousel(crown, needle, 9), twins(wisp, 'climb_1001', 4, 430)],
    supply(399997),
    together(
      escorted(boss(4111001, 'boss_4103_1'), () => twins(wisp, 'climb_1001', 5, 430)),
      hunters(),
    ),
  ],
  // The last holiday: old acquaintances fly past.
  96: [
    [mixed(wasp, 3, twins(diver, 'braid_1001', 12, 0, 0.25)), hold(herald, abreast(2, 420))],
    [mixed(trident, 3, lanes(kite, 9, 3, 0.27)), hold(lancer, abreast(2, 520))],
    supply(399998),
    [carousel(crown, moth, 11), twins(bee, 'climb_1001', 7, 430, 0.28)],
    [mixed(trident, 3, rain(diver, 24, 0.12)), hold(crown, [[0, 60]])],
    [mixed(wasp, 3, snake(kite, 'bow_1001', 15, 'left', 250, 0.27)), hold(lancer, [[220, 0]])],
    supply(399999),
    [
      columns(moth, [-390, -195, 0, 195, 390], 4, 0.4),
      pincer(lancer, [620, 400]),
      later(1.6, columns(charge, [-95], 1)),
    ],
    [mixed(wasp, 3, twins(bee, 'braid_1001', 13, 0, 0.24)), hold(crown, [[0, 60]])],
  ],
  // The inner guard.
  97: [
    [hold(crown, [[0, 0]]), mixed(wasp, 2, snake(wisp, 'turn_1001', 9, 'left', 350, 0.27))],
    [hold(herald, [[0, 0]]), mixed(needle, 3, vee(wisp, 9))],
    supply(399999),
    [squadron(crown, lancer, wisp), twins(wisp, 'climb_1001', 4, 430)],
    supply(399997),
    together(
      heralded(champion(4091001, 'boss_4103_1'), () => twins(wisp, 'turn_1002', 4, 420)),
      hunters(),
      later(12, supply(399997, 300)),
      later(24, supply(399997, -300)),
      later(36, supply(399997, 300)),
    ),
  ],
  // Three fortresses, one behind the other.
  98: [
    [convoy(crown, 'march_2001', 2, 'left', 0, 2.2), mixed(trident, 4, columns(wisp, [-360, 360], 7, 0.3))],
    [hold(herald, abreast(2, 420)), twins(wasp, 'turn_1002', 4, 420)],
    supply(399999),
    [
      convoy(crown, 'march_2001', 2, 'left', 180, 2),
      mixed(wasp, 3, snake(wisp, 'bow_1001', 9, 'left', 300, 0.27)),
    ],
    [hold(lancer, [[0, 0]]), mixed(needle, 3, twins(wisp, 'climb_1001', 7, 430, 0.28))],
    rockets(pinkRocket, [-330, -110, 110, 330], 1.1),
    supply(399997),
    [
      convoy(crown, 'march_2001', 2, 'left', 0, 1.8),
      mixed(trident, 3, columns(wisp, [-390, -200, 200, 390], 3, 0.5)),
    ],
  ],
  // The throne room.
  99: [
    [squadron(crown, lancer, wasp), raid(wisp, 8, 'side_1001', 0.28)],
    [hold(herald, abreast(2, 420)), mixed(needle, 3, snake(wisp, 'slope_1001', 9, 'left', 400, 0.27))],
    supply(399999),
    [carousel(crown, trident, 9), pincer(lancer, [600])],
    [hold(layer, [[0, 0]]), mixed(wasp, 2, lanes(wisp, 6, 2)), twins(wisp, 'climb_1001', 4, 430)],
    rockets(pinkRocket, [-300, 300], 1.1),
    [squadron(crown, herald, wasp), mixed(trident, 3, twins(wisp, 'turn_1002', 5, 420))],
    supply(399997),
    [
      hold(crown, abreast(2, 460)),
      hold(lancer, [[0, 60]]),
      mixed(needle, 4, twins(wisp, 'braid_1001', 7, 0)),
    ],
  ],
  // The dreadnought, to the end of the line.
  100: [
    [squadron(herald, lancer, wisp), hold(herald, abreast(2, 560)), twins(wasp, 'turn_1002', 3, 420)],
    supply(399999, -150),
    supply(399997, 150),
    together(
      heralded(boss(9071001), () => twins(wisp, 'climb_1001', 7, 430, 0.28)),
      later(25, supply(399997, 300)),
      later(50, supply(399999, -300)),
      later(75, supply(399997, 300)),
      later(110, supply(399997, -300)),
      later(130, supply(399997, 300)),
    ),
  ],
});
