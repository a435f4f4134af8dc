/*
 * Draws the hall's bars, plates, great button and pilot portraits as SVG markup, and lists them as
 * named drawings with a fixed size. The private functions return markup in painting order; start,
 * hall and avatars wrap it in p.drawing together with name, width and height. Some drawings are
 * made to be stacked: the start button and its base, and a head and its frame, share size, offset
 * and geometry, so a change to one must be made in the other.
 */
import type { Drawing } from '../Drawing';
import { pilot } from './places';
import * as p from './paint';

/** The bottom bar, 170 high; its upper edge glows. */
function bar(width: number): string {
  // The strip above the body, where a shadow fades in. With the 170 of the body it gives 196, the
  // height of the drawing.
  const top = 26;
  const body = p.box(0, top, width, 170);
  // Each stop is a colour, a position and an opacity: faint at both ends and full in the middle.
  const edge: p.Stop[] = [
    [p.rim, 0, 0.35],
    ['#8DEBFF', 0.5, 1],
    [p.rim, 1, 0.35],
  ];
  // The shadow runs 10 below the top of the body, which is painted over it, so no seam opens
  // between them. The glowing edge comes last and has its gradient laid across the full width.
  return [
    p.fill(
      p.box(0, 0, width, top + 10),
      p.linear([
        [p.shade, 0, 0],
        [p.shade, 1, 0.55],
      ]),
    ),
    p.fill(
      body,
      p.linear([
        ['#1B3868', 0],
        ['#10224A', 0.35],
        ['#0A1632', 1],
      ]),
    ),
    p.fill(
      p.box(0, top, width, 26),
      p.linear([
        [p.rim, 0, 0.32],
        [p.rim, 1, 0],
      ]),
    ),
    p.fill(p.box(0, top, width, 3), p.linearAt(edge, 0, 0, width, 0)),
  ].join('');
}

/** The tab that stands for the open page, raised above the bar. */
function raisedTab(): string {
  // 24 + 192 / 2 is 120, the middle of the 240 wide drawing. The light and the gold mark below are
  // centred on that number too.
  const [x, width, height] = [24, 192, 212];
  // The lower corners lie at y 232, outside the drawing's height of 212, so the tab has no visible
  // bottom edge and seems to grow out of the bar.
  const d = p.rounded([
    [x + 6, 12, 22],
    [x + width - 6, 12, 22],
    [x + width + 8, height + 20, 2],
    [x - 8, height + 20, 2],
  ]);
  const light = p.radialAt(
    [
      ['#E6FCFF', 0, 0.55],
      ['#58C9F5', 1, 0],
    ],
    120,
    82,
    90,
  );
  // The blurred copy must come first to glow from behind. The light line is clipped to the tab, so
  // only the inner part of its stroke shows, thickest along the top because it is moved down by 2.
  return [
    p.fill(d, p.rim, `opacity=".55" filter="${p.blur(9)}"`),
    p.outline([d], 5, '#060D20'),
    p.fill(
      d,
      p.linear([
        ['#58C9F5', 0],
        ['#2470CF', 0.4],
        ['#163C8C', 1],
      ]),
    ),
    p.inside(
      d,
      p.line(d, '#D8FAFF', 5, 'transform="translate(0,2)" stroke-opacity=".9"') +
        p.fill(p.ellipse(120, 82, 81, 70), light),
    ),
    p.fill(
      p.rounded(
        [
          [76, 9],
          [164, 9],
          [154, 18],
          [86, 18],
        ],
        3,
      ),
      p.gold,
    ),
  ].join('');
}

function startButton(): string {
  const [width, height, lip, radius] = [540, 150, 14, 32];
  // The button is 136 high; the remaining 14 are the lip, which startBase paints.
  const deep = height - lip;
  // The inset of 8 is also taken off the radius, which keeps a rim of even width around the
  // corners.
  const face = p.box(8, 8, width - 16, deep - 16, radius - 8);
  const chevrons = p.times(3, (i) =>
    [-1, 1]
      .map((side) => {
        // side mirrors the marks about the middle. On the right they start at 474, 444 and 414, on
        // the left at 66, 96 and 126, all pointing outwards.
        const x = width / 2 + side * (width * 0.5 - 66 - i * 30);
        const d = p.polygon([
          [x, 0],
          [x + side * 16, 0],
          [x + side * 56, deep / 2],
          [x + side * 16, deep],
          [x, deep],
          [x + side * 40, deep / 2],
        ]);
        // Opacity falls from 0.26 through 0.18 to 0.10 towards the middle. A fourth mark would
        // come out at 0.02, a fifth below zero.
        return p.fill(d, '#fff', `opacity="${0.26 - i * 0.08}"`);
      })
      .join(''),
  );
  // The light fades out at 226.8 from the middle, before the ellipse ends at 248.4, so no edge
  // shows at its sides.
  const shine = p.radialAt(
    [
      ['#fff', 0, 0.6],
      ['#fff', 1, 0],
    ],
    width / 2,
    6,
    width * 0.42,
  );
  return [
    p.fill(p.box(-5, -5, width + 10, deep + 10, radius + 5), p.ink),
    p.fill(p.box(0, 0, width, deep, radius), p.linear(['#FFFBE6', '#FFD978', '#E58F1C'])),
    p.fill(
      face,
      p.linear([
        ['#FFDF86', 0],
        ['#FFC341', 0.45],
        ['#F7941E', 1],
      ]),
    ),
    p.inside(
      face,
      chevrons.join('') +
        p.fill(p.ellipse(width / 2, 6, width * 0.46, deep * 0.4), shine) +
        p.line(face, '#C4700F', 5, 'stroke-opacity=".55" transform="translate(0,-2)"'),
    ),
    p.line(face, '#FFF3C4', 2),
  ].join('');
}

function startBase(): string {
  // The same four numbers as in startButton; they have to stay equal for the two pictures to fit.
  const [width, height, lip, radius] = [540, 150, 14, 32];
  // The base covers y 14 to 150 and the button 0 to 136, so 14 units of brown remain visible below
  // it. The lighter brown stops 4 earlier and leaves a dark lower edge.
  return [
    p.shadow(p.box(0, 0, width, height, radius), 0.55, 9, 8),
    p.fill(p.box(-5, lip, width + 10, height - lip + 5, radius + 5), p.ink),
    p.fill(p.box(0, lip, width, height - lip, radius), '#8A4206'),
    p.fill(p.box(0, lip, width, height - lip - 4, radius), '#B8650E'),
  ].join('');
}

/** One of the golden arrowheads beside the start button. */
function chevron(): string {
  // Tip and notch are both 13 apart, like the ends of the arms, so the thickness stays even.
  const d = p.rounded(
    [
      [8, 8],
      [21, 8],
      [43, 59],
      [21, 110],
      [8, 110],
      [30, 59],
    ],
    2.5,
  );
  return p.outline([d], 7) + p.fill(d, p.linear(['#FFF0B0', '#FFC64B', '#D9810F']));
}

/** Where two doors meet: dark steel with stripes of gold. */
function hazardStripe(width: number): string {
  const band = p.box(0, 8, width, 34);
  // For 960 this makes 18 stripes, each 30 wide with a gap of 30. As they lean 34 to the left, 16
  // would leave the right end bare, and the last one fills the lower corner from x 952. Clipping
  // to the band trims the excess.
  const stripes = p.times(width / 60 + 2, (i) =>
    p.polygon([
      [i * 60 - 34, 8],
      [i * 60 - 4, 8],
      [i * 60 - 38, 42],
      [i * 60 - 68, 42],
    ]),
  );
  return [
    p.fill(p.box(0, 0, width, 50), p.linear(['#2C4478', '#0B1530'])),
    p.fill(band, '#0A1226'),
    p.inside(band, p.fill(stripes.join(''), p.linear(['#FFD978', '#E8961F']))),
    p.fill(p.box(0, 0, width, 2), p.rim, 'opacity=".8"'),
  ].join('');
}

/** A square frame of gold, 108 wide, with the sky behind a pilot's head. */
function avatarGround(): string {
  const d = p.box(5, 5, 98, 98, 15);
  const shine = p.polygon([
    [0, 108],
    [86, 0],
    [108, 0],
    [108, 11],
    [22, 108],
  ]);
  return (
    p.fill(d, p.linear(['#69C9FF', '#2867D8', '#14307A'], 70)) +
    p.inside(d, p.fill(shine, '#fff', 'opacity=".14"'))
  );
}

function head(color: string, shoulders: [string, string]): string {
  // The same box as the ground and the opening of the frame. The shoulders reach down to y 108 and
  // would show below the frame without this clip.
  const clip = p.box(5, 5, 98, 98, 15);
  const chest = 'M13,108C15,84 93,84 95,108Z';
  return (
    avatarGround() + p.inside(clip, p.fill(chest, p.linear(shoulders)) + p.at(54, 54, pilot(color), 0.83))
  );
}

function avatarFrame(colors: string[]): string {
  const [outer, inner] = [p.box(0, 0, 108, 108, 20), p.box(5, 5, 98, 98, 15)];
  // Both boxes form one path, and the even-odd rule leaves the inner one open. That gives a ring 5
  // wide through which the head stays visible.
  const ring = `${outer}${inner}`;
  return (
    p.line(p.box(-1.5, -1.5, 111, 111, 21), '#060D20', 3) +
    p.fill(ring, p.linear(colors, 60), 'fill-rule="evenodd"') +
    p.line(inner, '#060D20', 1.6, 'opacity=".5"') +
    p.line(p.box(1.4, 1.4, 105.2, 105.2, 19), '#fff', 1.4, 'opacity=".5"')
  );
}

/** The plate behind the player's name, 340 by 92. */
function namePlate(): string {
  // The right side slants from 332 at the top to 308 at the bottom. The drawing is 350 by 116,
  // which leaves room for the shadow.
  const d = p.rounded([
    [8, 4, 8],
    [332, 4, 8],
    [308, 96, 12],
    [8, 96, 8],
  ]);
  return (
    p.shadow(d, 0.45, 5, 6) +
    p.fill(d, p.linear(['#1C3868', '#10214A']), 'opacity=".94"') +
    p.line(d, p.linear(['#7DE3FF', '#2478B8']), 2.2)
  );
}

/**
 * The pilot's colour, then the light and dark of the shoulders. The position decides the name, the
 * first being icon_head_1, so new entries belong at the end.
 */
const avatarColors: [string, [string, string]][] = [
  ['#2C6BFF', ['#FFC64B', '#B36A0C']],
  ['#9A5CF0', ['#4FA8FF', '#1B46C8']],
  ['#E5473F', ['#C3D0EA', '#5F7199']],
  ['#1FA868', ['#FFB27A', '#B8321F']],
];

/** The great golden button: the login has one too. */
export const start = (): Drawing[] => [
  p.drawing('kit/start', 600, 210, () => p.at(30, 24, startButton())),
  // Runs over the face now and then.
  p.drawing(
    'kit/shine',
    110,
    118,
    () =>
      p.fill(
        'M50,0H104L60,118H6Z',
        p.linear(
          [
            ['#fff', 0, 0],
            ['#fff', 0.5, 0.42],
            ['#fff', 1, 0],
          ],
          0,
        ),
      ),
    { density: 0.5 },
  ),
  p.drawing('kit/start_base', 600, 210, () => p.at(30, 24, startBase())),
];

/** Bars and plates of the hall. */
export const hall = (): Drawing[] => [
  p.drawing('hall/bar', 960, 196, () => bar(960)),
  p.drawing('hall/tab', 240, 212, raisedTab),
  p.drawing('hall/chevron', 52, 118, chevron),
  p.drawing('hall/hazard', 960, 50, () => hazardStripe(960)),
  p.drawing('hall/name', 350, 116, namePlate),
  p.drawing(
    'hall/top',
    960,
    220,
    () =>
      p.fill(
        p.box(0, 0, 960, 220),
        p.linear([
          ['#061026', 0, 0.85],
          ['#061026', 0.5, 0.5],
          ['#061026', 1, 0],
        ]),
      ),
    { density: 0.25 },
  ),
];

/** Pilots' heads and the frames round them. Their names come from the tables. */
export const avatars = (): Drawing[] => [
  ...avatarColors.map(([color, shoulders], i) =>
    p.drawing(`icon_head_${i + 1}`, 120, 120, () => p.at(6, 6, head(color, shoulders))),
  ),
  ...[
    ['#FFF0B0', '#FFC64B', '#B36A0C'],
    ['#E9FDFF', '#5AD8FA', '#1465B8'],
    ['#F0DCFF', '#B57BFF', '#5A22B0'],
  ].map((colors, i) =>
    p.drawing(`icon_head_frame_${i + 1}`, 120, 120, () => p.at(6, 6, avatarFrame(colors))),
  ),
];
