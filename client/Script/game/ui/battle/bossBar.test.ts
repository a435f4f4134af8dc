import { expect, test } from 'vitest';
import { bossBar } from './bossBar';

test.each([
  // Inside a layer, at the wrap of the colours, in the last layer, and gone.
  [1_000_000, 954_321, { left: 95, share: 0.4321, color: 3, below: 2 }],
  [1_000_000, 1_000_000, { left: 100, share: 0, color: 0, below: 3 }],
  [1_000_000, 9_999, { left: 0, share: 0.9999, color: 0, below: -1 }],
  [1_000_000, 0, { left: 0, share: 0, color: 0, below: -1 }],
  // Fewer points than layers: no layer is empty.
  [50, 20, { left: 20, share: 0, color: 0, below: 3 }],
])('a boss with %i points has %i left', (maxHp, hp, bar) => {
  expect(bossBar(maxHp, hp, 100, 4)).toEqual(bar);
});
