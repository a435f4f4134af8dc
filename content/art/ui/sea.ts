import type { Drawing } from '../Drawing';
import * as p from './paint';

type Point = readonly [x: number, y: number];
type Blob = (x: number, y: number, r: number, grow?: number) => Point[];

/** A closed curve through all points. */
function smooth(points: readonly Point[]): string {
  const point = (i: number) => points[(i + points.length) % points.length];
  const text = (x: number, y: number) => `${x.toFixed(1)},${y.toFixed(1)}`;
  const curves = points.map((_, i) => {
    const [before, from, to, after] = [point(i - 1), point(i), point(i + 1), point(i + 2)];
    const lead = text(from[0] + (to[0] - before[0]) / 6, from[1] + (to[1] - before[1]) / 6);
    const trail = text(to[0] - (after[0] - from[0]) / 6, to[1] - (after[1] - from[1]) / 6);
    return `C${lead} ${trail} ${text(to[0], to[1])}`;
  });
  return `M${text(...points[0])}${curves.join('')}Z`;
}

/** An uneven round shape that can be drawn again larger, smaller and elsewhere. */
function blob(chance: () => number, rough: number, corners: number, wide = 1, high = 1): Blob {
  const waves = p.times(5, () => [chance() * 2 * Math.PI, chance()]);
  return (x, y, r, grow = 0) =>
    p.times(corners, (i): Point => {
      const angle = (i / corners) * 2 * Math.PI;
      const swell = waves.reduce(
        (sum, [phase, size], k) => sum + (rough * size * Math.sin(angle * (k + 1) + phase)) / (k * 0.55 + 1),
        1,
      );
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
export type GroundName = keyof typeof grounds;

export interface Island {
  x: number;
  y: number;
  size: number;
  seed: number;
  /** Stretches it sideways. */
  wide?: number;
  opacity?: number;
  ground?: GroundName;
}

const high = 0.82;
const coast = (chance: () => number, wide?: number) => blob(chance, 0.32, 30, wide, high);

/** Shallow water, a beach, grass, groves and single trees; or snow, sand, ash and houses in their place. */
export function island({ x, y, size, seed, wide = 1, opacity = 0.75, ground = 'green' }: Island): string {
  const colors: Ground = grounds[ground];
  const chance = p.random(seed);
  const shore = coast(chance, wide);
  const grown = (amount: number) => smooth(shore(x, y, size, size * amount));
  const land = grown(-0.05);
  const spot = (spread: number, power = 1): Point => {
    const [angle, distance] = [chance() * 2 * Math.PI, chance() ** power * size * spread];
    return [x + distance * Math.cos(angle) * wide, y + distance * Math.sin(angle) * high];
  };
  const groves = p.times(5, () => {
    const [gx, gy] = spot(0.55);
    const r = size * (0.2 + chance() * 0.2);
    const grove = blob(chance, 0.34, 14);
    const shape = (...place: Parameters<Blob>) => smooth(grove(...place));
    const softness = p.blur(Math.max(1.5, size * 0.02));
    return (
      p.fill(shape(gx + r * 0.2, gy + r * 0.26, r), '#0F3A3C', `opacity=".4" filter="${softness}"`) +
      p.fill(shape(gx, gy, r), p.linear(colors.groves, 60), 'opacity=".8"') +
      p.fill(shape(gx - r * 0.1, gy - r * 0.12, r * 0.55), colors.shine, 'opacity=".28"')
    );
  });
  const trees = p.times(Math.round(size * 0.62), () => {
    const [tx, ty] = spot(0.92, 0.55);
    return [tx, ty, size * 0.014 + 3 + chance() * size * 0.022];
  });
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
  const rim = coast(p.random(look.seed), look.wide)(0, 0, look.size, look.size);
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
    const [x, y, length] = [chance() * width, 8 + chance() * (height - 16), 10 + chance() * 26];
    const wave = `M${x.toFixed(1)},${y.toFixed(1)}q${(length / 2).toFixed(1)},${(-length * 0.22).toFixed(1)} ${length.toFixed(1)},0`;
    (i % 3 ? light : dark).push(wave);
  }
  return [
    p.fill(p.box(0, 0, width, height), tiles ? colors[0] : p.linear(colors)),
    ...patches,
    p.line(light.join(''), '#8FE3E8', 1.8, 'stroke-linecap="round" opacity=".15"'),
    p.line(dark.join(''), '#052636', 2.4, 'stroke-linecap="round" opacity=".3"'),
  ].join('');
}

/**
 * A cloud around the origin: noise shaped by a soft ellipse, lit from the upper left.
 * `low` is the colour of its shaded side, as three parts from 0 to 1.
 */
export function cloud(width: number, seed: number, low = [0.5, 0.77, 0.86]): string {
  const size = (value: number) => value.toFixed(1);
  const frequency = 3.4 / width;
  const density =
    `<feTurbulence type="fractalNoise" baseFrequency="${(frequency * 0.8).toFixed(5)} ${(frequency * 1.15).toFixed(5)}" numOctaves="4" seed="${seed}"/>` +
    '<feColorMatrix values="0 0 0 0 0 0 0 0 0 0 0 0 0 0 0 1 0 0 0 0" result="noise"/>' +
    '<feComposite in="noise" in2="SourceAlpha" operator="arithmetic" k1="0" k2="1" k3="1" k4="-1.02" result="raw"/>' +
    '<feComponentTransfer result="shape"><feFuncA type="linear" slope="3.2"/></feComponentTransfer>';
  const tones = low
    .map(
      (value, i) => `<feFunc${'RGB'[i]} type="table" tableValues="${value} ${value} ${(value + 1) / 2} 1"/>`,
    )
    .join('');
  const light =
    '<feComponentTransfer in="raw" result="height"><feFuncA type="linear" slope="1.25"/></feComponentTransfer>' +
    `<feGaussianBlur in="height" stdDeviation="${size(width * 0.007)}" result="soft"/>` +
    `<feDiffuseLighting in="soft" surfaceScale="${size(width * 0.065)}" diffuseConstant="1.12" lighting-color="#fff" result="lit"><feDistantLight azimuth="232" elevation="58"/></feDiffuseLighting>` +
    // Without this blur, rings appear.
    `<feGaussianBlur in="lit" stdDeviation="${size(Math.max(2.2, width * 0.0095))}" result="even"/>` +
    `<feComponentTransfer in="even" result="toned">${tones}</feComponentTransfer>` +
    '<feComposite in="toned" in2="shape" operator="in"/>';
  const shadow =
    `<feGaussianBlur stdDeviation="${size(width * 0.02)}"/>` +
    '<feColorMatrix values="0 0 0 0 .01 0 0 0 0 .11 0 0 0 0 .17 0 0 0 1 0"/>';
  const veil = p.radial([
    ['#fff', 0, 1],
    ['#fff', 0.35, 0.8],
    ['#fff', 0.7, 0.38],
    ['#fff', 1, 0],
  ]);
  const [w, h] = [width, width * 0.62];
  const puff = (steps: string) =>
    p.fill(
      `M${-w / 2},${-h / 2}H${w / 2}V${h / 2}H${-w / 2}Z`,
      veil,
      `filter="${p.filter('x="0" y="0" width="1" height="1" color-interpolation-filters="sRGB"', density + steps)}"`,
    );
  return (
    p.at(width * 0.16, width * 0.27, p.faded(0.34, puff(shadow)), 1, -18) + p.at(0, 0, puff(light), 1, -18)
  );
}
