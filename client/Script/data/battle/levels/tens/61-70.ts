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
import { bee, hive, keeper, sower, violetBomb, wasp, wheel } from '../fleet';
import type { Wave } from '../pace';

/** Levels 61 to 70: swarms. Long, dense snakes, and hives that send them seekers. */
export const swarm = (): Record<number, Wave[]> => ({
  // The swarm wakes: bees circle their hive.
  61: [
    [mixed(wasp, 3, carousel(hive, bee, 10)), pincer(hive, [600]), twins(wasp, 'turn_1002', 4, 420)],
    [mixed(sower, 3, snake(bee, 'bow_1001', 13, 'left', 250, 0.27)), hold(hive, arrow(3))],
    supply(399999),
    [mixed(wasp, 3, carousel(keeper, bee, 10)), pincer(hive, [600])],
    [hold(hive, abreast(3, 280)), mixed(bee, 2, snake(wasp, 'slope_1001', 12, 'left', 400, 0.27))],
    supply(399997),
    [
      mixed(wasp, 3, carousel(keeper, bee, 9)),
      pincer(hive, [600]),
      snake(bee, 'loop_1002', 12, 'left', 400, 0.27),
    ],
    [hold(hive, arrow(3)), pincer(hive), mixed(wasp, 3, twins(bee, 'braid_1001', 12, 0, 0.28))],
  ],
  // Rows of seeds.
  62: [
    [mixed(bee, 2, columns(sower, [-330, -110, 110, 330], 3, 0.5)), hold(hive, [[0, 60]])],
    [hold(hive, abreast(2, 400)), mixed(wasp, 3, snake(bee, 'turn_1001', 11, 'left', 350, 0.27))],
    supply(399997),
    [mixed(bee, 2, stairs(sower, 9, 'left', 0.2)), hold(keeper, [[0, 0]])],
    [mixed(sower, 2, wall(bee, 3)), later(1, wall(bee, 4)), hold(hive, abreast(2, 300))],
    supply(399999),
    [mixed(bee, 2, lanes(sower, 5, 2)), carousel(hive, bee, 8), pincer(hive, [620])],
    [hold(hive, arrow(3)), mixed(wasp, 4, twins(bee, 'climb_1001', 8, 430, 0.28))],
    [
      mixed(bee, 2, columns(sower, [-330, -110, 110, 330], 3, 0.5)),
      pincer(hive, [620]),
      hold(keeper, [[0, 0]]),
    ],
  ],
  // The queen's guard.
  63: [
    [hold(hive, abreast(2, 420)), snake(bee, 'bow_1001', 11, 'left', 250, 0.27)],
    [carousel(keeper, bee, 10), pincer(hive, [600])],
    supply(399999),
    [vee(hive, 3, 0, 130), twins(wasp, 'turn_1002', 5, 430)],
    [hold(hive, [[0, 0]]), lanes(sower, 5, 2)],
    supply(399997),
    together(
      heralded(champion(4051001, 'boss_4103_1'), () =>
        together(mixed(wasp, 3, twins(bee, 'climb_1001', 6, 430)), pincer(hive, [220])),
      ),
      hunters(),
      later(20, supply(399997, 300)),
    ),
  ],
  // Hives on the march.
  64: [
    [
      convoy(hive, 'march_2001', 2, 'left', 240, 1.2),
      convoy(hive, 'march_2001', 1, 'right', 240),
      mixed(wasp, 3, vee(bee, 9)),
    ],
    [mixed(wasp, 4, snake(bee, 'bow_1001', 13, 'left', 250, 0.27)), hold(hive, abreast(2, 400))],
    supply(399999),
    [squadron(keeper, hive, bee), twins(bee, 'turn_1002', 5, 420)],
    [hold(hive, arrow(3)), mixed(wasp, 2, rain(bee, 9, 0.25))],
    [convoy(hive, 'patrol_2001', 2, 'left', 0, 1.5), mixed(wasp, 4, twins(bee, 'braid_1001', 8, 0, 0.28))],
    supply(399997),
    [squadron(keeper, hive, sower), twins(bee, 'climb_1001', 5, 430)],
    [hold(hive, arrow(3)), snake(bee, 'loop_1002', 10, 'left', 300, 0.27)],
  ],
  // Wings that close.
  65: [
    [pincer(hive, [560]), vee(sower, 7)],
    [carousel(hive, bee, 10), twins(wasp, 'turn_1002', 3, 420)],
    supply(399999),
    [squadron(keeper, hive, bee), snake(bee, 'bow_1001', 8, 'left', 300)],
    [hold(hive, arrow(3)), lanes(wasp, 5, 2)],
    together(
      escorted(boss(4071001, 'boss_4102_1'), () => mixed(wasp, 6, twins(bee, 'climb_1001', 6, 430, 0.28))),
      hunters(),
    ),
  ],
  // Pollen: nothing but bees and bombs.
  66: [
    [mixed(sower, 2, twins(bee, 'braid_1001', 12, 0, 0.25)), hold(hive, abreast(2, 420))],
    [mixed(wasp, 4, mixed(violetBomb, 6, rain(bee, 24, 0.12))), hold(hive, abreast(2, 540))],
    supply(399998),
    [mixed(wasp, 4, carousel(keeper, bee, 11)), mixed(wasp, 3, twins(bee, 'climb_1001', 7, 430))],
    [mixed(violetBomb, 5, mixed(wasp, 3, lanes(bee, 9, 3, 0.27))), hold(hive, abreast(2, 420))],
    [mixed(sower, 3, snake(bee, 'bow_1001', 15, 'left', 250, 0.27)), hold(keeper, abreast(2, 420))],
    supply(399999),
    [
      columns(bee, [-390, -195, 0, 195, 390], 5, 0.35),
      later(1, columns(violetBomb, [-95, 95], 2, 0.8)),
      pincer(hive, [620, 400]),
    ],
    [mixed(wasp, 4, mixed(violetBomb, 6, twins(bee, 'turn_1002', 12, 400, 0.25))), hold(hive, arrow(3))],
  ],
  // Hives left and right.
  67: [
    [pincer(hive, [560, 340]), snake(bee, 'bow_1001', 10, 'left', 250, 0.27)],
    [carousel(keeper, wasp, 8), twins(bee, 'climb_1001', 5, 430)],
    supply(399999),
    [pincer(hive, [480]), vee(sower, 9)],
    supply(399997),
    escorted(champion(3081001, 'boss_4104_1'), (side) =>
      together(
        pincer(hive, [200]),
        side < 0 ? columns(sower, [-415, 415], 4, 0.6) : twins(bee, 'turn_1002', 5, 420),
      ),
    ),
  ],
  // Seekers in the swarm.
  68: [
    [hold(keeper, [[0, 0]]), snake(bee, 'turn_1001', 11, 'left', 350, 0.27)],
    [carousel(hive, bee, 10), pincer(hive, [600])],
    supply(399999),
    [hold(hive, arrow(3)), rain(wasp, 9, 0.25)],
    [hold(hive, [[0, 0]]), lanes(sower, 6, 2), twins(bee, 'climb_1001', 4, 430)],
    supply(399997),
    [squadron(keeper, hive, wasp), snake(bee, 'loop_1002', 9, 'left', 400, 0.27)],
    [hold(hive, abreast(2, 420)), twins(bee, 'braid_1001', 9, 0, 0.28)],
  ],
  // The whole nest.
  69: [
    [hold(hive, [[0, 0]]), snake(bee, 'bow_1001', 13, 'left', 250, 0.27)],
    [squadron(keeper, hive, wasp), twins(bee, 'climb_1001', 4, 430)],
    supply(399999),
    [hold(wheel, [[0, 0]]), rain(bee, 16, 0.16)],
    [carousel(keeper, sower, 8)],
    [hold(hive, abreast(2, 420)), mixed(wasp, 2, lanes(bee, 5, 2))],
    supply(399997),
    [squadron(keeper, hive, bee), carousel(wheel, bee, 9)],
    [hold(hive, abreast(2, 420)), twins(bee, 'braid_1001', 10, 0, 0.26)],
  ],
  // The spider.
  70: [
    [hold(hive, abreast(2, 420)), snake(bee, 'bow_1001', 11, 'left', 250, 0.27)],
    [carousel(keeper, bee, 10), pincer(hive, [600])],
    supply(399999),
    [vee(hive, 3, 0, 130), mixed(wasp, 2, twins(bee, 'turn_1002', 5, 430))],
    [squadron(keeper, hive, sower), twins(bee, 'climb_1001', 5, 430)],
    supply(399997),
    together(
      escorted(boss(9061002), () =>
        together(pincer(hive, [200]), mixed(wasp, 2, twins(bee, 'climb_1001', 7, 430, 0.28))),
      ),
      later(20, supply(399997, 300)),
    ),
  ],
});
