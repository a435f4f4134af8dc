import { expect, test } from 'vitest';
import { Pacer } from './Pacer';

/** Frames in ten seconds on a screen with so many refreshes a second, which stray a little. */
function frames(rate: number): number {
  const pacer = new Pacer(59.99);
  let count = 0;
  for (let i = 0; i < rate * 10; i++) if (pacer.isFrame((i * 1000) / rate + (i % 3) * 0.4)) count++;
  return count;
}

test.each([
  [30, 300],
  [60, 600],
  [75, 600],
  [90, 600],
  [120, 600],
  [144, 600],
])('a screen of %d Hz shows %d frames in ten seconds', (rate, expected) => {
  expect(Math.abs(frames(rate) - expected)).toBeLessThanOrEqual(rate === 60 ? 0 : 6);
});
