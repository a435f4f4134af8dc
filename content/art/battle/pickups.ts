/*
 * Draws what a player can pick up in battle and lists it as named sprites. Each drawing is built
 * around 0, 0 from a radius or size and returned as SVG markup, with later pieces painted over
 * earlier ones. The shapes in `paths` become ready-made functions in `signs`, and their results
 * are set into capsules and the medkit. The list at the end passes each drawing to `centred` as a
 * function, together with its name and size. The bomb and the treasure borrow `burst` from the
 * explosions, and the salvo borrows its rockets from the shots.
 */
import { type Point, at, blur, glow, linear, lit, n, path, radial, ring, rounded } from '../svg';
import type { Drawing } from '../Drawing';
import { burst } from './explosion';
import { inks } from './inks';
import { plate } from './metal';
import * as shots from './shots';
import { centred } from './sprites';

/** How broad a turning cell looks, frame by frame, through half a turn. */
export const cellTurns = [1, 0.86, 0.55, 0.2, 0.2, 0.55, 0.86, 1].slice(0, 7);

/**
 * `r` is the reach of the five points and `inner` that of the notches between them. The treasure
 * uses 0.52 of the radius, so 32 gives notches at about 16.6.
 */
const starPoints = (r: number, inner: number): Point[] =>
  Array.from({ length: 10 }, (_, i) => {
    // Starts straight up and goes on in steps of 36 degrees; even places are points, odd ones
    // notches.
    const angle = -Math.PI / 2 + (i * Math.PI) / 5;
    const reach = i % 2 ? inner : r;
    return [reach * Math.cos(angle), reach * Math.sin(angle)];
  });

/** What skills are paid with: a cell of energy. It is blue and has corners, so that nobody takes it for gold. */
export function cell(r: number, turn = 1): string {
  // `k` changes the size but not the corner radius, so the nested hexagons are equally rounded.
  const hexagon = (k: number) => path(rounded(ring(0, 0, r * k, 6, Math.PI / 6, r * 0.2)));
  const face = linear(-r * 0.6, -r, r * 0.6, r, [
    [0, '#FFFFFF'],
    [0.6, '#DDF6FF'],
    [1, '#8FD0FF'],
  ]);
  const field = linear(0, -r * 0.8, 0, r * 0.8, [
    [0, '#3CCBFF'],
    [1, '#0C5CD8'],
  ]);
  // Squeezes the drawing in width only, outlines included; a `turn` of 0.2 leaves a fifth of the
  // width.
  const slim = (body: string) => `<g transform="scale(${n(turn)} 1)">${body}</g>`;
  // The dark copy behind gives the cell its thickness. Its shift stands outside the squeeze and so
  // keeps its full size: with a radius of 19 it is 2.85 to the right in every frame. Moved inside,
  // the side would vanish just when the cell is nearly edge on.
  return (
    `<g transform="translate(${n(r * 0.15)} 0)">${slim(`<path d="${hexagon(1.04)}" fill="#0A2C70" stroke="#061A48" stroke-width="${n(r * 0.1)}"/>`)}</g>` +
    slim(
      `<path d="${hexagon(1.02)}" fill="${face}" stroke="#061A48" stroke-width="${n(r * 0.11)}"/>` +
        `<path d="${hexagon(0.74)}" fill="${field}" stroke="#0A3A94" stroke-width="${n(r * 0.06)}"/>` +
        sign(paths.bolt, r * 0.66, '#FFE873'),
    )
  );
}

/** Four cells in a heap. */
export const cellHeap = (r: number) =>
  at(-r * 0.62, r * 0.3, cell(r * 0.72)) +
  at(r * 0.62, r * 0.34, cell(r * 0.72)) +
  at(0, -r * 0.42, cell(r * 0.72)) +
  at(0, r * 0.5, cell(r * 0.78));

/** A hexagonal capsule with a sign in it. */
export function capsule(r: number, color: string, sign: string): string {
  // Here too the corner radius does not depend on `k`, so the coloured field has the same corners
  // as its pale rim.
  const hexagon = (k: number) => ring(0, 0, r * k, 6, -Math.PI / 6, r * 0.24);
  // The sign comes in as finished markup at its final size, and the gloss is painted over it, so
  // that both seem to lie under the same glass. The parameter hides the helper `sign` of this
  // module.
  return (
    glow(0, 0, r * 1.75, r * 1.75, [
      [0, color, 0.6],
      [1, color, 0],
    ]) +
    plate(hexagon(1.02), { fill: '#E8EEF8', bevel: r * 0.12, shadow: 2, edgeWidth: 2, light: 1 }) +
    plate(hexagon(0.78), { fill: color, bevel: r * 0.09, shadow: 0, gradient: 0.3, edgeWidth: 1.6 }) +
    sign +
    `<path d="M${n(-r * 0.56)} ${n(-r * 0.1)}L${n(-r * 0.56)} ${n(-r * 0.32)}L0 ${n(-r * 0.64)}L${n(r * 0.56)} ${n(-r * 0.32)}Q0 ${n(-r * 0.2)} ${n(-r * 0.56)} ${n(-r * 0.1)}Z" fill="#fff" opacity=".28"/>`
  );
}

/**
 * The path is drawn in units from -1 to 1, so `size` is half the height of the square, and the
 * outline grows with it: at 17 the stroke is 2.72 wide. Because the stroke is painted first, the
 * fill covers its inner half and the shape keeps its full strength.
 */
const sign = (d: string, size: number, fill = '#fff') =>
  `<path transform="scale(${n(size)})" d="${d}" fill="${fill}" stroke="#0B1430" stroke-width=".16" stroke-linejoin="round" paint-order="stroke"/>`;

/** Signs in a square from -1 to 1. */
const paths = {
  cross: 'M-.28 -.85H.28V-.28H.85V.28H.28V.85H-.28V.28H-.85V-.28H-.28Z',
  bolt: 'M.18 -.95L-.62 .14H-.08L-.2 .95L.62 -.18H.08Z',
  shield: 'M0 -.9L.78 -.62V.05Q.78 .62 0 .95Q-.78 .62 -.78 .05V-.62Z',
  arrows: 'M0 -.95L.72 -.3V.08L0 -.5L-.72 .08V-.3ZM0 -.12L.72 .52V.9L0 .32L-.72 .9V.52Z',
  burst:
    'M0 -.95L.22 -.36L.82 -.5L.42 -.02L.86 .46L.24 .36L0 .95L-.24 .36L-.86 .46L-.42 -.02L-.82 -.5L-.22 -.36Z',
  swords: 'M0 -.95L.3 -.5V.35H.7V.62H.18V.95H-.18V.62H-.7V.35H-.3V-.5Z',
};

/**
 * Each entry of `paths` becomes a function of its size, so a new shape needs no further code here.
 * The cast restores the names, which `Object.fromEntries` loses. It runs when the module loads and
 * must therefore stand below `paths`.
 */
export const signs = Object.fromEntries(
  Object.entries(paths).map(([name, d]) => [name, (size: number) => sign(d, size)]),
) as Record<keyof typeof paths, (size: number) => string>;

export function medkit(r: number): string {
  // Shares one finish between handle and body; the handle passes a shadow of 0.
  const box = (points: Point[], fill: string, shadow = 2) =>
    plate(points, { fill, bevel: r * 0.13, shadow, edgeWidth: 2, light: 0.9, gradient: 0.2 });
  // The handle reaches down to -0.5 of the radius while the body begins at -0.7, so its square
  // lower end disappears behind the body.
  const handle: Point[] = [
    [-r * 0.36, -r * 0.98, 3],
    [r * 0.36, -r * 0.98, 3],
    [r * 0.36, -r * 0.5],
    [-r * 0.36, -r * 0.5],
  ];
  // Taller below 0 than above it, so its middle is at 0.05 of the radius; the cross is moved down
  // by the same amount.
  const body: Point[] = [
    [-r, -r * 0.7, r * 0.3],
    [r, -r * 0.7, r * 0.3],
    [r, r * 0.8, r * 0.3],
    [-r, r * 0.8, r * 0.3],
  ];
  // The body must follow the dark opening of the handle, since it also covers the lower part of
  // that rectangle.
  return (
    glow(0, 0, r * 1.7, r * 1.7, [
      [0, '#4ED08A', 0.6],
      [1, '#4ED08A', 0],
    ]) +
    box(handle, '#5A6888', 0) +
    `<rect x="${n(-r * 0.2)}" y="${n(-r * 0.82)}" width="${n(r * 0.4)}" height="${n(r * 0.3)}" fill="#0B1430"/>` +
    box(body, '#2FB873') +
    at(0, r * 0.05, signs.cross(r * 0.56))
  );
}

export function bomb(r: number): string {
  // The bright centre lies up and to the left of the ball's own middle, which makes the disc look
  // round.
  const body = radial(-r * 0.32, -r * 0.16, r * 1.36, [
    [0, '#9FB4DC'],
    [0.3, '#52659A'],
    [0.8, '#1F2C52'],
    [1, '#101830'],
  ]);
  // Fuse, cap, band and highlight are written for a radius of 25 and scaled to fit: 26 gives a
  // factor of 1.04. They are split into two groups because the cord goes behind the ball and the
  // rest in front. Only the ball is computed from `r` directly, so its outline stays 3 wide at any
  // size.
  return (
    `<g transform="scale(${n(r / 25)})"><path d="M10 -22Q20 -34 30 -28" stroke="#E9D6A8" stroke-width="4.5" fill="none" stroke-linecap="round"/></g>` +
    `<circle cx="${n(-r * 0.08)}" cy="${n(r * 0.24)}" r="${n(r)}" fill="${body}" stroke="#060A1C" stroke-width="3"/>` +
    `<g transform="scale(${n(r / 25)})"><rect x="1" y="-25" width="16" height="10" rx="2" transform="rotate(28 9 -20)" fill="#9FB0D2" stroke="#060A1C" stroke-width="2.4"/>` +
    `<path d="M-26 9Q-2 22 22 9L21 16Q-2 29 -24 16Z" fill="#FFB92E"/><ellipse cx="-11" cy="-5" rx="8" ry="5" transform="rotate(-35 -11 -5)" fill="#fff" opacity=".8"/>` +
    `${at(31, -28, burst(15, 7, '#FF8A1E', 0.4, 3) + burst(9, 7, '#FFF3C0', 0.4, 3))}</g>`
  );
}

/** Three rockets side by side. */
export const salvo = (size: number) =>
  at(-size * 0.5, size * 0.2, shots.rocket(size, inks.orange), 1, -16) +
  at(size * 0.5, size * 0.2, shots.rocket(size, inks.orange), 1, 16) +
  at(0, -size * 0.15, shots.rocket(size * 1.2, inks.orange));

/** A gift box with a star: everything at once. */
export const treasure = (r: number) =>
  glow(0, 0, r * 1.8, r * 1.8, [
    [0, '#FFE08A', 0.75],
    [1, '#FFB02E', 0],
  ]) +
  `<g ${blur(1)}>${burst(r * 1.5, 12, lit('#FFD86A', 0.2), 0.66, 4, 0.6)}</g>` +
  plate(
    starPoints(r, r * 0.52).map(([x, y]): Point => [x, y, 3]),
    {
      ...{ fill: '#FFC23E', bevel: r * 0.16, shadow: 2.5, edgeWidth: 2, light: 1, gradient: 0.3 },
    },
  );

/**
 * Adds the folder to the name and the common size of 60. Sprites of another size, such as the
 * cells, call `centred` themselves.
 */
const icon = (name: string, draw: () => string): Drawing => centred(`item/${name}`, 60, 60, draw);

/** The pickups of a battle by the name of their prefab; cells turn in frames. */
export const pickupSprites: Drawing[] = [
  ...cellTurns.map((turn, i) => centred(`item/coin_${i}`, 24, 24, () => cell(19, turn))),
  centred('item/coin_glow', 34, 34, () =>
    glow(0, 0, 34, 34, [
      [0, '#5CD8FF', 0.7],
      [0.5, '#2FA8FF', 0.35],
      [1, '#2FA8FF', 0],
    ]),
  ),
  centred('item/icon_gold_2', 36, 36, () => cellHeap(24)),
  icon('icon_good_all', () => treasure(32)),
  icon('icon_good_1', () => capsule(33, '#B57BFF', signs.swords(17))),
  icon('icon_good_a', () => capsule(33, '#FF5A6E', signs.arrows(17))),
  icon('icon_good_b', () => capsule(33, '#FFB23E', signs.burst(18))),
  icon('icon_good_c', () => capsule(33, '#38C6F4', signs.arrows(17))),
  icon('icon_good_d', () => capsule(33, '#4FA8FF', signs.bolt(17))),
  icon('icon_good_e', () => capsule(33, '#4FA8FF', signs.swords(17))),
  icon('icon_good_f', () => capsule(33, '#0E9C8E', signs.bolt(17))),
  icon('icon_good_g', () => at(0, -4, salvo(36))),
  icon('icon_good_h', () => at(-2, 2, bomb(26))),
  icon('icon_good_i', () => medkit(30)),
  icon('icon_good_j', () => capsule(33, '#FFC23E', signs.bolt(17))),
];
