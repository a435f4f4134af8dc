import type { Drawing } from '../Drawing';
import { blur, linear, n, picture, radial, random } from '../svg';
import { centred } from './sprites';

/** Half width, half height and seed of the clouds that drift between the ground and the planes. */
const clouds: [halfWidth: number, halfHeight: number, seed: number][] = [
  [200, 74, 8],
  [170, 62, 3],
  [240, 80, 14],
  [130, 56, 21],
];

interface Puff {
  x: number;
  y: number;
  r: number;
}

/** A few long drifts, thick in their middle. */
function puffs(w: number, h: number, seed: number): Puff[] {
  const chance = random(seed);
  return Array.from({ length: 4 }, () => {
    const [x, y, half] = [(chance() - 0.5) * w * 1.1, (chance() - 0.5) * h, w * (0.34 + chance() * 0.36)];
    const count = Math.max(6, Math.round(half / 8));
    return Array.from({ length: count }, (_, i): Puff => {
      const u = (i / (count - 1)) * 2 - 1;
      const swell = Math.max(0, 1 - u * u) ** 0.8;
      return {
        x: x + u * half + (chance() - 0.5) * 18,
        y: y - u * h * 0.22 + (chance() - 0.5) * h * 0.5 * swell,
        r: h * (0.06 + 0.44 * swell * (0.35 + chance() * 0.9)),
      };
    });
  }).flat();
}

/** Merged and blurred: shade below, the body, and a crown of light. */
function cloud(w: number, h: number, seed: number): string {
  const all = puffs(w, h, seed);
  const layer = (color: string, opacity: number, soft: number, lift: number, size: number, least = 0) => {
    const balls = all
      .filter(({ r }) => r >= least)
      .map(
        ({ x, y, r }) =>
          `<ellipse cx="${n(x - r * lift)}" cy="${n(y - r * lift * 1.5)}" rx="${n(r * size * 1.3)}" ry="${n(r * size * 0.92)}"/>`,
      );
    return `<g fill="${color}" opacity="${opacity}" ${blur(soft)}>${balls.join('')}</g>`;
  };
  return (
    layer('#6E9DB6', 0.4, 7, -0.2, 1.06) +
    layer('#C9E2EF', 0.55, 6, 0, 0.98) +
    layer('#FFFFFF', 0.6, 6, 0.24, 0.6, h * 0.16)
  );
}

export const cloudSprites: Drawing[] = clouds.map(([w, h, seed], i) =>
  centred(`cloud/${i}`, w * 1.35, h * 1.9, () => cloud(w, h, seed), { density: 0.5 }),
);

/** What lies over the whole ground: light from the top left, darker edges above and below, and passing air. */
export const airSprites: Drawing[] = [
  {
    name: 'sky/light',
    width: 960,
    height: 2048,
    density: 0.125,
    svg: () =>
      picture(() => {
        const sun = radial(120, 60, 1100, [
          [0, '#BFEFFF', 0.22],
          [1, '#BFEFFF', 0],
        ]);
        const edges = linear(0, 0, 0, 2048, [
          [0, '#06182C', 0.34],
          [0.12, '#06182C', 0.04],
          [0.85, '#06182C', 0],
          [1, '#06182C', 0.36],
        ]);
        const fill = (paint: string) => `<rect width="960" height="2048" fill="${paint}"/>`;
        return fill(edges) + fill(sun);
      }),
  },
  centred('sky/wind', 2, 170, () => {
    const paint = linear(0, -170, 0, 170, [
      [0, '#fff', 0],
      [0.5, '#fff', 0.5],
      [1, '#fff', 0],
    ]);
    return `<rect x="-1" y="-170" width="2" height="340" fill="${paint}"/>`;
  }),
];
