import { Animation, type Clip, type EasingName, node, part, prefab, sprite, type Track } from 'engine';
import { EffectAutoPlay } from 'client/Tool/gameWork/EffectAutoPlay';
import { icon, kit } from 'content/kit/names';

const course = (property: string, length: number, from: number, to: number, easing: EasingName): Track => ({
  path: 'light',
  property,
  keys: [
    [0, from, easing],
    [length, to],
  ],
});

/** A light that spreads and fades. */
const spread = (name: string, picture: string, length: number, size: number) => {
  const clip: Clip = {
    name: 'play',
    length,
    tracks: [
      course('scale', length, size / 4, size, 'cubicOut'),
      course('opacity', length, 255, 0, 'quadIn'),
    ],
  };
  return prefab(name, () =>
    node(name, { with: [part(Animation, { clips: [clip] }), new EffectAutoPlay()] }, [
      sprite('light', { picture }),
    ]),
  );
};

/** Where a finger has touched the interface. */
export const click = spread('interface_click', kit('ring'), 0.36, 1);
/** A coin has reached the chest of the hall. */
export const coinArrives = spread('coin_arrives', 'GamePictures/fx/gold', 0.35, 0.8);
/** Behind a reward that appears, in the colour of its quality. */
export const rewardLight = spread('rewardUI_Item_Light', 'GamePictures/fx/white', 0.5, 1.6);

const thumbRises: Clip = {
  name: 'play',
  length: 0.8,
  tracks: [
    course('y', 0.8, 10, 130, 'cubicOut'),
    course('scale', 0.3, 0.5, 1.1, 'backOut'),
    course('opacity', 0.8, 255, 0, 'cubicIn'),
  ],
};
/** A thumb that rises from the button that gives a like. */
export const thumbsUp = prefab('thumbs_up', () =>
  node('thumbs_up', { with: [part(Animation, { clips: [thumbRises] }), new EffectAutoPlay()] }, [
    sprite('light', { picture: icon('like') }),
  ]),
);
