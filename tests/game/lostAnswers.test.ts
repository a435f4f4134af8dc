/*
 * Checks what the player gets to see when an answer is lost, late or never comes, and that nothing
 * is asked for or shown twice. Most tests start in a hall with money and planes, let `spoil`
 * disturb one kind of request, act, and then compare the screens with the number of requests the
 * server has counted. The last two logins and the final test cover the opposite side: one player
 * from a failed connection, one message after being sent out, and no rewards without a lost
 * answer.
 */
import { Button, director, Label } from 'engine';
import { i18nMgr } from 'client/Tool/i18n/i18nMgr';
import { CmdData } from 'client/Tool/netWork/CmdData';
import { sockets } from 'client/Tool/netWork/sockets';
import { NetEnum, WskMgr } from 'client/Tool/netWork/WskMgr';
import { AlgoMath } from 'client/Script/AlgoMath';
import { ShopBuyType } from 'client/Tool/netWork/codes';
import { DataMgr } from 'client/Script/game/manager/DataMgr';
import { GameMgr } from 'client/Script/game/manager/GameMgr';
import { EquipPanelEnum, EquipUI } from 'client/Script/game/ui/EquipUI';
import { MainUI } from 'client/Script/game/ui/MainUI';
import type { TemplateUI } from 'client/Script/game/ui/TemplateUI';
import { expect, test } from 'vitest';
import { session, spoil } from './eachSession';

const { BuyGoodsSubCmd, BoxDrawSubCmd, MainLevelPassSubCmd, EquipUpLvSubCmd, PlaneDriveSubCmd } = CmdData;
const [gold, diamonds, gunParts] = [1, 2, 101];
/** 20,000 gold for 40 diamonds. */
const goldPack = 10301;
const shopJump = 3;

const text = (path: string) => session.find(path)?.getComponent(Label)?.text;
/**
 * The same 5000 that openHall grants, so this turns true once the gains have reached the client.
 */
const rich = () => DataMgr.ins.getItem(diamonds) >= 5000;

const doorsOpened = () => session.until(() => !session.find('LoadingUI'));

/** In the hall, some levels on, with money and planes. */
async function openHall(): Promise<void> {
  await session.enterTrained();
  DataMgr.ins.isOpenedSignInUI = true;
  const { id } = GameMgr.ins.gameInfo.playerInfo;
  session.server.world.surprise(id, ({ state, gains }) => {
    state.level = 12;
    gains.add([gold, diamonds, gunParts].map((item) => ({ id: item, num: 5000 })));
    gains.add([1011, 1161].map((plane) => ({ id: plane, num: 1 })));
  });
  // The gains arrive without being asked for. The level is waited for only after sendIntoGame has
  // requested the state.
  await session.until(rich);
  void WskMgr.ins.sendIntoGame();
  await session.until(() => GameMgr.ins.gameInfo.mainLevelInfo?.level === 12);
  session.launch.openHall();
  await session.see('HomeUI');
  await doorsOpened();
}

/** Waits for a screen of rewards, closes it, and gives what it has shown. */
async function rewards(name = 'RewardUI'): Promise<unknown> {
  // The data is read before the screen closes, and the function returns only when the screen is
  // gone. So a second call can't pick up the rewards of the first.
  const screen = (await session.see(name)).getComponent<TemplateUI>(name)!;
  const shown = screen.ui_data;
  screen.closeUI();
  await session.until(() => !session.find(name));
  return shown;
}

test('what was bought, drawn and won shows after the reconnect, and news of the day only on a new day', async () => {
  await openHall();
  MainUI.ins.jumoToGame(shopJump);
  await session.see('ShopUI');
  spoil(BuyGoodsSubCmd, 1, 'cutAfter');
  void WskMgr.ins.sendShopBuyGoods(goldPack, 1, ShopBuyType.buy);
  expect(await rewards()).toEqual([{ id: gold, num: 20_000 }]);

  // Each spoil replaces the fault set before it and counts from zero, so one kind of request is
  // disturbed at a time.
  spoil(BoxDrawSubCmd, 1, 'cutAfter');
  void WskMgr.ins.sendBoxDraw(1, 1, ShopBuyType.free);
  expect(await rewards()).toHaveLength(1);
  // The day is still the same here, so the reconnects must not have brought up a message.
  expect(session.find('TipsUI')).toBeNull();

  // The state stands at level 12, the fight is for 13, and after the victory getLevel gives 14.
  session.launch.startFight(13);
  await session.until(() => GameMgr.ins.runing);
  await doorsOpened();
  spoil(MainLevelPassSubCmd, 1, 'cutAfter');
  GameMgr.ins.overGame(true);
  expect(await rewards('VictoryUI')).not.toHaveLength(0);
  expect(DataMgr.ins.getLevel()).toBe(14);

  MainUI.ins.jumoToGame(shopJump);
  await session.see('ShopUI');
  // Puts the client's idea of the time back by 86,400 seconds, a whole day, so the next state from
  // the server falls on a new day at whatever hour the test runs.
  GameMgr.ins.gameInfo.serverTime! -= 24 * 3600;
  void WskMgr.ins.sendIntoGame();
  await session.until(() => text('TipsUI/all/lbl_msg') === i18nMgr.t('shopUI_tipsRefresh'));
  // No answer was lost this time, so the new state must not bring rewards with it.
  expect(session.find('RewardUI')).toBeNull();
});

test('a purchase that nobody answers can be made again after ten seconds', async () => {
  await openHall();
  const asked = spoil(BuyGoodsSubCmd, 1, 'silence');
  const buy = async (seconds: number) => {
    void WskMgr.ins.sendShopBuyGoods(goldPack, 1, ShopBuyType.buy);
    await session.play(seconds);
    return asked();
  };
  // The calls run one after the other, at 0, 5 and 11 seconds. The first is sent and left without
  // an answer, so the count is 1. The second falls within the ten seconds and sends nothing: still
  // 1. The third is sent, which makes 2, and as only one request was to be spoiled, it is
  // answered.
  expect([await buy(5), await buy(6), await buy(0.1)]).toEqual([1, 1, 2]);
  expect(await rewards()).toHaveLength(1);
});

test('the workshop goes on at once after a reconnect', async () => {
  await openHall();
  await session.tap('MainUI/bottom/toggle_menu/toggle2');
  await session.tap('EquipUI/top/equipPanel/icon_frame1');
  const button = 'EquipUpUI/all/uplvPanel/btn_lvup';
  const asked = spoil(EquipUpLvSubCmd, 1, 'cutAfter');
  await session.tap(button);
  await session.until(() => AlgoMath.getEquipForSpecialId(1)!.lv === 2);
  // The new level can show a moment before the button is free again. A tenth of a second is all it
  // gets.
  await session.play(0.1);
  expect(session.find(button)!.getComponent(Button)!.interactable).toBe(true);
  await session.tap(button);
  await session.until(() => AlgoMath.getEquipForSpecialId(1)!.lv === 3);
  // One request for each tap: the reconnect itself must not have sent the first one again.
  expect(asked()).toBe(2);
});

test('a late answer deploys the plane that was meant, whichever is looked at by then, and once', async () => {
  await openHall();
  await session.tap('MainUI/bottom/toggle_menu/toggle2');
  await session.see('EquipUI');
  const { planePanel: panel } = EquipUI.ins;
  EquipUI.ins.panelIndex = EquipPanelEnum.PlanePanel;
  EquipUI.ins.initUI();
  const select = (id: number) => panel.selectPlane(panel.nowPlaneList.find(({ planeId }) => planeId === id)!);
  const asked = spoil(PlaneDriveSubCmd, 1, { delay: 200 });
  // Plane 1011 is chosen and deployed with two touches, of which only one may become a request.
  // Then 1161 is looked at while the answer is still on its way. The wait ends when the plane
  // flown is no longer 1031, and it must be 1011.
  select(1011);
  panel.touchSetPlaneDirver();
  panel.touchSetPlaneDirver();
  select(1161);
  await session.until(() => AlgoMath.getDrivePlaneId() !== 1031);
  const flown = panel.nowPlaneList.filter(({ isDrive }) => isDrive).map(({ planeId }) => planeId);
  expect([flown, asked()]).toEqual([[1011], 1]);
});

test('a first connection that fails makes one player, and who comes back is connected without a touch', async () => {
  const { open } = sockets;
  const breakLine = () => (sockets.open = () => open('ws://127.0.0.1:1'));
  // With zero times nothing is spoiled, as the count is already 1 at the first login. It serves
  // only to count them.
  const logins = spoil(CmdData.loginCmd, 0, 'silence');
  await session.tap('UserPrivacyUI/all/btn_out');
  breakLine();
  await session.tap('LoginUI/all/btn_touristLogin');
  // The line is mended only after the client has noticed the failure. Mended earlier, the first
  // attempt might succeed and test nothing.
  await session.until(() => WskMgr.ins.connectStatus === NetEnum.RECONNECT);
  sockets.open = open;
  await session.see('GameUI');
  expect(logins()).toBe(1);

  session.launch.openHall();
  // The line must be broken before the socket closes, or the client could reconnect before the
  // button appears.
  breakLine();
  WskMgr.ins.socket!.close();
  await session.see('netUI/all/btn_out');
  sockets.open = open;
  for (const event of ['hide', 'show']) director.events.emit(event);
  // The second login is the one made on coming back; the first was counted above.
  await session.until(() => !session.find('netUI') && logins() === 2);
});

test('who is sent out in the middle of a login reads why, and nothing else later', async () => {
  const asked = spoil(CmdData.IntoGameCmd, 1, 'silence');
  await session.tap('UserPrivacyUI/all/btn_out');
  await session.tap('LoginUI/all/btn_touristLogin');
  // Makes sure that the login is halfway: its request has reached the server, and no answer will
  // come.
  await session.until(() => asked() === 1);
  for (const listener of session.server.world.listeners.values()) listener.kickOut(2);
  await session.until(() => text('TipsUI/all/lbl_msg') === i18nMgr.t('KickOut_type2'));
  await session.tap('TipsUI/all/btn_ok');
  await session.see('LoginUI/all');
  // Long enough for the client to give up on the unanswered request, which must not bring up
  // another message.
  await session.play(25);
  expect(session.find('TipsUI')).toBeNull();
});

test('a new state brings no rewards to the screen when no answer was lost', async () => {
  await openHall();
  session.server.world.surprise(GameMgr.ins.gameInfo.playerInfo.id, (turn) => {
    turn.state.level = 20;
    turn.gains.add([{ id: diamonds, num: 100 }]);
    turn.tellsAll = true;
  });
  void WskMgr.ins.sendIntoGame();
  // Once the level is there, the new state has been taken in. Before that, the absence of the two
  // screens would prove nothing.
  await session.until(() => GameMgr.ins.gameInfo.mainLevelInfo?.level === 20);
  expect([session.find('VictoryUI'), session.find('RewardUI')]).toEqual([null, null]);
});
