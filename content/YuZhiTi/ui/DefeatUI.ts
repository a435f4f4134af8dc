/*
 * Builds the screen after a lost battle: the flown plane sinks burning above three hints and the
 * buttons to leave or try again. The wreck is a skeleton written out here, with bones for the
 * plane, two fires and six balls of smoke, and the real plane's model is attached to its bone.
 * `enter` brings the plane down, and `idle` then sways it and lets the smoke rise. Separate clips
 * fade the screen itself.
 */
import {
  Align,
  Animation,
  BlockInput,
  type Clip,
  node,
  type Node,
  part,
  plain,
  prefab,
  Skeleton,
  type SkeletonData,
  sprite,
  type Track,
} from 'engine';
import { DefeatUI } from 'client/Script/game/ui/DefeatUI';
import { caption, cyanButton, frameSprite, goldButton, titlePlate } from 'content/kit';
import { flownPlane } from '../FlownPlane';

/**
 * Gathers any number of keys into one track, so that the tables below stay short.
 */
const keys = (path: string, property: string, ...list: Track['keys']): Track => ({
  path,
  property,
  keys: list,
});

/**
 * The numbers name bones, slots and tracks alike, and their count sets the time between two balls:
 * 3 seconds / 6 = 0.5.
 */
const puffs = [0, 1, 2, 3, 4, 5];
/** Seconds that a ball of smoke rises. */
const rise = 3;

/** Smoke that rises from the wreck without end: each ball begins at another moment. */
const puff = (i: number): Track[] => {
  const name = `smoke${i}`;
  // The moment within the loop when this ball starts anew at the bottom: 0 for the first, 2.5 for
  // the last.
  const start = (i * rise) / puffs.length;
  const course = (property: string, from: number, to: number): Track => {
    // The value that the ball has reached when the loop turns over. For ball 2, `start` is 1, so
    // `y` is 420 * (3 - 1) / 3 = 280.
    const now = from + ((to - from) * (rise - start)) / rise;
    // First and last key are equal, so the loop has no jump. Ball 2 goes from 280 to 420 within a
    // second, drops to 0 in a thousandth and is at 280 again after 3 seconds.
    return keys(name, property, [0, now], [start, to], [start + 0.001, from], [rise, now]);
  };
  // Opacity reaches 0 just as the height springs back, which hides the jump.
  return [course('y', 0, 420), course('scale', 0.5, 1.7), course('opacity', 0.4, 0)];
};

/** The plane sinks, on fire. */
const wreck: SkeletonData = {
  bones: [
    { name: 'plane' },
    // Fire burns upwards, whatever the plane does.
    { name: 'left', parent: 'plane', x: -68, y: -46, angle: -154 },
    { name: 'right', parent: 'plane', x: 90, y: -20, angle: -154 },
    ...puffs.map((i) => ({ name: `smoke${i}`, x: (i % 3) * 90 - 110, y: 20, scaleX: 6, scaleY: 6 })),
  ],
  slots: [
    ...puffs.map((i) => ({ name: `smoke${i}_part`, bone: `smoke${i}` })),
    { name: 'left_part', bone: 'left' },
    { name: 'right_part', bone: 'right' },
  ],
  skins: {
    default: {
      left_part: { left_part: { picture: 'TeXiao/blaze/0', y: 60 } },
      right_part: { right_part: { picture: 'TeXiao/blaze/2', y: 60, scale: 0.8 } },
      ...Object.fromEntries(
        puffs.map((i) => [`smoke${i}_part`, { [`smoke${i}_part`]: { picture: 'TeXiao/smoke/light' } }]),
      ),
    },
  },
  animations: {
    enter: {
      length: 0.9,
      tracks: [
        keys('plane', 'y', [0, 500, 'cubicOut'], [0.9, 0]),
        keys('plane', 'angle', [0, 10, 'cubicOut'], [0.9, 152]),
        keys('plane', 'scale', [0, 1.3, 'cubicOut'], [0.9, 1]),
        ...puffs.map((i) => keys(`smoke${i}`, 'opacity', [0, 0])),
      ],
    },
    idle: {
      length: rise,
      tracks: [
        keys('plane', 'angle', [0, 152, 'sineInOut'], [rise / 2, 157, 'sineInOut'], [rise, 152]),
        ...puffs.flatMap(puff),
      ],
    },
  },
};

const covers = () => part(Align, { left: 0, right: 0, top: 0, bottom: 0 });
const fade = (name: string, from: number, to: number): Clip => ({
  name,
  length: 0.2,
  tracks: [keys('', 'opacity', [0, from], [0.2, to])],
});

/** A way to grow stronger, and what leads there. */
const hint = (row: number): Node[] => {
  // Rows are 152 apart and 132 high, which leaves gaps of 20: they lie at -92, -244 and -396.
  // Names count from 1, but the button's data counts from 0, so `btn_3` sends '2'.
  const y = 60 - row * 152;
  return [
    Object.assign(frameSprite('row', 860, 132, `bgLine${row}`), { y }),
    caption(`lbl_${row}`, { size: 34, color: 0xeaf4ff, x: -120, y, wrap: 540, width: 540, align: 'left' }),
    cyanButton(`btn_${row}`, {
      icon: 'arrow',
      width: 190,
      x: 310,
      y,
      tap: 'touchJump',
      data: String(row - 1),
    }),
  ];
};

export const defeat = prefab('DefeatUI', () => {
  const victory = part(Skeleton, { data: wreck });
  // `enter` ends with the plane at 152 degrees, where `idle` begins and ends, so one passes into
  // the other without a jerk. The fires' -154 nearly cancels that turn.
  const figure = node('victory', { y: 420, with: [victory] });
  // Below its fire.
  victory.attach(flownPlane('model', { scale: 2.6, zIndex: -3 }), 'plane');
  // At the same height as `figure`, but a child of `bg`, so it shines behind the wreck.
  const glow = sprite('glow', {
    picture: 'GamePictures/fx/white',
    color: 0xd03a5a,
    scale: 10,
    y: 420,
    opacity: 120,
  });
  const bg = sprite('bg', { picture: plain, color: 0x14204a, with: [covers()] }, [glow]);
  // The part is given the skeleton under the name `victory`, though it holds the wreck here.
  const screen = part(DefeatUI, { bg, victory, isPlayAnimation: true });
  const motion = part(Animation, { clips: [fade('open', 0, 255), fade('close', 255, 0)], playOnLoad: true });
  return node('DefeatUI', { with: [covers(), motion, screen, new BlockInput()] }, [
    bg,
    figure,
    caption('lbl_reached', {
      ...{ look: 'title', size: 44, color: 0xffd978, outline: { color: 0x5a2a00, width: 5 } },
      ...{ y: 800, wrap: 820 },
    }),
    titlePlate('plate', { key: 'tips_defeatTips', label: 'lbl_font', y: 66, width: 760, size: 42 }),
    ...[1, 2, 3].flatMap(hint),
    cyanButton('btn_back', {
      key: 'tips_defeatBack',
      label: 'lbl_back',
      x: -235,
      y: -690,
      width: 340,
      height: 116,
      tap: 'touchEnd',
    }),
    goldButton('btn_again', {
      key: 'tips_defeatAgain',
      x: 185,
      y: -690,
      width: 440,
      height: 116,
      tap: 'touchAgain',
    }),
  ]);
});
