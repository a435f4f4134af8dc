/*
 * Checks the helpers against a small node tree, an in-memory storage and a fresh player record,
 * which are set up anew before each test. The asset and pool managers are mocked: both work from
 * one table of prefabs, and a test puts into it what shall count as loaded. Toasts and effects are
 * watched through small components, registered under the names by which the helpers look them up.
 * The server and socket managers are shared instances that the setup doesn't reset.
 */
import { Component, director, node, type Node, part, type Prefab, prefab, register } from 'engine';
import { GameInfo } from 'client/Script/data/GameInfo';
import CommonRes from 'client/Script/data/CommonRes';
import { GameConfig, GamePlatform, PayPlatform } from 'client/Script/data/GameConfig';
import { playerRecord, replaceRecord } from 'client/Script/game/manager/record';
import { ServerMgr } from 'client/Script/game/manager/ServerMgr';
import { encipher, makeNonce } from 'client/Tool/Cipher';
import { device } from 'client/Tool/device';
import { LocalManager, MemoryStorage } from 'client/Tool/LocalManager';
import { WskMgr } from 'client/Tool/netWork/WskMgr';
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { GameUtil } from './GameUtil';
import { NodeHelper } from './NodeHelper';
import { ResUtil } from './ResUtil';

/**
 * The mock factories are lifted above the imports and may run before this module's plain constants
 * are set; vi.hoisted makes the table exist by then.
 */
const prefabs = vi.hoisted((): Record<string, Prefab> => ({}));
// The bundle is ignored: a path that is no key of the table gives null, which the helpers take as
// not loaded.
vi.mock('client/Script/game/manager/ResMgr', () => ({
  ResMgr: {
    ins: { getAsset: (_: string, path: string) => prefabs[path] ?? null },
    getUIResourcePrefab: (name: string) => prefabs[name] ?? null,
  },
}));
vi.mock('client/Script/game/manager/PoolMgr', () => ({
  PoolMgr: {
    // Nothing is reused, so counts from one toast or effect don't carry over to the next.
    getNode(made: Prefab, parent?: Node) {
      const taken = made.create();
      parent?.add(taken);
      return taken;
    },
  },
}));

class Toast extends Component {
  text = '';
  steps = 0;
  init(text: string, y: number, id?: number): void {
    // A missing id joins as an empty string, and trim takes off the space it leaves: "one" at 200
    // gives "one 200", while "x500" at 200 for item 1 gives "x500 200 1".
    this.text = [text, y, id].join(' ').trim();
  }
  moveUp(): void {
    this.steps++;
  }
}
/**
 * Adds nothing, but needs a class of its own: showToast moves up the older toasts it finds by
 * component name, and a search for Toast still finds both kinds.
 */
class Reward extends Toast {}
register('showTips', Toast);
register('showIconReward', Reward);

class EffectAutoPlay extends Component {
  plays = 0;
  play(): void {
    this.plays++;
  }
}
register('EffectAutoPlay', EffectAutoPlay);

let canvas: Node;
/**
 * Also keeps the warnings out of the output; mockClear forgets the calls but not this silent
 * return.
 */
const warn = vi.spyOn(console, 'warn').mockReturnValue();

beforeEach(() => {
  warn.mockClear();
  // Without a parent, showToast looks for a node of this name below the root.
  canvas = node('Canvas');
  director.run(node('root', {}, [canvas]));
  LocalManager.storage = new MemoryStorage();
  replaceRecord(new GameInfo());
  // Empties the table in place, because the mocks hold this very object.
  for (const name of Object.keys(prefabs)) delete prefabs[name];
});

describe('toasts', () => {
  const shown = () => canvas.getComponentsInChildren(Toast).map(({ text, steps }) => `${text}: ${steps}`);

  test('older ones move up, each kind on its own', () => {
    // Without a prefab, showToast returns before it moves or adds anything.
    GameUtil.showTips('not loaded yet');
    prefabs.showTips = prefab('showTips', () => node('showTips', { with: [part(Toast)] }));
    // With this prefab there, only the empty text can stop showNumberTips.
    prefabs.showNumber = prefabs.showTips;
    prefabs.showIconReward = prefab('showIconReward', () => node('showIconReward', { with: [part(Reward)] }));
    GameUtil.showTips('one');
    GameUtil.showTips('');
    GameUtil.showNumberTips('');
    GameUtil.showTips('two', null, 50);
    GameUtil.showReward([
      { id: 1, num: 500 },
      { id: 2, num: 3 },
    ]);
    GameUtil.showReward([]);
    // "one" moved up for "two" alone, and "x500" for "x3"; the empty texts and the empty list
    // moved nothing.
    expect(shown()).toEqual(['one 200: 1', 'two 50: 0', 'x500 200 1: 1', 'x3 200 2: 0']);
  });
});

describe('unfinished purchases', () => {
  const order = (token: string) => ({ orderId: `order ${token}`, token });

  test('are kept for each player', () => {
    playerRecord().playerInfo.id = 1;
    expect(GameUtil.getOrder()).toEqual([]);
    GameUtil.saveOrder(order('77'));
    GameUtil.saveOrder(order('88'));
    playerRecord().playerInfo.id = 2;
    expect(GameUtil.getOrder()).toEqual([]);
    playerRecord().playerInfo.id = 1;
    // The number finds the stored "77", since removeOrder compares tokens as strings.
    GameUtil.removeOrder(77);
    expect(GameUtil.getOrder()).toEqual([order('88')]);
  });

  test('are never logged, and spoilt lists do no harm', () => {
    const log = vi.spyOn(console, 'log').mockReturnValue();
    // Not valid JSON: getOrder has to answer with an empty list for the save to go through.
    LocalManager.write(GameUtil.getOrderkey(), '{broken');
    GameUtil.saveOrder(order('secret'));
    // The null and the order without a token go whatever token is asked for; "other" matches none,
    // so the last one stays.
    LocalManager.writeObject(GameUtil.getOrderkey(), [null, { orderId: 'lost' }, order('secret')]);
    GameUtil.removeOrder('other');
    expect(GameUtil.getOrder()).toEqual([order('secret')]);
    // Without any logged call, the check for the secret would prove nothing.
    expect(log).toHaveBeenCalled();
    expect(JSON.stringify(log.mock.calls)).not.toContain('secret');
  });
});

describe('platform and addresses', () => {
  test.each([
    ['none', GamePlatform.ANDROID_H5PAY, PayPlatform.ANDROID_H5PAY],
    ['CorvaneAndroid', GamePlatform.ANDROID_GOOGLE, PayPlatform.ANDROID_GOOGLE],
    ['CorvaneApple', GamePlatform.APPLE, PayPlatform.APPLE],
  ])('host: %s', (host, platform, pay) => {
    // The device module is imported before this, so the rows hold only if it looks for the host
    // when asked.
    vi.stubGlobal(host, {});
    expect([GameUtil.getGamePlatform(), GameUtil.getPayPlatform()]).toEqual([platform, pay]);
    vi.unstubAllGlobals();
  });

  test('a server line is deciphered, the local one follows the list; others change nothing', () => {
    // The 256 has to match what getLineUrl passes to decipher.
    const url = encipher('ws://far', GameConfig.linePassPhrase, 256, makeNonce(1, 0.5));
    Object.assign(CommonRes.loginUrl[102], { url });
    const here = { serverId: 1, name: 'Here', state: 1, type: 1, url: 'ws://127.0.0.1:4251' };
    ServerMgr.ins.serverListPageMap.set(1, here);
    const net = WskMgr.ins;
    expect(GameUtil.setNetUrl(105)).toBe(true);
    expect([net.serverURL, net.serverURLName]).toEqual([here.url, 'Local']);
    expect(GameUtil.setNetUrl(102)).toBe(true);
    expect([net.serverURL, net.serverURLName]).toEqual(['ws://far', 'Corvane 2']);
    // setNetUrl refuses the first two, for want of a line or of an address; setNewNetUrl refuses
    // the address already in use and the empty one.
    expect([
      GameUtil.setNetUrl(100),
      GameUtil.setNetUrl(101),
      GameUtil.setNewNetUrl(net.serverURL),
      GameUtil.setNewNetUrl(''),
    ]).toEqual([false, false, false, false]);
    expect(GameUtil.setNewNetUrl('ws://other')).toBe(true);
    expect(GameUtil.getRegisterServerUrl(GamePlatform.ANDROID_ATEST)).toBe('');
    expect(GameUtil.getServerListUrl()).toMatch(/\/api\/getServerList$/);
    expect(GameUtil.getCurServerId()).toBe(1);
  });

  test('only pages of the web are opened', () => {
    const open = vi.spyOn(device, 'openUrl').mockReturnValue();
    // The script, file and intent addresses parse, but fail on their protocol; the empty one is
    // refused before any parsing.
    for (const url of ['https://a.example/b', 'javascript:alert(1)', 'file:///etc', 'intent://x', '']) {
      GameUtil.openNewUrl(url);
    }
    expect(open.mock.calls).toEqual([['https://a.example/b']]);
  });
});

test('boxes that touch overlap, on the screen too', () => {
  const at = (centerY: number) => ({ centerX: 0, centerY, width: 10, height: 120 });
  // Centres 120 apart: 120 * 2 <= 120 + 120 just holds.
  expect(GameUtil.isRectOverlap(at(0), at(120))).toBe(true);
  // The point is a corner of the box: 5 * 2 <= 10 and 60 * 2 <= 120.
  expect(GameUtil.isPointInRect({ x: 5, y: 60 }, at(0))).toBe(true);
  // Brackets the canvas height: 2200 <= 120 + height must hold and 2220 <= 120 + height must not,
  // so it is at least 2080 and below 2100.
  expect([GameUtil.isInScreen(at(1100)), GameUtil.isInScreen(at(1110))]).toEqual([true, false]);
});

test('a piece shows what it can gain', () => {
  // The ids cover all four pairings of levels and stars; 0 has neither.
  const labels = [10011, 20011, 30011, 0].map((id) => [
    GameUtil.checkIsShowLvLabel({ id }),
    GameUtil.checkIsShowStarLabel({ id }),
  ]);
  expect(labels).toEqual([
    [true, true],
    [true, false],
    [false, true],
    [false, false],
  ]);
});

test('effects are placed and played; what is missing is said once', () => {
  prefabs.bang = prefab('bang', () => node('bang'));
  // The prefab has no player of its own, so one is added and played once.
  const effect = ResUtil.playEffect('bang', canvas, true, { x: 3, y: 4 })!;
  expect([effect.parent, effect.x, effect.getComponent(EffectAutoPlay)!.plays]).toEqual([canvas, 3, 1]);
  expect(ResUtil.playEffect('bang', canvas, false)!.getComponent(EffectAutoPlay)).toBeNull();
  // No parent, so it returns before it looks for the prefab, and without a warning.
  expect(ResUtil.playEffectByIdInNode('bang')).toBeUndefined();
  expect(warn).not.toHaveBeenCalled();
  expect(ResUtil.playEffect('boom')).toBeUndefined();
  expect(warn).toHaveBeenLastCalledWith('Not found TeXiao =', 'boom');
  expect(ResUtil.createNodeThroughAsset('YuZhiTi', '')).toBeUndefined();
  // One for "boom", one for the empty path.
  expect(warn).toHaveBeenCalledTimes(2);
});

test('a screen finds its nodes by path, and says which component is missing', () => {
  const screen = part(NodeHelper);
  canvas.add(node('Screen', { with: [screen] }, [node('all', {}, [node('label', { with: [part(Toast)] })])]));
  expect(screen.f('all/label')!.name).toBe('label');
  expect(screen.fc('all/label', Toast)).toBeInstanceOf(Toast);
  expect(screen.f('all/none')).toBeNull();
  expect(warn).not.toHaveBeenCalled();
  // The first fails for want of the node, the second for want of the component; each warns once
  // and gives null.
  expect([screen.fc('all/none', Toast), screen.fc('all', Toast)]).toEqual([null, null]);
  expect(warn.mock.calls.map(([text]) => text)).toEqual([
    expect.stringContaining('all/none'),
    expect.stringContaining('/all'),
  ]);
  expect([screen.at('all/label').name, screen.at('all/label', Toast)]).toEqual(['label', expect.any(Toast)]);
  // Where fc warns and gives null, at throws.
  expect(() => screen.at('all/none')).toThrow('Screen has no node all/none');
  expect(() => screen.at('all', Toast)).toThrow('Screen/all has no Toast');
});
