/*
 * Draws shots, missiles, beams and blasts as SVG markup in the colours of an `Ink`. Most are
 * layered in the same way: a soft halo, a shape in the rim colour, a smaller one in the body
 * colour, and a white or pale core on top. Bodies of metal go through `plate` instead. Forward is
 * up, which is negative y; only the beam runs along x. Small builders serve the larger ones:
 * `dart` supplies the pellets of `buckshot` and the debris of `surge`, and both add `front` for
 * their edge of light. Those two take a seed, from which all their scatter is drawn.
 */
import { type Point, at, glow, linear, lit, mix, n, path, radial, random, ring, rounded } from '../svg';
import { type Ink, halo } from './inks';
import { plate } from './metal';

// All shots point up, their middle at 0, 0.

/** A round shot: the enemy's most common one. */
export function orb(r: number, ink: Ink): string {
  // The white disc on top reaches 0.5 of `r`, while the gradient leaves its pale colour at 0.43,
  // so the start of the change is hidden beneath the white.
  const body = radial(0, 0, r * 0.86, [
    [0, ink.pale],
    [0.5, ink.pale],
    [0.74, ink.body],
    [1, lit(ink.body, -0.12)],
  ]);
  return (
    halo(r * 1.9, r * 1.9, ink, 0.66) +
    `<circle r="${n(r * 1.12)}" fill="${ink.rim}"/><circle r="${n(r * 0.86)}" fill="${body}"/><circle r="${n(r * 0.5)}" fill="#fff"/>`
  );
}

/** Outlines of the player's shots, from -1 to 1 both ways. All fly point first. */
const outlines = {
  leaf: 'M0 -1C.7 -.5 1.15 -.1 .8 .34Q.5 .74 0 1Q-.5 .74 -.8 .34C-1.15 -.1 -.7 -.5 0 -1Z',
  nib: 'M0 -1C.4 -.62 1 -.1 .86 1L0 .58L-.86 1C-1 -.1 -.4 -.62 0 -1Z',
  arrow: 'M0 -1L1 .5L.38 .32L0 1L-.38 .32L-1 .5Z',
  wing: 'M0 -1Q.62 -.62 1 .9Q.5 .1 0 .12Q-.5 .1 -1 .9Q-.62 -.62 0 -1Z',
  shard: 'M0 -1L.95 -.3L.62 .5L.1 1L-.74 .42L-1 -.22Z',
  spear: 'M0 -1Q.8 -.3 1 .12L.4 .2L.5 1L0 .7L-.5 1L-.4 .2L-1 .12Q-.8 -.3 0 -1Z',
};

/**
 * Taken from the keys of `outlines`, so a new shape can be used in `link` at once.
 */
export type Outline = keyof typeof outlines;

/** From one link of a stream to the next, in lengths of a link. */
export const stride = 1.22;

/** One link of the player's fire: laid behind each other, they are a stream. Fine ones fly between two glints. */
export function link(
  outline: Outline,
  width: number,
  length: number,
  ink: Ink,
  accent?: Ink,
  light = accent ? 0.95 : 0.6,
): string {
  // The outlines are two units across, hence the halves: a width of 20 scales x by 10. The shift
  // is applied outside the scale and is therefore in real lengths.
  const layer = (of: Outline, w: number, l: number, fill: string, y = 0) =>
    `<path transform="translate(0 ${n(y)}) scale(${n(w / 2)} ${n(l / 2)})" d="${outlines[of]}" fill="${fill}"/>`;
  // Links with an accent get a larger white core: 0.62 of the width and 0.82 of the length,
  // against 0.46 and 0.66 without one.
  const core = accent ? 0.62 : 0.46;
  // A small pair of leaves beside the link, slightly behind its middle. Only `pale` and `rim` of
  // the accent are used, so its other colours have no effect here.
  const glint = ({ pale, rim }: Ink, side: number) =>
    at(
      side * width * 0.76,
      length * 0.16,
      layer('leaf', width * 0.3, length * 0.66, rim) + layer('leaf', width * 0.19, length * 0.56, pale),
    );
  // The glow is half a stride long each way. A link of length 40 glows 24.4 ahead and behind, and
  // the next link is 48.8 away, so the halos just meet and the stream shows no gaps. The rim adds
  // a fixed 3 and 4 to the size, which keeps the outline equally thin on small and large links.
  return (
    glow(0, 0, width * (accent ? 1.35 : 1.1), (length * stride) / 2, [
      [0, ink.halo, light],
      [0.5, ink.halo, light * 0.5],
      [1, ink.halo, 0],
    ]) +
    (accent ? glint(accent, -1) + glint(accent, 1) : '') +
    layer(outline, width + 3, length + 4, ink.rim) +
    layer(outline, width, length, ink.body) +
    layer(outline, width * core, length * (core + 0.2), '#fff', -length * 0.04)
  );
}

/** A leaf of light, pointed at both ends. */
function dart(width: number, length: number, ink: Ink, left: number): string {
  // `left` is the strength that remains, from 1 down to 0. As it falls the dart shrinks to half
  // its width but only to 0.8 of its length, so it grows thin before it grows short.
  const leaf = (half: number, reach: number) => {
    const [w, l] = [half * width * (0.5 + 0.5 * left), reach * length * (0.8 + 0.2 * left)];
    // The two control points for one flank, from tip to tail. The other flank is drawn from tail
    // to tip and so needs them in reverse order, which is why it is written out.
    const side = (x: number) => `${n(x * 1.25)} ${n(-l * 0.4)} ${n(x * 1.05)} ${n(l * 0.24)}`;
    return `M0 ${n(-l)}C${side(w)} 0 ${n(l)}C${n(-w * 1.05)} ${n(l * 0.24)} ${n(-w * 1.25)} ${n(-l * 0.4)} 0 ${n(-l)}Z`;
  };
  // At full strength the core is plain white; below that it moves towards the pale colour, and
  // faster than `left` itself, as 0.8 already gives 0.64.
  const core = left === 1 ? '#fff' : mix(ink.pale, '#ffffff', left ** 2);
  // The halo weakens in step with `left`, the leaf more slowly: at 0.8 its opacity is still about
  // 0.86.
  return (
    glow(0, 0, width * 1.7, length * 0.72, [
      [0, ink.halo, 0.6 * left],
      [0.5, ink.halo, 0.28 * left],
      [1, ink.halo, 0],
    ]) +
    `<g opacity="${n(left ** 0.7)}"><path d="${leaf(0.62, 0.54)}" fill="${ink.rim}" opacity=".85"/>` +
    `<path d="${leaf(0.5, 0.49)}" fill="${ink.body}"/><path d="${leaf(0.32, 0.4)}" fill="${core}"/></g>`
  );
}

/** The light that a missile draws behind it. */
export function plume(width: number, length: number, ink: Ink): string {
  // `half` is half the width at the base. The gradient ends where the shape does, so the point
  // fades out instead of being cut off.
  const layer = (half: number, end: number, color: string, opacity: number) => {
    const paint = linear(0, 0, 0, end, [
      [0, color, opacity],
      [0.5, color, opacity * 0.55],
      [1, color, 0],
    ]);
    return `<path d="M${n(-half)} 0Q${n(-half * 0.7)} ${n(end * 0.5)} 0 ${n(end)}Q${n(half * 0.7)} ${n(end * 0.5)} ${n(half)} 0Z" fill="${paint}"/>`;
  };
  // Each layer is narrower and shorter than the one beneath, so the white heat stays near the
  // missile and only the halo colour reaches the end.
  return (
    layer(width, length, ink.halo, 0.75) +
    layer(width * 0.6, length * 0.85, ink.body, 0.9) +
    layer(width * 0.28, length * 0.65, '#fff', 1)
  );
}

export function needle(width: number, length: number, ink: Ink): string {
  // The widest place is at -0.08 of the full length and does not scale with `k`. All layers are
  // thus broadest at the same height, 4 ahead of the middle for a length of 50, and the rim is
  // even around them.
  const blade = (k: number) => {
    const [half, long] = [width * 0.5 * k, length * 0.5 * k];
    return `M0 ${n(-long)}L${n(half)} ${n(-length * 0.08)}L0 ${n(long)}L${n(-half)} ${n(-length * 0.08)}Z`;
  };
  // The rim has nearly the size of the body, so its visible border comes mostly from the stroke;
  // the round joins keep the sharp ends from growing spikes.
  return (
    halo(width * 1.5, length * 0.7, ink, 0.6) +
    `<path d="${blade(1)}" fill="${ink.rim}" stroke="${ink.rim}" stroke-width="2.4" stroke-linejoin="round"/>` +
    `<path d="${blade(0.94)}" fill="${ink.body}"/><path d="${blade(0.6)}" fill="#fff"/>`
  );
}

/** A drop that flies round end first. */
export function petal(width: number, length: number, ink: Ink): string {
  // `k` scales both directions about the middle. The rim uses 1.14, so the drawn shot is longer
  // than the `length` given.
  const leaf = (k: number) => {
    const [a, b] = [width * 0.5 * k, length * 0.5 * k];
    return `M0 ${n(-b)}C${n(a * 1.3)} ${n(-b * 0.3)} ${n(a * 1.2)} ${n(b * 0.7)} 0 ${n(b)}C${n(-a * 1.2)} ${n(b * 0.7)} ${n(-a * 1.3)} ${n(-b * 0.3)} 0 ${n(-b)}Z`;
  };
  // The halo takes its size from `length` in both directions, so a narrow petal has as much light
  // around it as a broad one.
  return (
    halo(length * 0.8, length * 0.8, ink, 0.5) +
    `<path d="${leaf(1.14)}" fill="${ink.rim}"/><path d="${leaf(0.94)}" fill="${ink.body}"/>` +
    `<path d="${leaf(0.72)}" fill="${ink.pale}" opacity=".6"/><path d="${leaf(0.5)}" fill="#fff"/>`
  );
}

/** A swept blade that flies point first. */
export function crescent(width: number, ink: Ink): string {
  const r = width / 2;
  // `k` sets the size of the blade and `thick` its depth in the middle, measured in radii whatever
  // `k` is. Smaller layers therefore need a smaller `thick` to stay inside the larger ones.
  const blade = (k: number, thick: number) => {
    const [half, tip, horn] = [r * k, -r * 0.62 * k, r * 0.5 * k];
    // The middle of the hollow rear edge. With a width of 40 the rim has its tip at -12.4, the
    // notch at 6 and the horns at 10, so the ends trail behind the middle.
    const notch = tip + r * thick;
    return `M${n(-half)} ${n(horn)}Q${n(-half * 0.56)} ${n(tip * 0.5)} 0 ${n(tip)}Q${n(half * 0.56)} ${n(tip * 0.5)} ${n(half)} ${n(horn)}Q${n(half * 0.4)} ${n(notch + r * 0.12)} 0 ${n(notch)}Q${n(-half * 0.4)} ${n(notch + r * 0.12)} ${n(-half)} ${n(horn)}Z`;
  };
  return (
    halo(r * 1.5, r * 1.2, ink, 0.55) +
    `<path d="${blade(1, 0.92)}" fill="${ink.rim}" stroke="${ink.rim}" stroke-width="${n(r * 0.16)}" stroke-linejoin="round"/>` +
    `<path d="${blade(0.94, 0.84)}" fill="${ink.body}"/>` +
    at(0, -r * 0.04, `<path d="${blade(0.66, 0.5)}" fill="#fff"/>`)
  );
}

/** A ring of light with an open middle. */
export const hoop = (r: number, ink: Ink) =>
  halo(r * 1.7, r * 1.7, ink, 0.5) +
  [
    [ink.rim, 0.62],
    [ink.body, 0.42],
    ['#fff', 0.16],
  ]
    .map(
      ([color, width]) =>
        `<circle r="${n(r * 0.76)}" fill="none" stroke="${color}" stroke-width="${n(r * +width)}"/>`,
    )
    .join('');

/** A spinning star. */
export function star(r: number, points: number, ink: Ink): string {
  // Points and notches take turns, the notches at half the reach, so `points` 5 gives 10 corners.
  // The rounding depends on `r` alone and is the same in all three layers.
  const shape = (k: number): string =>
    path(
      rounded(
        Array.from({ length: points * 2 }, (_, i): Point => {
          // Begins a quarter turn back so that the first point is straight up.
          const angle = (i * Math.PI) / points - Math.PI / 2;
          const reach = r * k * (i % 2 ? 0.5 : 1);
          return [reach * Math.cos(angle), reach * Math.sin(angle), r * 0.16];
        }),
      ),
    );
  return (
    halo(r * 1.7, r * 1.7, ink, 0.6) +
    `<path d="${shape(1.1)}" fill="${ink.rim}" stroke="${ink.rim}" stroke-width="${n(r * 0.12)}" stroke-linejoin="round"/>` +
    `<path d="${shape(0.94)}" fill="${ink.body}"/><path d="${shape(0.62)}" fill="${ink.pale}"/><circle r="${n(r * 0.28)}" fill="#fff"/>`
  );
}

/** A rocket with fins and a flame. */
export function rocket(length: number, ink: Ink, body = '#E4EBF6'): string {
  // The body is `w` wide and the fins reach 1.15 `w` to each side; a length of 100 gives 26 and a
  // span of 59.8.
  const w = length * 0.26;
  const flame = linear(0, length * 0.4, 0, length * 1.15, [
    [0, '#fff'],
    [0.4, ink.body],
    [1, ink.body, 0],
  ]);
  // Both fins are one outline that runs across the rocket. It has to be painted before the body,
  // which hides the middle.
  const fins: Point[] = [
    [-w * 0.5, length * 0.1],
    [-w * 1.15, length * 0.4],
    [-w * 1.15, length * 0.54],
    [w * 1.15, length * 0.54],
    [w * 1.15, length * 0.4],
    [w * 0.5, length * 0.1],
  ];
  // Twice as wide as the body, so a band reaches both edges wherever it is placed. Used as marks,
  // one colours the nose and the other makes a ring near the fins.
  const band = (y: number, height: number) =>
    `<rect x="${n(-w)}" y="${n(y)}" width="${n(w * 2)}" height="${n(height)}" fill="${ink.body}"/>`;
  // Flame and fins begin further forward than the tail at 0.46 of the length, and the body is
  // painted over them, so no gap shows where they join.
  return (
    glow(0, length * 0.72, w * 1.7, length * 0.62, [
      [0, ink.halo, 0.7],
      [1, ink.halo, 0],
    ]) +
    `<path d="M${n(-w * 0.42)} ${n(length * 0.42)}Q${n(-w * 0.5)} ${n(length * 0.7)} 0 ${n(length * 1.15)}Q${n(w * 0.5)} ${n(length * 0.7)} ${n(w * 0.42)} ${n(length * 0.42)}Z" fill="${flame}"/>` +
    `<path d="${path(fins)}" fill="${lit(ink.rim, 0.12)}" stroke="${ink.rim}" stroke-width="1.2"/>` +
    plate(
      [
        [-w * 0.5, length * 0.46],
        [-w * 0.5, -length * 0.26, w],
        [0, -length * 0.55, 2],
        [w * 0.5, -length * 0.26, w],
        [w * 0.5, length * 0.46],
      ],
      {
        ...{ fill: body, bevel: w * 0.22, shadow: 0, edge: ink.rim, edgeWidth: 1.6, light: 0.9 },
        marks: band(-length * 0.6, length * 0.32) + band(length * 0.14, length * 0.09),
      },
    )
  );
}

/** A dart with a seeker's eye. */
export function seeker(length: number, ink: Ink): string {
  const w = length * 0.42;
  // The white trail starts at 0.3 of the length, under the body, and shows from the notched tail
  // onwards. The eye comes last, slightly ahead of the middle.
  return (
    glow(0, length * 0.6, w * 0.9, length * 0.7, [
      [0, ink.halo, 0.85],
      [0.4, ink.halo, 0.35],
      [1, ink.halo, 0],
    ]) +
    `<path d="M${n(-w * 0.2)} ${n(length * 0.3)}Q0 ${n(length * 0.8)} 0 ${n(length * 1.05)}Q0 ${n(length * 0.8)} ${n(w * 0.2)} ${n(length * 0.3)}Z" fill="#fff" opacity=".9"/>` +
    plate(
      [
        [0, -length * 0.55, 3],
        [w * 0.36, -length * 0.1],
        [w * 0.62, length * 0.42],
        [w * 0.22, length * 0.3],
        [0, length * 0.38],
        [-w * 0.22, length * 0.3],
        [-w * 0.62, length * 0.42],
        [-w * 0.36, -length * 0.1],
      ],
      { fill: ink.body, bevel: 1.8, shadow: 0, edge: ink.rim, edgeWidth: 1.8, light: 0.9 },
    ) +
    `<circle cy="${n(-length * 0.08)}" r="${n(w * 0.19)}" fill="#fff" stroke="${ink.rim}" stroke-width="1.4"/>`
  );
}

/** A floating mine with horns. */
export function mine(r: number, ink: Ink): string {
  // Each horn is drawn straight up and then turned about 0, 0, in steps of 45 degrees. It spans
  // 0.78 to 1.18 radii, and since the hull of 0.9 is painted over it, only the outer 0.28 remains
  // visible.
  const horns = Array.from({ length: 8 }, (_, i) =>
    at(
      0,
      0,
      `<rect x="${n(-r * 0.1)}" y="${n(-r * 1.18)}" width="${n(r * 0.2)}" height="${n(r * 0.4)}" rx="1.5" fill="${ink.body}" stroke="${ink.rim}" stroke-width="1.6"/>`,
      1,
      i * 45,
    ),
  ).join('');
  // The lit centre goes over the hull, with a ring of rim colour 0.08 radii wide left around it.
  return (
    halo(r * 1.9, r * 1.9, ink, 0.5) +
    horns +
    plate(ring(0, 0, r * 0.9, 24), { fill: '#3A4160', bevel: r * 0.12, shadow: 0, light: 0.9 }) +
    `<circle r="${n(r * 0.64)}" fill="${ink.rim}"/><circle r="${n(r * 0.56)}" fill="${radial(0, 0, r * 0.56, [
      [0, '#fff'],
      [0.5, '#fff'],
      [0.6, ink.pale],
      [0.8, ink.body],
      [1, ink.body],
    ])}"/>`
  );
}

/** How long a piece of beam is before it repeats. */
export const beamPeriod = 128;

/** A piece of a beam that runs to the right; its ends join, so that it can be tiled or stretched. */
export function beam(width: number, ink: Ink): string {
  // The colour changes only across the beam and is constant along it, so these layers join at the
  // ends without a seam. They are centred on y 0 and begin at x 0.
  const layer = (height: number, stops: Parameters<typeof linear>[4]) =>
    `<rect y="${n(-height / 2)}" width="${beamPeriod}" height="${n(height)}" fill="${linear(0, -height / 2, 0, height / 2, stops)}"/>`;
  // One full wave fits the period, so a strand leaves at the height and slope at which it entered.
  // Any change must keep a whole number of waves, or the tiles would show a step.
  const strand = (phase: number) => {
    // 33 points make 32 steps of 4 units, with both ends included; 32 points would stop short of
    // the joint.
    const points = Array.from({ length: 33 }, (_, i): Point => {
      const x = (i / 32) * beamPeriod;
      return [x, Math.sin((x / beamPeriod) * 2 * Math.PI + phase) * width * 0.36];
    });
    // `false` leaves the path open; closing it would draw a line back along the beam.
    return `<path d="${path(points, false)}" fill="none" stroke="${ink.body}" stroke-opacity=".55" stroke-width="${n(width * 0.07)}"/>`;
  };
  // The strands go on top of the bright core. Half a wave apart, they mirror each other and cross
  // in the middle, at the joints as well; a width of 20 swings them 7.2 to each side.
  return (
    layer(width * 2.6, [
      [0, ink.halo, 0],
      [0.3, ink.halo, 0.22],
      [0.5, ink.halo, 0.75],
      [0.7, ink.halo, 0.22],
      [1, ink.halo, 0],
    ]) +
    layer(width * 1.1, [
      [0, ink.rim, 0],
      [0.05, ink.rim, 0.95],
      [0.95, ink.rim, 0.95],
      [1, ink.rim, 0],
    ]) +
    layer(width * 0.94, [
      [0, lit(ink.body, -0.2)],
      [0.14, ink.body],
      [0.3, ink.pale],
      [0.42, '#fff'],
      [0.58, '#fff'],
      [0.7, ink.pale],
      [0.86, ink.body],
      [1, lit(ink.body, -0.2)],
    ]) +
    strand(0) +
    strand(Math.PI)
  );
}

/** The ball of light where a beam leaves its muzzle. */
export function beamMouth(width: number, ink: Ink): string {
  // A glow much longer than it is high reads as a ray. It is centred on 0, 0 and so shines both
  // ways, which is why four rays look like eight.
  const ray = (length: number, height: number, turn: number) =>
    at(
      0,
      0,
      glow(0, 0, length, height, [
        [0, '#fff', 0.95],
        [0.3, ink.pale, 0.7],
        [1, ink.body, 0],
      ]),
      1,
      turn,
    );
  // The longest ray lies along the beam. The white ball is painted last and covers the place where
  // the rays cross.
  return (
    glow(0, 0, width * 2.6, width * 2.6, [
      [0, ink.halo, 0.95],
      [0.35, ink.halo, 0.6],
      [0.7, ink.halo, 0.16],
      [1, ink.halo, 0],
    ]) +
    ray(width * 2.6, width * 0.2, 0) +
    ray(width * 1.7, width * 0.15, 38) +
    ray(width * 1.7, width * 0.15, -38) +
    ray(width * 1.5, width * 0.16, 90) +
    glow(0, 0, width * 1.25, width * 1.25, [
      [0, '#fff'],
      [0.52, '#fff'],
      [0.7, ink.pale, 0.7],
      [1, ink.body, 0],
    ])
  );
}

/** A front of light that runs upwards from 0, 0: sharp at its edge, fading behind, thin at its ends. */
function front(r: number, half: number, depth: number, ink: Ink, opacity = 1): string {
  // The right end of the arc; `half` is the angle in radians from straight up to either end. The
  // left end is its mirror image.
  const [x, y] = [r * Math.sin(half), -r * Math.cos(half)];
  // The stops are parts of `r`, so the light sits in the outermost `depth` of the circle. With a
  // depth of 0.13 it starts from nothing at 0.87 and is white from about 0.99.
  const light = radial(0, 0, r, [
    [1 - depth, ink.halo, 0],
    [1 - depth * 0.5, ink.body, 0.45],
    [1 - depth * 0.16, ink.body, 0.95],
    [1 - depth * 0.08, '#fff'],
    [1, '#fff', 0.9],
  ]);
  // The inner edge bends less, and meets the outer one at both ends.
  const rise = r * (1 - depth - Math.cos(half));
  // The radius of a circle through both ends, from half their distance and the rise between them.
  // For the leading front of `surge`, with `half` 0.54 and `depth` 0.13, the rise is about 0.012
  // `r` and the radius about 10.8 `r`, so the inner edge is almost straight.
  const wide = (x ** 2 + rise ** 2) / (2 * rise);
  // The sweep flag is 1 on the way out and 0 on the way back, so both arcs bulge upwards and
  // enclose a thin sliver.
  const d = `M${n(-x)} ${n(y)}A${n(r)} ${n(r)} 0 0 1 ${n(x)} ${n(y)}A${n(wide)} ${n(wide)} 0 0 0 ${n(-x)} ${n(y)}Z`;
  return `<path d="${d}" fill="${light}" opacity="${n(opacity)}"/>`;
}

/** A load of shot that leaves its muzzle at 0, 0 and fills a cone ahead, as far as `r`. */
export function buckshot(r: number, ink: Ink, seed: number): string {
  // All scatter comes from this one generator, so the number and order of the calls below decide
  // the picture; an extra call moves every later pellet.
  const chance = random(seed);
  const pellets = Array.from({ length: 19 }, (_, i) => {
    // Degrees: nineteen pellets 1.35 apart reach 12.15 to either side, and the jitter adds at most
    // 0.65. That stays within the front below, whose 0.24 radians are about 13.8 degrees.
    const turn = (i - 9) * 1.35 + (chance() - 0.5) * 1.3;
    // Odd pellets fly far, 0.84 to 0.93 of `r`, and even ones lie nearer, 0.5 to 0.78. Neighbours
    // are thus at different depths and the load fills the cone instead of forming a line.
    const reach = r * (i % 2 ? 0.84 + chance() * 0.09 : 0.5 + chance() * 0.28);
    const trace = linear(0, -reach * 0.3, 0, -reach, [
      [0, ink.body, 0.1],
      [1, ink.pale, 0.95],
    ]);
    const line = `<path d="M0 ${n(-reach * 0.3)}L5 ${n(-reach)}H-5Z" fill="${trace}"/>`;
    // The dart is first moved straight up to its reach, and then dart and trace are turned
    // together about the muzzle. In this order it both lies on its ray and points along it.
    return at(0, 0, line + at(0, -reach, dart(20, 62, ink, 1)), 1, turn);
  });
  return (
    front(r, 0.24, 0.05, ink, 0.75) +
    pellets.join('') +
    glow(0, -r * 0.08, r * 0.05, r * 0.08, [
      [0, '#fff', 0.9],
      [0.45, ink.pale, 0.6],
      [1, ink.body, 0],
    ])
  );
}

/** A wave of pressure from 0, 0 on: fronts behind each other, and what they tear along. */
export function surge(r: number, ink: Ink, seed: number): string {
  const chance = random(seed);
  // Three numbers are drawn for each dart: reach, length and angle. The angle stays within 28
  // degrees, about 0.49 radians, so the debris keeps inside the leading front, and a strength of
  // 0.8 makes it a little fainter than the pellets of `buckshot`.
  const torn = Array.from({ length: 34 }, () => {
    const reach = r * (0.45 + chance() * 0.42);
    const drop = dart(r * 0.014, r * (0.07 + chance() * 0.1), ink, 0.8);
    return at(0, 0, at(0, -reach, drop), 1, (chance() - 0.5) * 56);
  });
  // The fronts grow wider and stronger towards the edge, from 0.45 to full opacity. The debris is
  // painted before the last one, so the leading edge stays unbroken.
  return (
    front(r * 0.74, 0.46, 0.08, ink, 0.45) +
    front(r * 0.87, 0.5, 0.1, ink, 0.7) +
    torn.join('') +
    front(r, 0.54, 0.13, ink)
  );
}
