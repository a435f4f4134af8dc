import { director, Node, register } from 'engine';
import { GameInfo, type RecordField } from 'client/Script/data/GameInfo';
import { GameLanch } from 'client/Script/GameLanch';
import { GameEvent } from 'client/Script/game/manager/GameEvent';
import { playerRecord, redraw, replaceRecord } from 'client/Script/game/manager/record';
import { TemplateUI } from 'client/Script/game/ui/TemplateUI';
import { beforeEach, expect, test, vi } from 'vitest';
import { CmdData, type Command } from '../CmdData';
import { HandleMgr } from '../HandleMgr';
import { bundle } from '../protobufBundle/bundle';
import { RegisterHandlerMgr } from '../RegisterHandlerMgr';

/** What the handlers have done to the rest of the game. */
const { game, did } = vi.hoisted(() => {
  const did: unknown[][] = [];
  const note =
    (name: string) =>
    (...args: unknown[]) =>
      void did.push([name, ...args]);
  const game = {
    note,
    loginConfig: null as Record<string, unknown> | null,
    touristID: null as string | null,
    /** The button of the message box. */
    confirm: null as (() => void) | null,
  };
  return { game, did };
});

vi.mock('client/Script/game/manager/UIMgr', () => ({
  UIMgr: {
    showTipsUI(message: string | { msg: string }, _parent?: null, onOk?: () => void) {
      did.push(['box', typeof message === 'string' ? message : message.msg]);
      game.confirm = onOk ?? null;
    },
  },
}));
vi.mock('client/Script/game/manager/ServerMgr', () => ({
  ServerMgr: { ins: Object.assign(game, { stop: game.note('stop server list') }) },
}));
vi.mock('client/Script/game/manager/GameMgr', () => ({ GameMgr: {} }));
vi.mock('client/Script/game/manager/RedDotMgr', () => ({
  RedDotMgr: { ins: { initRedDotMgr: game.note('red dots'), reFashAllRedDot: () => {} } },
}));
vi.mock('client/Script/game/manager/DataMgr', () => ({
  DataMgr: {
    ins: {
      clearGold: game.note('clear gold'),
      setTouristAccount: game.note('keep guest'),
      setOpenIDAccount: game.note('keep account'),
      initGameInformation: game.note('flags'),
    },
  },
}));
vi.mock('client/Script/game/util/toasts', () => ({ showTips: game.note('toast') }));
vi.mock('client/Tool/i18n/i18nMgr', () => ({ i18nMgr: { t: (key?: string) => key ?? '' } }));
vi.mock('../WskMgr', () => ({
  WskMgr: {
    ins: Object.assign(game, {
      sendIntoGame: game.note('send into game'),
      closeWebSocketConnection: game.note('close'),
      deals: { takeLost: () => false },
    }),
  },
}));
vi.spyOn(console, 'warn').mockReturnValue();

const receive = ({ Cmd, SubCmd }: Command, message: { finish(): Uint8Array }) =>
  HandleMgr.dispatch(Cmd, SubCmd, message.finish());
const refuse = ({ Cmd, SubCmd }: Command, text: string, status: number) =>
  HandleMgr.dispatch(Cmd, SubCmd, new Uint8Array(0), text, status);

/** Shows a screen that notes how it is used. */
function show(name: string, shows: RecordField[] = []): void {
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
  did.length = 0;
  Object.assign(game, { loginConfig: null, touristID: null });
  director.run(new Node('scene'));
  replaceRecord(new GameInfo());
  redraw();
  const launcher = { islogin: true, setServerTime: game.note('time'), restartGame: game.note('restart') };
  GameLanch.ins = launcher as unknown as GameLanch;
  GameEvent.clearAll();
  RegisterHandlerMgr.ins.registCmd();
});

test('a login that is accepted goes on into the game and is kept', () => {
  GameEvent.on(GameEvent.EVENT_LOGIN, game.note('event') as never);
  const reply = { openId: 'a', touristId: '123', faceBookOpenId: '' };
  receive(CmdData.loginCmd, bundle.engin.LoginResp.encode(reply));
  expect(did.map(([name]) => name)).toEqual(['event', 'send into game', 'keep guest', 'stop server list']);
  expect(game.touristID).toBe('123');
  expect(game.loginConfig).toMatchObject(reply);
});

test('a refused login says why', () => {
  GameEvent.on(GameEvent.EVENT_LOGIN, game.note('event') as never);
  refuse(CmdData.loginCmd, 'no such account', 6);
  expect(did).toEqual([
    ['event', null, 'no such account'],
    ['box', 'no such account'],
    ['clear gold'],
    ['keep account', null],
  ]);
});

test('a new day replaces the record, is announced and draws the shown screens anew', () => {
  for (const event of [GameEvent.EVENT_INTOGAME, 'LoginOK'])
    GameEvent.on(event, () => void did.push([event]));
  show('ShopBuyUI');
  for (const name of ['ShopUI', 'SignInUI', 'TaskUI']) show(name, ['playerInfo']);
  director.root!.children.at(-1)!.detach();
  const { playerEquipInfos } = playerRecord();
  const reply = { serverTime: 200_000, playerInfo: { id: 7 }, playerEquipInfos };
  receive(CmdData.IntoGameCmd, bundle.engin.IntoGameInfoResp.encode(reply));
  expect(did).toEqual([
    ['flags'],
    ['red dots'],
    [GameEvent.EVENT_INTOGAME],
    ['LoginOK'],
    ['time', 200_000],
    ['ShopBuyUI closed'],
    ['box', 'shopUI_tipsRefresh'],
    ['toast', 'signUI_refresh'],
    ['ShopUI redrawn'],
    ['SignInUI redrawn'],
  ]);
  expect(playerRecord()).toMatchObject({
    serverTime: 200_000,
    emailInfos: [],
    playerInfo: { id: 7, name: '' },
  });
});

test('a refusal to enter the game restarts it only while it starts', () => {
  refuse(CmdData.IntoGameCmd, 'busy', 14);
  GameLanch.ins.islogin = false;
  refuse(CmdData.IntoGameCmd, 'busy', 14);
  game.confirm!();
  expect(did).toEqual([['toast', 'busy'], ['box', 'busy'], ['restart']]);
});

test('a player who is sent away restarts without a connection', () => {
  receive(CmdData.BroadcastCmd, bundle.engin.KickOutResp.encode({ type: 1 }));
  expect(did).toEqual([['close'], ['box', 'KickOut_type1']]);
  game.confirm!();
  expect(did.at(-1)).toEqual(['restart', false]);
  receive(CmdData.BroadcastCmd, bundle.engin.KickOutResp.encode({ type: 9 }));
  expect(did.at(-1)).toEqual(['box', '']);
});

test('the time and the name are taken over', () => {
  const time = { systemTimeMillis: 9, systemTimeSeconds: 8 };
  receive(CmdData.SystemTimeSubCmd, bundle.engin.SyncSystemTimeResp.encode(time));
  receive(CmdData.ExchangeNameSubCmd, bundle.player.ExchangeNameResp.encode({ name: 'Ace' }));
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
  expect(did.splice(0)).toEqual([['toast', 'register_accounted_tips']]);

  game.loginConfig = { faceBookOpenId: '' };
  show('RegisterUI');
  show('SettingUI');
  const bound = { code: 0, openId: 'a', faceBookOpenId: 'f' };
  receive(CmdData.PlayerBindAccountSubCmd, PlayerBindAccountResp.encode(bound));
  expect(did).toEqual([
    ['keep account', 'a'],
    ['RegisterUI closed'],
    ['toast', 'register_BindOk_tips'],
    ['toast', 'register_BindOk_tips'],
    ['SettingUI bindings redrawn'],
  ]);
  expect(game.loginConfig.faceBookOpenId).toBe('f');
});
