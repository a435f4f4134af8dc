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
  lanes,
  later,
  mixed,
  pincer,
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
import { bee, ember, flanker, needle, redRocket, shuttle, turret, warden } from '../fleet';
import type { Wave } from '../pace';

/** Levels 21 to 30: rockets. A mark at the top shows the lane: leave it. */
export const rocketeers = (): Record<number, Wave[]> => ({
  // The first rockets come alone.
  21: [
    [hold(warden, arrow(5)), snake(bee, 'bow_1001', 7, 'left', 250)],
    [hold(turret, arrow(3)), lanes(bee, 5, 2)],
    rockets(redRocket, [0]),
    [hold(warden, abreast(3, 260)), mixed(shuttle, 3, vee(bee, 7))],
    [vee(turret, 5, 0, 130), twins(bee, 'turn_1002', 4, 430)],
    rockets(redRocket, [-250, 250], 1),
    supply(399999),
    [carousel(warden, bee, 8), pincer(turret)],
    [hold(warden, abreast(2, 420)), stairs(ember, 7, 'right', 0.25)],
    rockets(redRocket, [-150, 150, 0], 0.8),
    [hold(flanker, abreast(2, 420)), mixed(shuttle, 3, lanes(bee, 4, 2))],
    [hold(warden, arrow(3)), twins(bee, 'climb_1001', 4, 430)],
  ],
  // Needles from above, embers from the sides.
  22: [
    [hold(turret, arrow(3)), mixed(needle, 3, snake(bee, 'bow_1001', 8, 'left', 250))],
    [pincer(warden), mixed(needle, 3, vee(bee, 7))],
    supply(399997),
    [hold(flanker, abreast(2, 420)), mixed(ember, 3, twins(bee, 'braid_1001', 5, 0))],
    [vee(warden, 5, 0, 170), mixed(needle, 2, twins(bee, 'climb_1001', 4, 430))],
    rockets(redRocket, [-300, 0, 300], 0.8),
    [mixed(ember, 3, carousel(flanker, bee, 8))],
    supply(399999),
    [hold(turret, arrow(3)), mixed(shuttle, 3, twins(bee, 'turn_1002', 5, 400))],
    [hold(warden, arrow(5)), pincer(flanker, [600]), mixed(ember, 2, lanes(bee, 6, 2))],
  ],
  // Rockets cover a heavy plane.
  23: [
    [hold(warden, arrow(3)), stairs(bee, 9, 'left', 0.2)],
    rockets(redRocket, [-200, 200], 0.8),
    [pincer(turret, [560, 340]), hold(flanker, [[0, 0]]), snake(needle, 'bow_1001', 6, 'left', 250)],
    supply(399999),
    [hold(flanker, abreast(3, 260)), twins(ember, 'turn_1002', 4, 400)],
    [carousel(flanker, needle, 7), pincer(turret)],
    together(
      escorted(champion(3081001, 'boss_4104_1'), () =>
        together(pincer(turret, [200]), mixed(ember, 2, twins(bee, 'climb_1001', 5, 430))),
      ),
      later(6, rockets(redRocket, [-330, 330, -330, 330], 3)),
    ),
  ],
  // Turrets roll moons into the field, row by row.
  24: [
    [hold(turret, abreast(3, 280)), mixed(needle, 3, snake(bee, 'slope_1001', 7, 'left', 400))],
    [
      convoy(turret, 'march_2001', 3, 'left', 280, 0.8),
      convoy(turret, 'march_2001', 3, 'right', 280, 0.8),
      vee(shuttle, 5),
    ],
    supply(399999),
    [hold(turret, arrow(3)), hold(flanker, [[0, 130]]), lanes(bee, 6, 2)],
    [hold(warden, arrow(3)), twins(ember, 'bow_1002', 4, 330)],
    rockets(redRocket, [0, -200, 200], 0.9),
    [vee(turret, 5, 0, 130), pincer(warden), twins(shuttle, 'turn_1002', 5, 430)],
    supply(399997),
    [squadron(flanker, turret, needle), pincer(turret)],
    [hold(turret, abreast(4, 220)), hold(flanker, [[0, 130]]), columns(bee, [-400, 400], 5, 0.3)],
  ],
  // The curtain.
  25: [
    [hold(flanker, abreast(2, 420)), mixed(needle, 2, snake(bee, 'bow_1001', 8, 'left', 250))],
    rockets(redRocket, [-250, 250, 0], 0.7),
    [vee(warden, 5, 0, 130), mixed(ember, 2, twins(bee, 'turn_1002', 4, 430))],
    supply(399999),
    [mixed(shuttle, 3, carousel(turret, bee, 8)), pincer(warden)],
    [hold(flanker, arrow(3)), lanes(bee, 5, 2)],
    supply(399997),
    heralded(boss(4031001, 'boss_4103_1'), () => twins(bee, 'climb_1001', 6, 430)),
  ],
  // Carousels: find the leader in the ring.
  26: [
    [carousel(warden, bee, 9), pincer(warden, [600])],
    [mixed(shuttle, 3, carousel(turret, bee, 9)), twins(bee, 'climb_1001', 4, 430)],
    supply(399998),
    [hold(warden, arrow(5)), mixed(needle, 3, snake(bee, 'loop_1002', 9, 'left', 300))],
    [carousel(turret, bee, 9), pincer(turret, [600]), mixed(ember, 2, twins(bee, 'climb_1001', 4, 430))],
    [mixed(bee, 2, twins(shuttle, 'braid_1001', 8, 0)), hold(flanker, abreast(2, 600))],
    supply(399999),
    [mixed(shuttle, 3, carousel(warden, bee, 9)), twins(bee, 'climb_1001', 4, 430)],
    [hold(warden, abreast(2, 420)), mixed(bee, 2, lanes(shuttle, 6, 2))],
    [mixed(needle, 2, carousel(flanker, bee, 10)), pincer(warden, [560, 340])],
  ],
  // Fans and salvos, and lanes on fire.
  27: [
    [hold(flanker, abreast(2, 420)), rain(needle, 8, 0.25)],
    rockets(redRocket, [-300, 0, 300], 0.8),
    [pincer(warden, [560, 340]), twins(ember, 'bow_1002', 5, 330)],
    supply(399997),
    [vee(turret, 5, 0, 130), snake(shuttle, 'loop_1002', 7, 'left', 350)],
    supply(399999),
    together(
      escorted(champion(4021001, 'boss_4101_1'), () =>
        together(pincer(warden, [200]), twins(needle, 'turn_1002', 3, 420)),
      ),
      later(6, rockets(redRocket, [-380, 380], 6)),
    ),
  ],
  // Slopes that cross.
  28: [
    [mixed(ember, 3, snake(bee, 'slope_1001', 10, 'left', 400)), hold(warden, abreast(2, 300))],
    [hold(turret, arrow(3)), mixed(shuttle, 2, snake(bee, 'slope_1001', 8, 'left', 400))],
    rockets(redRocket, [0, -250, 250], 0.7),
    supply(399999),
    [stairs(warden, 5, 'left', 0.4), mixed(needle, 2, stairs(bee, 8, 'right', 0.22))],
    [hold(flanker, abreast(2, 420)), mixed(needle, 3, snake(bee, 'slope_1001', 11, 'left', 400, 0.27))],
    [squadron(flanker, warden, bee), pincer(turret)],
    supply(399997),
    [stairs(turret, 3, 'right', 0.6), mixed(needle, 2, snake(bee, 'slope_1001', 7, 'left', 400))],
    [hold(warden, arrow(5)), mixed(ember, 2, snake(bee, 'slope_1001', 10, 'left', 400))],
  ],
  // The siege.
  29: [
    [hold(warden, abreast(4, 220)), columns(turret, [-270, 270], 1)],
    rockets(redRocket, [-130, 130, -350, 350], 0.9),
    [pincer(warden, [560, 340]), snake(needle, 'bow_1001', 6, 'left', 250)],
    supply(399999),
    [hold(turret, abreast(3, 280)), twins(ember, 'turn_1002', 3, 400)],
    [hold(flanker, abreast(2, 420)), vee(bee, 7)],
    rockets(redRocket, [-360, 0, 360, 0], 0.9),
    supply(399997),
    [squadron(flanker, warden, needle), pincer(turret)],
    [hold(warden, arrow(5)), twins(ember, 'braid_1001', 5, 0)],
    [hold(flanker, abreast(2, 420)), columns(turret, [-130, 130], 1), rain(bee, 8, 0.25)],
  ],
  // The ark.
  30: [
    [hold(warden, arrow(3)), stairs(ember, 8, 'left', 0.22)],
    rockets(redRocket, [0, -250, 250], 0.7),
    [carousel(flanker, needle, 8), pincer(turret)],
    supply(399999),
    [vee(turret, 5, 0, 170), twins(bee, 'bow_1002', 6, 330)],
    [hold(flanker, [[0, 0]]), lanes(shuttle, 5, 2)],
    supply(399997),
    escorted(boss(9051002), () => together(pincer(warden, [200]), twins(bee, 'climb_1001', 4, 430))),
  ],
});
