/** A point of an outline; a third number rounds the corner by that radius. */
export type Point = [x: number, y: number, radius?: number];

/** A colour stop: place from 0 to 1, colour, opacity. */
export type Stop = [offset: number, color: string, opacity?: number];

let definitions = new Map<string, string>();

/** Runs a drawing and returns its elements together with the gradients, clips and filters that they use. */
export function picture(draw: () => string): string {
  const outer = definitions;
  definitions = new Map();
  try {
    const body = draw();
    return `<defs>${[...definitions].map(([text, id]) => text.replace('@', id)).join('')}</defs>${body}`;
  } finally {
    definitions = outer;
  }
}

/** The address of a definition, whose text holds its id as "@". Equal ones are written once. */
function define(text: string): string {
  const id = definitions.get(text) ?? `d${definitions.size.toString(36)}`;
  definitions.set(text, id);
  return `url(#${id})`;
}

const stopsOf = (stops: Stop[]) =>
  stops
    .map(([offset, color, opacity = 1]) => {
      const clear = opacity < 1 ? ` stop-opacity="${n(opacity)}"` : '';
      return `<stop offset="${n(offset)}" stop-color="${color}"${clear}/>`;
    })
    .join('');

/** A gradient along a line, as a paint for `fill` or `stroke`. */
export const linear = (x1: number, y1: number, x2: number, y2: number, stops: Stop[]) =>
  define(
    `<linearGradient id="@" gradientUnits="userSpaceOnUse" x1="${n(x1)}" y1="${n(y1)}" x2="${n(x2)}" y2="${n(y2)}">${stopsOf(stops)}</linearGradient>`,
  );

/** A gradient from a point outwards, with its brightest spot at `fx`, `fy`. */
export const radial = (x: number, y: number, r: number, stops: Stop[], fx = x, fy = y) =>
  define(
    `<radialGradient id="@" gradientUnits="userSpaceOnUse" cx="${n(x)}" cy="${n(y)}" r="${n(r)}" fx="${n(fx)}" fy="${n(fy)}">${stopsOf(stops)}</radialGradient>`,
  );

/** A round gradient in the box of whatever it paints, its bright spot off the middle by `fx`, `fy` (parts of the box). */
export const ball = (stops: Stop[], fx = 0, fy = 0) =>
  define(
    `<radialGradient id="@" cx=".5" cy=".5" r=".56" fx="${n(0.5 + fx)}" fy="${n(0.5 + fy)}">${stopsOf(stops)}</radialGradient>`,
  );

/**
 * Attributes that blur an element. For what is much larger than the picture, `area` says what shows
 * (x, y, width, height): the rest isn't worked out.
 */
export function blur(radius: number, area?: [number, number, number, number]): string {
  const [x, y, width, height] = area ?? ['-60%', '-60%', '220%', '220%'];
  const box = `${area ? 'filterUnits="userSpaceOnUse" ' : ''}x="${x}" y="${y}" width="${width}" height="${height}"`;
  return `filter="${define(`<filter id="@" ${box}><feGaussianBlur stdDeviation="${n(radius)}"/></filter>`)}"`;
}

/** Attributes that cut an element to the inside of a path. */
export const clip = (d: string) => `clip-path="${define(`<clipPath id="@"><path d="${d}"/></clipPath>`)}"`;

/** A number as SVG text, to a hundredth. */
export const n = (value: number): string => String(Math.round(value * 100) / 100 || 0);

export const lerp = (a: number, b: number, t: number) => a + (b - a) * t;
export const clamp = (value: number, low: number, high: number) => Math.max(low, Math.min(high, value));

const channels = (color: string) => [1, 3, 5].map((i) => parseInt(color.slice(i, i + 2), 16));

/** The colour on the way from `a` to `b`, both written "#rrggbb". */
export function mix(a: string, b: string, t: number): string {
  const to = channels(b);
  const hex = (value: number) => Math.round(value).toString(16).padStart(2, '0');
  return `#${channels(a)
    .map((from, i) => hex(lerp(from, to[i], t)))
    .join('')}`;
}

/** A colour towards white (above 0) or navy (below 0). */
export const lit = (color: string, k: number) =>
  k >= 0 ? mix(color, '#ffffff', k) : mix(color, '#070c22', -k);

/** Path data through points. */
export const path = (points: Point[], closed = true) =>
  `M${points.map(([x, y]) => `${n(x)} ${n(y)}`).join('L')}${closed ? 'Z' : ''}`;

/** Moves, turns (degrees, clockwise) and scales elements. */
export function at(
  x: number,
  y: number,
  body: string,
  scale: number | [number, number] = 1,
  turn = 0,
): string {
  const [sx, sy] = typeof scale === 'number' ? [scale, scale] : scale;
  const turned = turn ? ` rotate(${n(turn)})` : '';
  const scaled = sx !== 1 || sy !== 1 ? ` scale(${+sx.toFixed(4)} ${+sy.toFixed(4)})` : '';
  return `<g transform="translate(${n(x)} ${n(y)})${turned}${scaled}">${body}</g>`;
}

/** A soft round light; `rx`, `ry` stretch it. */
export const glow = (x: number, y: number, rx: number, ry: number, stops: Stop[]) =>
  at(x, y, `<circle r="10" fill="${radial(0, 0, 10, stops)}"/>`, [rx / 10, ry / 10]);

/** Numbers from 0 to 1 that are the same each time for the same seed. */
export function random(seed: number): () => number {
  let state = seed | 0;
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let t = Math.imul(state ^ (state >>> 15), 1 | state);
    t = (t + Math.imul(t ^ (t >>> 7), 61 | t)) ^ t;
    return ((t ^ (t >>> 14)) >>> 0) / 4294967296;
  };
}

/** The outline with its rounded corners drawn as short straight lines. */
export function rounded(points: Point[], steps = 5): Point[] {
  const out: Point[] = [];
  points.forEach(([x, y, radius = 0], i) => {
    if (!radius) return out.push([x, y]);
    const before = points[(i - 1 + points.length) % points.length];
    const after = points[(i + 1) % points.length];
    const towards = ([px, py]: Point): Point => {
      const length = Math.hypot(px - x, py - y);
      const t = Math.min(radius, length / 2) / length;
      return [lerp(x, px, t), lerp(y, py, t)];
    };
    const [from, to] = [towards(before), towards(after)];
    for (let k = 0; k <= steps; k++) {
      const t = k / steps;
      const curve = (a: number, b: number, c: number) => (1 - t) ** 2 * a + 2 * t * (1 - t) * b + t * t * c;
      out.push([curve(from[0], x, to[0]), curve(from[1], y, to[1])]);
    }
  });
  return out.filter(([x, y], i) => {
    const next = out[(i + 1) % out.length];
    return Math.hypot(x - next[0], y - next[1]) > 0.05;
  });
}

/** A regular polygon, first corner to the right after `turn` (radians). */
export const ring = (x: number, y: number, r: number, corners: number, turn = 0, radius = 0): Point[] =>
  Array.from({ length: corners }, (_, i) => {
    const angle = (i / corners) * 2 * Math.PI + turn;
    return [x + r * Math.cos(angle), y + r * Math.sin(angle), radius];
  });
