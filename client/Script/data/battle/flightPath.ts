import { flightOf, flightSeconds, usualSpeed, type Flight } from './flights';

/** Where a plane is on its flight, `seconds` after its start at a clip speed of 1. */
export interface Waypoint {
  seconds: number;
  x: number;
  y: number;
  /** The plane's angle: 180 points the nose down. */
  angle: number;
}

type Point = [x: number, y: number];

const steps = 24;

/** A smooth curve through the points (Catmull-Rom), as a chain of short lines. */
function curve(points: Point[]): Point[] {
  if (points.length === 2) return points;
  const at = (i: number) => points[Math.min(Math.max(i, 0), points.length - 1)]!;
  const chain: Point[] = [points[0]!];
  for (let i = 0; i + 1 < points.length; i++) {
    const [a, b, c, d] = [at(i - 1), at(i), at(i + 1), at(i + 2)];
    for (let step = 1; step <= steps; step++) {
      const t = step / steps;
      const axis = (k: 0 | 1) =>
        b[k] +
        0.5 *
          t *
          (c[k] - a[k] + t * (2 * a[k] - 5 * b[k] + 4 * c[k] - d[k] + t * (3 * (b[k] - c[k]) + d[k] - a[k])));
      chain.push([axis(0), axis(1)]);
    }
  }
  return chain;
}

const paces = {
  even: (t: number) => t,
  arriving: (t: number) => 1 - (1 - t) ** 2,
  leaving: (t: number) => t * t,
  swaying: (t: number) => (1 - Math.cos(Math.PI * t)) / 2,
};

/** The place at a share of the chain's length. */
function along(chain: Point[], lengths: number[], share: number): Point {
  const way = share * lengths.at(-1)!;
  let i = 1;
  while (i < chain.length - 1 && lengths[i]! < way) i++;
  const [from, to] = [chain[i - 1]!, chain[i]!];
  const span = lengths[i]! - lengths[i - 1]! || 1;
  const t = (way - lengths[i - 1]!) / span;
  return [from[0] + (to[0] - from[0]) * t, from[1] + (to[1] - from[1]) * t];
}

/** The flight as places in equal steps of time, close enough to join by straight lines. */
function trace(flight: Flight, mirrored: boolean): Waypoint[] {
  const places: Waypoint[] = [];
  let seconds = 0;
  let last: Point | undefined;
  for (const { seconds: played, through, pace = 'even' } of flight.legs) {
    const chain = curve(last ? [last, ...through] : through);
    const lengths = [0];
    for (let i = 1; i < chain.length; i++) {
      const [a, b] = [chain[i - 1]!, chain[i]!];
      lengths.push(lengths[i - 1]! + Math.hypot(b[0] - a[0], b[1] - a[1]));
    }
    const straight = chain.length === 2 && pace === 'even';
    const count = straight ? 1 : Math.ceil(played / 0.12);
    for (let i = last ? 1 : 0; i <= count; i++) {
      const [x, y] = along(chain, lengths, paces[pace](i / count));
      places.push({
        seconds: seconds + (played * usualSpeed * i) / count,
        x: mirrored ? -x : x,
        y,
        angle: 180,
      });
    }
    seconds += played * usualSpeed;
    last = through.at(-1)!;
  }
  if (flight.turns) turnNoses(places);
  return places;
}

/** Points each nose along the way, without a jump where the angle passes a full turn. */
function turnNoses(places: Waypoint[]): void {
  let before = 180;
  places.forEach((place, i) => {
    const [from, to] = [places[Math.max(i - 1, 0)]!, places[Math.min(i + 1, places.length - 1)]!];
    const angle = (Math.atan2(to.y - from.y, to.x - from.x) * 180) / Math.PI - 90;
    before = place.angle = angle + 360 * Math.round((before - angle) / 360);
  });
}

const traces = new Map<string, Waypoint[]>();

/** The places of a flight clip; none when the name is unknown. */
export function waypoints(clip: string): Waypoint[] | undefined {
  const found = flightOf(clip);
  if (!found) return undefined;
  if (!traces.has(clip)) traces.set(clip, trace(found.flight, found.mirrored));
  return traces.get(clip);
}

/** Seconds that a clip takes at a speed of 1; 0 when the name is unknown. */
export function clipSeconds(clip: string): number {
  const found = flightOf(clip);
  return found ? flightSeconds(found.flight) : 0;
}

/** From here on a plane can be seen on every screen, clear of what is shown at the top. */
const sight = { x: 450, y: 740 };

/** Seconds at a clip speed of 1 until a plane that flies it, moved by x and y, has come into sight. */
export function secondsUnseen(clip: string, x: number, y: number): number {
  const places = waypoints(clip) ?? [];
  const i = places.findIndex((place) => Math.abs(place.x + x) <= sight.x && place.y + y <= sight.y);
  if (i < 1) return 0;
  const [from, to] = [places[i - 1]!, places[i]!];
  const way = from.y + y > sight.y ? (from.y + y - sight.y) / (from.y - to.y) : 1;
  return from.seconds + (to.seconds - from.seconds) * way;
}
