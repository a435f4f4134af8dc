/*
 * Draws a treasure chest as markup in one of three states, and the lit pad that prized things
 * stand on. The chest is built round x = 0 with y growing downward, as strings joined from back to
 * front, so a piece added later covers what came before. One look passes its colours to the front,
 * the lid and the lock, while the coins keep colours of their own. The outlines below are shared
 * by the pieces and have to meet at fixed heights, so a change to one mostly calls for a change to
 * its neighbours.
 */
import { goldMetal } from './metals';
import * as p from './paint';

/**
 * Closed lowers the lid onto the body, ajar leaves it raised over a glowing gap, and open swaps it
 * for the thrown-back shape and shows no lock.
 */
export type ChestState = 'closed' | 'ajar' | 'open';

/** Paint of a chest: lid and body from light to dark, and its metal. */
export interface ChestLook {
  /**
   * The lightest colour is used on the front of the lid alone, so an open chest doesn't show it.
   */
  paint: [string, string, string, string];
  /**
   * Light, middle and dark. Bands, straps and lock use all three; rivets take the first and the
   * last.
   */
  metal: [string, string, string];
  /**
   * Middle tone of the stone in the lock; its lights and darks are mixed from it there. It has no
   * effect on an open chest.
   */
  gem: string;
}

export const blueChest: ChestLook = {
  paint: ['#A9CBFF', '#4C86FA', '#2355CE', '#123083'],
  metal: ['#FFF0B0', '#FFC64B', '#B0660A'],
  gem: '#1789C9',
};
export const violetChest: ChestLook = {
  paint: ['#E3C9FF', '#A568F2', '#6B30C4', '#3A1480'],
  metal: ['#FFF0B0', '#FFC64B', '#B0660A'],
  gem: '#D23C8C',
};
export const steelChest: ChestLook = {
  paint: ['#E8F0FF', '#A9B8DA', '#6E80AC', '#3A4A76'],
  metal: ['#BFE2FF', '#4C86FA', '#1B46C8'],
  gem: '#1789C9',
};

/**
 * The upper edge lies at y = -2, which is where a closed lid has to land.
 */
const body = 'M-112,-2L112,-2L104,84C103,92 98,96 90,96L-90,96C-98,96 -103,92 -104,84Z';
/**
 * Drawn raised: its lower edge at y = -42 leaves a gap of 40 above the body, the same 40 by which
 * bigChest drops it when closed.
 */
const lid = 'M-120,-52C-122,-98 -98,-120 -66,-122L66,-122C98,-120 122,-98 120,-52L116,-42L-116,-42Z';
/**
 * The gap between lid and body. It runs from -44 to 4, reaching 2 under the lid and 6 under the
 * body's edge, so no slit shows at either seam.
 */
const mouth = 'M-111,-44L111,-44L111,4L-111,4Z';
const thrownBack = 'M-110,-4L-122,-84C-122,-112 -98,-128 -66,-130L66,-130C98,-128 122,-112 122,-84L110,-4Z';
/**
 * Tall enough, from -128 to 102, to cross both the lid and the body; callers cut it to the shape
 * they're drawing.
 */
const strap = (x: number, half: number) => p.box(x - half, -128, half * 2, 230);
const straps = [-76, 76];

/** A supply chest from the front, about 260 by 230, centred on the origin. */
export function bigChest(state: ChestState, look = blueChest): string {
  // Read only when the chest isn't closed; the closed lid gets an outline of its own further down.
  const lidShape = state === 'open' ? thrownBack : lid;
  // A closed lid rests on the body.
  const drop = state === 'closed' ? 40 : 0;
  // With no drop the markup is handed back as it is, without a needless group round it.
  const lift = (d: string) => (drop ? p.at(0, drop, d) : d);
  // Shadow and dark outlines come first, so the painted pieces leave only the outer part of the
  // line in sight. A closed lid is outlined after the body and moved by the same drop as its
  // paint.
  const parts = [
    p.fill(p.ellipse(6, 100, 118, 18), p.shade, `opacity=".55" filter="${p.blur(8)}"`),
    p.outline(state === 'closed' ? [body] : [body, lidShape, mouth], 9, '#07102A'),
    state === 'closed' ? p.at(0, drop, p.outline([lid], 9, '#07102A')) : '',
  ];
  // The heap has to come before the front: its lowest coins reach below the body's upper edge and
  // are hidden by it, which makes them seem to lie inside.
  if (state === 'open') parts.push(lidInside(look), treasure(-20, 3));
  if (state === 'ajar') parts.push(p.fill(mouth, p.linear(['#FFF9D8', '#FFC64B'])), treasure(-15, 2));
  parts.push(front(look));
  // Last of all, so that the lock hangs over the body: its tip reaches about y = 10 when ajar and
  // 50 when closed.
  if (state !== 'open') parts.push(lift(lidFront(look) + lock(look)));
  return parts.join('');
}

/**
 * Bands and straps are drawn wider than the body and clipped to it. The rivets go on afterwards,
 * at heights 24 and 64, between the two metal bands.
 */
function front({ paint, metal }: ChestLook): string {
  const band = () => p.linear(metal);
  return [
    p.part(
      body,
      p.linear([
        [p.mix(paint[1], paint[2], 0.3), 0],
        [paint[2], 0.45],
        [paint[3], 1],
      ]),
      { edge: 4 },
    ),
    p.inside(
      body,
      [
        p.fill('M-120,-4H120V14H-120Z', '#06154a', 'opacity=".35"'),
        p.fill('M-120,-4H120V8H-120Z', band()),
        p.fill('M-120,80H120V98H-120Z', band()),
        p.line('M-120,80H120', p.lighter(metal[0], 0.4), 3),
        ...straps.map((x) => strapOn(x, metal)),
        p.fill('M-52,26H-34V70H-52ZM34,26H52V70H34Z', p.darker(paint[3], 0.3), 'opacity=".55"'),
        p.line('M-52,70H-34M34,70H52', paint[1], 2.4, 'opacity=".7"'),
      ].join(''),
    ),
    ...straps.flatMap((x) => [24, 64].map((y) => rivet(x, y, metal))),
  ].join('');
}

/**
 * Three layers: a shadow moved 5 to the right, the metal, and a thin light near its left edge. For
 * x = -76 the metal spans -90 to -62 and the light -87 to -84. It must be used inside a clip,
 * since the strip is longer than the lid or the body.
 */
const strapOn = (x: number, metal: string[]) =>
  p.fill(strap(x, 15), '#06154a', 'opacity=".35" transform="translate(5,0)"') +
  p.fill(strap(x, 14), p.linear([p.lighter(metal[0], 0.1), metal[1], metal[2]], 0)) +
  p.fill(p.box(x - 11, -128, 3, 230), p.lighter(metal[0], 0.5), 'opacity=".85"');

const rivet = (x: number, y: number, metal: string[]) =>
  p.fill(
    p.circle(x, y, 5),
    p.linear([p.lighter(metal[0], 0.5), metal[2]], 60),
    `stroke="${p.darker(metal[2], 0.35)}" stroke-width="1.4"`,
  );

/**
 * The metal band runs to y = -40, past the lid's edge at -42, and the clip trims it. The white
 * chevron goes under the smaller metal one and shows as its border.
 */
function lidFront({ paint, metal }: ChestLook): string {
  return (
    p.part(
      lid,
      p.linear([
        [paint[0], 0],
        [paint[1], 0.28],
        [p.mix(paint[1], paint[2], 0.8), 0.7],
        [p.mix(paint[2], paint[3], 0.7), 1],
      ]),
      {
        edge: 4.4,
      },
    ) +
    p.inside(
      lid,
      [
        p.fill(
          'M-100,-106C-60,-118 60,-118 100,-106L100,-95C60,-106 -60,-106 -100,-95Z',
          '#fff',
          'opacity=".28"',
        ),
        p.fill('M-130,-62H130V-40H-130Z', p.linear(metal)),
        p.line('M-130,-61H130', p.lighter(metal[0], 0.5), 3),
        ...straps.map((x) => strapOn(x, metal)),
        p.fill('M0,-113L26,-91L26,-80L0,-102L-26,-80L-26,-91Z', '#fff', 'opacity=".92"'),
        p.fill('M0,-95L17,-80L17,-71L0,-86L-17,-71L-17,-80Z', metal[1]),
      ].join(''),
    )
  );
}

function lidInside({ paint, metal }: ChestLook): string {
  // Stops 14 short of the shell at the sides and 13 at the top, which leaves the metal showing as
  // a rim; at the bottom the two end level.
  const lining = 'M-98,-4L-108,-82C-108,-102 -90,-116 -62,-117L62,-117C90,-116 108,-102 108,-82L98,-4Z';
  return [
    p.part(thrownBack, p.linear(metal), { edge: 4 }),
    p.fill(
      lining,
      p.linear([p.darker(paint[3], 0.35), paint[3], paint[2]]),
      'stroke="#07102A" stroke-width="3"',
    ),
    p.inside(
      lining,
      p.fill(
        p.ellipse(0, -8, 112, 96),
        p.radialAt(
          [
            ['#FFFBE0', 0, 1],
            ['#FFD978', 0.4, 0.7],
            ['#FFB52E', 1, 0],
          ],
          0,
          -8,
          112,
        ),
      ) + p.line(lining, '#000', 12, `stroke-opacity=".35" filter="${p.blur(5)}"`),
    ),
  ].join('');
}

/** Coins heaped in rows, with a few gems. */
function treasure(top: number, rows: number): string {
  // Made afresh from the same number on each call, so no state passes from one chest to another.
  const chance = p.random(11);
  const heap = p.times(rows, (row) => {
    // Three rows widen toward the viewer: half widths 62, 80 and 98 with 7, 9 and 11 coins, which
    // keeps the spacing near 20. Two rows are both full width.
    const half = rows > 2 ? 62 + row * 18 : 98;
    const count = rows > 2 ? 7 + row * 2 : 11;
    return p
      .times(count, (i) => {
        // Spreads the coins evenly from -half to half, then shifts odd rows by 4 and even ones by
        // -2 so that coins don't line up. The first of three rows runs from -64 to 60. Dividing by
        // count - 1 needs at least two coins.
        const x = -half + (i * 2 * half) / (count - 1) + (row % 2 ? 4 : -2);
        // For three rows and a top of -20 the rows start at -38, -26 and -14, before the small
        // random drop.
        const y = top + (rows > 2 ? (row - 1) * 12 - 6 : row * 11 - 6) + chance() * 6;
        return (
          p.fill(p.ellipse(x, y, 14, 10), p.linear(goldMetal, 70), 'stroke="#8A4A06" stroke-width="2"') +
          p.fill(p.ellipse(x - 2, y - 2, 8, 5), '#FFF0A8', 'opacity=".7"')
        );
      })
      .join('');
  });
  const gem = (x: number, y: number, size: number, color: string) => {
    const d = p.polygon([
      [x - size, y - size * 0.5],
      [x, y - size],
      [x + size, y - size * 0.5],
      [x + size * 0.6, y + size],
      [x - size * 0.6, y + size],
    ]);
    return (
      p.outline([d], 4, '#3A1B00') +
      p.part(d, p.linear([p.lighter(color, 0.7), color, p.darker(color, 0.4)], 60), { edge: 2 })
    );
  };
  // Only the deep heap has gems. They're joined before the coins, which bury their lower parts.
  const gems =
    rows > 2
      ? gem(-34, top - 22, 14, '#38C6F4') + gem(30, top - 18, 12, '#FF5A9E') + gem(2, top - 30, 12, '#4ED08A')
      : '';
  // A shaded strip just below the raised lid, for the shallow heap seen through the gap.
  const depth = rows > 2 ? '' : p.fill('M-111,-44H111V-30H-111Z', '#7A3F06', 'opacity=".55"');
  return depth + gems + heap.join('');
}

function lock({ metal, gem }: ChestLook): string {
  const d = p.rounded(
    [
      [-24, -64],
      [24, -64],
      [27, -14],
      [0, 10],
      [-27, -14],
    ],
    7,
  );
  return [
    p.fill(d, '#06154a', `opacity=".5" transform="translate(4,6)" filter="${p.blur(3)}"`),
    p.part(d, p.linear([p.lighter(metal[0], 0.1), metal[1], metal[2]], 75), {
      edge: 3.4,
      dark: p.darker(metal[2], 0.5),
    }),
    p.line(d, p.darker(metal[2], 0.45), 2.6),
    p.fill(p.circle(0, -34, 17), p.lighter(gem, 0.4), `opacity=".8" filter="${p.blur(6)}"`),
    p.fill(
      p.circle(0, -34, 13),
      p.radial(['#fff', p.lighter(gem, 0.6), gem, p.darker(gem, 0.6)], 0.5, 0.5, 0.55, 0.35, 0.3),
      'stroke="#0B2C5E" stroke-width="2.6"',
    ),
  ].join('');
}

/** The lit ring that things of worth stand on, `width` wide, with its light rising from the origin. */
export function pad(width: number, color: string): string {
  // The ring is seen at a slant: a width of 200 gives an ellipse 200 wide and 60 high.
  const height = width * 0.3;
  // The beam widens upward. For a width of 200 it goes from 168 across at the origin to 224 across
  // at y = -144, and its paint fades from 0.3 at the foot to nothing at the top.
  const light = `M${-width * 0.42},0L${-width * 0.56},${-width * 0.72}H${width * 0.56}L${width * 0.42},0Z`;
  return [
    p.fill(
      light,
      p.linear([
        [color, 0, 0],
        [color, 1, 0.3],
      ]),
    ),
    p.fill(p.ellipse(0, 0, width * 0.54, height * 0.54), color, `opacity=".35" filter="${p.blur(11)}"`),
    p.fill(
      p.ellipse(0, 0, width * 0.5, height * 0.5),
      '#0A1C40',
      `fill-opacity=".7" stroke="${color}" stroke-width="4"`,
    ),
    p.line(p.ellipse(0, 0, width * 0.4, height * 0.39), '#C9F6FF', 2, 'stroke-dasharray="16 9" opacity=".8"'),
  ].join('');
}
