/*
 * Draws a flying machine as SVG text from a table of numbers and works out how large its picture
 * has to be. drawCraft joins the layers in a fixed order, in which later ones cover earlier ones,
 * and leaves the hull, booms, armour, fins and feathers to helpers. reachOf walks the same table
 * without drawing anything. The two have to agree: a new kind of part, or another default width,
 * needs a change in both, or the picture may cut the part off.
 */
import { type Point, at, lerp, linear, lit, n, path, rounded } from '../svg';
import { type Station, bothSides, canopy, hull, onSide, plate, sideTilt, stationsOf } from './metal';
import { type Paint, type Tone, toneOf } from './paints';
import { type Wing, barrel, eye, fan, missile, nozzle, turret, vents, visor, wings } from './parts';

/**
 * A flying machine as a list of numbers: nose up, its middle at 0, 0.
 * What stands at x above 0 comes once on each side; at 0, once.
 */
export interface Craft {
  paint: Paint;
  /**
   * Whole length of the hull, whereas `width` below is only half of its breadth.
   */
  length: number;
  /** Half width of the hull. */
  width: number;
  nose?: number;
  waist?: number;
  tail?: number;
  /** In place of the hull that length, width, nose, waist and tail give. */
  stations?: Station[];
  hullFill?: Tone;
  /** Heights of the seams round the hull. */
  rings?: number[];
  /** Painted on the hull. */
  marks?: [color: Tone, outline: Point[]][];
  /**
   * Only the first three numbers are drawn here. The flame changes nothing in the picture, and
   * reachOf leaves no room for it.
   */
  engines?: Engine[];
  /**
   * The barrel runs down from its muzzle: a muzzleY of -50 with a length of 30 ends at -20.
   */
  guns?: [x: number, muzzleY: number, length: number, width?: number][];
  missiles?: [x: number, y: number, length: number, width?: number][];
  wings?: Wing[];
  booms?: Boom[];
  fans?: [x: number, y: number, radius: number][];
  intakes?: Point[];
  armour?: Armour[];
  vents?: [x: number, y: number, width: number, count: number, gap?: number][];
  fins?: [x: number, y: number, length: number, width: number, color?: Tone][];
  /**
   * Spread straight into the arguments of canopy(), as `visor` is into visor(), so the order of
   * these numbers is bound to the order of the parameters.
   */
  canopy?: [y: number, length: number, width: number];
  visor?: [y: number, width: number, height: number];
  eyes?: [x: number, y: number, radius: number, color?: Tone][];
  turrets?: [x: number, y: number, radius: number][];
  /** Blades of light behind the wings: place, angle, length, width. */
  feathers?: [x: number, y: number, angle: number, length: number, width: number][];
}

/** Exhausts: `flame` is the length of the tongue that the game hangs below them. */
export type Engine = [x: number, y: number, width: number, flame?: number];

/**
 * The stations describe the boom round its own axis; `x` moves it into place and is added again
 * when its reach is measured.
 */
interface Boom {
  x: number;
  stations: Station[];
  fill?: Tone;
  rings?: number[];
  band?: [y: number, height: number, color: Tone];
}

/**
 * The outline is written for the right side and mirrored, unless `single` is set; then it has to
 * hold both halves itself.
 */
interface Armour {
  outline: Point[];
  /** In the middle, not on each side. */
  single?: boolean;
  fill?: Tone;
  bevel?: number;
}

/** Marks on the hull: a stripe across it, */
export const stripe = (y: number, height: number): Point[] => [
  [-40, y],
  [40, y],
  [40, y + height],
  [-40, y + height],
];

/** a field that begins as an arrow and runs down to `end`, */
export const arrow = (y: number, rise: number, end: number, half = 14): Point[] => [
  [-half, y],
  [0, y - rise],
  [half, y],
  [half, end],
  [-half, end],
];

/** and a bent stripe. */
export const chevron = (y: number, rise: number, height: number, half = 14): Point[] => [
  [-half, y],
  [0, y - rise],
  [half, y],
  [half, y + height],
  [0, y - rise + height],
  [-half, y + height],
];

/** Once at the middle, or once on each side. */
const placed = (x: number, draw: (x: number, side: number) => string) =>
  x ? bothSides((side) => draw(side * x, side)) : draw(0, 1);

/** Draws a craft from its exhausts up to its turrets. */
export function drawCraft(craft: Craft): string {
  const { paint, engines = [] } = craft;
  const tone = (color: Tone) => toneOf(paint, color);
  const each = <T>(items: T[] | undefined, draw: (item: T) => string) => (items ?? []).map(draw).join('');
  // The order is the stacking: feathers, guns and missiles come first, so that wings and hull hide
  // their roots, and turrets come last, on top of everything. Missing lists add an empty string.
  return [
    each(craft.feathers, (feather) => drawFeather(feather, paint.glow)),
    each(craft.guns, ([x, y, length, width = 5]) => placed(x, (x) => barrel(x, y, length, width))),
    each(craft.missiles, ([x, y, length, width = 7]) => placed(x, (x) => missile(x, y, length, width))),
    each(craft.wings, (wing) => wings(wing, paint)),
    each(craft.booms, (boom) => placed(boom.x, (x) => drawBoom(boom, x, paint))),
    each(craft.fans, ([x, y, r]) => placed(x, (x, side) => fan(x, y, r, paint.panel, paint.trim, side * 20))),
    each(engines, ([x, y, width]) => placed(x, (x) => nozzle(x, y, width * 1.15, width * 0.7, paint))),
    craft.intakes
      ? bothSides((side) => `<path d="${path(rounded(onSide(side, craft.intakes!)))}" fill="#0A1230"/>`)
      : '',
    drawHull(craft),
    each(craft.armour, (armour) => drawArmour(armour, paint)),
    each(craft.vents, ([x, y, width, count, gap]) => placed(x, (x) => vents(x, y, width, count, gap))),
    each(craft.fins, ([x, y, length, width, color = 'panel']) => drawFins(x, y, length, width, tone(color))),
    craft.canopy ? canopy(0, ...craft.canopy, paint.glass, paint.frame) : '',
    craft.visor ? visor(0, ...craft.visor, paint.glass) : '',
    each(craft.eyes, ([x, y, r, color = 'glass']) => placed(x, (x) => eye(x, y, r, tone(color)))),
    each(craft.turrets, ([x, y, r]) => placed(x, (x) => turret(x, y, r, paint))),
  ].join('');
}

function drawHull(craft: Craft): string {
  const { paint, length, width, nose, waist, tail, rings } = craft;
  const marks = (craft.marks ?? [])
    .map(([color, outline]) => `<path d="${path(outline)}" fill="${toneOf(paint, color)}"/>`)
    .join('');
  // Stations given by hand win, and then length, width, nose, waist and tail no longer shape the
  // hull. Length and width still count in reachOf.
  const stations = craft.stations ?? stationsOf(length, width, nose, waist, tail);
  return hull(stations, { fill: toneOf(paint, craft.hullFill ?? 'hull'), rings, marks });
}

function drawBoom({ stations, fill = 'hull', rings, band }: Boom, x: number, paint: Paint): string {
  // Here `x` already carries its side: for a boom at 50 the left band runs from -90 to -10. A band
  // 80 wide spans any boom with a half width up to 40.
  const marks = band
    ? `<rect x="${n(x - 40)}" y="${band[0]}" width="80" height="${band[1]}" fill="${toneOf(paint, band[2])}"/>`
    : '';
  return hull(stations, { fill: toneOf(paint, fill), x, gloss: 0.3, rings, marks });
}

function drawArmour({ outline, single, fill = 'panel', bevel = 2 }: Armour, paint: Paint): string {
  const style = { fill: toneOf(paint, fill), bevel, shadow: 2.5, light: 0.8 };
  if (single) return plate(outline, style);
  // The tilt depends on the side, so that mirrored plates don't catch the light alike.
  return bothSides((side) => plate(onSide(side, outline), { ...style, tilt: sideTilt(side, 0.08) }));
}

const drawFins = (x: number, y: number, length: number, width: number, fill: string) =>
  bothSides((side) => {
    // With x 10, y 20, length 30 and width 4 the corners are 10, 20, then 14, 26, then 16, 50 and
    // 11, 52: a fin that leans outwards as it runs down.
    const outline: Point[] = [
      [x, y],
      [x + width, y + 6],
      [x + width + 2, y + length],
      [x + 1, y + length + 2],
    ];
    return plate(onSide(side, outline), { fill, bevel: 1.3, shadow: 3.5, tilt: sideTilt(side, 0.15) });
  });

function drawFeather(
  [x, y, angle, length, width]: [number, number, number, number, number],
  glow: string,
): string {
  const paint = linear(0, 0, 0, -length, [
    [0, '#fff', 0.95],
    [0.3, lit(glow, -0.05), 0.85],
    [1, glow, 0.05],
  ]);
  return bothSides((side) => {
    // Root at 0, 0 and tip straight up; at() then turns it by the angle in degrees. A quadratic
    // curve reaches half as far as its control point, so a width of 20 bulges 10 outwards and 5
    // inwards.
    const blade = `M0 0Q${n(side * width)} ${n(-length * 0.5)} 0 ${n(-length)}Q${n(-side * width * 0.5)} ${n(-length * 0.5)} 0 0Z`;
    return at(side * x, y, `<path d="${blade}" fill="${paint}"/>`, 1, side * angle);
  });
}

/** Half the width and half the height of the picture that holds a craft, shadows included. */
export function reachOf(craft: Craft): { x: number; y: number } {
  // Starts from the hull and collects distances from the middle. Intakes, vents, fins, canopy,
  // visor and eyes aren't measured, so they have to stay within what the other parts span.
  const xs = [craft.width];
  const ys = [craft.length * 0.53];
  const add = (x: number, ...heights: number[]) => {
    xs.push(Math.abs(x));
    ys.push(...heights.map(Math.abs));
  };
  for (const [x, y, length, width = 5] of craft.guns ?? []) add(x + width, y, y + length);
  for (const [x, y, length, width = 7] of craft.missiles ?? []) add(x + width * 1.5, y, y + length);
  for (const { x, y, chord, span, sweep, tip, kink } of craft.wings ?? []) {
    add(span, y, y + chord, y + sweep, y + sweep + tip);
    // The kink lies a fraction of the way along the wing: from x 20 to a span of 120, a fraction
    // of 0.4 puts it at 60.
    if (kink) add(lerp(x, span, kink[0]), y + kink[1], y + sweep + kink[1]);
  }
  for (const { x, stations } of craft.booms ?? []) {
    add(x + Math.max(...stations.map(([, half]) => half)), ...stations.map(([y]) => y));
  }
  for (const [x, y, r] of craft.fans ?? []) add(x + r, y - r, y + r);
  for (const [x, y, width] of craft.engines ?? []) add(x + width * 0.7, y + width * 0.8);
  // Only the heights are taken from the stations. The half width still comes from `width`, which
  // therefore has to cover the widest station.
  for (const [y] of craft.stations ?? []) ys.push(Math.abs(y));
  for (const { outline } of craft.armour ?? []) for (const [x, y] of outline) add(x, y);
  for (const [x, y, r] of craft.turrets ?? []) add(x + r * 1.1, y - r * 1.6, y + r * 1.1);
  for (const [x, y, angle, length] of craft.feathers ?? []) {
    // Finds the tip: at 30 degrees a length of 100 reaches 50 outwards and 86.6 up.
    const turn = (angle * Math.PI) / 180;
    add(x + Math.sin(turn) * length, y - Math.cos(turn) * length);
  }
  // The largest distance counts for both directions, as the picture is centred on 0, 0. A craft of
  // length 100 with nothing beyond its hull gets 53 + 6 = 59.
  return { x: Math.ceil(Math.max(...xs)) + 6, y: Math.ceil(Math.max(...ys)) + 6 };
}
