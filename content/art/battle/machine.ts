/*
 * Turns lists of layers into pictures of big machines: the lists say what lies where, a livery
 * gives the colours, and drawLayer makes the elements. Wings pass their side straight to it, while
 * bodies either draw a layer once for each side or, when it is single, once across the middle. The
 * order of a list is the order of painting, so a later layer covers an earlier one. The engine and
 * the turret head are such lists with extra lights or barrels added, while the turret's base is
 * built from plates directly. Light is worked out as each plate is drawn, so mirroring is done on
 * the points and not on finished elements.
 */
import { type Point, at, glow, lit, n, path, radial, ring } from '../svg';
import { bothSides, groove, mirrored, onSide, plate, sideTilt } from './metal';
import { barrel, eye, fan, rivets, vents } from './parts';

/** The colours of a big machine. */
export interface Livery {
  /** Armour in the main colour and a darker shade of it. */
  main: string;
  deep: string;
  /** Bare metal from light to dark. */
  steel: string;
  mid: string;
  dark: string;
  pit: string;
  trim: string;
  /** Reactor and lights. */
  glow: string;
}

/**
 * Any field of the livery may colour a plate, a mark or a slit, the glow included.
 */
type Metal = keyof Livery;

/** A stripe or field painted on a plate. */
type Mark = [color: Metal, outline: Point[]];

/**
 * What a machine is built of, from below to the top. All points are those of the right side: a wing is
 * drawn for either side, and on a body each layer comes twice unless it is `single`.
 */
export type Layer = { single?: boolean } & (
  | { plate: Point[]; color: Metal; bevel?: number; lift?: number; marks?: Mark[]; grooves?: Point[][] }
  | { guns: [x: number, muzzleY: number, length: number, width: number][] }
  | { fan: [x: number, y: number, radius: number] }
  | { slit: Point[]; color?: Metal; width?: number }
  | { reactor: [x: number, y: number, radius: number] }
  | { eye: [x: number, y: number, radius: number] }
  | { vents: [x: number, y: number, width: number, count: number, gap: number] }
  | { tubes: [x: number, y: number, turn: number][] }
  | { rivets: Point[] }
);

/** A wing: its joint at 0, 0, its tip to the right (side 1) or the left (-1). */
export const drawWing = (layers: Layer[], livery: Livery, side: 1 | -1) =>
  layers.map((layer) => drawLayer(layer, livery, side)).join('');

/** A body, alike on both sides. */
export const drawBody = (layers: Layer[], livery: Livery) =>
  layers
    .map((layer) => {
      // The left copy is painted first, so where the two meet over the middle the right one lies
      // on top.
      if (!layer.single) return bothSides((side) => drawLayer(layer, livery, side));
      // Only a plate needs its half outline completed here; other single layers keep their own
      // coordinates. Side 0 stands for both sides at once.
      return drawLayer('plate' in layer ? { ...layer, plate: mirrored(layer.plate) } : layer, livery, 0);
    })
    .join('');

function drawLayer(layer: Layer, livery: Livery, side: number): string {
  // With side 0 the factor is 1, so a single eye or vent stays where its layer puts it instead of
  // falling to x = 0.
  const mirror = side || 1;
  const flip = (points: Point[]) => onSide(mirror, points);
  // The kind of a layer is told by the key it has, and rivets are what remains at the end. A new
  // kind needs its own test before that last line.
  if ('plate' in layer) {
    const { color, bevel = 4.5, lift = 5, marks = [], grooves = [] } = layer;
    // Marks and grooves are given for the right half, so a whole plate gets them twice. The
    // engine's stripe from 0 to 60 becomes one from -60 to 60, which plate then cuts at the
    // outline.
    const sides = side ? [side] : [1, -1];
    const painted = sides.flatMap((k) => [
      ...marks.map(([tone, outline]) => `<path d="${path(onSide(k, outline))}" fill="${livery[tone]}"/>`),
      ...grooves.map((line) => groove(onSide(k, line), 1.3, 0.45)),
    ]);
    // A plate on one side is made a little lighter or darker as a whole, depending on whether that
    // side faces the lamp; one across the middle gets no tilt.
    return plate(flip(layer.plate), {
      fill: livery[color],
      bevel,
      shadow: lift,
      light: 0.86,
      tilt: side ? sideTilt(side) : 0,
      marks: painted.join(''),
    });
  }
  if ('guns' in layer) {
    return layer.guns
      .map(([x, y, length, width]) => barrel(mirror * x, y, length, width, '#5C6888'))
      .join('');
  }
  if ('fan' in layer) {
    const [x, y, r] = layer.fan;
    // Both the place and the last number change sign with the side, so a pair of fans mirrors each
    // other.
    return fan(mirror * x, y, r, livery.main, livery.trim, mirror * 14);
  }
  if ('slit' in layer) return slit(flip(layer.slit), livery[layer.color ?? 'glow'], layer.width ?? 5);
  if ('reactor' in layer) {
    const [x, y, r] = layer.reactor;
    return reactor(mirror * x, y, r, livery);
  }
  if ('eye' in layer) {
    const [x, y, r] = layer.eye;
    return eye(mirror * x, y, r, livery.glow);
  }
  if ('vents' in layer) {
    const [x, y, width, count, gap] = layer.vents;
    return vents(mirror * x, y, width, count, gap);
  }
  if ('tubes' in layer) {
    // A tube at x = 30 turned by 10 has its twin at x = -30 turned by -10.
    return layer.tubes.map(([x, y, turn]) => at(mirror * x, y, launchTube, 1, mirror * turn)).join('');
  }
  return rivets(flip(layer.rivets));
}

/**
 * Drawn round 0, 0 with its lit mouth at the top, so that at can move and turn it.
 */
const launchTube =
  '<rect x="-5" y="-12" width="10" height="22" rx="2" fill="#0B1024"/>' +
  '<rect x="-5" y="-12" width="10" height="5" rx="2" fill="#FF7A4A"/>';

/** A glowing gap between plates. */
function slit(points: Point[], color: string, width: number): string {
  const line = (stroke: string, size: number, opacity: number) =>
    `<path d="${path(points, false)}" fill="none" stroke="${stroke}" stroke-width="${n(size)}" stroke-opacity="${opacity}" stroke-linecap="round"/>`;
  // Three strokes on the same line, broad to thin: for a width of 5 a faint halo of 15, the colour
  // at 5 and a white core of 2.
  return line(color, width * 3, 0.3) + line(color, width, 1) + line('#fff', width * 0.4, 1);
}

/** The heart of a machine: a bright core behind six shutters. */
function reactor(x: number, y: number, r: number, livery: Livery): string {
  const { glow: light, steel, mid, pit } = livery;
  // Ends at 0.73 r, the radius of the disc it fills, so the dark outer stop falls on the disc's
  // edge.
  const core = radial(0, 0, r * 0.73, [
    [0, '#fff'],
    [0.28, lit(light, 0.75)],
    [0.5, light],
    [0.8, lit(light, -0.45)],
    [1, lit(light, -0.8)],
  ]);
  // The shutter that points straight up, before turning. It tapers from 0.48 r at the rim to 0.18
  // r inside and ends 0.58 r from the middle, so it covers the core's border but leaves its bright
  // centre open.
  const shutter: Point[] = [
    [-r * 0.24, -r * 1.02, 3],
    [r * 0.24, -r * 1.02, 3],
    [r * 0.09, -r * 0.58, 3],
    [-r * 0.09, -r * 0.58, 3],
  ];
  const shutters = Array.from({ length: 6 }, (_, i) => {
    // Turns of 30, 90 and so on up to 330 degrees, in radians.
    const turn = ((i * 60 + 30) * Math.PI) / 180;
    // The points themselves are turned, not the drawn element: plate shades a rim by the way its
    // edges face, and a rotated element would carry its light round with it. The corner radius
    // passes through unchanged.
    const turned = shutter.map(([px, py, corner]): Point => [
      px * Math.cos(turn) - py * Math.sin(turn),
      px * Math.sin(turn) + py * Math.cos(turn),
      corner,
    ]);
    return plate(turned, { fill: steel, bevel: r * 0.047, shadow: 2, gradient: 0.05 });
  }).join('');
  // Everything is drawn round 0, 0 and then only moved, which leaves the light as it fell. The
  // glow comes last and reaches 1.1 r, so it spills over the shutters and the ring.
  return at(
    x,
    y,
    plate(ring(0, 0, r, 36), { fill: mid, bevel: r * 0.11, shadow: 5, light: 0.9 }) +
      `<circle r="${n(r * 0.78)}" fill="${pit}" stroke="#050816" stroke-width="2"/>` +
      `<circle r="${n(r * 0.73)}" fill="${core}"/>${shutters}` +
      glow(0, 0, r * 1.1, r * 1.1, [
        [0, lit(light, 0.6), 0.75],
        [0.3, light, 0.35],
        [1, light, 0],
      ]),
  );
}

/** A twin engine: its joint at 0, 0, its nozzles at (±24, 112). */
export const drawEngine = (livery: Livery) =>
  drawBody(
    [
      {
        single: true,
        plate: [
          [0, -16],
          [40, -16, 6],
          [50, 30, 8],
          [48, 92, 8],
          [0, 92],
        ],
        color: 'dark',
        bevel: 4,
        lift: 6,
      },
      {
        plate: [
          [6, 84],
          [42, 84],
          [45, 112, 3],
          [3, 112, 3],
        ],
        color: 'mid',
        bevel: 3,
        lift: 2,
      },
      {
        single: true,
        plate: [
          [0, -8],
          [34, -8, 6],
          [42, 28, 6],
          [38, 56, 6],
          [0, 56],
        ],
        ...{ color: 'main', bevel: 4, lift: 4 },
        marks: [
          [
            'trim',
            [
              [0, 30],
              [60, 30],
              [60, 39],
              [0, 39],
            ],
          ],
        ],
      },
      { single: true, vents: [0, -2, 40, 5, 6] },
      { single: true, vents: [0, 64, 62, 3, 6] },
    ],
    livery,
  ) +
  bothSides(
    (side) =>
      `<rect x="${side * 24 - 15}" y="105" width="30" height="6" rx="3" fill="#FF8A2E"/>` +
      `<rect x="${side * 24 - 11}" y="106.6" width="22" height="2.6" rx="1.3" fill="#fff"/>`,
  );

/** The base of a big turret. */
export const drawGunBase = ({ mid, pit }: Livery) =>
  plate(ring(0, 0, 48, 8, Math.PI / 8, 7.7), { fill: mid, bevel: 5, shadow: 6 }) +
  plate(ring(0, 0, 39, 8, Math.PI / 8, 6.2), { fill: pit, bevel: 2, shadow: 0 });

/** The head of a big turret with two barrels: its axis at 0, 0, muzzles at (±12, -74). It shines as long as it lives. */
export const drawGunHead = (livery: Livery) =>
  glow(0, 0, 60, 60, [
    [0, lit(livery.glow, 0.5)],
    [0.62, lit(livery.glow, 0.3)],
    [0.8, livery.glow, 0.75],
    [1, livery.glow, 0],
  ]) +
  bothSides(
    (side) =>
      barrel(side * 12, -74, 60, 12, '#6A7698') +
      `<rect x="${side * 12 - 7}" y="-50" width="14" height="5" fill="${livery.trim}"/>`,
  ) +
  drawBody(
    [
      {
        single: true,
        plate: [
          [0, -26],
          [26, -26, 8],
          [34, 6, 8],
          [20, 34, 8],
          [0, 34],
        ],
        color: 'main',
        bevel: 5,
      },
      {
        single: true,
        plate: [
          [0, 12],
          [14, 12, 4],
          [11, 28, 4],
          [0, 28],
        ],
        color: 'mid',
        bevel: 2,
        lift: 1,
      },
      { single: true, eye: [0, -4, 14] },
    ],
    livery,
  );
