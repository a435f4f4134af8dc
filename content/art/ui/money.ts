/*
 * Draws coins, gems, tickets, chests, prizes and the like as SVG strings centred near the origin,
 * for the caller to place and scale. Most pictures follow one order: a dark outline of the whole
 * silhouette, then lit parts from back to front, then small marks and highlights. Paints come from
 * `p`, which records them for the drawing being written, so these functions must run inside the
 * body of a `p.drawing`.
 */
import { goldMetal, goldPart, oldGold, turned } from './metals';
import * as p from './paint';

/** The plane that is stamped on coins, 44 wide. */
const planeMark = 'M0,-19L7,-4L22,5L22,13L6,8L0,18L-6,8L-22,13L-22,5L-7,-4Z';

export function gold(): string {
  const inner = p.circle(0, 0, 28);
  // The disc inside runs from dark to light, against the rim's light to dark, which makes it look
  // sunken. The plane is painted twice, a brown copy 1.6 right and 2.4 down under the light one,
  // so that it seems raised.
  return [
    p.outline([p.circle(0, 0, 39)]),
    p.part(p.circle(0, 0, 39), p.linear(['#FFF0A8', '#FFC64B', '#D9780C'], 60), {
      edge: 4,
      dark: '#7A3500',
      depth: 0.6,
    }),
    p.fill(inner, p.linear(['#D98512', '#F7B23A', '#FFD876'], 60)),
    p.line(inner, '#A85A06', 2),
    p.fill(planeMark, '#9A5206', 'transform="translate(1.6,2.4)"'),
    p.fill(planeMark, p.linear(['#FFFBE0', '#FFDC7A'], 70)),
    p.line('M-31,-10A33,33 0 0 1 -8,-32', '#fff', 5, `opacity=".9" ${p.roundEnds}`),
  ].join('');
}

export function diamond(): string {
  const whole = p.polygon([
    [-24, -30],
    [24, -30],
    [42, -7],
    [0, 40],
    [-42, -7],
  ]);
  // Five triangles above y = -7 and three below it fill the silhouette exactly. They share
  // corners, so moving a point means moving it in every facet that uses it, and in `whole` if it
  // lies on the rim.
  const facets: [number[][], string][] = [
    [
      [
        [-24, -30],
        [-13, -7],
        [-42, -7],
      ],
      '#9CF0FF',
    ],
    [
      [
        [-24, -30],
        [0, -30],
        [-13, -7],
      ],
      '#E9FDFF',
    ],
    [
      [
        [0, -30],
        [13, -7],
        [-13, -7],
      ],
      '#8FE6FF',
    ],
    [
      [
        [0, -30],
        [24, -30],
        [13, -7],
      ],
      '#5CCBFA',
    ],
    [
      [
        [24, -30],
        [42, -7],
        [13, -7],
      ],
      '#2E9BEA',
    ],
    [
      [
        [-42, -7],
        [-13, -7],
        [0, 40],
      ],
      '#4FC6F8',
    ],
    [
      [
        [-13, -7],
        [13, -7],
        [0, 40],
      ],
      p.linear(['#A9F2FF', '#34AFF0']),
    ],
    [
      [
        [13, -7],
        [42, -7],
        [0, 40],
      ],
      '#1A6FCC',
    ],
  ];
  // The plain blue below the facets keeps the ink of the outline from showing through fine seams
  // between them.
  return [
    p.outline([whole]),
    p.fill(whole, '#2AA9E8'),
    ...facets.map(([points, color]) => p.fill(p.polygon(points), color)),
    p.line(whole, '#fff', 2, 'stroke-opacity=".55"'),
    p.fill('M-20,-26L-4,-26L-13,-11Z', '#fff'),
  ].join('');
}

/** A torn ticket with a mark: a star, or what is given. */
export function ticket(colors = ['#FFB27A', '#F26A3D', '#B8321F'], mark?: string): string {
  const d =
    'M-42,-22C-42,-25 -40,-27 -37,-27L37,-27C40,-27 42,-25 42,-22L42,-9C36,-9 32,-5 32,0C32,5 36,9 42,9L42,22C42,25 40,27 37,27L-37,27C-40,27 -42,25 -42,22L-42,9C-36,9 -32,5 -32,0C-32,-5 -36,-9 -42,-9Z';
  // The third colour is needed here: a shorter list would hand `darker` undefined, which throws.
  const dark = p.darker(colors[2], 0.5);
  const star = p.star(0, 1, 15, 6.6);
  // A given mark is turned with the ticket, so it should be drawn upright round the origin. An
  // empty string counts as a mark and leaves the ticket blank; the star comes only when none is
  // passed.
  return turned(
    -14,
    p.outline([d]) +
      p.part(d, p.linear(colors, 70), { edge: 3.4, dark }) +
      p.line(
        p.box(-23, -18, 46, 36, 5),
        p.lighter(colors[0], 0.6),
        2.6,
        'stroke-dasharray="5 4" opacity=".8"',
      ) +
      (mark ??
        p.fill(star, dark, 'transform="translate(1,2)"') +
          p.fill(star, p.linear(['#FFFBE0', '#FFD35C']), 'stroke="#FFF6CF" stroke-linejoin="round"')),
  );
}

export function key(): string {
  const bow = p.circle(0, -22, 19);
  const stem = p.box(-5.5, -6, 11, 46, 3);
  const teeth = [p.box(2, 18, 16, 9, 2), p.box(2, 31, 12, 9, 2)];
  // The key is built upright and then turned as a whole. The stem covers the inner ends of the
  // teeth, which begin at x = 2 while it reaches 5.5. The bow covers the top of the stem, and the
  // small collar hides that joint.
  return turned(
    38,
    p.outline([bow, stem, ...teeth]) +
      teeth.map((tooth) => goldPart(tooth, 2, 90)).join('') +
      goldPart(stem, 2, 0, ['#FFE9A0', '#FFC64B', '#C9780F']) +
      goldPart(bow, 3.4, 60) +
      p.fill(p.circle(0, -22, 10.5), '#7A3F06') +
      p.fill(p.circle(0, -22, 8.5), p.radial(['#EFFFFF', '#5AD8FA', '#1465B8'], 0.5, 0.5, 0.6, 0.35, 0.3)) +
      p.fill(p.box(-8, -5, 16, 5, 2), '#FFF0B0', 'stroke="#B36A0C"'),
  );
}

/** A closed chest; its paint from light to dark, and the metal of its bands. */
export function smallChest(colors = ['#8DB9FF', '#3E7DF5', '#1E49BE', '#12307F'], metal = oldGold): string {
  // Lid and body meet at y = -6; the lock, painted last, spans that seam.
  const lid = 'M-41,-6C-41,-26 -32,-33 -22,-33L22,-33C32,-33 41,-26 41,-6Z';
  const body = p.box(-41, -6, 82, 39, 6);
  const band = (x: number) => p.box(x - 6, -34, 12, 68);
  const lock = p.rounded(
    [
      [-11, -14],
      [11, -14],
      [11, 6],
      [0, 14],
      [-11, 6],
    ],
    4,
  );
  // The metal needs three colours. Of the paint the lid takes the first three and the body those
  // from the second on, so the body comes out darker than the lid.
  const [light, middle, low] = metal;
  // The clip group is opened and closed by separate entries, and whatever stands between them is
  // cut to lid and body. Without it the straight bands would stick out at the rounded corners. The
  // lock comes after the closing tag and is not cut.
  return [
    p.outline([lid, body]),
    p.part(body, p.linear(colors.slice(1)), { edge: 3 }),
    p.part(lid, p.linear(colors.slice(0, 3)), { edge: 3 }),
    `<g clip-path="${p.clipTo(lid, body)}">`,
    p.fill(band(-27) + band(27), p.linear(metal, 0)),
    p.fill('M-45,-10H45V-1H-45Z', p.linear([p.lighter(light, 0.3), middle, low])),
    p.fill('M-45,28H45V36H-45Z', p.linear([middle, low])),
    p.fill('M-33,-34H-30V34H-33ZM21,-34H24V34H21Z', p.lighter(light, 0.6), 'opacity=".8"'),
    '</g>',
    p.fill(
      lock,
      p.linear([p.lighter(light, 0.4), middle, low]),
      `stroke="${p.darker(low, 0.4)}" stroke-width="2.4"`,
    ),
    p.fill(
      p.circle(0, -2, 5.6),
      p.radial(['#fff', '#7DEBFF', '#1789C9']),
      'stroke="#0B3A66" stroke-width="1.6"',
    ),
  ].join('');
}

export function gift(): string {
  const body = p.box(-33, -8, 66, 45, 5);
  const lid = p.box(-39, -20, 78, 16, 5);
  const bow = 'M0,-20C-8,-42 -30,-44 -30,-31C-30,-22 -12,-19 0,-20Z';
  // Both halves of the bow go into the outline before any part is painted, so no dark line crosses
  // the gift. The dark strip under the lid follows the ribbon in order to shade it too. The
  // mirrored half takes the older, darker gold.
  return [
    p.outline([body, lid, ...p.both(bow)]),
    p.part(body, p.linear(['#A66BF5', '#6B30C4']), { edge: 3 }),
    p.part(lid, p.linear(['#CFA4FF', '#8A48E6']), { edge: 3 }),
    p.fill('M-7,-4H7V37H-7Z', p.linear(goldMetal, 0)),
    p.fill('M-7,-20H7V-4H-7Z', p.linear(['#FFF3B8', '#FFC64B'], 0)),
    p.fill('M-33,-4H33V0H-33Z', '#1a0840', 'opacity=".4"'),
    goldPart(bow),
    goldPart(p.mirror(bow), 2.6, 70, oldGold),
    p.fill(p.circle(0, -21, 6.5), p.linear(goldMetal, 70), 'stroke="#8A4A06" stroke-width="1.6"'),
  ].join('');
}

export function trophy(): string {
  // Only the right half is written. It has to start and end on x = 0, where `p.symmetric` joins
  // the mirrored half to it.
  const cup = p.symmetric('M0,-36L27,-36C28,-12 20,8 0,12');
  const stem = p.box(-5, 8, 10, 14, 1);
  const foot = p.rounded(
    [
      [-16, 20],
      [16, 20],
      [22, 36],
      [-22, 36],
    ],
    3,
  );
  // Three strokes on one path make a tube: ink 14 wide under gold 7.5 wide leaves 3.25 of dark on
  // either side.
  const handle = (d: string) =>
    p.line(d, p.ink, 14, p.roundEnds) +
    p.line(d, '#E59A1E', 7.5, p.roundEnds) +
    p.line(d, '#FFE79A', 2.4, `transform="translate(-1,-1.4)" ${p.roundEnds}`);
  const star = p.star(0, -15, 13, 5.6);
  // The handles go first, since the cup then covers their inner ends.
  return [
    ...p.both('M26,-28C44,-32 44,-4 20,-4').map(handle),
    p.outline([cup, stem, foot]),
    p.part(stem, p.linear(oldGold, 0), { edge: 1.6 }),
    p.part(foot, p.linear(['#5E86F0', '#2447B8']), { edge: 2.6 }),
    goldPart(cup, 3.2, 15, ['#FFF3B8', '#FFCF5C', '#D9810F']),
    p.fill(star, '#9A5206', 'transform="translate(1,1.6)"'),
    p.fill(star, '#FFFBE4'),
    p.fill('M-13,26L13,26L14,31L-14,31Z', p.gold),
  ].join('');
}

export function starIcon(): string {
  const d = p.star(0, 3, 43, 20, 4);
  return (
    p.outline([d]) + goldPart(d, 4) + p.fill('M-10,-12L0,-30L4,-20L-4,-6L-22,-4Z', '#fff', 'opacity=".65"')
  );
}

export function starOff(): string {
  // These are the numbers of `starIcon`; keep them equal, so that the lit and the unlit star cover
  // the same place.
  const d = p.star(0, 3, 43, 20, 4);
  return p.outline([d]) + p.part(d, p.linear(['#33477A', '#1D2C56'], 70), { edge: 3, light: 0.25 });
}

export function medal(): string {
  const ribbon = 'M-22,-44L-4,-44L8,-6L-10,-2Z';
  const disc = p.circle(0, 14, 26);
  // The ribbons cross above the disc, with the mirrored one on top. The disc reaches up to y = -12
  // and hides their lower ends, so it has to follow them.
  return [
    p.outline([...p.both(ribbon), disc]),
    p.part(ribbon, p.linear(['#6FA0FF', '#1B46C8']), { edge: 2 }),
    p.part(p.mirror(ribbon), p.linear(['#4C82F5', '#102A86']), { edge: 2 }),
    goldPart(disc, 3.4, 60),
    p.fill(p.star(0, 14, 15, 6.6), '#FFFBE0', 'stroke="#A85A06" stroke-width="1.6"'),
  ].join('');
}

export function crown(): string {
  const d = 'M-38,28L-42,-18L-20,2L0,-34L20,2L42,-18L38,28Z';
  const stones: [number, string][] = [
    [-20, '#FF5A6E'],
    [0, '#5AD8FA'],
    [20, '#4ED08A'],
  ];
  // With their stroke the stones reach from y = 4.6 to 17.4. That fits between the notches of the
  // crown at 2 and the band that starts at 18.
  return [
    p.outline([d]),
    goldPart(d, 3.6, 70),
    p.fill('M-38,18H38V28H-38Z', p.linear(['#F0A326', '#A85C08'])),
    ...stones.map(([x, color]) => p.fill(p.circle(x, 11, 5.4), color, 'stroke="#7A3F06" stroke-width="2"')),
  ].join('');
}
