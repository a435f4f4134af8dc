import type { Drawing } from '../Drawing';

/** A colour in a gradient: its place from 0 to 1 and its opacity may be left out. */
export type Stop = string | [color: string, at: number, opacity?: number];
/** A corner of a polygon, with a rounding of its own if need be. */
export type Corner = [x: number, y: number, round?: number];

/** Colours that the whole interface shares. */
export const ink = '#081126';
export const rim = '#38C6F4';
export const gold = '#FFC64B';
export const shade = '#020617';

// --- definitions: gradients, filters and clips of the drawing being written ---

let definitions = new Map<string, string>();

/** Puts a definition into the drawing, once, and gives the reference to it. Its id differs from those of battle art. */
function define(element: string): string {
  let id = definitions.get(element);
  if (!id) definitions.set(element, (id = `u${definitions.size.toString(36)}`));
  return `url(#${id})`;
}

/** A picture whose body may use gradients, filters and clips of this module. */
export function drawing(
  name: string,
  width: number,
  height: number,
  body: () => string,
  more: Omit<Drawing, 'name' | 'width' | 'height' | 'svg'> = {},
): Drawing {
  const svg = () => {
    definitions = new Map();
    const elements = body();
    const defs = [...definitions].map(([element, id]) => element.replace(' ', ` id="${id}" `));
    return `<defs>${defs.join('')}</defs>${elements}`;
  };
  return { name, width, height, svg, ...more };
}

// --- numbers and colours ---

const round = (value: number) => Math.round(value * 100) / 100;
const channels = (color: string) => [1, 3, 5].map((at) => parseInt(color.slice(at, at + 2), 16));

/** From one "#rrggbb" towards another. */
export function mix(from: string, to: string, amount: number): string {
  const target = channels(to);
  const mixed = channels(from).map((value, i) => Math.round(value + (target[i] - value) * amount));
  return `#${mixed.map((value) => value.toString(16).padStart(2, '0')).join('')}`;
}
export const lighter = (color: string, amount: number) => mix(color, '#ffffff', amount);
export const darker = (color: string, amount: number) => mix(color, '#04081a', amount);

/** The same numbers from 0 to 1 for the same seed. */
export function random(seed: number): () => number {
  let state = seed >>> 0;
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let t = Math.imul(state ^ (state >>> 15), 1 | state);
    t = (t + Math.imul(t ^ (t >>> 7), 61 | t)) ^ t;
    return ((t ^ (t >>> 14)) >>> 0) / 4294967296;
  };
}

/** A list of `count` values made from their place. */
export const times = <T>(count: number, make: (i: number) => T): T[] =>
  Array.from({ length: count }, (_, i) => make(i));

// --- gradients ---

function stopsOf(stops: readonly Stop[]): string {
  return stops
    .map((stop, i) => {
      const [color, at, opacity] =
        typeof stop === 'string' ? [stop, stops.length > 1 ? i / (stops.length - 1) : 0] : stop;
      const faded = opacity === undefined ? '' : ` stop-opacity="${opacity}"`;
      return `<stop offset="${round(at)}" stop-color="${color}"${faded}/>`;
    })
    .join('');
}

/** Along the box of the shape that it fills: 90 is downwards, 0 to the right. */
export function linear(stops: readonly Stop[], angle = 90): string {
  const radians = (angle * Math.PI) / 180;
  const [x, y] = [Math.cos(radians), Math.sin(radians)];
  const reach = 0.5 / Math.max(Math.abs(x), Math.abs(y));
  const ends = [0.5 - x * reach, 0.5 - y * reach, 0.5 + x * reach, 0.5 + y * reach].map(round);
  return define(
    `<linearGradient x1="${ends[0]}" y1="${ends[1]}" x2="${ends[2]}" y2="${ends[3]}">${stopsOf(stops)}</linearGradient>`,
  );
}

/** Between two points of the drawing. */
export const linearAt = (stops: readonly Stop[], x1: number, y1: number, x2: number, y2: number) =>
  define(
    `<linearGradient gradientUnits="userSpaceOnUse" x1="${x1}" y1="${y1}" x2="${x2}" y2="${y2}">${stopsOf(stops)}</linearGradient>`,
  );

/** Around a point of the shape's box, the brightest spot aside from it if asked. */
export function radial(stops: readonly Stop[], x = 0.5, y = 0.5, r = 0.5, lightX = x, lightY = y): string {
  const spot = lightX === x && lightY === y ? '' : ` fx="${lightX}" fy="${lightY}"`;
  return define(`<radialGradient cx="${x}" cy="${y}" r="${r}"${spot}>${stopsOf(stops)}</radialGradient>`);
}

/** Around a point of the drawing. */
export const radialAt = (stops: readonly Stop[], x: number, y: number, r: number) =>
  define(
    `<radialGradient gradientUnits="userSpaceOnUse" cx="${round(x)}" cy="${round(y)}" r="${round(r)}">${stopsOf(stops)}</radialGradient>`,
  );

// --- filters and clips ---

/** `reach`: how far the blur may run out, in sizes of the shape. Thin shapes need more. */
export const blur = (size: number, reach = 0.6) =>
  define(
    `<filter x="${-reach}" y="${-reach}" width="${1 + 2 * reach}" height="${1 + 2 * reach}"><feGaussianBlur stdDeviation="${round(size)}"/></filter>`,
  );

/** A filter written out. */
export const filter = (attributes: string, steps: string) =>
  define(`<filter ${attributes}>${steps}</filter>`);

export const clipTo = (...paths: string[]) =>
  define(`<clipPath >${paths.map((d) => `<path d="${d}"/>`).join('')}</clipPath>`);

/** Elements of which only what lies in the shape shows. */
export const inside = (d: string, body: string, extra = '') =>
  `<g clip-path="${clipTo(d)}"${extra && ` ${extra}`}>${body}</g>`;

// --- shapes, as path data ---

export function box(x: number, y: number, width: number, height: number, radius = 0): string {
  const r = round(Math.min(radius, width / 2, height / 2));
  const [left, top, right, bottom] = [x, y, x + width, y + height].map(round);
  if (!r) return `M${left},${top}H${right}V${bottom}H${left}Z`;
  const arc = (dx: number, dy: number) => `a${r},${r} 0 0 1 ${dx},${dy}`;
  return `M${round(left + r)},${top}H${round(right - r)}${arc(r, r)}V${round(bottom - r)}${arc(-r, r)}H${round(left + r)}${arc(-r, -r)}V${round(top + r)}${arc(r, -r)}Z`;
}

export const ellipse = (x: number, y: number, rx: number, ry: number) =>
  `M${round(x - rx)},${round(y)}a${round(rx)},${round(ry)} 0 1 1 ${round(2 * rx)},0a${round(rx)},${round(ry)} 0 1 1 ${round(-2 * rx)},0Z`;
export const circle = (x: number, y: number, r: number) => ellipse(x, y, r, r);

export const polygon = (points: readonly (readonly number[])[]) =>
  `M${points.map(([x, y]) => `${round(x)},${round(y)}`).join('L')}Z`;

const around = (x: number, y: number, count: number, start: number, radius: (i: number) => number) =>
  times(count, (i): [number, number] => {
    const angle = ((start + (i * 360) / count) * Math.PI) / 180;
    return [x + radius(i) * Math.cos(angle), y + radius(i) * Math.sin(angle)];
  });

/** A regular polygon; its first corner points up. */
export const regular = (x: number, y: number, r: number, corners: number, start = -90) =>
  polygon(around(x, y, corners, start, () => r));

export const star = (x: number, y: number, outer: number, inner: number, rounding = 0, points = 5) => {
  const corners = around(x, y, points * 2, -90, (i) => (i % 2 ? inner : outer));
  return rounding ? rounded(corners, rounding) : polygon(corners);
};

/** A polygon with rounded corners. */
export function rounded(corners: readonly Corner[], radius = 6): string {
  const towards = (from: Corner, to: Corner, distance: number) => {
    const length = Math.hypot(to[0] - from[0], to[1] - from[1]);
    const part = Math.min(distance, length / 2) / length;
    return `${round(from[0] + (to[0] - from[0]) * part)},${round(from[1] + (to[1] - from[1]) * part)}`;
  };
  const bends = corners.map((corner, i) => {
    const before = corners[(i + corners.length - 1) % corners.length];
    const after = corners[(i + 1) % corners.length];
    const r = corner[2] ?? radius;
    return `${towards(corner, before, r)}Q${round(corner[0])},${round(corner[1])} ${towards(corner, after, r)}`;
  });
  return `M${bends.join('L')}Z`;
}

/** A path with absolute points only, mirrored at the line x = 0. */
export const mirror = (d: string) =>
  d.replace(/(-?[\d.]+)\s*[, ]\s*(-?[\d.]+)/g, (_, x: string, y: string) => `${round(-Number(x))},${y}`);

/** A path with absolute points only, and its mirror image. */
export const both = (d: string) => [d, mirror(d)];

/** Closes the right half of a shape (M, L and C, from the line x = 0 back to it) with its mirror image. */
export function symmetric(half: string): string {
  const parts = half.match(/[MLC][^MLC]*/g) ?? [];
  const points = parts.map((part) =>
    [...part.matchAll(/(-?[\d.]+)[, ](-?[\d.]+)/g)].map((m) => [+m[1], +m[2]]),
  );
  const flip = ([x, y]: number[]) => `${round(-x)},${y}`;
  let back = '';
  let end = points.length - 1;
  for (; end > 0; end--) {
    const [start] = points[end - 1].slice(-1);
    const controls = points[end].slice(0, -1).reverse();
    back += controls.length ? `C${[...controls, start].map(flip).join(' ')}` : `L${flip(start)}`;
  }
  return `${half}${back}Z`;
}

// --- painting ---

export const fill = (d: string, paint: string, extra = '') =>
  `<path d="${d}" fill="${paint}"${extra && ` ${extra}`}/>`;

export const line = (d: string, paint: string, width: number, extra = '') =>
  `<path d="${d}" fill="none" stroke="${paint}" stroke-width="${round(width)}"${extra && ` ${extra}`}/>`;

export const roundEnds = 'stroke-linecap="round" stroke-linejoin="round"';

/** Moved to a place, and scaled and turned there. */
export function at(x: number, y: number, body: string, scale = 1, angle = 0): string {
  const steps = [`translate(${round(x)},${round(y)})`];
  if (angle) steps.push(`rotate(${round(angle)})`);
  if (scale !== 1) steps.push(`scale(${Math.round(scale * 1e4) / 1e4})`);
  return `<g transform="${steps.join(' ')}">${body}</g>`;
}

export const faded = (opacity: number, body: string) => `<g opacity="${opacity}">${body}</g>`;

/** The dark line around painted things, drawn below them. */
export const outline = (paths: readonly string[], width = 6, color = ink) =>
  paths
    .map((d) => fill(d, color, `stroke="${color}" stroke-width="${width}" stroke-linejoin="round"`))
    .join('');

export interface PartLook {
  /** Width of the light edge; the dark one is twice as wide. */
  edge?: number;
  /** Strength of the light edge at the top left. */
  light?: number;
  /** Colour and strength of the shade at the bottom right. */
  dark?: string;
  depth?: number;
}

/** A painted part: lit at the top left, in shade at the bottom right. */
export function part(d: string, paint: string, look: PartLook = {}): string {
  const { edge = 2.4, light = 0.75, dark = '#06102a', depth = 0.45 } = look;
  const low = line(
    d,
    dark,
    edge * 2.2,
    `stroke-opacity="${depth}" transform="translate(${round(-edge * 0.7)},${round(-edge * 0.9)})"`,
  );
  const high = line(
    d,
    '#ffffff',
    edge,
    `stroke-opacity="${light}" transform="translate(${round(edge * 0.42)},${round(edge * 0.5)})"`,
  );
  return fill(d, paint) + inside(d, (depth ? low : '') + (light ? high : ''));
}

/** The soft shadow of a shape on what lies below it. */
export const shadow = (d: string, opacity = 0.5, drop = 7, softness = 6) =>
  fill(d, shade, `opacity="${opacity}" transform="translate(0,${drop})" filter="${blur(softness)}"`);
