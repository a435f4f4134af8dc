/*
 * Builds the square cells for equipment, one for equip_item and one for delequip_item, which
 * differ only in name and component. The lights round the frame are made by qualityLights() and
 * collected again by lightsOf(), so both must agree on the names effect_item_1 to effect_item_5.
 */
import { button, Label, type Node, part, type Prefab, prefab, sprite, Sprite } from 'engine';
import { delequip_item } from 'client/Script/game/item/delequip_item';
import { equip_item } from 'client/Script/game/item/equip_item';
import { itemCell } from 'content/kit';

const size = 160;

/** Lights round a frame, from behind it: the first for the best quality, the others for the next one. */
export function qualityLights(side: number): Node[] {
  const light = (i: number, quality: number) =>
    sprite(`effect_item_${i}`, {
      picture: `GamePictures/cell/glow_${quality}`,
      ...{ width: side * 1.5, height: side * 1.5, active: false },
    });
  // Places are shares of the side, counted from the middle: with a side of 160, -0.5 becomes -80,
  // the left edge.
  const spark = (i: number, x: number, y: number) =>
    sprite(`effect_item_${i}`, {
      picture: 'GamePictures/fx/spark',
      ...{
        x: x * side,
        y: y * side,
        width: side * 0.14,
        height: side * 0.14,
        color: 0xd9b8ff,
        active: false,
      },
    });
  return [light(1, 4), light(2, 3), spark(3, -0.5, -0.48), spark(4, 0.5, 0.48), spark(5, 0.5, -0.5)];
}

/**
 * The order follows the numbers in the names, so index 0 is the glow for quality 4 and index 1
 * that for quality 3.
 */
export const lightsOf = (cell: Node): Sprite[] =>
  [1, 2, 3, 4, 5].map((i) => cell.at(`effect_item_${i}`, Sprite));

/** A piece with its level and stars. `mark` is laid over what is chosen or worn. */
const equipPrefab = (name: string, type: typeof equip_item | typeof delequip_item): Prefab =>
  prefab(name, () => {
    const parts = { frame: 'bg', icon: 'icon', level: 'lbl_lv', star: 'lbl_star', chosen: 'img_E' };
    const cell = itemCell(name, { size, parts });
    // Inserted at indexes 0 to 4, ahead of the cell's own children; added at the end, they would
    // cover the frame and icon.
    qualityLights(size).forEach((light, i) => cell.add(light, i));
    cell.add(button('touch', { width: size, height: size, press: 'none', tap: 'touchItem' }));
    cell.addComponent(
      part<equip_item | delequip_item>(type, {
        lbl_star: cell.at('lbl_star', Label),
        lbl_lv: cell.at('corner/lbl_lv', Label),
        img_E: cell.at('img_E'),
        icon: cell.at('icon', Sprite),
        bg: cell.at('bg', Sprite),
        effect_item: lightsOf(cell),
      }),
    );
    return cell;
  });

export const equipCell = equipPrefab('equip_item', equip_item);
export const scrapCell = equipPrefab('delequip_item', delequip_item);
