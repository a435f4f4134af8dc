/*
 * Builds the details of one item: its picture in a cell with lights for its quality, name, count
 * and description beside it, and a lower half with two panels. The use panel starts hidden and the
 * panel of sources starts shown. Once the popup exists, the lights are looked up in it and handed
 * to the ItemUI component.
 */
import { Layout, part, prefab, ProgressBar, scrollView, sprite } from 'engine';
import { ItemUI } from 'client/Script/game/ui/ItemUI';
import { caption, cellFrame, goldButton, group, popup, slider, squareButton } from 'content/kit';
import { lightsOf, qualityLights } from '../items/equipment';

/**
 * Centre of the cell. The frame, the icon, the shard picture and the lights all hang on it, so
 * moving the cell is one change here.
 */
const cell = { x: -272, y: 250 };
/**
 * Anchored at the left edge: the cell is 228 wide and ends at x -158, so the text begins 8 units
 * beside it.
 */
const text = { anchorX: 0, align: 'left', x: -150 } as const;

/** For items that can be used, of which the bag has none yet. */
const use = () =>
  group('usePanel', { y: -190, active: false }, [
    caption('lbl_itemNum', { look: 'number', y: 92 }),
    squareButton('btn_less', { icon: 'minus', x: -310 }),
    slider('slider', { width: 460, tap: 'sliderListen', with: [new ProgressBar()] }),
    squareButton('btn_add', { icon: 'plus', x: 310 }),
    goldButton('btn_out', { key: 'tips_ItemUse', width: 360, y: -130, tap: 'touchUse' }),
  ]);

const sources = () =>
  group('jumpPanel', { y: -170 }, [
    caption('lbl_access', { key: 'tips_ItemAccess', look: 'heading', y: 190, width: 700 }),
    scrollView('sv', {
      ...{ width: 760, height: 330, y: -10 },
      content: { with: [part(Layout, { kind: 'column', gapY: 20 })] },
    }),
  ]);

/**
 * The lights come laid out around their own origin, so each is shifted by the cell's centre; one
 * at 0, 0 lands at -272, 250.
 */
export const itemDetails = prefab('ItemUI', () => {
  const screen = part(ItemUI);
  const made = popup(
    'ItemUI',
    { width: 840, height: 820, key: 'tips_ItemTile', outside: 'touchEnd', with: [screen] },
    [
      ...qualityLights(190).map((light) =>
        Object.assign(light, { x: light.x + cell.x, y: light.y + cell.y }),
      ),
      sprite('iconbg', { picture: cellFrame(0), ...cell, width: 228, height: 228 }),
      sprite('icon', { ...cell, width: 148, height: 148 }),
      sprite('img_kuang_suipian', { picture: 'GamePictures/cell/shard', ...cell, width: 228, height: 228 }),
      caption('lbl_name', { ...text, look: 'heading', size: 42, color: 0xffd978, y: 320, width: 520 }),
      caption('lbl_num', { ...text, look: 'number', size: 32, y: 268, width: 520 }),
      caption('lbl_desc', { ...text, size: 30, y: 186, wrap: 520, width: 520, height: 120, fit: 'shrink' }),
      use(),
      sources(),
    ],
  );
  // Has to follow the call to popup, because the lookup goes through the finished tree.
  screen.effect_item = lightsOf(made.at('all'));
  return made;
});
