/*
 * Draws small icons of places and people as strings of SVG markup, within about 45 units of the
 * origin on each side. Pieces are joined in painting order: later ones lie on top, so outlines and
 * shadows come before the shapes that cover them. One path string often serves as outline, filling
 * and clip alike. The hangar borrows the plane's silhouette; friends and pilot share one helmet.
 */
import { goldMetal, goldPart, steel } from './metals';
import * as p from './paint';

export function shop(): string {
  const body = p.box(-33, -8, 66, 44, 5);
  const awning =
    'M-34,-36L34,-36L42,-10C42,4 25.2,4 25.2,-8C25.2,4 8.4,4 8.4,-8C8.4,4 -8.4,4 -8.4,-8C-8.4,4 -25.2,4 -25.2,-8C-25.2,4 -42,4 -42,-10Z';
  const stripes = p.times(5, (i) => {
    // The cloth is 68 wide at the top and 84 at the hem; a fifth of each is 13.6 and 16.8, which
    // is also the width of one scallop. Stripe 1 runs from -20.4 to -6.8 above and from -25.2 to
    // -8.4 below.
    const [top, low] = [(x: number) => -34 + x * 13.6, (x: number) => -42 + x * 16.8];
    const d = `M${top(i)},-37L${top(i + 1)},-37L${low(i + 1)},-9L${low(i + 1)},3L${low(i)},3L${low(i)},-9Z`;
    return p.fill(d, p.linear(i % 2 ? ['#FFFFFF', '#C6D4EE'] : ['#FFDE8A', '#F0A326']));
  });
  return [
    p.outline([body, awning]),
    p.part(body, p.linear(['#4B7DF2', '#1F48B8']), { edge: 2.8 }),
    p.fill(p.box(-24, 8, 20, 28, 3), '#0E1F55'),
    p.fill(p.box(3, 8, 22, 17, 3), p.linear(['#D8FBFF', '#5AD8FA'])),
    p.fill(awning, '#040b22', 'opacity=".4" transform="translate(0,5)"'),
    p.inside(
      awning,
      stripes.join('') + p.line(awning, '#fff', 3, 'transform="translate(1,1.4)" opacity=".7"'),
    ),
  ].join('');
}

export function hangar(): string {
  const arch = 'M-43,36L-43,-2C-43,-24 -24,-38 0,-38C24,-38 43,-24 43,-2L43,36Z';
  const gate = 'M-31,36L-31,0C-31,-17 -17,-26 0,-26C17,-26 31,-17 31,0L31,36Z';
  return [
    p.outline([arch]),
    p.part(arch, p.linear(steel, 70), { edge: 3.6 }),
    p.fill(gate, p.linear(['#0A1638', '#1B3F8F', '#3C8BE0'])),
    p.line('M-31,8L-24,-12M31,8L24,-12M0,-26L0,-18', '#8DEBFF', 2, 'opacity=".6"'),
    p.at(0, 13, p.fill(planeSilhouette, '#fff'), 0.125),
    p.fill('M-43,30H43V36H-43Z', p.gold),
  ].join('');
}

/**
 * Holds the right half, nose to tail along x 0; p.symmetric adds the left. The hangar reads it
 * when called, so a call before this line has run would throw.
 */
export const planeSilhouette = p.symmetric(
  'M0,-200C10,-190 22,-130 28,-80L70,-30L180,70L186,110L120,104L64,112L100,170L100,196L30,176L0,190',
);

export function home(): string {
  const roof = 'M0,-42L45,-4L36,6L0,-24L-36,6L-45,-4Z';
  const body = 'M-29,-6L0,-30L29,-6L29,36L-29,36Z';
  return [
    p.outline([roof, body]),
    p.part(body, p.linear(['#FFFFFF', '#D0DCF3', '#9BAED8'], 80), { edge: 2.8 }),
    p.fill(p.box(-10, 10, 20, 26, 4), p.linear(['#2C6BFF', '#1636A0'])),
    p.fill('M0,-20L10,-10L10,-4L0,-13L-10,-4L-10,-10Z', '#2C6BFF'),
    p.fill(roof, '#0a1740', 'opacity=".35" transform="translate(0,5)"'),
    goldPart(roof, 3),
  ].join('');
}

export function bag(): string {
  const body = p.rounded([
    [-30, -22, 14],
    [30, -22, 14],
    [34, 36, 10],
    [-34, 36, 10],
  ]);
  const pocket = p.box(-22, 6, 44, 26, 7);
  const sides = [p.box(-41, 0, 12, 28, 5), p.box(29, 0, 12, 28, 5)];
  const handle = 'M-13,-22C-13,-42 13,-42 13,-22';
  // The handle is stroked twice on one path, 14 wide in ink and then 7 in colour, which leaves 3.5
  // of ink on either side. The body comes after the side pockets because it overlaps their inner
  // edges.
  return [
    p.line(handle, p.ink, 14),
    p.outline([body, ...sides]),
    p.line(handle, '#C9780F', 7),
    p.part(sides[0], p.linear(['#4B7DF2', '#1F48B8']), { edge: 2 }),
    p.part(sides[1], p.linear(['#2B55CC', '#173589']), { edge: 2 }),
    p.part(body, p.linear(['#7FA9FF', '#3568EA', '#1B40AE'], 75), { edge: 3.4 }),
    p.part(pocket, p.linear(['#4A7DF5', '#2450C4']), { edge: 2.6 }),
    p.line('M-30,-6L30,-6', '#0E2468', 3, 'opacity=".6"'),
    p.fill(p.box(-9, -13, 18, 15, 4), p.linear(goldMetal), 'stroke="#6B3500" stroke-width="2"'),
    p.line('M-16,15L16,15', p.gold, 4, p.roundEnds),
  ].join('');
}

function helmet(x: number, y: number, scale: number, color: string): string {
  const shell = 'M-26,10C-30,-26 -14,-36 0,-36C14,-36 30,-26 26,10C24,22 14,28 0,28C-14,28 -24,22 -26,10Z';
  const visor = 'M-21,-4C-20,-14 20,-14 21,-4C22,8 16,15 0,15C-16,15 -22,8 -21,-4Z';
  // The coloured strip starts above the shell and is clipped to it; its lower end at y -10
  // disappears under the visor, whose top is at -11.5 in the middle.
  const head = [
    p.outline([shell], 7),
    p.part(shell, p.linear(['#FFFFFF', '#D3DEF4', '#8799C6'], 60), { edge: 3 }),
    p.inside(shell, p.fill('M-6,-40L6,-40L5,-10L-5,-10Z', color)),
    p.fill(visor, '#0C1A48'),
    p.part(visor, p.linear(['#FFE9A0', '#FFB23E', '#B85A12'], 50), { edge: 2, depth: 0.3 }),
    p.fill('M-15,-4C-12,-9 -4,-10 0,-10L-6,10C-12,9 -16,4 -15,-4Z', '#fff', 'opacity=".55"'),
  ];
  return p.at(x, y, head.join(''), scale);
}

export function friends(): string {
  const far = 'M-4,40C-4,18 8,12 20,12C34,12 44,20 44,40Z';
  const near = 'M-44,42C-44,18 -32,12 -14,12C4,12 16,18 16,42Z';
  // The far friend is finished, helmet included, before the near one's outline, so that this
  // outline cuts across the far figure.
  return [
    p.outline([far]),
    p.part(far, p.linear(['#8A5AE6', '#4A2498'])),
    helmet(21, -9, 0.72, '#9A5CF0'),
    p.outline([near]),
    p.part(near, p.linear(['#5E92FF', '#1B46C8']), { edge: 2.8 }),
    helmet(-14, -8, 0.9, '#2C6BFF'),
  ].join('');
}

export const pilot = (color = '#2C6BFF') => helmet(0, 2, 1.28, color);
