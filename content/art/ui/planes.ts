/*
 * Draws planes seen from above, and their engine flames, as strings of SVG markup. The parts of
 * the big plane are path constants for the right side, mirrored for the left; together they form
 * one list that serves both as the outline under the plane and as the clip of the light over it. A
 * livery passes from the entry function to the painters of sides, body and fins, whose results are
 * stacked from the bottom up. Shadows and highlights keep their direction when a shape is
 * mirrored, so both sides seem lit from the top left.
 */
import * as p from './paint';

/** Colours of a plane: the paint of its wings from light to dark, and the trim along its edges. */
export interface Livery {
  /**
   * Read by position. The third, darkest colour appears on the right wing tip, the right fin and
   * the nose; the escort uses just the first two.
   */
  paint: [string, string, string];
  trim: string;
  /** From light to dark. */
  hull: [string, string, string];
}

export const blueLivery: Livery = {
  paint: ['#2C6BFF', '#1B46C8', '#102A86'],
  trim: '#FFC64B',
  hull: ['#F7FAFF', '#D6E0F3', '#A9B9DC'],
};

/**
 * A groove: a dark line, then a thinner white one shifted right and down. By default the white one
 * is 0.96 wide with opacity 0.35. The shift comes after any mirroring, so the light falls the same
 * way on both sides.
 */
const seam = (d: string, width = 1.2, strength = 0.5, color = '#2B3D6E') =>
  p.line(d, color, width, `stroke-opacity="${strength}" ${p.roundEnds}`) +
  p.line(
    d,
    '#fff',
    width * 0.8,
    `stroke-opacity="${strength * 0.7}" transform="translate(.9,1.1)" ${p.roundEnds}`,
  );

const wing =
  'M26,-66L50,-22L92,12L186,66L198,40L206,36L213,44L219,122L211,146L200,150L188,124L124,116L108,136L60,140L26,124Z';
/**
 * Repeats the outer corners of the wing, from 186,66 to 188,124, and starts on its front edge,
 * which is at y 26.9 where x is 118. Whoever moves a corner of the wing must move it here and in
 * the band and edge below too.
 */
const wingTip = 'M118,27L186,66L198,40L206,36L213,44L219,122L211,146L200,150L188,124L146,119Z';
const wingBand = 'M92,12L106,20L134,117.5L124,116L116,126Z';
/**
 * Left open, since it is stroked and not filled: the front edge of the wing without its root.
 */
const wingEdge = 'M50,-22L92,12L186,66';
const tail = 'M48,120L92,176L98,206L86,212L50,190L34,182Z';
const fin = 'M46,96L56,99L80,190L78,216L68,218L54,176Z';
const engine = 'M20,-30C24,-40 46,-40 54,-26L60,20L60,110L54,176L26,178L20,110Z';
const nozzle = 'M26,172L54,172L51,200L29,200Z';
const canard = 'M24,-112L78,-74L84,-78L88,-52L80,-48L28,-62Z';
const barrel = 'M128,-8L136,-8L137,70L127,70Z';
const mount = 'M124,30L140,30L142,84L122,84Z';
const pod = 'M205,10C209,10 212,18 212,30L213,132L205,150L197,132L198,30C198,18 201,10 205,10Z';
/**
 * Already whole after p.symmetric, so the list of outlines takes it as it is instead of passing it
 * through p.both.
 */
const hull = p.symmetric(
  'M0,-238C5,-232 9,-214 13,-190C18,-158 26,-124 29,-88C32,-50 33,-10 33,40C33,90 30,130 22,164C16,184 8,196 0,200',
);
const canopy =
  'M0,-164C8,-158 13.5,-136 13.5,-112C13.5,-86 9,-64 0,-56C-9,-64 -13.5,-86 -13.5,-112C-13.5,-136 -8,-158 0,-164Z';

/** All outlines of the big plane: what its shadow consists of. */
export const planeShape = [wing, tail, engine, nozzle, canard, barrel, mount, pod, fin]
  .flatMap(p.both)
  .concat(hull);

/** The big plane from above, 440 by 460, nose up, centred on the origin. Its flames are pictures of their own. */
export function bigPlane(livery = blueLivery): string {
  // The order matters: the body hides the inner ends of the wings and canards, the fins stand on
  // top of the engines and tail, and the light comes last because it tints everything below it.
  return (
    p.outline(planeShape, 5, '#0A1738') +
    bigPlaneSide(livery, -1) +
    bigPlaneSide(livery, 1) +
    bigPlaneHull(livery) +
    fins(livery) +
    planeLight()
  );
}

/**
 * Shapes are written for the right side and go through m, which mirrors them when side is -1.
 * Gradients and shifts do not, so the right side gets its own, darker colours instead.
 */
function bigPlaneSide({ paint: [color, deep, deepest], trim, hull: white }: Livery, side: -1 | 1): string {
  const left = side < 0;
  const m = (d: string) => (left ? p.mirror(d) : d);
  const skin = () =>
    left
      ? p.linear(white, 75)
      : p.linear(
          white.map((c) => p.mix(c, '#8FA2CE', 0.2)),
          65,
        );
  const painted = () => p.linear([color, deep], 80);
  // Angle 0 runs the colours from left to right, so upright parts with dark ends and a light
  // middle look round.
  const steel = (colors: string[]) => p.linear(colors, 0);
  // Strokes on an edge are clipped to the wing, so half of their width shows: 6.5 of the dark trim
  // and 4.5 of the bright one leave a dark rim of 2. The later white and dark strokes around the
  // whole wing are shifted in opposite directions; the clip keeps the white one at the upper left
  // edges and most of the dark one at the lower right. The engine comes near the end, to cover the
  // wing root and the top of the nozzle.
  return [
    p.part(m(tail), skin()),
    p.inside(m(tail), p.fill(m('M74,153L92,176L98,206L86,212L70,202Z'), painted())),
    p.part(m(wing), skin(), { edge: 3, depth: 0.5 }),
    p.inside(
      m(wing),
      p.fill(
        m(wingTip),
        p.linear(left ? [p.lighter(color, 0.15), color, deep] : [p.mix(color, deep, 0.2), deep, deepest], 80),
      ) +
        p.fill(m(wingBand), painted()) +
        p.line(m(wingEdge), p.darker(trim, 0.3), 13) +
        p.line(m(wingEdge), trim, 9) +
        p.line(m(wingEdge), p.lighter(trim, 0.65), 2.6, 'transform="translate(0,2.2)"') +
        // The engine's shadow.
        p.fill(m(engine), '#0A1A4A', `opacity=".5" transform="translate(9,10)" filter="${p.blur(6)}"`) +
        seam(m('M108,30L132,117'), 1.4) +
        seam(m('M66,0L70,138')) +
        seam(m('M70,92L200,110'), 1.4) +
        seam(m('M150,56L160,121'), 1.1, 0.45, '#0B1F66') +
        seam(m('M64,127L110,121'), 1.8, 0.7, '#14245A') +
        seam(m('M134,107L186,113L184,124'), 1.6, 0.6, '#081a5a') +
        p.fill(m('M170,70L186,84L186,92L170,78L154,92L154,84Z'), '#fff', 'opacity=".92"') +
        p.fill(m('M170,84L181,94L181,101L170,91L159,101L159,94Z'), '#fff', 'opacity=".92"') +
        p.fill(m('M142,36L186,62L186,72L142,46Z'), '#9CC2FF', 'opacity=".35"') +
        p.fill(m('M84,56L100,62L110,100L94,98Z'), '#0B2C6E', 'opacity=".85"') +
        p.fill(m('M88,62L98,66L105,95L96,93Z'), p.linear(['#C9FAFF', '#38C6F4'])),
    ),
    p.inside(
      m(wing),
      p.line(m(wing), '#fff', 2.6, 'stroke-opacity=".85" transform="translate(1.1,1.3)"') +
        p.line(m(wing), '#06154a', 5, 'stroke-opacity=".45" transform="translate(-1.6,-2.2)"'),
    ),
    p.part(m(pod), steel(['#7E8DB2', '#F4F8FF', '#B7C4E2', '#6B7BA6']), { edge: 1.6 }),
    p.fill(m('M197.5,60L212.5,60L212.6,72L197.4,72Z'), trim),
    p.fill(m('M198,30C198,18 201,10 205,10C209,10 212,18 212,30Z'), p.linear(['#FF9A4A', '#E0512B'])),
    p.part(m(barrel), steel(['#2B3652', '#93A3C6', '#3A4768']), { edge: 1.2, light: 0.3 }),
    p.part(m(mount), steel(['#3B4968', '#A9B7D6', '#4A5876']), { edge: 1.4, light: 0.5 }),
    p.fill(m('M128,-12L136,-12L136,-2L128,-2Z'), '#BFF6FF'),
    p.fill(m(canard), '#06154a', `opacity=".25" transform="translate(6,9)" filter="${p.blur(3)}"`),
    p.part(m(canard), skin(), { edge: 2 }),
    p.inside(
      m(canard),
      p.fill(m('M56,-90L78,-74L84,-78L88,-52L80,-48L60,-53Z'), painted()) +
        p.line(m('M24,-112L78,-74'), trim, 5),
    ),
    p.part(m(nozzle), steel(['#1A2238', '#7384A8', '#28324E']), { edge: 1.6, light: 0.5 }),
    p.fill(m('M29,194L51,194L50,201L30,201Z'), '#7DEBFF'),
    p.part(
      m(engine),
      steel(
        left ? ['#B9C7E6', '#FFFFFF', '#D6E0F3', '#8C9DC6'] : ['#A9B8DB', '#F6F9FF', '#C4D1EA', '#7486B4'],
      ),
      { edge: 2.2 },
    ),
    p.inside(
      m(engine),
      p.fill(m('M20,-30C24,-42 46,-42 54,-26L56,-10C46,-22 28,-22 21,-12Z'), '#0B1436') +
        p.fill(m('M18,128L62,128L61,146L19,146Z'), steel([color, deep])) +
        p.fill(m('M18,146L62,146L62,151L18,151Z'), trim),
    ),
    seam(m('M22,40L59,40')),
    seam(m('M22,88L59,88')),
    ...[52, 62, 72].map((y) =>
      p.fill(m(`M32,${y}L48,${y}L48,${y + 4}L32,${y + 4}Z`), '#20305E', 'opacity=".7"'),
    ),
  ].join('');
}

/**
 * The greys of the body are fixed here; from the livery it takes just the paint and the trim.
 */
function bigPlaneHull({ paint: [color, deep, deepest], trim }: Livery): string {
  // Reaches out to x 30, well past the body, and is cut to it later. Its colours are therefore
  // pinned to x -17 to 17, about the visible width: the pure paint at 0.55 lies at x 1.7.
  const nose = p.symmetric('M0,-240L30,-240L18,-176C10,-170 6,-168 0,-168');
  const noseColors: p.Stop[] = [
    [p.lighter(color, 0.35), 0],
    [p.lighter(color, 0.1), 0.35],
    [color, 0.55],
    [deepest, 1],
  ];
  const glass = [
    p.fill(
      'M-9,-150C-3,-120 -4,-90 -10,-70L-16,-70L-16,-150Z',
      '#fff',
      `opacity=".75" filter="${p.blur(0.8)}"`,
    ),
    p.line('M-14,-104L14,-104M-14,-80L14,-80', '#071544', 2.2, 'opacity=".7"'),
    p.fill(p.ellipse(4, -138, 3, 9), '#fff', 'opacity=".5"'),
  ];
  // The canopy's strokes come before its glass, which covers their inner halves. Outside it remain
  // 1.8 of trim and 1.7 of dark rim.
  return [
    p.fill(hull, '#06154a', `opacity=".45" transform="translate(6,6)" filter="${p.blur(4)}"`),
    p.part(
      hull,
      p.linear(
        [
          ['#9FB0D6', 0],
          ['#F3F7FF', 0.26],
          ['#FFFFFF', 0.42],
          ['#D4DEF2', 0.66],
          ['#7E90BD', 1],
        ],
        0,
      ),
    ),
    p.inside(
      hull,
      p.fill(nose, p.linearAt(noseColors, -17, 0, 17, 0)) +
        p.fill('M-20,-176C-10,-168 10,-168 20,-176L21,-170C10,-161 -10,-161 -21,-170Z', trim) +
        p.fill('M-6,20H6V206H-6Z', p.linear([color, deep])) +
        p.fill('M-8.5,20H-6V206H-8.5ZM6,20H8.5V206H6Z', trim) +
        seam('M-34,-52L-14,-46L14,-46L34,-52') +
        seam('M-34,8L34,8') +
        seam('M-34,104L34,104') +
        p.fill('M0,-38L22,-18L22,-8L0,-28L-22,-8L-22,-18Z', p.linear([color, deep])),
    ),
    p.line(canopy, '#12224E', 7),
    p.line(canopy, trim, 3.6),
    p.fill(canopy, p.linear(['#0A1C52', '#1D55B8', '#58D6FF'], 80)),
    p.inside(canopy, glass.join('')),
  ].join('');
}

function fins({ paint: [color, deep, deepest], trim }: Livery): string {
  return ([-1, 1] as const)
    .map((side) => {
      const shape = side < 0 ? p.mirror(fin) : fin;
      // The fin's outer edge, written out for both sides: it has to follow the points 46,96 and
      // 80,190 of the fin.
      const edge = side < 0 ? 'M-46,96L-80,190' : 'M46,96L80,190';
      const paint =
        side < 0
          ? p.linear([p.lighter(color, 0.35), color, deep], 20)
          : p.linear([p.lighter(color, 0.15), deep, deepest], 10);
      // The trim band spans both fins at once; the clip leaves the part of this fin below y 190.
      return (
        p.fill(shape, '#06154a', `opacity=".4" transform="translate(9,6)" filter="${p.blur(3)}"`) +
        p.part(shape, paint, { edge: 1.8 }) +
        p.inside(
          shape,
          p.fill('M-100,190H100V230H-100Z', p.linear([p.lighter(trim, 0.3), p.darker(trim, 0.06)])) +
            p.line(edge, '#fff', 2.4, 'opacity=".6"'),
        )
      );
    })
    .join('');
}

/** One light over the whole plane, from the top left; shade at the bottom right. */
function planeLight(): string {
  const light = p.linear(
    [
      ['#ffffff', 0, 0.3],
      ['#ffffff', 0.42, 0],
    ],
    55,
  );
  // Starts at 0.55, while the light has faded out at 0.42, so a strip between them keeps its plain
  // colours.
  const dark = p.linear(
    [
      ['#06123a', 0.55, 0],
      ['#06123a', 1, 0.32],
    ],
    55,
  );
  // Both gradients fill the same box, larger than the plane, so their angles and stops line up;
  // the clip keeps them off the background.
  return (
    p.fill(
      'M-3,-228C-7,-212 -10,-196 -12.5,-178L-7,-178C-6.4,-196 -4,-212 -3,-228Z',
      '#fff',
      `opacity=".75" filter="${p.blur(1)}"`,
    ) +
    `<g clip-path="${p.clipTo(...planeShape)}">${p.fill(p.box(-230, -250, 460, 480), light)}${p.fill(p.box(-230, -250, 460, 480), dark)}</g>`
  );
}

/** A small escort plane, 120 by 92. */
export function escort({ paint: [color, deep], trim, hull: white }: Livery = blueLivery): string {
  const side = 'M8,-10L44,6L52,-14L58,-12L60,26L50,34L40,24L8,30Z';
  const body = p.symmetric('M0,-46C8,-40 13,-22 14,0C15,20 12,34 8,42L0,44');
  // The index stands for the side: 0 is treated as left, 1 as right. This relies on p.both giving
  // the unmirrored path first. In the other order the paint would be mirrored away from its wing
  // and clipped off.
  const wings = p
    .both(side)
    .reverse()
    .map((d, i) => {
      const m = (path: string) => (i ? path : p.mirror(path));
      return (
        p.part(d, p.linear(i ? [white[1], '#9AABD2'] : [white[0], '#C3D0EA'], 75), { edge: 1.8 }) +
        p.inside(
          d,
          p.fill(m('M38,3L44,6L52,-14L58,-12L60,26L50,34L42,25Z'), p.linear([color, deep], 80)) +
            p.line(m('M8,-10L44,6'), trim, 5),
        )
      );
    });
  return (
    p.outline([...p.both(side), body], 5, '#0A1738') +
    wings.join('') +
    p.part(body, p.linear(['#9FB0D6', '#FFFFFF', '#D4DEF2', '#7E90BD'], 0), { edge: 1.8 }) +
    p.fill(
      p.ellipse(0, -14, 6.5, 15),
      p.linear(['#0A1C52', '#2A7BE0', '#7DE6FF'], 80),
      `stroke="${trim}" stroke-width="2"`,
    ) +
    p.fill(p.ellipse(-2.4, -20, 1.6, 6), '#fff', 'opacity=".8"') +
    p.fill('M-5,16L0,11L5,16L5,21L0,16L-5,21Z', color)
  );
}

/** An engine flame that points down from the origin; shown additively. */
export function flame(length: number, width: number, color = '#38C6F4'): string {
  // Here w is half the width at the root. The sides swell a little, then draw in to a point at y
  // l.
  const tongue = (l: number, w: number) =>
    `M${-w},0C${-w * 1.25},${l * 0.3} ${-w * 0.4},${l * 0.7} 0,${l}C${w * 0.4},${l * 0.7} ${w * 1.25},${l * 0.3} ${w},0Z`;
  const deep = p.mix(color, '#1250FF', 0.6);
  // Three tongues, from a wide haze to a white core. With length 100 and width 20 they are 125,
  // 100 and 55 long, with half widths of 38, 21 and 12 and blurs of 15, 3.6 and 1.6. Each fades to
  // nothing at its tip, and the haze reaches beyond the given length, so a picture needs room for
  // it.
  return (
    p.fill(
      tongue(length * 1.25, width * 1.9),
      p.linear([
        [deep, 0, 0.75],
        [deep, 1, 0],
      ]),
      `filter="${p.blur(width * 0.75, 1.5)}"`,
    ) +
    p.fill(
      tongue(length, width * 1.05),
      p.linear([
        [p.lighter(color, 0.6), 0],
        [color, 0.35, 0.95],
        [deep, 1, 0],
      ]),
      `filter="${p.blur(width * 0.18)}"`,
    ) +
    p.fill(
      tongue(length * 0.55, width * 0.6),
      p.linear([
        ['#ffffff', 0],
        ['#E6FDFF', 0.5, 0.95],
        [p.lighter(color, 0.5), 1, 0],
      ]),
      `filter="${p.blur(width * 0.08)}"`,
    )
  );
}
