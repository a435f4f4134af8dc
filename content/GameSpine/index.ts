import {
  type BundleSource,
  type EasingName,
  type Key,
  pictures,
  type PoseClip,
  type SkeletonData,
  type Track,
} from 'engine';
import { flameSize } from 'content/art/battle/flames';
import { playerPlanes } from 'content/art/battle/playerPlanes';

interface Flame {
  name: string;
  x: number;
  y: number;
  width: number;
  length: number;
}

/** The exhausts of a plane, on both sides. Drawings count their heights downwards. */
function flamesOf(model: string): Flame[] {
  const engines = playerPlanes[model].engines ?? [];
  return engines.flatMap(([x, y, width, length = 44], i) =>
    (x ? [-x, x] : [0]).map((side, k) => ({ name: `flame${i}_${k}`, x: side, y: -y, width, length })),
  );
}

const shade = (path: string, opacity: number): Track => ({ path, property: 'opacity', keys: [[0, opacity]] });

const flicker = ({ name }: Flame, i: number): Track => ({
  path: name,
  property: 'scaleY',
  keys: [
    [0, 1],
    [0.08, i % 2 ? 1.12 : 0.84],
    [0.16, i % 2 ? 0.88 : 1.1],
    [0.24, 1],
  ],
});

const idle = (flames: Flame[]): PoseClip => ({
  length: 0.24,
  tracks: [shade('farShadow', 0.42), shade('nearShadow', 0.5), ...flames.map(flicker)],
});

/** On its side, a plane is as wide as its body is high. */
const edge = 0.14;
/** How wide it shows while it rolls once about its long axis; below 0, one sees it from below. */
const rolling: [time: number, width: number, easing?: EasingName][] = [
  [0, 1, 'sineIn'],
  [0.2, edge],
  [0.201, -edge, 'sineOut'],
  [0.4, -1, 'sineIn'],
  [0.6, -edge],
  [0.601, edge, 'sineOut'],
  [0.8, 1],
];

const roll = (flames: Flame[]): PoseClip => ({
  length: 0.8,
  tracks: [
    ...['plane', 'near', 'far'].map((path): Track => ({ path, property: 'scaleX', keys: rolling })),
    ...flames.map(({ name, x }): Track => {
      const keys = rolling.map(([time, width, easing]): Key => [time, (width - 1) * x, easing]);
      return { path: name, property: 'x', keys };
    }),
  ],
});

/** In the hangar: the engines are off, and the ground is near. */
const stand = (flames: Flame[]): PoseClip => ({
  length: 1,
  tracks: [
    shade('farShadow', 0),
    shade('nearShadow', 0.5),
    ...flames.map(({ name }) => shade(`${name}_light`, 0)),
  ],
});

/** A player's plane: one shadow close below it and one far down, its flames, and the plane itself. */
function playerModel(model: string): SkeletonData {
  const flames = flamesOf(model);
  const picture = (name: string) => `GameSpine/${model}/${name}`;
  const shown = (name: string, rest = {}) => ({ [name]: { picture: picture(name), ...rest } });
  return {
    bones: [
      { name: 'plane' },
      { name: 'near', x: 7, y: -13 },
      { name: 'far', x: 64, y: -108, scaleX: 0.6, scaleY: 0.6 },
      ...flames.map(({ name, x, y, width, length }) => ({
        ...{ name, x, y },
        scaleX: width / flameSize.width,
        scaleY: length / flameSize.length,
      })),
    ],
    slots: [
      { name: 'farShadow', bone: 'far', show: 'plane_shadow' },
      { name: 'nearShadow', bone: 'near', show: 'plane_shadow' },
      ...flames.map(({ name }) => ({ name: `${name}_light`, bone: name, show: 'flame' })),
      { name: 'body', bone: 'plane', show: 'plane' },
    ],
    skins: {
      default: {
        farShadow: shown('plane_shadow'),
        nearShadow: shown('plane_shadow'),
        body: shown('plane'),
        ...Object.fromEntries(flames.map(({ name }) => [`${name}_light`, shown('flame')])),
      },
      // The same plane in finer detail.
      hall: { body: { plane: { picture: picture('large') } } },
    },
    animations: { idle: idle(flames), roll: roll(flames), stand: stand(flames) },
  };
}

const models = new Map<string, SkeletonData>();

/** "player_role_1001/player_role_1001": a model lies in the folder of its name. */
function find(path: string): SkeletonData | undefined {
  const [folder, name] = path.split('/');
  if (folder !== name || !(name in playerPlanes)) return undefined;
  if (!models.has(name)) models.set(name, playerModel(name));
  return models.get(name);
}

/** Jointed models. */
export const bundle: BundleSource = {
  get: (path, kind = 'skeleton') => (kind === 'skeleton' ? find(path) : undefined),
  list: (folder, kind = 'skeleton') =>
    kind === 'skeleton'
      ? Object.keys(playerPlanes)
          .map((name) => `${name}/${name}`)
          .filter((path) => path.startsWith(folder))
      : [],
  pages: (path) => pictures.pagesOf(pictures.names(`GameSpine/${path.split('/')[0]}/`)),
};
