import type { SpawnRow } from '../rows';
import type { Figure, Spawn } from './figures';
import { rowsOfScore, type Score } from './score';

/** Seconds that the last figure, or the boss of the level, has the sky to itself. */
const pause = 6;
/** Nobody is missed where so many others start, within a second before and after. */
const enough = 5;
const bossFlight = 'boss_4001_1';
/** Room between planes that start together, and beside one that stays. */
const room = { passing: 160, staying: 330 };

/** The places that are tried in turn, spread over the whole width. */
const placeOf = (i: number) => Math.round(-400 + 800 * ((0.3 + i * 0.618034) % 1));

/** Ways down, level by level. */
const waysDown = ['line_1001_1', 'dive_1001_1', 'wave_1001_1'];

/** From the edges to the other side and away, else down. */
const flightFrom = (x: number, level: number) =>
  Math.abs(x) < 280 ? waysDown[level % 3]! : `turn_1001_${x < 0 ? 1 : 2}`;

/**
 * Light planes between the figures of a level. Weapons get strong: a formation may last no longer than it takes to
 * come in, and the sky would be empty until the next one.
 */
function company(level: number, rows: readonly SpawnRow[], planes: readonly number[], every: number): Figure {
  const spawns: Spawn[] = [];
  const length = rows.at(-1)!.showtime - pause;
  const bosses = rows.filter(({ flyin }) => flyin === bossFlight);
  let first = 0;
  let tried = 0;
  for (let at = every; at < length; at += every) {
    // A score begins after a second.
    while (rows[first]!.showtime <= at) first++;
    const near = bosses.filter(({ showtime }) => showtime <= at);
    for (let i = first; rows[i]!.showtime < at + 2; i++) near.push(rows[i]!);
    if (near.length >= enough) continue;
    const taken = near.map(({ posX = 0, fly }) => ({ x: posX, room: fly ? room.staying : room.passing }));
    for (const { x } of spawns.slice(-2)) taken.push({ x, room: room.passing });
    for (let i = 0; i < 5; i++) {
      const x = placeOf(tried++);
      if (taken.some((other) => Math.abs(other.x - x) < other.room)) continue;
      spawns.push({ at, enemy: planes[spawns.length % planes.length]!, x, flight: flightFrom(x, level) });
      break;
    }
  }
  return { spawns, length };
}

/** The rows of a level, with one of these light planes every so many seconds between its figures. */
export function rowsWithCompany(
  level: number,
  score: Score,
  tempo: number,
  planes: readonly number[],
  every: number,
): SpawnRow[] {
  const rows = rowsOfScore(level, score, tempo, 1);
  const more = rowsOfScore(level, [company(level, rows, planes, every)], tempo);
  return rows.concat(more).sort((a, b) => a.showtime - b.showtime);
}
