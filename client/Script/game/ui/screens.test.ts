/*
 * Takes small screens through UIMgr: opening, closing with and without a clip, floors, closing
 * many at once, and the pools that nodes return to. Each screen is a Page that logs its hooks,
 * wrapped in a prefab and handed over by fillBundles. Frames come only from director.step and
 * director.advance, so a test can look at what holds between an opening and its first frame.
 */
import { Animation, type Clip, director, node, type Node, part, prefab, register } from 'engine';
import { PoolMgr } from 'client/Script/game/manager/PoolMgr';
import { ResMgr } from 'client/Script/game/manager/ResMgr';
import { UIMgr } from 'client/Script/game/manager/UIMgr';
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { fillBundles } from 'client/Script/game/testing/fillBundles';
import { knownScreen } from 'client/Script/game/util/liveScreen';
import { TemplateUI } from './TemplateUI';

/**
 * Logs the hooks in their order. The data is written down when start runs, which shows what a
 * screen got if it was opened more than once before that.
 */
class Page extends TemplateUI {
  log: string[] = [];
  override onLoad(): void {
    this.log.push('load');
  }
  override start(): void {
    this.log.push(`start ${this.ui_data}${this.ui_opened ? ' again' : ''}`);
  }
  override beforeCloseUI(): void {
    this.log.push('before close');
  }
}

/**
 * Runs from the opposite opacity to the given one: 0 to 255 for opening, 255 to 0 for closing.
 */
const fade = (name: string, to: number): Clip => ({
  name,
  length: 0.2,
  tracks: [
    {
      path: '',
      property: 'opacity',
      keys: [
        [0, 255 - to],
        [0.2, to],
      ],
    },
  ],
});
const clips = [fade('open', 255), fade('close', 0)];

const page = (name: string, fields: Partial<Page> = {}) => {
  // Each name gets a class of its own, since addComponent finds the class by the name of the
  // screen.
  register(name, class extends Page {});
  return prefab(name, () => {
    const made = node(name, { with: [part(Animation, { clips, playOnLoad: true })] });
    Object.assign(made.addComponent(name), fields);
    return made;
  });
};

let canvas: Node;
const warn = vi.spyOn(console, 'warn').mockReturnValue();
const names = () => canvas.children.map(({ name, zIndex }) => `${name} ${zIndex}`);
const open = (name: string, data?: unknown) => UIMgr.createUI(name, null, null, data) as Page;

beforeEach(async () => {
  // Pools, open screens and the current page belong to managers that outlive a test, and would
  // carry over into the next one.
  PoolMgr.ins.clearAllPools();
  UIMgr.ins.openingUI = {};
  UIMgr.ins.clearCurrentUI();
  // The test that closes a screen during a pause leaves the director paused.
  director.resume();
  canvas = node('Canvas');
  director.run(node('root', {}, [canvas]));
  await fillBundles({
    YuZhiTi: {
      'UI/ShopUI': page('ShopUI'),
      'UI/HomeUI': page('HomeUI', { isAddRemoveUI: false }),
      'UI/PauseUI': page('PauseUI', { isPlayAnimation: true }),
    },
    resources: { 'UI/netUI': page('netUI') },
  });
});

test('a screen is known from its first opening on, whoever else makes its nodes', () => {
  // Makes nodes straight from the prefab, past UIMgr, so they must neither become the known screen
  // nor replace it.
  const make = () => ResMgr.getUIPrefab('ShopUI')!.create();
  make();
  expect(knownScreen('ShopUI')).toBeNull();
  const shop = open('ShopUI');
  make();
  expect(knownScreen('ShopUI')).toBe(shop);
});

test('a screen starts with its data at every opening, and comes back from its pool', () => {
  const shop = open('ShopUI', 'swords');
  expect([shop.log, shop.ui_isOpen]).toEqual([['load'], true]);
  director.step(1 / 60);
  // Opening an open screen hands back the same one and doesn't start it again: "ignored" never
  // gets into the log.
  expect(open('ShopUI', 'ignored')).toBe(shop);
  // The callback runs while the screen still counts as open; the check after it finds the screen
  // gone.
  const closed = vi.fn(() => expect(UIMgr.ins.checkOpeningUI('ShopUI')).toBe(true));
  shop.closeUI(closed);
  expect(closed).toHaveBeenCalledOnce();
  expect([names(), UIMgr.ins.checkOpeningUI('ShopUI'), shop.ui_isOpen]).toEqual([[], false, false]);

  // The log below shows that onLoad isn't repeated for a screen from the pool, and that 0 as data
  // arrives as undefined.
  expect(open('ShopUI', 0)).toBe(shop);
  director.step(1 / 60);
  expect(shop.log).toEqual(['load', 'start swords', 'before close', 'start undefined again']);
});

test('closed before its first frame and opened again, a screen starts once', () => {
  const shop = open('ShopUI', 1);
  shop.closeUI();
  open('ShopUI', 2);
  director.step(1 / 60);
  // The first opening never reached a frame, so its start with 1 is missing, yet the second one
  // counts as "again".
  expect(shop.log).toEqual(['load', 'before close', 'start 2 again']);
});

describe('a closing clip', () => {
  // Longer than the 0.2 seconds of a clip, so one call surely brings it to its end.
  const finish = () => director.advance(0.3);

  test('plays while the battle is paused, and is undone by the next opening', () => {
    const pause = open('PauseUI');
    finish();
    director.pause();
    const [first, second] = [vi.fn(), vi.fn()];
    pause.closeUI(first);
    // The clip is already playing, so this second close is dropped along with its callback.
    pause.closeUI(second);
    expect(names()).toEqual(['PauseUI 2']);
    finish();
    expect([first.mock.calls.length, second.mock.calls.length, names()]).toEqual([1, 0, []]);
    open('PauseUI');
    finish();
    // The closing clip left the node at opacity 0. Opening has to bring back the opacity, the
    // touches and the flag.
    expect([pause.node.opacity, pause.ui_closeing, pause.node.takesTouches]).toEqual([255, false, true]);
  });

  test('what is asked for meanwhile opens after it', () => {
    const pause = open('PauseUI', 'old');
    finish();
    pause.closeUI();
    // While the clip plays, the screen keeps its old data and the new request waits. The first
    // finish ends the closing and lets the request through, the second plays the opening clip.
    expect([open('PauseUI', 'revive'), pause.ui_data]).toEqual([pause, 'old']);
    finish();
    finish();
    expect([names(), pause.ui_data, pause.node.opacity]).toEqual([['PauseUI 2'], 'revive', 255]);
  });

  test('a late close of a closed screen does no harm', () => {
    const pause = open('PauseUI');
    pause.closeUI();
    finish();
    // The screen is closed by now. This call must not leave the closing flag set, or the next
    // opening would begin as a closing one.
    pause.closeUI();
    expect([open('PauseUI'), pause.ui_closeing]).toEqual([pause, false]);
  });
});

test('each opener has its floor, and a missing screen is nothing', () => {
  UIMgr.MainUI('HomeUI');
  UIMgr.SubUI('ShopUI', { floor: 0 });
  UIMgr.SubSubUI('PauseUI');
  UIMgr.createResourceUI('netUI', null, null, null, null, 32767);
  UIMgr.createUI('ShopUI', canvas.children[0], null, null, null, 0);
  // MainUI puts a screen on 2, SubUI on 12 and SubSubUI on 13, unless a floor is passed as the
  // last argument, as for netUI here and for the second ShopUI inside HomeUI.
  expect(names()).toEqual(['HomeUI 2', 'ShopUI 12', 'PauseUI 13', 'netUI 32767']);
  expect(canvas.children[0].children[0].zIndex).toBe(0);
  // The missing page is current by name although nothing was opened.
  expect([UIMgr.MainUI('NoneUI'), UIMgr.ins.isCurrentUI('NoneUI')]).toEqual([null, true]);
  expect(warn.mock.lastCall![0]).toMatch(/NoneUI,not exist!$/);
  UIMgr.createFastResourceUI('netUI');
  UIMgr.createFastResourceUI('netUI', null, 99);
  // The fast way makes a new node at each call, even with netUI already open, and uses floor 0 if
  // none is given.
  expect(names().slice(4)).toEqual(['netUI 0', 'netUI 99']);
});

test('all screens but the current page close at once; unlisted ones stay', () => {
  UIMgr.MainUI('ShopUI');
  UIMgr.SubUI('PauseUI');
  UIMgr.SubUI('HomeUI');
  UIMgr.createResourceUI('netUI');
  expect([3, 8, 1, 6, 999].map((jump) => UIMgr.ins.isJumpOpen(jump))).toEqual([
    true,
    true,
    false,
    false,
    false,
  ]);
  UIMgr.ins.closeOtherUI();
  // HomeUI is still on the canvas but was never listed, because isAddRemoveUI is false for it.
  // That is why it has to be closed by name further down.
  expect(Object.keys(UIMgr.ins.openingUI)).toEqual(['ShopUI']);
  UIMgr.ins.closeAllUI();
  expect(UIMgr.ins.openingUI).toEqual({});
  UIMgr.closeUIByName('HomeUI');
  // Gives PauseUI the time to play its closing clip. What remains is netUI, which isn't listed
  // either.
  director.advance(0.3);
  expect(names()).toEqual(['netUI 2']);
});

test('a pool hands out what was given back, under the name that it was filed by', () => {
  const bullet = prefab('bullet', () => node('bullet'));
  const first = PoolMgr.get(bullet, canvas, 'fast', false);
  expect([first.active, first.parent]).toEqual([false, canvas]);
  PoolMgr.put(first);
  PoolMgr.put(first);
  // The node was taken under "fast" but put back under the name that getNode uses, so "fast" has
  // nothing to offer and makes another.
  expect(PoolMgr.get(bullet, null, 'fast')).not.toBe(first);
  // The elements are evaluated from left to right, so active is read after getNode has switched
  // the node on.
  expect([PoolMgr.getNode(bullet), first.active]).toEqual([first, true]);
  // Putting the node back twice filed it once; otherwise it would be handed out here again.
  expect(PoolMgr.getNode(bullet)).not.toBe(first);

  const [one, two] = [PoolMgr.getNode(bullet), PoolMgr.getNode(bullet)];
  PoolMgr.gamePut(one);
  PoolMgr.gamePut(two);
  PoolMgr.clearGamePool();
  expect([one.valid, two.valid]).toEqual([false, false]);
  // A destroyed node must not get into the pool, or the next getNode would hand it out.
  PoolMgr.put(one);
  expect(PoolMgr.getNode(bullet).valid).toBe(true);
  expect(PoolMgr.get(null)).toBeNull();
});
