/*
 * Draws an explosion at one moment, a star and a burning wreck as SVG strings, and keeps nothing
 * between calls. For an explosion, the puffs are rolled once and shared by the smoke and fire
 * layers, which turn them into circles according to the time. Each layer returns an empty string
 * outside its own span of time, and later layers lie over earlier ones. The random numbers depend
 * on the seed and not on the time, so separately drawn frames fit together as one movement.
 */
import { type Point, at, ball, clamp, glow, lit, n, path, random } from '../svg';
import { lamp } from './metal';

/** The moments of the frames, from the flash at 0 to the last smoke at 1. */
export const explosionTimes = [0.04, 0.13, 0.25, 0.37, 0.5, 0.62, 0.76, 0.9];

/** How far an explosion of radius 1 reaches, with its ring and sparks. */
export const explosionReach = 1.9;

interface Puff {
  /**
   * In radians; distance and size below are parts of the explosion's radius.
   */
  angle: number;
  distance: number;
  size: number;
  luck: number;
}

/**
 * The function shaded compares with this very value to leave the smoke flat.
 */
const smoke = '#2A1A2C';

/** The balls of fire: each begins large and fades between two moments. */
const fire: { size: number; spread: number; color: string; from: number; until: number; lift: number }[] = [
  { size: 1.02, spread: 1.02, color: '#B92A18', from: 0.4, until: 0.86, lift: 0 },
  { size: 0.9, spread: 1, color: '#FF6214', from: 0.32, until: 0.74, lift: 0 },
  { size: 0.74, spread: 0.96, color: '#FFAE28', from: 0.24, until: 0.62, lift: 0.03 },
  { size: 0.56, spread: 0.9, color: '#FFE67A', from: 0.16, until: 0.6, lift: 0.045 },
  { size: 0.4, spread: 0.8, color: '#FFFFFF', from: 0.1, until: 0.4, lift: 0.05 },
];

/**
 * Fast at first, then slow: 0.5 gives about 0.84. The clamp holds the result at 1 for larger
 * input.
 */
const easeOut = (x: number) => 1 - (1 - clamp(x, 0, 1)) ** 2.6;

/**
 * White and the darkest smoke stay plain; other colours get a gradient whose middle is shifted
 * along the lamp's direction.
 */
const shaded = (color: string, light = 0.2, dark = -0.3) =>
  color === '#FFFFFF' || color === smoke
    ? color
    : ball(
        [
          [0, lit(color, light)],
          [0.55, color],
          [1, lit(color, dark)],
        ],
        lamp.x * 0.3,
        lamp.y * 0.3,
      );

/** One moment of an explosion around 0, 0. */
export function explosion(r: number, t: number, seed: number): string {
  // One sequence serves the puffs, then the sparks, then the scraps, so an extra roll in one
  // changes all that follow.
  const chance = random(seed * 97 + 5);
  const puffs = Array.from({ length: 14 }, (_, i): Puff => {
    // Steps of 2.4 radians, close to the golden angle, spread the puffs around without lining them
    // up.
    const angle = i * 2.4 + chance() * 0.5;
    // The first three puffs are large and stay within 0.18 of the middle; the others form a ring
    // from 0.4 to 0.74. The rolling smoke relies on this gap to tell them apart.
    const distance = i < 3 ? chance() * 0.18 : 0.4 + chance() * 0.34;
    const size = i < 3 ? 0.46 + chance() * 0.1 : 0.2 + chance() * 0.24;
    return { angle, distance, size, luck: chance() };
  });
  return (
    heat(r, t) +
    smokeBody(r, t, puffs) +
    fireBalls(r, t, puffs) +
    rollingSmoke(r, t, puffs) +
    shockRing(r, t) +
    sparks(r, t, chance) +
    scraps(r, t, chance) +
    flash(r, t, seed)
  );
}

/**
 * Nothing before 0.12, full until 0.55, then fading to 0 at 1.
 */
const smokeOpacity = (t: number) => (t < 0.12 ? 0 : clamp((1 - t) / 0.45, 0, 1));
/**
 * Full size is reached at 0.8, as 0.8 * 1.25 = 1.
 */
const growth = (t: number) => easeOut(t * 1.25);

function heat(r: number, t: number): string {
  // Full until 0.12 and gone at 0.74; half is left at 0.43.
  const strength = clamp(1 - (t - 0.12) / 0.62, 0, 1);
  if (!strength) return '';
  return glow(0, 0, r * 1.75, r * 1.75, [
    [0, '#FF8A1E', 0.8 * strength],
    [0.45, '#FF5A10', 0.42 * strength],
    [1, '#FF3A00', 0],
  ]);
}

/** All puffs in one colour, so that they run into one cloud. */
function cloud(
  r: number,
  t: number,
  puffs: Puff[],
  color: string,
  size: number,
  spread: number,
  lift: number,
  opacity: number,
): string {
  const grown = growth(t);
  // Bright fire colours are recognised by their leading capital F and get a much weaker dark rim,
  // so a lower case code would be shaded like smoke.
  const fill = color.startsWith('#F') ? shaded(color, 0.16, -0.06) : shaded(color);
  const circles = puffs
    .map((puff) => {
      // Growth takes a puff from 0.55 to 1.15 of its size, and luck varies that by a tenth either
      // way.
      const radius = puff.size * r * size * (0.55 + 0.6 * grown) * (0.9 + puff.luck * 0.2);
      const away = puff.distance * r * grown * spread;
      if (radius < 0.8) return '';
      const x = Math.cos(puff.angle) * away + lamp.x * r * lift;
      const y = Math.sin(puff.angle) * away + lamp.y * r * lift;
      return `<circle cx="${n(x)}" cy="${n(y)}" r="${n(radius)}" fill="${fill}"/>`;
    })
    .join('');
  // The opacity belongs to the group: on the single circles, every overlap would show.
  return `<g opacity="${n(opacity)}">${circles}</g>`;
}

function smokeBody(r: number, t: number, puffs: Puff[]): string {
  const opacity = smokeOpacity(t);
  if (!opacity) return '';
  // From 0.55 on the puffs shrink and drift apart, which tears the cloud open: at 1 the size is
  // halved and the spread is 1.62.
  const thinning = clamp((t - 0.55) / 0.45, 0, 1);
  const [size, spread] = [1 - 0.5 * thinning, 1.12 + 0.5 * thinning];
  const light =
    t > 0.5
      ? cloud(
          r,
          t,
          puffs,
          '#8B7078',
          0.62 * size,
          spread * 1.03,
          0.1,
          opacity * 0.7 * clamp((t - 0.5) * 4, 0, 1),
        )
      : '';
  // The darkest cloud is the largest and lies lowest, so it remains visible as a rim.
  return (
    cloud(r, t, puffs, smoke, 1.16 * size, spread, 0, opacity * 0.92) +
    cloud(r, t, puffs, '#59404C', size, spread, 0.035, opacity * 0.9) +
    light
  );
}

const fireBalls = (r: number, t: number, puffs: Puff[]) =>
  fire
    .map(({ size, spread, color, from, until, lift }) => {
      // Is 1 until the ball's first moment and 0 at its last. The orange one at 0.53 has (0.74 -
      // 0.53) / 0.42 = 0.5 left: 0.775 of its size, yet still opaque, because fading begins only
      // below about 0.45.
      const left = clamp((until - t) / (until - from), 0, 1);
      if (!left) return '';
      return cloud(r, t, puffs, color, size * (0.55 + 0.45 * left), spread, lift, clamp(left * 2.2, 0, 1));
    })
    .join('');

/** What a puff of rolling smoke is made of, so that it looks like no ball: where from its middle, and how large. */
const curls: { turn: number; away: number; size: number }[] = [
  { turn: 0, away: 0, size: 0.8 },
  { turn: 0.9, away: 0.62, size: 0.5 },
  { turn: 2.5, away: 0.52, size: 0.62 },
  { turn: 4.1, away: 0.66, size: 0.44 },
  { turn: 5.3, away: 0.5, size: 0.6 },
];

/** From the rim inwards, over the fire. */
function rollingSmoke(r: number, t: number, puffs: Puff[]): string {
  if (t <= 0.4) return '';
  const rolled = clamp((t - 0.4) / 0.25, 0, 1);
  const opacity = smokeOpacity(t) * Math.min(1, rolled * 5);
  const balls = (size: number, fill: string, lift: number) => {
    // Leaves out the three middle puffs and every third index, so 7 of the 14 remain, each made of
    // five circles.
    const circles = puffs
      .filter(({ distance }, i) => distance > 0.3 && i % 3)
      .flatMap(({ angle, distance, size: own }) => {
        // Begins 0.3 beyond the puff's own distance and rolls in to 0.06 beyond it.
        const away = (distance + 0.3 - 0.24 * rolled) * r * growth(t);
        const [x, y] = [
          Math.cos(angle) * away + lamp.x * r * lift,
          Math.sin(angle) * away + lamp.y * r * lift,
        ];
        const radius = own * r * (0.2 + 0.9 * rolled);
        return curls.map((curl) => {
          // Turning the curls with the puff's angle keeps the bundles from looking alike.
          const [dx, dy] = [Math.cos(angle + curl.turn), Math.sin(angle + curl.turn)];
          const [cx, cy] = [x + dx * radius * curl.away, y + dy * radius * curl.away];
          return `<circle cx="${n(cx)}" cy="${n(cy)}" r="${n(radius * curl.size * size)}" fill="${fill}"/>`;
        });
      });
    return `<g opacity="${n(opacity)}">${circles.join('')}</g>`;
  };
  return balls(1.08, smoke, 0) + balls(0.88, shaded('#5C434E', 0.16, -0.2), 0.03);
}

function shockRing(r: number, t: number): string {
  if (t <= 0.05 || t >= 0.62) return '';
  const left = 1 - t / 0.62;
  // The ring runs from 0.55 to 1.7 times the radius while its line gets thinner and paler.
  const radius = r * (0.55 + 1.15 * easeOut(t / 0.62));
  return `<circle r="${n(radius)}" fill="none" stroke="#FFE3B0" stroke-width="${n(r * 0.09 * left + 0.6)}" opacity="${n(left * 0.9)}"/>`;
}

function sparks(r: number, t: number, chance: () => number): string {
  const left = clamp((0.85 - t) / 0.4, 0, 1);
  // This must stay the same condition as in scraps. Were the sparks left out of a frame that still
  // shows scraps, their 72 rolls would be missing and the scraps would jump.
  if (t <= 0.04 || !left) return '';
  return Array.from({ length: 18 }, (_, i) => {
    const angle = chance() * 360;
    const away = r * (0.75 + chance() * 0.75) * (0.35 + easeOut(t));
    const length = r * (0.08 + 0.24 * left) * (0.6 + chance() * 0.8);
    const width = r * (0.022 + chance() * 0.02);
    // The spark is drawn along the x axis, moved outwards and only then rotated, so it points away
    // from the middle.
    return `<path transform="rotate(${n(angle)}) translate(${n(away)} 0)" d="M0 ${n(-width)}L${n(length)} 0L0 ${n(width)}L${n(-length * 0.6)} 0Z" fill="${i % 3 ? '#FFD36A' : '#fff'}" opacity="${n(left)}"/>`;
  }).join('');
}

function scraps(r: number, t: number, chance: () => number): string {
  const left = clamp((0.85 - t) / 0.4, 0, 1);
  if (t <= 0.04 || !left) return '';
  return Array.from({ length: 7 }, (_, i) => {
    // Seven steps of 0.9 make 6.3, about one full turn.
    const angle = i * 0.9 + chance();
    const away = r * (0.3 + (0.75 + chance() * 0.35) * easeOut(t));
    const size = r * (0.05 + chance() * 0.05) * (1.1 - t * 0.5);
    const shape: Point[] = [
      [-size, -size * 0.6],
      [size * 0.7, -size],
      [size, size * 0.5],
      [-size * 0.4, size],
    ];
    // The second path is open and follows only the first two corners, which gives one edge a
    // glowing line.
    const scrap =
      `<path d="${path(shape)}" fill="#2B2F42" stroke="#0A0F20" stroke-width="1" opacity="${n(left)}"/>` +
      `<path d="${path(shape.slice(0, 2), false)}" stroke="#FFB45A" stroke-width="1.6" opacity="${n(left)}"/>`;
    // The starting angle is the same in each frame, and time adds the spin: from 0.13 to 0.25 it
    // is 48 degrees.
    return at(Math.cos(angle) * away, Math.sin(angle) * away, scrap, 1, chance() * 360 + t * 400);
  }).join('');
}

function flash(r: number, t: number, seed: number): string {
  // Only the frames at 0.04 and 0.13 have a flash, with 0.8 and 0.35 of its strength.
  if (t >= 0.2) return '';
  const left = 1 - t / 0.2;
  return (
    burst(r * (0.9 + t * 4), 10, '#FFF3CF', 0.36, seed, left) +
    glow(0, 0, r * 0.62 * (1 + t * 2), r * 0.62 * (1 + t * 2), [
      [0, '#fff', left],
      [0.6, '#FFF0C0', left],
      [1, '#FFC75A', 0],
    ])
  );
}

/** A star with uneven rays. */
export function burst(r: number, rays: number, color: string, inner = 0.3, seed = 1, opacity = 1): string {
  const chance = random(seed);
  // Even points are tips of uneven reach, odd ones the notches between them.
  const points = Array.from({ length: rays * 2 }, (_, i): Point => {
    const angle = (i * Math.PI) / rays + 0.2;
    const reach = i % 2 ? r * inner : r * (0.62 + chance() * 0.38);
    return [reach * Math.cos(angle), reach * Math.sin(angle)];
  });
  return `<path d="${path(points)}" fill="${color}" opacity="${n(opacity)}"/>`;
}

/** A burning wreck: flames that lean back from 0, 0 and turn into smoke above. */
export function blaze(width: number, length: number, seed: number): string {
  const chance = random(seed);
  const puffs = Array.from({ length: 16 }, (_, i) => {
    const t = i / 15;
    const x = (chance() - 0.5) * width * (0.5 + t * 1.1);
    // Puffs swell from 0.3 of the width at the foot to 0.8 about half way up, then narrow a
    // little, before chance varies them.
    const size = width * (0.3 + 0.5 * Math.sin(Math.min(1, t * 1.4) * 2.2)) * (0.75 + chance() * 0.5);
    return { t, x, y: -length * t, size };
  });
  // A layer takes the puffs up to the height `until`, shrinking and fading towards it. They are
  // reversed so that the lowest lies on top.
  const layer = (until: number, size: number, color: string, opacity: number, lift = 0) =>
    puffs
      .filter(({ t }) => t <= until)
      .map(({ t, x, y, size: own }) => {
        const left = 1 - t / until;
        const fill = color === '#1C1626' ? color : shaded(color, 0.18, color.startsWith('#F') ? -0.06 : -0.3);
        const radius = own * size * (0.45 + 0.55 * Math.min(1, left * 2));
        return `<circle cx="${n(x - lift * own)}" cy="${n(y - lift * own)}" r="${n(radius)}" fill="${fill}" opacity="${n(opacity * Math.min(1, left * 2.4 + 0.06))}"/>`;
      })
      .reverse()
      .join('');
  // Hotter colours come later and end lower: white takes only the four lowest puffs, smoke all 16.
  return (
    glow(0, 0, width * 2, width * 2, [
      [0, '#FF7A1A', 0.7],
      [0.5, '#FF5210', 0.3],
      [1, '#FF3A00', 0],
    ]) +
    layer(1, 1.12, '#1C1626', 0.8) +
    layer(1, 0.92, '#463A4A', 0.75, 0.1) +
    layer(0.6, 0.98, '#C22F14', 1) +
    layer(0.5, 0.82, '#FF6A18', 1) +
    layer(0.4, 0.64, '#FFB02A', 1) +
    layer(0.3, 0.46, '#FFE67A', 1) +
    layer(0.2, 0.28, '#FFFFFF', 1)
  );
}
