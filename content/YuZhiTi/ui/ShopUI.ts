/*
 * Builds the full-screen shop from a backdrop, two scrolling lists, a title, three tabs and the
 * two currency chips. The lists take up the same rectangle, and neither is hidden here. The tabs
 * share one tap, `touchIndex`, and differ by the text '0', '1' or '2' that goes with it.
 */
import { Align, Layout, node, type Node, part, prefab, scrollView } from 'engine';
import { RedPathEnum } from 'client/Script/game/manager/redDot/RedPathEnum';
import { ShopUI } from 'client/Script/game/ui/ShopUI';
import { currencyChip, shopBackdrop, tabs, titlePlate } from 'content/kit';
import { waitingDot } from './redDots';

/**
 * The id becomes the end of a text key, so 101 gives `ShopExcel_shopType_shopName_101`.
 */
const section = (id: number) => `ShopExcel_shopType_shopName_${id}`;

/** Sections one below the other. */
const list = (name: string): Node =>
  scrollView(name, {
    ...{ width: 960, height: 1100, at: { top: 437, centerX: 0 } },
    content: {
      with: [part(Layout, { kind: 'column', resize: true, gapY: 14, paddingBottom: 30 })],
    },
  });

/**
 * The holder is stretched to all four edges, so that the chips' `top` and `centerX` count from the
 * whole screen.
 */
const money = (): Node =>
  node('top', { with: [part(Align, { left: 0, right: 0, top: 0, bottom: 0 })] }, [
    currencyChip('gold', { icon: 'gold', label: 'lbl_gold', width: 300, at: { top: 28, centerX: -170 } }),
    currencyChip('diamond', {
      icon: 'diamond',
      label: 'lbl_diamond',
      width: 300,
      at: { top: 28, centerX: 170 },
    }),
  ]);

/**
 * Children are drawn in order, so the chips come last to stay above the lists.
 */
export const shop = prefab('ShopUI', () =>
  node('ShopUI', { with: [part(Align, { left: 0, right: 0, top: 0, bottom: 0 }), new ShopUI()] }, [
    shopBackdrop(),
    list('sv_mian'),
    list('sv'),
    titlePlate('title', { key: 'JumpExcel_jump_name_3', width: 340, size: 54, at: { top: 178, centerX: 0 } }),
    tabs('tabs', { width: 900, tap: 'touchIndex', at: { top: 306, centerX: 0 } }, [
      {
        name: 'toggle_0',
        key: section(101),
        data: '0',
        dot: waitingDot('redDot_reguarbtn', RedPathEnum.Root_Shop_Regular),
      },
      {
        name: 'toggle_1',
        key: section(201),
        data: '1',
        dot: waitingDot('redDot_shardbtn', RedPathEnum.Root_Shop_Shard),
      },
      {
        name: 'toggle_2',
        key: section(301),
        data: '2',
        dot: waitingDot('redDot_monthlybtn', RedPathEnum.Root_Shop_Monthly),
      },
    ]),
    money(),
  ]),
);
