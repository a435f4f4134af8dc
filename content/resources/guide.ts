/*
 * Builds the pieces of the beginner guide: a pointing hand, a swelling ring, a text bubble, a
 * talking portrait, and the layer that holds it all together. The layer hands the first four to
 * GuideRunnerTs as prefabs, and they are not among its own children. What it does contain is a
 * dark sheet under an inverted mask that starts without a shape, and a column of buttons that
 * starts hidden.
 */
import { Align, button, label, Mask, node, part, prefab, rect, sprite } from 'engine';
import { GuideBoxText } from 'client/GuideEngine/GuideBoxText';
import { GuideBubbleText } from 'client/GuideEngine/GuideBubbleText';
import { GuideRunnerTs } from 'client/GuideEngine/GuideRunnerTs';
import { caption, cyanButton, frameSprite, group, iconSprite, kit, pulse } from 'content/kit';

/**
 * A function, so that each node that has to cover its parent gets an Align of its own.
 */
const fill = () => part(Align, { left: 0, right: 0, top: 0, bottom: 0 });

/** Its tip is the point that it shows. */
const finger = prefab('GuideFinger', () =>
  node('GuideFinger', {}, [iconSprite('hand', 'finger', 150, { x: 44, y: -60 })]),
);

/**
 * With these numbers the ring is largest after 0.18 seconds, is back at its size after 0.36, and
 * rests until 0.9.
 */
const light = prefab('GuideFingerLight', () =>
  node('GuideFingerLight', {}, [sprite('ring', { picture: kit('ring'), with: [pulse(0.9, 1.25)] })]),
);

const bubble = prefab('GuideBubbleText', () =>
  node('GuideBubbleText', { with: [new GuideBubbleText()] }, [
    // Lowered with the text.
    group('bg', {}, [Object.assign(frameSprite('panel', 760, 150), { y: -30 })]),
    label('label', { size: 38, bold: true, color: 0xeaf4ff, wrap: 690, align: 'center' }),
  ]),
);

/**
 * Both the panel and the words measure from the lower edge, at 111 and 211, so they keep their
 * places to each other on a screen of any height.
 */
const at = (bottom: number) => ({ at: { bottom, centerX: 0 } });

/** A portrait that talks. A tap anywhere moves on. */
const box = prefab('GuideBoxText', () => {
  const words = { size: 34, color: 0xeaf4ff, align: 'left', valign: 'top' } as const;
  // Lines break at 760, which leaves 50 on either side of the panel of 860; a text too tall for
  // 170 is made smaller.
  const room = { width: 760, height: 170, wrap: 760, fit: 'shrink' } as const;
  return node('GuideBoxText', { with: [new GuideBoxText(), fill()] }, [
    group('bg', { width: 860, height: 300, ...at(111) }, [frameSprite('popup', 860, 300)]),
    // First, since this is the label that the text is written on.
    label('label', { ...words, ...room, ...at(211) }),
    group('sp', { width: 200, height: 200, at: { bottom: 387.5, left: 70 } }, [
      iconSprite('pilot', 'pilot', 170),
      caption('lbl_name', { key: 'guide_speaker', look: 'title', anchorX: 0, x: 100, y: -30 }),
    ]),
    group('goon', { width: 300, height: 40, at: { bottom: 158.5, right: 90 } }, [
      caption('lbl', { key: 'guide_goon', look: 'small', size: 28 }),
    ]),
    button('btn_go', { width: 1024, height: 1624, press: 'none', tap: 'touchGo' }),
  ]);
});

/** For authors of guides. */
const desk = () =>
  group('debug', { active: false, at: { top: 220, left: 140 } }, [
    cyanButton('record', { text: '录制流程', tap: 'startRecordNodeTouch' }),
    cyanButton('playback', { text: '流程回放', y: -104, tap: 'playRecordNodeTouch' }),
    cyanButton('autorun', { text: '自动引导（关）', y: -208, tap: 'setAutorun' }),
  ]);

/** The layer of the beginner guide, over all screens. */
export const guideLayer = prefab('GuideLayer', () =>
  node(
    'GuideLayer',
    {
      with: [
        part(GuideRunnerTs, {
          ...{ FINGER_PREFAB: finger, FINGER_LIGHT: light },
          ...{ TEXT_PREFAB: box, TEXTPB_PREFAB: bubble },
        }),
        fill(),
      ],
    },
    [
      node('mask', { with: [part(Mask, { inverted: true, shape: [] }), fill()] }, [
        rect('bg', { color: 0x050b1c, with: [fill()] }),
      ]),
      desk(),
    ],
  ),
);
