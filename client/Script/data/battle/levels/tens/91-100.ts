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
import type { Wave } from '../pace';

/** The best of all light planes. */
const [guardsman, needle, seed, fork] = [1071001, 1024001, 3101001, 3062001];
/** From the lands before. */
const [diver, kite, dart, moth] = [1002001, 1011001, 1021001, 1041001];
const charge = 3111001;
const rocket = 1062001;
const [lancer, herald, crown] = [3191001, 3201001, 3211001];
const [lamp, layer] = [3161001, 3181001];

/** Levels 91 to 100: the last stronghold. Everything seen so far, together. */
export const crowns = (): Record<number, Wave[]> => ({
  // The outer guard.
  91: [
    [hold(lancer, arrow(3)), snake(guardsman, 'bow_1001', 11, 'left', 250, 0.27)],
    [squadron(crown, herald, guardsman), twins(seed, 'turn_1002', 3, 420)],
    supply(399999),
    [hold(herald, abreast(2, 420)), mixed(fork, 3, vee(guardsman, 9))],
    [carousel(crown, guardsman, 10), twins(seed, 'climb_1001', 3, 430)],
    supply(399997),
    [hold(herald, abreast(2, 420)), lanes(guardsman, 6, 2)],
    [squadron(crown, herald, seed), twins(guardsman, 'climb_1001', 6, 430)],
  ],
  // Lancers in front, rockets behind.
  92: [
    [hold(herald, abreast(2, 420)), snake(seed, 'slope_1001', 8, 'left', 400)],
    [hold(lancer, [[0, 0]]), rain(guardsman, 16, 0.16), twins(fork, 'climb_1001', 3, 430)],
    rockets(rocket, [-270, 270, 0], 1),
    supply(399997),
    [squadron(crown, lancer, seed), raid(guardsman, 8, 'side_1001', 0.28)],
    [vee(lancer, 3, 0, 130), mixed(seed, 3, twins(guardsman, 'turn_1002', 6, 420))],
    rockets(rocket, [-300, 300, -150, 150], 0.8),
    supply(399999),
    [hold(lancer, abreast(2, 420)), mixed(guardsman, 2, twins(needle, 'braid_1001', 7, 0))],
  ],
  // The gatekeeper.
  93: [
    [hold(lancer, arrow(3)), mixed(needle, 3, snake(guardsman, 'bow_1001', 9, 'left', 250, 0.27))],
    [hold(herald, abreast(2, 420)), mixed(seed, 3, vee(guardsman, 9))],
    supply(399999),
    [squadron(crown, herald, guardsman), twins(guardsman, 'climb_1001', 5, 430)],
    supply(399997),
    together(
      heralded(champion(4101001, 'boss_4103_1'), () =>
        mixed(needle, 2, twins(guardsman, 'turn_1002', 5, 420)),
      ),
      later(20, supply(399997, 300)),
    ),
  ],
  // Lamps and mines.
  94: [
    [hold(lamp, [[0, 0]]), pincer(lancer, [600]), mixed(seed, 4, rain(guardsman, 14, 0.18))],
    [hold(layer, [[0, 0]]), mixed(seed, 2, snake(guardsman, 'turn_1001', 9, 'left', 350, 0.27))],
    supply(399999),
    [squadron(crown, herald, guardsman), twins(seed, 'turn_1002', 3, 420)],
    [hold(herald, abreast(2, 420)), mixed(fork, 3, lanes(guardsman, 6, 2))],
    supply(399997),
    [carousel(layer, guardsman, 10), pincer(lancer, [600])],
    [hold(lamp, abreast(2, 460)), mixed(seed, 3, vee(guardsman, 9)), later(2, columns(charge, [0], 1))],
  ],
  // The crown.
  95: [
    [hold(herald, abreast(2, 420)), vee(guardsman, 7)],
    [hold(lancer, abreast(2, 300)), raid(guardsman, 12, 'side_1001', 0.22)],
    supply(399999),
    [carousel(crown, needle, 9), twins(guardsman, 'climb_1001', 4, 430)],
    supply(399997),
    together(
      escorted(boss(4111001, 'boss_4103_1'), () => twins(guardsman, 'climb_1001', 5, 430)),
      hunters(),
    ),
  ],
  // The last holiday: old acquaintances fly past.
  96: [
    [mixed(seed, 3, twins(diver, 'braid_1001', 12, 0, 0.25)), hold(herald, abreast(2, 420))],
    [mixed(fork, 3, lanes(kite, 9, 3, 0.27)), hold(lancer, abreast(2, 520))],
    supply(399998),
    [carousel(crown, moth, 11), twins(dart, 'climb_1001', 7, 430, 0.28)],
    [mixed(fork, 3, rain(diver, 24, 0.12)), hold(crown, [[0, 60]])],
    [mixed(seed, 3, snake(kite, 'bow_1001', 15, 'left', 250, 0.27)), hold(lancer, [[220, 0]])],
    supply(399999),
    [
      columns(moth, [-390, -195, 0, 195, 390], 4, 0.4),
      pincer(lancer, [620, 400]),
      later(1.6, columns(charge, [-95], 1)),
    ],
    [mixed(seed, 3, twins(dart, 'braid_1001', 13, 0, 0.24)), hold(crown, [[0, 60]])],
  ],
  // The inner guard.
  97: [
    [hold(crown, [[0, 0]]), mixed(seed, 2, snake(guardsman, 'turn_1001', 9, 'left', 350, 0.27))],
    [hold(herald, [[0, 0]]), mixed(needle, 3, vee(guardsman, 9))],
    supply(399999),
    [squadron(crown, lancer, guardsman), twins(guardsman, 'climb_1001', 4, 430)],
    supply(399997),
    together(
      heralded(champion(4091001, 'boss_4103_1'), () => twins(guardsman, 'turn_1002', 4, 420)),
      hunters(),
      later(12, supply(399997, 300)),
      later(24, supply(399997, -300)),
      later(36, supply(399997, 300)),
    ),
  ],
  // Three fortresses, one behind the other.
  98: [
    [convoy(crown, 'march_2001', 2, 'left', 0, 2.2), mixed(fork, 4, columns(guardsman, [-360, 360], 7, 0.3))],
    [hold(herald, abreast(2, 420)), twins(seed, 'turn_1002', 4, 420)],
    supply(399999),
    [
      convoy(crown, 'march_2001', 2, 'left', 180, 2),
      mixed(seed, 3, snake(guardsman, 'bow_1001', 9, 'left', 300, 0.27)),
    ],
    [hold(lancer, [[0, 0]]), mixed(needle, 3, twins(guardsman, 'climb_1001', 7, 430, 0.28))],
    rockets(rocket, [-330, -110, 110, 330], 1.1),
    supply(399997),
    [
      convoy(crown, 'march_2001', 2, 'left', 0, 1.8),
      mixed(fork, 3, columns(guardsman, [-390, -200, 200, 390], 3, 0.5)),
    ],
  ],
  // The throne room.
  99: [
    [squadron(crown, lancer, seed), raid(guardsman, 8, 'side_1001', 0.28)],
    [hold(herald, abreast(2, 420)), mixed(needle, 3, snake(guardsman, 'slope_1001', 9, 'left', 400, 0.27))],
    supply(399999),
    [carousel(crown, fork, 9), pincer(lancer, [600])],
    [hold(layer, [[0, 0]]), mixed(seed, 2, lanes(guardsman, 6, 2)), twins(guardsman, 'climb_1001', 4, 430)],
    rockets(rocket, [-300, 300], 1.1),
    [squadron(crown, herald, seed), mixed(fork, 3, twins(guardsman, 'turn_1002', 5, 420))],
    supply(399997),
    [
      hold(crown, abreast(2, 460)),
      hold(lancer, [[0, 60]]),
      mixed(needle, 4, twins(guardsman, 'braid_1001', 7, 0)),
    ],
  ],
  // The dreadnought, to the end of the line.
  100: [
    [squadron(herald, lancer, guardsman), hold(herald, abreast(2, 560)), twins(seed, 'turn_1002', 3, 420)],
    supply(399999, -150),
    supply(399997, 150),
    together(
      heralded(boss(9071001), () => twins(guardsman, 'climb_1001', 7, 430, 0.28)),
      later(25, supply(399997, 300)),
      later(50, supply(399999, -300)),
      later(75, supply(399997, 300)),
      later(110, supply(399997, -300)),
      later(130, supply(399997, 300)),
    ),
  ],
});
