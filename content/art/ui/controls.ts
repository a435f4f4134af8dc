/*
 * Draws the buttons, tabs, toggles, knobs, bars and badges of the interface. The helpers return
 * markup in their own coordinates, and the list at the end gives each picture its name, its size,
 * its offset and, where it stretches, its insets. Sizes in that list repeat numbers from the
 * helpers, so the two must be changed together. Buttons come as a face and a base of equal size,
 * made to be laid one over the other.
 */
import type { Drawing } from '../Drawing';
import { margin, well } from './frames';
import { icons } from './icons';
import * as p from './paint';

/**
 * Colours of one button: three for the face from top to bottom, and a dark one for the body below
 * it.
 */
interface Paint {
  face: [string, string, string];
  lip: string;
  /** The light line along the upper edge. */
  light: string;
}

/**
 * The keys become part of the picture names, so adding a colour here adds two pictures to every
 * kind of button, and renaming one renames its pictures.
 */
const paints: Record<string, Paint> = {
  gold: { face: ['#FFEFAE', '#FFC64B', '#F59A22'], lip: '#9A4E08', light: '#FFFBE6' },
  cyan: { face: ['#B4F3FF', '#42C8F2', '#1787CF'], lip: '#0A4478', light: '#F2FEFF' },
  red: { face: ['#F58A93', '#CF4657', '#9C2A40'], lip: '#56111F', light: '#FFD9DC' },
  off: { face: ['#5B6C92', '#43547C', '#344366'], lip: '#1D2846', light: '#8D9DC0' },
};

/**
 * Measures shared by a button's face and base; both must get the same ones to fit together.
 */
interface Face {
  width: number;
  /**
   * Height of the whole button with its lip; the face itself is shorter by the lip.
   */
  height: number;
  radius: number;
  /** How far the body shows below the face. */
  lip: number;
  /**
   * Slanted light stripes on the face; they're drawn unless this is false.
   */
  bars?: boolean;
}

/** The part that sinks when the button is pressed. */
function face(paint: Paint, { width, height, radius, lip, bars = true }: Face): string {
  // The face leaves the lip free at the bottom: a height of 90 with a lip of 9 gives a face of 81.
  const deep = height - lip;
  const body = p.box(0, 0, width, deep, radius);
  const lean = deep * 0.32;
  // Here x is the left end of the bar's foot; its top lies further right by the lean.
  const bar = (x: number, wide: number) =>
    p.polygon([
      [x + lean, 0],
      [x + lean + wide, 0],
      [x + wide, deep],
      [x, deep],
    ]);
  // Both ends keep the same small gap. With width 160, radius 18 and a face of 81, near is 3.6 and
  // far about 130.5; adding the lean of 25.9 puts the top right corner of the last bar at 156.4,
  // again 3.6 from the edge.
  const [near, far] = [radius * 0.2, width - radius * 0.2 - lean];
  // A thick and a thin bar at each end. The right pair is placed by its right edge, which is why
  // the width of the thick bar is taken off first. The middle stays free of bars, so stretching it
  // doesn't distort them.
  const swept = [
    bar(near, deep * 0.13),
    bar(near + deep * 0.24, deep * 0.06),
    bar(far - deep * 0.13, deep * 0.13),
    bar(far - deep * 0.3, deep * 0.06),
  ].join('');
  const [top, middle, bottom] = paint.face;
  // Compared by identity, so a copy of the grey paint would get the brighter stripes of a live
  // button.
  const off = paint === paints.off;
  return (
    p.fill(p.box(-3, -3, width + 6, deep + 6, radius + 3), p.ink) +
    p.fill(
      body,
      p.linear([
        [top, 0],
        [middle, 0.42],
        [bottom, 1],
      ]),
    ) +
    p.inside(
      body,
      (bars ? p.fill(swept, '#fff', `opacity="${off ? 0.06 : 0.2}"`) : '') +
        p.fill(
          p.box(5, 4, width - 10, deep * 0.42, radius - 5),
          p.linear([
            ['#fff', 0, 0.3],
            ['#fff', 1, 0.03],
          ]),
        ) +
        p.line(body, paint.light, 4, 'stroke-opacity=".9" transform="translate(0,2.2)"') +
        p.line(body, paint.lip, 5, 'stroke-opacity=".38" transform="translate(0,-2.6)"'),
    )
  );
}

/** What stays when the face sinks: the lip, the dark line and the shadow. */
function base(paint: Paint, { width, height, radius, lip }: Face): string {
  // As large as the face but lower by the lip. With 90 and 9 the face covers 0 to 81 and this
  // covers 9 to 90, so 9 units show; a face moved down by the full lip covers it exactly.
  const body = p.box(0, lip, width, height - lip, radius);
  return (
    p.shadow(p.box(0, 0, width, height, radius), 0.5, 7, 6) +
    p.fill(p.box(-3, lip - 3, width + 6, height - lip + 6, radius + 3), p.ink) +
    p.fill(body, paint.lip) +
    p.inside(
      body,
      p.line(body, '#fff', 2, 'stroke-opacity=".22" transform="translate(0,-1.6)"') +
        p.line(body, '#000', 3, 'stroke-opacity=".25" transform="translate(0,-.5)"'),
    )
  );
}

/** Two pictures a colour: "<name>_<colour>" is the face, and "..._base" lies below it. */
function buttons(name: string, size: Face, inset: number): Drawing[] {
  // Face and base get the same size and margin, so they line up without any offset. A button of
  // 160 by 90 makes a picture of 208 by 138.
  const [w, h] = [size.width + 2 * margin, size.height + 2 * margin];
  // Insets count from the edge of the picture, so the transparent margin is added to the one
  // given.
  const edge = inset + margin;
  // Other heights stretch what lies between the rounded corners.
  const end = size.radius + margin + 4;
  // Order is left, top, right, bottom. The bottom one also holds the lip, which must not stretch:
  // a button of 160 by 90 gets 88, 46, 88 and 55. An inset of 0 passes no insets at all, as for
  // the square button.
  const more: Partial<Drawing> = inset ? { insets: [edge, end, edge, end + size.lip] } : {};
  return Object.entries(paints).flatMap(([color, paint]) => [
    p.drawing(`${name}_${color}`, w, h, () => p.at(margin, margin, face(paint, size)), more),
    p.drawing(`${name}_${color}_base`, w, h, () => p.at(margin, margin, base(paint, size)), more),
  ]);
}

/** A swept tab; the chosen one is lit and stands on a gold line. */
function tab(chosen: boolean): string {
  // The list adds 24 on each side, which gives its 188 by 136 and leaves room for the glow of the
  // chosen tab.
  const [width, height] = [140, 88];
  // The upper edge is moved right by this much against the lower one, so both sides slant the same
  // way.
  const lean = height * 0.28;
  const body = p.rounded(
    [
      [lean, 0],
      [width, 0],
      [width - lean, height],
      [0, height],
    ],
    13,
  );
  const look = chosen ? ['#7CDFFB', '#2B9FE0', '#1763B4'] : ['#1E3765', '#14274C'];
  const edge = chosen ? '#E9FDFF' : '#4A6CA8';
  return (
    (chosen ? p.fill(body, p.rim, `opacity=".5" filter="${p.blur(8)}"`) : '') +
    p.outline([body], 5, '#060D20') +
    p.fill(body, p.linear(look)) +
    p.inside(
      body,
      p.line(body, edge, 3.4, `transform="translate(0,1.6)" stroke-opacity="${chosen ? 0.9 : 0.6}"`) +
        (chosen ? p.fill(p.box(0, height - 7, width, 7), p.gold) : ''),
    )
  );
}

/**
 * The pictures add 4 on each side, hence 116 by 64 in the list.
 */
const toggleSize = [108, 56] as const;

/**
 * Off is an ordinary sunken well; on is painted here with a bright fill and the same kind of inner
 * shadow. Both use a radius of 28, half the height, for fully round ends.
 */
function toggleTrack(on: boolean): string {
  const [width, height] = toggleSize;
  const body = p.box(0, 0, width, height, 28);
  if (!on) return well(width, height, { radius: 28, rim: '#3B578C' });
  const depth = p.line(
    body,
    '#04284C',
    8,
    `stroke-opacity=".45" transform="translate(0,3)" filter="${p.blur(3)}"`,
  );
  return p.fill(body, p.linear(['#1787CF', '#42C8F2'])) + p.inside(body, depth) + p.line(body, '#B4F3FF', 2);
}

/**
 * The optional heart is a smaller disc in the middle, used for the slider's handle.
 */
function knob(r: number, colors: [string, string], heart?: [string, string]): string {
  // Leaves 8 round the disc for its shadow, so the picture must be 2 * (r + 8) wide: 62 for a
  // radius of 23 and 68 for 26.
  const c = r + 8;
  const body = p.circle(c, c, r);
  return (
    p.shadow(body, 0.5, 3, 3) +
    p.fill(body, p.linear(colors), 'stroke="#081126" stroke-width="2.6"') +
    p.inside(body, p.line(body, '#fff', 3, 'stroke-opacity=".8" transform="translate(.8,1.2)"')) +
    (heart ? p.fill(p.circle(c, c, r * 0.42), p.linear(heart)) : '')
  );
}

/** The filling of a bar, with rounded ends; it is clipped, never squeezed. */
function barFill(color: string): string {
  // Must equal the size given for the fill pictures, as nothing is added round it.
  const [width, height] = [120, 30];
  const body = p.box(0, 0, width, height, height / 2);
  const stripes = p
    .times(5, (i) => {
      // Stripes 15 wide with gaps of 15. The first has its foot at -15 to 0 and the last its top
      // at 120 to 135; both stick out of the bar so that the slanted pattern covers it from end to
      // end, and the clip cuts them off.
      const x = i * 30 - 15;
      return p.polygon([
        [x + 15, 0],
        [x + 30, 0],
        [x + 15, height],
        [x, height],
      ]);
    })
    .join('');
  return (
    p.fill(body, p.linear([p.lighter(color, 0.55), color, p.darker(color, 0.35)])) +
    p.inside(
      body,
      p.fill(stripes, '#fff', 'opacity=".13"') +
        p.fill(p.box(6, 2.5, width - 12, height * 0.34, 5), '#fff', 'opacity=".5"'),
    )
  );
}

/**
 * One red for both the dot and the badge.
 */
const redDown = () => p.linear(['#FF8A96', '#F2304A', '#B3122E'], 80);

function redDot(): string {
  // Glow, white ring and red disc have radii 20, 17 and 14 round the middle of a picture of 48,
  // which leaves 4 for the blur.
  const r = 14;
  return (
    p.fill(p.circle(24, 24, r + 6), '#FF5A6E', `opacity=".5" filter="${p.blur(4)}"`) +
    p.fill(p.circle(24, 24, r + 3), '#fff') +
    p.fill(p.circle(24, 24, r), redDown()) +
    p.fill(p.ellipse(20.5, 18, 6, 3.6), '#fff', 'opacity=".75"')
  );
}

/** A round button of the hall, lit from above. */
function roundButton(r: number, colors: [string, string, string], rim: string): string {
  // Room of 12 for shadow and outline; the picture has to be 2 * (r + 12) wide, so 134 for 55 and
  // 156 for 66.
  const c = r + 12;
  const body = p.circle(c, c, r);
  // The rim is 3 wide, so drawing it 1.5 further in puts its outer side exactly on the edge of the
  // disc.
  const edge = r - 1.5;
  // Angles are in radians from the top, growing to the left. For r = 55 the bright arc goes from
  // about (25.1, 33.7) clockwise to (61.7, 13.8), along the upper left of the rim.
  const point = (angle: number) => `${c - edge * Math.sin(angle)},${c - edge * Math.cos(angle)}`;
  return (
    p.shadow(body, 0.55, 6, 5) +
    p.fill(p.circle(c, c, r + 3), '#060E22') +
    p.fill(body, p.linear(colors)) +
    p.inside(
      body,
      p.line(body, rim, 14, `stroke-opacity=".45" filter="${p.blur(6)}"`) +
        p.fill(p.ellipse(c, c - r * 0.72, r * 0.95, r * 0.62), '#fff', 'opacity=".1"'),
    ) +
    p.line(p.circle(c, c, edge), p.linear([p.lighter(rim, 0.5), rim, p.darker(rim, 0.4)]), 3) +
    p.line(`M${point(0.9)}A${edge},${edge} 0 0 1 ${point(0.1)}`, '#E6FCFF', 4.5, p.roundEnds)
  );
}

/**
 * Has no stripes and is listed with an inset of 0, so it's meant for its own size only.
 */
const square = { width: 92, height: 92, radius: 20, lip: 9, bars: false };

/** Buttons, tabs, toggles, sliders, bars, dots and badges. */
export const controls = (): Drawing[] => [
  ...buttons('kit/button', { width: 160, height: 90, radius: 18, lip: 9 }, 64),
  ...buttons('kit/big', { width: 220, height: 128, radius: 26, lip: 12 }, 92),
  ...buttons('kit/square', square, 0),
  p.drawing('kit/tab', 188, 136, () => p.at(24, 24, tab(false)), { insets: [72, 66, 72, 66] }),
  p.drawing('kit/tab_on', 188, 136, () => p.at(24, 24, tab(true)), { insets: [72, 66, 72, 66] }),
  p.drawing('kit/toggle', 116, 64, () => p.at(4, 4, toggleTrack(false))),
  p.drawing('kit/toggle_on', 116, 64, () => p.at(4, 4, toggleTrack(true))),
  p.drawing('kit/knob', 62, 62, () => knob(23, ['#9FB2D8', '#5E739F'])),
  p.drawing('kit/knob_on', 62, 62, () => knob(23, ['#FFFFFF', '#CFE6F8'])),
  p.drawing('kit/handle', 68, 68, () => knob(26, ['#FFFFFF', '#BFD6F2'], ['#7CDFFB', '#1763B4'])),
  p.drawing(
    'kit/bar',
    80,
    40,
    () => p.at(2, 2, well(76, 36, { radius: 18, color: '#071128', rim: '#35558F' })),
    {
      insets: [22, 19, 22, 19],
    },
  ),
  ...Object.entries({ cyan: p.rim, green: '#4ED08A', gold: p.gold, red: '#F0405A' }).map(([name, color]) =>
    p.drawing(`kit/fill_${name}`, 120, 30, () => barFill(color), { insets: [16, 14, 16, 14] }),
  ),
  p.drawing('kit/box', 52, 52, () => p.at(4, 4, well(44, 44, { radius: 10, rim: p.rim, rimWidth: 3 }))),
  // Stars are laid side by side, so nothing of their room may be cut away.
  ...['star', 'star_off'].map((name) =>
    p.drawing(`kit/${name}`, 48, 48, () => p.at(24, 24, icons[name](), 0.49), { insets: [0, 0, 0, 0] }),
  ),
  ...(
    [
      ['star_small', 'star', 34],
      ['star_large', 'star', 47],
      ['star_large_off', 'star_off', 47],
    ] as const
  ).map(([name, icon, size]) =>
    p.drawing(`kit/${name}`, size, size, () => p.at(size / 2, size / 2, icons[icon](), size / 98), {
      insets: [0, 0, 0, 0],
    }),
  ),
  p.drawing('kit/dot', 48, 48, redDot),
  p.drawing(
    'kit/badge',
    56,
    54,
    () =>
      p.shadow(p.box(4, 3, 48, 46, 23), 0.4, 2, 2) +
      p.fill(p.box(4, 3, 48, 46, 23), '#fff') +
      p.fill(p.box(7, 6, 42, 40, 20), redDown()),
    { insets: [27, 26, 27, 26] },
  ),
  p.drawing('kit/round', 134, 134, () => roundButton(55, ['#27508F', '#17305C', '#0D1C3C'], p.rim)),
  p.drawing('kit/round_violet', 156, 156, () =>
    roundButton(66, ['#4A2E8F', '#2A1C5E', '#140F38'], '#B57BFF'),
  ),
  p.drawing('kit/round_gold', 134, 134, () => roundButton(55, ['#FFE39A', '#F5A52C', '#A85C08'], '#FFE9A0')),
  p.drawing('kit/plus', 56, 56, () => {
    // The radius of 23 leaves 5 at each side of the picture for the dark outline.
    const body = p.circle(28, 28, 23);
    return (
      p.outline([body], 5) +
      p.fill(body, p.linear(['#FFEFAE', '#FFC64B', '#F59A22'])) +
      p.inside(body, p.line(body, '#fff', 3, 'stroke-opacity=".8" transform="translate(.6,1.2)"')) +
      p.line('M18,28H38M28,18V38', '#4A2300', 6.5, p.roundEnds)
    );
  }),
];
