import { button, Label, node, part, type Prefab, prefab, sprite, Sprite } from 'engine';
import { item_item } from 'client/Script/game/item/item_item';
import { mail_item2 } from 'client/Script/game/item/mail_item2';
import { itemCell } from 'content/kit';

interface ItemProps {
  /** Visible side. */
  size?: number;
  /** Side of the node, where lists lay the cells out by another size. */
  room?: number;
  /** A tap shows the item's details. */
  touch?: boolean;
  type?: typeof item_item;
}

/** An item with its count. Nothing of it shows before the cell is told which one. */
const itemPrefab = (name: string, props: ItemProps = {}): Prefab =>
  prefab(name, () => {
    const { size = 160, room = size, touch = true, type = item_item } = props;
    const glow = (quality: number) =>
      sprite(`glow${quality}`, {
        picture: `GamePictures/cell/glow_${quality}`,
        ...{ width: size * 1.2, height: size * 1.2, active: false },
      });
    const glows = [glow(4), glow(3)];
    const parts = { frame: 'bg', icon: 'icon', count: 'lbl_num', shard: 'img_E' };
    const cell = itemCell(name, { size, parts });
    cell.setSize(room, room);
    // Lights shine round the frame, from behind it.
    [node('effect'), ...glows].forEach((light, i) => cell.add(light, i));
    if (touch) cell.add(button('touch', { width: size, height: size, press: 'none', tap: 'touchItem' }));
    cell.addComponent(
      part(type, {
        lbl_num: cell.at('lbl_num', Label),
        img_E: cell.at('img_E'),
        icon: cell.at('icon', Sprite),
        bg: cell.at('bg', Sprite),
        effect: cell.at('effect'),
        effect_item: glows.map((one) => one.getComponent(Sprite)!),
      }),
    );
    return cell;
  });

export const itemCells = [
  itemPrefab('item_item'),
  // In the rows of missions and in the previews of chests.
  itemPrefab('item_task', { size: 84, room: 140 }),
  itemPrefab('item_sign', { size: 140, touch: false }),
  itemPrefab('mail_item2', { size: 144, type: mail_item2 }),
];
