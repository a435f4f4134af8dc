import { Align, label, Mask, node, part, prefab, rect, sprite } from 'engine';
import { GuideBubbleText } from 'client/GuideEngine/GuideBubbleText';
import { GuideRunnerTs } from 'client/GuideEngine/GuideRunnerTs';
import { frameSprite, iconSprite, kit, pulse } from 'content/kit';

const fill = () => part(Align, { left: 0, right: 0, top: 0, bottom: 0 });

/** Its tip is the point that it shows. */
const finger = prefab('GuideFinger', () =>
  node('GuideFinger', {}, [iconSprite('hand', 'finger', 150, { x: 44, y: -60 })]),
);

const light = prefab('GuideFingerLight', () =>
  node('GuideFingerLight', {}, [sprite('ring', { picture: kit('ring'), with: [pulse(0.9, 1.25)] })]),
);

const bubble = prefab('GuideBubbleText', () =>
  node('GuideBubbleText', { with: [new GuideBubbleText()] }, [
    node('bubble', {}, [
      frameSprite('panel', 760, 150),
      label('lbl', { size: 38, bold: true, color: 0xeaf4ff, wrap: 690, align: 'center' }),
    ]),
  ]),
);

/** The layer of the beginner guide, over all screens. */
export const guideLayer = prefab('GuideLayer', () =>
  node(
    'GuideLayer',
    {
      with: [
        part(GuideRunnerTs, { FINGER_PREFAB: finger, FINGER_LIGHT: light, TEXTPB_PREFAB: bubble }),
        fill(),
      ],
    },
    [
      node('mask', { with: [part(Mask, { inverted: true, shape: [] }), fill()] }, [
        rect('bg', { color: 0x050b1c, with: [fill()] }),
      ]),
    ],
  ),
);
