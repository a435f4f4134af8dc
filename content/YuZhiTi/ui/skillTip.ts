/*
 * Builds a panel with the name, level and description of a skill, and hands those three labels to
 * the component that fills them.
 */
import { Button, Label, part, richText, RichText, type Node, type Props } from 'engine';
import { skillTips } from 'client/Script/game/item/skillTips';
import { caption, panel } from 'content/kit';

const width = 720;

/** Explains a skill. A tap puts it away. */
export function skillTip(place: Props = {}): Node {
  // The left margin is 40, so x is 40 - 360 = -320. The level ends at 320, and the description
  // wraps at the 640 between.
  const text = { anchorX: 0, x: 40 - width / 2, align: 'left' } as const;
  const tip = panel('skillTips', { width, height: 250, ...place }, [
    caption('lbl_name', { ...text, look: 'heading', color: 0xffd978, y: 80 }),
    caption('lbl_Lv', { look: 'number', size: 30, anchorX: 1, x: width / 2 - 40, y: 80, align: 'right' }),
    richText('lbl_desc', { ...text, wrap: width - 80, size: 30, color: 0xc3d5f0, y: -28 }),
  ]);
  tip.addComponent(
    part(skillTips, {
      lbl_name: tip.at('lbl_name', Label),
      lbl_Lv: tip.at('lbl_Lv', Label),
      lbl_desc: tip.at('lbl_desc', RichText),
    }),
  );
  tip.addComponent(part(Button, { press: 'none', taps: [{ operation: 'hide' }] }));
  return tip;
}
