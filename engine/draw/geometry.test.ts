/*
 * Checks how a sprite is cut into polygons and triangles, without a screen. The plan helper
 * describes a 100 by 100 node with a 30 by 30 picture, and a test overrides just the fields it is
 * about. Straight cuts are compared as boxes, round fills by the area they cover or by where their
 * corners lie.
 */
import { expect, test } from 'vitest';
import { polygons, toMesh, type Plan } from './geometry';

const plan = (fields: Partial<Plan>): Plan => ({
  width: 100,
  height: 100,
  kind: 'simple',
  fill: 1,
  fillFrom: 'left',
  fillStart: 90,
  picture: { width: 30, height: 30, insets: [10, 10, 10, 10] },
  kept: { left: 0, top: 0, right: 30, bottom: 30 },
  ...fields,
});

/** Each part as its box on the node and in the picture. */
const boxes = (fields: Partial<Plan>) =>
  polygons(plan(fields)).map((part) => {
    // Corners 0 and 2 are top left and bottom right, so this describes a part fully only while it
    // is a rectangle.
    const [x0, y0, u0, v0] = part[0];
    const [x1, y1, u1, v1] = part[2];
    return [x0, y0, x1, y1, u0, v0, u1, v1];
  });

/** Area of all triangles. */
function area(fields: Partial<Plan>): number {
  const { positions: p, indices } = toMesh(polygons(plan(fields)), { x: 0, y: 0 }, (u, v) => [u, v]);
  let sum = 0;
  for (let i = 0; i < indices.length; i += 3) {
    // Doubled, since a corner takes two places in the positions.
    const [a, b, c] = [indices[i] * 2, indices[i + 1] * 2, indices[i + 2] * 2];
    // Half the cross product of two edges. Overlapping triangles would count twice.
    sum += Math.abs((p[b] - p[a]) * (p[c + 1] - p[a + 1]) - (p[c] - p[a]) * (p[b + 1] - p[a + 1])) / 2;
  }
  return sum;
}

test('a nine-slice keeps its corners, also in a node smaller than they are', () => {
  const parts = boxes({ kind: 'sliced' });
  expect(parts).toHaveLength(9);
  expect(parts[0]).toEqual([0, 0, 10, 10, 0, 0, 10, 10]);
  expect(parts[4]).toEqual([10, 10, 90, 90, 10, 10, 20, 20]);
  // Two corners of 10 share a length of 10, so each is squeezed to 5 and the middle vanishes. Of
  // the four parts left, the last still shows its full 10 of the picture.
  expect(boxes({ kind: 'sliced', width: 10, height: 10 })[3]).toEqual([5, 5, 10, 10, 20, 20, 30, 30]);
});

test('tiles are cut at the edge', () => {
  // Tiles start at 0, 30, 60 and 90, so the fourth has room for 10 and shows the first 10 of the
  // picture unsqueezed.
  expect(boxes({ kind: 'tiled', height: 30 }).at(-1)).toEqual([90, 0, 100, 30, 0, 0, 10, 30]);
});

test('a trimmed picture leaves its empty margin free', () => {
  expect(boxes({ kept: { left: 15, top: 0, right: 30, bottom: 30 } })).toEqual([
    [50, 0, 100, 100, 15, 0, 30, 30],
  ]);
});

test.each([
  ['left', [0, 0, 25, 100]],
  ['right', [75, 0, 100, 100]],
  ['top', [0, 0, 100, 25]],
  ['bottom', [0, 75, 100, 100]],
] as const)('a quarter filled from the %s', (fillFrom, box) => {
  expect(boxes({ fill: 0.25, fillFrom })[0].slice(0, 4)).toEqual(box);
});

test.each([0, 0.125, 0.25, 0.5, 0.75, 0.9])('a round fill of %d covers that much', (fill) => {
  const covered = area({ fill, fillFrom: 'round' }) / 10_000;
  // Of a square, only whole eighths are in proportion.
  if (fill * 8 === Math.round(fill * 8)) expect(covered).toBeCloseTo(fill);
  else expect(covered).toBeGreaterThan(0.875);
});

test('a round fill grows clockwise from its start', () => {
  const [part] = polygons(plan({ fill: 0.25, fillFrom: 'round' }));
  // A start of 90 is straight up, so a quarter covers the top right. The tolerance absorbs
  // rounding in sine and cosine.
  expect(part.every(([x, y]) => x >= 50 - 1e-9 && y <= 50 + 1e-9)).toBe(true);
});
