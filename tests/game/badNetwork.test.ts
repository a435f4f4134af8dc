/*
 * Plays the game while connections fail, answers stay out or logins are refused, and checks that
 * the player is neither stuck nor robbed. Trouble comes in two ways: sockets.open is replaced to
 * keep the client from connecting, or a fault on the server's world spoils chosen commands. The
 * function that spoil returns tells how often the command was asked. Most waits run on the game's
 * clock, so the seconds played decide which of the client's time limits have passed.
 */
import { director } from 'engine';
import { GameMgr } from 'client/Script/game/manager/GameMgr';
import { DataMgr } from 'client/Script/game/manager/DataMgr';
import { HomeUI } from 'client/Script/game/ui/HomeUI';
import { Player } from 'client/Script/game/war/Player';
import { CmdData } from 'client/Tool/netWork/CmdData';
import { bundle } from 'client/Tool/netWork/protobufBundle/bundle';
import { type Socket, sockets } from 'client/Tool/netWork/sockets';
import { WskMgr } from 'client/Tool/netWork/WskMgr';
import { expect, test } from 'vitest';
import { merged } from '../network/Way';
import { session, spoil } from './eachSession';

const playerId = () => GameMgr.ins.gameInfo.playerInfo.id;

async function logIn(): Promise<void> {
  await session.tap('UserPrivacyUI/all/btn_out');
  await session.tap('LoginUI/all/btn_touristLogin');
}

/** A battle after the guided one, and diamonds for a revive. */
async function fight(): Promise<void> {
  await session.enterTrained();
  // The gift is made on the server, so the count on the client is waited for; a revive offered
  // earlier might find too few diamonds.
  session.server.world.surprise(playerId(), ({ gains }) => gains.add([{ id: 2, num: 100 }]));
  await session.until(() => DataMgr.ins.getItem(2) >= 100);
  Player.inst!.isInvincible = 1000;
}

function shootDown(): void {
  // Takes back the protection that fight() gave, which would otherwise stand in the way of the
  // blow.
  Player.inst!.isInvincible = 0;
  Player.inst!.reduceHealth(1e9);
}

test('whoever touches the button while the first connection is tried again sees that something is done', async () => {
  // State 0 means still connecting. This socket never opens, fails or closes by itself, so the
  // client has to give up on it of its own accord.
  sockets.open = () => ({ readyState: 0, close() {} }) as Socket;
  await logIn();
  await session.until(() => WskMgr.ins.isLost);
  expect(session.find('watingUI')).toBeNull();
  await session.tap('LoginUI/all/btn_touristLogin');
  expect(session.find('watingUI')).not.toBeNull();
});

test('a battle is won without a connection, and counts when that is back', async () => {
  await fight();
  const { open } = sockets;
  // Ignores the address asked for and tries port 1, where no game server listens. The real
  // function is kept in open, to be put back later.
  sockets.open = () => open('ws://127.0.0.1:1');
  WskMgr.ins.socket!.close();
  await session.play(20);
  // For 20 seconds the battle runs on with no word about the lost connection; only the end of it,
  // which needs the server, brings up netUI.
  expect([session.find('netUI'), session.find('watingUI'), GameMgr.ins.runing]).toEqual([null, null, true]);
  GameMgr.ins.overGame(true);
  await session.see('netUI/all/btn_out');
  await session.tap('netUI/all/btn_out');
  await session.play(1.5);
  sockets.open = open;
  // The first tap was made while connecting was still impossible, so the button must work a second
  // time.
  await session.tap('netUI/all/btn_out');
  await session.see('VictoryUI');
  expect([session.find('netUI'), GameMgr.ins.gameInfo.mainLevelInfo?.level]).toEqual([null, 1]);
});

test('a battle that nobody looks at leaves the player to another device, until somebody is back', async () => {
  await fight();
  // Hidden before the socket closes, so that the client already knows nobody is looking when it
  // would otherwise connect again.
  director.events.emit('hide');
  WskMgr.ins.socket!.close();
  await session.play(5);
  expect(session.server.world.listeners.has(playerId())).toBe(false);
  director.events.emit('show');
  await session.until(() => session.server.world.listeners.has(playerId()));
  await session.see('PauseGameUI');
});

test('a revive that nobody answers is offered again, and a late yes still counts, once', async () => {
  await fight();
  const asked = spoil(CmdData.ItemConsumeSubCmd, 1, 'silence');
  // The player's state, which is asked for meanwhile, comes no sooner.
  const { world } = session.server;
  // Has to be read after spoil has set its fault, because the new one hands on to it every command
  // but IntoGameCmd.
  const { fault } = world;
  world.fault = (command) => (merged(command) === merged(CmdData.IntoGameCmd) ? 'silence' : fault!(command));
  shootDown();
  // Twice the player says yes and hears nothing for 9 seconds. The offer goes away and comes back,
  // yet asked() is still 1 at the end: the second yes sends no second payment.
  for (let offers = 0; offers < 2; offers++) {
    await session.tap('HelpUI/all/btn_diamond');
    await session.play(9);
    expect(session.find('HelpUI')).toBeNull();
  }
  await session.see('HelpUI');
  // Sends the missing answer without any request before it, as if the first one had merely been
  // very slow.
  session.server.world.surprise(playerId(), (turn) => {
    const yes = bundle.item.ItemConsumeResp.encode({ type: 1, result: true });
    turn.push(CmdData.ItemConsumeSubCmd, yes);
  });
  await session.until(() => !Player.inst!.isdie);
  await session.play(1);
  expect([session.find('HelpUI'), GameMgr.ins.runing, asked()]).toEqual([null, true, 1]);

  // One that was never heard of can be paid again.
  const askedAgain = spoil(CmdData.ItemConsumeSubCmd, 1, 'silence');
  shootDown();
  await session.tap('HelpUI/all/btn_diamond');
  await session.play(9);
  await session.tap('HelpUI/all/btn_diamond');
  await session.until(() => !Player.inst!.isdie);
  // The silenced request and the one that was answered make two, so here the second yes did ask
  // again.
  expect(askedAgain()).toBe(2);
});

test('whose login is refused after a reconnect flies on, and starts anew from the hall', async () => {
  await fight();
  // Infinity refuses each login until the fault is cleared further down, so the count can pass 2
  // only if the client keeps trying during the battle.
  const asked = spoil(CmdData.loginCmd, Infinity, { status: 14 });
  WskMgr.ins.socket!.close();
  await session.until(() => asked() > 2);
  expect([session.find('TipsUI'), GameMgr.ins.runing]).toEqual([null, true]);
  session.launch.openHall();
  // Another try is just under way, or the player is asked for one.
  await session.until(() => Boolean(session.find('TipsUI') ?? session.find('netUI/all/btn_out')));
  if (!session.find('TipsUI')) await session.tap('netUI/all/btn_out');
  await session.tap('TipsUI/all/btn_ok');
  session.server.world.fault = null;
  await session.tap('LoginUI/all/btn_touristLogin');
  await session.see('HomeUI');
});

test("who isn't let in is asked about once more, then offered a new start", async () => {
  // Two silences use up the first request and its repeat, which leads to the question in TipsUI.
  // With one silence, as below, the repeat is answered and the game opens.
  spoil(CmdData.IntoGameCmd, 2, 'silence');
  await logIn();
  await session.tap('TipsUI/all/btn_ok');
  await session.see('LoginUI/all');
  spoil(CmdData.IntoGameCmd, 1, 'silence');
  await session.tap('LoginUI/all/btn_touristLogin');
  await session.see('GameUI');
});

test('a new day is asked for until its data comes, and a lost claim leaves the hall open', async () => {
  await session.enter();
  session.launch.openHall();
  await session.see('HomeUI');
  const asked = spoil(CmdData.IntoGameCmd, 1, { status: 14 });
  session.launch.setServerTime(session.launch.refashTime + 60);
  // The first request is refused and the second brings the data. The 35 seconds after it show that
  // the asking then stops.
  await session.until(() => asked() === 2);
  await session.play(35);
  expect(asked()).toBe(2);

  spoil(CmdData.MainLevelNoHookAwardsSubCmd, 1, 'cutBefore');
  GameMgr.ins.gameInfo.mainLevelInfo!.receiveTime = 1;
  // The mask is up as soon as the chest is touched, and with the claim lost it must go by itself,
  // or it would lie over the hall.
  session.find('HomeUI')!.getComponent(HomeUI)!.chest!.touchBox();
  expect(session.find('mask')).not.toBeNull();
  await session.play(2);
  expect(session.find('mask')).toBeNull();
});
