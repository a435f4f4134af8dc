import { columns, pincer, raid, rest, snake, twins, type Figure } from './figures';
import { bee, diver, fixed, glider, kite, summoned, wisp } from './fleet';

/**
 * What bosses summon: these start again from their beginning for as long as the boss, or its stage,
 * lasts. They keep to the sides: the middle belongs to the boss.
 */
export const waves = (): Record<number, Figure[]> => ({
  // Light planes overtake and turn back; a strong pair takes its place beside the boss.
  91001: [
    rest(2.5),
    twins(diver, 'climb_1001', 4, 430, 0.4),
    rest(1.5),
    pincer(summoned.hive, [240]),
    rest(2),
    twins(glider, 'turn_1002', 4, 430, 0.4),
    rest(2),
  ],
  // Two columns along the edges, then two strong planes.
  91002: [
    rest(2.5),
    columns(kite, [-420, 420], 4, 0.45),
    rest(2),
    pincer(summoned.hive, [240]),
    rest(1.5),
    twins(kite, 'climb_1001', 4, 430, 0.4),
    rest(2),
  ],
  // Snakes that turn back before the player, and a pair that aims.
  91003: [
    rest(2.5),
    snake(bee, 'turn_1002', 6, 'left', 430, 0.35),
    rest(0.5),
    snake(bee, 'turn_1002', 6, 'right', 430, 0.35),
    rest(1.5),
    pincer(summoned.slinger, [240]),
    rest(2),
  ],
  // The last reserve.
  99998: [
    rest(2.5),
    twins(wisp, 'climb_1001', 5, 430, 0.35),
    rest(2),
    pincer(summoned.hooper, [240]),
    rest(3),
  ],
  // For bosses of fixed strength: planes that bring coins.
  99999: [
    rest(2.5),
    columns(fixed.diver, [-420, 420], 4, 0.45),
    rest(2),
    twins(fixed.kite, 'climb_1001', 4, 430, 0.4),
    raid(fixed.bee, 4, 'side_1002', 0.8),
    rest(2),
  ],
});
