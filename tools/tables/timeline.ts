import { clipSeconds, waypoints, type Waypoint } from 'client/Script/data/battle/flightPath';
import type { SpawnRow } from 'client/Script/data/battle/rows';

/** Half the tallest and half the shortest screen that the game shows. */
const tallest = 1042;
const shortest = 853;
const halfWidth = 480;

export interface Place {
  row: SpawnRow;
  x: number;
  y: number;
}

/** Seconds that a row's flight in takes. */
export const flightTime = (row: SpawnRow): number => clipSeconds(row.flyin ?? '') / (row.flyinSpeed || 1);

function placeOn(places: Waypoint[], seconds: number): Waypoint {
  let i = places.findIndex((place) => place.seconds >= seconds);
  if (i < 0) i = places.length - 1;
  const [to, from] = [places[i]!, places[Math.max(i - 1, 0)]!];
  const way = to.seconds === from.seconds ? 0 : (seconds - from.seconds) / (to.seconds - from.seconds);
  return { seconds, x: from.x + (to.x - from.x) * way, y: from.y + (to.y - from.y) * way, angle: to.angle };
}

/** Where a row's enemy is at a time of the level, if nobody shoots; a plane that loops is gone after `life` seconds. */
export function placeAt(row: SpawnRow, time: number, life = 30): Place | undefined {
  const age = time - row.showtime;
  const arrival = flightTime(row);
  if (age < 0 || !arrival || age > (row.fly ? life : arrival)) return undefined;
  const looping = row.fly && age > arrival;
  const places = waypoints(looping ? (row.fly as string) : row.flyin!);
  if (!places) return undefined;
  const seconds = looping
    ? ((age - arrival) * (row.flySpeed || 1)) % clipSeconds(row.fly as string)
    : age * (row.flyinSpeed || 1);
  const { x, y } = placeOn(places, seconds);
  return { row, x: x + (row.posX ?? 0), y: y + (row.posY ?? 0) };
}

export const onScreen = ({ x, y }: Place, margin = 0): boolean =>
  Math.abs(x) < halfWidth + margin && Math.abs(y) < shortest + margin;

/** Out of sight on every screen. */
export const outside = ({ x, y }: Place, half: number): boolean =>
  Math.abs(x) > halfWidth + half || Math.abs(y) > tallest + half;
