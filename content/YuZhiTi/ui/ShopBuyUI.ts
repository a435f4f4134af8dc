/*
 * Builds the popup in which a quantity is chosen and bought: an item cell with name and
 * description, a number with a slider between minus and plus, and a buy button that carries the
 * price. The glows are made before the screen component because it takes their Sprite parts, and
 * the same nodes then go into the popup as children.
 */
import { layout, part, prefab, Sprite, sprite } from 'engine';
import { ShopBuyUI } from 'client/Script/game/ui/ShopBuyUI';
import { caption, goldButton, itemCell, popup, slider, squareButton } from 'content/kit';

const size = 190;

export const quantityPopup = prefab('ShopBuyUI', () => {
  // The order matters to whoever reads `effect_item`: index 0 is quality 4 and index 1 is quality
  // 3. Both start hidden. At 190 * 1.2 = 228 they reach 19 past the cell on each side.
  const glows = [4, 3].map((quality) =>
    sprite(`glow${quality}`, {
      picture: `GamePictures/cell/glow_${quality}`,
      ...{ width: size * 1.2, height: size * 1.2, x: -246, y: 150, active: false },
    }),
  );
  const screen = part(ShopBuyUI, { effect_item: glows.map((one) => one.getComponent(Sprite)!) });
  return popup(
    'ShopBuyUI',
    // Toasts come up between the description and the quantity.
    { width: 800, height: 700, y: 150, key: 'tips_shopBuyTile', close: 'touchEnd', with: [screen] },
    [
      ...glows,
      itemCell('cell', { size, x: -246, y: 150 }),
      caption('lbl_name', {
        look: 'heading',
        size: 42,
        color: 0xffd978,
        anchorX: 0,
        x: -120,
        y: 210,
        align: 'left',
        width: 460,
      }),
      caption('lbl_desc', { size: 30, anchorX: 0, anchorY: 1, x: -120, y: 176, align: 'left', wrap: 460 }),
      caption('lbl_num', { look: 'number', y: -6, width: 640 }),
      squareButton('btn_less', { icon: 'minus', x: -312, y: -92, tap: 'touchLess' }),
      slider('slider', { width: 440, y: -92, tap: 'touchSlider' }),
      squareButton('btn_add', { icon: 'plus', x: 312, y: -92, tap: 'touchAdd' }),
      goldButton('btn_buy', { width: 400, height: 120, y: -238, tap: 'touchBuy' }, [
        layout('price', { kind: 'row', resize: true, gapX: 10, height: 70, y: 6 }, [
          sprite('sp_icon', { width: 64, height: 64 }),
          caption('lbl_price', { font: 'title', size: 50 }),
        ]),
      ]),
    ],
  );
});
