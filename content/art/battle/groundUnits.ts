/*
 * Builds a boat, a bunker, a tank and a missile truck as strings of SVG elements round 0, 0, each
 * unit being plates joined from the lowest to the topmost, so the order of the terms decides what
 * covers what. Units with guns hold only the turret bases. The heads come from groundGun as
 * drawings of their own, since they turn while the unit below keeps its heading. The boat's bases
 * stand at the heights in boatGuns, which is exported so that heads can be put at the same places.
 */
import { type Point, blur, linear, ring } from '../svg';
import { bothSides, mirrored, onSide, plate } from './metal';
import type { Paint } from './paints';
import { missile, turretBase, turretHead, vents } from './parts';

const paint: Paint = {
  hull: '#76849C',
  panel: '#B23F2C',
  dark: '#2E374E',
  trim: '#FFA24A',
  glow: '#FF8A3C',
  glass: '#FFB03A',
  frame: '#10162c',
};

/**
 * A trapezium centred on x = 0, listed clockwise from its top left corner; each point carries its
 * corner radius third. box(12, -10, 14, 24) is 24 wide at the top and 28 at the bottom.
 */
const box = (halfTop: number, top: number, halfBottom: number, bottom: number, radius = 3): Point[] => [
  [-halfTop, top, radius],
  [halfTop, top, radius],
  [halfBottom, bottom, radius],
  [-halfBottom, bottom, radius],
];

const line = (y: number, half: number) =>
  `<path d="M${-half} ${y}H${half}" stroke="#0A1024" stroke-opacity=".2" stroke-width="1"/>`;

/** The head of a turret on the ground: the game turns it towards its target. */
export const groundGun = (r: number) => turretHead(r, paint.panel, paint.glow);

/** Where the guns of a boat stand. */
export const boatGuns = [-28, 48];

/** A gun boat, bow up, without its guns. */
export function boat(): string {
  // Here k scales only the length and w is the half width, so the deck, with 0.9 and 20, keeps the
  // hull's shape but leaves a dark border round itself. Only the right half is listed; the bow
  // point on x = 0 isn't doubled by mirrored.
  const outline = (k: number, w: number) =>
    mirrored([
      [0, -92 * k, 3],
      [w * 0.55, -62 * k, 16],
      [w, -20 * k, 20],
      [w, 62 * k, 8],
      [w * 0.82, 78 * k, 5],
    ]);
  // Broader than the hull on purpose: plate cuts its marks at the outline, which turns this
  // rectangle into a painted bow.
  const bow = `<rect x="-40" y="-100" width="80" height="44" fill="${paint.panel}"/>`;
  const deck = `<path d="M-20 -34L0 -48L20 -34V-28L0 -42L-20 -28Z" fill="${paint.panel}"/>${[-20, 0, 20, 40, 56].map((y) => line(y, 22)).join('')}`;
  return (
    plate(outline(1, 27), { fill: paint.dark, bevel: 2.4, shadow: 5, marks: bow }) +
    plate(outline(0.9, 20), { fill: '#8A97AC', bevel: 1.5, shadow: 0, edgeWidth: 1, marks: deck }) +
    plate(box(12, -10, 14, 24), { fill: '#A9B5C8', bevel: 2.4, shadow: 4 }) +
    plate(box(9, -6, 8, 2, 2), { fill: '#1B2A4A', bevel: 1, shadow: 0, edgeWidth: 1 }) +
    '<rect x="-8" y="-5" width="16" height="2.4" fill="#FFC25A" opacity=".85"/>' +
    plate(box(5, 8, 5, 18, 2), { fill: paint.panel, bevel: 1.4, shadow: 2 }) +
    boatGuns.map((y) => turretBase(0, y, 11.5, paint.dark)).join('')
  );
}

/** The foam behind a boat whose middle is at 0, 0. */
export function wake(): string {
  // One gradient serves both sides because it runs straight down, from just behind the bow to the
  // far end of the foam.
  const side = linear(0, -84, 0, 230, [
    [0, '#E6FFFB', 0.75],
    [0.5, '#BFF0EC', 0.4],
    [1, '#BFF0EC', 0],
  ]);
  const trail = linear(0, 66, 0, 260, [
    [0, '#E6FFFB', 0.7],
    [0.4, '#A8E4E2', 0.4],
    [1, '#A8E4E2', 0],
  ]);
  return (
    bothSides(
      (k) =>
        `<path d="M${k * 6} -84C${k * 30} -30 ${k * 46} 60 ${k * 84} 230C${k * 64} 150 ${k * 44} 70 ${k * 24} 20Z" fill="${side}" ${blur(1.6)}/>`,
    ) +
    `<path d="M-20 66C-30 130 -26 190 -40 260Q0 236 40 260C26 190 30 130 20 66Z" fill="${trail}" ${blur(2.5)}/>`
  );
}

/** A gun emplacement without its gun. */
export function bunker(): string {
  // The turn of an eighth of pi lays flat edges, not corners, at the top and the sides, where the
  // stripes go.
  const octagon = (r: number) => ring(0, 0, r, 8, Math.PI / 8, r * 0.18);
  // Eight blocks, 45 degrees apart, sit on the ledge between the octagons of 37 and 47. The even
  // count lets the two colours alternate all the way round.
  const stripes = Array.from(
    { length: 8 },
    (_, i) =>
      `<g transform="rotate(${i * 45})"><rect x="37.5" y="-5" width="6" height="10" rx="1" fill="${i % 2 ? '#FFC23E' : '#222B3E'}" opacity=".85"/></g>`,
  ).join('');
  return (
    plate(octagon(47), { fill: '#7B8378', bevel: 3, shadow: 4 }) +
    plate(octagon(37), { fill: '#5C6470', bevel: 2, shadow: 0, edgeWidth: 1.2 }) +
    stripes +
    turretBase(0, 0, 26, paint.dark)
  );
}

/** A tank without its turret's head. */
export function tank(): string {
  // Thirteen bars from y = -36 to 36 span both tracks at once. Each track plate cuts out its own
  // part, so one string does for either side.
  const links = Array.from(
    { length: 13 },
    (_, i) => `<rect x="-29" y="${-36 + i * 6}" width="58" height="2.4" fill="#0A1020" opacity=".6"/>`,
  ).join('');
  const track: Point[] = [
    [15, -36, 4],
    [28, -36, 4],
    [28, 38, 4],
    [15, 38, 4],
  ];
  const stripe = `<rect x="-24" y="18" width="48" height="7" fill="${paint.panel}"/>`;
  return (
    bothSides((side) => plate(onSide(side, track), { fill: '#2B3245', bevel: 2, shadow: 3, marks: links })) +
    plate(box(18, -30, 20, 32, 4), { fill: paint.hull, bevel: 2.4, shadow: 2, marks: stripe }) +
    vents(0, 24, 22, 2, 4) +
    turretBase(0, -2, 17, paint.dark)
  );
}

/** A truck with three missiles. */
export const launcher = () =>
  plate(box(26, -40, 26, 44, 5), { fill: paint.dark, bevel: 2.4, shadow: 4 }) +
  plate(box(22, -36, 22, -14, 4), { fill: paint.panel, bevel: 2.4, shadow: 2 }) +
  plate(box(16, -33, 13, -25), { fill: '#1B2A4A', bevel: 1, shadow: 0, edgeWidth: 1 }) +
  plate(box(23, -8, 23, 40, 2), { fill: paint.hull, bevel: 2, shadow: 4 }) +
  [-14.5, 0, 14.5].map((x) => missile(x, -13, 46, 9, '#E4EBF6', '#FF5A4E')).join('') +
  plate(box(24, 22, 24, 28, 1), { fill: '#FFC23E', bevel: 1.2, shadow: 2, edgeWidth: 1 });
