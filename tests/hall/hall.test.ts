/*
 * Checks the hall with its pages, the level map, the loading screen and the reward screens, with a
 * launcher whose `startFight` and `openHall` are mocks: a wish for a battle shows as a call and no
 * battle begins. Most tests set how far the player has come with `pass`, open a screen through
 * `UIMgr`, move time by hand and compare the names of the active screens. Screens, record and
 * tables are shared by all tests, so `beforeEach` sets up the stage, toasts, features and player
 * anew, and tests put back what else they change.
 */
import { bundles, type Button, director, input, type Node, screen, type Touch } from 'engine';
import { gold } from 'client/Script/data/itemIds';
import LevelConfigExcel from 'client/Script/data/LevelConfigExcel';
import type { item_item } from 'client/Script/game/item/item_item';
import { AudiosMgr } from 'client/Script/game/manager/AudiosMgr';
import { DataMgr } from 'client/Script/game/manager/DataMgr';
import { unbuilt } from 'client/Script/game/manager/game/unbuilt';
import { GameMgr } from 'client/Script/game/manager/GameMgr';
import { change, redraw, replaceRecord } from 'client/Script/game/manager/record';
import { ResMgr } from 'client/Script/game/manager/ResMgr';
import { UIMgr } from 'client/Script/game/manager/UIMgr';
import { FightModeEnum, GamesUIFloorEnum } from 'client/Script/game/type/Enum';
import { HomeUI } from 'client/Script/game/ui/HomeUI';
import { LevelUI } from 'client/Script/game/ui/LevelUI';
import { menuEnum } from 'client/Script/game/ui/MainUI';
import type { RewardUI } from 'client/Script/game/ui/RewardUI';
import { beforeAll, beforeEach, describe, expect, test, vi } from 'vitest';
import { loadContent } from '../battle/loadContent';
import { newPlayer } from '../battle/newPlayer';
import { setStage } from './setStage';

/**
 * Vitest moves `vi.mock` above the imports. The array has to be hoisted too, or it would not exist
 * yet when the mocked function is set up to use it.
 */
const toasts = vi.hoisted(() => [] as string[]);
vi.mock('client/Script/game/util/toasts', async (load) => ({
  ...(await load<object>()),
  // Only `showTips` is replaced, by a function that notes the text; the module's other functions
  // stay real.
  showTips: (text: string) => void toasts.push(text),
}));

/**
 * A copy, taken before a test empties the shared set, from which `beforeEach` fills it again.
 */
const locked = [...unbuilt];
const launcher = { startFight: vi.fn(), openHall: vi.fn(), getServerTime: () => 1000 };
let canvas: Node;

const play = (seconds: number) => director.advance(seconds);
/**
 * Names only the active screens, in the order of the canvas. A hall that waits hidden under the
 * map is therefore not listed.
 */
const open = () => canvas.children.filter(({ active }) => active).map(({ name }) => name);
const tap = (path: string) => {
  const button = canvas.find(path)!.getComponent<Button>('Button');
  // The button gets an empty object for a touch, and one frame passes so that its effect can be
  // seen.
  button!.tap({} as Touch);
  director.step(1 / 60);
};
const openHall = () => {
  const hall = UIMgr.MainUI('MainUI', null, null, null, null, GamesUIFloorEnum.UIFLOOR_ONE)!;
  director.step(1 / 60);
  return hall;
};
/** The player has passed a level. */
function pass(level: number): void {
  // Puts a new record in place and then has the game read it: after `pass(9)` the level to play is
  // 10. Screens that are open already are not redrawn by this.
  GameMgr.ins.gameInfo = newPlayer(level);
  DataMgr.ins.initGameInformation();
}

beforeAll(loadContent);

beforeEach(() => {
  canvas = setStage(launcher);
  vi.clearAllMocks();
  toasts.length = 0;
  for (const feature of locked) unbuilt.add(feature);
  pass(3);
});

test.each([
  ['ItemUI/all/btn_close', { id: gold, num: 1 }, ['sound_click']],
  ['ItemUI/dim', { id: gold, num: 1 }, []],
  ['ShopDrawUI/dim', 1, ['sound_click']],
  ['LanguageUI/dim', undefined, []],
  ['PlaneUpUI/all/btn_close', 1031, []],
])('%s closes with the sound that belongs to it', (path, data, sounds) => {
  const [name] = path.split('/');
  UIMgr.SubUI(name, { data });
  play(0.3);
  // Listening begins only after the screen has opened, so the sound of opening is not counted.
  const heard = vi.spyOn(AudiosMgr, 'play').mockReturnValue(undefined as never);
  tap(path);
  play(0.3);
  expect([open(), heard.mock.calls.flat()]).toEqual([[], sounds]);
  heard.mockRestore();
});

describe('the hall', () => {
  const covers = () => [1, 2, 4, 5].filter((tab) => canvas.find(`MainUI/bottom/btn_stop${tab}`)!.active);

  test('opens at home; features lie under their covers until they unlock', () => {
    pass(0);
    const hall = openHall();
    expect([open(), hall.index, covers()]).toEqual([['MainUI', 'HomeUI'], menuEnum.Home, [1, 2, 4, 5]]);
    const { lbl_gold, lbl_diamond, lbl_level, lbl_fight } = HomeUI.ins;
    const texts = [lbl_gold, lbl_diamond, lbl_level, lbl_fight].map((label) => label!.text);
    // The fighting strength comes from the tables, so only its form is checked: at least three
    // digits.
    expect(texts).toEqual(['0', '0', 'Level: 1', expect.stringMatching(/^\d{3,}$/)]);
    // A tap on a covered tab brings one toast and no page, and neither does a jump to one, which
    // makes it two.
    tap('MainUI/bottom/btn_stop1');
    tap('MainUI/bottom/toggle_menu/toggle3');
    expect([toasts.length, open()]).toEqual([1, ['MainUI', 'HomeUI']]);
    hall.jumoToGame(2);
    expect([toasts.length, hall.index]).toEqual([2, menuEnum.Home]);

    pass(30);
    hall.updateUIUnlock();
    // Friends are still to come.
    expect(covers()).toEqual([5]);
    // A feature that is not built stays covered at any level; only its removal from the set
    // uncovers tab 5.
    unbuilt.clear();
    hall.updateUIUnlock();
    expect(covers()).toEqual([]);
    // They have no page: the one that shows stays.
    tap('MainUI/bottom/toggle_menu/toggle5');
    // The toggle of Home has to be checked again, or the bar would point to a tab without a page.
    expect([open(), hall.toggleOf(menuEnum.Home)!.checked]).toEqual([['MainUI', 'HomeUI'], true]);
  });

  test('follows what the player gains and wins, whatever brings it', () => {
    pass(0);
    openHall();
    const items = [{ id: gold, num: 777 }];
    // `change` names the part of the record that is being written, and `redraw` brings the open
    // screens up to date. No page is called directly, so the hall has to follow the record by
    // itself.
    change('itemPackage').itemPackage = { items, equipInfos: [], planeInfos: [], gemInfos: [] };
    change('mainLevelInfo').mainLevelInfo = newPlayer(30).mainLevelInfo;
    redraw();
    expect([HomeUI.ins.lbl_gold!.text, HomeUI.ins.lbl_level!.text, covers()]).toEqual([
      '777',
      'Level: 31',
      [5],
    ]);
  });

  test('the buttons of home come with their features', () => {
    const buttons = ['btn_mail', 'btn_rw', 'btn_pkg', 'btn_record', 'btn_leaderBoar'];
    const shown = () => buttons.filter((name) => HomeUI.ins.at(`bottom/${name}`).active);
    pass(0);
    openHall();
    expect(shown()).toEqual(['btn_pkg', 'btn_leaderBoar']);
    pass(10);
    HomeUI.ins.updateUIUnlock();
    expect(shown()).toEqual(buttons);
  });

  test('waits, hidden, while the map is open, and comes back from there or from a battle', () => {
    const hall = openHall();
    const home = HomeUI.ins;
    tap('HomeUI/bottom/start/btn_fight');
    // MainUI and HomeUI are still there but not active, which is why closing the map brings them
    // back.
    expect(open()).toEqual(['LevelUI']);
    tap('LevelUI/btn_back');
    expect([open(), hall.index]).toEqual([['MainUI', 'HomeUI'], menuEnum.Home]);

    pass(30);
    for (const [jump, page] of [
      [3, 'ShopUI'],
      [1, 'HomeUI'],
    ] as const) {
      hall.jumoToGame(101);
      expect(open()).toEqual(['LevelUI']);
      hall.jumoToGame(jump);
      expect(open()).toEqual(['MainUI', page]);
    }

    hall.jumoToGame(101);
    // The hall is closed while it is hidden under the map. The map's closing must then not bring
    // it back, and the canvas ends up empty.
    hall.closeUI();
    LevelUI.ins.closeUI();
    expect(canvas.children).toEqual([]);
    expect([openHall(), HomeUI.ins, open()]).toEqual([hall, home, ['MainUI', 'HomeUI']]);
    // The old `home` stands on the canvas again, and its background has not been added a second
    // time.
    expect([home.node.parent, home.bg!.children.length]).toEqual([canvas, 1]);
  });
});

describe('the map', () => {
  const { levelConfig } = LevelConfigExcel;
  // The player has passed the level before, so `level` is the one to play.
  const show = (level: number) => {
    pass(level - 1);
    UIMgr.SubUI('LevelUI', null, null, GameMgr.ins.level);
    play(1);
    return LevelUI.ins;
  };
  // Gives null for a level that has no button at the moment, as only those near the window are
  // built.
  const level = (number: number) => LevelUI.ins.content!.find(`level_${number}`);
  const confirm = (button: string) => {
    tap(`TipsUI/all/${button}`);
    play(0.5);
  };

  test('shows the level to play in its middle, with those around it alone', () => {
    const map = show(50);
    const middle = level(50)!.worldPosition.y;
    expect(Math.abs(middle)).toBeLessThan(10);
    expect(map.content!.children.length).toBeLessThan(25);
    const lit = [...map.activeLevelButtons].filter(([, { children }]) =>
      children.some(({ name, active }) => name === 'effect' && active),
    );
    expect(lit.map(([number]) => number)).toEqual([50]);
    const ground = map.bgnode!.y;
    map.sv!.scrollToTop();
    // The map ends twenty levels ahead, so 70 is built at the top while the button of 50 has been
    // taken away.
    expect([level(50), level(70)]).toEqual([null, expect.anything()]);
    expect(map.bgnode!.y).toBeLessThan(ground - 100);
    // Closed while scrolled to the top and opened at 50 again, the map must not keep the buttons
    // of both places.
    const before = map.content!.children.length;
    map.closeUI();
    show(50);
    expect(map.content!.children.length).toBeLessThan(before + 12);
  });

  test('stays where the player has scrolled it when the record comes anew, and moves on with a win', () => {
    const map = show(50);
    map.sv!.scrollToTop();
    const place = map.content!.y;
    // The new record tells of the same progress, so the place must not move. Only the win further
    // down, which makes 51 the level to play, changes the map.
    replaceRecord(newPlayer(49));
    redraw();
    play(1);
    expect(map.content!.y).toBe(place);
    pass(50);
    change('mainLevelInfo');
    redraw();
    expect(map.levels).toBe(51);
  });

  test('shows the level to play also to whoever has not come as far as the player before', () => {
    // The map has been open at 75 before, and must not keep that range for a player who is at 12.
    show(75).closeUI();
    show(12);
    expect(Math.abs(level(12)!.worldPosition.y)).toBeLessThan(10);
  });

  test('shows more of the way in a window that has grown', () => {
    const before = show(50).activeLevelButtons.size;
    screen.resize(960, 2085);
    const after = LevelUI.ins.activeLevelButtons.size;
    // The window gets its size back before the check, so that a failure here doesn't disturb the
    // tests that follow.
    screen.resize(960, 1707);
    expect(after).toBeGreaterThan(before);
  });

  test('opens in a window that has grown while it was closed', () => {
    show(50).closeUI();
    play(0.5);
    screen.resize(960, 2085);
    show(50);
    const middle = level(50)!.worldPosition.y;
    screen.resize(960, 1707);
    expect(Math.abs(middle)).toBeLessThan(10);
  });

  test('ends twenty levels ahead', () => {
    const map = show(75);
    const top = Number(levelConfig[95]!.Coordinates.split(';')[1]);
    // Scrolled twenty times, so that a map that grew a little with each scroll would be found out.
    // Its height must stay that of level 95 plus one button and 100.
    for (let i = 0; i < 20; i++) map.sv!.scrollToTop();
    expect(map.content!.height).toBe(top + map.nodeSize.height + 100);
    // No way may lead on from the last level that is shown.
    expect(map.activeConnections.get(map.lastKey)!.active).toBe(false);
  });

  // The dashes cover whole steps of 32. Between 189.4 and 190 another step fits in, from 32 to 64,
  // and 157 is too short for any.
  test.each([
    [157, 0],
    [189.4, 32],
    [190, 64],
    [400, 256],
  ])('a way of %d units has dashes over %d', (length, dashes) => {
    const map = show(1);
    // Two made-up levels lie side by side at the same height, `length` units apart, hence the
    // angle of -90. They are deleted right after the link is made, as the table is shared.
    levelConfig[901] = { ...levelConfig[1]!, Coordinates: '100;100' };
    levelConfig[902] = { ...levelConfig[1]!, Coordinates: `${100 + length};100` };
    map.createLink(map.content!, 901, 902);
    delete levelConfig[901];
    delete levelConfig[902];
    const link = map.activeConnections.get(901)!;
    expect([link.children[0].height, link.angle]).toEqual([dashes, -90]);
  });

  test('starts the next level, refuses later ones, and asks before one is flown again', () => {
    const map = show(10);
    map.touchLevel(11);
    expect([toasts.length, launcher.startFight.mock.calls]).toEqual([1, []]);
    map.touchLevel(8);
    confirm('btn_cancel');
    expect([map.curLevel, GameMgr.ins.level]).toEqual([null, 10]);
    map.touchLevel(8);
    confirm('btn_ok');
    // The battle is for level 8, while `curLevel` and the level to play remain 10: flying a level
    // again takes nothing from the progress.
    expect([map.curLevel, GameMgr.ins.level, launcher.startFight.mock.calls]).toEqual([10, 10, [[8]]]);
    expect(open()).toEqual([]);

    GameMgr.ins.gameFightMode = FightModeEnum.ENDLESS;
    show(10);
    // The level to play starts without a question, and the mode goes back from endless to the main
    // one.
    tap('LevelUI/sv/view/content/level_10');
    expect([GameMgr.ins.gameFightMode, launcher.startFight.mock.lastCall]).toEqual([
      FightModeEnum.MAIN,
      [10],
    ]);
  });

  test('after the last level there is only the way back', () => {
    pass(100);
    UIMgr.SubUI('LevelUI', null, null, 101);
    play(1);
    // Level 100 has been passed, so touching it asks first and starts nothing by itself.
    LevelUI.ins.touchLevel(100);
    expect([open(), launcher.startFight.mock.calls]).toEqual([['LevelUI', 'TipsUI'], []]);
  });

  test('a boss that is loaded late does not show at another level', () => {
    const map = show(5);
    const made = level(5)!;
    const cell = made.getComponent<import('client/Script/game/item/item_level').item_level>('item_level')!;
    const waiting: ((picture: string) => void)[] = [];
    // With no bundle at hand the cell has to ask for its picture and wait. The callbacks are kept,
    // so that the test can answer them in any order.
    vi.spyOn(bundles, 'get').mockReturnValue(null);
    vi.spyOn(ResMgr.ins, 'getResForBundle').mockImplementation((...args: unknown[]) => {
      waiting.push(args[3] as (picture: string) => void);
    });
    cell.initLevelNode(2, 5);
    cell.initLevelNode(2, 10);
    // The first callback belongs to level 5 and the last to level 10. They are answered the other
    // way round, and the picture for 5 must be dropped as the cell shows 10 by then.
    const [early, late] = [waiting[0], waiting.at(-1)!];
    late('boss of 10');
    early('boss of 5');
    const shown = cell.smallBoss!.picture;
    cell.initLevelNode(2, 15);
    vi.restoreAllMocks();
    expect([shown, cell.smallBoss!.picture]).toEqual(['boss of 10', '']);
    // Level 6 is no boss and lies behind the level to play, which is 5. The parts for bosses and
    // for reached levels are hidden, and the rest is grey and faint.
    cell.initLevelNode(1, 6);
    const hidden = ['thing', 'bossbg', 'img_boss', 'lbl_boss', 'effect', 'level'];
    expect(hidden.filter((part) => made.find(part)!.active)).toEqual([]);
    expect([made.color, made.find('lbl')!.opacity, map.levels]).toEqual([0x7d7d7d, 150, 5]);
  });
});

describe('the loading screen', () => {
  const load = (loaded: () => void) =>
    UIMgr.createUI('LoadingUI', null, null, 4, loaded, GamesUIFloorEnum.UIFLOOR_TOP)!;
  // Holds the callbacks of the latest load alone. A test that needs those of an earlier one has to
  // keep them before it loads again.
  let report: [progress: (done: number, total: number) => void, end: () => void];

  beforeEach(() => {
    // Nothing is loaded and nothing ends by itself: the progress moves only when a test calls
    // `report`.
    vi.spyOn(ResMgr.ins, 'preloadResPackage').mockImplementation(async (_pack, progress, end) => {
      report = [progress!, end!];
    });
  });

  test('counts what is loaded, then hands over, once', () => {
    const loaded = vi.fn();
    const release = vi.spyOn(ResMgr.ins, 'releaseResPackage').mockResolvedValue();
    GameMgr.lastRPK = { old: { assetType: 'sound', urls: [] } };
    // Kept aside, because the check below needs the old pack even if the load puts another into
    // `lastRPK`.
    const before = GameMgr.lastRPK;
    const screen = load(loaded);
    play(1);
    const shown = [
      [1, 3],
      [2, 3],
      [29, 100],
      [57, 100],
      [3, 3],
    ].map(([done, total]) => {
      report[0](done, total);
      return screen.lbl!.text;
    });
    // Shares are cut, not rounded: 2 of 3 is 66%. In floating point 0.29 * 100 is just below 29
    // and 0.57 * 100 just below 57, so they show as 28% and 56%.
    expect(shown).toEqual(['33%', '66%', '28%', '56%', '100%']);
    report[1]();
    play(1);
    expect([loaded.mock.calls.length, open(), release.mock.calls]).toEqual([1, [], [[before]]]);
    // The field is static and would otherwise reach into the next test.
    GameMgr.lastRPK = null;
  });

  test('takes no notice of what a battle still loads that was left', () => {
    const screen = load(vi.fn());
    play(1);
    const [left] = report;
    screen.closeUI();
    play(1);
    load(vi.fn());
    play(1);
    // The load that was left reports one half. Had it counted, the screen would show 50% instead
    // of 0%.
    left(1, 2);
    expect(screen.lbl.text).toBe('0%');
  });

  test('leads back to the hall from a level that has no enemies', () => {
    const loaded = vi.fn();
    vi.spyOn(DataMgr.ins, 'getLevelLoadingInfo').mockReturnValue(null);
    load(loaded);
    play(2);
    // Without enemies the launcher is asked for the hall once, `loaded` is not called, and the
    // screen closes itself.
    expect([launcher.openHall.mock.calls.length, loaded.mock.calls.length, open()]).toEqual([1, 0, []]);
    vi.restoreAllMocks();
  });
});

describe('rewards', () => {
  const show = (data: unknown) => UIMgr.SubSubUI('RewardUI', null, null, data)!;
  const cells = (screen: RewardUI) => screen.content!.children;
  const places = (screen: RewardUI) => cells(screen).map(({ x, y }) => [x, y]);
  // Makes `count` rewards of money; inside this block it hides the imported id of the same name.
  const gold = (count: number) => Array.from({ length: count }, () => ({ id: 1, num: 5 }));

  // Four fit in a row, 190 apart and centred on 0. A fifth starts a second row at the left edge,
  // 182 lower, and the first row moves up from -325 to -110 to make room.
  test.each([
    [1, [[0, -325]]],
    [4, [-285, -95, 95, 285].map((x) => [x, -325])],
    [5, [...[-285, -95, 95, 285].map((x) => [x, -110]), [-285, -292]]],
  ])('%d stand in order', (count, expected) => {
    const screen = show(gold(count));
    director.step(1 / 60);
    expect(places(screen)).toEqual(expected);
  });

  test('come one by one, the money first, and more rows make room', async () => {
    const data = [{ id: 2011, num: 4 }, ...gold(12)];
    const screen = show(data);
    play(0.1);
    // After a tenth of a second only the first cell has its full size, so the first one that is
    // still small is at index 1.
    expect(
      cells(screen)
        .map(({ scale }) => scale > 0.99)
        .indexOf(false),
    ).toBe(1);
    play(1);
    // Thirteen rewards need four rows, which makes the content 832 high. The money is moved to the
    // front on the screen only: the list that was passed in still begins with 2011.
    expect([screen.content!.height, data[0].id]).toEqual([832, 2011]);
    const items = cells(screen).map((cell) => cell.getComponent<item_item>('item_item')!);
    expect([items[0].item!.id, items[12].item!.id, items[12].img_E!.active]).toEqual([1, 2011, true]);
    expect(items[0].lbl_num!.text).toBe('5');
    // Pictures arrive outside the director's time, so this check is repeated in real time until
    // one is there.
    await expect.poll(() => items[0].icon!.picture).not.toBe('');
  });

  test('stay for half a second at least', () => {
    const screen = show(gold(2));
    play(0.4);
    // Only 0.4 s have passed, so this touch is ignored. The one below comes after 0.6 s and closes
    // the screen, even though it falls between the cells.
    screen.touchEnd();
    expect(open()).toEqual(['RewardUI']);
    play(0.2);
    const betweenCells = { x: 0, y: -230 };
    input.feed('start', 1, betweenCells);
    input.feed('end', 1, betweenCells);
    play(0.5);
    expect([open(), cells(screen)]).toEqual([[], []]);
    show(gold(3));
    play(0.1);
    // The next rewards begin with their own cells and must wait out their own half second.
    expect([cells(screen).length, screen.canClose]).toEqual([3, false]);
  });

  test('that come while others show are shown after them', () => {
    const screen = show(gold(2));
    // Both wait behind the two that show. Each touch brings up the next ones, and even an empty
    // list gets its turn, hence 2, 3, 0.
    for (const later of [gold(3), []]) show(later);
    const seen = [0, 1, 2].map(() => {
      play(1);
      const count = cells(screen).length;
      screen.touchEnd();
      return count;
    });
    expect([seen, open()]).toEqual([[2, 3, 0], []]);
  });

  test('leave nothing that plays on, whichever way they close', () => {
    const playing = (['touchClose', 'touchEnd', 'touchClose'] as const).map((close) => {
      const screen = show(gold(9));
      play(0.7);
      screen[close]();
      play(1);
      return [...director.playing()].length;
    });
    // The number of animations left is compared between the ways of closing rather than with zero.
    // `touchClose` runs before and after `touchEnd`, so a leftover from either would change the
    // count.
    expect(new Set(playing).size).toBe(1);
  });

  test('of a victory keep touches from the hall below until they close, and its buttons act once', () => {
    openHall();
    const next = vi.spyOn(GameMgr.ins, 'nextGame').mockReturnValue();
    const victory = UIMgr.SubSubUI('VictoryUI', null, null, gold(2))!;
    play(0.3);
    const { x, y } = canvas.find('HomeUI/bottom/start/btn_fight')!.worldPosition;
    const touchStart = () => {
      input.feed('start', 0, { x, y });
      input.feed('end', 0, { x, y });
      director.step(1 / 60);
      return open();
    };
    expect(touchStart()).toEqual(['MainUI', 'HomeUI', 'VictoryUI']);
    const fingers = ['btn_back', 'btn_next'].map((name) => victory.at(name).worldPosition);
    // Both fingers go down before either is lifted, so the two buttons are pressed at once. Only
    // the first, btn_back, may act, and `nextGame` is not called.
    for (const kind of ['start', 'end'] as const)
      fingers.forEach((place, finger) => input.feed(kind, finger, place));
    director.step(0);
    expect([next.mock.calls.length, touchStart()]).toEqual([0, ['VictoryUI', 'LevelUI']]);
    // The victory was still on its way out in the check above, and is gone after this.
    play(0.3);
    expect(open()).toEqual(['LevelUI']);
    vi.restoreAllMocks();
  });

  test('of a victory lead to the next main level, also when they come after an endless battle', () => {
    const next = vi.spyOn(GameMgr.ins, 'nextGame').mockReturnValue();
    GameMgr.ins.gameFightMode = FightModeEnum.ENDLESS;
    UIMgr.SubSubUI('VictoryUI', null, null, gold(2))!.touchNext();
    expect([next.mock.calls.length, GameMgr.ins.gameFightMode]).toEqual([1, FightModeEnum.MAIN]);
    vi.restoreAllMocks();
  });

  test.each([
    [99, ['btn_back', 'btn_next']],
    [100, ['btn_back']],
  ])('of level %i lead on, if another level follows, and stand in the middle', (level, expected) => {
    pass(level);
    const { node } = UIMgr.SubSubUI('VictoryUI', null, null, gold(2))!;
    play(0.3);
    const buttons = ['btn_back', 'btn_next'].map((name) => node.find(name)!).filter(({ active }) => active);
    const [left, right] = [buttons[0], buttons.at(-1)!];
    expect(buttons.map(({ name }) => name)).toEqual(expected);
    // The outer edges mirror each other around 0. With a single button, `left` and `right` are the
    // same node, which then has to stand in the middle itself.
    expect(left.x - left.width / 2).toBe(-(right.x + right.width / 2));
  });
});
