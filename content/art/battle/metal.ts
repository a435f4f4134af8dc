import { type Point, type Stop, clamp, clip, lerp, linear, lit, n, path, rounded } from '../svg';

/** Where the light comes from, as a unit vector on the picture. */
export const lamp = { x: -0.6, y: -0.8 };

/** Draws what the game shows turned by so many degrees clockwise, so that its light still falls from the top left. */
export function turnedBy(degrees: number, draw: () => string): string {
  const { x, y } = lamp;
  const angle = (degrees * Math.PI) / 180;
  lamp.x = x * Math.cos(angle) + y * Math.sin(angle);
  lamp.y = y * Math.cos(angle) - x * Math.sin(angle);
  try {
    return draw();
  } finally {
    Object.assign(lamp, { x, y });
  }
}

/** Both sides of a machine: 1 is the right, -1 the left. Each is lit for itself. */
export const bothSides = (draw: (side: 1 | -1) => string) => draw(-1) + draw(1);

/** The outline on its own side: drawn to the right of the middle, flipped for the left. */
export const onSide = (side: number, points: Point[]): Point[] =>
  side > 0 ? points : points.map(([x, y, r]): Point => [-x, y, r]).reverse();

/** A whole outline from its right half, which runs from top to bottom. */
export const mirrored = (half: Point[]): Point[] => [
  ...half,
  ...half
    .filter(([x]) => Math.abs(x) > 0.01)
    .map(([x, y, r]): Point => [-x, y, r])
    .reverse(),
];

/** A little lighter on the side that looks at the lamp. */
export const sideTilt = (side: number, k = 0.07) => (side * lamp.x > 0 ? k : -k);

export interface PlateStyle {
  fill: string;
  /** Width of the rim that catches the light. */
  bevel?: number;
  /** Strength of the rim's light and dark. */
  light?: number;
  dark?: number;
  /** Length of the cast shadow; 0 for none. */
  shadow?: number;
  edge?: string;
  edgeWidth?: number;
  /** How much the colour changes from the lamp's side to the other. */
  gradient?: number;
  /** Lightens (above 0) or darkens the whole plate. */
  tilt?: number;
  gloss?: number;
  /** Elements painted on the plate, cut at its outline. */
  marks?: string;
}

/** A painted metal plate with a bevelled rim: everything hard is made of these. */
export function plate(outline: Point[], style: PlateStyle): string {
  const points = rounded(outline);
  const d = path(points);
  const { fill, bevel = 2, shadow = 2.2, tilt = 0, gradient = 0.16, gloss = 0.2 } = style;
  const axis = lampAxis(points);
  const drop = `transform="translate(${n(-lamp.x * shadow)} ${n(-lamp.y * shadow)})"`;
  const paint = linear(...axis.ends, [
    [0, lit(fill, clamp(gradient + tilt, -1, 1))],
    [0.5, lit(fill, tilt)],
    [1, lit(fill, clamp(tilt - gradient * 1.4, -1, 1))],
  ]);
  const shine =
    gloss && axis.radius > 13 ? `<path d="${d}" fill="${linear(...axis.ends, glossStops(gloss))}"/>` : '';
  return (
    (shadow ? `<path d="${d}" ${drop} fill="#040818" opacity=".42"/>` : '') +
    `<path d="${d}" fill="${paint}" stroke="${style.edge ?? '#0A1024'}" stroke-width="${style.edgeWidth ?? 1.4}" stroke-linejoin="round"/>` +
    `<g ${clip(d)}>${style.marks ?? ''}${shine}${bevel > 0 ? rim(points, bevel, style) : ''}</g>`
  );
}

/** The line through an outline's middle along the light. */
function lampAxis(points: Point[]): { ends: [number, number, number, number]; radius: number } {
  const xs = points.map(([x]) => x);
  const ys = points.map(([, y]) => y);
  const [left, right, top, bottom] = [Math.min(...xs), Math.max(...xs), Math.min(...ys), Math.max(...ys)];
  const [x, y] = [(left + right) / 2, (top + bottom) / 2];
  const radius = Math.max(right - left, bottom - top) / 2;
  const [dx, dy] = [lamp.x * radius, lamp.y * radius];
  return { ends: [x + dx, y + dy, x - dx, y - dy], radius };
}

const glossStops = (k: number): Stop[] => [
  [0, '#fff', 0],
  [0.26, '#fff', k * 0.3],
  [0.4, '#fff', k],
  [0.43, '#fff', k * 0.2],
  [0.52, '#fff', 0],
  [1, '#fff', 0],
];

/** Joins each edge to its copy further in, and shades it by the way it faces. */
function rim(points: Point[], width: number, { light = 0.62, dark = 0.5 }: PlateStyle): string {
  const inner = inset(points, width);
  const winding = area(points) > 0 ? 1 : -1;
  return points
    .map(([x, y], i) => {
      const j = (i + 1) % points.length;
      const [dx, dy] = [points[j][0] - x, points[j][1] - y];
      const facing = ((dy * lamp.x - dx * lamp.y) / (Math.hypot(dx, dy) || 1)) * winding;
      const opacity = facing > 0 ? facing * light : -facing * dark;
      if (opacity < 0.03) return '';
      const face = path([points[i], points[j], inner[j], inner[i]]);
      return `<path d="${face}" fill="${facing > 0 ? '#fff' : '#060a20'}" opacity="${n(opacity)}"/>`;
    })
    .join('');
}

const area = (points: Point[]) =>
  points.reduce((sum, [x, y], i) => {
    const [nx, ny] = points[(i + 1) % points.length];
    return sum + (x * ny - nx * y) / 2;
  }, 0);

function inset(points: Point[], width: number): Point[] {
  const winding = area(points) > 0 ? 1 : -1;
  const inward = ([ax, ay]: Point, [bx, by]: Point): [number, number] => {
    const length = Math.hypot(bx - ax, by - ay) || 1;
    return [(-(by - ay) / length) * winding, ((bx - ax) / length) * winding];
  };
  return points.map((point, i) => {
    const before = inward(points[(i - 1 + points.length) % points.length], point);
    const after = inward(point, points[(i + 1) % points.length]);
    const sum = [before[0] + after[0], before[1] + after[1]];
    const length = Math.hypot(sum[0], sum[1]) || 1;
    const [mx, my] = [sum[0] / length, sum[1] / length];
    const reach = width / Math.max(0.28, mx * before[0] + my * before[1]);
    return [point[0] + mx * reach, point[1] + my * reach];
  });
}

/** A line engraved between panels: dark, with a light edge on the far side. */
export function groove(points: Point[], width = 1, opacity = 0.5): string {
  const edge = points.map(([x, y]): Point => [x - lamp.x * width, y - lamp.y * width]);
  return (
    `<path d="${path(points, false)}" fill="none" stroke="#050a1e" stroke-opacity="${opacity}" stroke-width="${width}"/>` +
    `<path d="${path(edge, false)}" fill="none" stroke="#fff" stroke-opacity="${n(opacity * 0.45)}" stroke-width="${n(width * 0.8)}"/>`
  );
}

/** A cross-section of a hull: how far down the plane, and how wide to each side. */
export type Station = [y: number, halfWidth: number];

/** Stations from length and half width; bluntness of the nose, waist and tail go from 0 to 1. */
export const stationsOf = (length: number, width: number, nose = 0.1, waist = 0.2, tail = 0.5): Station[] => [
  [-0.52 * length, width * (0.04 + 0.5 * nose)],
  [-0.44 * length, width * (0.28 + 0.5 * nose)],
  [-0.3 * length, width * (0.62 + 0.32 * nose)],
  [-0.1 * length, width],
  [0.12 * length, width * (1 - 0.35 * waist)],
  [0.34 * length, width * lerp(1 - 0.3 * waist, tail, 0.45)],
  [0.48 * length, width * tail],
];

function smoothed(stations: Station[], steps: number): Station[] {
  const out: Station[] = [];
  for (let i = 0; i < stations.length - 1; i++) {
    const a = stations[Math.max(0, i - 1)][1];
    const [[y1, b], [y2, c]] = [stations[i], stations[i + 1]];
    const d = stations[Math.min(stations.length - 1, i + 2)][1];
    for (let k = 0; k < steps; k++) {
      const t = k / steps;
      const curve =
        2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * t * t + (3 * b - a - 3 * c + d) * t ** 3;
      out.push([lerp(y1, y2, t), Math.max(0, curve / 2)]);
    }
  }
  return [...out, stations[stations.length - 1]];
}

export interface HullStyle extends Partial<PlateStyle> {
  fill: string;
  x?: number;
  /** Heights of the seams that run round the hull. */
  rings?: number[];
}

/** A round hull: light along one side, dark along the other. */
export function hull(stations: Station[], style: HullStyle): string {
  const { x = 0, gloss = 0.42, rings = [] } = style;
  const dense = smoothed(stations, 5);
  const towardsLamp = lamp.x < 0 ? -1 : 1;
  const line = (k: number) => dense.map(([y, w]): Point => [x + w * k, y]);
  const band = (from: number, to: number, color: string, opacity: number) =>
    `<path d="${path([...line(from * towardsLamp), ...line(to * towardsLamp).reverse()])}" fill="${color}" opacity="${n(opacity)}"/>`;
  const outline = [...line(1), ...line(-1).reverse()];
  const [top, bottom] = [stations[0][0], stations[stations.length - 1][0]];
  const length = linear(0, top, 0, bottom, [
    [0, '#fff', 0.16],
    [0.45, '#fff', 0],
    [0.6, '#060b24', 0],
    [1, '#060b24', 0.34],
  ]);
  const marks =
    (style.marks ?? '') +
    rings.map((y) => seam(x, y, widthAt(dense, y))).join('') +
    `<path d="${path(outline)}" fill="${length}"/>` +
    band(-1.05, -0.46, '#060b24', 0.3) +
    band(-1.05, -0.76, '#060b24', 0.32) +
    band(0.86, 1.05, '#060b24', 0.16) +
    band(0.2, 0.7, '#fff', gloss * 0.8) +
    band(0.36, 0.54, '#fff', gloss * 1.25);
  return plate(outline, { bevel: 1, gradient: 0.06, shadow: 3, light: 0.9, ...style, gloss: 0, marks });
}

function widthAt(stations: Station[], y: number): number {
  const i = stations.findIndex(([next]) => next >= y);
  if (i < 1) return 0;
  const [[y1, a], [y2, b]] = [stations[i - 1], stations[i]];
  return lerp(a, b, (y - y1) / (y2 - y1));
}

function seam(x: number, y: number, width: number): string {
  const curve = (at: number) =>
    `M${n(x - width)} ${n(at)}Q${n(x)} ${n(at + width * 0.44)} ${n(x + width)} ${n(at)}`;
  return (
    `<path d="${curve(y)}" fill="none" stroke="#050a1e" stroke-opacity=".5" stroke-width="1"/>` +
    `<path d="${curve(y - lamp.y * 1.1)}" fill="none" stroke="#fff" stroke-opacity=".28" stroke-width=".9"/>`
  );
}

/** A glass cockpit: dark frame, glass from light to dark, one white streak. */
export function canopy(
  x: number,
  y: number,
  length: number,
  width: number,
  glass: string,
  frame: string,
): string {
  const stations = smoothed(
    [
      [y - length * 0.5, 0],
      [y - length * 0.36, width * 0.34],
      [y - length * 0.08, width * 0.5],
      [y + length * 0.25, width * 0.42],
      [y + length * 0.5, width * 0.12],
    ],
    6,
  );
  const line = (k: number) => stations.map(([at, half]): Point => [x + half * k, at]);
  const shape = (k: number) => path([...line(k), ...line(-k).reverse()]);
  const [front, side] = [lamp.y < 0 ? 1 : -1, lamp.x < 0 ? -1 : 1];
  const paint = linear(x, y - length * 0.5 * front, x, y + length * 0.5 * front, [
    [0, lit(glass, 0.55)],
    [0.35, glass],
    [0.75, lit(glass, -0.55)],
    [1, lit(glass, -0.2)],
  ]);
  const streak = path([...line(0.9 * side), ...line(0.35 * side).reverse()]);
  return (
    `<path d="${shape(1.28)}" fill="${frame}" stroke="${frame}" stroke-width="2" stroke-linejoin="round"/>` +
    `<path d="${shape(1)}" fill="${paint}"/><g ${clip(shape(1))}><path d="${streak}" fill="#fff" opacity=".55"/></g>`
  );
}
