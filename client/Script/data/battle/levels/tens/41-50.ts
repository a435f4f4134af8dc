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
  squadron,
  stairs,
  supply,
  together,
  twins,
  vee,
  wall,
} from '../figures';
import { seeker, shard, thorn, tracker, warden, whirl, wisp } from '../fleet';
import type { Wave } from '../pace';

/** Levels 41 to 50: spirals and seekers. Keep moving, and turn with them. */
export const spirals = (): Record<number, Wave[]> => ({
  // One whirl in the middle of everything.
  41: [
    [hold(whirl, [[0, 0]]), pincer(warden), snake(wisp, 'bow_1001', 7, 'left', 250)],
    [hold(warden, arrow(3)), twins(wisp, 'turn_1002', 4, 400)],
    supply(399999),
    [carousel(whirl, wisp, 9)],
    [hold(tracker, abreast(3, 260)), stairs(shard, 7, 'left', 0.25)],
    [vee(warden, 5, 0, 170), twins(thorn, 'climb_1001', 4, 430)],
    supply(399997),
    [mixed(shard, 3, carousel(tracker, wisp, 8)), pincer(tracker, [600])],
    [hold(warden, abreast(4, 220)), twins(wisp, 'braid_1001', 7, 0)],
    [hold(whirl, [[0, 0]]), hold(warden, abreast(2, 420)), rain(wisp, 10, 0.2)],
  ],
  // From both sides.
  42: [
    [pincer(warden, [620, 400, 180]), vee(shard, 7)],
    [mixed(shard, 2, raid(wisp, 10, 'side_1001', 0.25)), hold(tracker, arrow(3))],
    supply(399997),
    [pincer(tracker, [560, 340]), hold(whirl, [[0, 0]]), twins(shard, 'turn_1002', 4, 400)],
    [mixed(seeker, 5, raid(thorn, 10, 'side_1001', 0.25)), hold(tracker, arrow(3))],
    [pincer(whirl, [480]), mixed(thorn, 2, lanes(wisp, 6, 2)), hold(tracker, [[0, 100]])],
    supply(399999),
    [
      pincer(tracker, [620, 400]),
      hold(warden, abreast(2, 300)),
      mixed(thorn, 2, twins(wisp, 'climb_1001', 5, 430)),
    ],
    [raid(shard, 9, 'side_1001', 0.28), vee(tracker, 3, 0, 170)],
    [
      pincer(tracker, [600, 400]),
      hold(whirl, abreast(2, 420)),
      mixed(thorn, 3, raid(wisp, 10, 'side_1001', 0.25)),
    ],
  ],
  // A heavy plane, and seekers from behind it.
  43: [
    [hold(warden, arrow(5)), vee(shard, 5)],
    [pincer(tracker, [560, 340]), snake(wisp, 'turn_1001', 8, 'left', 350)],
    supply(399999),
    [carousel(whirl, thorn, 8), pincer(warden, [600])],
    [vee(warden, 5, 0, 170), rain(seeker, 5, 0.5)],
    escorted(champion(4011001, 'boss_4102_1'), () =>
      together(columns(seeker, [-415, 415], 2, 1.2), twins(wisp, 'turn_1002', 4, 420)),
    ),
  ],
  // Whirls that wander.
  44: [
    [
      convoy(whirl, 'patrol_2002', 2, 'left', 360, 1.5),
      hold(warden, abreast(2, 300)),
      mixed(shard, 3, rain(wisp, 9, 0.25, 'dive_1001')),
    ],
    [hold(tracker, abreast(3, 260)), mixed(thorn, 2, snake(wisp, 'bow_1001', 7, 'left', 250))],
    supply(399999),
    [
      convoy(whirl, 'march_2001', 2, 'left', 240, 1.2),
      vee(warden, 3, 140, 170),
      twins(wisp, 'turn_1002', 4, 420),
    ],
    [hold(warden, arrow(3)), lanes(shard, 5, 2)],
    [
      convoy(whirl, 'patrol_2001', 2, 'right', 0, 1.5),
      hold(warden, [[0, -60]]),
      mixed(thorn, 3, snake(wisp, 'loop_1002', 7, 'left', 300)),
    ],
    supply(399997),
    [squadron(whirl, tracker, wisp), pincer(warden, [600])],
    [hold(tracker, arrow(3)), mixed(thorn, 3, twins(wisp, 'braid_1001', 6, 0))],
    [
      convoy(whirl, 'patrol_2002', 2, 'left', 360, 1.5),
      hold(warden, arrow(3)),
      twins(wisp, 'climb_1001', 5, 430),
    ],
  ],
  // Lances on both sides.
  45: [
    [hold(warden, arrow(5)), pincer(tracker, [380]), snake(shard, 'turn_1001', 7, 'left', 350)],
    [hold(whirl, abreast(2, 300)), pincer(tracker), rain(thorn, 7, 0.3)],
    supply(399999),
    [pincer(tracker, [600, 400]), mixed(shard, 3, raid(wisp, 10, 'side_1001', 0.25))],
    [vee(tracker, 3, 0, 170), hold(whirl, [[0, 130]]), twins(shard, 'climb_1001', 4, 430)],
    [carousel(whirl, wisp, 9), pincer(tracker, [600, 400])],
    escorted(boss(4041001, 'boss_4102_1'), () =>
      together(pincer(tracker, [200]), mixed(seeker, 4, mixed(shard, 3, twins(wisp, 'climb_1001', 6, 430)))),
    ),
  ],
  // Will-o'-the-wisps.
  46: [
    [carousel(warden, wisp, 10), twins(wisp, 'climb_1001', 6, 430)],
    [mixed(shard, 4, twins(wisp, 'braid_1001', 10, 0, 0.28)), hold(whirl, [[0, 60]])],
    supply(399998),
    [mixed(thorn, 4, lanes(wisp, 8, 3, 0.27)), hold(warden, abreast(2, 500))],
    [twins(wisp, 'loop_1002', 8, 330), hold(warden, arrow(3))],
    [columns(wisp, [-390, -195, 0, 195, 390], 4, 0.4), pincer(warden, [600])],
    supply(399999),
    [carousel(whirl, wisp, 10), pincer(warden, [600])],
    [mixed(shard, 4, rain(wisp, 20, 0.14)), hold(warden, arrow(3))],
    [twins(wisp, 'braid_1001', 12, 0, 0.25), hold(warden, abreast(2, 400))],
  ],
  // Between two whirls.
  47: [
    [hold(whirl, abreast(2, 520)), vee(thorn, 7)],
    [hold(warden, arrow(5)), snake(shard, 'bow_1001', 6, 'left', 250)],
    supply(399999),
    [hold(whirl, abreast(2, 520)), vee(warden, 3, 0, 170), twins(wisp, 'climb_1001', 4, 430)],
    [pincer(tracker, [560, 340]), snake(seeker, 'slope_1001', 4, 'left', 400, 0.5)],
    supply(399997),
    escorted(champion(4061001, 'boss_4104_1'), (side) =>
      together(pincer(whirl, [220]), snake(wisp, 'turn_1002', 6, side < 0 ? 'left' : 'right', 420)),
    ),
  ],
  // Shards in every shape.
  48: [
    [vee(shard, 7), hold(warden, abreast(2, 420))],
    [hold(tracker, abreast(2, 420)), snake(shard, 'bow_1001', 8, 'left', 250)],
    supply(399999),
    [wall(wisp, 4), later(0.9, wall(shard, 3)), hold(whirl, [[0, 0]])],
    [vee(warden, 5, 0, 130), twins(shard, 'turn_1002', 5, 430)],
    [mixed(shard, 2, stairs(wisp, 9, 'left', 0.2)), pincer(tracker)],
    supply(399997),
    [carousel(whirl, wisp, 9), pincer(warden, [600])],
    [hold(warden, arrow(5)), mixed(shard, 3, twins(wisp, 'braid_1001', 6, 0))],
    [mixed(shard, 2, lanes(wisp, 6, 3)), hold(tracker, abreast(2, 420))],
  ],
  // All hunters at once.
  49: [
    [hold(tracker, [[0, 0]]), rain(seeker, 4, 0.6)],
    [squadron(whirl, warden, wisp), pincer(tracker, [600])],
    supply(399999),
    [hold(whirl, [[0, 0]]), vee(shard, 5), hold(warden, abreast(2, 400))],
    [vee(warden, 3, 0, 170), mixed(thorn, 2, snake(wisp, 'slope_1001', 7, 'left', 400))],
    [pincer(warden, [620, 400]), twins(seeker, 'turn_1002', 2, 400, 0.8)],
    supply(399997),
    [hold(tracker, abreast(2, 420)), mixed(thorn, 2, twins(wisp, 'braid_1001', 6, 0))],
    [carousel(whirl, wisp, 9), pincer(warden, [600]), vee(wisp, 5, 180)],
    [hold(whirl, [[0, 0]]), hold(tracker, abreast(2, 420)), raid(wisp, 9, 'side_1001', 0.25)],
  ],
  // The armoured ray.
  50: [
    [hold(warden, arrow(5)), vee(shard, 5)],
    [hold(whirl, abreast(2, 400)), mixed(thorn, 2, raid(wisp, 8, 'side_1001', 0.3))],
    supply(399999),
    [vee(tracker, 5, 0, 130), twins(wisp, 'turn_1002', 5, 430)],
    [carousel(whirl, wisp, 9), pincer(warden, [600])],
    [hold(tracker, arrow(3)), lanes(shard, 5, 2)],
    supply(399997),
    escorted(
      boss(9031001),
      () => together(pincer(tracker, [200]), mixed(shard, 3, twins(wisp, 'climb_1001', 5, 430))),
      49,
    ),
  ],
});
