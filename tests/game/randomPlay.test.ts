import {
  Button,
  Chance,
  type Component,
  director,
  EditBox,
  input,
  type Lookup,
  type Node,
  type Point,
  screen,
  ScrollView,
  Slider,
  TextLook,
} from 'engine';
import { http } from 'client/Tool/httpRequest/http';
import { sockets } from 'client/Tool/netWork/sockets';
import Language, { loadTexts } from 'client/Script/data/Language';
import { DataMgr } from 'client/Script/game/manager/DataMgr';
import { GameMgr } from 'client/Script/game/manager/GameMgr';
import { PoolMgr } from 'client/Script/game/manager/PoolMgr';
import { UIMgr } from 'client/Script/game/manager/UIMgr';
import { GamesEnum } from 'client/Script/game/type/Enum';
import { liveScreen } from 'client/Script/game/util/liveScreen';
import { battle } from 'client/Script/game/war/Battle';
import { goBack } from 'client/Script/launch/goBack';
import { newGuestId } from 'server/players/guestIds';
import { sendMail } from 'server/topics/mail';
import { accountChanged, type Fault } from 'server/World';
import { expect, test, vi } from 'vitest';
import { kept, shown } from '../network/belongings';
import { session } from './eachSession';
import { gameLine } from './gameLine';

// To play longer: SEED=7 STRETCHES=1000 npx vitest run tests/game/randomPlay.test.ts
// Each stretch begins where the last one ended. So a failure names both figures that lead to it again.
const { SEED = 300, STRETCHES = 30 } = process.env;

const good = { delay: 20, lasts: Infinity, isCut: false, spoils: 0 };
const lines: Record<string, typeof good> = {
  good,
  slow: { ...good, delay: 1500 },
  'very slow': { ...good, delay: 2500 },
  /** Breaks whenever the player's data is on its way. */
  hopeless: { ...good, lasts: 4, isCut: true },
  cut: { ...good, lasts: 40, isCut: true },
  silent: { ...good, lasts: 40 },
  /** Loses requests and answers. */
  leaky: { ...good, spoils: 0.15 },
};
/** Refusals of what was tapped before the news came: an answer, a new day. On a bad line that can be anything. */
const fair = (weather: string) =>
  weather === 'good' ? /busy|notMet|Left|Mail|notEnough|soldOut|hangarFull/ : /refused: \w+$/;

/** What leads home where "back" doesn't. */
const answers: Record<string, string | undefined> = {
  netUI: 'all/btn_out',
  TipsUI: 'all/btn_ok',
  PauseGameUI: 'img_window1/btn_quit',
  LoginUI: 'all/btn_touristLogin',
  MainUI: 'bottom/toggle_menu/toggle3',
};
const tab = 'MainUI/bottom/toggle_menu/toggle';
/** The ways to what the hall shows. Some pages stay as they were left. */
const pages = [
  [`${tab}1`, 'ShopUI/tabs/toggle_0'],
  [`${tab}2`, 'EquipUI/bottom/tc/toggle1', 'EquipUI/bottom/tcmenu/toggle1'],
  [`${tab}2`, 'EquipUI/bottom/tc/toggle2', 'EquipUI/top/planePanel/sv_plane/view/content/plane_item_0/touch'],
  [`${tab}4`, 'BackpackUI/all/layout/btn_color2'],
  ['HomeUI/bottom/btn_rw', 'TaskUI/all/toggle/toggle1'],
  ['HomeUI/bottom/btn_mail'],
  ['HomeUI/bottom/btn_record'],
  ['HomeUI/bottom/start/btn_fight'],
];

/** What takes many taps to reach. */
const farther = () => [
  ['HomeUI/bottom/start/btn_fight', `LevelUI/sv/view/content/level_${GameMgr.ins.level}`],
  ['MainUI/btn_endless', 'TipsUI/all/btn_ok'],
  ['HomeUI/top/btn_head', 'SettingUI/all/btn_language'],
  [
    'HomeUI/top/btn_head',
    'SettingUI/all/btn_accounts',
    'LoginUI/all/btn_SwitchAccounts',
    'RegisterUI/all/loginPanel/btn_icon/btn_guest',
  ],
];

const chance = new Chance();
const pick = <T>(list: readonly T[]): T => list[Math.floor(chance.next() * list.length)];
const canvas = () => director.root!.find('Canvas')!;
const pathOf = (node: Node): string =>
  node.parent === canvas() ? node.name : `${pathOf(node.parent!)}/${node.name}`;
const centre = ({ worldBox: { x, y, width, height } }: Node) => ({ x: x + width / 2, y: y + height / 2 });
/** Parts in view, of texts or of buttons and tabs. */
const find = <Part extends Component>(kind: Lookup<Part>, root = canvas()): Part[] =>
  root.getComponentsInChildren(kind).filter(({ node }) => {
    const { x, y } = centre(node);
    // On the very edge, a rounding would decide.
    return node.live && Math.abs(x) < screen.width / 2 && Math.abs(y) < screen.height / 2 - 0.3;
  });
/** Screens that can be touched, from the lowest to the topmost. */
const touchable = () => canvas().drawOrder.filter((node) => find(Button, node).length);

async function touch(from: Point, to = from): Promise<void> {
  input.feed('start', 0, from);
  if (chance.next() < 0.5) await session.play(0.05);
  if (to !== from) input.feed('move', 0, to);
  input.feed('end', 0, to);
}

const day = 24 * 3600_000;
const isFighting = () => battle.runing && battle.gameState === GamesEnum.runing;
/** What players do besides tapping. */
const deeds: Record<string, () => unknown> = {
  drag: () => touch({ x: 0, y: -400 }, { x: 0, y: pick([-1000, 0, 800]) }),
  back: goBack,
  'usual window': () => screen.resize(960, 1707),
  'tall window': () => screen.resize(960, 2085),
  async 'two fingers'() {
    const at = centre(pick([canvas(), ...find(Button).map(({ node }) => node)]));
    input.feed('start', 1, at);
    await tap();
    input.feed('end', 1, at);
  },
  mail() {
    const { world } = session.server;
    world.surprise(pick(world.players.all).id, (turn) => {
      if (turn.state.mails.length < 20) sendMail(turn, { reward: [{ id: pick([1, 2, 101]), num: 10 }] });
    });
  },
  'another device'() {
    for (const device of session.server.world.listeners.values()) device.kickOut(accountChanged);
  },
  async away() {
    director.events.emit('hide');
    await session.play(pick([0.1, 6]));
    // The device may sleep until the next noon.
    if (chance.next() < 0.5) session.clock.set((Math.floor(session.clock.now() / day) + 1.5) * day);
    director.events.emit('show');
  },
  win() {
    while (isFighting() && battle.nowPlane < battle.totalPlane) battle.checkGame();
  },
  fall() {
    if (isFighting()) Object.assign(battle.player!, { isInvincible: 0 }).reduceHealth(1e9);
  },
};

/** The ids of two who share the device. */
const guests: string[] = [];
let last: Node | undefined;
/** Mostly on the topmost screen, and often where the last tap was: who sees nothing happen taps again. */
async function tap(): Promise<string> {
  const screens = touchable();
  const top = screens.findLast(({ name }) => name !== 'MainUI');
  if (!top) return 'wait';
  for (const box of find(EditBox, top)) box.text = pick(guests);
  const place = chance.next() < 0.8 ? top : pick(screens);
  const found = [...find(Button, place), ...find(Slider, place)].map(({ node }) => node);
  last = chance.next() < 0.5 && found.includes(last!) ? last! : pick(found);
  const path = pathOf(last);
  await touch(centre(last));
  return path;
}

/** By "back" and taps alone, until nothing but the home page is open. */
async function goHome(): Promise<void> {
  const open = () => canvas().children.flatMap(({ name }) => (/(UI|Scene)$/.test(name) ? [name] : []));
  for (let tries = 0; open().sort().join() !== 'HomeUI,MainUI'; tries++) {
    if (tries > 60) throw new Error(`Stuck at ${canvas().drawOrder.map(({ name }) => name)}`);
    const top = touchable().at(-1);
    const mustAgree = top?.name === 'LoginUI' && !DataMgr.ins.getAgreement();
    const answer = top?.find(mustAgree ? 'all/terms/tg_btn' : (answers[top.name] ?? '-'));
    if (tries % 3 && answer) await touch(centre(answer));
    else goBack();
    await session.play(1.2);
  }
}

/** What all pages say and let one press, but for the time, mails that may expire, and levels half in view. */
async function look(): Promise<string[]> {
  const seen: string[] = [];
  for (const way of pages) {
    for (const path of way) {
      await session.tap(path);
      await session.play(1);
      // The map finds its own place.
      if (liveScreen('LevelUI')) continue;
      for (const list of canvas().getComponentsInChildren(ScrollView)) list.scrollToTop();
    }
    await session.play(1);
    seen.push(...find(TextLook).map(({ node, text }) => `${pathOf(node)}: ${text}`));
    seen.push(...find(Button).map(({ node, interactable }) => `${pathOf(node)}: ${interactable}`));
    await goHome();
  }
  return seen.filter((line) => !/time|MailUI|level_/i.test(line)).sort();
}

test('whatever one does on whatever line, the game goes on, agrees with the server and looks like new', async () => {
  const { world } = session.server;
  const line = { ...good };
  const connect = (sockets.open = vi.fn(() => gameLine(world, line)));
  await session.enterTrained();
  DataMgr.ins.setOtherGuideOver('guide_game_useSkill', true);
  world.surprise(GameMgr.ins.gameInfo.playerInfo.id, ({ state, gains }) => {
    state.level = 49;
    gains.add([1, 2, 12, 13, 101, 102, 103, 104, 105, 2011].map((id) => ({ id, num: 50_000 })));
    gains.add([1021, 1161, 10002, 10011, 20011, 20012, 30011, 40011, 50011].map((id) => ({ id, num: 1 })));
  });
  await Promise.all(Object.values(Language.main).map(({ language }) => loadTexts(language)));

  const startAnew = async () => {
    session.launch.restartGame();
    PoolMgr.ins.clearAllPools();
    await goHome();
  };
  await startAnew();
  await look();

  const { touristId, ...played } = world.players.all[0];
  guests.push(touristId, newGuestId());
  world.players.save({ ...structuredClone(played), id: world.players.newId(), touristId: guests[1] });
  world.fault = ({ Cmd }) =>
    Cmd && chance.next() < line.spoils ? pick<Fault>(['cutBefore', 'cutAfter']) : undefined;

  // All that takes real time is loaded by now.
  const rewards = vi.spyOn(UIMgr, 'SubSubUI');
  const seen = new Set<unknown>();
  const refused = vi.spyOn(world, 'log');
  const { send } = http;
  let web: ReturnType<typeof send> | undefined;
  http.send = (request) => (web = send(request));
  session.breathe = async () => {
    seen.add(liveScreen('RewardUI')?.ui_data);
    // A new start shows none of those that wait for their turn.
    if (!session.launch.islogin) rewards.mockClear();
    await web;
    await new Promise((go) => setImmediate(go));
  };
  // However long it took: all begins at the same moment.
  while (Math.round(session.clock.now()) % 1000) await session.play(1 / 60);
  session.clock.set(Date.UTC(2031, 0, 1, 12));
  chance.seed(0);
  await startAnew();

  async function play(seed: number, steps: string[]): Promise<void> {
    for (const source of [chance, director.chance]) source.seed(seed);
    steps.push(...pick([...pages.map((way) => way.slice(0, 2)), ...farther()]));
    for (const path of steps) await session.tap(path);
    const weather = pick(Object.keys(lines));
    steps.push(`on a ${weather} line`);
    Object.assign(line, lines[weather]);
    connect.mockClear();
    for (let i = 0; i < 40; i++) {
      const deed = chance.next() < 0.75 ? await tap() : pick(Object.keys(deeds));
      steps.push(deed);
      await deeds[deed]?.();
      await session.play(pick([0.02, 0.1, 0.4, 1]));
    }
    expect(connect.mock.calls.length, 'connections').toBeLessThan(40);
    Object.assign(line, good);
    await goHome();
    // The client may have yet to notice that the line was silent.
    await session.play(12);
    await goHome();

    const record = GameMgr.ins.gameInfo;
    expect(shown(record), 'what the client shows').toEqual(kept(world.players.get(record.playerInfo.id)!));
    const due = rewards.mock.calls.flatMap(([name, given]) => (name === 'RewardUI' ? [given] : []));
    const unseen = due.filter((given) => !seen.has((given as { data: unknown }).data));
    expect(unseen, 'rewards that never showed').toEqual([]);
    const unfair = refused.mock.calls.flat().filter((reason) => !fair(weather).test(reason));
    expect(unfair, 'refusals').toEqual([]);
    expect(vi.mocked(console.error).mock.calls, 'errors').toEqual([]);
    for (const spy of [rewards, refused]) spy.mockClear();
    if (seed % 4) return;
    // A look at the check-in claims what waits there.
    await session.tap('HomeUI/bottom/btn_record');
    await goHome();
    const old = await look();
    await startAnew();
    const fresh = await look();
    const only = (a: string[], b: string[]) => a.filter((text) => !b.includes(text));
    const differences = { old: only(old, fresh), new: only(fresh, old) };
    expect(differences, 'screens before and after a new start').toEqual({ old: [], new: [] });
  }

  for (let played = 1; played <= Number(STRETCHES); played++) {
    const steps: string[] = [];
    await play(Number(SEED) + played - 1, steps).catch((error: Error) => {
      error.message = `SEED=${SEED} STRETCHES=${played}: ${error.message}\nAfter ${steps.join(', ')}`;
      throw error;
    });
  }
});
