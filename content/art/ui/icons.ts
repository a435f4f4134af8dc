/*
 * Draws the pictures of things as SVG markup and gathers them, with those from other modules, in
 * one table of functions that take no arguments. Nearly all follow one pattern: the outline of all
 * the parts goes down first, then the parts from back to front, then details. Shapes keep to the
 * origin as their centre, so callers can place, scale and turn them without knowing their size.
 * Some shapes are drawn as one half and mirrored, and some are drawn upright and turned at the
 * end.
 */
import { armour, gun, guns, missile, puzzlePiece, skill } from './arms';
import { lettering } from './lettering';
import { blue, goldMetal, goldPart, steel, turned } from './metals';
import {
  crown,
  diamond,
  gift,
  gold,
  key,
  medal,
  smallChest,
  starIcon,
  starOff,
  ticket,
  trophy,
} from './money';
import * as p from './paint';
import { bag, friends, hangar, home, pilot, planeSilhouette, shop } from './places';
import { escort } from './planes';

function mail(): string {
  const d = p.box(-40, -27, 80, 56, 8);
  const seal = p.circle(0, 7, 11.5);
  // The flap and the lower fold run past the envelope's sides, and clipping cuts off their outer
  // strokes. The dark copy of the flap is its shadow on the fold, and the seal comes last to cover
  // the tip.
  return [
    p.outline([d]),
    p.part(d, p.linear(['#F8FBFF', '#C9D7F0', '#8FA4CE'], 80), { edge: 3 }),
    p.inside(
      d,
      p.fill(
        'M-42,32L-8,2L8,2L42,32Z',
        p.linear(['#DCE7FA', '#A9BBE0']),
        'stroke="#6F83B3" stroke-width="2"',
      ) +
        p.fill('M-44,-30L0,12L44,-30Z', '#223667', 'opacity=".35" transform="translate(0,4)"') +
        p.fill('M-44,-31L0,9L44,-31Z', p.linear(['#FFFFFF', '#D5E1F7']), 'stroke="#6F83B3" stroke-width="2"'),
    ),
    p.fill(seal, p.linear(goldMetal, 60), 'stroke="#6B3500" stroke-width="2.2"'),
    p.fill(p.star(0, 7.4, 7, 3.1), '#8A4A06'),
  ].join('');
}

function openMail(): string {
  const d = 'M-40,-8L0,-38L40,-8L40,29C40,33 37,36 33,36L-33,36C-37,36 -40,33 -40,29Z';
  const letter = p.box(-28, -24, 56, 44, 4);
  // The letter has to be painted between the back of the envelope and the front pocket. The
  // pocket's V dips to y 20 in the middle, so the letter seems to stick out from inside.
  return [
    p.outline([d, letter]),
    p.fill(d, p.linear(['#8FA4CE', '#5F7199'])),
    p.part(letter, p.linear(['#FFFFFF', '#D5E1F7']), { edge: 2 }),
    p.line('M-18,-12L18,-12M-18,-2L10,-2', '#8FA4CE', 4, p.roundEnds),
    p.inside(
      d,
      p.fill(
        'M-42,-8L0,20L42,-8V40H-42Z',
        p.linear(['#F8FBFF', '#B9C9E8']),
        'stroke="#6F83B3" stroke-width="2"',
      ),
    ),
  ].join('');
}

function gear(): string {
  const teeth = p.times(8, (i) => {
    // Angle 0 points straight up and grows clockwise, since y runs downwards: radius 41 at angle 0
    // gives (0, -41).
    const point = (r: number, offset: number) => {
      const angle = (i * Math.PI) / 4 + offset;
      return [r * Math.sin(angle), -r * Math.cos(angle)];
    };
    // The offsets must rise from left to right, or the outline would cross itself. A tooth takes
    // 0.54 of the 0.785 radians per step at its root and narrows to 0.38 at its tip.
    return [point(30, -0.27), point(41, -0.19), point(41, 0.19), point(30, 0.27)];
  });
  const wheel = p.polygon(teeth.flat());
  return [
    p.outline([wheel]),
    p.part(wheel, p.linear(steel, 60), { edge: 3.4 }),
    p.fill(p.circle(0, 0, 21), p.linear(['#5F7199', '#A9B9DA'], 60)),
    p.fill(p.circle(0, 0, 12), '#0F1C40', 'stroke="#E8F0FF" stroke-width="3"'),
  ].join('');
}

function lock(): string {
  const body = p.box(-28, -6, 56, 42, 9);
  const bow = 'M-17,-6L-17,-19C-17,-42 17,-42 17,-19L17,-6';
  // The grey of the bow goes on after the outline of the body, so that no dark line cuts the bow
  // off where it enters. Widths 17 and 10 leave 3.5 of ink on either side.
  return [
    p.line(bow, p.ink, 17),
    p.outline([body]),
    p.line(bow, '#8FA0C6', 10),
    p.line(bow, '#EAF1FF', 3.4, 'transform="translate(-1.8,-1.4)"'),
    goldPart(body, 3.4),
    p.fill('M0,7C5,7 7,11 6,15L3.6,18L5,27L-5,27L-3.6,18L-6,15C-7,11 -5,7 0,7Z', '#5A2E04'),
  ].join('');
}

function power(): string {
  const d = 'M12,-43L-28,6L-6,6L-14,43L28,-9L5,-9Z';
  return (
    p.outline([d]) +
    p.part(d, p.linear(['#FFF6C4', '#FFC64B', '#EB7A16'], 70), { edge: 3.4, dark: '#8A3500' })
  );
}

/** A blue battery with a bolt: what a flight costs. */
function energy(): string {
  const body = p.box(-26, -34, 52, 72, 12);
  // The cap reaches down to y -29, 5 below the top of the body, which is painted over it and hides
  // the joint.
  const cap = p.box(-11, -43, 22, 14, 4);
  const bolt = 'M8,-22L-16,6L-3,6L-8,28L16,-2L2,-2Z';
  // The bolt appears twice: a blurred white copy as its glow, then the sharp one on top.
  return [
    p.outline([body, cap]),
    p.part(cap, p.linear(steel, 0), { edge: 2 }),
    p.part(body, p.linear(['#9CF3FF', '#2FB4F0', '#0F62B8'], 60), { edge: 3.6 }),
    p.fill(bolt, '#fff', `opacity=".8" filter="${p.blur(3)}"`),
    p.fill(
      bolt,
      p.linear(['#FFFFFF', '#FFF0A8', '#FFC64B']),
      'stroke="#0B3A78" stroke-width="2" stroke-linejoin="round"',
    ),
  ].join('');
}

function clock(): string {
  const d = p.circle(0, 0, 38);
  // One bent line through (0, 2) makes both hands, so their joint needs no extra shape.
  return [
    p.outline([d]),
    p.part(d, p.linear(steel, 60), { edge: 3.6 }),
    p.fill(p.circle(0, 0, 27), '#F4F9FF', 'stroke="#3C4D7C" stroke-width="2"'),
    p.line('M0,-18L0,2L13,9', '#1B2E66', 6, p.roundEnds),
  ].join('');
}

function calendar(): string {
  const page = p.box(-36, -28, 72, 66, 9);
  // With a width of 9 the rings are centred at -17.5 and 17.5, even about the middle.
  const rings = [-22, 13].map((x) => p.box(x, -40, 9, 20, 4));
  // The blue header repeats the page's upper corners by hand and so needs no clip; change it along
  // with the page. The tick is painted twice, the dark one 1 lower as its shadow.
  return [
    p.outline([page, ...rings]),
    p.part(page, p.linear(['#FBFDFF', '#CFDCF3', '#9DB0D8'], 80), { edge: 3 }),
    p.fill('M-36,-19C-36,-25 -33,-28 -27,-28L27,-28C33,-28 36,-25 36,-19L36,-8L-36,-8Z', p.linear(blue)),
    ...rings.map((d) => p.fill(d, p.linear(['#FFE9A0', '#C9780F'], 0), `stroke="${p.ink}" stroke-width="2"`)),
    p.line('M-16,13L-4,25L18,1', '#0C6B46', 12, p.roundEnds),
    p.line('M-16,12L-4,24L18,0', '#4ED08A', 8, p.roundEnds),
  ].join('');
}

function missions(): string {
  const board = p.box(-32, -34, 64, 74, 8);
  const clip = p.box(-16, -42, 32, 16, 5);
  // Two rows are ticked in green and the last one in grey. The tick hangs on the middle of its
  // row: for y -10 it runs through (-17, -10), (-13, -6) and (-7, -14).
  const items = [-10, 6, 22].map(
    (y, i) =>
      p.fill(p.box(-3, y - 3, 21, 6, 3), '#7489B8') +
      p.line(`M-17,${y}L-13,${y + 4}L-7,${y - 4}`, i < 2 ? '#1FA868' : '#9FB0D0', 4, p.roundEnds),
  );
  return [
    p.outline([board, clip]),
    p.part(board, p.linear(['#5E86F0', '#2B55CC', '#173589'], 80), { edge: 3 }),
    p.fill(p.box(-23, -23, 46, 55, 4), p.linear(['#FFFFFF', '#CBD8F0'], 80)),
    goldPart(clip, 2.6, 90),
    ...items,
  ].join('');
}

function podium(): string {
  // Each step holds its shape, its colours, its number, where that number stands and the number's
  // colour. First place comes last in the list because its step overlaps both neighbours by 1 and
  // has to cover the seams.
  const steps: [string, string[], string, number, number, string][] = [
    [p.box(-41, 4, 28, 32, 3), ['#DCE6F8', '#8FA0C8'], '2', -27, 28, '#3E5080'],
    [p.box(13, 12, 28, 24, 3), ['#F0B183', '#A8592A'], '3', 27, 32, '#5E2A0C'],
    [p.box(-14, -12, 28, 48, 3), goldMetal, '1', 0, 15, '#7A3F06'],
  ];
  const star = p.star(0, -27, 17, 7.4);
  // The star gets its own outline after the steps, so that its ink shows against the top one.
  return [
    p.outline(steps.map(([d]) => d)),
    ...steps.map(
      ([d, colors, number, x, y, color]) =>
        p.part(d, p.linear(colors), { edge: 2.6 }) + p.fill(lettering(number, x, y, 21, 'numbers'), color),
    ),
    p.outline([star]),
    p.fill(star, p.linear(['#FFFBE0', '#FFC64B'])),
  ].join('');
}

function server(): string {
  const d = p.circle(0, 0, 38);
  // The lines run out to 40 while the globe's radius is 38, so they have to be clipped to the
  // disc.
  const lines = 'M-40,0L40,0M0,-40L0,40M-34,-20C-14,-13 14,-13 34,-20M-34,20C-14,13 14,13 34,20';
  return (
    p.outline([d]) +
    p.part(d, p.linear(['#B9F3FF', '#38A8EE', '#1550B0'], 60), { edge: 3.4 }) +
    p.inside(d, p.line(lines + p.ellipse(0, 0, 18, 38), '#EFFFFF', 3.4, 'opacity=".85"'))
  );
}

function video(): string {
  const d = p.box(-38, -28, 76, 54, 10);
  return (
    p.outline([d]) +
    p.part(d, p.linear(['#C998FF', '#8A48E6', '#5222A4'], 80), { edge: 3.4 }) +
    p.fill(
      p.rounded(
        [
          [-10, -16],
          [16, -1],
          [-10, 14],
        ],
        4,
      ),
      '#fff',
    )
  );
}

function skull(): string {
  const d =
    'M-34,-8C-34,-32 -18,-42 0,-42C18,-42 34,-32 34,-8C34,6 28,12 22,16L20,30L-20,30L-22,16C-28,12 -34,6 -34,-8Z';
  // Only the left eye is given; p.both adds its mirror image, and the red pupils are made the same
  // way.
  const eye = p.rounded(
    [
      [-25, -12],
      [-6, -3],
      [-9, 11],
      [-23, 7],
    ],
    4,
  );
  return [
    p.outline([d], 7),
    p.part(d, p.linear(['#FFFFFF', '#E5D9E6', '#A68AA8'], 70), { edge: 3 }),
    ...p.both(eye).map((shape) => p.fill(shape, '#3A0A20')),
    ...p.both('M-19,-1L-11,3L-13,7L-18,5Z').map((shape) => p.fill(shape, '#FF4A6A')),
    p.fill('M0,8L5,17L-5,17Z', '#3A0A20'),
    p.line('M-11,21L-11,30M-4,21L-4,30M4,21L4,30M11,21L11,30', '#3A0A20', 3),
  ].join('');
}

function infinity(): string {
  // A closed loop that is stroked, not filled: ink at 21 under colour at 13 leaves a rim of 4, and
  // a thin light line goes on top.
  const d = 'M-22,-17C-46,-17 -46,17 -22,17C-8,17 8,-17 22,-17C46,-17 46,17 22,17C8,17 -8,-17 -22,-17Z';
  return (
    p.line(d, p.ink, 21) +
    p.line(d, p.linear(['#E9FDFF', '#5AD8FA', '#9A5CF0'], 0), 13) +
    p.line(d, '#fff', 3, 'opacity=".7" transform="translate(-1,-3)"')
  );
}

function heart(): string {
  const d = 'M0,36C-14,26 -40,8 -40,-14C-40,-38 -10,-40 0,-20C10,-40 40,-38 40,-14C40,8 14,26 0,36Z';
  return p.outline([d]) + p.part(d, p.linear(['#B8FFD8', '#3BC983', '#0F7A52'], 60), { edge: 4 });
}

function attack(): string {
  // Only the right half of the bullet, from the tip to the base; p.symmetric completes it.
  const bullet = p.symmetric('M0,-42C7,-34 9,-26 9,-18L9,20L0,20');
  const rim = p.box(-11, 18, 22, 12, 3);
  // Each bullet brings its own outline, which keeps the three apart where they overlap.
  const one = (x: number, y: number, scale: number) =>
    p.at(
      x,
      y,
      p.outline([bullet, rim], 7) +
        goldPart(bullet, 2.4, 0, ['#FFE9A0', '#FFC64B', '#B8690C']) +
        p.part(rim, p.linear(['#F2A65A', '#8A4410'], 0), { edge: 2 }),
      scale,
    );
  // The middle bullet is the largest and comes last, so it stands in front. The whole group is
  // then tilted.
  return turned(14, one(-20, 8, 0.85) + one(20, 8, 0.85) + one(0, 0, 1.1));
}

function wrench(): string {
  const d =
    'M-8,38L-8,2C-24,-4 -28,-22 -18,-36L-10,-22L0,-16L10,-22L18,-36C28,-22 24,-4 8,2L8,38C4,43 -4,43 -8,38Z';
  // The wrench is drawn upright, which keeps its two sides easy to match, and only then turned by
  // 40 degrees.
  return turned(40, p.outline([d]) + p.part(d, p.linear(steel, 20), { edge: 3.2 }));
}

function speaker(on: boolean): string {
  const d = p.rounded(
    [
      [-36, -13],
      [-20, -13],
      [2, -31],
      [2, 31],
      [-20, 13],
      [-36, 13],
    ],
    5,
  );
  // Two sound waves when on, a cross when off. Both are open lines, so the strokes below serve
  // either one.
  const waves = on ? 'M15,-13C22,-6 22,6 15,13M25,-24C38,-12 38,12 25,24' : 'M16,-11L36,11M36,-11L16,11';
  const [light, low] = on ? ['#D8FBFF', '#38C6F4'] : ['#FFB0B8', '#E0405A'];
  // The ink of the waves lies behind the horn, so it cannot darken it. Widths 16 and 8 leave a rim
  // of 4.
  return [
    p.outline([d]),
    p.line(waves, p.ink, 16, p.roundEnds),
    p.part(d, p.linear(steel, 60), { edge: 3 }),
    p.line(waves, low, 8, p.roundEnds),
    p.line(waves, light, 4, `transform="translate(-.6,-.8)" ${p.roundEnds}`),
  ].join('');
}

function music(): string {
  const heads = [p.ellipse(-20, 24, 14, 11), p.ellipse(20, 16, 14, 11)];
  // Both stems and the beam are one closed shape that reaches into the heads.
  const stems = 'M-10,24L-10,-24L30,-32L30,16L22,16L22,-14L-2,-9L-2,24Z';
  const paint = p.linear(['#D9B6FF', '#9A5CF0', '#5A22B0'], 60);
  // All three shapes share one outline and one paint, so they read as a single note; the stems
  // come last and cover the upper parts of the heads.
  return p.outline([...heads, stems]) + [...heads, stems].map((d) => p.part(d, paint, { edge: 3 })).join('');
}

function phone(): string {
  const d = p.box(-24, -40, 48, 80, 9);
  return [
    p.outline([d]),
    p.part(d, p.linear(steel, 60), { edge: 3 }),
    p.fill(p.box(-18, -30, 36, 54, 3), p.linear(['#7FE3FF', '#2E8FE0', '#1550B0'], 60)),
    p.line('M-12,-8L4,-26M-2,2L14,-18', '#FFFFFF', 4, 'opacity=".5"'),
    p.fill(p.circle(0, 31.5, 4), '#17305F'),
  ].join('');
}

function bin(): string {
  const body = p.rounded(
    [
      [-27, -16],
      [27, -16],
      [22, 38],
      [-22, 38],
    ],
    7,
  );
  const lid = p.box(-34, -28, 68, 13, 5);
  const handle = p.box(-12, -38, 24, 12, 4);
  // The handle goes down before the lid, which covers its lowest 2 units. The lid also laps over
  // the top of the body by 1. The outer grooves lean inwards like the sides.
  return [
    p.outline([body, lid, handle]),
    p.part(handle, p.linear(['#8E9CC0', '#56648C']), { edge: 2 }),
    p.part(body, p.linear(steel, 20), { edge: 3 }),
    p.part(lid, p.linear(['#FFA08F', '#E5473F', '#8F1730']), { edge: 2.8 }),
    p.line('M-12,-4L-10,26M0,-4L0,26M12,-4L10,26', '#3C4D7C', 5, `opacity=".75" ${p.roundEnds}`),
  ].join('');
}

function like(): string {
  const hand =
    'M-14,-2L2,-36C12,-38 17,-30 14,-20L11,-10L32,-10C40,-10 42,-2 38,2C42,6 41,13 36,15C38,20 35,26 30,27C30,33 26,36 20,36L-2,36C-8,36 -12,34 -14,32Z';
  const cuff = p.box(-38, -6, 22, 44, 6);
  // Cuff and hand stand 2 apart, at x -16 and -14. The shared outline beneath them fills this gap
  // and becomes the dark seam.
  return (
    p.outline([hand, cuff]) +
    p.part(cuff, p.linear(blue), { edge: 2.6 }) +
    p.part(hand, p.linear(['#FFF3B8', '#FFC64B', '#E08A12'], 60), { edge: 3.4, dark: '#7A3500' })
  );
}

function warning(): string {
  const d = p.rounded(
    [
      [0, -42],
      [44, 34],
      [-44, 34],
    ],
    10,
  );
  return [
    p.outline([d]),
    goldPart(d, 3.6, 80),
    p.fill(
      p.rounded(
        [
          [-7, -18],
          [7, -18],
          [4, 12],
          [-4, 12],
        ],
        4,
      ),
      '#3A1B00',
    ),
    p.fill(p.circle(0, 22, 5.6), '#3A1B00'),
  ].join('');
}

/** No way to the server. */
function offline(): string {
  const arcs = 'M-36,-8C-18,-26 18,-26 36,-8M-22,8C-10,-4 10,-4 22,8';
  // The slash comes last with its own ink. Widths 17 and 9 leave a dark margin of 4 that cuts
  // visibly through the arcs.
  return [
    p.line(arcs, p.ink, 18, p.roundEnds),
    p.outline([p.circle(0, 26, 8)]),
    p.line(arcs, '#8FA0C6', 10, p.roundEnds),
    p.fill(p.circle(0, 26, 8), '#C3D0EA'),
    p.line('M-26,-34L28,34', p.ink, 17, p.roundEnds),
    p.line('M-26,-34L28,34', '#FF5A6E', 9, p.roundEnds),
  ].join('');
}

/** The guide's pointing hand, its finger tip at the top left. */
function finger(): string {
  const d =
    'M-30,-40C-24,-46 -16,-44 -12,-36L4,-6C8,-14 16,-14 20,-8C26,-14 34,-10 35,-4C42,-6 46,0 45,8L42,26C40,38 30,46 16,46L4,46C-6,46 -12,42 -16,34L-32,10C-36,2 -26,-4 -20,2L-14,8L-32,-28C-34,-32 -34,-37 -30,-40Z';
  // The three short lines start at the upper edges of the bent fingers and mark the folds between
  // them.
  return (
    p.outline([d], 7) +
    p.part(d, p.linear(['#FFFFFF', '#E3ECFB', '#A9BADC'], 60), { edge: 3.4 }) +
    p.line('M4,-6L10,10M20,-8L24,8M35,-4L36,8', '#6F83B3', 3, `opacity=".8" ${p.roundEnds}`)
  );
}

function flag(): string {
  const pole = p.box(-30, -42, 8, 84, 4);
  const cloth = 'M-22,-38C-8,-46 8,-28 34,-36L34,4C8,12 -8,-6 -22,2Z';
  // The cloth begins at x -22, exactly where the pole ends, so moving one means moving the other.
  return (
    p.outline([pole, cloth]) +
    p.part(pole, p.linear(steel, 0), { edge: 2 }) +
    p.part(cloth, p.linear(['#FFA08F', '#E5473F', '#8F1730'], 30), { edge: 3 })
  );
}

function book(): string {
  // The left page; its right edge at x 0 is the spine, about which it is mirrored.
  const page = 'M0,-24C-12,-34 -30,-34 -42,-28L-42,28C-30,22 -12,22 0,32Z';
  const cover = 'M-46,-24L46,-24L46,36L-46,36Z';
  // The right page is painted on its own instead of through p.both because it needs another
  // gradient. Both pages are darkest at the spine, which for the left one is the end of the
  // gradient and for the right one the start.
  return [
    p.outline([cover, ...p.both(page)]),
    p.part(cover, p.linear(['#4B7DF2', '#1F48B8']), { edge: 2.6 }),
    p.part(page, p.linear(['#FFFFFF', '#C9D7F0'], 0), { edge: 2.4 }),
    p.part(p.mirror(page), p.linear(['#B9C9E8', '#F4F8FF'], 0), { edge: 2.4 }),
    ...p
      .both('M-32,-14C-24,-17 -16,-16 -9,-12M-32,0C-24,-3 -16,-2 -9,2')
      .map((d) => p.line(d, '#8FA4CE', 4, p.roundEnds)),
  ].join('');
}

/** A plane as a sign. */
const planeSign = (scale: number) =>
  p.at(
    -2,
    8,
    p.fill(planeSilhouette, '#0A1230', 'opacity=".4" transform="translate(10,14)"') +
      p.fill(planeSilhouette, '#fff'),
    scale,
  );

/** Pictures of things, 96 by 96 around the origin. */
export const icons: Record<string, () => string> = {
  gold,
  diamond,
  // Wrapped so that the table holds the plain form; the same function also takes colours and a
  // sign, as for item 9 of the goods.
  ticket: () => ticket(),
  key,
  chest: () => smallChest(),
  gun: () => gun(guns[0]),
  armour: () => armour(),
  // The escort is scaled to 0.8 and lowered by 2 to sit within the frame.
  wingman: () => p.at(0, 2, escort(), 0.8),
  missile: () => missile({ color: '#E5473F' }),
  skill: () => skill(),
  // The plane's outline is drawn far larger than an icon, so it is scaled down to 0.155 for the
  // piece.
  piece: () => puzzlePiece('#4FA8FF', planeSign(0.155)),
  mail,
  mail_open: openMail,
  gift,
  trophy,
  gear,
  lock,
  power,
  energy,
  star: starIcon,
  star_off: starOff,
  clock,
  calendar,
  missions,
  podium,
  server,
  video,
  skull,
  infinity,
  heart,
  attack,
  wrench,
  medal,
  shop,
  hangar,
  home,
  bag,
  friends,
  pilot: () => pilot(),
  // sound and sound_off come from one function, which keeps the horn identical when a switch swaps
  // the two.
  sound: () => speaker(true),
  sound_off: () => speaker(false),
  music,
  bin,
  like,
  crown,
  warning,
  offline,
  phone,
  finger,
  flag,
  book,
};
