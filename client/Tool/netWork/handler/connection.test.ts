/*
 * Sends encoded messages and refusals through `HandleMgr` to the real handlers and checks what
 * these do to the rest of the game. Effects are noted in the shared list `did` as they happen, so
 * one comparison covers both the calls and their order. Operations wrapped by `watch` still do
 * their work, while the connection, the message box and the launcher are replaced. Before each
 * test the list, the scene, the record and the listeners start afresh, but the managers are the
 * same objects throughout.
 */
import { director, Node, register } from 'engine';
import { GameInfo, type RecordField } from 'client/Script/data/GameInfo';
import { GameLanch } from 'client/Script/GameLanch';
import { DataMgr } from 'client/Script/game/manager/DataMgr';
import { GameEvent } from 'client/Script/game/manager/GameEvent';
import { GameMgr } from 'client/Script/game/manager/GameMgr';
import { playerRecord, redraw, replaceRecord } from 'client/Script/game/manager/record';
import { RedDotMgr } from 'client/Script/game/manager/RedDotMgr';
import { ServerMgr } from 'client/Script/game/manager/ServerMgr';
import { type TipsMessage, UIMgr } from 'client/Script/game/manager/UIMgr';
import { GameModeEnum } from 'client/Script/game/type/Enum';
import { TemplateUI } from 'client/Script/game/ui/TemplateUI';
import { beforeEach, expect, test, vi } from 'vitest';
import { i18nMgr } from '../../i18n/i18nMgr';
import { CmdData, type Command } from '../CmdData';
import { HandleMgr } from '../HandleMgr';
import { bundle } from '../protobufBundle/bundle';
import { RegisterHandlerMgr } from '../RegisterHandlerMgr';
import { WskMgr } from '../WskMgr';

/** What the handlers have done to the rest of the game. */
const { game, did } = vi.hoisted(() => {
  const did: unknown[][] = [];
  const note =
    (name: string) =>
    (...args: unknown[]) =>
      void did.push([name, ...args]);
  /** `confirm` is the button of the message box. */
  return { game: { note, confirm: null as (() => void) | null }, did };
});

// Vitest moves this call above the imports, so `game` has to come from `vi.hoisted` to exist by
// then.
vi.mock('client/Script/game/util/toasts', async (load) => ({
  ...(await load<object>()),
  showTips: game.note('toast'),
}));
/** Notes that an operation is called, and lets it do its work. */
function watch<Name extends string>(
  owner: Record<Name, (...args: never[]) => void>,
  name: Name,
  note: string,
) {
  const work = owner[name];
  owner[name] = (...args) => {
    // Noted before the work is done, so whatever the work itself notes comes after it.
    did.push([note, ...args]);
    // The method was taken off its owner above, so `this` has to be given back to it.
    work.apply(owner, args);
  };
}
watch(ServerMgr.ins, 'stop', 'stop server list');
watch(RedDotMgr.ins, 'initRedDotMgr', 'red dots');
watch(DataMgr.ins, 'clearGold', 'clear gold');
watch(DataMgr.ins, 'setTouristAccount', 'keep guest');
watch(DataMgr.ins, 'setOpenIDAccount', 'keep account');
watch(DataMgr.ins, 'initGameInformation', 'flags');
// Only what would reach the screen and the server is replaced.
vi.spyOn(WskMgr.ins, 'sendIntoGame').mockImplementation(game.note('send into game') as never);
vi.spyOn(WskMgr.ins, 'closeWebSocketConnection').mockImplementation(game.note('close'));
vi.spyOn(WskMgr.ins, 'lose').mockImplementation(game.note('connect again'));
vi.spyOn(UIMgr, 'showTipsUI').mockImplementation((message, _parent, onOk) => {
  // A message is either a plain text or an object with `msg`. Both are noted as the text alone.
  did.push(['box', (message as Partial<TipsMessage>).msg ?? message]);
  // Kept so that a test can press the button later, by calling `game.confirm`.
  game.confirm = onOk as () => void;
});
vi.spyOn(console, 'warn').mockReturnValue();

/**
 * The message goes in as bytes, so the handler's decoding is tested along with its effects.
 */
const receive = ({ Cmd, SubCmd }: Command, message: { finish(): Uint8Array }) =>
  HandleMgr.dispatch(Cmd, SubCmd, message.finish());
/**
 * A refusal has an empty body: the text and the status are all that the handler learns.
 */
const refuse = ({ Cmd, SubCmd }: Command, text: string, status: number) =>
  HandleMgr.dispatch(Cmd, SubCmd, new Uint8Array(0), text, status);

/** Shows a screen that notes how it is used. */
function show(name: string, shows: RecordField[] = []): void {
  // The class is made anew in each call, so every screen has an `ins` of its own.
  class Screen extends TemplateUI {
    static ins: Screen | null = null;
    override shows = shows;
    override initUI = game.note(`${name} redrawn`);
    override closeUI = game.note(`${name} closed`);
    bindFun = { initUI: game.note(`${name} bindings redrawn`) };
  }
  register(name, Screen);
  Screen.ins = new Node(name).addComponent(new Screen());
  director.root!.add(Screen.ins.node);
}

beforeEach(() => {
  // Emptied in place, because the noting functions hold on to this very array.
  did.length = 0;
  director.run(new Node('scene'));
  replaceRecord(new GameInfo());
  redraw();
  const launcher = {
    islogin: true,
    getServerTime: () => 0,
    setServerTime: game.note('time'),
    restartGame: game.note('restart'),
  };
  GameLanch.ins = launcher as unknown as GameLanch;
  // A listener left over from an earlier test would note its events in this one as well.
  GameEvent.clearAll();
  RegisterHandlerMgr.ins.registCmd();
});

test('a login that is accepted goes on into the game and is kept', () => {
  GameEvent.on(GameEvent.EVENT_LOGIN, game.note('event') as never);
  const reply = { openId: 'a', touristId: '123', faceBookOpenId: '' };
  receive(CmdData.loginCmd, bundle.engin.LoginResp.encode(reply));
  // 'send into game' comes from `entry.begin`, which runs after the event and before the guest's
  // id is kept.
  expect(did.map(([name]) => name)).toEqual(['event', 'send into game', 'keep guest', 'stop server list']);
  expect(WskMgr.ins.touristID).toBe('123');
  expect(ServerMgr.ins.loginConfig).toMatchObject(reply);
});

test('a refused login says why', () => {
  GameEvent.on(GameEvent.EVENT_LOGIN, game.note('event') as never);
  refuse(CmdData.loginCmd, 'no such account', 6);
  // The button is pressed, but no 'restart' is expected below: that takes the `ONLINE` mode.
  game.confirm!();
  expect(did).toEqual([
    // Before the login screen looks whether there is one.
    ['clear gold'],
    ['keep account', null],
    ['event', null, 'no such account'],
    ['close'],
    ['box', 'no such account'],
  ]);

  // This account isn't the one the connection uses, so the refusal must leave it in place.
  DataMgr.ins.setOpenIDAccount('of another tab');
  refuse(CmdData.loginCmd, 'no such account', 6);
  expect(DataMgr.ins.getOpenIDAccount()).toBe('of another tab');
});

test('who was in the game and is refused after a reconnect starts anew, but never in a battle', () => {
  GameMgr.ins.gameMode = GameModeEnum.ONLINE;
  // With a `GameUI` the player counts as being in a battle: the refusal leads to another
  // connection and no box.
  Object.assign(GameLanch.ins, { GameUI: {} });
  // Status 14 isn't the one for a missing account, so neither gold nor account is cleared in this
  // test.
  refuse(CmdData.loginCmd, 'busy', 14);
  Object.assign(GameLanch.ins, { GameUI: null });
  refuse(CmdData.loginCmd, 'busy', 14);
  game.confirm!();
  expect(did).toEqual([['connect again'], ['close'], ['box', 'busy'], ['restart']]);
});

test('a new day replaces the record, is announced and draws the shown screens anew', () => {
  for (const event of [GameEvent.EVENT_INTOGAME, 'LoginOK'])
    GameEvent.on(event, () => void did.push([event]));
  // Lists no record fields, so it is closed but not redrawn.
  show('ShopBuyUI');
  for (const name of ['ShopUI', 'SignInUI', 'TaskUI']) show(name, ['playerInfo']);
  // `TaskUI` was added last and is taken off again, so it must be missing from the redraws.
  director.root!.children.at(-1)!.detach();
  const { playerEquipInfos } = playerRecord();
  // In seconds this is more than two full days, 172,800, so it can't fall on the same day as a
  // missing time, which counts as 0.
  const reply = { serverTime: 200_000, playerInfo: { id: 7 }, playerEquipInfos };
  receive(CmdData.IntoGameCmd, bundle.engin.IntoGameInfoResp.encode(reply));
  // The redraws stand last: screens are drawn when the handler has finished, once each, although
  // much of the record has changed.
  expect(did).toEqual([
    ['flags'],
    ['red dots'],
    [GameEvent.EVENT_INTOGAME],
    ['LoginOK'],
    ['time', 200_000],
    ['ShopBuyUI closed'],
    ['box', i18nMgr.t('shopUI_tipsRefresh')],
    ['toast', i18nMgr.t('signUI_refresh')],
    ['ShopUI redrawn'],
    ['SignInUI redrawn'],
  ]);
  // Fields that the reply leaves out hold their defaults and aren't missing.
  expect(playerRecord()).toMatchObject({
    serverTime: 200_000,
    emailInfos: [],
    playerInfo: { id: 7, name: '' },
  });
});

test('a refusal to enter the game restarts it only while it starts', () => {
  // The launcher says that the player is in the game, so this refusal is only a toast.
  refuse(CmdData.IntoGameCmd, 'busy', 14);
  // Now the game counts as still starting, and the same refusal brings a box whose button
  // restarts.
  GameLanch.ins.islogin = false;
  refuse(CmdData.IntoGameCmd, 'busy', 14);
  game.confirm!();
  expect(did).toEqual([['toast', 'busy'], ['box', 'busy'], ['restart']]);
});

test('a player who is sent away restarts without a connection', () => {
  receive(CmdData.BroadcastCmd, bundle.engin.KickOutResp.encode({ type: 1 }));
  expect(did).toEqual([['close'], ['box', i18nMgr.t('KickOut_type1')]]);
  game.confirm!();
  expect(did.at(-1)).toEqual(['restart', false]);
  // A type without a text of its own gives an empty message, not the name of a key.
  receive(CmdData.BroadcastCmd, bundle.engin.KickOutResp.encode({ type: 9 }));
  expect(did.at(-1)).toEqual(['box', '']);
});

test('the time and the name are taken over', () => {
  // The two numbers differ to prove which one is used: the clock gets the 8 seconds, not the 9.
  const time = { systemTimeMillis: 9, systemTimeSeconds: 8 };
  receive(CmdData.SystemTimeSubCmd, bundle.engin.SyncSystemTimeResp.encode(time));
  receive(CmdData.ExchangeNameSubCmd, bundle.player.ExchangeNameResp.encode({ name: 'Ace' }));
  // `ExchangeNameHandler` has no `failed`, so this toast shows what happens to a refusal by
  // default. The name stays 'Ace'.
  refuse(CmdData.ExchangeNameSubCmd, 'too long', 301);
  expect(did).toEqual([
    ['time', 8],
    ['toast', 'too long'],
  ]);
  expect(playerRecord().playerInfo.name).toBe('Ace');
});

test('binding an account keeps it and closes the form', () => {
  const { PlayerBindAccountResp } = bundle.player;
  receive(CmdData.PlayerBindAccountSubCmd, PlayerBindAccountResp.encode({ code: 3, openId: '' }));
  // `splice(0)` returns the notes and empties the list, so the second half starts without them.
  expect(did.splice(0)).toEqual([['toast', i18nMgr.t('register_accounted_tips')]]);

  ServerMgr.ins.loginConfig = { faceBookOpenId: '' } as typeof ServerMgr.ins.loginConfig;
  show('RegisterUI');
  show('SettingUI');
  const bound = { code: 0, openId: 'a', faceBookOpenId: 'f' };
  receive(CmdData.PlayerBindAccountSubCmd, PlayerBindAccountResp.encode(bound));
  // The first message belongs to the closed form, the second to the settings, which speak up
  // because a Facebook id came along.
  expect(did).toEqual([
    ['keep account', 'a'],
    ['RegisterUI closed'],
    ['toast', i18nMgr.t('register_BindOk_tips')],
    ['toast', i18nMgr.t('register_BindOk_tips')],
    ['SettingUI bindings redrawn'],
  ]);
  // The id reaches the login data as well, where it was empty before.
  expect(ServerMgr.ins.loginConfig).toEqual({ faceBookOpenId: 'f' });
});
