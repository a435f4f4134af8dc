/*
 * Draws the panels, fields, rows and title plates that stretch to the size of what they hold. Two
 * surfaces, the raised glass and the sunken well, carry most of them, with their looks varied by
 * options. A shared wrapper adds the transparent margin and works out which borders stay
 * unstretched. Gradients, corner lights and other details have to stay within those borders, or
 * they would be pulled out of shape.
 */
import type { Drawing } from '../Drawing';
import * as p from './paint';

/** Transparent room round each frame, for its shadow and glow. */
export const margin = 24;

/**
 * What is left out falls back to the defaults in glass. Only undefined does so: a 0 is kept, and
 * that is how lights and shadow are switched off.
 */
interface PanelLook {
  radius?: number;
  rim?: string;
  /** From top to bottom. */
  colors?: [string, string, string];
  /**
   * The dark sheet just behind the panel gets 0.85 of this, so the two fade together.
   */
  opacity?: number;
  /**
   * Strength of the coloured light that falls inward from the rim.
   */
  glow?: number;
  /**
   * The rim's line runs 1.5 inside the edge, so a width above 3 would spill over it.
   */
  rimWidth?: number;
  /** Length of the lights at the top left and bottom right corners; 0 for none. */
  lights?: number;
  /**
   * Strength of the shadow below the panel; 0 leaves it out.
   */
  shadow?: number;
}

/** A sheet of dark glass with a lit rim. The bands of its gradient end inside the insets. */
export function glass(width: number, height: number, inset: number, look: PanelLook = {}): string {
  const {
    radius = 18,
    rim = p.rim,
    colors: [top, middle, bottom] = ['#1C3868', '#13264A', '#0E1D3C'],
    opacity = 0.95,
    glow = 0.3,
    rimWidth = 2.4,
    lights = 34,
    shadow = 0.5,
  } = look;
  const body = p.box(0, 0, width, height, radius);
  // Share of the height taken by the upper and the lower colour change. A panel with inset 56 and
  // height 144 gives 0.39, so the part from 0.39 to 0.61 is one flat colour and can stretch
  // without a visible seam. The cap of 0.5 keeps the stops in order when the inset is more than
  // half the height.
  const band = Math.min(0.5, inset / height);
  // The wide line is centred on the edge and clipped to the body, so just its inner half is left
  // as a glow.
  const glowing =
    p.line(body, rim, 16, `stroke-opacity="${glow}" filter="${p.blur(8)}"`) +
    p.line(p.box(3.5, 3.5, width - 7, height - 7, radius - 3), '#fff', 1.2, 'stroke-opacity=".13"');
  return (
    (shadow ? p.shadow(body, shadow, 8, 9) : '') +
    p.fill(p.box(-2, -2, width + 4, height + 4, radius + 2), '#050C1E', `opacity="${opacity * 0.85}"`) +
    p.fill(
      body,
      p.linear([
        [top, 0],
        [middle, band],
        [middle, 1 - band],
        [bottom, 1],
      ]),
      `opacity="${opacity}"`,
    ) +
    p.inside(body, glowing) +
    p.line(
      p.box(1.5, 1.5, width - 3, height - 3, radius - 1.5),
      p.linear([p.lighter(rim, 0.35), rim, p.darker(rim, 0.28)]),
      rimWidth,
      'stroke-opacity=".95"',
    ) +
    (lights ? cornerLights(width, height, radius, lights, rim) : '')
  );
}

/**
 * Draws two strokes, a blurred one in the rim's colour and a pale one above it, along the same
 * path.
 */
function cornerLights(width: number, height: number, radius: number, length: number, rim: string): string {
  const near = 1.5;
  const [right, bottom] = [width - near, height - near];
  const arc = `A${radius},${radius} 0 0 1 `;
  // Goes up the left side, round the corner and along the top. With radius 18 and length 34 it
  // starts at y = 34.8 and ends at x = 53.5, just within the panel's inset of 56. Longer lights
  // need a larger inset, or their ends would stretch.
  const topLeft = `M${near},${near + radius + length * 0.45}V${near + radius}${arc}${near + radius},${near}H${near + radius + length}`;
  // The same path turned by half a circle. It too runs clockwise, so it can use the same arc.
  const bottomRight = `M${right},${bottom - radius - length * 0.45}V${bottom - radius}${arc}${right - radius},${bottom}H${right - radius - length}`;
  const lights = topLeft + bottomRight;
  return (
    p.line(lights, rim, 7, `stroke-opacity=".55" filter="${p.blur(4)}" ${p.roundEnds}`) +
    p.line(lights, '#C9F6FF', 4, p.roundEnds)
  );
}

/**
 * Defaults are set in well; the fill's opacity doesn't affect the rim.
 */
interface WellLook {
  radius?: number;
  color?: string;
  rim?: string;
  rimWidth?: number;
  opacity?: number;
}

/** A field sunk into a panel. */
export function well(width: number, height: number, look: WellLook = {}): string {
  const { radius = 16, color = '#0A1632', rim = '#2E4E86', rimWidth = 1.8, opacity = 0.88 } = look;
  const body = p.box(0, 0, width, height, radius);
  // The shadow line reaches 5 inward from the edge and is moved down by 3, so it covers about 8 at
  // the top and 2 at the bottom before the blur. That difference makes the field look sunk.
  const depth = p.line(
    body,
    '#01040e',
    10,
    `stroke-opacity=".7" transform="translate(0,3)" filter="${p.blur(4)}"`,
  );
  return (
    p.fill(body, color, `opacity="${opacity}"`) +
    p.inside(body, depth) +
    p.line(body, rim, rimWidth, 'stroke-opacity=".9"')
  );
}

/** The plate that carries a title, swept in at its lower corners. */
export function plate(width: number, height: number): string {
  // How far each lower corner is drawn in. At 240 by 76 it's about 32, so the lower edge runs from
  // 32 to 208 before the corners are rounded.
  const sweep = height * 0.42;
  const body = p.rounded(
    [
      [0, 0],
      [width, 0],
      [width - sweep, height],
      [sweep, height],
    ],
    12,
  );
  // The gold line follows the plate from inside. Its lower corners take the same sweep plus 7,
  // which keeps it near parallel to the slanted sides.
  const line = p.rounded(
    [
      [14, 6],
      [width - 14, 6],
      [width - sweep - 7, height - 7],
      [sweep + 7, height - 7],
    ],
    8,
  );
  return (
    p.shadow(body, 0.55, 7, 7) +
    p.outline([body], 5, '#07102a') +
    p.part(body, p.linear(['#4E8BFF', '#2457DE', '#16389A']), { edge: 3, dark: '#061446' }) +
    p.inside(body, p.fill(p.box(0, 0, width, height * 0.42), '#fff', 'opacity=".07"')) +
    p.line(line, goldDown(), 2.2, 'opacity=".9"')
  );
}

/**
 * Stands below plate, which is fine as long as plate is first called after this module has loaded;
 * the pictures call it later, from their own functions.
 */
const goldDown = () => p.linear(['#FFF0B0', '#FFC64B', '#C9780F']);

/** The two swept bars at a side of the title plate; `side` is -1 for the left. */
function plateBars(height: number, side: -1 | 1): string {
  const sweep = height * 0.42;
  // Bars are counted outward from here, to the left from 60 or to the right from 20, which leaves
  // space for their feet to lean back toward the plate.
  const start = side < 0 ? 60 : 20;
  const bars = [0, 1].map((i) => {
    // On the left the bars have their tops at 38 to 50 and 18 to 30, on the right at 30 to 42 and
    // 50 to 62.
    const [near, far] = [start + side * (10 + i * 20), start + side * (22 + i * 20)];
    // The outer bar starts lower and ends higher: 4 to 60.8 for the inner one and 6 to about 51.7
    // for the outer, at a height of 76.
    const [top, bottom] = [4 + i * 2, height * (0.8 - i * 0.12)];
    // Shrinks by the same factor as the bar's lower end, so both bars keep nearly the slant of the
    // plate's side.
    const lean = side * sweep * (0.8 - i * 0.12);
    return p.rounded(
      [
        [near, top],
        [far, top],
        [far - lean, bottom],
        [near - lean, bottom],
      ],
      3,
    );
  });
  return p.outline(bars, 5, '#07102a') + bars.map((bar) => p.fill(bar, goldDown())).join('');
}

/** A frame on a picture with room round it; `inset` counts from the visible edge. */
function framed(name: string, width: number, height: number, inset: number, body: () => string): Drawing {
  // The caller's inset leaves out the margin, but the picture's insets must include it.
  const edge = inset + margin;
  // The horizontal insets aren't capped, so the width has to be more than twice the inset. The
  // vertical ones stop 2 short of the middle: the timer is 94 high in all and would need 50 at
  // both ends, so it gets 45, and 4 units are left to stretch.
  const [w, h] = [width + 2 * margin, height + 2 * margin];
  return p.drawing(name, w, h, () => p.at(margin, margin, body()), {
    insets: [edge, Math.min(edge, h / 2 - 2), edge, Math.min(edge, h / 2 - 2)],
  });
}

/** A strip at the left of a row, in the colour of its state. */
function row(name: string, hot: boolean, strip: string): Drawing {
  // The frame's inset is 48 while the glass below is given 40, so its colours have settled before
  // the stretched part begins.
  return framed(name, 160, 128, 48, () => {
    const body = p.box(0, 0, 160, 128, 16);
    // Spread last into the options of the glass, so these values win over any set before them. The
    // strip's colour is separate, which lets the row that is off share the plain look.
    const look: PanelLook = hot
      ? { rim: p.gold, glow: 0.3, colors: ['#2A3C62', '#1D2D50', '#12244A'], rimWidth: 3 }
      : { rim: '#3A63A8', glow: 0.12, colors: ['#1E3866', '#172C55', '#12244A'], rimWidth: 2 };
    // Narrows from 14 at the top to 8 at the bottom; the clip rounds it to the row's corners.
    const mark = p.polygon([
      [0, 0],
      [14, 0],
      [8, 128],
      [0, 128],
    ]);
    return (
      glass(160, 128, 40, { radius: 16, lights: 0, shadow: 0.35, ...look }) +
      p.inside(body, p.fill(mark, p.linear([p.lighter(strip, 0.4), strip])))
    );
  });
}

/** Panels, fields, title plates and rows: all stretch. */
export const frames = (): Drawing[] => [
  framed('kit/panel', 144, 144, 56, () => glass(144, 144, 56)),
  framed('kit/popup', 192, 192, 80, () => glass(192, 192, 80, { radius: 24, lights: 50 })),
  framed('kit/card', 128, 128, 44, () =>
    glass(128, 128, 44, { radius: 20, lights: 0, rim: '#3F6CB8', glow: 0.2, shadow: 0.4 }),
  ),
  framed('kit/card_gold', 192, 192, 80, () =>
    glass(192, 192, 80, {
      radius: 24,
      lights: 50,
      rim: '#FFB23E',
      glow: 0.45,
      colors: ['#1E4C96', '#15336C', '#0E2048'],
    }),
  ),
  framed('kit/well', 80, 80, 30, () => well(80, 80)),
  framed('kit/well_round', 80, 52, 30, () => well(80, 52, { radius: 26 })),
  framed('kit/edit', 96, 74, 36, () => well(96, 74, { rim: '#3B5A94', rimWidth: 2, opacity: 0.96 })),
  framed('kit/edit_on', 96, 74, 36, () => {
    // The radius of 16 has to match the well's default, as this shape is the blurred glow behind
    // it.
    const body = p.box(0, 0, 96, 74, 16);
    return (
      p.fill(body, p.rim, `opacity=".5" filter="${p.blur(8)}"`) +
      well(96, 74, { rim: '#7DE6FF', rimWidth: 3, opacity: 0.96 })
    );
  }),
  p.drawing('kit/plate', 288, 124, () => p.at(24, 24, plate(240, 76)), { insets: [84, 60, 84, 60] }),
  p.drawing('kit/plate_left', 88, 84, () => p.at(4, 4, plateBars(76, -1))),
  p.drawing('kit/plate_right', 88, 84, () => p.at(4, 4, plateBars(76, 1))),
  row('kit/row', false, p.rim),
  row('kit/row_hot', true, p.gold),
  row('kit/row_off', false, '#48618F'),
  framed('kit/toast', 128, 64, 40, () => {
    // A radius of half the height gives round ends. The gold line lies 1.2 inside, half its width,
    // so it doesn't reach past the body.
    const body = p.box(0, 0, 128, 64, 32);
    return (
      p.shadow(body, 0.5, 5, 7) +
      p.fill(body, p.linear(['#1C3868', '#0C1938'])) +
      p.line(p.box(1.2, 1.2, 125.6, 61.6, 31), goldDown(), 2.4)
    );
  }),
  framed('kit/chip', 96, 62, 34, () => {
    // Built like the toast: the line of 2 is drawn 1 inside the edge, with the radius smaller by 1
    // to match.
    const body = p.box(0, 0, 96, 62, 31);
    return (
      p.shadow(body, 0.4, 5, 5) +
      p.fill(body, p.linear(['#0A1634', '#14284F']), 'opacity=".92"') +
      p.line(p.box(1, 1, 94, 60, 30), p.linear(['#1B4F86', '#38C6F4']), 2, 'stroke-opacity=".85"')
    );
  }),
  framed('kit/timer', 80, 46, 26, () => {
    // Here the line runs on the edge itself, so half of it, 0.9, falls into the margin.
    const body = p.box(0, 0, 80, 46, 23);
    return p.fill(body, '#0A1632', 'opacity=".95"') + p.line(body, p.gold, 1.8, 'stroke-opacity=".8"');
  }),
  // A line that fades out at both ends, below a heading.
  p.drawing('kit/rule', 360, 4, () =>
    p.fill(
      p.box(0, 1, 360, 2),
      p.linear(
        [
          [p.rim, 0, 0],
          [p.rim, 0.5, 1],
          [p.rim, 1, 0],
        ],
        0,
      ),
    ),
  ),
];
