/*
 * Builds the cell of a plane and the row that tells what a star brings. The cell takes the
 * children of an item cell and the lights used for equipment, and lifts them together so that a
 * strip stays free below for stars or shards. Both prefabs finish their tree first and then look
 * up its nodes by name for the component, so the names in the two halves must match.
 */
import { button, Label, part, prefab, sprite, Sprite } from 'engine';
import { plane_item } from 'client/Script/game/item/plane_item';
import { planeUp_Item } from 'client/Script/game/item/planeUp_Item';
import { caption, group, iconSprite, itemCell, kit, listRow, redDot } from 'content/kit';
import { lightsOf, qualityLights } from './equipment';

const size = 160;
/**
 * The 46 beyond the picture's 160 are the strip below it.
 */
const height = 206;

/** A plane, with its stars or its shards below. */
export const planeCell = prefab('plane_item', () => {
  // Only a source of nodes: its children go straight into the cell, which is why bg and icon are
  // found there later without a path through 'picture'.
  const picture = itemCell('picture', { size, parts: { frame: 'bg', icon: 'icon' } });
  // No numbers lie over a plane: it can be larger than other things.
  Object.assign(picture.at('icon'), { width: size * 0.92, height: size * 0.92 });
  // 160 * 1.2 = 192, so the mark of the chosen plane reaches 16 beyond the picture on each side.
  const whole = { width: size * 1.2, height: size * 1.2 };
  // (206 - 160) / 2 = 23. Lifted by that, the picture's top lies at 23 + 80 = 103, the top of the
  // cell.
  const above = (height - size) / 2;
  // The lift is added to whatever y a child has, so places in this list are counted from the
  // picture's centre: the tick at 66 ends up at 89.
  const cell = group(
    'plane_item',
    { width: size, height },
    [
      ...qualityLights(size),
      ...picture.children,
      sprite('img_select', { picture: 'GamePictures/cell/chosen', ...whole }),
      sprite('img_E', { picture: 'GamePictures/cell/tick', x: -66, y: 66, scale: 0.95 }),
      redDot('redDot_plane', { x: 66, y: 66 }),
    ].map((child) => Object.assign(child, { y: child.y + above })),
  );
  // 23 - 80 - 26 = -83, which is 26 under the picture's lower edge. What is added from here on is
  // not lifted, so its y counts from the centre of the cell.
  const below = above - size / 2 - 26;
  // A tiled picture repeats along its width, so the width sets how many stars show, and 0 shows
  // none.
  cell.add(sprite('img_star', { picture: kit('star_small'), kind: 'tiled', width: 0, height: 34, y: below }));
  cell.add(iconSprite('img_Piece', 'piece', 36, { x: -62, y: below }));
  cell.add(caption('lbl_piece', { look: 'over', size: 28, x: 16, y: below, width: 112 }));
  // Added last so that it lies over everything else, and as high as the whole cell, so the strip
  // below takes taps as well.
  cell.add(button('touch', { width: size, height, press: 'none', tap: 'touchItem' }));
  cell.addComponent(
    part(plane_item, {
      lbl_piece: cell.at('lbl_piece', Label),
      img_Piece: cell.at('img_Piece'),
      img_E: cell.at('img_E'),
      img_select: cell.at('img_select'),
      img_star: cell.at('img_star'),
      icon: cell.at('icon', Sprite),
      bg: cell.at('bg', Sprite),
      effect_item: lightsOf(cell),
    }),
  );
  return cell;
});

/** What a star of a plane brings. The stars stand below it: names of skills need the whole width. */
export const starBonus = prefab('planeUp_Item', () => {
  const text = { anchorX: 0, align: 'left', size: 30 } as const;
  // The magnifier is anchored at its left edge, so its middle is at x 44, half of its width of 88.
  // That is why both of its pictures stand there.
  const row = listRow('planeUp_Item', { width: 800, height: 117 }, [
    sprite('sp_star', {
      picture: kit('star_large'),
      ...{ kind: 'tiled', height: 47, anchorX: 0, x: -370, y: -26 },
    }),
    caption('lbl', { ...text, x: -366, color: 0xeaf4ff }),
    caption('lbl_val', { ...text, look: 'gain', size: 30 }),
    button('img_bigmir', { width: 88, height: 88, anchorX: 0, press: 'scale', tap: 'touchMagnifier' }, [
      sprite('round', { picture: kit('round'), scale: 0.52, x: 44 }),
      iconSprite('icon', 'info', 40, { x: 44 }),
    ]),
    iconSprite('img_lock', 'lock', 60, { x: 350 }),
  ]);
  row.addComponent(
    part(planeUp_Item, {
      sp_star: row.at('sp_star', Sprite),
      lbl: row.at('lbl', Label),
      lbl_val: row.at('lbl_val', Label),
      img_bigmir: row.at('img_bigmir'),
      img_lock: row.at('img_lock'),
    }),
  );
  return row;
});
