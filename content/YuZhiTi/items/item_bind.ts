/*
 * Builds a list row with an icon, a name, and a button and a tip that share one place at its
 * right, and gives its component three icons in a fixed order.
 */
import { part, prefab } from 'engine';
import { item_bind } from 'client/Script/game/item/item_bind';
import { caption, cyanButton, icon, iconSprite, listRow } from 'content/kit';

const width = 660;
/**
 * 660 / 2 - 138 = 192: a button 240 wide ends at 312, which is 18 short of the row's edge at 330.
 */
const right = width / 2 - 138;

export const bindCell = prefab('item_bind', () => {
  const iconList = ['phone', 'friends', 'server'].map(icon);
  return listRow('item_bind', { width, height: 130, with: [part(item_bind, { iconList })] }, [
    iconSprite('icon', 'phone', 76, { x: -256 }),
    caption('lbl_name', { size: 34, anchorX: 0, x: -200, align: 'left', width: 256 }),
    cyanButton('btn_bind', { width: 240, x: right, tap: 'touchBind' }),
    caption('lbl_tips', { look: 'title', size: 34, x: right, y: 4, width: 190 }),
  ]);
});
