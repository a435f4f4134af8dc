import { columns, guard, raid, rest, snake, twins, type Figure } from './figures';

/**
 * What bosses summon: these start again from their beginning for as long as the boss, or its stage,
 * lasts. They keep to the sides: the middle belongs to the boss.
 */
export const waves = (): Record<number, Figure[]> => ({
  // A few light planes from the sides.
  91001: [
    rest(4),
    raid(1002001, 4, 'side_1002', 0.8),
    rest(5),
    twins(1003001, 'curve_1002', 3, 380, 0.5),
    rest(5),
  ],
  // Two columns along the edges, then two strong planes.
  91002: [
    rest(4),
    columns(1011001, [-410, 410], 3, 0.6),
    rest(7),
    guard(1003, [-360, 360], 'stay_2001'),
    rest(6),
  ],
  // Snakes that turn back before the player, and a pair that aims.
  91003: [
    rest(5),
    snake(1021001, 'turn_1001', 4, 'left', 350, 0.5),
    rest(6),
    snake(1021001, 'turn_1001', 4, 'right', 350, 0.5),
    rest(4),
    guard(1007, [-360, 360], 'stay_2001'),
    rest(4),
  ],
  // The last reserve.
  99998: [
    rest(5),
    raid(1071001, 6, 'side_1002', 0.7),
    rest(5),
    guard(1001, [-370, 370], 'stay_2001'),
    rest(7),
  ],
  // For bosses of fixed strength: planes that bring coins.
  99999: [rest(4), columns(100201, [-400, 400], 3, 0.6), rest(6), raid(101101, 4, 'side_1002', 0.8), rest(6)],
});
