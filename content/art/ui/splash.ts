/*
 * Draws the emblem and the lights that go with it, each as a named picture. `emblem` builds its
 * layers around the origin, from the wings at the back to the plane in front, and `splash` moves
 * the result to its place on the canvas. The lights are marked `additive`, the emblem is not.
 */
import type { Drawing } from '../Drawing';
import * as p from './paint';
import { bigPlane } from './planes';
import { glow, wing } from './scenes';

/** The plane in a ring of steel, between golden wings. */
function emblem(): string {
  // Only the right wing is placed; the left one is its mirror image, so a change here moves both.
  const right = p.at(86, -44, wing(), 0.9);
  const ring = p.circle(0, 0, 132);
  const field = p.circle(0, 0, 112);
  const rays = p.times(12, (i) => {
    // Rays reach 130, beyond the field's radius of 112, and are cut off at its rim, so their
    // straight ends never show.
    const end = (angle: number) => [130 * Math.cos(angle), 130 * Math.sin(angle)];
    const angle = (i * Math.PI) / 6;
    return p.polygon([[0, 0], end(angle - 0.12), end(angle + 0.12)]);
  });
  return [
    right,
    `<g transform="scale(-1,1)">${right}</g>`,
    p.outline([ring], 12),
    p.part(ring, p.linear(['#FFF3B8', '#FFC64B', '#C9780F'], 60), { edge: 5, dark: '#7A3500' }),
    p.fill(
      field,
      p.radial(['#4E8BFF', '#2457DE', '#102A86'], 0.5, 0.4, 0.6),
      'stroke="#07102a" stroke-width="5"',
    ),
    p.inside(
      field,
      p.fill(rays.join(''), '#fff', 'opacity=".08"') +
        p.line(field, '#fff', 5, 'opacity=".35" transform="translate(1.5,3)"'),
    ),
    p.at(0, -8, bigPlane(), 0.6),
  ].join('');
}

/** A slanting band of light that runs over the emblem. */
const shine = () =>
  p.fill(
    'M60,0H120L60,340H0Z',
    p.linear(
      [
        ['#fff', 0, 0],
        ['#fff', 0.5, 0.85],
        ['#fff', 1, 0],
      ],
      0,
    ),
    `filter="${p.blur(5)}"`,
  );

export const splash = (): Drawing[] => [
  p.drawing('emblem', 760, 340, () => p.at(380, 176, emblem())),
  p.drawing('shine', 120, 340, shine, { additive: true, density: 0.5 }),
  p.drawing('glow', 400, 400, () => glow(200, '#4FA8FF', 0.9), { additive: true, density: 0.3 }),
  p.drawing('spark', 64, 64, () => p.fill('M32,0Q35,29 64,32Q35,35 32,64Q29,35 0,32Q29,29 32,0Z', '#fff'), {
    additive: true,
  }),
];
