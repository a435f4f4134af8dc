/*
 * Composes the login picture and the game's title from planes, clouds, sea and lettering made
 * elsewhere. Both are stacks of SVG strings in which order is depth: what comes later covers what
 * came before. The scene of the picture has its own origin, moved down as a whole, while sea and
 * dusk are placed in the full picture.
 */
import type { Drawing } from '../Drawing';
import { lettering } from './lettering';
import * as p from './paint';
import { bigPlane, escort, flame, planeShape } from './planes';
import { glow, wing } from './scenes';
import { cloud, island, sea } from './sea';

/** One line of the title: gold round blue round white. */
function titleLine(text: string, y: number, size: number, spacing: number, edge: number): string {
  const d = lettering(text, 0, y, size, 'title', spacing);
  // A stroke is centred on the outline, so half its width shows outside the letter.
  const band = (color: string, width: number, drop = 0) =>
    p.line(d, color, width, `stroke-linejoin="round" transform="translate(0,${drop})"`);
  const face = p.linear([
    ['#FFFFFF', 0],
    ['#EAF6FF', 0.45],
    ['#7FC4FF', 0.55],
    ['#2C6BFF', 1],
  ]);
  // The bands run from wide to narrow, so each leaves a ring of the one below. With an edge of 8
  // they reach 13, 10 and 6 units out: 6 of blue, 4 of gold, 3 of dark. The fill comes last and
  // covers the inner halves.
  return [
    band('#050E30', edge * 2 + 10, size * 0.045),
    band('#050E30', edge * 2 + 10),
    band(p.gold, edge * 2 + 4),
    band('#0F2C86', edge * 2 - 4),
    p.fill(d, face),
  ].join('');
}

/** The game's title: a plane between golden wings. */
export function logo(): string {
  const right = p.at(50, -118, wing(), 1.32);
  return [
    right,
    `<g transform="scale(-1,1)">${right}</g>`,
    p.at(0, -138, bigPlane(), 0.54),
    titleLine('CORVANE', -22, 76, 7, 8),
    titleLine('STRIKE', 132, 190, 2, 13),
  ].join('');
}

/**
 * The streak narrows to a fifth of its width as it fades out.
 */
const trail = (x: number, y: number, length: number, half: number) =>
  p.fill(
    `M${x - half},${y}H${x + half}L${x + half * 0.2},${y + length}H${x - half * 0.2}Z`,
    p.linear([
      ['#fff', 0, 0.75],
      ['#fff', 1, 0],
    ]),
    `filter="${p.blur(2.5)}"`,
  );

/** Planes high over sunlit clouds; dark below, where the buttons stand. */
function picture(): string {
  // The scene is shifted down by `above`, and the dusk must use the same shift to stay in step
  // with it: it starts at 189 + 1060 = 1249 and fills the remaining 836.
  const [width, height, above] = [960, 2085, 189];
  const soft = '#A3C8EC';
  const clouds: [number, number, number, number][] = [
    [170, 30, 440, 35],
    [450, 450, 260, 28],
    [860, 560, 520, 14],
    [40, 700, 460, 35],
    [930, 960, 400, 42],
    [130, 1250, 560, 21],
    [690, 1330, 560, 7],
  ];
  const sun: p.Stop[] = [
    ['#FFF4D6', 0, 0.95],
    ['#FFE2A8', 0.16, 0.62],
    ['#FFD08A', 0.38, 0.22],
    ['#FFD08A', 1, 0],
  ];
  // Trails and flames come before the plane, so that its body hides where they begin.
  const leader =
    trail(-206, 140, 420, 5) +
    trail(206, 140, 420, 5) +
    p.at(-40, 196, flame(190, 13)) +
    p.at(40, 196, flame(190, 13)) +
    bigPlane();
  const follower = trail(0, 40, 240, 4) + p.at(0, 40, flame(44, 6)) + escort();
  // These paths are opaque, and the group that holds them sets the opacity. Overlapping parts
  // therefore do not get darker than the rest. The shadow is turned by 14 degrees like the planes.
  const shadow = planeShape.map((d) => p.fill(d, '#0A2C58')).join('');
  const scene = [
    island({ x: 700, y: 760, size: 110, seed: 14, wide: 1.3, opacity: 0.7 }),
    island({ x: 150, y: 980, size: 90, seed: 3, wide: 1.2, opacity: 0.65 }),
    p.fill(p.circle(60, -20, 1150), p.radialAt(sun, 60, -20, 1150), 'style="mix-blend-mode:screen"'),
    ...clouds.map(([x, y, size, seed]) => p.at(x, y, p.faded(0.94, cloud(size, seed, soft)))),
    `<g opacity=".4" filter="${p.blur(8)}">${p.at(640, 1110, shadow, 0.8, 14)}</g>`,
    p.at(480, 850, leader, 1.28, 14),
    p.at(150, 1060, follower, 1.15, 14),
    p.at(800, 1140, follower, 1.15, 14),
  ];
  // The first stop is fully clear, so the dusk has no visible upper edge.
  const dusk: p.Stop[] = [
    ['#0B1730', 0, 0],
    ['#0B1730', 0.4, 0.82],
    ['#0B1730', 1, 0.98],
  ];
  return [
    sea({ width, height, seed: 21, colors: ['#2F8FC4', '#1E6EA6', '#123E74'], waves: 170 }),
    p.at(0, above, scene.join('')),
    p.fill(p.box(0, above + 1060, width, height - above - 1060), p.linear(dusk)),
  ].join('');
}

export const loginPicture = (): Drawing => p.drawing('login', 960, 2085, picture, { density: 0.75 });

/**
 * With the origin at 280, the lower baseline falls at 412. The 58 units below it hold the widest
 * band, which reaches 18 out and is lowered by 8.55.
 */
export const title = (): Drawing[] => [
  p.drawing('logo', 900, 470, () => p.at(450, 280, logo())),
  p.drawing('logo_light', 660, 660, () => glow(330, '#BFE9FF', 0.7), { additive: true, density: 0.25 }),
];
