import { type Point, blur, clamp, lerp, n, random } from '../../svg';

/** The size of a background tile; it repeats from bottom to top. */
export const tile = { width: 960, height: 2048 };

/** Which of a ground's tiles is being drawn. */
let version = 0;

/** Each ground has several tiles, which follow each other in turn. Near their edges they are alike, so all of them join. */
export function drawTile(number: number, draw: () => string): string {
  version = number;
  try {
    return draw();
  } finally {
    version = 0;
  }
}

/** How far a tile may differ from the others at a height: 0 at its edges, 1 in between. */
function freedom(y: number): number {
  const t = clamp((apart(y, 0) - 90) / 230, 0, 1);
  return t * t * (3 - 2 * t);
}

/** What the first tile has at a height, turning into what the present one has. */
export function varied(first: Height, other: (version: number) => Height): Height {
  if (!version) return first;
  const own = other(version);
  return (x, y) => {
    const share = freedom(y);
    return share ? lerp(first(x, y), own(x, y), share) : first(x, y);
  };
}

/** Places on the present tile: those near the edges stay, the others change sides. */
export const moved = <T extends [x: number, y: number, ...more: number[]]>(places: T[], reach = 0): T[] =>
  version
    ? places.map((place) => {
        const [x, y, ...more] = place;
        if (apart(y, 0) < 90 + reach) return place;
        return (version === 1 ? [tile.width - x, y, ...more] : [x, tile.height - y, ...more]) as T;
      })
    : places;

/** A seed for what doesn't reach the edges. */
export const ownSeed = (seed: number) => seed + 101 * version;

/** How far outlines run beyond the tile, so that their ends never show. */
const margin = 112;

export type Height = (x: number, y: number) => number;

/** Smooth noise from 0 to 1 on a lattice of `rows` that joins at the top and the bottom. */
function lattice(seed: number, rows: number): Height {
  const corner = (i: number, j: number) => {
    const row = ((j % rows) + rows) % rows;
    let hash =
      Math.imul(i + 7919, 374761393) ^ Math.imul(row + 104729, 668265263) ^ Math.imul(seed, 2246822519);
    hash = Math.imul(hash ^ (hash >>> 13), 1274126177);
    return ((hash ^ (hash >>> 16)) >>> 0) / 4294967296;
  };
  const ease = (t: number) => t * t * t * (t * (t * 6 - 15) + 10);
  return (x, y) => {
    const [i, j] = [Math.floor(x), Math.floor(y)];
    const [u, v] = [ease(x - i), ease(y - j)];
    return lerp(lerp(corner(i, j), corner(i + 1, j), u), lerp(corner(i, j + 1), corner(i + 1, j + 1), u), v);
  };
}

/** Hills of about `size`, with finer ones on them; `stretch` draws them out sideways. */
export const hills = (seed: number, size: number, octaves = 4, stretch = 1): Height =>
  varied(hillsOf(seed, size, octaves, stretch), (tile) =>
    hillsOf(seed + 1009 * tile, size, octaves, stretch),
  );

function hillsOf(seed: number, size: number, octaves: number, stretch: number): Height {
  const rows = Math.round(tile.height / size);
  const layers = Array.from({ length: octaves }, (_, i) => lattice(seed + i * 17, rows * 2 ** i));
  const total = 1 - 0.5 ** octaves;
  return (x, y) =>
    layers.reduce((sum, layer, i) => {
      const scale = (2 ** i * rows) / tile.height;
      return sum + 0.5 ** (i + 1) * layer((x * scale) / stretch + i * 5.3, y * scale);
    }, 0) / total;
}

/** The distance of two heights on a tile that repeats. */
export function apart(a: number, b: number): number {
  const distance = Math.abs(a - b) % tile.height;
  return Math.min(distance, tile.height - distance);
}

/** Which edges of a cell a contour joins, by the corners that lie above: top left 8, top right 4, bottom right 2, bottom left 1. */
const joins: Record<number, string[]> = {
  1: ['BL'],
  2: ['RB'],
  3: ['RL'],
  4: ['TR'],
  5: ['TL', 'BR'],
  6: ['TB'],
  7: ['TL'],
  8: ['LT'],
  9: ['BT'],
  10: ['LB', 'RT'],
  11: ['RT'],
  12: ['LR'],
  13: ['BR'],
  14: ['LB'],
};

/** A landscape, measured once on a grid, whose levels can be drawn as outlines. */
export class Relief {
  private readonly columns: number;
  private readonly rows: number;
  private readonly heights: Float64Array;

  constructor(
    readonly at: Height,
    private readonly step = 8,
  ) {
    this.columns = Math.ceil((tile.width + 2 * margin) / step) + 1;
    this.rows = Math.ceil((tile.height + 2 * margin) / step) + 1;
    this.heights = new Float64Array(this.columns * this.rows);
    for (let j = 0; j < this.rows; j++) {
      for (let i = 0; i < this.columns; i++) {
        const edge = i === 0 || j === 0 || i === this.columns - 1 || j === this.rows - 1;
        this.heights[j * this.columns + i] = edge ? -99 : at(i * step - margin, j * step - margin);
      }
    }
  }

  /** Path data of all that lies above a level. */
  above(level: number): string {
    const height = (i: number, j: number) => this.heights[j * this.columns + i] - level;
    const points = new Map<number, Point>();
    const next = new Map<number, number>();
    /** The point where the contour crosses the edge to the right of a corner, or the one below it. */
    const crossing = (i: number, j: number, down: 0 | 1) => {
      const key = (j * this.columns + i) * 2 + down;
      if (!points.has(key)) {
        const [a, b] = [height(i, j), down ? height(i, j + 1) : height(i + 1, j)];
        const t = clamp(a / (a - b), 0.02, 0.98);
        points.set(key, [
          (i + (down ? 0 : t)) * this.step - margin,
          (j + (down ? t : 0)) * this.step - margin,
        ]);
      }
      return key;
    };
    for (let j = 0; j < this.rows - 1; j++) {
      for (let i = 0; i < this.columns - 1; i++) {
        const corners = [height(i, j), height(i + 1, j), height(i + 1, j + 1), height(i, j + 1)];
        const kind = corners.reduce((sum, corner) => sum * 2 + (corner > 0 ? 1 : 0), 0);
        const edge = (name: string) =>
          name === 'T'
            ? crossing(i, j, 0)
            : name === 'B'
              ? crossing(i, j + 1, 0)
              : name === 'L'
                ? crossing(i, j, 1)
                : crossing(i + 1, j, 1);
        for (const [from, to] of joins[kind] ?? []) next.set(edge(from), edge(to));
      }
    }
    return loops(next)
      .map((loop) => smoothLoop(loop.map((key) => points.get(key)!)))
      .join('');
  }
}

function loops(next: Map<number, number>): number[][] {
  const out: number[][] = [];
  while (next.size) {
    let key = next.keys().next().value!;
    const loop: number[] = [];
    while (next.has(key)) {
      loop.push(key);
      const following = next.get(key)!;
      next.delete(key);
      key = following;
    }
    if (loop.length > 5) out.push(loop);
  }
  return out;
}

/** Curves that pass the middles of a loop's sides. */
function smoothLoop(points: Point[]): string {
  const middle = (i: number) => {
    const [a, b] = [points[i % points.length], points[(i + 1) % points.length]];
    return `${n((a[0] + b[0]) / 2)} ${n((a[1] + b[1]) / 2)}`;
  };
  const curves = points.map((_, i) => {
    const [x, y] = points[(i + 1) % points.length];
    return `Q${n(x)} ${n(y)} ${middle(i + 1)}`;
  });
  return `M${middle(0)}${curves.join('')}Z`;
}

/** One level of a landscape: from which height, in which colour, and how high its step is. */
export type Terrace = [level: number, color: string, step?: number, edgeLight?: number];

/** Levels laid on each other like paper, each with a shadow below right and a thin light edge. */
export function terraces(
  relief: Relief,
  levels: Terrace[],
  shadow: string,
  light: string,
  depth = 0.36,
): string {
  return levels
    .map(([level, color, step = 4, edgeLight = 0.18]) => {
      const d = relief.above(level);
      if (!d) return '';
      const drop = `<path d="${d}" transform="translate(${n(step * 0.65)} ${n(step)})" fill="${shadow}" opacity="${depth}"/>`;
      const edge = `<path d="${d}" fill="none" stroke="${light}" stroke-opacity="${edgeLight}" stroke-width="1.6" transform="translate(.8 1.1)"/>`;
      return `${step ? drop : ''}<path d="${d}" fill="${color}"/>${edgeLight ? edge : ''}`;
    })
    .join('');
}

/** Attributes that blur what covers the tile. */
export const soften = (radius: number) => blur(radius, [-80, -80, tile.width + 160, tile.height + 160]);

/** A level with soft edges. */
export const haze = (relief: Relief, level: number, color: string, opacity: number, radius: number) =>
  `<path d="${relief.above(level)}" fill="${color}" opacity="${opacity}" ${soften(radius)}/>`;

/** Draws what stands near the joint a second time on the other side. */
export function repeated(y: number, reach: number, element: string): string {
  if (y < reach) return `${element}<g transform="translate(0 ${tile.height})">${element}</g>`;
  if (y > tile.height - reach) return `${element}<g transform="translate(0 ${-tile.height})">${element}</g>`;
  return element;
}

/** Places on a loose grid where `wanted` holds, from top to bottom. */
export function scatter(
  seed: number,
  gap: number,
  wanted: (x: number, y: number) => boolean,
  spread = 0.9,
): { x: number; y: number; luck: number }[] {
  const chance = random(seed);
  const places: { x: number; y: number; luck: number }[] = [];
  for (let row = 0; row < tile.height; row += gap) {
    for (let column = 0; column < tile.width; column += gap) {
      const x = column + (chance() - 0.5) * gap * spread;
      const y = (row + (chance() - 0.5) * gap * spread + tile.height) % tile.height;
      const luck = chance();
      if (wanted(x, y)) places.push({ x, y, luck });
    }
  }
  return places;
}

export const disc = (x: number, y: number, r: number, color: string, opacity = 1) =>
  `<circle cx="${n(x)}" cy="${n(y)}" r="${n(r)}" fill="${color}"${opacity < 1 ? ` opacity="${n(opacity)}"` : ''}/>`;

/** Round tree tops: all shadows first, then the trees. */
export function trees(
  places: { x: number; y: number; luck: number }[],
  size: number,
  [shadow, leaf, light]: [string, string, string],
): string {
  const radius = (luck: number) => size * (0.7 + luck * 0.7);
  const shadows = places.map(({ x, y, luck }) =>
    repeated(y, 32, disc(x + 2.4, y + 3.6, radius(luck), shadow, 0.5)),
  );
  const crowns = places.map(({ x, y, luck }) => {
    const r = radius(luck);
    return repeated(y, 32, disc(x, y, r, leaf) + disc(x - r * 0.28, y - r * 0.32, r * 0.55, light, 0.8));
  });
  return shadows.join('') + crowns.join('');
}

export const backdrop = (color: string) =>
  `<rect width="${tile.width}" height="${tile.height}" fill="${color}"/>`;
