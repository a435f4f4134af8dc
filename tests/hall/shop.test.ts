/*
 * Runs the client's shop, box draw, idle chest and red dot code on a test stage, and checks both
 * what the nodes show and which requests go out. Before each test the game record is built afresh
 * with fixed goods, boxes and items, and the server time stands still. Tests change parts of that
 * record, open or refresh a screen and let time pass before they look. Requests land in one shared
 * list, which has to be emptied in place between tests for the exact comparisons to hold.
 */
import { type Button, director, type Label, ManualClock, type Node, RichText } from 'engine';
import { BoxDrawHandler } from 'client/Tool/netWork/handler/BoxDrawHandler';
import { bundle } from 'client/Tool/netWork/protobufBundle/bundle';
import type { BoxDrawInfo, GoodsInfo } from 'client/Script/data/GameInfo';
import type { shop_item } from 'client/Script/game/item/shop_item';
import type { shopdraw_item } from 'client/Script/game/item/shopdraw_item';
import { DataMgr } from 'client/Script/game/manager/DataMgr';
import { GameMgr } from 'client/Script/game/manager/GameMgr';
import { RedDotLogic } from 'client/Script/game/manager/RedDotLogic';
import { UIMgr } from 'client/Script/game/manager/UIMgr';
import type { BoxDrawUI } from 'client/Script/game/ui/BoxDrawUI';
import { HomeUI } from 'client/Script/game/ui/HomeUI';
import type { NoHookAwardsUI } from 'client/Script/game/ui/NoHookAwardsUI';
import { ShopUI } from 'client/Script/game/ui/ShopUI';
import { beforeAll, beforeEach, describe, expect, test, vi } from 'vitest';
import { loadContent } from '../battle/loadContent';
import { newPlayer } from '../battle/newPlayer';
import { noteRequests } from './noteRequests';
import { setStage } from './setStage';

const sent = noteRequests();

const now = 1_800_000_000;
let canvas: Node;

/** Goods that the player has bought so many of, and used for free. */
const goods = (goodsId: number, boughNum = 0, freeNum = 0): GoodsInfo => ({
  ...{ goodsId, shopType: Math.floor(goodsId / 100), boughNum, firstBuy: true, freeNum },
  ...{ adNum: 0, refreshTime: 0 },
});
const box = (boxId: number, freeNum: number): BoxDrawInfo => ({
  ...{ boxId, boxType: boxId, shopType: 101, boughNum: 0, freeNum },
  ...{ adNum: 0, mustNum: 30, refreshTime: 0 },
});
/**
 * Replaces the whole package, so an item that is left out counts as not owned: own({ 13: 4 }) also
 * takes the gold and diamonds away. Object.entries turns the ids into strings, hence Number(id).
 */
const own = (items: Record<number, number>) =>
  Object.assign(GameMgr.ins.gameInfo, {
    itemPackage: { items: Object.entries(items).map(([id, num]) => ({ id: Number(id), num })) },
  });
const textOf = (at: Node, path: string) => at.find(path)!.getComponent<Label>('Label')!.text;
const shown = (names: readonly string[], at: Node) => names.filter((name) => at.find(name)?.active);

beforeAll(async () => {
  vi.spyOn(console, 'error').mockReturnValue();
  vi.spyOn(console, 'warn').mockReturnValue();
  await loadContent();
});

beforeEach(() => {
  canvas = setStage({ getServerTime: () => now });
  GameMgr.ins.gameInfo = newPlayer(20);
  const ids = [10301, 10302, 10303, 10401, 10402, 10403, 10404, 10405];
  const workshop = [30101, 30102, 30103, 30104, 30105, 30106, 30107, 30108];
  Object.assign(GameMgr.ins.gameInfo, {
    shopInfos: [...ids, ...workshop].map((id) => goods(id)),
    boxDrawInfos: [box(1, 0), box(2, 1)],
  });
  own({ 1: 9000, 2: 420, 13: 4 });
  DataMgr.ins.initGameInformation();
  sent.length = 0;
});

describe('the shop', () => {
  const open = () => {
    const screen = UIMgr.MainUI('ShopUI')!;
    director.advance(1);
    return screen;
  };
  // Draw cards have no shop_item component, so they are listed by node name and goods by id.
  const cells = (screen: ShopUI) =>
    screen.shopItemList.map((cell) => cell.getComponent<shop_item>('shop_item')?.itemID ?? cell.name);

  test('has boxes and what is on sale first, other pages in their order, and forgets no page', () => {
    const screen = open();
    const first = ['shop_item_101_1', 'shop_item_101_2', 10301, 10302, 10303];
    expect(cells(screen)).toEqual([...first, 10401, 10402, 10403, 10404, 10405]);
    expect([...screen.shopMenuList.values()].map((heading) => textOf(heading, 'lbl'))).toEqual([
      'Gold',
      'Daily Deals',
    ]);
    screen.touchIndex(null, '2');
    director.advance(1);
    expect(cells(screen)).toEqual([30101, 30102, 30104, 30103, 30105, 30106, 30107, 30108]);
    const [made] = screen.shopItemList;
    // Two refreshes in a row must keep the first cell as the same living node, not build the page
    // again.
    screen.initUI();
    screen.initUI();
    director.advance(0.1);
    expect([screen.shopItemList[0], made.valid]).toEqual([made, true]);
    screen.touchIndex(null, '0');
    director.advance(1);
    expect(cells(screen).slice(0, 5)).toEqual(first);
  });

  test('shows what is true by now, whatever came while it was closed or still at work', () => {
    const screen = open();
    screen.closeUI();
    // Refreshes the closed screen while there are still 9000 gold. The change to 50 comes after
    // that, so the reopened screen has to read the package again.
    screen.initUI();
    own({ 1: 50, 2: 420 });
    open();
    expect(screen.lbl_gold!.text).toBe('50');

    // No frame passes between the refresh and the change of page, so the refresh is still at work.
    // The page that was touched last has to win.
    screen.initUI();
    screen.touchIndex(null, '2');
    director.advance(1);
    expect([cells(screen)[0], screen.sv!.node.active]).toEqual([30101, true]);
  });

  test('gives what is free at once, asks how many of the rest, and sells nothing that is sold out', () => {
    const cell = (id: number) => {
      const at = ShopUI.ins.shopItemList.find(
        (one) => one.getComponent<shop_item>('shop_item')?.itemID === id,
      )!;
      return { at, item: at.getComponent<shop_item>('shop_item')! };
    };
    open();
    const gift = cell(10401);
    expect([textOf(gift.at, 'price/row/lbl_gold'), textOf(gift.at, 'lbl_num')]).toEqual(['Free', 'Stock: 1']);
    expect(shown(['redDot', 'node_over'], gift.at)).toEqual(['redDot']);
    gift.item.touchItem();
    expect(sent).toEqual([['sendShopBuyGoods', 10401, 1, 1]]);

    // One bought and one used for free exhausts the stock of 1: the red dot gives way to
    // node_over, and a second touch leaves the number of requests at 1.
    GameMgr.ins.gameInfo.shopInfos = [goods(10401, 1, 1)];
    gift.item.refresh(10401, goods(10401, 1, 1));
    gift.item.touchItem();
    expect([shown(['redDot', 'node_over'], gift.at), sent.length]).toEqual([['node_over'], 1]);

    cell(10402).item.touchItem();
    expect(canvas.find('ShopBuyUI')).not.toBeNull();
  });

  // The third column is what was bought before. Ten of 10301 cost 400, so 420 diamonds pay for 10
  // at 40 each but not for 11. For 30103 the limit is 47 + 3 = 50, so 60 bought would leave -10,
  // which has to count as 0.
  test.each([
    ['as many as the player can pay for', 10301, 0, 10, 400, '10/10'],
    ['no more than are left', 30103, 47, 3, 450, '3/3'],
    ['one that the player cannot pay for, which the server refuses', 30101, 0, 2, 360, '2/2'],
    ['nothing when too many were bought', 30103, 60, 0, 0, '0/0'],
  ])('%s can be chosen', (_, id, bought, most, price, count) => {
    const data = { itemID: id, useInfo: goods(id, bought) };
    const popup = UIMgr.SubSubUI('ShopBuyUI', null, null, data)!;
    director.step(1 / 60);
    // Twenty touches are more than the highest cap in the table, 10, so the popup has to stop by
    // itself.
    for (let i = 0; i < 20; i++) popup.touchAdd();
    expect(textOf(popup.node, 'all/btn_buy/face/price/lbl_price')).toBe(String(price));
    expect(textOf(popup.node, 'all/lbl_num')).toBe(`Quantity:${count}`);
    popup.touchBuy();
    expect(sent).toEqual(most ? [['sendShopBuyGoods', id, most, 3]] : []);
  });

  test('draws for nothing first, then for keys, and asks before diamonds stand in for them', () => {
    open();
    const [equipment, planes] = ShopUI.ins.shopItemList.map((card) =>
      card.getComponent<shopdraw_item>('shopdraw_item')!,
    );
    const answer = (button: string) => {
      director.advance(0.5);
      canvas.find(`TipsUI/all/${button}`)!.getComponent<Button>('Button')!.tap();
      director.advance(0.5);
    };
    equipment.touchOne();
    planes.touchOne();
    // splice(0) hands over the requests and empties the list at once, so that the checks below see
    // just the draws of ten. Box 1 uses its free draw and sends 1, box 2 has none left and sends
    // 3.
    expect(sent.splice(0)).toEqual([['sendBoxDraw', 1, 1, 1], ['sendBoxDraw', 2, 1, 3]]); // prettier-ignore
    expect(planes.lbl_msg!.text).toContain('70');

    // Six keys are missing, at 180 diamonds each.
    own({ 2: 200, 13: 4 });
    planes.touchTen();
    director.step(1 / 60);
    // The last number is what is still lacking: 6 × 180 = 1080 diamonds, less the 200 owned, is
    // 880.
    expect(textOf(canvas, 'TipsUI/all/lbl_msg')).toMatch(/keys: 6\s+.*: 880$/);
    answer('btn_ok');
    expect(sent).toEqual([]);
    own({ 2: 1080, 13: 4 });
    planes.touchTen();
    answer('btn_cancel');
    expect(sent).toEqual([]);
    planes.touchTen();
    answer('btn_ok');
    expect(sent).toEqual([['sendBoxDraw', 2, 10, 3]]);
  });

  test('unpacks two draws one after the other', () => {
    const draws = [1, 2].map((num) => ({ showReward: [{ id: 1, num }] }));
    // Both answers arrive before a screen is closed, so the second has to wait its turn and not
    // replace the first.
    for (const draw of draws) new BoxDrawHandler().execute(bundle.shop.BoxDrawResp.encode(draw).finish());
    const screen = () => canvas.find('BoxDrawUI')?.getComponent<BoxDrawUI>('BoxDrawUI');
    for (const draw of draws) {
      expect(screen()!.ui_data).toMatchObject(draw);
      screen()!.closeUI();
      director.advance(0.5);
    }
    expect(screen()).toBeUndefined();
  });

  test('shows what a box can give, and how likely', () => {
    const preview = UIMgr.SubSubUI('ShopDrawUI', null, null, 1)!;
    director.advance(0.2);
    const headings = preview.sv!.content!.children.filter(({ name }) => name === 'draw_menu');
    expect(headings.map((heading) => textOf(heading, 'probLabel'))).toEqual(['2%', '20%', '30%', '48%']);
  });
});

describe('the idle chest', () => {
  const home = (idle: number) => {
    Object.assign(GameMgr.ins.gameInfo.mainLevelInfo!, { receiveTime: now - idle });
    const screen = UIMgr.MainUI('HomeUI')!;
    director.step(1 / 60);
    return screen;
  };

  // The chest is full after 28800 seconds, 8 hours. Stage 2 starts at 30% of that, 8640, and stage
  // 3 at 70%, 20160, and each limit belongs to the higher stage.
  test.each([
    [8639, 1],
    [8640, 2],
    [20159, 2],
    [20160, 3],
  ])('after %d seconds is at stage %d', (idle, stage) => {
    expect(home(idle).chest!.BoxProgressNumber).toBe(stage);
    expect(HomeUI.ins.chest!.treasureBox!.playing(0)!.name).toBe(`play${stage}`);
  });

  test('asks the server after a minute, and keeps other touches away until it answers', () => {
    const screen = home(59);
    screen.chest!.touchBox();
    expect([sent.length, !!canvas.find('mask'), !!canvas.find('NoHookAwardsUI')]).toEqual([0, false, true]);
    canvas.find('NoHookAwardsUI')!.getComponent<NoHookAwardsUI>('NoHookAwardsUI')!.closeUI();
    director.advance(1);

    Object.assign(GameMgr.ins.gameInfo.mainLevelInfo!, { receiveTime: now - 30_000 });
    screen.initUI();
    screen.chest!.touchBox();
    expect([sent.at(-1), !!canvas.find('mask')]).toEqual([['sendMainLevelNoHookAwards', 1], true]);
    // Plays the part of the server's answer. The mask is still there after 1.4 seconds, and by 1.7
    // it is gone and the awards are shown.
    screen.showBoxEffect([{ id: 1, num: 5 }], 30_000);
    director.advance(1.4);
    expect([!!canvas.find('mask'), !!canvas.find('NoHookAwardsUI')]).toEqual([true, false]);
    director.advance(0.3);
    expect([!!canvas.find('mask'), !!canvas.find('NoHookAwardsUI')]).toEqual([false, true]);

    // An answer that never comes.
    screen.chest!.showMask();
    // Nothing answers here, so the mask has to go by a time limit of at most 20 seconds, or the
    // screen would stay blocked.
    (director.clock as ManualClock).advance(20_000);
    expect(canvas.find('mask')).toBeNull();
  });

  test('offers the day’s quick claims at their prices', () => {
    const screen = UIMgr.SubSubUI('NoHookAwardsUI', null, null, [], 4500)!;
    director.step(1 / 60);
    const faces = ['node_free', 'node_diamond', 'node_ad', 'node_noTimes'];
    const claims = [0, 1, 3, 4].map((receiveNum) => {
      Object.assign(GameMgr.ins.gameInfo.mainLevelInfo!, { receiveNum });
      screen.initUI();
      screen.touchReceive();
      return [shown(faces, screen.at('all/btn_receive/face')), sent.at(-1)?.[2]];
    });
    expect(claims).toEqual([
      [['node_free'], 1],
      [['node_diamond'], 3],
      [['node_diamond'], 3],
      [['node_noTimes'], 3],
    ]);
    // With 4 claims used nothing is sent, and the 3 in the last row is left over from the claim
    // before. The count of 3 requests shows that.
    expect(sent).toHaveLength(3);
    expect(screen.at('all/lbl_idleTime', RichText).text).toContain('01h:15m / 08h:00m');
  });
});

test('red dots tell what can be had for nothing', () => {
  const { gameInfo } = GameMgr.ins;
  const dots = () =>
    Object.entries(RedDotLogic)
      .filter(([name, check]) => /^Root_(Shop|treasureBox)/.test(name) && (check as () => boolean)())
      .map(([name]) => name.replace(/^Root_(Shop_)?(Regular_)?/, ''));
  // One second short of 8 hours, with the first quick claim used, so the chest shows no dot.
  const idle = { receiveNum: 1, receiveTime: now - 28799 };
  Object.assign(gameInfo.mainLevelInfo!, idle);
  expect(dots()).toEqual(['equipBoxOne', 'planeBoxOne', 'itemFree']);

  // The free draw of box 1 and the free goods are used up, so keys decide. Nine of item 12 pay for
  // one draw from box 1 but not for ten, while ten of item 13 pay for either at box 2.
  Object.assign(gameInfo, { boxDrawInfos: [box(1, 1)], shopInfos: [goods(10401, 1, 1), goods(10301)] });
  own({ 12: 9, 13: 10 });
  expect(dots()).toEqual(['equipBoxOne', 'planeBoxOne', 'planeBoxTen']);

  own({});
  Object.assign(gameInfo.mainLevelInfo!, { receiveNum: 0, receiveTime: now - 28800 });
  expect(dots()).toEqual(['treasureBox_box', 'treasureBox_full']);
  // Later sources win in Object.assign, so this box and these goods replace the lists of
  // newPlayer(0). Both are free and lit dots before, but must light none for this player.
  Object.assign(gameInfo, newPlayer(0), { boxDrawInfos: [box(1, 0)], shopInfos: [goods(10401)] });
  expect(dots().filter((name) => !name.startsWith('treasure'))).toEqual([]);
});
