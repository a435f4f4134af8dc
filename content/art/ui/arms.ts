/*
 * Draws the pictures of equipment (guns, armour, missiles, skills and jigsaw pieces) as SVG
 * elements in a string, laid out around the origin. Each function first works out its outlines as
 * path data, then joins the painted elements from back to front, so the order in the joined lists
 * decides what covers what. The joint outline comes before the parts it surrounds, and details cut
 * to a shape come after that shape. Guns and missiles are built upright, with negative heights at
 * the top, and turned as a whole at the end. The tables `guns` and `missiles` are read by
 * position, so moving an entry changes which family it belongs to.
 */
import { steel, turned } from './metals';
import * as p from './paint';

/**
 * Three stops from light to dark. `strength` moves just the light end; the dark end stays at 0.5.
 */
const tones = (color: string, strength = 0.5) => [p.lighter(color, strength), color, p.darker(color, 0.5)];

/** What makes one family of guns look unlike the others. Barrels point up before the whole is turned. */
export interface GunLook {
  /**
   * Tints the band, magazine, coils, beam mouths and the strip on the body. Barrels and body keep
   * their steel colours in every family.
   */
  color: string;
  /** Middle, length and width of each barrel, and how far it leans outwards. */
  barrels: [x: number, length: number, width: number, lean?: number][];
  /** Rings that hold the barrels, by their height. */
  rings?: number[];
  /**
   * Plain is a dark hole inside the barrel's end, beam a lit disc over it, and wide a collar
   * broader than the barrel.
   */
  muzzle?: 'plain' | 'beam' | 'wide';
  /** A round magazine at the side. */
  drum?: boolean;
  /** Coils of a beam gun along its barrel. */
  coils?: number;
}

/**
 * Needs at least one barrel: the largest value of an empty list is -Infinity, which would end up
 * in the measures of rings and coils. Barrels stand on height 0 and rise to minus their length,
 * while the body starts at -8 and is painted later, so it hides their feet.
 */
export function gun({
  color,
  barrels,
  rings = [],
  muzzle = 'plain',
  drum = false,
  coils = 0,
}: GunLook): string {
  // Distance from the middle to the outer edge of the outermost barrel, measured at its foot.
  // Three barrels 11 apart and 8 wide give 11 + 4 = 15. Lean isn't counted, so leaning muzzles can
  // stand out further than this.
  const reach = Math.max(...barrels.map(([x, , width]) => Math.abs(x) + width / 2));
  // The body is 3 wider than the barrels on each side but never narrower than 17: a reach of 15
  // gives 18, while a single barrel 22 wide reaches 11 and gets 17.
  const half = Math.max(17, reach + 3);
  // Lean moves the two upper corners and leaves the foot in place, so barrels fan out from the
  // body. `end` keeps the middle of the shifted muzzle, which is where the mouths and collars go.
  const tubes = barrels.map(([x, length, width, lean = 0]) => ({
    d: p.rounded(
      [
        [x - width / 2 + lean, -length, 2],
        [x + width / 2 + lean, -length, 2],
        [x + width / 2, 0, 1],
        [x - width / 2, 0, 1],
      ],
      2,
    ),
    end: [x + lean, -length, width] as const,
  }));
  // Each ring spans all barrels and stands out by 3 on both sides. Its height has to be negative
  // and within the barrel's length to lie on the barrels.
  const hoops = rings.map((y) => p.box(-reach - 3, y, reach * 2 + 6, 8, 3));
  // The corners run clockwise from the upper left. With a half of 18 the body is 18 to each side
  // at the top, 22 at its broadest and 10 at the foot.
  const body = p.rounded(
    [
      [-half, -8, 4],
      [half, -8, 4],
      [half + 4, 4, 4],
      [half + 2, 28, 8],
      [half - 8, 40, 6],
      [8 - half, 40, 6],
      [-half - 2, 28, 6],
      [-half - 4, 4, 4],
    ],
    5,
  );
  // Reaches from -13 to -4, across the body's upper edge at -8, and so covers the seam where the
  // barrels enter.
  const band = p.box(-half - 1, -13, half * 2 + 2, 9, 3);
  // Centred just beyond the body's right edge. It is painted after the body, so its inner part
  // lies on top of it.
  const magazine = p.circle(half + 2, 19, 14);
  const mouths = tubes.map(({ end: [x, y, width] }) => {
    // The radius is 0.62 of the width, more than half, so the disc covers the barrel's end: a
    // barrel 11 wide gets a disc about 13.6 across.
    if (muzzle === 'beam')
      return p.fill(
        p.circle(x, y + 1, width * 0.62),
        p.radial(['#fff', p.lighter(color, 0.5), color]),
        `stroke="${p.ink}" stroke-width="2"`,
      );
    // The same box is written again for the outline below, and the two must stay equal or the
    // collar no longer fits its edge.
    if (muzzle === 'wide')
      return p.part(
        p.box(x - width * 0.72, y - 2, width * 1.44, 9, 2),
        p.linear(['#2A3558', '#C9D6F0', '#343F64'], 0),
        { edge: 1.6 },
      );
    return p.fill(p.ellipse(x, y + 1.6, width * 0.32, 1.8), '#0A1230');
  });
  const coil = p.times(coils, (i) => {
    // The first coil lies 9 below the tip of the longest barrel and the others follow 9 apart: a
    // length of 48 with three coils gives -39, -30 and -21.
    const y = -Math.max(...barrels.map(([, length]) => length)) + 9 + i * 9;
    return p.part(p.box(-reach - 3, y, reach * 2 + 6, 5, 2.5), p.linear(tones(color), 0), { edge: 1.2 });
  });
  // The collars get an outline of their own because they are broader than the tubes in the joint
  // outline. Coils and mouths come after the tubes they lie on, rings after those, and then the
  // body with its band.
  return p.at(
    -4,
    4,
    turned(
      40,
      [
        p.outline([...tubes.map(({ d }) => d), ...hoops, band, body, ...(drum ? [magazine] : [])]),
        muzzle === 'wide'
          ? p.outline(
              tubes.map(({ end: [x, y, width] }) => p.box(x - width * 0.72, y - 2, width * 1.44, 9, 2)),
            )
          : '',
        ...tubes.map(({ d }) =>
          p.part(d, p.linear(['#33406A', '#DCE6F8', '#5F6F99'], 0), { edge: 1.2, light: 0.3 }),
        ),
        ...coil,
        ...mouths,
        ...hoops.map((d) =>
          p.part(d, p.linear(['#2A3558', '#AEBBD9', '#343F64'], 0), { edge: 1.8, light: 0.6 }),
        ),
        p.part(body, p.linear(['#F4F8FF', '#A9B8DA', '#5F7199'], 10), { edge: 3 }),
        p.part(band, p.linear(tones(color), 0), { edge: 2 }),
        drum
          ? p.part(magazine, p.linear(tones(color), 50)) +
            p.fill(p.circle(half + 2, 19, 6), '#0F1C40') +
            p.fill(p.circle(half + 2, 19, 3.4), p.lighter(color, 0.7))
          : '',
        p.inside(
          body,
          p.fill(p.box(-half + 4, 7, 14, 5) + p.box(-half + 4, 16, 14, 5), '#2B3A66') +
            p.fill(p.box(-half - 6, 30, half * 2 + 12, 4.5), p.gold) +
            p.fill(p.box(half - 12, 4, 7, 22, 3), color, 'opacity=".85"'),
        ),
      ].join(''),
    ),
  );
}

/**
 * A row of equal barrels, centred on 0, whose tips form an arch and may fan out.
 */
const spread = (count: number, step: number, length: number, width: number, lean = 0): GunLook['barrels'] =>
  p.times(count, (i) => {
    // Four barrels 9 apart stand at -13.5, -4.5, 4.5 and 13.5; an odd count puts one at 0.
    const x = (i - (count - 1) / 2) * step;
    // A barrel loses a quarter of its distance from the middle, and its lean grows with that
    // distance and takes its sign. At 16 with a length of 46 and a lean of 0.55, it is 42 long and
    // its tip moves out by 8.8.
    return [x, length - Math.abs(x) * 0.25, width, x * lean];
  });

/** Main guns in the order of their families. */
export const guns: GunLook[] = [
  { color: '#38C6F4', barrels: spread(3, 11, 50, 8), rings: [-38] },
  { color: '#E5473F', barrels: [[0, 40, 22]], muzzle: 'wide', drum: true },
  { color: '#FFB23E', barrels: [[0, 48, 11]], muzzle: 'beam', coils: 3 },
  { color: '#1FC8A0', barrels: spread(6, 6.4, 46, 6, 0.55), rings: [-20] },
  { color: '#4C82F5', barrels: [[0, 56, 10]], rings: [-24], muzzle: 'wide' },
  { color: '#9A5CF0', barrels: spread(4, 9, 48, 7), rings: [-38, -22], drum: true },
  {
    color: '#FF7A3C',
    barrels: [
      [-9, 40, 14],
      [9, 40, 14],
    ],
    muzzle: 'wide',
    rings: [-20],
  },
  {
    color: '#4ED08A',
    barrels: [
      [-13, 52, 9],
      [13, 52, 9],
    ],
    rings: [-22],
  },
  { color: '#FF6FB5', barrels: spread(7, 5.6, 48, 5, 0.3), rings: [-34] },
  {
    color: '#FFD24A',
    barrels: [
      [-16, 34, 7],
      [-8, 44, 7],
      [0, 54, 7],
      [8, 40, 7],
      [16, 30, 7],
    ],
    drum: true,
  },
  { color: '#8FA9CC', barrels: [[0, 44, 12]], muzzle: 'beam', coils: 1 },
];

/**
 * Steel plate, dark bed and coloured field lie on each other. A dark veil over the right half
 * makes the field look folded, and two white chevrons finish it.
 */
export function armour(color = '#4FA8FF'): string {
  // Just the right side is written, from the middle at the top to the middle at the bottom, so
  // both ends must stay at x = 0.
  const shield = p.symmetric('M0,-42C14,-32 26,-31 38,-31C39,-2 30,26 0,43');
  // Runs some 11 to 14 inside the shield, which leaves the steel visible as a border.
  const field = p.symmetric('M0,-29C10,-22 18,-21 27,-21C27,-2 20,16 0,29');
  return [
    p.outline([shield]),
    p.part(shield, p.linear(steel, 55), { edge: 4 }),
    p.fill(field, '#101B42'),
    p.part(field, p.linear(tones(color, 0.4), 60)),
    p.inside(field, p.fill('M0,-32L32,-32L32,40L0,40Z', '#04102e', 'opacity=".28"')),
    p.fill('M0,-14L15,2L15,10L0,-5L-15,10L-15,2Z', '#fff', 'opacity=".95"'),
    p.fill('M0,3L10,13L10,20L0,11L-10,20L-10,13Z', '#fff', 'opacity=".95"'),
  ].join('');
}

/**
 * `oneMissile` fills in what is left out, except `count`, which `missile` alone reads.
 */
export interface MissileLook {
  color: string;
  /** Half width of the body. */
  girth?: number;
  /**
   * Length of the body without nozzle and flame. The nose shapes shift the very tip by up to 4.
   */
  length?: number;
  nose?: 'sharp' | 'round' | 'drill' | 'lamp';
  fins?: 'swept' | 'broad' | 'none';
  /** Several small ones side by side. */
  count?: number;
}

function oneMissile({ color, girth = 11, length = 68, nose = 'sharp', fins = 'swept' }: MissileLook): string {
  // About two thirds of the body lie above the origin, the point around which a missile is later
  // scaled and leaned. A length of 68 runs from -44.88 to 23.12.
  const top = -length * 0.66;
  const low = length + top;
  // The nose grows with the girth and not with the length: a girth of 11 makes it 25.3 long. A
  // stout, short missile must keep this well below its length, or no straight body remains.
  const neck = top + girth * 2.3;
  // Right half of each nose, from the tip on the middle line to the body's side at `neck`. All
  // must end at that point, since both body and tip carry on from there.
  const profile = {
    sharp: `M0,${top}C${girth * 0.72},${top + 6} ${girth},${top + 16} ${girth},${neck}`,
    round: `M0,${top + 4}C${girth * 0.9},${top + 4} ${girth},${top + 10} ${girth},${neck}`,
    drill: `M0,${top - 4}L${girth},${neck}`,
    lamp: `M0,${top + 2}C${girth * 1.3},${top + 2} ${girth * 1.3},${neck - 4} ${girth},${neck}`,
  }[nose];
  // The body goes on down the side; the tip turns back to the middle at the neck and so covers
  // just the part that gets the family's colour.
  const body = p.symmetric(`${profile}L${girth},${low}L0,${low}`);
  const tip = p.symmetric(`${profile}L0,${neck}`);
  // The right fin. It starts 2 inside the body, which is painted over it, so no gap shows at the
  // joint.
  const fin = {
    swept: `M${girth - 2},${low - 20}L${girth + 14},${low - 2}L${girth + 14},${low + 8}L${girth - 2},${low + 2}Z`,
    broad: `M${girth - 2},${low - 30}L${girth + 12},${low - 22}L${girth + 12},${low + 2}L${girth - 2},${low + 4}Z`,
    none: '',
  }[fins];
  const tail = p.box(-girth * 0.64, low, girth * 1.28, 7, 2);
  // Starts 1 above the nozzle's lower edge and is painted first, so the nozzle hides where it
  // begins. It isn't part of the outline.
  const fire = `M${-girth * 0.64},${low + 6}C${-girth},${low + 18} -3,${low + 22} 0,${low + 30}C3,${low + 22} ${girth},${low + 18} ${girth * 0.64},${low + 6}Z`;
  // Without fins the path is empty, and neither outline nor parts get any. Otherwise the index
  // picks the shade, which makes the first fin the darker one.
  const wings = fin ? p.both(fin) : [];
  return [
    p.fill(fire, p.linear(['#FFF6C0', '#FFB23E', '#FF5A2E'])),
    p.outline([body, tail, ...wings]),
    ...wings.map((d, i) =>
      p.part(d, p.linear([p.lighter(color, i ? 0.4 : 0.2), p.darker(color, i ? 0.15 : 0.4)], 60), {
        edge: 2,
      }),
    ),
    p.part(tail, p.linear(['#8E9CC0', '#56648C', '#2A3558'], 0), { edge: 1.4 }),
    p.part(body, p.linear(['#9FB0D6', '#FFFFFF', '#D4DEF2', '#7182B0'], 0), { edge: 2 }),
    p.inside(
      body,
      p.fill(
        tip,
        nose === 'lamp' ? p.radial(['#fff', p.lighter(color, 0.6), color]) : p.linear(tones(color, 0.35), 0),
      ) +
        p.fill(p.box(-girth, neck, girth * 2, 5) + p.box(-girth, low - 13, girth * 2, 4), p.gold) +
        p.fill(p.box(-girth * 0.64, top + 6, 3, length - 8), '#fff', 'opacity=".7"') +
        (nose === 'drill'
          ? p.line(
              `M${-girth},${neck - 4}L${girth},${neck - 12}M${-girth},${neck - 14}L${girth},${neck - 22}`,
              '#fff',
              2,
              'opacity=".7"',
            )
          : ''),
    ),
  ].join('');
}

export function missile(look: MissileLook): string {
  const { count = 1 } = look;
  // Missiles shrink as they get more: 0.86 for two, 0.79 for three, 0.72 for four. The formula
  // suits small counts, as it falls below zero from 15 on.
  const scale = count > 1 ? 1 - count * 0.07 : 1;
  const rack = p.times(count, (i) => {
    // The gap narrows with the count too: three stand at -25, 0 and 25, four at -33, -11, 11 and
    // 33.
    const x = (i - (count - 1) / 2) * (34 - count * 3);
    // Outer missiles hang lower and lean more. At 25 that is a height of 6.5 and a turn of 7.5
    // degrees, against -6 and none in the middle.
    return p.at(x, Math.abs(x) * 0.5 - 6, oneMissile(look), scale, x * 0.3);
  });
  return turned(count > 1 ? 24 : 38, rack.join(''));
}

/** Missiles in the order of their families. */
export const missiles: MissileLook[] = [
  { color: '#E5473F', count: 3, girth: 9 },
  { color: '#38C6F4', nose: 'lamp', fins: 'broad' },
  { color: '#FF7A3C', count: 4, girth: 9, length: 52, nose: 'round', fins: 'none' },
  { color: '#4C82F5', count: 3, nose: 'drill', fins: 'none', girth: 8 },
  { color: '#9A5CF0', nose: 'drill', length: 84, girth: 9 },
  { color: '#FFB23E', nose: 'lamp', girth: 15, length: 58 },
  { color: '#B0402E', girth: 12, fins: 'broad' },
  { color: '#5F7199', girth: 18, length: 66, nose: 'round', fins: 'broad' },
  { color: '#1FA868', count: 2, girth: 11 },
  { color: '#FFD24A', count: 4, girth: 8, length: 48 },
];

/** What a skill does, as a sign 60 wide around the origin. */
const signs = {
  bolt: 'M9,-30L-19,5L-3,5L-10,31L19,-6L3,-6Z',
  shield: p.symmetric('M0,-28C9,-22 17,-20 25,-20C26,0 19,18 0,29'),
  mend: 'M-8,-26L8,-26L8,-8L26,-8L26,8L8,8L8,26L-8,26L-8,8L-26,8L-26,-8L-8,-8Z',
  beam: 'M-5,-32L5,-32L7,6L16,6L0,30L-16,6L-7,6ZM-22,-24L-16,-24L-15,4L-21,4ZM16,-24L22,-24L21,4L15,4Z',
  twinBeams: 'M-19,-30L-9,-30L-7,28L-21,28ZM9,-30L19,-30L21,28L7,28Z',
  salvo:
    'M0,-31C6,-25 7,-18 7,-12L7,8L13,16L-13,16L-7,8L-7,-12C-7,-18 -6,-25 0,-31ZM-22,-14C-17,-9 -16,-4 -16,0L-16,16L-12,23L-30,23L-27,16L-27,0C-27,-4 -26,-9 -22,-14ZM22,-14C27,-9 28,-4 28,0L28,16L31,23L13,23L16,16L16,0C16,-4 17,-9 22,-14Z',
  wave: [31, 24, 16, 9].map((r) => p.circle(0, 0, r)).join(''),
  burst: p.star(0, 0, 32, 13, 0, 8),
  haste: 'M-26,-24L-6,0L-26,24L-12,24L8,0L-12,-24ZM-2,-24L18,0L-2,24L12,24L32,0L12,-24Z',
  hunters:
    'M0,-30L9,-8L0,-13L-9,-8ZM-20,-8L-11,14L-20,9L-29,14ZM20,-8L29,14L20,9L11,14ZM0,4L9,26L0,21L-9,26Z',
  bomb: 'M-4,-22L4,-22L4,-14C16,-12 22,-4 22,6C22,20 12,28 0,28C-12,28 -22,20 -22,6C-22,-4 -16,-12 -4,-14ZM6,-30L12,-32L10,-24ZM14,-26L22,-27L16,-20Z',
  frost:
    'M-3,-30L3,-30L3,-19L10,-25L14,-21L3,-11L3,-5L8,-8L21,-15L24,-10L15,-5L25,-2L23,3L9,-1L6,0L9,1L23,-3L25,2L15,5L24,10L21,15L8,8L3,5L3,11L14,21L10,25L3,19L3,30L-3,30L-3,19L-10,25L-14,21L-3,11L-3,5L-8,8L-21,15L-24,10L-15,5L-25,2L-23,-3L-9,1L-6,0L-9,-1L-23,3L-25,-2L-15,-5L-24,-10L-21,-15L-8,-8L-3,-5L-3,-11L-14,-21L-10,-25L-3,-19Z',
  sweep: 'M0,26L-30,-16C-22,-24 -12,-28 0,-28C12,-28 22,-24 30,-16ZM0,2L-15,-12L15,-12Z',
  star: p.star(0, 2, 31, 13.5),
  needles:
    'M0,-32L5,-10L3,30L-3,30L-5,-10ZM-18,-20L-13,-2L-15,30L-21,30L-23,-2ZM18,-20L23,-2L21,30L15,30L13,-2Z',
};
/**
 * Follows the keys of `signs`, so a new entry there is at once a valid sign. `skill` fills its
 * sharp layer by the even-odd rule, which turns the nested circles of `wave` into separate rings.
 */
export type Sign = keyof typeof signs;

/** A hexagon of steel round a lit sign. */
export function skill(sign: Sign = 'bolt', color = '#9A5CF0'): string {
  // The steel hexagon has a radius of 43 and the lit one on it 32, so a rim stays visible. Signs
  // other than the bolt are scaled to 0.78, which brings a reach of 30 down to 23.4 and keeps it
  // inside the lit part.
  const frame = p.regular(0, 0, 43, 6);
  // Drawn twice: first blurred as a white halo, then sharp on top.
  const d = signs[sign];
  const back = p.radial([p.lighter(color, 0.5), color, p.darker(color, 0.62)], 0.5, 0.45, 0.62);
  return [
    p.outline([frame]),
    p.part(frame, p.linear(steel, 55), { edge: 4 }),
    p.fill(p.regular(0, 0, 32, 6), back, 'stroke="#0A1230" stroke-width="2.4"'),
    p.at(
      0,
      0,
      p.fill(d, '#fff', `filter="${p.blur(4)}" opacity=".8"`) +
        p.fill(
          d,
          p.linear(['#FFFFFF', '#FFF0A8', '#FFC64B']),
          `fill-rule="evenodd" stroke="${p.darker(color, 0.6)}" stroke-width="2" stroke-linejoin="round"`,
        ),
      sign === 'bolt' ? 1 : 0.78,
    ),
  ].join('');
}

/** A piece of a jigsaw with something on it. */
export function puzzlePiece(color: string, content: string): string {
  // Knobs at the top and left, a socket at the right and a flat bottom. The socket is the left
  // knob moved by 68, the width between the straight sides, so change both together if pieces are
  // to fit side by side.
  const d =
    'M-34,-30L-10,-30C-8,-30 -7,-32 -8,-34C-13,-45 13,-45 8,-34C7,-32 8,-30 10,-30L34,-30L34,-6C34,-4 32,-3 30,-4C19,-9 19,17 30,12C32,11 34,12 34,14L34,38L-34,38L-34,14C-34,12 -36,11 -38,12C-49,17 -49,-9 -38,-4C-36,-3 -34,-4 -34,-6Z';
  const grid =
    'M-50,-22L50,-22M-50,-4L50,-4M-50,14L50,14M-50,32L50,32M-32,-50L-32,50M-14,-50L-14,50M4,-50L4,50M22,-50L22,50';
  return (
    p.outline([d]) +
    p.part(d, p.linear(tones(color, 0.45), 60), { edge: 3.6 }) +
    p.inside(d, p.line(grid, '#fff', 1, 'opacity=".25"')) +
    content
  );
}
