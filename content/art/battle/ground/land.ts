/*
 * Draws five land grounds, each a string of SVG layers that starts with a backdrop. Canyon, snow,
 * lava and jungle take their height from valley, which is low along a winding river and rises to
 * both sides; the desert folds hills into dunes instead. The same height function then feeds the
 * terraces and decides where stones or trees may stand, so these follow the relief. Where a river
 * is needed, the height is negated, which turns low ground into the part above a level.
 */
import { type Point, n, path, random } from '../../svg';
import {
  type Terrace,
  Relief,
  backdrop,
  disc,
  haze,
  hills,
  moved,
  ownSeed,
  repeated,
  scatter,
  terraces,
  tile,
  trees,
  varied,
} from './Relief';

/**
 * The number of times must be whole, or the curve would not meet itself where the tile repeats.
 */
const turn = (y: number, times: number, phase: number) =>
  Math.sin((y / tile.height) * 2 * Math.PI * times + phase);

/** The middle of a river that winds down the tile. */
const river = (phase: number) => {
  // The middle stays between 0.23 and 0.77 of the tile's width. Other tiles shift the phase, so
  // their courses differ even at y 0: for phase 0.6 they start at 0.68 on the first tile and 0.53
  // on tile 1. The join between them rests on varied.
  const course = (start: number) => (_: number, y: number) =>
    tile.width * (0.5 + 0.2 * turn(y, 1, start) + 0.07 * turn(y, 2, start + 1.4));
  return varied(course(phase), (tile) => course(phase + 2.1 * tile));
};

/** Height by the distance from a river, roughened by hills. */
function valley(phase: number, seed: number, size: number, rough: number) {
  // Height is 0 at the river's middle and 1 half a tile's width away, before the hills add to it.
  // In the canyon, a point a quarter of the width away with ground at 0.6 gets 0.5 + 0.1 * 0.85 =
  // 0.585, which puts it on the 0.56 terrace. Over the river the sum can fall below 0.
  const middle = river(phase);
  const ground = hills(seed, size, 5);
  return (x: number, y: number) =>
    Math.abs(x - middle(x, y)) / (tile.width * 0.5) + (ground(x, y) - 0.5) * rough;
}

const rocks = (
  places: { x: number; y: number; luck: number }[],
  size: number,
  [shadow, stone, light]: string[],
) =>
  places
    .map(({ x, y, luck }) => {
      // At size 5 and a luck of 1 the radius is 7 and the shadow ends 14 below the centre, within
      // the reach of 16 given to repeated. Larger stones need a larger reach.
      const r = size * (0.4 + luck);
      const cast = `<ellipse cx="${n(x + r * 0.7)}" cy="${n(y + r)}" rx="${n(r * 1.2)}" ry="${n(r)}" fill="${shadow}" opacity=".35"/>`;
      return repeated(
        y,
        16,
        cast + disc(x, y, r, stone) + disc(x - r * 0.3, y - r * 0.3, r * 0.5, light, 0.5),
      );
    })
    .join('');

/** Large soft patches of light and shade, so that no plain looks empty. */
function mottle(seed: number, dark: string, light: string, opacity = 0.16): string {
  // Each pair of levels overlaps: where the patches exceed 0.6 both dark layers lie on each other,
  // which gives a darker core with a fainter border.
  const patches = new Relief(hills(seed, 230, 4, 1.3), 12);
  const spots = new Relief(hills(seed + 9, 96, 3, 1.4), 8);
  return (
    haze(patches, 0.52, dark, opacity, 14) +
    haze(patches, 0.6, dark, opacity, 10) +
    haze(spots, 0.62, light, opacity, 4) +
    haze(spots, 0.7, light, opacity, 3)
  );
}

/** Steep walls above a green river. */
export function canyon(): string {
  const height = valley(0.6, 21, 256, 0.85);
  const relief = new Relief(height);
  // Negated, so above(-0.02) is the ground lower than 0.02, and the haze at 0.06 covers only the
  // deeper middle, below -0.06. The walls start at 0.07, which leaves a narrow shore.
  const water = new Relief((x, y) => -height(x, y));
  const patches = hills(91, 128, 3);
  const walls: Terrace[] = [
    [0.07, '#382F3E', 0, 0.1],
    [0.15, '#453642', 9],
    [0.24, '#523E45', 11],
    [0.33, '#5F4748', 12],
    [0.44, '#6B504C', 13],
    [0.56, '#765A50', 13],
    [0.7, '#806456', 12],
    [0.84, '#8A6E5D', 10],
  ];
  // Stones need ground above the second-highest water terraces, at 0.28, and a patch over 0.48, so
  // they gather in groups instead of covering the walls evenly.
  const stones = scatter(8, 30, (x, y) => height(x, y) > 0.28 && patches(x, y) > 0.48, 2);
  return (
    backdrop('#27303F') +
    `<path d="${water.above(-0.02)}" fill="#255465"/>` +
    haze(water, 0.06, '#3C8090', 0.6, 5) +
    terraces(relief, walls, '#150F1E', '#FFE0B8', 0.4) +
    mottle(120, '#3A2A32', '#B08E74', 0.1) +
    rocks(
      stones.filter(({ luck }) => luck > 0.45),
      4.5,
      ['#1A1220', '#7D6353', '#B99A7C'],
    )
  );
}

/** Dunes in the evening sun, with rocks and the remains of a town. */
export function desert(): string {
  const broad = hills(210, 340, 3, 1.5);
  const fine = hills(240, 128, 3, 2.2);
  // Each whole step of wave is one dune: height climbs over the first 0.82 of the step and drops
  // over the last 0.18. A rise of 0.41 and one of 0.91 both give 0.5, on the long and on the steep
  // side. The two formulas meet at 1, and the ends at 0, so the surface has no breaks.
  const dunes = new Relief((x, y) => {
    const wave = broad(x, y) * 6 + fine(x, y) * 0.8;
    const rise = wave - Math.floor(wave);
    return rise < 0.82 ? rise / 0.82 : (1 - rise) / 0.18;
  }, 6);
  const plateau = new Relief((x, y) => hills(270, 300, 5)(x, y), 8);
  const levels: Terrace[] = [
    [0.18, '#7F5744', 3, 0.1],
    [0.36, '#895F49', 3, 0.12],
    [0.54, '#93684F', 4, 0.14],
    [0.72, '#9D7257', 5, 0.18],
  ];
  const mesas: Terrace[] = [
    [0.62, '#5C3A38', 10, 0.2],
    [0.66, '#68433D', 11, 0.22],
    [0.7, '#744D44', 12, 0.24],
    [0.745, '#80584B', 10, 0.26],
  ];
  // Stones lie in the band just under 0.62, the lowest mesa level, and so at the foot of the
  // mesas.
  const stones = scatter(18, 38, (x, y) => plateau.at(x, y) > 0.54 && plateau.at(x, y) < 0.62, 2);
  // The ruins come after the dunes but before the mesas, which cover any house that stands in
  // their way.
  return (
    backdrop('#744D3D') +
    terraces(dunes, levels, '#5A3028', '#FFE8C0', 0.2) +
    ruins() +
    terraces(plateau, mesas, '#3A1C20', '#FFE0B0', 0.42) +
    rocks(stones, 5, ['#3A1C20', '#7B5040', '#C4997A'])
  );
}

/**
 * Each of the two towns scatters 22 houses up to 130 units sideways and 115 up or down from its
 * centre. Every house takes five numbers from chance, so a sixth would move all the houses after
 * it.
 */
function ruins(): string {
  const chance = random(ownSeed(31));
  const wall = (x: number, y: number, w: number, h: number) =>
    `<path d="M${n(x + 5)} ${n(y + 8)}h${n(w)}v${n(h)}h${n(-w)}z" fill="#4A2622" opacity=".4"/>` +
    `<rect x="${n(x)}" y="${n(y)}" width="${n(w)}" height="${n(h)}" fill="#957158" stroke="#4E3029" stroke-width="1.2"/>` +
    `<path d="M${n(x + 1)} ${n(y + 1)}h${n(w - 2)}" stroke="#FFEBCB" stroke-opacity=".6" stroke-width="1.6"/>`;
  const towns = moved([
    [210, 700],
    [700, 1500],
  ]);
  return towns
    .flatMap(([x, y]) =>
      Array.from({ length: 22 }, () => {
        const [bx, by] = [x + (chance() - 0.5) * 260, y + (chance() - 0.5) * 230];
        const [w, h] = [24 + chance() * 34, 22 + chance() * 30];
        // Decides how much still stands: below 0.35 a floor with two walls, below 0.7 a floor with
        // three, the last one broken off at 0.6 of its length, and otherwise a smaller closed
        // house with its roof inset by 4.
        const kept = chance();
        const floor = `<rect x="${n(bx)}" y="${n(by)}" width="${n(w + 8)}" height="${n(h + 8)}" fill="#6B4332" opacity=".45"/>`;
        if (kept < 0.35) return floor + wall(bx, by, 8, h) + wall(bx, by, w, 8);
        if (kept < 0.7)
          return floor + wall(bx + w, by, 8, h + 8) + wall(bx, by, w + 8, 8) + wall(bx, by + h, w * 0.6, 8);
        return wall(bx, by, w * 0.7, h * 0.7) + wall(bx + 4, by + 4, w * 0.7 - 8, h * 0.7 - 8);
      }),
    )
    .join('');
}

/** Snow fields at dusk, so that shots shine on them, dark firs and a frozen lake. */
export function snow(): string {
  const height = valley(2.4, 310, 300, 1.1);
  const relief = new Relief(height);
  // The ice is the ground below 0.02. Its cracks are drawn across the whole tile and rely on the
  // terraces, painted later, to hide them on land.
  const ice = new Relief((x, y) => -height(x, y));
  const cracks = new Relief(hills(330, 90, 3), 7);
  const wood = hills(350, 150, 5);
  const levels: Terrace[] = [
    [0.1, '#46628A', 2, 0.24],
    [0.17, '#506D93', 7, 0.3],
    [0.28, '#5C799E', 8, 0.3],
    [0.4, '#6A87AA', 9, 0.34],
    [0.54, '#7995B6', 10, 0.38],
    [0.7, '#8AA5C3', 10, 0.42],
    [0.86, '#9DB6D0', 9, 0.46],
  ];
  // Firs keep off the shore and the highest snow, and wood gathers them into groups.
  const woods = scatter(12, 14, (x, y) => height(x, y) > 0.2 && height(x, y) < 0.8 && wood(x, y) > 0.55);
  return (
    backdrop('#1F4468') +
    haze(ice, -0.02, '#1A3D60', 0.9, 6) +
    `<path d="${cracks.above(0.55)}" fill="none" stroke="#7FB4D8" stroke-opacity=".3" stroke-width="1.6"/>` +
    `<path d="${cracks.above(0.48)}" fill="none" stroke="#173E62" stroke-opacity=".35" stroke-width="1.4"/>` +
    terraces(relief, levels, '#1B3556', '#F2F8FF', 0.32) +
    mottle(360, '#4A678C', '#C4D8EA', 0.18) +
    firs(woods)
  );
}

/** Firs from above: three stars on each other, white on the lamp's side. */
function firs(places: { x: number; y: number; luck: number }[]): string {
  // The 14 points alternate between the full radius and 0.66 of it, which makes a star of seven
  // rays.
  const star = (x: number, y: number, r: number, color: string, twist: number) => {
    const points = Array.from({ length: 14 }, (_, i): Point => {
      const angle = (i * Math.PI) / 7 + twist;
      const reach = i % 2 ? r * 0.66 : r;
      return [x + reach * Math.cos(angle), y + reach * Math.sin(angle)];
    });
    return `<path d="${path(points)}" fill="${color}"/>`;
  };
  const size = (luck: number) => 6 + luck * 5;
  // All shadows come before all firs, so no shadow falls on a neighbour's branches. The lowest
  // shadow ends about 17 below its fir, within the reach of 24.
  return (
    places
      .map(({ x, y, luck }) => repeated(y, 24, disc(x + 4, y + 6, size(luck), '#1B3556', 0.45)))
      .join('') +
    places
      .map(({ x, y, luck }) => {
        const r = size(luck);
        return repeated(
          y,
          24,
          star(x, y, r, '#1A3A4C', luck) +
            star(x - 0.8, y - 1, r * 0.7, '#2C5464', luck + 0.3) +
            star(x - 1.6, y - 2, r * 0.4, '#6E97AE', luck),
        );
      })
      .join('')
  );
}

/** Black rock over glowing rivers: redder than any fire that flies above them. */
export function lava(): string {
  const height = valley(4.2, 410, 230, 1.2);
  const relief = new Relief(height);
  // Higher levels of the negated height lie nearer the river's middle, so the three hazes at 0,
  // 0.12 and 0.24 grow brighter towards it.
  const melt = new Relief((x, y) => -height(x, y));
  // Floes on the melt: the outline at 0.5 is dark red and the black one at 0.53 lies inside it,
  // which leaves a glowing border around each.
  const crust = new Relief(hills(436, 70, 3), 7);
  const levels: Terrace[] = [
    [0.09, '#3A1A22', 0, 0.5],
    [0.13, '#2C1A26', 5, 0.16],
    [0.22, '#33202C', 9, 0.12],
    [0.33, '#3B2733', 10, 0.12],
    [0.46, '#442F3B', 11, 0.14],
    [0.6, '#4E3843', 11, 0.16],
    [0.76, '#59424B', 10, 0.18],
  ];
  const cracks = new Relief(hills(470, 190, 4), 7);
  const stones = scatter(44, 34, (x, y) => height(x, y) > 0.24, 2).filter(({ luck }) => luck > 0.6);
  return (
    backdrop('#7A1C12') +
    haze(melt, 0, '#942812', 0.9, 7) +
    haze(melt, 0.12, '#AA3A14', 0.8, 8) +
    haze(melt, 0.24, '#C0561E', 0.6, 8) +
    `<path d="${crust.above(0.5)}" fill="#6A1E18" opacity=".75"/><path d="${crust.above(0.53)}" fill="#2E141C" opacity=".85"/>` +
    haze(relief, 0.06, '#E0401A', 0.4, 10) +
    terraces(relief, levels, '#0C0610', '#FF9A5A', 0.5) +
    mottle(480, '#140A14', '#7A5A60') +
    [0.44, 0.56]
      .map((level) => {
        // The same line is stroked twice, wide and faint, then narrow and strong. Both need the
        // same dashes, or the glow would part from its crack.
        const d = cracks.above(level);
        return (
          `<path d="${d}" fill="none" stroke="#FF5A1A" stroke-opacity=".16" stroke-width="9" stroke-dasharray="60 190 110 150"/>` +
          `<path d="${d}" fill="none" stroke="#E0562A" stroke-opacity=".45" stroke-width="2" stroke-dasharray="60 190 110 150"/>`
        );
      })
      .join('') +
    rocks(stones, 5, ['#0C0610', '#4A343E', '#8A6A70'])
  );
}

/** Tree tops without end, and a brown river. */
export function jungle(): string {
  const height = valley(5.4, 510, 280, 1);
  const relief = new Relief(height);
  const water = new Relief((x, y) => -height(x, y));
  const clearing = hills(530, 260, 4);
  const levels: Terrace[] = [
    [0.09, '#6E7A4A', 1.6, 0.2],
    [0.13, '#3E6A45', 4, 0.16],
    [0.24, '#35603F', 6],
    [0.38, '#2E573C', 7],
    [0.54, '#2A5039', 8],
    [0.72, '#2C553D', 8, 0.24],
  ];
  // Both limits of high are stricter than those of wooded, so big trees grow only where small ones
  // may. They are drawn from small to large, so the big crowns end up on top.
  const wooded = (x: number, y: number) => height(x, y) > 0.15 && clearing(x, y) > 0.46;
  const high = (x: number, y: number) => height(x, y) > 0.22 && clearing(x, y) > 0.56;
  return (
    backdrop('#2E5A58') +
    haze(water, -0.02, '#3B7468', 0.9, 6) +
    haze(water, 0.08, '#5C9A80', 0.45, 8) +
    terraces(relief, levels, '#08201C', '#D8F0A8', 0.36) +
    mottle(560, '#143828', '#6E9A58', 0.14) +
    trees(scatter(51, 15, wooded), 7.4, ['#05161A', '#234E38', '#3A6E49']) +
    trees(scatter(52, 25, high), 11.5, ['#05161A', '#2A5B40', '#4C8453']) +
    trees(
      scatter(53, 70, high).filter(({ luck }) => luck > 0.5),
      15,
      ['#05161A', '#3B6842', '#74995A'],
    )
  );
}
