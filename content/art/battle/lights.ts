/*
 * Draws light, glass and debris round 0, 0: flashes, sparks, the shield with its cracks and
 * splinters, rings, spots, scraps and smoke. Sizes scale with r, or with a width and a length for
 * the streak, and colours come in as an ink or a plain string. Shapes that should look irregular
 * take a seed and draw their numbers from it in a fixed order, so adding or moving a call to
 * chance changes the look of each seed. Layers are joined from the lowest to the topmost, soft
 * glow mostly below and white lines above.
 */
import { type Point, clip, glow, lerp, linear, n, path, radial, random, ring } from '../svg';
import { type Ink, halo } from './inks';
import { plate } from './metal';

/** The flash at a muzzle at 0, 0 that fires upwards. */
export function muzzle(r: number, ink: Ink): string {
  // Turns in degrees from straight up, and lengths as shares of r. For r = 10 the middle flame is
  // 15 long, its neighbours 10.5 and the outer pair 7.
  const rays: [turn: number, length: number][] = [
    [0, 1.5],
    [-38, 1.05],
    [38, 1.05],
    [-80, 0.7],
    [80, 0.7],
  ];
  const flames = rays.map(([turn, reach]) => {
    const [l, w] = [r * reach, r * 0.26];
    const paint = linear(0, 0, 0, -l, [
      [0, '#fff'],
      [0.45, ink.pale],
      [1, ink.body, 0.2],
    ]);
    // A leaf with its tip at the far end and its foot on the muzzle. Turning happens about 0, 0,
    // so all flames start from the same point, and the white disc drawn last hides where they
    // meet.
    return `<path transform="rotate(${turn})" d="M0 ${n(-l)}Q${n(w)} ${n(-l * 0.3)} ${n(w * 0.6)} 0H${n(-w * 0.6)}Q${n(-w)} ${n(-l * 0.3)} 0 ${n(-l)}Z" fill="${paint}"/>`;
  });
  return `${halo(r * 1.5, r * 1.5, ink, 0.7)}${flames.join('')}<circle r="${n(r * 0.34)}" fill="#fff"/>`;
}

/** A hit on armour, `t` from 0 to 1: a hot point, streaks thrown back, a thin ring. */
export function hitSpark(r: number, ink: Ink, t: number, seed: number): string {
  // Each streak takes two numbers whatever t is, so frames with the same seed keep their streaks
  // at the same angles and only their lengths and widths move.
  const chance = random(seed * 31);
  const left = 1 - t;
  const streaks = Array.from({ length: 9 }, (_, i) => {
    const angle = i * 40 + chance() * 26;
    // Both ends move outwards, the inner one faster. At t = 0 a streak runs from the middle to at
    // least 0.6 r; at t = 1 from 0.9 r to at least 1.0 r, so the tip stays ahead and the shape
    // doesn't turn inside out.
    const [from, to] = [r * t * 0.9, r * (0.8 + chance() * 0.9) * (0.75 + t * 0.5)];
    const width = r * 0.11 * (0.4 + left * 0.6);
    return `<path transform="rotate(${n(angle)})" d="M${n(from)} ${n(-width)}L${n(to)} 0L${n(from)} ${n(width)}Z" fill="${i % 2 ? '#fff' : ink.pale}"/>`;
  }).join('');
  const core = r * lerp(0.56, 0.2, t);
  return (
    halo(r * 1.5, r * 1.5, ink, 0.75 * left + 0.1) +
    streaks +
    `<circle r="${n(r * lerp(0.7, 1.3, t))}" fill="none" stroke="${ink.pale}" stroke-width="${n(r * 0.1 * left + 0.6)}" opacity="${n(0.2 + 0.6 * left)}"/>` +
    glow(0, 0, core, core, [
      [0, '#fff'],
      [0.6, '#fff'],
      [1, ink.pale, 0.2],
    ])
  );
}

/** A bubble of hexagons around a plane. */
export function shield(r: number, color: string): string {
  // Radius of a hexagon. The loops reach well past the bubble on every side, and what lies outside
  // is dropped below.
  const cell = r * 0.19;
  let cells = '';
  for (let row = -6; row <= 6; row++) {
    for (let column = -6; column <= 6; column++) {
      // Spacing of a honeycomb: neighbours in a row lie about the square root of 3 cells apart,
      // rows 1.5 cells, and odd rows move by half a step. The test with & 1 also holds for
      // negative rows.
      const x = (column + (row & 1 ? 0.5 : 0)) * cell * 1.74;
      const y = row * cell * 1.5;
      const away = Math.hypot(x, y) / r;
      if (away > 0.95) continue;
      // Cells near the rim stand out and those in the middle almost vanish, which keeps the plane
      // visible: the opacity is 0.04 at the centre, about 0.2 halfway and about 0.71 at the last
      // cells kept.
      cells += `<path d="${path(ring(x, y, cell * 0.93, 6, Math.PI / 6))}" fill="none" stroke="${color}" stroke-width="1.4" opacity="${n(away ** 2.2 * 0.75 + 0.04)}"/>`;
    }
  }
  // Two half circles, because an SVG arc that ends where it starts draws nothing.
  const disc = `M${n(-r)} 0A${n(r)} ${n(r)} 0 1 1 ${n(r)} 0A${n(r)} ${n(r)} 0 1 1 ${n(-r)} 0Z`;
  const bubble = radial(0, 0, r, [
    [0, color, 0.02],
    [0.7, color, 0.1],
    [0.93, color, 0.42],
    [1, '#DDF9FF', 0.75],
  ]);
  return (
    glow(0, 0, r * 1.14, r * 1.14, [
      [0.7, color, 0],
      [0.86, color, 0.38],
      [1, color, 0],
    ]) +
    `<circle r="${n(r)}" fill="${bubble}"/><g ${clip(disc)}>${cells}</g>` +
    `<circle r="${n(r)}" fill="none" stroke="#D6F8FF" stroke-width="2"/>` +
    `<path d="M${n(-r * 0.86)} ${n(-r * 0.28)}A${n(r * 0.9)} ${n(r * 0.9)} 0 0 1 ${n(-r * 0.1)} ${n(-r * 0.9)}" fill="none" stroke="#fff" stroke-width="${n(r * 0.06)}" stroke-linecap="round" opacity=".85"/>`
  );
}

/** Cracks that run from a hit in a bubble to its rim; more of them with a larger `share`. */
export function cracks(r: number, share: number, seed: number): string {
  const chance = random(seed);
  const [x, y] = [-r * 0.16, r * 0.2];
  // From 4 cracks at a share of 0 to 11 at a share of 1.
  const lines = Array.from({ length: Math.round(4 + 7 * share) }, (_, i) => {
    // Steps of 2.4 radians, about 137 degrees, spread the cracks round the hit evenly enough for
    // whatever number there is.
    const angle = i * 2.4 + chance() * 0.5;
    const reach = r * (0.5 + 0.5 * share) * (0.75 + chance() * 0.35);
    const points = Array.from({ length: 6 }, (_, k): Point => {
      // Each point strays from the crack's own angle, not from the point before, so the line
      // jitters but keeps its direction.
      const bend = angle + (k ? (chance() - 0.5) * 0.5 : 0);
      return [x + (Math.cos(bend) * reach * k) / 5, y + (Math.sin(bend) * reach * k) / 5];
    });
    // The branch leaves at the third or fourth point by turns, and to alternate sides.
    const [px, py] = points[2 + (i % 2)];
    const side = angle + (i % 2 ? 0.9 : -0.9);
    const branch: Point = [px + Math.cos(side) * reach * 0.32, py + Math.sin(side) * reach * 0.32];
    return path(points, false) + path([[px, py], branch], false);
  }).join('');
  const disc = `M${n(-r)} 0A${n(r)} ${n(r)} 0 1 1 ${n(r)} 0A${n(r)} ${n(r)} 0 1 1 ${n(-r)} 0Z`;
  // All cracks are one path, so crossings within a layer don't add up to darker spots.
  const stroke = (color: string, width: number, opacity: number) =>
    `<path d="${lines}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linejoin="bevel" opacity="${opacity}"/>`;
  return (
    `<g ${clip(disc)}>${stroke('#0A3A70', 7, 0.45)}${stroke('#4FD8FF', 5, 0.7)}${stroke('#fff', 2.2, 1)}</g>` +
    glow(x, y, r * 0.4, r * 0.4, [
      [0, '#fff', 0.95],
      [0.4, '#9BEBFF', 0.5],
      [1, '#4FD8FF', 0],
    ])
  );
}

/** A splinter of a bubble. */
export const splinter = (r: number) =>
  `<path d="${path([
    [-r, r * 0.5],
    [r * 0.2, -r],
    [r, r * 0.7],
  ])}" fill="${linear(-r, -r, r, r, [
    [0, '#fff', 0.95],
    [0.5, '#7FE4FF', 0.6],
    [1, '#2AA8F0', 0.75],
  ])}" stroke="#E8FBFF" stroke-width="1.6" stroke-linejoin="round"/>`;

/** A thin ring of light that the game lets grow. */
export const shockwave = (r: number, color: string) =>
  `<circle r="${n(r * 0.9)}" fill="none" stroke="${color}" stroke-width="${n(r * 0.16)}" opacity=".25"/>` +
  `<circle r="${n(r * 0.9)}" fill="none" stroke="${color}" stroke-width="${n(r * 0.07)}" opacity=".7"/>` +
  `<circle r="${n(r * 0.9)}" fill="none" stroke="#fff" stroke-width="${n(r * 0.03)}"/>`;

/** A round spot that fades outwards: for glows and particles. */
export const spot = (r: number, color: string, core = 0.2) =>
  glow(0, 0, r, r, [
    [0, '#fff'],
    [core, color, 0.9],
    [0.5, color, 0.35],
    [1, color, 0],
  ]);

/** A streak that points up. */
export const streak = (width: number, length: number, color: string) => {
  const paint = linear(0, -length / 2, 0, length / 2, [
    [0, '#fff'],
    [0.3, color],
    [1, color, 0],
  ]);
  // Broadest at 0.3 of the length from the tip, just where the gradient reaches the full colour.
  return `<path d="M0 ${n(-length / 2)}L${n(width / 2)} ${n(-length * 0.2)}L0 ${n(length / 2)}L${n(-width / 2)} ${n(-length * 0.2)}Z" fill="${paint}"/>`;
};

/** A torn piece of armour, as broad as 2 `r`, that still glows where it broke. */
export function scrap(r: number, fill: string, seed: number): string {
  const chance = random(seed);
  const outline = Array.from({ length: 7 }, (_, i): Point => {
    // Long and short points alternate to make it jagged. The angle strays by at most 0.5, less
    // than the step of about 0.9, so the points stay in order and the outline doesn't cross
    // itself.
    const [angle, reach] = [
      (i / 7) * 2 * Math.PI + chance() * 0.5,
      r * (i % 2 ? 0.45 + chance() * 0.3 : 0.95),
    ];
    return [reach * Math.cos(angle), reach * Math.sin(angle) * 0.8, r * 0.06];
  });
  // Only the first four points, left open: the glow marks one broken side and the rest stays plain
  // metal.
  const torn = path(outline.slice(0, 4), false);
  return (
    glow(0, 0, r * 1.7, r * 1.7, [
      [0, '#FF6A14', 0.75],
      [0.5, '#FF4A08', 0.3],
      [1, '#FF3A00', 0],
    ]) +
    plate(outline, { fill, bevel: r * 0.14, shadow: 0, edge: '#140A12', edgeWidth: 2, light: 0.9 }) +
    `<g fill="none" stroke-linejoin="round"><path d="${torn}" stroke="#FF7A1A" stroke-width="${n(r * 0.2)}"/>` +
    `<path d="${torn}" stroke="#FFE9A0" stroke-width="${n(r * 0.08)}"/></g>`
  );
}

/** A soft ball of smoke. */
export function smokePuff(r: number, color: string, seed: number): string {
  const chance = random(seed);
  const balls = Array.from({ length: 9 }, (_, i): Point => {
    const [angle, away] = [i * 2.4, i ? r * (0.2 + chance() * 0.32) : 0];
    // The third number of these points is the ball's radius, not a corner's. The first ball sits
    // in the middle and the others overlap it, which makes the smoke densest there.
    return [Math.cos(angle) * away, Math.sin(angle) * away, r * (0.38 + chance() * 0.2)];
  });
  return balls
    .map(([x, y, size = 1]) =>
      glow(x, y, size, size, [
        [0, color, 0.5],
        [0.6, color, 0.3],
        [1, color, 0],
      ]),
    )
    .join('');
}
