/*
 * Builds the parts of battle machines as strings of SVG markup, which a caller joins into a whole
 * machine. Solid pieces go through `plate`, which gets an outline, a fill and optional marks,
 * while lights and flames are laid on as gradients and glows. Paired pieces are drawn once per
 * side through `bothSides` with a factor of 1 or -1. What comes later in a string is painted over
 * what comes earlier, so the order of joining is part of each picture. Several parts read `lamp`
 * while they are drawn, so that highlights and shade agree about where the light comes from.
 */
import { type Point, blur, clamp, glow, lerp, linear, lit, n, path, radial, ring, rounded } from '../svg';
import { at } from '../svg';
import { bothSides, groove, lamp, onSide, plate, turnedBy } from './metal';
import { type Paint, type Tone, toneOf } from './paints';

/** A wing to each side, given for the right one: from the root at `x` out to `span`. */
export interface Wing {
  x: number;
  y: number;
  /**
   * Depth of the wing at its root, from front to back.
   */
  chord: number;
  /**
   * Measured from the centre line, not from the root: `x` 10 and `span` 60 give a wing 50 wide.
   */
  span: number;
  /** How far the tip lies behind the root; below 0 the wing sweeps forward. */
  sweep: number;
  /**
   * Depth of the wing at its outer end, the counterpart of `chord`.
   */
  tip: number;
  /** Place of a kink in the front edge from 0 to 1, and how far it pushes out. */
  kink?: [at: number, push: number];
  /**
   * The same pair for the back edge; a positive push moves the point to a larger y, which is
   * further back.
   */
  backKink?: [at: number, push: number];
  /**
   * Rounds the two corners at the tip only; the kinks have fixed radii of their own.
   */
  radius?: number;
  fill?: Tone;
  /** Colour bands across the wing: from, to (parts of the span), colour, slant. */
  bands?: [from: number, to: number, color: Tone, slant?: number][];
  /** A coloured front edge. */
  edge?: [color: Tone, width: number];
  /** Where the flap begins and ends. */
  flap?: [number, number];
  /**
   * Straight lines between two points in the wing's own measure: u from root to tip, v from front
   * to back. They therefore follow the wing when its size or sweep changes.
   */
  grooves?: [u1: number, v1: number, u2: number, v2: number][];
  bevel?: number;
}

/**
 * Each side is drawn anew rather than copied as a mirror image, because the tilt of the plate
 * depends on which side the lamp is on.
 */
export const wings = (wing: Wing, paint: Paint) => bothSides((side) => oneWing(wing, paint, side));

function oneWing(wing: Wing, paint: Paint, side: 1 | -1): string {
  const {
    x,
    y,
    chord,
    span,
    sweep,
    tip,
    kink,
    backKink,
    radius = 3,
    bands = [],
    edge,
    flap,
    grooves = [],
  } = wing;
  // The outline is kept in right-hand coordinates and mirrored by `onSide` at the end. Points from
  // `on` below already carry the side, so they must not go through `onSide` as well.
  const outline: Point[] = [[x, y]];
  // The kink is a point on the straight front edge plus its push. With `y` 0, `sweep` 20 and a
  // kink of [0.5, 6] it lies halfway out at y 10 + 6 = 16; the 4 rounds the corner.
  if (kink) outline.push([lerp(x, span, kink[0]), lerp(y, y + sweep, kink[0]) + kink[1], 4]);
  outline.push([span, y + sweep, radius], [span, y + sweep + tip, radius]);
  if (backKink) {
    outline.push([
      lerp(x, span, backKink[0]),
      lerp(y + chord, y + sweep + tip, backKink[0]) + backKink[1],
      3,
    ]);
  }
  outline.push([x, y + chord]);

  // A tent: 0 at root and tip, the full push at the kink, straight between. With a kink of [0.25,
  // 8], u 0.125 and u 0.625 both give 4. Without a kink the default push of 0 leaves the edge
  // straight.
  const bend = (u: number, [at, push]: [number, number] = [0.5, 0]) =>
    push * (u < at ? u / at : (1 - u) / (1 - at));
  // These two must follow the same edges as `outline`; if only one of them changes, shading and
  // bands no longer run along the rim.
  const front = (u: number) => lerp(y, y + sweep, u) + bend(u, kink);
  const back = (u: number) => lerp(y + chord, y + sweep + tip, u) + bend(u, backKink);
  /** A point of the wing: u from root to tip, v from front to back. */
  const on = (u: number, v: number): Point => {
    // Only the edges are held at root and tip. The x goes on past them, so u 1.2 gives a point
    // beyond the tip at the height of the tip, and marks can overshoot the outline.
    const inside = clamp(u, 0, 1);
    return [side * lerp(x, span, u), lerp(front(inside), back(inside), v)];
  };
  // The kinks are among the sampled places, so that a strip has a corner exactly where the edge
  // bends. Sorting matters because a front kink at 0.6 would otherwise come before 0.5 and fold
  // the strip back on itself.
  const stops = [0, kink?.[0] ?? 0.25, 0.5, backKink?.[0] ?? 0.7, 1, 1.2].sort((a, b) => a - b);
  // Runs out along one depth and back along the other, which makes a single closed shape.
  const strip = (v1: number, v2: number) =>
    path([...stops.map((u) => on(u, v1)), ...stops.toReversed().map((u) => on(u, v2))]);

  let marks = bands
    .map(([from, to, color, slant = 0]) => {
      // The band reaches one depth past the front and one past the back, so it covers the whole
      // wing. The slant is spread over all three depths: a slant of 0.3 shifts the band by only
      // about 0.1 across the wing itself.
      const band = path([on(from, -1), on(to, -1), on(to + slant, 2), on(from + slant, 2)]);
      return `<path d="${band}" fill="${toneOf(paint, color)}"/>`;
    })
    .join('');
  // y grows downwards, so a negative `lamp.y` means light from ahead: the front strip is then
  // brightened and the rear one darkened. Otherwise the two swap.
  const lampAhead = lamp.y < 0;
  marks +=
    `<path d="${strip(-0.2, 0.4)}" fill="${lampAhead ? '#fff' : '#050a20'}" opacity="${lampAhead ? 0.16 : 0.2}"/>` +
    `<path d="${strip(0.4, 1.2)}" fill="${lampAhead ? '#050a20' : '#fff'}" opacity="${lampAhead ? 0.2 : 0.14}"/>`;
  if (edge) {
    const [color, width] = edge;
    const rim = stops.map((u) => on(u, 0));
    // The inner line is the rim moved straight down, so a width of 4 gives a stripe 5.4 deep in y.
    // It is reversed so that the polygon returns along it without crossing itself.
    const inner = rim.map(([px, py]): Point => [px, py + width * 1.35]).reverse();
    marks += `<path d="${path([...rim, ...inner])}" fill="${toneOf(paint, color)}"/>`;
  }
  if (flap) {
    const [from, to] = flap;
    // The groove is an open U: up one side from behind the wing, along the hinge at 76% of the
    // depth, and down the other side. No line is drawn along the back edge.
    marks +=
      `<path d="${path([on(from, 0.76), on(to, 0.76), on(to, 1.3), on(from, 1.3)])}" fill="#050a20" opacity=".16"/>` +
      groove([on(from, 1.2), on(from, 0.76), on(to, 0.76), on(to, 1.2)], 0.9, 0.45);
  }
  marks += grooves.map(([u1, v1, u2, v2]) => groove([on(u1, v1), on(u2, v2)], 0.9, 0.42)).join('');
  // Runs from root to tip on either side, darkest at the root, where the wing meets the body. It
  // is added last, so it also shades bands, edge and grooves.
  const rootShade = linear(side * x, 0, side * span, 0, [
    [0, '#050a20', 0.55],
    [0.25, '#050a20', 0.08],
    [0.6, '#fff', 0.05],
    [1, '#050a20', 0.1],
  ]);
  marks += `<path d="${path(onSide(side, outline))}" fill="${rootShade}"/>`;
  // The tilt is positive when `side` and `lamp.x` have the same sign and negative otherwise, so
  // the two wings are not lit alike.
  return plate(onSide(side, outline), {
    fill: toneOf(paint, wing.fill ?? 'hull'),
    bevel: wing.bevel ?? 2,
    tilt: side * lamp.x > 0 ? 0.07 : -0.1,
    shadow: 2.5,
    gradient: 0.06,
    light: 0.8,
    marks,
  });
}

/**
 * The nozzle widens towards the rear: a width of 10 becomes 12.4 at the end. The glowing strip
 * keeps its height of 2.4 at any size and stops 0.4 short of the rear edge.
 */
export const nozzle = (x: number, y: number, width: number, height: number, paint: Paint) =>
  plate(
    [
      [x - width * 0.5, y],
      [x + width * 0.5, y],
      [x + width * 0.62, y + height, 1],
      [x - width * 0.62, y + height, 1],
    ],
    { fill: paint.dark, bevel: 1.2, shadow: 0 },
  ) +
  `<rect x="${n(x - width * 0.42)}" y="${n(y + height - 2.8)}" width="${n(width * 0.84)}" height="2.4" rx="1" fill="${paint.glow}"/>`;

/** A gun barrel whose muzzle is at the top. */
export const barrel = (x: number, y: number, length: number, width: number, fill = '#4A5674') =>
  plate(
    [
      [x - width / 2, y],
      [x + width / 2, y],
      [x + width / 2, y + length],
      [x - width / 2, y + length],
    ],
    { fill, bevel: width * 0.28, shadow: 1.5, edgeWidth: 1 },
  ) +
  `<rect x="${n(x - width * 0.72)}" y="${n(y)}" width="${n(width * 1.44)}" height="${n(width * 0.9)}" rx="1" fill="#10162c"/>`;

/**
 * `x` is the middle and `y` the point of the nose. The coloured tip is a mark on the plate, wider
 * than the body, over the first 27% of the length. The fins are painted over the tail: 0.7 of a
 * width to each side plus the body make 2.4 widths, so width 10 and length 40 give fins 24 across,
 * from 28 to 40 below the nose.
 */
export const missile = (
  x: number,
  y: number,
  length: number,
  width: number,
  fill = '#DDE5F2',
  tip = '#FF5A4E',
) =>
  plate(
    [
      [x - width / 2, y + length],
      [x - width / 2, y + length * 0.24, width * 0.4],
      [x, y, 1],
      [x + width / 2, y + length * 0.24, width * 0.4],
      [x + width / 2, y + length],
    ],
    {
      fill,
      bevel: width * 0.28,
      shadow: 1.6,
      edgeWidth: 1.1,
      marks: `<rect x="${n(x - width)}" y="${n(y)}" width="${n(width * 2)}" height="${n(length * 0.27)}" fill="${tip}"/>`,
    },
  ) +
  `<path d="M${n(x - width / 2)} ${n(y + length * 0.7)}l${n(-width * 0.7)} ${n(length * 0.2)}v${n(length * 0.1)}h${n(width * 2.4)}v${n(-length * 0.1)}l${n(-width * 0.7)} ${n(-length * 0.2)}z" fill="#2A3350"/>`;

/** A round lamp or sensor. */
export const eye = (x: number, y: number, r: number, color: string, frame = '#10162c') =>
  glow(x, y, r * 2.6, r * 2.6, [
    [0, color, 0.6],
    [1, color, 0],
  ]) +
  `<circle cx="${n(x)}" cy="${n(y)}" r="${n(r * 1.4)}" fill="${frame}"/>` +
  `<circle cx="${n(x)}" cy="${n(y)}" r="${n(r)}" fill="${radial(x, y, r, [
    [0, '#fff'],
    [0.35, lit(color, 0.5)],
    [0.75, color],
    [1, lit(color, -0.45)],
  ])}"/>` +
  `<ellipse cx="${n(x + lamp.x * r * 0.45)}" cy="${n(y + lamp.y * r * 0.45)}" rx="${n(r * 0.3)}" ry="${n(r * 0.2)}" fill="#fff" opacity=".9"/>`;

/** Two slanted eyes, their inner ends towards the nose. */
export function visor(
  x: number,
  y: number,
  width: number,
  height: number,
  color: string,
  frame = '#10162c',
): string {
  const [w, h] = [width, height];
  const mask: Point[] = [
    [x - w * 0.12, y - h * 0.72, 2],
    [x + w * 0.12, y - h * 0.72, 2],
    [x + w * 0.7, y - h * 0.02, 2],
    [x + w * 0.5, y + h * 0.66, 2],
    [x, y + h * 0.42, 2],
    [x - w * 0.5, y + h * 0.66, 2],
    [x - w * 0.7, y - h * 0.02, 2],
  ];
  // One gradient in shared coordinates serves both eyes; it runs straight down, so they shade
  // alike.
  const light = linear(x, y - h * 0.5, x, y + h * 0.5, [
    [0, '#fff'],
    [0.4, lit(color, 0.45)],
    [1, color],
  ]);
  // `side` multiplies the offsets and not `x` itself, so the pair stays around `x` wherever the
  // visor stands. The inner ends leave a gap of 0.14 widths.
  const eyes = bothSides((side) => {
    const shape = rounded([
      [x + side * w * 0.07, y - h * 0.42, 1.2],
      [x + side * w * 0.52, y + h * 0.02, h * 0.14],
      [x + side * w * 0.44, y + h * 0.42, h * 0.14],
      [x + side * w * 0.07, y + h * 0.14, 1.2],
    ]);
    return `<path d="${path(shape)}" fill="${light}"/>`;
  });
  const halo = glow(x, y, w * 0.77, h, [
    [0, color, 0.7],
    [1, color, 0],
  ]);
  // The halo lies over the frame but under the eyes; painted last, it would tint their white upper
  // edge.
  return `<path d="${path(rounded(mask))}" fill="${frame}"/>${halo}${eyes}`;
}

/** Dark slits one below the other. */
export function vents(x: number, y: number, width: number, count: number, gap = 4): string {
  const left = n(x - width / 2);
  // A lip catches light on the side turned to the lamp. With a gap of 4 and light from ahead it
  // starts at 2.08, directly below the slit; otherwise it starts at -0.8, just above the slit.
  const lightEdge = lamp.y < 0 ? gap * 0.52 : -gap * 0.2;
  return Array.from({ length: count }, (_, i) => {
    const top = y + i * gap;
    return (
      `<rect x="${left}" y="${n(top)}" width="${n(width)}" height="${n(gap * 0.52)}" rx=".8" fill="#0a1024" opacity=".8"/>` +
      `<rect x="${left}" y="${n(top + lightEdge)}" width="${n(width)}" height="${n(gap * 0.18)}" fill="#fff" opacity=".28"/>`
    );
  }).join('');
}

/** A lift fan: its ring, dark shaft, blades and hub. */
export function fan(x: number, y: number, r: number, rim: string, hub: string, turn = 20): string {
  // `turn` is in degrees. Three equal blades repeat every 120, so a turn of 140 looks the same as
  // 20.
  const blades = [0, 120, 240]
    .map((step) => {
      const from = ((turn + step) * Math.PI) / 180;
      // The blades end at 0.74 of the radius, exactly where the shaft does, and each is 0.62
      // radians wide, about 36 degrees.
      const [inner, to] = [r * 0.74, from + 0.62];
      return `<path d="M${n(x)} ${n(y)}L${n(x + inner * Math.cos(from))} ${n(y + inner * Math.sin(from))}A${n(inner)} ${n(inner)} 0 0 1 ${n(x + inner * Math.cos(to))} ${n(y + inner * Math.sin(to))}Z" fill="#C7D4EA" opacity=".5"/>`;
    })
    .join('');
  const shaft = radial(x, y, r * 0.74, [
    [0, '#3B4A6E'],
    [1, '#141B34'],
  ]);
  // Painted from the outside in: rim, dark gap, shaft, blades, and last the six-sided hub that
  // hides where the blades meet.
  return (
    plate(ring(x, y, r, 40), { fill: rim, bevel: r * 0.13, shadow: 4, light: 0.85 }) +
    `<circle cx="${n(x)}" cy="${n(y)}" r="${n(r * 0.78)}" fill="#0C1226" stroke="#060a1a" stroke-width="1.2"/>` +
    `<circle cx="${n(x)}" cy="${n(y)}" r="${n(r * 0.74)}" fill="${shaft}"/>${blades}` +
    plate(ring(x, y, r * 0.24, 6, 0, 2), { fill: hub, bevel: 1.4, shadow: 1.4, edgeWidth: 1 })
  );
}

/** The base of a turret without its guns. */
const turretBase = (x: number, y: number, r: number, fill: string) =>
  plate(ring(x, y, r, 8, Math.PI / 8, r * 0.2), { fill, bevel: r * 0.16, shadow: 3 });

/** The turning head of a turret, guns up, its axis at 0, 0. */
const turretHead = (r: number, fill: string, light: string) =>
  bothSides((side) => barrel(side * r * 0.3, -r * 1.55, r * 1.3, r * 0.26, '#5C6A8C')) +
  plate(
    [
      [-r * 0.62, -r * 0.42, r * 0.2],
      [r * 0.62, -r * 0.42, r * 0.2],
      [r * 0.7, r * 0.3, r * 0.2],
      [r * 0.3, r * 0.72, r * 0.2],
      [-r * 0.3, r * 0.72, r * 0.2],
      [-r * 0.7, r * 0.3, r * 0.2],
    ],
    { fill, bevel: r * 0.13, shadow: 2.5, light: 0.8 },
  ) +
  eye(0, r * 0.08, r * 0.2, light);

/**
 * The base stays put and only the head turns. The head is passed as a function, so that it is
 * drawn inside `turnedBy`; the same `turn` must go to `at`, which does the actual rotation.
 */
export const turret = (x: number, y: number, r: number, paint: Paint, head: Tone = 'hull', turn = 0) =>
  turretBase(x, y, r, paint.dark) +
  at(
    x,
    y,
    turnedBy(turn, () => turretHead(r, toneOf(paint, head), paint.glow)),
    1,
    turn,
  );

/** A row of rivets. */
export const rivets = (points: Point[], r = 2.6) =>
  points
    .map(
      ([x, y]) =>
        `<circle cx="${n(x)}" cy="${n(y)}" r="${r}" fill="#141A30"/>` +
        `<circle cx="${n(x + lamp.x * 0.8)}" cy="${n(y + lamp.y * 0.8)}" r="${n(r * 0.6)}" fill="#B9C4DA"/>`,
    )
    .join('');

/** An exhaust flame: the nozzle at 0, 0, the tongue downwards. */
export function flame(width: number, length: number, color: string): string {
  // `k` scales half the width and `reach` the length. The shape starts at y -2, slightly inside
  // the nozzle, bulges beyond its base and narrows to a point.
  const tongue = (k: number, reach: number, paint: string, soft: number) => {
    const [w, l] = [width * k, length * reach];
    return `<path d="M${n(-w)} -2C${n(-w * 1.5)} ${n(l * 0.3)} ${n(-width * 0.1)} ${n(l * 0.7)} 0 ${n(l)}C${n(width * 0.1)} ${n(l * 0.7)} ${n(w * 1.5)} ${n(l * 0.3)} ${n(w)} -2Z" fill="${paint}" ${blur(soft)}/>`;
  };
  // Each gradient is exactly as long as its tongue, 1.15 and 0.8 lengths, so the colour has faded
  // out when the point is reached. A length of 40 gives tongues that end at 46 and 32.
  const outer = linear(0, 0, 0, length * 1.15, [
    [0, color, 0.9],
    [0.4, color, 0.7],
    [1, color, 0],
  ]);
  const inner = linear(0, 0, 0, length * 0.8, [
    [0, lit(color, 0.6)],
    [0.5, lit(color, 0.4), 0.8],
    [1, color, 0],
  ]);
  // From back to front: wide halo, outer tongue, inner tongue, and the white heat at the nozzle on
  // top.
  return (
    glow(0, length * 0.34, width * 1.7, length * 0.85, [
      [0, color, 0.62],
      [0.4, color, 0.34],
      [1, color, 0],
    ]) +
    tongue(0.56, 1.15, outer, width * 0.1) +
    tongue(0.42, 0.8, inner, width * 0.05) +
    glow(0, length * 0.1, width * 0.5, length * 0.34, [
      [0, '#fff'],
      [0.45, '#fff', 0.85],
      [1, '#fff', 0],
    ])
  );
}
