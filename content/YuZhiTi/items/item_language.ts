/*
 * Builds a button of 380 by 80 whose whole card takes the tap, with a caption that its component
 * holds as a label.
 */
import { button, Label, part, prefab } from 'engine';
import { item_language } from 'client/Script/game/item/item_language';
import { caption, frameSprite } from 'content/kit';

const size = { width: 380, height: 80 };

export const languageCell = prefab('item_language', () => {
  // Made before the component, which needs its Label.
  const name = caption('lbl', { size: 34, color: 0xeaf4ff, width: 340 });
  const cell = part(item_language, { lbl: name.getComponent(Label)! });
  return button('item_language', { ...size, press: 'scale', tap: 'touchChange', with: [cell] }, [
    frameSprite('card', size.width, size.height),
    name,
  ]);
});
