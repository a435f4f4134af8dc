/*
 * Takes one player through the idle chest, a purchase, two draws and a payment, each paid for with
 * what the steps before have left. After each screen of rewards, the client's gold, diamonds and
 * keys are compared with the server's. Exact prices are checked against counts taken just before,
 * so the order of the steps matters.
 */
import { type EditBox, director } from 'engine';
import { device } from 'client/Tool/device';
import { WskMgr } from 'client/Tool/netWork/WskMgr';
import type { shop_item } from 'client/Script/game/item/shop_item';
import { BuyMgr } from 'client/Script/game/manager/BuyMgr';
import { DataMgr } from 'client/Script/game/manager/DataMgr';
import { GameMgr } from 'client/Script/game/manager/GameMgr';
import type { BoxDrawUI } from 'client/Script/game/ui/BoxDrawUI';
import { MainUI } from 'client/Script/game/ui/MainUI';
import type { PlayerState } from 'server/players/PlayerState';
import { countOf } from 'server/rules/items';
import { expect, test, vi } from 'vitest';
import { logged, session } from './eachSession';

const [gold, diamonds, planeKey] = [1, 2, 13];
const shopJump = 3;

/** The player's state, as the server has it. */
function onServer(change: (state: PlayerState) => void = () => {}): PlayerState {
  // Set inside the callback, which runs before surprise returns. Without an argument the function
  // only reads; `change` can alter the state in the same turn.
  let known!: PlayerState;
  session.server.world.surprise(GameMgr.ins.gameInfo.playerInfo.id, ({ state }) => change((known = state)));
  return known;
}

const counts = () => [gold, diamonds, planeKey].map((id) => DataMgr.ins.getItem(id));
const countsOnServer = () => [gold, diamonds, planeKey].map((id) => countOf(onServer(), id));

/** Waits for the rewards, closes them, and compares what both sides hold. */
async function takeRewards(): Promise<void> {
  await session.see('RewardUI');
  await session.play(0.6);
  await session.tap('RewardUI/all/lbl_close');
  await session.until(() => !session.find('RewardUI'));
  expect(counts()).toEqual(countsOnServer());
}

test('a player empties the idle chest, buys, draws and pays, and the counts are those of the server', async () => {
  await session.enterTrained();
  await session.tap('GameUI/top/btn_puse');
  await session.tap('PauseGameUI/img_window1/btn_quit');
  await session.see('HomeUI');
  // Times are in seconds here: the chest has been filling for seven hours. The four keys are meant
  // for the draw of ten further down.
  session.server.world.surprise(GameMgr.ins.gameInfo.playerInfo.id, ({ state, gains, now }) => {
    state.level = 12;
    state.idle.since = now - 7 * 3600;
    gains.add([{ id: diamonds, num: 3000 }, { id: planeKey, num: 4 }]); // prettier-ignore
  });
  DataMgr.ins.isOpenedSignInUI = true;
  // Level and idle time were changed on the server alone, so the client has to ask for its state
  // before the chest can show them.
  void WskMgr.ins.sendIntoGame();
  await session.see('HomeUI/bottom/box');

  // The chest is full: it opens with a show, and a first quick claim is free.
  const before = counts();
  await session.tap('HomeUI/bottom/box');
  await session.see('NoHookAwardsUI');
  // Opening the chest already pays out gold. The quick claim that follows is a separate reward,
  // and counts as the first.
  expect(counts()[0]).toBeGreaterThan(before[0]);
  expect(counts()).toEqual(countsOnServer());
  await session.tap('NoHookAwardsUI/all/btn_receive');
  await takeRewards();
  expect(GameMgr.ins.gameInfo.mainLevelInfo?.receiveNum).toBe(1);
  await session.tap('NoHookAwardsUI/all/btn_close');

  // Two packs of gold.
  MainUI.ins.jumoToGame(shopJump);
  await session.see('ShopUI/sv_mian/view/content/panel');
  await session.play(1);
  // The items lie two levels down: the content holds panels, and the panels hold the items. All
  // are put in one list to find the pack by its name.
  const packs = session
    .find('ShopUI/sv_mian/view/content')!
    .children.flatMap(({ children }) => [...children]);
  const pack = packs.find(({ name }) => name === 'shop_item_103')!;
  pack.getComponent<shop_item>('shop_item')!.touchItem();
  await session.tap('ShopBuyUI/all/btn_add');
  const [, rich] = counts();
  await session.tap('ShopBuyUI/all/btn_buy');
  await takeRewards();
  // Two packs at 40 diamonds each make 80, and the window closes after the purchase.
  expect([counts()[1], session.find('ShopBuyUI')]).toEqual([rich - 80, null]);

  // The first draw is free; ten more cost four keys, and diamonds for the other six.
  const box = 'ShopUI/sv_mian/view/content/panel/shop_item_101_2';
  for (const button of ['btn_one', 'btn_ten']) {
    await session.tap(`${box}/${button}`);
    if (button === 'btn_ten') await session.tap('TipsUI/all/btn_ok');
    await session.see('BoxDrawUI');
    // The tap that closes the screen has to wait for the end of the animation.
    await session.until(() => session.find('BoxDrawUI')!.getComponent<BoxDrawUI>('BoxDrawUI')!.aniOKbool);
    await session.tap('BoxDrawUI/dim');
    await takeRewards();
  }
  // Of the ten draws, four take the keys and six cost 180 diamonds each: 1080, on top of the 80
  // for the gold. No keys are left.
  expect(counts().slice(1)).toEqual([rich - 80 - 6 * 180, 0]);

  // Sixty diamonds for money, which count double the first time.
  const openUrl = vi.spyOn(device, 'openUrl').mockReturnValue();
  BuyMgr.buyShopItem('1');
  await session.see('PayUI');
  const card = '4111 1111 1111 1111';
  const form = { chaName: 'Ann', chaEmail: 'ann@sky.example', chaPhone: '123', chaBankCard: card };
  // The keys of the form are the ends of the node names, so `chaName` fills `edb_chaName`.
  for (const [line, text] of Object.entries(form)) {
    session.find(`PayUI/all/edb_${line}`)!.getComponent<EditBox>('EditBox')!.text = text;
  }
  await session.tap('PayUI/all/btn_pay');
  await session.until(() => openUrl.mock.calls.length > 0);
  const page = new URL(openUrl.mock.calls[0][0]);
  // Read before the payment is reported, so that the difference is the purchase alone: 60 diamonds
  // doubled to 120.
  const [, poor] = counts();
  // Stands in for the payment page: the query of the address that the client opened, without its
  // question mark, is posted to the server as the form.
  await fetch(`http://127.0.0.1:${session.server.port}/pay`, { method: 'POST', body: page.search.slice(1) });
  await takeRewards();
  expect(counts()[1]).toBe(poor + 120);
  // The card number as typed must turn up neither in what was written to the console nor in the
  // player's state.
  expect(JSON.stringify([logged.mock.calls, onServer()])).not.toContain(card);
  expect(director.root!.find('Canvas/BuyLoading')).toBeNull();
});
