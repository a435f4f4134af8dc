/*
 * Builds a popup with one rich text message above a scrolling column, making both parts first
 * because the screen component and the scroll view take them as arguments.
 */
import { Layout, part, prefab, richText, RichText, scrollView } from 'engine';
import { ShopDrawUI } from 'client/Script/game/ui/ShopDrawUI';
import { popup } from 'content/kit';

export const poolPreview = prefab('ShopDrawUI', () => {
  const message = richText('lbl_msg', { size: 30, color: 0xc3d5f0, wrap: 800, align: 'center', y: 556 });
  const screen = part(ShopDrawUI, { lbl_msg: message.getComponent(RichText)! });
  // With `resize` on, the content grows with its rows.
  const column = part(Layout, { kind: 'column', resize: true, gapY: 4 });
  return popup(
    'ShopDrawUI',
    { width: 860, height: 1290, key: 'shop_draw_Tile', close: 'touchBg', with: [screen] },
    [message, scrollView('sv', { width: 840, height: 1100, y: -44, content: { with: [column] } })],
  );
});
