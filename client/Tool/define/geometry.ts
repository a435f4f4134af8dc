import { degrees, type Point, radians, vec } from 'engine';

/** Start, control point and end of a curved flight; the offset moves the control point off the middle. */
export const getBezierArr = (start: Point, end: Point, dx = 0, dy = 0): [Point, Point, Point] => [
  { ...start },
  vec((start.x + end.x) / 2 + dx, (start.y + end.y) / 2 + dy),
  { ...end },
];

/** The angle from a to b, -180 to 180 degrees, counter-clockwise. */
export const getAngle = (a: Point, b: Point): number =>
  degrees(Math.atan2(a.x * b.y - a.y * b.x, a.x * b.x + a.y * b.y));

/** The direction from a to b in whole degrees. */
export const getAngleToPoint = (a: Point, b: Point, factor = 180): number =>
  Math.round((Math.atan2(b.y - a.y, b.x - a.x) * factor) / Math.PI) % 360;

/** Overwrites the last point, if one is given. */
export function getDirection(angle: number, length = 1, out = vec()): Required<Point> {
  out.x = length * Math.cos(radians(angle));
  out.y = length * Math.sin(radians(angle));
  return out;
}

/** From one angle towards another, the shorter way and by a step at most. */
export function turnTowards(now: number, wanted: number, step: number): number {
  let turn = wanted - now;
  if (turn > 180) turn -= 360;
  else if (turn < -180) turn += 360;
  if (Math.abs(turn) <= step) return wanted;
  return turn > 0 ? (now + step) % 360 : (now - step + 360) % 360;
}
