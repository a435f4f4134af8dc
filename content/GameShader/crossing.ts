import type { Point } from 'engine';

const cross = (a: Point, b: Point) => a.x * b.y - a.y * b.x;
const minus = (a: Point, b: Point): Point => ({ x: a.x - b.x, y: a.y - b.y });

/** Where two segments cross, their ends included. Parallel ones never do. */
export function getIntersectionPoint(a: Point, b: Point, c: Point, d: Point): Point | null {
  const first = minus(b, a);
  const second = minus(d, c);
  const area = cross(first, second);
  if (Math.abs(area) < 1e-10) return null;
  const t = cross(minus(c, a), second) / area;
  const u = cross(minus(c, a), first) / area;
  return t >= 0 && t <= 1 && u >= 0 && u <= 1 ? { x: a.x + t * first.x, y: a.y + t * first.y } : null;
}

/** Where a segment crosses the outline of a rectangle: on its top, else its right, bottom or left edge. */
export function getIntersectionPointOfLineAndRectangle(
  a: Point,
  b: Point,
  center: Point,
  width: number,
  height: number,
): Point | null {
  const corner = (x: number, y: number) => ({
    x: center.x + (x * width) / 2,
    y: center.y + (y * height) / 2,
  });
  const corners = [corner(-1, 1), corner(1, 1), corner(1, -1), corner(-1, -1)];
  for (const [i, from] of corners.entries()) {
    const found = getIntersectionPoint(a, b, from, corners[(i + 1) % 4]);
    if (found) return found;
  }
  return null;
}
