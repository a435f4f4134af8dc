import { button, Label, node, part, prefab, sprite, Sprite } from 'engine';
import { item_item } from 'client/Script/game/item/item_item';
import { itemCell } from 'content/kit';

const size = 160;

/** An item with its count. Nothing of it shows before the cell is told which one. */
export const itemCells = prefab('item_item', () => {
  const glow = (quality: number) =>
    sprite(`glow${quality}`, {
      picture: `GamePictures/cell/glow_${quality}`,
      ...{ width: size * 1.2, height: size * 1.2, active: false },
    });
  const glows = [glow(4), glow(3)];
  const parts = { frame: 'bg', icon: 'icon', count: 'lbl_num', shard: 'img_E' };
  const cell = itemCell('item_item', { size, parts });
  // Lights shine round the frame, from behind it.
  [node('effect'), ...glows].forEach((light, i) => cell.add(light, i));
  const touch = button('touch', { width: size, height: size, press: 'none', tap: 'touchItem' });
  cell.add(touch);
  cell.addComponent(
    part(item_item, {
      lbl_num: cell.find('lbl_num')!.getComponent(Label),
      img_E: cell.find('img_E'),
      icon: cell.find('icon')!.getComponent(Sprite),
      bg: cell.find('bg')!.getComponent(Sprite),
      effect: cell.find('effect'),
      effect_item: glows.map((one) => one.getComponent(Sprite)!),
    }),
  );
  return cell;
});
