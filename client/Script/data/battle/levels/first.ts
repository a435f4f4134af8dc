import type { SpawnRow } from '../rows';
import { dart, diver, glider, hunter } from './fleet';
import { otherSide } from './figures';

interface Phrase {
  enemy: number;
  flight: string;
  places: number[];
}

const line = 'line_1001_1';
const loop = 'loop_1001_1';

/** One behind the other, on one and the same way. */
const chain = (enemy: number, count: number): Phrase => ({
  enemy,
  flight: loop,
  places: Array(count).fill(0),
});

/** One plane each second, a minute long. Those on the loop arrive ten seconds later, together with the next ones. */
const phrases: Phrase[] = [
  { enemy: glider, flight: line, places: [-173] },
  { enemy: diver, flight: line, places: [-153] },
  chain(diver, 6),
  chain(glider, 6),
  chain(dart, 3),
  chain(diver, 8),
  chain(dart, 4),
  chain(glider, 8),
  chain(dart, 3),
  chain(diver, 6),
  chain(hunter, 4),
  { enemy: glider, flight: line, places: [-453, 391, -330, 330, -220, 220, -110, 110, 0, 0] },
];

interface Formation {
  start: number;
  x: number;
  /** On the right; the left side flies the mirror image. */
  flight: string;
  enemies: [right: number, left: number];
}

/** Five planes on the right and then five on the left, 0.3 s apart. */
const formations: Formation[] = [
  { start: 2, x: 50, flight: 'curve_1001_1', enemies: [dart, hunter] },
  { start: 8, x: 50, flight: 'curve_1001_1', enemies: [diver, diver] },
  { start: 8, x: 200, flight: 'curve_1001_1', enemies: [hunter, glider] },
  { start: 10, x: 300, flight: 'curve_1002_2', enemies: [diver, glider] },
];

function row(showtime: number, enemyID: number, posX: number, flyin: string): SpawnRow {
  return {
    level: 1,
    showtime: Math.round(showtime * 100) / 100,
    enemyID,
    posX,
    posY: 0,
    flyin,
    flyinSpeed: 3,
    fly: 0,
    flySpeed: 3,
    warnType: 0,
    warnTime: 0.3,
    invincibleDescr: 1,
    invincible: 0,
    isInvincibleEffect: 0,
  };
}

/** The first level: a plane each second, and four formations at its beginning. */
export function firstLevel(): SpawnRow[] {
  const single = phrases.flatMap(({ enemy, flight, places }) => places.map((x) => ({ enemy, flight, x })));
  const rows = single.map(({ enemy, flight, x }, i) => row(i + 1, enemy, x, flight));
  for (const { start, x, flight, enemies } of formations) {
    for (let i = 0; i < 10; i++) {
      const left = i >= 5;
      rows.push(
        row(start + i * 0.3, enemies[left ? 1 : 0], left ? -x : x, left ? otherSide(flight) : flight),
      );
    }
  }
  return [...rows, row(12, diver, 400, line), row(12.3, diver, 400, line)];
}
