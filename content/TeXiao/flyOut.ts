import { type ParticleData, prefab } from 'engine';
import { effect, type Layer } from './effect';

/** The wind of a flight that grows faster and faster. */
const rush = (rate: number, speed: number, size: number): ParticleData => ({
  picture: 'YuZhiTi/sky/wind',
  rate,
  life: [0.8, 1.2],
  speed: [speed, speed * 1.5],
  angle: -90,
  area: [1400, 500],
  startSize: [size, size * 1.8],
  startOpacity: 210,
  endOpacity: 120,
});

/** The sun, low behind the upper edge. */
const sun = (picture: string, largest: number, opacity: readonly number[]): Layer => ({
  picture,
  scale: [largest * 0.3, largest],
  opacity,
  easing: 'sineInOut',
});

/** A ray of it, that turns slowly. */
const ray = (angle: number, i: number): Layer => ({
  picture: 'glow/snow',
  from: 0.6,
  turn: [angle, angle + (i % 2 ? 9 : -9)],
  opacity: [0, 50, 80, 80],
  look: { width: 170 + 60 * (i % 3), height: 4600 },
});

/** When the plane has passed the upper edge. */
const gone = 3.05;

/** After the last enemy: haze turns into light, and in the end the plane is a glint in it. */
export const clearSky = prefab('clear_sky', () =>
  effect(
    'clear_sky',
    {
      length: 5,
      sparks: rush(14, 2400, 5),
      later: { from: 1.5, sparks: rush(50, 3600, 7) },
    },
    [
      sun('glow/gold', 30, [0, 120, 200, 150]),
      sun('glow/snow', 7, [0, 80, 150, 110]),
      ...[-62, -38, -17, 6, 27, 49, 70].map(ray),
      {
        picture: 'beam/snow',
        from: gone,
        to: gone + 0.5,
        scale: [0, 5, 0],
        turn: [0, 90],
      },
      {
        picture: 'ring/white',
        from: gone,
        to: gone + 0.7,
        scale: [0.2, 7],
        opacity: [255, 0],
        easing: 'quadOut',
      },
    ],
  ),
);

/** Vapour from the wings: many puffs, so large that they run into one line. */
const vapour: ParticleData = {
  picture: 'TeXiao/smoke/light',
  rate: 240,
  duration: 1.7,
  life: [1.2, 1.6],
  speed: 230,
  angle: -90,
  startSize: 50,
  endSize: 80,
  startOpacity: 38,
  endOpacity: 0,
  trailing: true,
};

/** Below the plane: a wave that puts out the shots, engines that light up, and in the end two lines in the air. */
export const flyOut = prefab('fly_out', () => {
  const made = effect('fly_out', { length: 5 }, [
    { picture: 'ring/white', to: 0.5, scale: [0.3, 24], opacity: [200, 60] },
    { picture: 'glow/azure', from: 1, to: 3.5, y: -70, scale: [0.5, 1.2, 3, 2.6, 2.6], opacity: [0, 255] },
    { picture: 'beam/azure', from: 1.5, to: 3.5, y: -74, scale: [0, 1.3, 0.8, 0.8, 0.8, 0.8] },
    ...[-62, 62].map((x): Layer => ({
      ...{ picture: 'glow/snow', from: 1.85, x, y: -16, scale: [0.2, 0.4], trail: vapour },
    })),
  ]);
  made.zIndex = -1;
  return made;
});
