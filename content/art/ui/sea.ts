/*
 * Draws islands, open water and clouds as strings of SVG markup. A seeded `chance` shapes rings of
 * points in `blob`, `smooth` turns a ring into path text, and the helpers of `p` paint that path
 * in layers, where later ones cover earlier ones. Each picture draws its numbers from one
 * `p.random(seed)` in a fixed order, so adding or moving a `chance()` call changes all that comes
 * after it. `isle` also repeats the first draws of `island` to measure it before it is drawn.
 */
import type { Drawing } from '../Drawing';
import * as p from './paint';

type Point = readonly [x: number, y: number];
type Blob = (x: number, y: number, r: number, grow?: number) => Point[];

/** A closed curve through all points. */
function smooth(points: readonly Point[]): string {
  // Wraps round both ends: with 30 points, -1 gives the last and 31 the second. An empty list
  // fails below, at `points[0]`.
  const point = (i: number) => points[(i + points.length) % points.length];
  const text = (x: number, y: number) => `${x.toFixed(1)},${y.toFixed(1)}`;
  const curves = points.map((_, i) => {
    const [before, from, to, after] = [point(i - 1), point(i), point(i + 1), point(i + 2)];
    // Each handle is a sixth of the way between the two neighbours of its point. The `trail` into
    // a point and the next `lead` out of it therefore lie on one straight line, and the curve has
    // no corner there.
    const lead = text(from[0] + (to[0] - before[0]) / 6, from[1] + (to[1] - before[1]) / 6);
    const trail = text(to[0] - (after[0] - from[0]) / 6, to[1] - (after[1] - from[1]) / 6);
    return `C${lead} ${trail} ${text(to[0], to[1])}`;
  });
  return `M${text(...points[0])}${curves.join('')}Z`;
}

/** An uneven round shape that can be drawn again larger, smaller and elsewhere. */
function blob(chance: () => number, rough: number, corners: number, wide = 1, high = 1): Blob {
  // Drawn once, outside the returned function, so each call gives the same outline at another
  // place or size. This takes ten numbers from `chance`.
  const waves = p.times(5, () => [chance() * 2 * Math.PI, chance()]);
  return (x, y, r, grow = 0) =>
    p.times(corners, (i): Point => {
      const angle = (i / corners) * 2 * Math.PI;
      // Whole numbers of waves go round, so the end meets the start. With `chance()` from 0 to 1
      // and `rough` 0.32, the five waves add up to less than 0.9, so `swell` stays above 0.1 and
      // the radius never turns negative.
      const swell = waves.reduce(
        (sum, [phase, size], k) => sum + (rough * size * Math.sin(angle * (k + 1) + phase)) / (k * 0.55 + 1),
        1,
      );
      // `grow` is added after the swell: it lays an even band round the shape, where a larger `r`
      // would exaggerate the bumps.
      const radius = r * swell + grow;
      return [x + radius * Math.cos(angle) * wide, y + radius * Math.sin(angle) * high];
    });
}

/** What an island is made of. */
interface Ground {
  beach: string;
  land: string[];
  groves: string[];
  shine: string;
  /** Trees, or what stands there in their place, and the light on them. */
  trees: readonly [string, string];
  /**
   * The thin line of light just inside the coast.
   */
  edge: string;
}

const grounds = {
  green: {
    beach: '#BFB58A',
    land: ['#4F8A5E', '#2C6450', '#1E4C46'],
    groves: ['#7FB070', '#3E7B58', '#2A5F4C'],
    shine: '#9CC685',
    trees: ['#2F6B4E', '#7DB06E'],
    edge: '#C9E8A8',
  },
  snow: {
    beach: '#7E93A8',
    land: ['#F4FAFF', '#BFD6EC', '#8FB0D0'],
    groves: ['#FFFFFF', '#D6E6F5', '#A4C1DC'],
    shine: '#FFFFFF',
    trees: ['#3F6A78', '#EAF6FF'],
    edge: '#FFFFFF',
  },
  sand: {
    beach: '#E8D29A',
    land: ['#E2B36A', '#B87A40', '#8A4F2C'],
    groves: ['#F0C887', '#C98B4E', '#9A5B33'],
    shine: '#FFE3AE',
    trees: ['#7A4426', '#F3CF93'],
    edge: '#FFE9BE',
  },
  ash: {
    beach: '#3A2A2C',
    land: ['#5B4347', '#372A30', '#211A22'],
    groves: ['#6B4A48', '#3D2C31', '#241B22'],
    shine: '#FF8A3C',
    trees: ['#E2501E', '#FFC45A'],
    edge: '#FF9A5A',
  },
  city: {
    beach: '#6F7E9C',
    land: ['#4A5B80', '#2E3C5E', '#1D2742'],
    groves: ['#5F729B', '#394970', '#243052'],
    shine: '#8FB4E8',
    trees: ['#202B48', '#FFD978'],
    edge: '#B9D3FF',
  },
} satisfies Record<string, Ground>;
/**
 * `satisfies` checks each entry yet keeps its key, so this is a union of the exact names, and a
 * new ground joins it by itself.
 */
export type GroundName = keyof typeof grounds;

export interface Island {
  x: number;
  y: number;
  /**
   * The radius that the coast swings around, before stretching; the water reaches further out.
   */
  size: number;
  seed: number;
  /** Stretches it sideways. */
  wide?: number;
  opacity?: number;
  ground?: GroundName;
}

/**
 * Flattens the coast and the scatter of trees and groves alike, so both keep to the same oval.
 */
const high = 0.82;
const coast = (chance: () => number, wide?: number) => blob(chance, 0.32, 30, wide, high);

/** Shallow water, a beach, grass, groves and single trees; or snow, sand, ash and houses in their place. */
export function island({ x, y, size, seed, wide = 1, opacity = 0.75, ground = 'green' }: Island): string {
  const colors: Ground = grounds[ground];
  const chance = p.random(seed);
  // Must stay the first use of `chance`: `isle` builds the same coast from a fresh
  // `p.random(seed)`.
  const shore = coast(chance, wide);
  const grown = (amount: number) => smooth(shore(x, y, size, size * amount));
  // At size 200 the land ends 10 inside the coast and the beach 6 outside it, which leaves a strip
  // of sand 16 wide.
  const land = grown(-0.05);
  const spot = (spread: number, power = 1): Point => {
    // A `power` below 1 pushes spots outward: 0.25 becomes about 0.47 with 0.55. Trees thus spread
    // over the land, while groves, with 1, crowd the middle.
    const [angle, distance] = [chance() * 2 * Math.PI, chance() ** power * size * spread];
    return [x + distance * Math.cos(angle) * wide, y + distance * Math.sin(angle) * high];
  };
  const groves = p.times(5, () => {
    const [gx, gy] = spot(0.55);
    const r = size * (0.2 + chance() * 0.2);
    // One blob serves shadow, body and shine, so the three match in outline.
    const grove = blob(chance, 0.34, 14);
    const shape = (...place: Parameters<Blob>) => smooth(grove(...place));
    // Below size 75 the floor of 1.5 holds, which keeps small shadows soft.
    const softness = p.blur(Math.max(1.5, size * 0.02));
    return (
      p.fill(shape(gx + r * 0.2, gy + r * 0.26, r), '#0F3A3C', `opacity=".4" filter="${softness}"`) +
      p.fill(shape(gx, gy, r), p.linear(colors.groves, 60), 'opacity=".8"') +
      p.fill(shape(gx - r * 0.1, gy - r * 0.12, r * 0.55), colors.shine, 'opacity=".28"')
    );
  });
  // Size 100 gives 62 trees with radii from 4.4 to 6.6.
  const trees = p.times(Math.round(size * 0.62), () => {
    const [tx, ty] = spot(0.92, 0.55);
    return [tx, ty, size * 0.014 + 3 + chance() * size * 0.022];
  });
  // Joins all crowns into one path, so that overlapping shadows don't darken each other.
  const crowns = (dx: number, dy: number, scale: number) =>
    trees.map(([tx, ty, r]) => p.circle(tx + dx * r, ty + dy * r, r * scale)).join('');
  const water =
    p.fill(grown(0.5), '#1E8C96', `opacity=".32" filter="${p.blur(size * 0.16)}"`) +
    p.fill(grown(0.26), '#2BA7A6', `opacity=".42" filter="${p.blur(size * 0.05)}"`) +
    p.fill(grown(0.12), '#58C9BE', `opacity=".45" filter="${p.blur(2)}"`) +
    p.line(grown(0.055), '#DFFBF5', 2.2, 'opacity=".4"');
  const wood =
    groves.join('') +
    p.fill(crowns(0.5, 0.6, 1), '#0B3034', 'opacity=".5"') +
    p.fill(crowns(0, 0, 1), colors.trees[0]) +
    p.fill(crowns(-0.25, -0.3, 0.5), colors.trees[1], 'opacity=".75"');
  // Both lines are cut off at the land's outline. The dark one is moved up and left and so shows
  // most at the lower right; the light one is moved the other way and shows at the upper left.
  const edges =
    p.line(
      land,
      '#0A2E36',
      size * 0.1,
      `opacity=".35" transform="translate(${-size * 0.03},${-size * 0.04})"`,
    ) + p.line(land, colors.edge, 3, 'opacity=".4" transform="translate(1.5,2)"');
  return p.faded(
    opacity,
    water +
      p.fill(grown(0.03), colors.beach) +
      p.fill(land, p.linear(colors.land, 60)) +
      p.inside(land, wood + edges),
  );
}

/** An island as a picture, with room for all of the water that shines around it. */
export function isle(name: string, look: Omit<Island, 'x' | 'y'>, density: number): Drawing {
  // Grows by the full size, though the widest water grows by half of it. The rest is room for that
  // water's blur.
  const rim = coast(p.random(look.seed), look.wide)(0, 0, look.size, look.size);
  // Twice the farthest reach to either side keeps the island's centre in the middle: a reach of
  // 210.3 gives 422.
  const [width, height] = [0, 1].map(
    (axis) => 2 * Math.ceil(Math.max(...rim.map((at) => Math.abs(at[axis])))),
  );
  return p.drawing(name, width, height, () => island({ ...look, x: width / 2, y: height / 2 }), { density });
}

export interface Sea {
  width: number;
  height: number;
  seed: number;
  /** From top to bottom. */
  colors?: string[];
  waves?: number;
  /** The lower edge goes on at the upper one. */
  tiles?: boolean;
}

/** Deep water with slow patches of light and short waves. */
export function sea({
  width,
  height,
  seed,
  colors = ['#146A82', '#0F566E', '#0C4259'],
  waves = 260,
  tiles,
}: Sea): string {
  const chance = p.random(seed);
  // What crosses an edge of a tile comes in again at the other.
  const echo = (y: number, reach: number) => (tiles ? [y, y < reach ? y + height : y - height] : [y]);
  const patches = p.times(Math.round(height / 190), (i) => {
    const [x, y, r] = [chance() * width, chance() * height, 160 + chance() * 220];
    const color = i % 2 ? '#17697C' : '#072C40';
    return echo(y, height / 2)
      .map((at) =>
        p.at(
          x,
          at,
          p.fill(p.ellipse(0, 0, r * 1.3, r * 0.7), color, `opacity=".35" filter="${p.blur(50)}"`),
          1,
          -18,
        ),
      )
      .join('');
  });
  const [light, dark]: [string[], string[]] = [[], []];
  for (let i = 0; i < waves; i++) {
    // Waves keep 8 away from the upper and lower edges and rise less than 4, so they need no echo
    // in a tile.
    const [x, y, length] = [chance() * width, 8 + chance() * (height - 16), 10 + chance() * 26];
    const wave = `M${x.toFixed(1)},${y.toFixed(1)}q${(length / 2).toFixed(1)},${(-length * 0.22).toFixed(1)} ${length.toFixed(1)},0`;
    // Every third wave is dark, beginning with the first. Two joined paths then need just two
    // strokes.
    (i % 3 ? light : dark).push(wave);
  }
  // A tile gets one flat colour, because a gradient would show a seam where the lower edge meets
  // the upper one.
  return [
    p.fill(p.box(0, 0, width, height), tiles ? colors[0] : p.linear(colors)),
    ...patches,
    p.line(light.join(''), '#8FE3E8', 1.8, 'stroke-linecap="round" opacity=".15"'),
    p.line(dark.join(''), '#052636', 2.4, 'stroke-linecap="round" opacity=".3"'),
  ].join('');
}

/** A cloud around the origin: round tops, lit from the upper left. `low` is the colour of its shaded side. */
export function cloud(width: number, seed: number, low = '#9CCBE0'): string {
  const chance = p.random(seed);
  // From brightest to darkest; the choice by `shade` below relies on this order.
  const paints = [0.6, 0.25, 0].map((light) =>
    p.radial(
      [
        ['#fff', 0.25],
        [p.lighter(low, 0.6 + light * 0.4), 0.65],
        [p.lighter(low, light), 1],
      ],
      ...([0.36, 0.28, 0.74] as const),
    ),
  );
  const count = 52;
  const puffs = p
    .times(count, (i) => {
      // Steps of 2.4 radians with a square root for the distance spread the puffs evenly over the
      // oval, without rows or a crowded centre.
      const [angle, away] = [i * 2.4 + chance(), Math.sqrt((i + 0.5) / count)];
      const x = Math.cos(angle) * away * width * 0.41;
      const y = Math.sin(angle) * away * width * (0.15 + chance() * 0.06);
      return { x, y, r: width * (0.045 + 0.05 * (1 - away * away) + chance() * 0.035) };
    })
    .sort((one, other) => one.y + one.r - other.y - other.r);
  // The puffs are sorted by their lower edge, so lower ones cover those behind them.
  const tops = puffs.map(({ x, y, r }) => {
    // Grows to the right and downward. At width 100, a puff at (20, 5) gets 0.13 and the darkest
    // paint, one at (-20, 0) gets -0.08 and the brightest.
    const shade = (x * 0.4 + y) / width;
    return p.fill(p.circle(x, y, r), paints[shade > 0.08 ? 2 : shade > -0.06 ? 1 : 0]);
  });
  const whole = puffs.map(({ x, y, r }) => p.circle(x, y, r)).join('');
  const blurred = (size: number) => `filter="${p.blur(width * size)}"`;
  return (
    p.at(width * 0.16, width * 0.27, p.fill(whole, '#031C2B', `opacity=".3" ${blurred(0.03)}`), 1, -10) +
    p.at(
      0,
      0,
      p.fill(whole, '#fff', `opacity=".55" ${blurred(0.016)}`) + `<g ${blurred(0.005)}>${tops.join('')}</g>`,
      1,
      -10,
    )
  );
}
