/*
 * Composes pictures of goods, crates and money packs as SVG markup, mostly by placing finished
 * icons and parts inside shared frames such as token, points, module and crate. Strings are joined
 * in painting order, so whatever comes later covers what came before. The tables hold functions,
 * and a picture is built only when its entry is called. The record tables are looked up by number
 * or name, and a key without an entry yields undefined at run time, whatever the Record type says.
 * In the arrays the position is the key, so reordering them changes which picture is meant.
 */
import { armour, gun, guns, missile, missiles, puzzlePiece, skill, type Sign } from './arms';
import { bigChest, blueChest, steelChest } from './chest';
import { icons } from './icons';
import { smallChest, ticket } from './money';
import { goldMetal, steel, turned } from './metals';
import * as p from './paint';
import { escort } from './planes';

type Draw = () => string;

/**
 * Runs from light to dark, the order in which the frames below take their three gradient colours.
 */
const tones = (color: string) => [p.lighter(color, 0.5), color, p.darker(color, 0.5)];

/** Several of the same, each further back and smaller than the one before it. */
const heap = (body: string, places: [x: number, y: number, scale: number, angle?: number][]) =>
  places.map(([x, y, scale, angle = 0]) => p.at(x, y, body, scale, angle)).join('');

/**
 * heap paints its places in list order, so the coin at (0, 2) with scale 0.78 comes last and lies
 * over the four smaller ones. A place without an angle stays upright.
 */
const coinHeap = () =>
  heap(icons.gold(), [
    [-20, -14, 0.58, -12],
    [22, -16, 0.58, 14],
    [-24, 20, 0.62, 8],
    [24, 20, 0.62, -10],
    [0, 2, 0.78],
  ]);
/**
 * The two rear gems lean apart by 18 degrees each, and the large one in the middle is painted over
 * both.
 */
const gemHeap = () =>
  heap(icons.diamond(), [
    [-22, -12, 0.56, -18],
    [23, -12, 0.56, 18],
    [0, 6, 0.86],
  ]);

/** A coin of its own metal with a sign on it. */
function token(metal: string[], sign: string): string {
  // The inner disc uses the same gradient reversed, so it looks sunk into the rim. The list is
  // copied before reversing because reverse works in place and would otherwise flip the shared
  // steel colours for every other user.
  const [disc, inner] = [p.circle(0, 0, 39), p.circle(0, 0, 28)];
  // metal needs at least three colours, since the third, the darkest in the list given for item 6,
  // is darkened further for the edge, the inner ring and the shadow of the sign.
  const dark = p.darker(metal[2], 0.45);
  return [
    p.outline([disc]),
    p.part(disc, p.linear(metal, 60), { edge: 4, dark, depth: 0.6 }),
    p.fill(inner, p.linear([...metal].reverse(), 60), `stroke="${dark}" stroke-width="2"`),
    p.fill(sign, dark, 'transform="translate(1.6,2.4)" fill-rule="evenodd"'),
    p.fill(sign, p.linear(['#FFFFFF', p.lighter(metal[0], 0.5)]), 'fill-rule="evenodd"'),
  ].join('');
}

/**
 * Two blades and two short guards. The second of each pair is the mirror image of the first,
 * traced in the opposite direction, so the spot where the blades cross stays open under the
 * even-odd and the non-zero fill rule alike.
 */
const swords =
  'M-18,-20L-12,-20L6,2L2,6L-18,-14ZM18,-20L12,-20L-6,2L-2,6L18,-14ZM8,4L15,11L11,15L4,8ZM-8,4L-15,11L-11,15L-4,8Z';
/**
 * The second arrow is the first after a half turn, with both signs of every point flipped. Change
 * both together.
 */
const swap = 'M-16,-9L4,-9L4,-16L18,-5L4,6L4,-1L-16,-1ZM16,9L-4,9L-4,16L-18,5L-4,-6L-4,1L16,1Z';

/** A hexagon of points, as in the bar of daily activity. */
function points(color: string, sign: string): string {
  const d = p.regular(0, 0, 42, 6);
  // The sign is painted twice: a dark copy moved by (1.4, 2) first, then the light one over it,
  // which leaves a narrow shadow at the lower right.
  return (
    p.outline([d]) +
    p.part(d, p.linear(tones(color), 70), { edge: 4, dark: p.darker(color, 0.7) }) +
    p.fill(sign, p.darker(color, 0.6), 'transform="translate(1.4,2)"') +
    p.fill(sign, p.linear(['#FFFFFF', '#FFF3C8']))
  );
}

function rivet(): string {
  // The head reaches lower than y 4, where the shaft begins, and is painted after it, so the joint
  // is hidden.
  const head = p.regular(0, -14, 27, 6, 0);
  const shaft = p.box(-9, 4, 18, 38, 4);
  // Everything is drawn upright and tilted by 24 degrees at the end. Head and shaft share one
  // outline beneath both; outlining each in turn would draw a dark line across the joint.
  return turned(
    24,
    [
      p.outline([head, shaft]),
      p.part(shaft, p.linear(['#A85C08', '#FFE9A0', '#C9780F'], 0), { edge: 2 }),
      p.line('M-9,16L9,12M-9,24L9,20M-9,32L9,28', '#7A3500', 3, 'opacity=".7"'),
      p.part(head, p.linear(goldMetal, 60), { edge: 3.6, dark: '#7A3500' }),
      p.fill(p.star(0, -14, 14, 6), '#9A5206', 'transform="translate(1,1.6)"'),
      p.fill(p.star(0, -14, 14, 6), '#FFFBE4'),
    ].join(''),
  );
}

/** Wire on a spool. */
function wire(): string {
  // The rims end at y -21 and begin at 22, while the coil spans -24 to 24. They overlap it by 3
  // and 2 and are painted later, so no gap can show.
  const rims = [p.box(-32, -34, 64, 13, 6), p.box(-32, 22, 64, 13, 6)];
  const coil = p.box(-24, -24, 48, 48, 4);
  // Seven slanted turns, 6 apart: the left ends run from y -17 to 19, the right ends 3 higher.
  const turns = p.times(7, (i) => `M-24,${-17 + i * 6}L24,${-20 + i * 6}`).join('');
  // The loose end is drawn twice along one path: its ink goes behind the spool, its bright core
  // over everything. Both copies of the path must stay equal.
  return turned(
    -16,
    [
      p.line('M22,16C44,22 40,40 26,42', p.ink, 11, p.roundEnds),
      p.outline([...rims, coil]),
      p.part(coil, p.linear(['#1787CF', '#B4F3FF', '#1787CF'], 0), { edge: 2 }),
      p.line(turns, '#0A4478', 2.4, 'opacity=".75"'),
      ...rims.map((d) => p.part(d, p.linear(steel, 20), { edge: 2.6 })),
      p.line('M22,16C44,22 40,40 26,42', '#7CDFFB', 4.5, p.roundEnds),
    ].join(''),
  );
}

function voucher(): string {
  const d = p.box(-42, -27, 84, 54, 8);
  // The dark stripe starts at y -15, below the rounded corners that end at -19, so it can run to
  // both edges without being clipped.
  return turned(
    -10,
    [
      p.outline([d]),
      p.part(d, p.linear(['#A9F5CE', '#3BC983', '#0F7A52'], 60), { edge: 3.4 }),
      p.fill(p.box(-42, -15, 84, 10), '#07402F', 'opacity=".7"'),
      p.fill(p.box(-32, 4, 20, 14, 3), p.linear(goldMetal, 60)),
      p.line('M-2,8L30,8M-2,16L18,16', '#E9FFF4', 4, p.roundEnds),
    ].join(''),
  );
}

function nameCard(): string {
  const d = p.box(-42, -29, 84, 58, 8);
  // The blue header begins at the very top of the card, so it has to be clipped to the card or its
  // square corners would stick out.
  return turned(
    -8,
    [
      p.outline([d]),
      p.part(d, p.linear(['#FFFFFF', '#D5E1F7', '#9DB0D8'], 70), { edge: 3 }),
      p.inside(d, p.fill(p.box(-42, -29, 84, 13), p.linear(['#6FA0FF', '#1B46C8']))),
      p.at(-22, 6, icons.pilot(), 0.4),
      p.line('M2,-4L32,-4M2,6L32,6M2,16L20,16', '#7489B8', 4.6, p.roundEnds),
    ].join(''),
  );
}

/** A circuit that improves what its picture shows. */
function module(color: string, content: string): string {
  const board = p.box(-31, -31, 62, 62, 9);
  // Each step gives one upright and one level bar right through the board. Painted before the
  // board, the four pairs show only as sixteen pin ends.
  const pins = p.times(4, (i) => {
    // The middles lie at -22, -7.4, 7.2 and 21.8, nearly even about the centre; the 3 taken off
    // below centres a bar 6 wide on them.
    const at = -22 + i * 14.6;
    return [p.box(at - 3, -42, 6, 84, 2), p.box(-42, at - 3, 84, 6, 2)];
  });
  return [
    p.outline([board, ...pins.flat()], 5),
    ...pins.flat().map((d) => p.fill(d, p.linear(goldMetal))),
    p.part(board, p.linear(tones(color), 60), { edge: 3.4 }),
    p.fill(
      p.box(-23, -23, 46, 46, 6),
      p.linear(['#0F1C40', '#22366B'], 60),
      `stroke="${p.lighter(color, 0.5)}" stroke-width="1.8"`,
    ),
    p.at(0, 0, content, 0.52),
  ].join('');
}

function gunParts(): string {
  const barrel = p.box(-8, -44, 16, 66, 4);
  // Only the barrel is turned. The gears are placed afterwards, upright at first and by 20 degrees
  // for the smaller one, and cover the barrel's lower end.
  return (
    turned(
      42,
      p.outline([barrel]) +
        p.part(barrel, p.linear(['#33406A', '#DCE6F8', '#5F6F99'], 0), { edge: 2 }) +
        p.fill(p.box(-8, -30, 16, 6) + p.box(-8, 6, 16, 6), p.gold),
    ) +
    p.at(-14, 14, icons.gear(), 0.62) +
    p.at(22, 24, icons.gear(), 0.42, 20)
  );
}

function armourPlates(): string {
  // The third number of a point rounds that corner alone: 4 at the top and bottom tips, 6 at the
  // sides.
  const d = p.rounded(
    [
      [-30, -14, 6],
      [0, -24, 4],
      [30, -14, 6],
      [30, 8, 6],
      [0, 20, 4],
      [-30, 8, 6],
    ],
    6,
  );
  // The lowest plate comes first and each next one sits 16 higher, overlapping the one before.
  // Index 2 is therefore the front plate, the one in bright blue.
  return [18, 2, -14]
    .map((y, i) => {
      const rivets = [-20, 20]
        .map((x) => p.fill(p.circle(x, -3, 3), '#2B3A66', 'stroke="#fff" stroke-opacity=".5"'))
        .join('');
      const body = p.part(d, p.linear(i === 2 ? ['#D8FBFF', '#7DB8F0', '#2F5FA8'] : steel, 60), { edge: 3 });
      // Here every plate brings its own outline, unlike the shared outline of the rivet, because
      // the ink has to separate the overlapping plates.
      return p.at(0, y, p.outline([d]) + body + rivets);
    })
    .join('');
}

/**
 * colors holds the four rows of a colour matrix, for red, green, blue and alpha, with five numbers
 * in each. SVG filters reckon in linear light by default; sRGB makes the matrix work on the
 * colours as written.
 */
const key = (colors: string[]) => {
  // The golden key in other metals: hue by a colour wash over its shape.
  const wash = p.filter(
    'x="0" y="0" width="1" height="1" color-interpolation-filters="sRGB"',
    `<feColorMatrix values="${colors.join(' ')}"/>`,
  );
  return `<g filter="${wash}">${icons.key()}</g>`;
};

/** Swaps red and blue: gold becomes azure. */
const azure = ['0 0 1 0 0', '0 1 0 0 0', '1 0 0 0 0', '0 0 0 1 0'];

/**
 * At scale 0.55 a picture 96 wide reaches 26.4 from its centre, so at 20 it ends at 46.4, just
 * inside the 48 of the frame.
 */
const emblem = (body: string, scale = 0.55) => p.at(20, 20, body, scale);

/** Goods by the number of their item. */
export const goods: Record<number, Draw> = {
  1: coinHeap,
  2: gemHeap,
  3: rivet,
  4: wire,
  5: () => token(steel, swap),
  6: () => token(['#FFC9A0', '#D9783C', '#8A3C14'], swords),
  7: voucher,
  8: () => points('#E5473F', swords),
  9: () => ticket(['#A9CBFF', '#3F7BFF', '#1B3FB4'], p.fill(swords, '#fff', 'transform="translate(0,2)"')),
  10: () => icons.star(),
  11: () => icons.medal(),
  12: () => icons.key(),
  // With azure, red takes the value of blue and blue that of red: #FFC64B turns into #4BC6FF,
  // while green and alpha stay.
  13: () => key(azure),
  14: nameCard,
  101: gunParts,
  102: () => module('#E5473F', gun(guns[0])),
  103: armourPlates,
  104: () => module('#2C6BFF', escort()),
  105: () => module('#FF8A3C', missile({ color: '#E5473F' })),
  106: () => module('#9A5CF0', skill()),
};

/** The smaller picture beside a count, where it differs from the large one. */
export const smallGoods: Record<number, Draw> = {
  ...goods,
  // These two must follow the spread, since the later of two equal keys wins. They put a single
  // coin or gem in place of the heap.
  1: () => icons.gold(),
  2: () => icons.diamond(),
};

/**
 * The chest moves up and left by 4 to make room for the emblem, which is joined after it and so
 * lies in front.
 */
const crate = (colors: string[], content: string) => p.at(-4, -4, smallChest(colors), 0.98) + emblem(content);

/** Crates by what is in them: any equipment, the five slots, planes, shards. */
export const crates: Draw[] = [
  () => crate(['#E8F0FF', '#A9B8DA', '#6E80AC', '#3A4A76'], icons.wrench()),
  () => crate(['#FFC0A8', '#F0603C', '#B8321F', '#6E1410'], gun(guns[0])),
  () => crate(['#B9E4FF', '#4FA8FF', '#1E6CC8', '#0E3A80'], armour()),
  () => crate(['#A9CBFF', '#3F7BFF', '#1E49BE', '#12307F'], p.at(0, 0, escort(), 0.8)),
  () => crate(['#FFDCA8', '#FF9A3C', '#C9601A', '#7A300A'], missile({ color: '#E5473F' })),
  () => crate(['#E3C9FF', '#A568F2', '#6B30C4', '#3A1480'], skill()),
  () => crate(['#A9F5CE', '#3BC983', '#12805A', '#07402F'], p.at(0, 0, icons.hangar(), 0.9)),
  () => crate(['#B4F3FF', '#42C8F2', '#1787CF', '#0A4478'], puzzlePiece('#4FA8FF', '')),
];

/** Signs and colours of skills by the end of their picture's name. */
export const skillLooks: Record<string, [Sign, string]> = {
  '1002': ['star', '#4FA8FF'],
  '1012': ['twinBeams', '#E5473F'],
  '5001_1': ['salvo', '#FF7A3C'],
  '1007': ['needles', '#9A5CF0'],
  '1008': ['wave', '#1787CF'],
  '1015': ['hunters', '#1FA868'],
  '1009': ['mend', '#1FA868'],
  '1016': ['burst', '#5A3FD8'],
  '1013': ['beam', '#FFB02E'],
  '1014': ['hunters', '#E5473F'],
  '1004': ['beam', '#D9304C'],
  '1011': ['haste', '#FF9A2E'],
  '1006': ['sweep', '#38A8EE'],
  '1003_2': ['needles', '#4FA8FF'],
  '5001': ['needles', '#4FA8FF'],
  '5002': ['burst', '#E5473F'],
  '5003': ['frost', '#38A8EE'],
  '5004': ['bolt', '#9A5CF0'],
  '5005': ['hunters', '#5F7199'],
  '5006': ['salvo', '#1787CF'],
  '5007': ['wave', '#FF6A2C'],
  '5008': ['bomb', '#8A4A1E'],
};

/** What money buys, in six sizes; 220 by 180 around the origin. */
export const diamondPacks: Draw[] = [
  () => p.at(0, 0, icons.diamond(), 1.3),
  () =>
    heap(icons.diamond(), [
      [-34, 8, 0.9, -14],
      [34, 8, 0.9, 14],
      [0, -4, 1.2],
    ]),
  () =>
    heap(icons.diamond(), [
      [-48, 20, 0.8, -16],
      [48, 20, 0.8, 16],
      [-24, -20, 0.9, -8],
      [24, -20, 0.9, 8],
      [0, 18, 1.15],
    ]),
  () =>
    heap(icons.diamond(), [
      [-30, -34, 0.8, -8],
      [30, -34, 0.8, 8],
      [0, -44, 0.8],
      [-56, 8, 0.85, -18],
      [56, 8, 0.85, 18],
      [-24, 14, 1, -6],
      [26, 16, 1, 8],
      [0, 28, 1.1],
    ]),
  () =>
    p.at(0, 12, bigChest('open', steelChest), 0.66) +
    heap(icons.diamond(), [
      [-34, -20, 0.6, -12],
      [34, -20, 0.6, 12],
      [0, -26, 0.8],
      [-74, 56, 0.6, -20],
      [74, 58, 0.6, 16],
    ]),
  () =>
    p.at(0, 8, bigChest('open', blueChest), 0.74) +
    heap(icons.diamond(), [
      [-46, -24, 0.66, -14],
      [46, -24, 0.66, 14],
      [-18, -36, 0.7, -6],
      [20, -36, 0.7, 6],
      [0, -20, 0.84],
      [-80, 56, 0.7, -20],
      [82, 56, 0.7, 16],
      [-54, 68, 0.5, 8],
    ]),
];

/**
 * The first two sizes are bare heaps. The third paints an open chest and then lays three loose
 * coins in front of its foot.
 */
export const goldPacks: Draw[] = [
  () =>
    heap(icons.gold(), [
      [-34, 14, 0.86, -10],
      [34, 14, 0.86, 10],
      [0, -8, 1.06],
    ]),
  () =>
    heap(icons.gold(), [
      [-30, -30, 0.8, -8],
      [30, -30, 0.8, 8],
      [-54, 16, 0.84, -14],
      [54, 16, 0.84, 14],
      [-20, 22, 0.96],
      [24, 24, 0.96, 10],
      [0, -8, 1],
    ]),
  () =>
    p.at(0, 8, bigChest('open', blueChest), 0.64) +
    heap(icons.gold(), [
      [-70, 50, 0.54, -16],
      [70, 52, 0.54, 12],
      [-44, 61, 0.45, 8],
    ]),
];

/** Missiles by family, from 1. */
export const missileOf = (family: number) => missile(missiles[(family - 1) % missiles.length]);
/**
 * Families count from 1 and start over after the last gun, so family 1 and family guns.length + 1
 * look the same. Zero must not be passed: with several guns it gives index -1, which holds
 * nothing. missileOf follows the same rule.
 */
export const gunOf = (family: number) => gun(guns[(family - 1) % guns.length]);
