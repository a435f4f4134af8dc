/*
 * Builds the backpack's screen: a tappable backdrop, and above it a panel with title, close
 * button, four tabs and one list. The tabs share the tap name `touchColor` and are told apart by
 * their data, '0' to '3'. The list has no cells of its own here, just a pool key and the operation
 * `updateItem` for its delegate.
 */
import { Align, button, Mask, node, part, prefab, rect, ScrollView, sprite } from 'engine';
import { viewListView } from 'client/Tool/GridList/viewListView';
import { BackpackUI } from 'client/Script/game/ui/BackpackUI';
import { closeButton, group, hangarBackdrop, kit, tabs, titlePlate, withHint } from 'content/kit';

const covers = () => part(Align, { left: 0, right: 0, top: 0, bottom: 0 });

/** From the screen's edges: below stands the hall's bar. */
const place = { top: 290, bottom: 206 };

/**
 * `ScrollView` moves `content`, and `Mask` on `view` cuts off what leaves the window, so `content`
 * has to stay inside `view`.
 */
function grid() {
  const content = node('content', { width: 900 });
  const tall = part(Align, { top: 0, bottom: 0, centerX: 0 });
  const view = node('view', { width: 900, with: [new Mask(), tall] }, [content]);
  const list = part(viewListView, {
    ...{ poolKey: 'item_item', spaceX: 18, spaceY: 22 },
    delegate: { operation: 'updateItem' },
  });
  // The panel in `bag` takes the same two distances less 50, 240 and 156, so its frame reaches 50
  // beyond the list above and below.
  const edges = part(Align, { ...place, centerX: 0 });
  return node('sv_equip', { width: 900, with: [edges, part(ScrollView, { content }), list] }, [view]);
}

export const bag = prefab('BackpackUI', () =>
  node('BackpackUI', { with: [covers(), new BackpackUI()] }, [
    button('bg', { press: 'none', tap: 'touchEnd', with: [covers()] }, [
      rect('ground', { color: 0x0b1836, with: [covers()] }),
      hangarBackdrop(),
    ]),
    group('all', { with: [covers()] }, [
      sprite('panel', {
        ...{ picture: kit('panel'), kind: 'sliced' },
        at: { left: -8, right: -8, top: place.top - 50, bottom: place.bottom - 50 },
      }),
      titlePlate('title', { key: 'tips_BackpackTile', width: 440, at: { top: 56, centerX: 0 } }),
      closeButton('btn_close', { at: { top: 48, right: 28 } }),
      tabs('layout', { width: 900, size: 34, tap: 'touchColor', at: { top: 176, centerX: 0 } }, [
        { name: 'btn_color1', key: 'tips_equipAll', data: '0' },
        { name: 'btn_color2', key: 'tips_bagGoods', data: '1' },
        { name: 'btn_color3', key: 'tips_bagUpgrade', data: '2' },
        { name: 'btn_color4', key: 'tips_bagMaterial', data: '3' },
      ]),
      withHint('tips_bagNone', grid()),
    ]),
  ]),
);
