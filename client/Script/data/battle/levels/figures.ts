import { hunter } from './fleet';

/** One enemy of a figure; times count from the figure's start. */
export interface Spawn {
  at: number;
  enemy: number;
  x: number;
  y?: number;
  /** A flight with its side: "bow_1001_2"; bosses of many parts have none. */
  flight?: string;
  /** Follows in a loop; without it the enemy leaves at the end of its flight. */
  loop?: string;
  warn?: 'boss';
  /** Seconds behind a shield that everybody sees. */
  shield?: number;
}

/** A few seconds of choreography. */
export interface Figure {
  spawns: Spawn[];
  /** Seconds until the next figure may begin. */
  length: number;
}

export type Side = 'left' | 'right';

/** `_1` flights start on the left and lead to the right; from the right they are mirrored. */
const sided = (flight: string, side: Side) => `${flight}_${side === 'left' ? 1 : 2}`;
const sign = (side: Side) => (side === 'left' ? -1 : 1);

function figure(spawns: Spawn[], pause: number): Figure {
  return { spawns, length: spawns.reduce((last, { at }) => Math.max(last, at), 0) + pause };
}

const each = (count: number, make: (i: number) => Spawn): Spawn[] =>
  Array.from({ length: count }, (_, i) => make(i));

/** Nothing new for a while. */
export const rest = (seconds: number): Figure => ({ spawns: [], length: seconds });

/** Several figures at the same time. */
export const together = (...figures: Figure[]): Figure => ({
  spawns: figures.flatMap(({ spawns }) => spawns),
  length: Math.max(...figures.map(({ length }) => length)),
});

/** The figure, some seconds later. Takes it over: a figure is written where it is played. */
export function later(seconds: number, { spawns, length }: Figure): Figure {
  for (const spawn of spawns) spawn.at += seconds;
  return { spawns, length: length + seconds };
}

/** The mirror image of a flight. */
export const otherSide = (flight: string) => flight.slice(0, -1) + (flight.endsWith('1') ? 2 : 1);

/** The figure as a mirror shows it. */
export const mirrored = ({ spawns, length }: Figure): Figure => ({
  spawns: spawns.map((spawn) => ({
    ...spawn,
    x: -spawn.x,
    flight: spawn.flight && otherSide(spawn.flight),
    loop: spawn.loop && otherSide(spawn.loop),
  })),
  length,
});

/** The figure with another plane in every `nth` place. */
export function mixed(plane: number, nth: number, figure: Figure): Figure {
  figure.spawns.forEach((spawn, i) => {
    if (i % nth === nth - 1) spawn.enemy = plane;
  });
  return figure;
}

/** One behind the other on the same curve, starting `x` from the middle on their side. */
export const snake = (
  plane: number,
  flight: string,
  count: number,
  side: Side,
  x = 100,
  every = 0.32,
): Figure =>
  figure(
    each(count, (i) => ({ at: i * every, enemy: plane, x: sign(side) * x, flight: sided(flight, side) })),
    1.6,
  );

/** Two snakes, each the mirror image of the other. */
export const twins = (plane: number, flight: string, count: number, x = 100, every = 0.36): Figure =>
  together(snake(plane, flight, count, 'left', x, every), snake(plane, flight, count, 'right', x, every));

/** Two snakes that bend outwards from the middle. */
export const split = (plane: number, flight: string, count: number, x = 60, every = 0.36): Figure =>
  together(
    figure(
      each(count, (i) => ({ at: i * every, enemy: plane, x, flight: `${flight}_1` })),
      1.6,
    ),
    figure(
      each(count, (i) => ({ at: i * every, enemy: plane, x: -x, flight: `${flight}_2` })),
      1.6,
    ),
  );

/** A wedge, point first. */
export const vee = (plane: number, count: number, x = 0, gap = 95): Figure =>
  figure(
    each(count, (i) => {
      const row = Math.ceil(i / 2);
      return { at: row * 0.22, enemy: plane, x: x + row * gap * (i % 2 ? -1 : 1), flight: 'line_1002_1' };
    }),
    1.5,
  );

/** A line abreast with one hole to slip through. Places count from the left. */
export const wall = (plane: number, hole: number, places = 8): Figure =>
  figure(
    each(places, (i) => ({
      at: 0,
      enemy: plane,
      x: Math.round(-415 + (830 / (places - 1)) * i),
      flight: 'line_1002_1',
    })).filter((_, i) => i !== hole),
    1.8,
  );

/** A slanting line from one side to the other. */
export const stairs = (plane: number, count: number, side: Side, every = 0.3): Figure =>
  figure(
    each(count, (i) => ({
      at: i * every,
      enemy: plane,
      x: Math.round(sign(side) * (390 - (780 / (count - 1)) * i)),
      flight: 'line_1002_1',
    })),
    1.4,
  );

/** One after the other, all over the width, never two in a row in the same place. */
export const rain = (plane: number, count: number, every = 0.5, flight = 'line_1002'): Figure =>
  figure(
    each(count, (i) => ({
      at: i * every,
      enemy: plane,
      x: Math.round(-390 + 780 * ((0.5 + i * 0.618034) % 1)),
      flight: `${flight}_${(i % 2) + 1}`,
    })),
    1.2,
  );

/** Columns of planes at the given places. */
export const columns = (plane: number, places: number[], count: number, every = 0.3): Figure =>
  figure(
    places.flatMap((x) => each(count, (i) => ({ at: i * every, enemy: plane, x, flight: 'line_1002_1' }))),
    1.5,
  );

/** In from the sides in turn, each at a height of its own. */
export const raid = (plane: number, count: number, flight = 'side_1001', every = 0.45): Figure =>
  figure(
    each(count, (i) => ({
      at: i * every,
      enemy: plane,
      x: 0,
      y: 180 - 90 * (i % 6),
      flight: `${flight}_${(i % 2) + 1}`,
    })),
    2.2,
  );

/** Places of a formation: x from its middle, y from its height. */
export type Shape = [x: number, y: number][];

/** A wedge that points at the player, or away from him with a `depth` below 0. */
export const arrow = (count: number, gap = 175, depth = 60): Shape =>
  Array.from({ length: count }, (_, i) => {
    const row = Math.ceil(i / 2);
    return [row * gap * (i % 2 ? -1 : 1), row * depth];
  });

/** Side by side, or in steps from left to right. */
export const abreast = (count: number, gap = 190, step = 0): Shape =>
  Array.from({ length: count }, (_, i) => {
    const place = i - (count - 1) / 2;
    return [Math.round(place * gap), Math.round(place * step)];
  });

/** Strong planes that take their places together, shoot, and leave. */
export const hold = (plane: number, shape: Shape, x = 0, y = 0): Figure =>
  figure(
    shape.map(([dx, dy], i) => ({
      at: Math.ceil(i / 2) * 0.15,
      enemy: plane,
      x: x + dx,
      y: y + dy,
      flight: 'hold_2001_1',
    })),
    3,
  );

/** Light planes that circle around a leader, left of the middle. */
export const carousel = (leader: number, plane: number, count: number): Figure =>
  together(
    hold(leader, [[-200, -30]]),
    figure(
      each(count, (i) => ({ at: (i * 2.2) / count, enemy: plane, x: 0, flight: 'orbit_1001_1' })),
      3,
    ),
  );

/** Strong planes from both sides, each pair at a height of its own above the middle. */
export const pincer = (plane: number, heights: number[] = [420]): Figure =>
  figure(
    heights.flatMap((height, i) =>
      [1, 2].map((side) => ({
        at: i * 0.3,
        enemy: plane,
        x: 0,
        y: height - 300,
        flight: `flank_2001_${side}`,
      })),
    ),
    3,
  );

/** Rows that cross in turn from both sides, each lower than the last. */
export const lanes = (plane: number, count: number, rows = 3, every = 0.3): Figure =>
  figure(
    Array.from({ length: rows }, (_, row) =>
      each(count, (i) => ({
        at: row * 0.5 + i * every,
        enemy: plane,
        x: 0,
        y: 230 - 190 * row,
        flight: `cross_1001_${(row % 2) + 1}`,
      })),
    ).flat(),
    2,
  );

/** A leader, two strong planes beside it and four light ones ahead, down the screen as one. */
export const squadron = (leader: number, wing: number, plane: number): Figure => {
  const places: [enemy: number, x: number, at: number][] = [
    ...[-270, -90, 90, 270].map((x): [number, number, number] => [plane, x, Math.abs(x) / 450]),
    [leader, 0, 1.1],
    [wing, -230, 1.3],
    [wing, 230, 1.3],
  ];
  return figure(
    places.map(([enemy, x, at]) => ({ at, enemy, x, flight: 'march_2001_1' })),
    3,
  );
};

/** Slow planes that cross or march through. */
export const convoy = (
  plane: number,
  flight: string,
  count: number,
  side: Side,
  x = 0,
  every = 2.2,
): Figure =>
  figure(
    each(count, (i) => ({ at: i * every, enemy: plane, x: sign(side) * x, flight: sided(flight, side) })),
    2.5,
  );

/** Rockets that nothing stops, each lane announced. */
export const rockets = (plane: number, lanes: number[], every = 1.1): Figure =>
  figure(
    lanes.map((x, i) => ({ at: i * every, enemy: plane, x, flight: 'rocket_1001_1' })),
    1,
  );

/** A lone plane that brings a pickup. */
export const supply = (plane: number, x = 0): Figure =>
  figure([{ at: 0, enemy: plane, x, flight: 'wave_1001_1' }], 0.8);

/** A big plane can't be hurt before it is in its place. */
const bigPlane = (loop: string) => ({ flight: 'boss_4001_1', loop, shield: 2.5 });

/** Announced, it flies in and stays until it is destroyed. A boss of many parts moves by itself. */
export const boss = (id: number, loop?: string): Figure => ({
  spawns: [{ at: 2.2, enemy: id, x: 0, warn: 'boss', ...(loop ? bigPlane(loop) : {}) }],
  length: 5,
});

/** A strong plane that holds the middle, without a warning. */
export const champion = (id: number, loop: string): Figure => ({
  spawns: [{ at: 1, enemy: id, x: 0, ...bigPlane(loop) }],
  length: 4,
});

/** A big plane with light ones around it when it comes; later, it summons others itself. */
export const heralded = (big: Figure, help: (side: -1 | 1) => Figure): Figure =>
  together(big, help(-1), later(4, help(1)));

/** Who summons nobody, or too few, gets help all through the fight, from both sides in turn; `until` counts seconds. */
export function escorted(big: Figure, help: (side: -1 | 1) => Figure, until = 22): Figure {
  const more: Figure[] = [];
  for (let at = 8.5; at <= until; at += 4.5) more.push(later(at, help(more.length % 2 ? 1 : -1)));
  return together(heralded(big, help), ...more);
}

/** Hunters, one after the other. Each carries a hoard: in a long fight, skills are needed again and again. */
export const hunters = (): Figure => later(8.5, convoy(hunter, 'wave_1001', 4, 'left', 0, 4.5));
