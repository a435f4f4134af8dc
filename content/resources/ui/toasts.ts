import { label, node, type Node, part, prefab, sprite } from 'engine';
import { showIconReward } from 'client/Script/game/tips/showIconReward';
import { showTips } from 'client/Script/game/tips/showTips';
import { AlignmentArray } from 'client/Tool/AlignmentArray';
import { frameSprite } from 'content/kit';

/** The room of a toast, by whose height older ones move up, with the frame in it. */
const plate = (width: number, height: number, step: number): Node =>
  node('bg', { width, height: step }, [frameSprite('toast', width, height, 'frame')]);

/** Texts break at 1000 of their own units: the scale keeps those lines on the screen. */
const text = (size: number) => label('lbl_str', { size, scale: 0.8, color: 0xeaf4ff });

const textToastOf = (name: string, size: number) =>
  prefab(name, () =>
    node(name, { unpaused: true, with: [new showTips()] }, [plate(400, 72, 110), text(size)]),
  );

export const textToast = textToastOf('showTips', 40);
export const numberToast = textToastOf('showNumber', 56);

export const rewardToast = prefab('showIconReward', () => {
  const row = part(AlignmentArray, { trueLeftFalseRight: false, shifting: 8 });
  const icon = sprite('icon', { width: 104, height: 104, anchorX: 0, x: -120, with: [row] });
  const count = label('lbl_str', { size: 46, bold: true, anchorX: 0, color: 0xffd978 });
  row.nodeList = [icon, count];
  return node('showIconReward', { unpaused: true, with: [new showIconReward()] }, [
    plate(300, 80, 108),
    icon,
    count,
  ]);
});
