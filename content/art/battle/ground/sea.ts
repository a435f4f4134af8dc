/*
 * Draws a sea with islands in the colours of a SeaLook, by day or by night. Distances to the
 * listed islands, roughened by hills, give a coast value that is 0 at the waterline, and height
 * reshapes that value further inland. Shallows, foam and beach follow the coast, while terraces
 * and woods on land follow the height. The layers are painted from the water upwards.
 */
import { n, random } from '../../svg';
import {
  type Terrace,
  Relief,
  apart,
  backdrop,
  disc,
  haze,
  hills,
  repeated,
  scatter,
  terraces,
  tile,
  trees,
  varied,
} from './Relief';

interface SeaLook {
  /** x, y and radius of the islands on each tile. */
  islands: [x: number, y: number, radius: number][][];
  /**
   * Shapes the coast, the woods and the waves together, so another seed also changes which parts
   * of the islands stand above water.
   */
  seed: number;
  /**
   * The first colour fills the backdrop, and the other three go with the levels of the currents,
   * so four are needed. Shallows likewise needs three.
   */
  deep: string[];
  glitter: [faint: string, bright: string];
  wave: string;
  shallows: string[];
  foam: string;
  beach: Terrace[];
  land: Terrace[];
  shade: string;
  rim: string;
  leaves: [string, string, string];
  /** Lights of houses on the islands. */
  lamps?: string;
}

/** A sea with islands, by day. */
export const daySea: SeaLook = {
  islands: [
    [
      [70, 420, 190],
      [905, 860, 240],
      [150, 1400, 170],
      [870, 1680, 120],
      [590, 1200, 56],
    ],
    [
      [890, 560, 120],
      [700, 700, 70],
      [60, 900, 270],
      [300, 1180, 60],
      [940, 1440, 210],
    ],
    [
      [180, 520, 90],
      [330, 640, 56],
      [640, 980, 150],
      [470, 1120, 70],
      [30, 1500, 200],
    ],
  ],
  seed: 5,
  deep: ['#0D4960', '#0F5069', '#125972', '#16637B'],
  glitter: ['#2A8CA0', '#5FC4CF'],
  wave: '#9BE8EA',
  shallows: ['#1A7084', '#238C94', '#42B0A6'],
  foam: '#DDFBF4',
  beach: [
    [0.055, '#B3A985', 1.6, 0],
    [0.1, '#829A68', 2, 0.14],
  ],
  land: [
    [0.15, '#5C8C62', 4],
    [0.22, '#4E7F5E', 5],
    [0.29, '#437259', 6],
    [0.37, '#3F6A57', 7, 0.22],
    [0.45, '#527265', 8, 0.26],
    [0.53, '#6B8578', 8, 0.3],
    [0.6, '#879C90', 8, 0.34],
  ],
  shade: '#0A2B33',
  rim: '#D6F0C8',
  leaves: ['#0F302C', '#2C5C49', '#5B8F6C'],
};

/** The same waters by moonlight, with lamps on the shores. */
export const nightSea: SeaLook = {
  islands: [
    [
      [890, 400, 190],
      [60, 780, 220],
      [930, 1300, 150],
      [110, 1640, 160],
      [430, 1080, 56],
    ],
    [
      [40, 520, 170],
      [930, 930, 260],
      [700, 1150, 70],
      [80, 1400, 130],
    ],
    [
      [760, 620, 90],
      [620, 740, 56],
      [250, 1010, 160],
      [930, 1440, 230],
    ],
  ],
  seed: 23,
  deep: ['#0B1738', '#0D1C42', '#10224E', '#142A5C'],
  glitter: ['#3A62B0', '#8FB4F0'],
  wave: '#A9C8FF',
  shallows: ['#15305F', '#1D4274', '#2F6490'],
  foam: '#C8DEFF',
  beach: [
    [0.055, '#5F6A86', 1.6, 0],
    [0.1, '#3C5568', 2, 0.14],
  ],
  land: [
    [0.15, '#2B4A5E', 4],
    [0.22, '#254256', 5],
    [0.29, '#203A4F', 6],
    [0.37, '#22384F', 7, 0.22],
    [0.45, '#2E425C', 8, 0.26],
    [0.53, '#3E516C', 8, 0.3],
    [0.6, '#54667F', 8, 0.34],
  ],
  shade: '#040A1E',
  rim: '#B8D0FF',
  leaves: ['#050D20', '#1A3348', '#35566C'],
  lamps: '#FFC66A',
};

export function sea(look: SeaLook): string {
  const ground = hills(11 + look.seed, 205, 5);
  const detail = hills(55, 120, 3);
  // Gives 1 at an island's centre, 0 at its radius and no less than -1, from two radii outwards.
  // Halfway out it is 0.5. Where islands overlap, the nearest in terms of radius counts.
  const distance = (number: number) => (x: number, y: number) =>
    Math.max(-1, ...look.islands[number].map(([ix, iy, r]) => 1 - Math.hypot(x - ix, apart(y, iy)) / r));
  const nearness = varied(distance(0), distance);
  // At an island's radius the hills alone decide between land and water. While ground stays within
  // 0 to 1, centres remain land and the open sea stays at -0.075 or lower.
  const coast = (x: number, y: number) => nearness(x, y) * 0.95 + (ground(x, y) - 0.5) * 1.75;
  const height = (x: number, y: number) => {
    const shore = coast(x, y);
    if (shore < 0.1) return shore;
    // Land rises more slowly than the coast value, and detail fades in from 0 at 0.1 to full
    // strength at 0.35, so height joins the beach without a step. A shore of 0.35 with detail at
    // 0.7 gives 0.1 + 0.155 + 0.11 = 0.365.
    return 0.1 + (shore - 0.1) * 0.62 + (detail(x, y) - 0.5) * 0.55 * Math.min(1, (shore - 0.1) * 4);
  };
  const shores = new Relief(coast);
  const land = new Relief(height, 7);
  const wood = hills(77, 110, 3);
  const woods = scatter(look.seed, 9, (x, y) => {
    const level = height(x, y);
    // Detail can lift ground close to the beach above 0.16, so the coast is tested as well to keep
    // trees off the sand.
    return level > 0.16 && level < 0.44 && coast(x, y) > 0.16 && wood(x, y) > 0.53;
  });
  // The order matters: the strong foam line runs along 0.055, where the beach begins, and the
  // beach painted over it leaves the outer part showing.
  return (
    water(look) +
    [-0.15, -0.07, 0]
      .map((level, i) => haze(shores, level, look.shallows[i], 0.72, [9, 5, 2.5][i]))
      .join('') +
    `<path d="${shores.above(0.03)}" fill="none" stroke="${look.foam}" stroke-opacity=".34" stroke-width="2.4" stroke-dasharray="46 14 18 22"/>` +
    `<path d="${shores.above(0.055)}" fill="none" stroke="${look.foam}" stroke-opacity=".6" stroke-width="4.5"/>` +
    terraces(shores, look.beach, look.shade, look.rim, 0.34) +
    terraces(land, look.land, look.shade, look.rim, 0.34) +
    trees(woods, 4.8, look.leaves) +
    (look.lamps ? lamps(look.lamps, coast) : '')
  );
}

function water({ deep, glitter, wave, seed }: SeaLook): string {
  const currents = new Relief(hills(31, 420, 3, 1.6), 16);
  const shine = new Relief(hills(131, 96, 3, 2.4), 7);
  const chance = random(seed);
  const waves = Array.from({ length: 460 }, () => {
    const [x, y, width] = [chance() * tile.width, chance() * tile.height, 12 + chance() * 28];
    // The t mirrors the first curve, so each wave has a crest followed by a trough of equal size.
    const d = `M${n(x)} ${n(y)}q${n(width / 4)} ${n(-3 - chance() * 2)} ${n(width / 2)} 0t${n(width / 2)} 0`;
    return repeated(y, 12, `<path d="${d}" stroke-opacity="${n(0.06 + chance() * 0.15)}"/>`);
  }).join('');
  return (
    backdrop(deep[0]) +
    [0.42, 0.5, 0.58].map((level, i) => haze(currents, level, deep[i + 1], 1, 10)).join('') +
    haze(shine, 0.6, glitter[0], 0.2, 2.5) +
    haze(shine, 0.68, glitter[1], 0.16, 1.6) +
    `<g fill="none" stroke="${wave}" stroke-width="1.6" stroke-linecap="round">${waves}</g>`
  );
}

/**
 * Lamps keep to a strip near the shore, and the luck limit thins them out to a few.
 */
const lamps = (color: string, coast: (x: number, y: number) => number) =>
  scatter(7, 26, (x, y) => coast(x, y) > 0.1 && coast(x, y) < 0.3)
    .filter(({ luck }) => luck > 0.62)
    .map(({ x, y, luck }) =>
      repeated(
        y,
        20,
        disc(x, y, 9, color, 0.14) + disc(x, y, 4.4, color, 0.3) + disc(x, y, 1 + luck, '#FFF0C8'),
      ),
    )
    .join('');
