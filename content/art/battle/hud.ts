/*
 * Draws the buttons, panels, marks and bars of the battle screen and the alarms that flash over
 * it, and lists them as named drawings in hudSprites and alarms. Framed pieces share one margin:
 * framed adds it to the picture's size on both sides, and the drawing functions shift their shapes
 * by it, so the two must change together. Marks and signs are drawn round 0, 0 and moved into
 * place with at. Whatever makes a gradient is handed to picture as a function, while flat pieces
 * return their string directly.
 */
import type { Drawing } from '../Drawing';
import { at, linear, n, picture, radial } from '../svg';

const dark = '#081228';
const cyan = '#38C6F4';
const gold = '#FFC64B';

/** Room round a framed piece, for its outline. */
const margin = 6;

/** A sheet of dark glass with a bright rim. */
function glass(width: number, height: number, radius: number, rim: string): string {
  // The inset moves every side inwards and takes as much off the corner radius, which keeps the
  // nested rims parallel. For 210 by 64 with radius 32, an inset of 3 gives x = 9, a width of 204
  // and a radius of 29, so the radius must be larger than the inset.
  const box = (inset: number) =>
    `x="${margin + inset}" y="${margin + inset}" width="${width - 2 * inset}" height="${height - 2 * inset}" rx="${radius - inset}"`;
  const fill = linear(0, margin, 0, margin + height, [
    [0, '#1A3564', 0.9],
    [0.5, '#11244A', 0.88],
    [1, '#0B1730', 0.9],
  ]);
  return (
    `<rect ${box(0)} fill="${fill}" stroke="#050B1C" stroke-width="5"/>` +
    `<rect ${box(0)} fill="none" stroke="${rim}" stroke-width="2.4"/>` +
    `<rect ${box(3)} fill="none" stroke="${rim}" stroke-opacity=".25" stroke-width="4"/>` +
    `<path d="M${margin + radius} ${margin + 4}H${margin + width - radius}" stroke="#fff" stroke-opacity=".55" stroke-width="2" stroke-linecap="round"/>`
  );
}

function pauseButton(size: number): string {
  const light = linear(0, size * 0.28, 0, size * 0.72, [
    [0, '#ffffff'],
    [1, '#A9DDF7'],
  ]);
  const bars = [-1, 1].map((side) => {
    // Left edge of a bar: the button's middle, a step to its side, then half the bar's width back.
    // For a size of 76 the middle is 44, and the bars, 11.4 wide, start at 28.04 and 48.56.
    const x = margin + size / 2 + side * size * 0.135 - size * 0.075;
    return `<rect x="${n(x)}" y="${n(margin + size * 0.28)}" width="${n(size * 0.15)}" height="${n(size * 0.44)}" rx="4" fill="${light}" stroke="${dark}" stroke-width="3" paint-order="stroke"/>`;
  });
  return glass(size, size, 20, cyan) + bars.join('');
}

/** A round field of dark glass in a thick bright ring. */
function roundGlass(r: number, [light, body, deep]: [string, string, string]): string {
  // Middle of the picture on both axes: 70 for r = 64, half of the 140 that framed gives it.
  const c = margin + r;
  const rim = linear(0, margin, 0, margin + 2 * r, [
    [0, light],
    [0.45, body],
    [1, deep],
  ]);
  // The bright point lies 0.3 r below the middle, so the glass seems lit from beneath, against the
  // pale sheen at its top.
  const field = radial(c, c + r * 0.3, r, [
    [0, '#2B5B96', 0.92],
    [0.7, '#16305E', 0.94],
    [1, '#0B1836', 0.96],
  ]);
  // Discs are stacked from large to small, each leaving only a ring of the one below. With r = 64
  // they measure 66, 63 and 55, so the bright rim is 8 wide. The stroke of coolRing, 11 wide at a
  // radius of 59, covers just that rim.
  const disc = (size: number, more: string) => `<circle cx="${c}" cy="${c}" r="${n(size)}" ${more}/>`;
  return (
    disc(r + 2, `fill="${dark}"`) +
    disc(r - 1, `fill="${rim}"`) +
    disc(r - 9, `fill="${field}" stroke="${dark}" stroke-width="2.4"`) +
    `<path d="M${n(c - r * 0.62)} ${n(c - r * 0.42)}A${n(r * 0.75)} ${n(r * 0.75)} 0 0 1 ${n(c + r * 0.62)} ${n(c - r * 0.42)}A${n(r * 1.3)} ${n(r * 1.3)} 0 0 0 ${n(c - r * 0.62)} ${n(c - r * 0.42)}Z" fill="#fff" fill-opacity=".13"/>`
  );
}

/** The ring alone: shows how long a skill still cools down. */
const coolRing = (r: number) =>
  `<circle cx="${margin + r}" cy="${margin + r}" r="${r - 5}" fill="none" stroke="${dark}" stroke-width="11"/>` +
  `<circle cx="${margin + r}" cy="${margin + r}" r="${r - 5}" fill="none" stroke="#DDF9FF" stroke-width="6"/>`;

/**
 * Stays within 20 of the middle, so it fits the 48 by 48 that mark gives it. The stroke is painted
 * before the fill, which leaves only its outer half to be seen as an outline.
 */
const planeMark =
  `<path d="M0 -20C3 -16 4 -10 4 -5L19 7V11L4 7L3 14L8 18V20L0 18L-8 20V18L-3 14L-4 7L-19 11V7L-4 -5C-4 -10 -3 -16 0 -20Z" ` +
  `fill="#fff" stroke="${dark}" stroke-width="4" paint-order="stroke" stroke-linejoin="round"/>`;

const skullMark =
  `<path d="M-13 -3C-13 -13 -6 -17 0 -17S13 -13 13 -3C13 3 10 5 8 7V13H-8V7C-10 5 -13 3 -13 -3Z" fill="#FF5A6E" stroke="${dark}" stroke-width="3.4" paint-order="stroke"/>` +
  `<circle cx="-5" cy="-2" r="3.6" fill="${dark}"/><circle cx="5" cy="-2" r="3.6" fill="${dark}"/>` +
  `<path d="M-3 8V13M3 8V13M0 3L-1.6 6H1.6Z" stroke="${dark}" stroke-width="1.8" fill="${dark}"/>`;

const rail = `<rect x="2" y="2" width="56" height="16" rx="8" fill="#060C1E" fill-opacity=".86" stroke="${cyan}" stroke-width="2"/>`;

/**
 * Kept as a function, unlike the rail, because picture has to run it to make the gradient. Its
 * round ends of 6 lie within the insets of 8, so stretching doesn't distort them.
 */
const railFill = () => {
  const paint = linear(0, 0, 0, 12, [
    [0, '#9BE2F9'],
    [0.45, cyan],
    [1, '#2487B0'],
  ]);
  return `<rect width="40" height="12" rx="6" fill="${paint}"/>`;
};

/** Red light that comes in from the edges. */
const alarm = (width: number, height: number) => {
  // Fully clear up to 0.62 of the radius, so the middle of the screen stays free.
  const paint = radial(0, 0, 10, [
    [0, '#FF2238', 0],
    [0.62, '#FF2238', 0],
    [1, '#FF2238', 0.75],
  ]);
  // Stretches the round gradient into an ellipse that follows the screen. Half a side lies 7.6
  // units from the middle, where the radius is 10: the middle of each edge gets an opacity of
  // about 0.28, while the corners, 10.7 away, get the full 0.75.
  const reach = [width / 2 / 7.6, height / 2 / 7.6] as [number, number];
  return at(width / 2, height / 2, `<rect x="-10" y="-10" width="20" height="20" fill="${paint}"/>`, reach);
};

/** A triangle with an exclamation mark. */
const dangerSign =
  `<path d="M0 -34L38 30H-38Z" fill="${gold}" stroke="#1A0612" stroke-width="6" stroke-linejoin="round"/>` +
  `<path d="M0 -13V10M0 19V21" stroke="#1A0612" stroke-width="9" stroke-linecap="round"/>`;

/** Points down the lane of a rocket. */
const rocketSign =
  `<path d="M-52 -40H52L0 50Z" fill="#fff" stroke="#2A0210" stroke-width="16" stroke-linejoin="round"/>` +
  `<path d="M-52 -40H52L0 50Z" fill="#FF1F3D" stroke="#fff" stroke-width="7" stroke-linejoin="round"/>` +
  `<path d="M0 -27V4M0 19V21" stroke="#fff" stroke-width="13" stroke-linecap="round"/>`;

/**
 * The dark line below is 20 wide and the red one 11, which leaves a rim of 4.5 on either side.
 */
const rocketArrow =
  `<path d="M-34 -16L0 10L34 -16" fill="none" stroke="#2A0210" stroke-width="20" stroke-linejoin="round" stroke-linecap="round" opacity=".7"/>` +
  `<path d="M-34 -16L0 10L34 -16" fill="none" stroke="#FF4A5E" stroke-width="11" stroke-linejoin="round" stroke-linecap="round"/>`;

/** A red band between stripes, across the screen, with room for a word. */
function warningBand(width: number, height: number): string {
  const paint = linear(0, 0, width, 0, [
    [0, '#7A0F2A', 0.3],
    [0.3, '#A8142F', 0.86],
    [0.7, '#A8142F', 0.86],
    [1, '#7A0F2A', 0.3],
  ]);
  const edge = 9;
  // One stripe more than the width needs, because the row starts left of the edge. For 960 that is
  // 38 stripes, from x = -10 to 952, so neither end shows a gap.
  const stripes = Array.from({ length: Math.ceil(width / 26) + 1 }, (_, i) => {
    const x = i * 26 - 10;
    // Two slanted stripes, one in the upper border and one in the lower. Each starts at the bottom
    // of its border and leans right by as much as it rises.
    return `M${x} ${edge}l${edge} ${-edge}h12l${-edge} ${edge}zM${x} ${height}l${edge} ${-edge}h12l${-edge} ${edge}z`;
  });
  return (
    `<rect width="${width}" height="${height}" fill="${paint}"/>` +
    `<path d="M0 0H${width}V${edge}H0ZM0 ${height - edge}H${width}V${height}H0Z" fill="#1A0612" fill-opacity=".8"/>` +
    `<path d="${stripes.join('')}" fill="${gold}"/>` +
    [-1, 1].map((side) => at(width / 2 + side * 190, height / 2, dangerSign, 0.6)).join('')
  );
}

/**
 * Width and height are those of the piece without its margin: the pause button, asked for as 76,
 * becomes a picture of 88.
 */
const framed = (name: string, width: number, height: number, draw: () => string): Drawing => ({
  name: `hud/${name}`,
  width: width + 2 * margin,
  height: height + 2 * margin,
  svg: () => picture(draw),
});

const mark = (name: string, drawing: string): Drawing => ({
  name: `hud/${name}`,
  width: 48,
  height: 48,
  svg: () => at(24, 24, drawing),
});

/** What stands on the edge of the battle screen. */
export const hudSprites: Drawing[] = [
  framed('pause', 76, 76, () => pauseButton(76)),
  framed('gold', 210, 64, () => glass(210, 64, 32, cyan)),
  framed('skill', 128, 128, () => roundGlass(64, ['#C4F2FF', cyan, '#1A6FB4'])),
  framed('skill_gold', 128, 128, () => roundGlass(64, ['#FFF0B8', gold, '#C87A1C'])),
  framed('cool', 128, 128, () => coolRing(64)),
  framed('price', 98, 36, () => glass(98, 36, 18, cyan)),
  mark('plane', planeMark),
  mark('skull', skullMark),
  { name: 'hud/rail', width: 60, height: 20, insets: [12, 0, 12, 0], svg: () => rail },
  { name: 'hud/rail_fill', width: 40, height: 12, insets: [8, 0, 8, 0], svg: () => picture(railFill) },
];

/** What flashes over the battle: pain and warnings. */
export const alarms: Drawing[] = [
  {
    name: 'alarm/edges',
    width: 960,
    height: 1707,
    density: 0.125,
    svg: () => picture(() => alarm(960, 1707)),
  },
  {
    name: 'alarm/band',
    width: 960,
    height: 72,
    density: 0.75,
    // The signs stand 190 to either side of the middle, at 290 and 670, and leave about 334
    // between them for the word.
    svg: () => picture(() => warningBand(960, 72)),
  },
  { name: 'alarm/rocket', width: 128, height: 116, svg: () => at(64, 52, rocketSign) },
  { name: 'alarm/arrow', width: 92, height: 56, svg: () => at(46, 30, rocketArrow) },
];
