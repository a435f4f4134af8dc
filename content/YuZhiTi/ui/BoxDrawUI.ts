/*
 * Builds the screen on which a drawn box drops in, with a hint to tap below it. The clip moves the
 * box and uncovers the hint; the screen's part gets both the skeleton and the animation to work
 * with.
 */
import { Animation, type Clip, node, part, prefab, Skeleton } from 'engine';
import { BoxDrawUI } from 'client/Script/game/ui/BoxDrawUI';
import { caption, overlay, pulse, rays } from 'content/kit';
import { drawBoxes } from '../chests';

/** The box falls from above, and settles. */
const entry: Clip = {
  name: 'enter',
  length: 0.9,
  tracks: [
    { path: 'box', property: 'y', keys: [[0, 1200, 'quadIn'], [0.42, 0, 'quadOut'], [0.58, 60, 'quadIn'], [0.72, 0]] }, // prettier-ignore
    { path: 'box', property: 'scaleY', keys: [[0, 1.7], [0.42, 1.25, 'quadOut'], [0.56, 1.7], [0.72, 1.55], [0.82, 1.6]] }, // prettier-ignore
    { path: 'lbl_tap', property: 'opacity', keys: [[0, 0], [0.7, 0], [0.9, 255]] }, // prettier-ignore
  ],
};

export const boxOpening = prefab('BoxDrawUI', () => {
  // This scale is also the last `scaleY` key of `entry`: pressed flat to 1.25 on landing at 0.42
  // seconds, the box is back at 1.6 by 0.82.
  const box = node('box', { scale: 1.6, with: [part(Skeleton, { data: drawBoxes })] });
  // Sits on `stage`, because the clip's paths `box` and `lbl_tap` start there; both have to remain
  // its direct children.
  const motion = part(Animation, { clips: [entry] });
  const screen = part(BoxDrawUI, { boxSpine: box.getComponent(Skeleton)!, boxAnimation: motion });
  return overlay('BoxDrawUI', { dim: 246, outside: 'touchBg', with: [screen] }, [
    node('all', {}, [
      rays('rays', { y: 40 }),
      node('stage', { with: [motion] }, [
        box,
        caption('lbl_tap', {
          ...{ key: 'shop_drawTap', look: 'over', size: 40, y: -480, width: 800 },
          with: [pulse(1.6, 1.06)],
        }),
      ]),
    ]),
  ]);
});
