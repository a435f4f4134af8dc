/*
 * Builds a chest that can be tapped, out of one skeleton model that serves all kinds. Each kind
 * has three clips that end in its number: trembling with the lid ajar, standing closed, and open
 * with a tick. The button carries a `RewardChest` component, which is given the kind, the skeleton
 * and the light to work with.
 */
import {
  button,
  type Node,
  node,
  part,
  Particles,
  type PoseClip,
  Skeleton,
  type SkeletonData,
  sprite,
  type Taps,
} from 'engine';
import { RewardChest } from 'client/Script/game/ui/missions/RewardChest';

/** The paint of each kind of chest, counted from 1. */
const paints = ['blue', 'violet', 'blue', 'violet'];

/**
 * A single key at time 0 holds for the whole clip. The cast keeps each key a pair; otherwise it
 * would widen to an array of mixed values.
 */
const show = (name: string) => ({ path: 'chest', property: 'show', keys: [[0, name]] as [number, string][] });
const tick = (opacity: number) => ({
  path: 'tick',
  property: 'opacity',
  keys: [[0, opacity]] as [number, number][],
});

/** Trembles, as if the lid had to hold something back. */
const tremble = {
  path: 'box',
  property: 'angle',
  keys: [0, -5, 5, -4, 4, 0, 0].map((angle, i): [number, number] => [
    [0, 0.1, 0.2, 0.3, 0.4, 0.5, 1.6][i],
    angle,
  ]),
};

/**
 * For the second paint, violet, `i` is 1 and the clips are `play2`, `stand2` and `open2`. Each of
 * them sets both the chest's picture and the tick, so nothing is left over from the clip before.
 */
const clips = Object.fromEntries(
  paints.flatMap((paint, i): [string, PoseClip][] => [
    [`play${i + 1}`, { length: 1.6, tracks: [show(`${paint}_ajar`), tick(0), tremble] }],
    [`stand${i + 1}`, { length: 0.1, tracks: [show(`${paint}_closed`), tick(0)] }],
    [`open${i + 1}`, { length: 0.1, tracks: [show(`${paint}_open`), tick(1)] }],
  ]),
);

/**
 * Two paints in three states make six names. The clips build theirs from `paints`, so a new paint
 * there needs its pictures here as well.
 */
const pictures = ['blue', 'violet'].flatMap((paint) =>
  ['closed', 'ajar', 'open'].map((state) => `${paint}_${state}`),
);

const model: SkeletonData = {
  bones: [{ name: 'box' }],
  slots: [
    { name: 'chest', bone: 'box', show: 'blue_closed' },
    { name: 'tick', bone: 'box' },
  ],
  skins: {
    default: {
      chest: Object.fromEntries(pictures.map((name) => [name, { picture: `GamePictures/chest/${name}` }])),
      tick: { tick: { picture: 'GamePictures/cell/tick', scale: 2.6, y: -20 } },
    },
  },
  animations: clips,
};

interface ChestProps {
  x: number;
  y: number;
  /** Width of the chest. */
  size: number;
  /**
   * From 1 to 4, as there are clips for no other numbers.
   */
  kind: number;
  tap: Taps;
  data?: string;
}

/** A chest to tap, whose state the screen sets. */
export function rewardChest(name: string, { size, kind, tap, data, x, y }: ChestProps): Node {
  // The model counts as 250 wide: a chest of size 125 is drawn at half scale.
  const scale = size / 250;
  const light = node('light', { active: false }, [
    sprite('glow', { picture: 'GamePictures/fx/gold', scale: scale * 1.7 }),
    node('sparks', {
      with: [
        part(Particles, {
          data: {
            picture: 'GamePictures/fx/spark',
            ...{ rate: 5, life: [0.5, 0.9], area: [size, size * 0.8], speed: [10, 30], angle: 90 },
            ...{ startSize: [size * 0.16, size * 0.34], endSize: 0, startOpacity: 255, endOpacity: 60 },
          },
        }),
      ],
    }),
  ]);
  const body = part(Skeleton, { data: model });
  const chest = part(RewardChest, { kind, model: body, light });
  // Small chests keep a tap area of at least 88 a side. One of size 60 is drawn at scale 0.24 but
  // still answers on 88 by 88.
  const side = Math.max(88, size);
  return button(name, { x, y, width: side, height: side, press: 'scale', tap, data, with: [chest] }, [
    light,
    node('ef_ui_task_box', { scale, with: [body] }),
  ]);
}
