/*
 * Works out, when the module loads, the skeleton data of two chest models: drawBoxes for the shop
 * and idleChest for the hall. Small helpers make tracks, the clip makers join them into pose
 * clips, and model() puts the clips together with bones, slots and pictures. Clips and model meet
 * only by name: a track's path has to be a bone or slot that model() makes, and a value for 'show'
 * has to be a key in that slot's skin.
 */
import type { PoseClip, SkeletonData, SlotData, Track } from 'engine';

/** Chests that open: the one of the hall, which fills while the player is away, and those of the shop. */

const states = ['closed', 'ajar', 'open'] as const;
const chest = (paint: string, state: string) => `GamePictures/chest/${paint}_${state}`;
const light = (quality: number) => `GamePictures/fx/quality_${quality}`;
const spark = 'GamePictures/fx/spark';

const track = (path: string, property: string, ...keys: Track['keys'][number][]): Track => ({
  path,
  property,
  keys,
});
const still = (path: string, property: string, value: number | string) => track(path, property, [0, value]);

/** Lights that twinkle round a chest, one after the other. */
const sparkPlaces = [
  [-118, 84],
  [112, 58],
  [-64, 132],
  [84, 128],
] as const;
const sparks = sparkPlaces.map((_, i) => `spark${i}`);
const twinkle = (length: number) =>
  sparks.map((name, i) => {
    // Starts are spread over the first 70% of the clip, so that the last spark is out before the
    // end: with length 2 they start at 0, 0.35, 0.7 and 1.05, and the last has gone by 1.55.
    const from = (i / sparks.length) * length * 0.7;
    return track(name, 'scale', [0, 0], [from, 0], [from + 0.18, 1], [from + 0.5, 0]);
  });
/**
 * Spark slots have their picture from the start, so a clip without twinkling must hold them at
 * scale 0.
 */
const noSparks = sparks.map((name) => still(name, 'scale', 0));

/** A chest that hops and lands: `at` is the time at which it is highest. */
const hop = (at: number, height: number): Track[] => [
  track('chest', 'y', [at - 0.2, 0, 'quadOut'], [at, height, 'quadIn'], [at + 0.16, 0]),
  track(
    'chest',
    'scaleY',
    ...(
      [
        [at - 0.34, 1],
        [at - 0.2, 0.9],
        [at - 0.06, 1.06],
        [at + 0.16, 1],
        [at + 0.22, 0.91],
        [at + 0.4, 1],
      ] as const
    ).map(([time, scale]): Track['keys'][number] => [time, scale, 'sineInOut']),
  ),
];

/** Trembles harder and harder until the lid flies open, and light comes out. */
function burst(paint: string, quality: number, length: number): PoseClip {
  // The last 0.75 seconds are kept for the opening, whose keys run up to 0.4 past this moment. A
  // length of 1.5 puts it at 0.75 and one of 2.1 at 1.35, so a longer clip only trembles longer.
  const open = length - 0.75;
  const shakes = Array.from({ length: 12 }, (_, i): Track['keys'][number] => {
    const share = i / 11;
    // Sides alternate while the swing grows with time: about 0.45 at the second key, 5 at the
    // last, which falls on the moment of opening. The key added after the shakes sets the chest
    // upright 0.02 later.
    return [share * open, (i % 2 ? 1 : -1) * 5 * share];
  });
  return {
    length,
    tracks: [
      track('body', 'show', [0, `${paint}_closed`], [open, `${paint}_open`]),
      track('chest', 'angle', ...shakes, [open + 0.02, 0]),
      track(
        'chest',
        'scale',
        [0, 1],
        [open - 0.12, 0.88, 'quadOut'],
        [open + 0.1, 1.2, 'sineInOut'],
        [open + 0.4, 1.06],
      ),
      still('light', 'show', `light_${quality}`),
      track(
        'light',
        'scale',
        [0, 0.5],
        [open, 1.1, 'quadOut'],
        [open + 0.3, 3.4, 'sineInOut'],
        [length, 2.7],
      ),
      track('light', 'opacity', [0, 0.3], [open, 1], [length, 0.85]),
      track('flash', 'scale', [0, 0], [open - 0.02, 0], [open + 0.16, 3.2]),
      track('flash', 'opacity', [open, 1], [open + 0.4, 0]),
      ...twinkle(length),
    ],
  };
}

/**
 * The light begins and ends at scale 1.3, so a repeat shows no jump; the hop takes from 0.96 to
 * 1.7 and so fits into the clip.
 */
const idle = (paint: string): PoseClip => ({
  length: 2,
  tracks: [
    still('body', 'show', `${paint}_closed`),
    still('light', 'show', paint === 'steel' ? 'light_2' : 'light_4'),
    track('light', 'scale', [0, 1.3, 'sineInOut'], [1, 1.6, 'sineInOut'], [2, 1.3]),
    still('light', 'opacity', 0.6),
    still('flash', 'scale', 0),
    ...hop(1.3, 26),
    ...twinkle(2),
  ],
});

/**
 * The first paint gives the body its picture until a clip sets another. Light and flash hang on
 * the root, so the chest's hops and trembling leave them in place.
 */
function model(paints: readonly string[], animations: Record<string, PoseClip>): SkeletonData {
  const shown = (names: readonly string[], picture: (name: string) => string) =>
    Object.fromEntries(names.map((name) => [name, { picture: picture(name) }]));
  // These names, such as steel_ajar, are split at the underscore again to find the picture, so a
  // paint must not contain one.
  const bodies = paints.flatMap((paint) => states.map((state) => `${paint}_${state}`));
  const slots: SlotData[] = [
    { name: 'light', bone: 'root', show: 'light_4', additive: true },
    { name: 'body', bone: 'chest', show: `${paints[0]}_closed` },
    { name: 'flash', bone: 'root', show: 'light_4', additive: true },
    ...sparks.map((name) => ({ name, bone: `${name}_place`, show: 'spark' })),
  ];
  const lights = shown(['light_1', 'light_2', 'light_3', 'light_4'], (name) => light(Number(name.slice(-1))));
  return {
    bones: [
      { name: 'root' },
      { name: 'chest', parent: 'root' },
      ...sparkPlaces.map(([x, y], i) => ({ name: `${sparks[i]}_place`, parent: 'root', x, y })),
    ],
    slots,
    skins: {
      default: {
        light: lights,
        flash: lights,
        body: shown(bodies, (name) => chest(...(name.split('_') as [string, string]))),
        ...Object.fromEntries(sparks.map((name) => [name, { spark: { picture: spark } }])),
      },
    },
    animations,
  };
}

/** The boxes of the shop: steel for equipment, blue for planes. The better the contents, the longer it takes. */
export const drawBoxes = model(
  ['steel', 'blue'],
  Object.fromEntries(
    Object.entries({ equip_: 'steel', plane_: 'blue' }).flatMap(([prefix, paint]) => [
      [`${prefix}idle`, idle(paint)],
      ...[1, 2, 3, 4].map((quality) => [`${prefix}${quality}`, burst(paint, quality, 1.3 + quality * 0.2)]),
    ]),
  ),
);

/** How the hall's chest looks at each stage: shut, with gold in sight, and restless. */
const stage = (state: string, glow: number, more: Track[]): PoseClip => ({
  length: 2,
  tracks: [
    still('body', 'show', `blue_${state}`),
    track('light', 'scale', [0, 1.1, 'sineInOut'], [1, 1.35, 'sineInOut'], [2, 1.1]),
    still('light', 'opacity', glow),
    still('flash', 'scale', 0),
    ...more,
  ],
});

/**
 * The three open clips are the same burst of 1.5 seconds. The hit clip changes only the chest's
 * scale and sets neither picture nor light.
 */
export const idleChest = model(['blue'], {
  play1: stage('closed', 0, noSparks),
  play2: stage('ajar', 0.45, noSparks),
  play3: stage('ajar', 0.9, [...twinkle(2), ...hop(1.2, 18)]),
  ...Object.fromEntries([1, 2, 3].map((i) => [`open${i}`, burst('blue', 4, 1.5)])),
  // A coin has come in.
  hit: {
    length: 0.24,
    tracks: [
      track('chest', 'scaleY', [0, 1], [0.08, 0.92], [0.24, 1]),
      track('chest', 'scaleX', [0, 1], [0.08, 1.05], [0.24, 1]),
    ],
  },
});
