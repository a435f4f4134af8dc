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
  raid,
  rain,
  snake,
  split,
  squadron,
  stairs,
  supply,
  together,
  twins,
  vee,
  wall,
} from '../figures';
import { fanner, kite, marksman, petal, redBomb, sniper, warden } from '../fleet';
import type { Wave } from '../pace';

/** Levels 11 to 20: flying bombs. Shoot the right one, and the whole formation goes up. */
export const chain = (): Record<number, Wave[]> => ({
  // One bomb in the middle of each formation.
  11: [
    [
      hold(sniper, arrow(5)),
      later(0.9, columns(redBomb, [0], 1)),
      mixed(marksman, 3, twins(kite, 'turn_1002', 7, 400)),
    ],
    [vee(warden, 5, 0, 150), later(0.9, vee(redBomb, 1)), twins(kite, 'climb_1001', 7, 430)],
    [carousel(fanner, kite, 9), pincer(sniper), mixed(marksman, 3, vee(kite, 7, 150))],
    supply(399997),
    [
      hold(warden, abreast(5, 180)),
      later(1, columns(redBomb, [-180, 180], 1)),
      mixed(petal, 3, twins(kite, 'bow_1002', 7, 330)),
    ],
    [hold(fanner, arrow(3)), mixed(petal, 3, twins(kite, 'braid_1001', 9, 0)), pincer(sniper)],
    supply(399999),
    [
      hold(sniper, abreast(4, 220)),
      later(1, columns(redBomb, [-110, 110], 1)),
      mixed(marksman, 4, lanes(kite, 8)),
    ],
    [
      hold(fanner, arrow(5)),
      mixed(petal, 3, rain(kite, 12, 0.2)),
      later(1, columns(redBomb, [0], 1)),
      twins(kite, 'climb_1001', 5, 430),
    ],
  ],
  // Squadrons: a leader, its wings and its vanguard fly as one.
  12: [
    [squadron(fanner, warden, kite)],
    [hold(sniper, abreast(2, 420)), mixed(petal, 3, snake(kite, 'slope_1001', 6, 'left', 400))],
    [squadron(warden, sniper, kite), mixed(marksman, 2, twins(kite, 'climb_1001', 4, 430))],
    supply(399999),
    [hold(warden, arrow(3)), mixed(marksman, 2, twins(kite, 'loop_1002', 4, 330))],
    [carousel(fanner, kite, 8), mixed(marksman, 2, vee(kite, 5, 180))],
    [squadron(warden, warden, petal)],
    supply(399997),
    [hold(warden, arrow(5)), twins(petal, 'turn_1002', 4, 430)],
    [hold(fanner, abreast(2, 420)), mixed(marksman, 3, lanes(kite, 5))],
    supply(399997),
    [squadron(warden, warden, kite), twins(kite, 'turn_1002', 3, 420)],
    [squadron(fanner, warden, kite), twins(kite, 'climb_1001', 5, 430)],
  ],
  // A heavy plane bars the way.
  13: [
    [hold(sniper, arrow(5)), snake(kite, 'bow_1001', 6, 'left', 250)],
    [vee(warden, 5, 0, 160), twins(petal, 'turn_1002', 4, 430)],
    supply(399999),
    [hold(fanner, arrow(3)), lanes(kite, 5, 2)],
    [pincer(warden), vee(marksman, 7)],
    escorted(champion(3091001, 'boss_4101_1'), (side) =>
      together(
        pincer(warden, [200]),
        mixed(marksman, 3, snake(kite, 'turn_1002', 7, side < 0 ? 'left' : 'right', 420)),
      ),
    ),
  ],
  // Slow convoys, quick escorts.
  14: [
    [
      convoy(warden, 'march_2001', 2, 'left', 120, 1.2),
      convoy(warden, 'march_2001', 2, 'right', 120, 1.2),
      mixed(marksman, 3, columns(kite, [-390, 390], 5, 0.4)),
    ],
    [hold(sniper, arrow(3)), snake(petal, 'turn_1001', 7, 'left', 350)],
    supply(399997),
    [convoy(warden, 'patrol_2001', 3, 'left', 0, 0.9), mixed(marksman, 3, rain(kite, 9, 0.25, 'dive_1001'))],
    [convoy(warden, 'patrol_2002', 3, 'left', 360, 1), mixed(marksman, 2, twins(kite, 'bow_1002', 5, 330))],
    [
      hold(fanner, abreast(2, 420)),
      hold(sniper, [[0, 80]]),
      mixed(petal, 2, twins(kite, 'climb_1001', 5, 430)),
    ],
    supply(399999),
    [
      convoy(warden, 'march_2001', 2, 'left', 300, 1.2),
      convoy(warden, 'march_2001', 2, 'right', 300, 1.2),
      mixed(marksman, 3, vee(kite, 7)),
    ],
    [hold(sniper, arrow(3)), mixed(marksman, 3, snake(kite, 'loop_1002', 7, 'left', 300))],
    [convoy(fanner, 'patrol_2001', 2, 'right', 0, 0.9), lanes(marksman, 4, 2)],
    [hold(warden, arrow(5)), columns(redBomb, [-260, 260], 1), later(1.4, wall(kite, 4))],
    [
      convoy(warden, 'march_2001', 3, 'left', 200, 1),
      convoy(warden, 'march_2001', 3, 'right', 200, 1),
      mixed(petal, 2, twins(kite, 'turn_1002', 5, 420)),
    ],
  ],
  // The wheel: rings with a gap that walks.
  15: [
    [hold(warden, arrow(3)), twins(kite, 'turn_1002', 4, 400)],
    [vee(sniper, 5, 0, 170), snake(petal, 'slope_1001', 5, 'left', 400)],
    supply(399999),
    [squadron(fanner, warden, kite), pincer(sniper)],
    [pincer(warden, [560]), rain(marksman, 7, 0.3)],
    [hold(fanner, abreast(3, 250)), vee(petal, 7)],
    escorted(boss(4021001, 'boss_4103_1'), () =>
      together(pincer(warden, [200]), mixed(petal, 6, twins(kite, 'climb_1001', 5, 430))),
    ),
  ],
  // Fireworks: one bomb in the heart of each formation.
  16: [
    [vee(warden, 7, 0, 130), later(1.2, columns(redBomb, [0], 1))],
    [
      mixed(marksman, 3, rain(kite, 10, 0.2)),
      hold(warden, abreast(4, 220)),
      later(1.6, columns(redBomb, [110], 1)),
    ],
    [hold(warden, arrow(5)), mixed(marksman, 2, snake(kite, 'bow_1001', 6, 'left', 250))],
    supply(399998),
    [
      stairs(warden, 6, 'left', 0.35),
      later(1.8, columns(redBomb, [-230], 1)),
      snake(kite, 'loop_1002', 5, 'right', 300),
    ],
    [carousel(fanner, kite, 9), pincer(sniper, [620])],
    [hold(sniper, arrow(5)), later(1.5, columns(redBomb, [90], 1)), lanes(kite, 5, 2)],
    supply(399999),
    [hold(warden, abreast(5, 180)), twins(kite, 'climb_1001', 5, 430)],
    [columns(warden, [-330, -110, 110, 330], 2, 0.6), later(1.5, columns(redBomb, [0], 1))],
    supply(399999, 200),
    [carousel(warden, kite, 9), twins(kite, 'climb_1001', 5, 430)],
    [hold(warden, arrow(5)), pincer(sniper, [520]), later(2, columns(redBomb, [-90, 90], 1))],
  ],
  // Two spirals from one plane.
  17: [
    [hold(sniper, abreast(4, 220)), pincer(warden, [380]), snake(marksman, 'bow_1001', 5, 'left', 250)],
    [stairs(warden, 6, 'left', 0.35), hold(fanner, [[0, 0]]), twins(petal, 'climb_1001', 4, 430)],
    supply(399997),
    [hold(fanner, arrow(3)), pincer(sniper), vee(marksman, 7)],
    [vee(warden, 7, 0, 130), lanes(marksman, 4, 2)],
    [carousel(fanner, kite, 8), pincer(warden)],
    [squadron(fanner, warden, marksman), twins(petal, 'turn_1002', 4, 420)],
    supply(399999),
    escorted(champion(4011001, 'boss_4104_1'), () =>
      together(twins(marksman, 'turn_1002', 4, 420), pincer(warden, [200])),
    ),
  ],
  // Snipers in the second row.
  18: [
    [hold(sniper, abreast(4, 210)), columns(warden, [-210, 210], 2, 0.5)],
    [hold(sniper, arrow(3)), snake(petal, 'turn_1001', 8, 'left', 350)],
    [pincer(sniper), mixed(marksman, 2, vee(kite, 7))],
    supply(399999),
    [
      hold(sniper, abreast(3, 280)),
      columns(warden, [-140, 140], 2, 0.5),
      mixed(marksman, 4, twins(kite, 'loop_1002', 4, 330)),
    ],
    [vee(sniper, 3, 0, 170), lanes(petal, 5, 2)],
    [squadron(fanner, sniper, marksman), pincer(sniper)],
    supply(399997),
    [hold(sniper, abreast(4, 210)), mixed(petal, 2, twins(kite, 'braid_1001', 6, 0))],
    [pincer(sniper, [560, 340]), hold(fanner, [[0, 0]]), stairs(petal, 8, 'right', 0.22)],
    [hold(sniper, arrow(3)), columns(redBomb, [0], 1), mixed(marksman, 2, twins(kite, 'climb_1001', 4, 430))],
    [hold(sniper, abreast(5, 180)), later(1.3, columns(warden, [-270, -90, 90, 270], 1))],
  ],
  // The strongest squadrons of the canyon.
  19: [
    [squadron(fanner, warden, petal), pincer(sniper)],
    [hold(fanner, arrow(3)), split(marksman, 'bow_1001', 5)],
    [squadron(fanner, warden, kite), lanes(petal, 4, 2)],
    supply(399999),
    [hold(fanner, arrow(3)), mixed(marksman, 2, snake(kite, 'slope_1001', 7, 'left', 400))],
    [convoy(warden, 'patrol_2001', 4, 'left', 0, 0.7), mixed(marksman, 3, rain(kite, 10, 0.22, 'dive_1001'))],
    [pincer(fanner), hold(warden, [[0, 0]]), mixed(marksman, 2, twins(kite, 'turn_1002', 5, 400))],
    supply(399997),
    [squadron(fanner, warden, marksman), twins(kite, 'climb_1001', 5, 430)],
    [hold(warden, arrow(5)), pincer(sniper), lanes(petal, 5)],
    [vee(warden, 5, 0, 170), columns(redBomb, [-255, 255], 1)],
    [squadron(fanner, warden, kite), pincer(warden), twins(kite, 'climb_1001', 4, 430)],
  ],
  // The battleship: turrets first, the big guns last.
  20: [
    [hold(warden, arrow(3)), snake(petal, 'bow_1001', 6, 'left', 250)],
    [squadron(fanner, sniper, kite), pincer(warden)],
    supply(399999),
    [vee(sniper, 5, 0, 170), mixed(redBomb, 4, rain(kite, 10, 0.22))],
    [hold(fanner, arrow(3)), twins(marksman, 'climb_1001', 4, 430)],
    supply(399997),
    together(
      escorted(boss(9011002), () => together(pincer(warden, [200]), twins(kite, 'climb_1001', 4, 430))),
      later(20, supply(399997, 300)),
      later(40, supply(399997, -300)),
      // Files that answer its broadsides; then unarmed ones, with energy for whoever still fights the bare hull.
      later(27, mixed(marksman, 5, twins(kite, 'turn_1002', 5, 420))),
      later(33, mixed(petal, 4, raid(kite, 8, 'side_1001', 0.3))),
      later(50, twins(kite, 'turn_1002', 4, 420)),
      later(57, twins(kite, 'climb_1001', 5, 430)),
    ),
  ],
});
