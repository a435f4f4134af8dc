/*
 * Builds a list row with a caption at its left, which its component holds as a label, and a button
 * at its right that calls touchJump.
 */
import { Label, part, prefab } from 'engine';
import { jump_item } from 'client/Script/game/item/jump_item';
import { caption, cyanButton, listRow } from 'content/kit';

/**
 * The text may run from -300 to 40; the button begins at 210 - 110 = 100.
 */
export const jumpCell = prefab('jump_item', () => {
  const name = caption('lbl', { anchorX: 0, align: 'left', x: -300, size: 34, width: 340 });
  const cell = part(jump_item, { lbl: name.getComponent(Label)! });
  return listRow('jump_item', { width: 700, height: 120, with: [cell] }, [
    name,
    cyanButton('btn_jump', { key: 'jump_item_Go', width: 220, x: 210, tap: 'touchJump' }),
  ]);
});
