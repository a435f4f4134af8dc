/*
 * Builds two grounds seen from great height, storm and orbit, as layers of SVG painted from the
 * back to the front. The storm stacks five levels of one relief, each with a shadow and its own
 * round cloud tops. Orbit lays two nebulae, then stars, then rocks over a dark backdrop. Shapes
 * near the tile's edges go through repeated with a reach that must cover their size.
 */
import { type Point, at, ball, clip, lit, n, path, radial, random, rounded } from '../../svg';
import { Relief, backdrop, disc, haze, hills, moved, repeated, scatter, soften } from './Relief';

/** A deck of storm clouds far below, lit from within here and there. */
export function storm(): string {
  const deck = new Relief(hills(61, 340, 6, 1.35), 9);
  const colors = ['#24396E', '#2D457F', '#375390', '#4464A4', '#5477B6'];
  // Higher levels come later and cover the lower ones. The lightning follows the second level, so
  // the three above it hide parts of the glow and seem lit from below.
  const clouds = [0.4, 0.47, 0.535, 0.6, 0.67].map((level, i) => {
    const shadow = `<path d="${deck.above(level)}" transform="translate(${18 + i * 2} ${30 + i * 2})" fill="#0A0F28" opacity=".4" ${soften(16)}/>`;
    return shadow + billows(deck, level, colors[i], 78 - i * 7) + (i === 1 ? lightning() : '');
  });
  return backdrop('#111B48') + clouds.join('');
}

/** Round tops of clouds, each lit from above left, over all that lies higher than a level. */
function billows(deck: Relief, level: number, color: string, size: number): string {
  const paint = ball(
    [
      [0, lit(color, 0.12)],
      [0.6, color],
      [1, lit(color, -0.07)],
    ],
    -0.2,
    -0.28,
  );
  // The extra 0.02 keeps the centres of the tops a little inside the level's outline.
  const isHigh = (x: number, y: number) => deck.at(x, y) > level + 0.02;
  const tops = scatter(Math.round(level * 1000), size * 0.66, isHigh, 2);
  const discs = tops.map(({ x, y, luck }) => {
    // With size 78, a luck of 0.5 gives a radius of 64. The size falls by 7 with each level, down
    // to 50.
    const r = size * (0.45 + luck * 0.75);
    return repeated(y, r + 8, disc(x, y, r, paint));
  });
  return `<g ${soften(5)}>${discs.join('')}</g>`;
}

function lightning(): string {
  const places = moved<[number, number, number]>([
    [230, 480, 300],
    [760, 980, 340],
    [340, 1580, 270],
  ]);
  return places
    .map(([x, y, r]) => {
      const light = radial(x, y, r, [
        [0, '#C4D4FF', 0.5],
        [0.3, '#A0B6FA', 0.36],
        [1, '#6C84E0', 0],
      ]);
      return disc(x, y, r, light);
    })
    .join('');
}

/** Open space: nebulae, stars and drifting rocks. All in deep blue: enemies shoot in violet and red. */
export function orbit(): string {
  const warm = new Relief(hills(710, 420, 5, 1.3), 12);
  const cold = new Relief(hills(760, 360, 5, 1.1), 12);
  const nebulae =
    [0.5, 0.57, 0.64]
      .map((level, i) => haze(warm, level, ['#12285A', '#17366E', '#1F4A86'][i], 0.5, 26 - i * 5))
      .join('') +
    [0.54, 0.61, 0.68]
      .map((level, i) => haze(cold, level, ['#10365A', '#17506F', '#236E86'][i], 0.45, 26 - i * 5))
      .join('');
  const stars = scatter(71, 26, () => true)
    .filter(({ luck }) => luck > 0.45)
    .map(({ x, y, luck }) => {
      // One luck supplies several traits, as the remainders of different multiples hardly depend
      // on each other. A luck of 0.725 gives size 1.41, white, no cross and opacity 0.61.
      const size = 0.5 + ((luck * 37) % 1) * 1.1;
      const color = ['#FFFFFF', '#BFD8FF', '#FFE2C0'][Math.floor(luck * 100) % 3];
      const bright = (luck * 61) % 1 > 0.95;
      const cross = `<path d="M${n(x - 9)} ${n(y)}H${n(x + 9)}M${n(x)} ${n(y - 9)}V${n(y + 9)}" stroke="${color}" stroke-width=".9" opacity=".6"/>`;
      return repeated(
        y,
        14,
        bright
          ? disc(x, y, 6, color, 0.16) + cross + disc(x, y, 2, '#fff')
          : disc(x, y, size, color, 0.35 + ((luck * 53) % 1) * 0.6),
      );
    });
  return backdrop('#0B0F2A') + nebulae + stars.join('') + rocks();
}

function rocks(): string {
  const chance = random(17);
  const belt: [x: number, y: number, r: number][] = [
    [70, 240, 84],
    [200, 360, 30],
    [900, 620, 110],
    [760, 720, 34],
    [820, 520, 22],
    [110, 1060, 58],
    [40, 1180, 92],
    [190, 1150, 20],
    [880, 1420, 70],
    [790, 1500, 26],
    [930, 1560, 40],
    [120, 1760, 46],
    [60, 1850, 26],
    [520, 900, 14],
    [430, 1640, 16],
    [560, 260, 12],
  ];
  // The outline reaches at most 1.12 times r, so 1.3 is enough. All rocks draw from one chance in
  // turn, so a change to one reshapes those after it.
  return moved(belt, 100)
    .map(([x, y, r]) => repeated(y, r * 1.3, at(x, y, rock(r, chance))))
    .join('');
}

function rock(r: number, chance: () => number): string {
  const corners = r > 40 ? 13 : 9;
  const outline = rounded(
    Array.from({ length: corners }, (_, i): Point => {
      // Angles only grow while the reach varies from 0.82 to 1.12 of r, so the outline stays rough
      // but never crosses itself.
      const angle = (i / corners) * 2 * Math.PI;
      const reach = r * (0.82 + chance() * 0.3);
      return [reach * Math.cos(angle), reach * Math.sin(angle), r * 0.24];
    }),
  );
  const d = path(outline);
  const stone = radial(
    0,
    0,
    r * 1.25,
    [
      [0, '#8B8AA6'],
      [0.45, '#5C5C80'],
      [0.8, '#2F3055'],
      [1, '#181A38'],
    ],
    -r * 0.42,
    -r * 0.56,
  );
  // A rock of radius 110 gets 11 craters, one of 12 gets 3. The light disc under each dark one
  // peeps out at the lower right, the side that faces the light.
  const craters = Array.from({ length: Math.round(2 + r / 12) }, () => {
    const [angle, away, size] = [chance() * 6.28, chance() * r * 0.72, r * (0.08 + chance() * 0.14)];
    const [x, y] = [Math.cos(angle) * away, Math.sin(angle) * away];
    return disc(x + size * 0.14, y + size * 0.2, size, '#A9A8C4', 0.35) + disc(x, y, size, '#25264A', 0.6);
  }).join('');
  // Craters can reach 0.94 of r, beyond a low stretch of the outline, so they need the clip. It
  // also cuts the shifted stroke, which leaves a bright rim mostly at the upper left.
  return `<path d="${d}" fill="${stone}"/><g ${clip(d)}>${craters}<path d="${d}" fill="none" stroke="#D8DCFF" stroke-opacity=".22" stroke-width="${n(r * 0.05 + 1)}" transform="translate(1.5 2)"/></g>`;
}
