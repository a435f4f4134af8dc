/*
 * Builds the strip at the top of a page, with the player's power on the left and gold and diamonds
 * on the right. Whoever places it decides by `shop` whether the diamonds can be tapped.
 */
import { button, node, type Node, type Props, sprite } from 'engine';
import ShopExcel from 'client/Script/data/ShopExcel';
import { rowsOf } from 'client/Script/data/Table';
import { avatar, caption, currencyChip, iconSprite } from 'content/kit';

/**
 * Worked out once, when the module loads: one enabled row with a project id is enough. It governs
 * only the plus sign; the tap on the diamonds stays even if nothing is for sale.
 */
const sellsDiamonds = rowsOf(ShopExcel.shop).some(([, { projectId, isEnable }]) => projectId && isEnable);

/** The pilot with the plane's power, and the money. `shop` is called by a tap on the diamonds. */
export function topBar({ shop, ...place }: Props & { shop?: string } = {}): Node {
  return node('top', place, [
    sprite('shade', { picture: 'GamePictures/hall/top', at: { top: 0, centerX: 0 } }),
    button(
      'btn_head',
      { width: 380, height: 120, at: { top: 20, left: 16 }, press: 'scale', tap: 'touchHead' },
      [
        sprite('plate', { picture: 'GamePictures/hall/name', x: 15 }),
        iconSprite('power', 'power', 50, { x: -50 }),
        caption('lbl_fight', { look: 'goldNumber', anchorX: 0, x: -18, align: 'left', width: 150 }),
        ...avatar('avatar', { x: -130 }).children.map((part) => Object.assign(part, { x: -130 })),
      ],
    ),
    currencyChip('gold', { icon: 'gold', label: 'lbl_gold', at: { top: 49, right: 288 } }),
    currencyChip('diamond', {
      icon: 'diamond',
      label: 'lbl_diamond',
      at: { top: 49, right: 24 },
      tap: shop,
      plus: shop !== undefined && sellsDiamonds,
    }),
  ]);
}
