import {
  abreast,
  arrow,
  boss,
  champion,
  columns,
  escorted,
  hold,
  lanes,
  later,
  mixed,
  pincer,
  rain,
  rest,
  snake,
  split,
  stairs,
  supply,
  together,
  twins,
  vee,
  wall,
} from '../figures';
import { dart, diver, glider, gunner, hunter, leader, wheel } from '../fleet';
import type { Wave } from '../pace';

/** Levels 2 to 10: clear formations, and the first planes that stay. */
export const squadrons = (): Record<number, Wave[]> => ({
  // A gift first, then wedges, snakes and stairs; a leader drops by.
  2: [
    together(supply(301109), rest(3)),
    [mixed(hunter, 4, vee(diver, 7, -140)), mixed(dart, 3, snake(glider, 'bow_1001', 5, 'right', 250))],
    [mixed(hunter, 4, stairs(diver, 9, 'left', 0.2)), snake(glider, 'rise_1001', 4, 'left', 380)],
    [hold(leader, [[0, 0]]), mixed(dart, 4, columns(diver, [-360, -180, 180, 360], 4, 0.4))],
    [twins(glider, 'bow_1002', 6, 330), mixed(hunter, 4, vee(diver, 7))],
    supply(399997),
    [mixed(dart, 3, snake(glider, 'loop_1002', 7, 'left', 300)), mixed(hunter, 7, rain(diver, 8, 0.3))],
    [hold(leader, [[200, 0]]), mixed(dart, 3, snake(glider, 'bow_1001', 8, 'left', 250))],
    [wall(diver, 3), later(0.8, mixed(dart, 3, wall(glider, 5))), later(1.6, wall(diver, 2))],
    [mixed(hunter, 4, vee(diver, 9)), twins(glider, 'turn_1002', 6, 430)],
  ],
  // The first heavy plane, after the leaders that it commands.
  3: [
    together(supply(301103), rest(3)),
    [mixed(hunter, 4, snake(diver, 'loop_1002', 7, 'left', 300)), stairs(glider, 6, 'right', 0.25)],
    [hold(leader, [[-200, 0]]), stairs(dart, 7, 'right', 0.25)],
    [twins(glider, 'turn_1002', 6, 430), vee(diver, 5)],
    [hold(leader, abreast(2, 400)), columns(hunter, [0], 4, 0.4)],
    escorted(champion(3081001, 'boss_4103_1'), (side) =>
      mixed(dart, 3, snake(diver, 'turn_1002', 6, side < 0 ? 'left' : 'right', 420)),
    ),
  ],
  // The braid: two strands that cross all the way down.
  4: [
    [
      mixed(hunter, 7, twins(diver, 'braid_1001', 7, 0)),
      hold(leader, [[0, 60]]),
      twins(glider, 'climb_1001', 4, 430),
    ],
    [
      hold(leader, abreast(2, 380)),
      mixed(hunter, 4, snake(glider, 'loop_1002', 8, 'left', 300)),
      lanes(diver, 6, 2),
    ],
    supply(301103),
    [twins(diver, 'braid_1001', 7, 0), hold(gunner, [[0, 60]]), lanes(glider, 6, 2)],
    [hold(leader, abreast(2, 420)), wall(diver, 3), twins(glider, 'climb_1001', 5, 430)],
    [snake(hunter, 'bow_1001', 5, 'left', 250), lanes(glider, 7), snake(diver, 'rise_1001', 5, 'right', 380)],
    supply(301105),
    [
      mixed(hunter, 5, twins(glider, 'braid_1001', 8, 0)),
      hold(gunner, [[200, 0]]),
      twins(dart, 'climb_1001', 4, 430),
    ],
    [twins(diver, 'braid_1001', 8, 0), hold(leader, abreast(2, 560)), lanes(glider, 6, 2)],
  ],
  // The crab: it comes from behind.
  5: [
    [vee(dart, 5, -200), snake(glider, 'bow_1001', 6, 'right', 250)],
    [hold(leader, abreast(2, 400)), columns(diver, [0], 6, 0.3)],
    supply(301107),
    [twins(glider, 'bow_1002', 6, 330), mixed(dart, 3, rain(diver, 9, 0.3))],
    [vee(diver, 9), later(0.8, twins(dart, 'turn_1002', 4, 430))],
    supply(301105),
    escorted(boss(9021002), () => twins(diver, 'climb_1001', 4, 430)),
  ],
  // From behind: they overtake along the edges and turn at the top.
  6: [
    [mixed(hunter, 5, twins(diver, 'climb_1001', 5, 430)), rain(dart, 6, 0.3)],
    [hold(leader, [[0, 0]]), mixed(dart, 3, twins(glider, 'climb_1001', 5, 430))],
    supply(399998),
    [mixed(dart, 4, snake(glider, 'loop_1002', 8, 'left', 300)), vee(diver, 5, 180)],
    [twins(dart, 'climb_1001', 5, 430), hold(gunner, abreast(2, 300))],
    [columns(diver, [-300, -100, 100, 300], 4), snake(hunter, 'slope_1001', 3, 'left', 400)],
    supply(301101),
    [snake(glider, 'rise_1001', 8, 'left', 350), vee(dart, 5)],
    [hold(leader, arrow(3)), rain(diver, 8, 0.25, 'wave_1001')],
    [mixed(hunter, 7, twins(diver, 'climb_1001', 7, 430)), wall(dart, 4)],
  ],
  // A wheel of shots guards the way to two spirals.
  7: [
    [hold(wheel, [[0, 0]]), twins(diver, 'turn_1002', 5, 400)],
    [snake(hunter, 'bow_1001', 5, 'left', 250), wall(glider, 5)],
    supply(301101),
    [hold(wheel, [[-230, 0]]), mixed(dart, 2, rain(glider, 9, 0.28))],
    [vee(dart, 7, -140), snake(glider, 'loop_1002', 6, 'right', 300)],
    escorted(champion(3091001, 'boss_4103_1'), () => mixed(dart, 3, columns(diver, [-410, 410], 4, 0.5))),
  ],
  // Lanes: rows that cross at three heights.
  8: [
    [mixed(hunter, 6, lanes(diver, 5))],
    [hold(gunner, abreast(2, 360)), lanes(glider, 5, 2)],
    supply(301109),
    [twins(dart, 'bow_1002', 5, 330), hold(leader, [[0, 0]])],
    [lanes(dart, 4), vee(glider, 5)],
    [mixed(hunter, 4, split(dart, 'bow_1001', 4)), columns(diver, [-390, 390], 5, 0.35)],
    supply(301107),
    [lanes(diver, 6), hold(leader, abreast(2, 300))],
    [stairs(dart, 9, 'left', 0.2), stairs(glider, 9, 'right', 0.2)],
    [lanes(glider, 7), hold(gunner, arrow(3))],
  ],
  // Walls with a door, and leaders behind them.
  9: [
    [wall(diver, 1), later(0.8, wall(dart, 5))],
    [hold(wheel, [[0, 0]]), wall(glider, 3), later(1, wall(glider, 4))],
    supply(301107),
    [hold(leader, abreast(3, 260)), snake(hunter, 'slope_1001', 4, 'left', 400)],
    [wall(dart, 2), later(0.7, wall(diver, 6)), later(1.4, wall(glider, 1))],
    [snake(diver, 'turn_1001', 8, 'left', 350), hold(gunner, [[180, 0]])],
    supply(301110),
    [wall(diver, 4), later(1.4, hold(leader, arrow(3)))],
    [twins(dart, 'climb_1001', 6, 430), wall(glider, 4)],
    [wall(diver, 3), later(0.7, wall(dart, 3)), later(1.4, wall(diver, 3))],
  ],
  // The manta.
  10: [
    [vee(dart, 7), twins(glider, 'climb_1001', 4, 430)],
    [hold(wheel, abreast(2, 420)), columns(hunter, [0], 4, 0.4)],
    supply(301105),
    [lanes(glider, 5), hold(leader, [[0, 60]])],
    [mixed(hunter, 4, twins(dart, 'loop_1002', 4, 330)), vee(diver, 7)],
    supply(399998),
    [hold(leader, arrow(3)), twins(dart, 'climb_1001', 4, 430)],
    escorted(boss(9031002), (side) =>
      together(
        snake(dart, 'turn_1002', 5, side < 0 ? 'left' : 'right', 420),
        pincer(gunner, [200]),
        mixed(dart, 3, twins(diver, 'climb_1001', 4, 430)),
      ),
    ),
  ],
});
