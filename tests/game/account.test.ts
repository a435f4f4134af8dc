/*
 * Tests how players get in and who they are afterwards: registering, binding a guest, moving
 * between devices, choosing a server, and also the settings' language list and the developers'
 * panel. Each test drives the shared session through the real screens and compares the player's
 * id, the stored accounts or the visible labels. A change of device forgets local data while the
 * server keeps its own, so an id that matches afterwards must have come from the server. Faults
 * are set on the server's world before the step that is to meet them.
 */
import { Button, director, Label, Toggle } from 'engine';
import { http } from 'client/Tool/httpRequest/http';
import { i18nMgr } from 'client/Tool/i18n/i18nMgr';
import { CmdData } from 'client/Tool/netWork/CmdData';
import { WskMgr } from 'client/Tool/netWork/WskMgr';
import { DataMgr } from 'client/Script/game/manager/DataMgr';
import { GameMgr } from 'client/Script/game/manager/GameMgr';
import { ServerMgr } from 'client/Script/game/manager/ServerMgr';
import { UIMgr } from 'client/Script/game/manager/UIMgr';
import { GamesUIFloorEnum } from 'client/Script/game/type/Enum';
import { SettingUI } from 'client/Script/game/ui/SettingUI';
import { battle } from 'client/Script/game/war/Battle';
import { expect, test } from 'vitest';
import { session, spoil } from './eachSession';

const testCommand = CmdData.TestAddSubCmd;
const phone = '11987654321';
const password = 'open-sesame';
/**
 * A function and not a value, because the player changes with each login; tests that compare keep
 * the earlier id in a constant of their own.
 */
const playerId = () => GameMgr.ins.gameInfo.playerInfo!.id;
const text = (path: string) => session.find(path)?.getComponent(Label)?.text;

async function fillIn(account: string, ...passwords: string[]): Promise<void> {
  await session.write('RegisterUI/all/edAccount', account);
  await session.write('RegisterUI/all/edPassword', passwords[0]);
  // The login panel has one password field and the registration a second one, so a single password
  // leaves the repeat untouched.
  if (passwords[1]) await session.write('RegisterUI/all/registerPanel/edPassword2', passwords[1]);
}

async function logIn(): Promise<void> {
  await session.tap('LoginUI/all/btn_SwitchAccounts');
  await fillIn(phone, password);
  await session.tap('RegisterUI/all/loginPanel/btn_login');
}

async function openSettings(): Promise<void> {
  await session.see('GameUI');
  // Goes to the hall without finishing the battle; GameUI must have been seen first, as that shows
  // the login is through.
  session.launch.openHall();
  await session.tap('HomeUI/top/btn_head');
}

test('who registers can log out, and finds the same player on another device', async () => {
  await session.tap('UserPrivacyUI/all/btn_out');
  await session.tap('LoginUI/all/btn_SwitchAccounts');
  await session.tap('RegisterUI/all/toggle/toggle2');
  // The two passwords differ, so registering must end in a tip, with no account stored on the
  // device.
  await fillIn(phone, password, 'open-barley');
  await session.tap('RegisterUI/all/registerPanel/btn_register');
  await session.see('showTips');
  expect(DataMgr.ins.getOpenIDAccount()).toBeFalsy();
  await fillIn(phone, password, password);
  await session.tap('RegisterUI/all/registerPanel/btn_register');
  await openSettings();
  const id = playerId();
  const settings = await session.see('SettingUI');
  await session.play(0.4);
  // Both buttons are tapped directly, with no frame between them as session.tap would play, so
  // closing the settings mustn't get in the way of logging out.
  settings.at('all/btn_accounts', Button).tap();
  settings.at('all/btn_close', Button).tap();
  await session.see('LoginUI/all');

  await session.changeDevice();
  await session.tap('LoginUI/all/btn_touristLogin');
  await session.see('GameUI');
  // A guest on the emptied device is somebody else, which proves that the match further down comes
  // from the account and not from leftovers on the device.
  expect(playerId()).not.toBe(id);

  await session.changeDevice();
  await logIn();
  await session.see('GameUI');
  expect(playerId()).toBe(id);
  expect(session.find('RegisterUI') ?? session.find('LoginUI')).toBeNull();
});

test('a guest who takes an account keeps the player, also when the answer is lost', async () => {
  await session.enter();
  const id = playerId();
  // Set before the registration sends the binding; only the first such command is hit, so a
  // repeated one gets its normal answer.
  spoil(CmdData.PlayerBindAccountSubCmd, 1, 'cutAfter');
  await openSettings();
  await session.tap('SettingUI/all/btn_bind');
  const way = 'SettingUI/all/bindNode/sv_bind/view/content/item_bind_0';
  await session.tap(`${way}/btn_bind`);
  await fillIn(phone, password, password);
  await session.tap('RegisterUI/all/registerPanel/btn_register');
  await session.until(() => text(`${way}/lbl_tips`) === i18nMgr.t('tips_SettingBinding'));
  expect(session.find(`${way}/btn_bind`)).toBeNull();
  await session.until(() => !session.find('RegisterUI'));

  await session.changeDevice();
  await logIn();
  await session.see('GameUI');
  expect(playerId()).toBe(id);
});

test('a guest goes on elsewhere with the id of the first device; a wrong one changes nothing', async () => {
  await session.enter();
  const [id, guest] = [playerId(), DataMgr.ins.getTouristAccount()!];
  await session.changeDevice();
  await session.tap('LoginUI/all/btn_SwitchAccounts');
  await session.tap('RegisterUI/all/loginPanel/btn_icon/btn_guest');
  await session.write('LoginChangeUI/all/ed_cha', 'nobody');
  await session.tap('LoginChangeUI/all/btn_login');
  await session.see('showTips');
  expect(DataMgr.ins.getTouristAccount()).toBeFalsy();
  await session.write('LoginChangeUI/all/ed_cha', guest);
  // The delay holds the login open long enough for the screen to be closed under it. Waiting for
  // the count to reach 1 makes sure that the command has reached the server before that, and the
  // login must still go through.
  const asked = spoil(CmdData.loginCmd, 1, { delay: 200 });
  await session.tap('LoginChangeUI/all/btn_login');
  await session.until(() => asked() === 1);
  session.find('LoginChangeUI')!.at('all/btn_close', Button).tap();
  await session.see('GameUI');
  expect([playerId(), DataMgr.ins.getTouristAccount()]).toEqual([id, guest]);
  expect(session.find('LoginUI')).toBeNull();
});

test('a refused login leaves the account screen open for another try', async () => {
  await session.tap('UserPrivacyUI/all/btn_out');
  await logIn();
  // Nobody has registered this phone yet, so the first login gets no further than a tip.
  await session.see('showTips');
  await session.tap('RegisterUI/all/toggle/toggle2');
  await fillIn(phone, password, password);
  // Every command is refused with status 14 until the fault is taken away, which has to happen
  // before the next try.
  session.server.world.fault = () => ({ status: 14 });
  await session.tap('RegisterUI/all/registerPanel/btn_register');
  await session.tap('TipsUI/all/btn_ok');
  session.server.world.fault = null;
  await session.tap('RegisterUI/all/toggle/toggle1');
  // Nothing is typed again: this login relies on the phone and password from the registration
  // still being in the fields.
  await session.tap('RegisterUI/all/loginPanel/btn_login');
  await session.see('GameUI');
});

test('a server is chosen from its page, and the game goes there', async () => {
  const { send } = http;
  const url = `ws://127.0.0.1:${session.server.port}`;
  // S12, at index 11, is the only one with state 0 and must stay hidden. S13 has a slash at the
  // end of its address: it leads to the same server, but can be told from the others in the last
  // check.
  const servers = Array.from({ length: 13 }, (_, i) => ({
    ...{ serverId: i + 1, name: `S${i + 1}`, state: i === 11 ? 0 : 1, type: 1 },
    url: i === 12 ? `${url}/` : url,
  }));
  http.send = async (request) => {
    const { pathname, searchParams: query } = new URL(request.url);
    if (pathname !== '/api/getServerList') return send(request);
    const [page, limit] = [Number(query.get('page')), Number(query.get('limit'))];
    // Pages count from 1: page 2 with a limit of 10 takes slice(10, 20), which leaves S11 to S13.
    const data = servers.slice((page - 1) * limit, page * limit);
    return { status: 200, text: JSON.stringify({ data, total: servers.length }) };
  };
  // Starts the game over once the list is replaced, so that the login screen it leads to works
  // with these servers.
  session.launch.restartGame();
  await session.tap('UserPrivacyUI/all/btn_out');
  await session.tap('LoginUI/all/btn_Server');
  const list = (await session.see('SelectServerUI/all/svItem')).find('view/content')!;
  const pages = session.find('SelectServerUI/all/svMenu')!.find('view/content')!;
  expect(pages.children.map((page) => page.getComponentInChildren(Label)!.text)).toEqual([
    i18nMgr.t('selectServer_mine'),
    'S1~S10',
    'S11~S13',
  ]);
  await session.play(0.5);
  pages.children[2].getComponent(Toggle)!.tap();
  const shown = () => list.children.filter(({ active }) => active);
  expect(shown().map((cell) => cell.getComponentInChildren(Label)!.text)).toEqual(['S11', 'S13']);
  // The hidden server between them leaves its place empty.
  expect(shown()[0].y - shown()[1].y).toBeGreaterThan(2 * shown()[0].height);
  shown()[1].getComponent(Button)!.tap();
  await session.until(() => !session.find('SelectServerUI'));
  // The name on the button and the stored id must both have changed before the login, which then
  // connects to that server.
  expect([text('LoginUI/all/btn_Server/lbl_lineName'), ServerMgr.ins.getServerID()]).toEqual(['S13', 13]);
  await session.tap('LoginUI/all/btn_touristLogin');
  await session.see('GameUI');
  expect([WskMgr.ins.serverURL, WskMgr.ins.serverID]).toEqual([`${url}/`, 13]);
});

test('a new language shows at once on all that is open', async () => {
  await session.enter();
  await openSettings();
  await session.tap('SettingUI/all/btn_language');
  await session.play(0.1);
  const cells = (await session.see('SettingUI/all/sv')).find('view/content')!.children;
  const german = cells.find((cell) => cell.getComponentInChildren(Label)!.text === 'Deutsch')!;
  german.getComponent(Button)!.tap();
  // Opened before the words have come.
  UIMgr.SubUI('ShopUI');
  await session.until(() => text('SettingUI/all/title/lbl_tips') === 'Pilotenprofil');
  await session.play(0.1);
  const labels = director.root!.find('Canvas')!.getComponentsInChildren(Label);
  const words = labels.filter(({ node }) => node.live).map(({ text }) => text);
  expect(session.find('SettingUI/all/sv')).toBeNull();
  expect(words).toEqual(
    expect.arrayContaining(['Deutsch', 'Sprache', 'Hangar', 'Rangliste', 'Tagesangebote']),
  );
  // The list above proves that German words are there; this one proves that no label kept its
  // English text.
  expect(words.filter((word) => /Switch Account|Leaderboard|English/.test(word))).toEqual([]);
  // The language lives in i18nMgr, and Session.start doesn't set it, so it is put back here for
  // tests that follow in the same process.
  await i18nMgr.setLanguage('en');
});

test("the developers' panel opens after a burst of taps, and only where the server lets them in", async () => {
  // Calls the handler directly and plays no frames, so a whole burst takes no time on the game's
  // clock.
  const tap = (times: number) => {
    for (let i = 0; i < times; i++) SettingUI.ins!.touchTestEnd();
  };
  await session.enter();
  await openSettings();
  tap(20);
  ServerMgr.ins.isDeveloper = true;
  tap(6);
  // The pause must make the six taps before it count for nothing. Otherwise 6 + 10 = 16 would be
  // more than the eleven, 10 + 1, that are expected to open the panel.
  await session.play(5.1);
  tap(10);
  expect(session.find('TestUI')).toBeNull();
  tap(1);
  const asked = session.listen();
  await session.tap('TestUI/all/btn_send');
  await session.until(() =>
    asked.some(({ Cmd, SubCmd }) => Cmd === testCommand.Cmd && SubCmd === testCommand.SubCmd),
  );
  director.events.emit('keydown', 'Escape');
  await session.until(() => !session.find('TestUI'), 'The end of the panel');
  UIMgr.createUI('TestUI', null, null, { testLevel: ['1', '7'] }, null, GamesUIFloorEnum.UIFLOOR_TOP);
  await session.tap('TestUI/all/TestLevelPanel/sv/view/content/level');
  await session.see('GameUI');
  // The first entry of testLevel is '1', so tapping the first cell starts level 1, with a
  // healthLevel of 0 for this battle.
  expect([GameMgr.ins.testLevel, battle.healthLevel]).toEqual([1, 0]);
  // Battles after it are as hard as ever.
  GameMgr.ins.startEndless();
  expect(battle.healthLevel).toBe(1);
});
