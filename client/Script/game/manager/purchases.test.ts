/*
 * Checks purchases, reward videos and telemetry from the outside, against a fake host. Each test
 * picks a system with runOn, or none for a plain browser, then plays the host's part by calling
 * the callbacks on the global object. What the client says to the host gathers in one list, what
 * it sends to the server is caught by spies, and time moves only when a test advances the manual
 * clock.
 */
import { director, ManualClock } from 'engine';
import { LocalManager, MemoryStorage } from 'client/Tool/LocalManager';
import { NetEnum, WskMgr } from 'client/Tool/netWork/WskMgr';
import { PlayerTelemetryHelper } from 'client/Tool/playerTelemetry/PlayerTelemetryHelper';
import { ShopBuyType } from 'client/Tool/netWork/codes';
import { nextUse } from 'client/Script/game/item/nextUse';
import { GameUtil } from 'client/Script/game/util/GameUtil';
import { getOrder } from 'client/Script/game/util/orders';
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { ADIDEnum, ADMgr } from './ADMgr';
import { BuyMgr } from './BuyMgr';
import { GameMgr } from './GameMgr';
import { UIMgr } from './UIMgr';

/** What the client has told its host. */
let told: string[];
let clock: ManualClock;
const page = globalThis as unknown as Record<string, (text: string) => void>;
/**
 * The spies are made once for all tests: clearAllMocks forgets their calls but keeps these stubbed
 * results.
 */
const check = vi.spyOn(WskMgr.ins, 'sendSupplementOrder').mockResolvedValue();
const box = vi.spyOn(UIMgr, 'showTipsUI').mockReturnValue();

const host = {
  pay: (text: string) => told.push(`pay ${text}`),
  playVideo: (text: string) => told.push(`video ${text}`),
  logEvent: (text: string) => told.push(`log ${text}`),
};

const hosts = { android: 'CorvaneAndroid', ios: 'CorvaneApple' };

function runOn(system: keyof typeof hosts, methods: object = host): void {
  // The former host has to go first, or a test that switches systems would have both at once.
  vi.unstubAllGlobals();
  vi.stubGlobal(hosts[system], methods);
  BuyMgr.initMgr();
  ADMgr.initMgr();
}

beforeEach(() => {
  for (const way of ['log', 'warn', 'error'] as const) vi.spyOn(console, way).mockReturnValue();
  told = [];
  director.clock = clock = new ManualClock();
  LocalManager.storage = new MemoryStorage();
  GameMgr.ins.gameInfo.playerInfo.id = 77;
  vi.clearAllMocks();
});

// The browser test never calls runOn, so it relies on no host being left over.
afterEach(() => void vi.unstubAllGlobals());

describe('a purchase', () => {
  test('goes to the store of the device, with the order, the product and the player', () => {
    for (const [system, product] of [
      ['android', 'package_5'],
      ['ios', 'Recharge_5'],
    ] as const) {
      // prettier-ignore
      runOn(system);
      BuyMgr.ins.payOrder('abc', 2);
      expect(told.pop()).toBe(`pay abc#${product}#77`);
    }
    BuyMgr.ins.payOrder('', 2);
    // The pops took one line per system, so an empty list also proves that neither purchase told
    // the host more than that.
    expect(told).toEqual([]);
  });

  test('that was paid while the connection was lost is confirmed when it is back', () => {
    runOn('android');
    WskMgr.ins.connectStatus = NetEnum.RECONNECT;
    page.onAndroidPaySuccess('{"orderId":"abc","token":"t","storeOrderId":"s"}');
    page.supplementOrder('{"orderId":"old","token":"t","storeOrderId":"s"}');
    clock.advance(1600);
    expect(check).not.toHaveBeenCalled();
    WskMgr.ins.connectStatus = NetEnum.CONNECTED;
    clock.advance(500);
    // More time than the checks need: the exact list below would show an order that was sent
    // twice.
    clock.advance(5000);
    expect(check.mock.calls.sort()).toEqual([
      ['abc', 't', 's'],
      ['old', 't', 's'],
    ]);
    expect(box).toHaveBeenCalledOnce();
  });

  test('on iOS is kept until the server has confirmed it, over restarts', () => {
    runOn('ios');
    for (const token of ['one', 'two']) {
      page.onApplePaySuccess(`{"orderId":"${token}","resultCode":"${token}","appleOrderId":"a"}`);
    }
    BuyMgr.ins.supplementOrderOK('one');
    expect(getOrder().map(({ token }) => token)).toEqual(['two']);
    // Forgets the checks sent when the two payments came in, so that only the resend is compared.
    check.mockClear();
    GameUtil.saveOrder({ orderId: 'three', token: '' });
    BuyMgr.ins.resendPendingOrders();
    expect(check.mock.calls).toEqual([['two', 'two', 'a']]);
  });

  test('survives a store that answers nonsense, and one whose order never comes', () => {
    runOn('android');
    // Broken JSON and valid JSON that holds no object are different cases; neither may throw or
    // reach the server.
    page.supplementOrder('{');
    page.supplementOrder('null');
    page.onApplePaySuccess('{');
    expect([check.mock.calls, box.mock.lastCall]).toEqual([[], ['The purchase failed']]);
    const destroy = vi.fn();
    vi.spyOn(UIMgr, 'createFastResourceUI').mockReturnValue({ destroy } as never);
    // The request succeeds but no order follows, so only the clock can take the screen away,
    // somewhere between 10 and 20 seconds.
    vi.spyOn(WskMgr.ins, 'sendGetOrderCode').mockResolvedValue();
    BuyMgr.buyShopItem('1');
    clock.advance(10_000);
    expect(destroy).not.toHaveBeenCalled();
    clock.advance(10_000);
    expect(destroy).toHaveBeenCalledOnce();
  });
});

test('one video plays at a time, and only one that was watched to its end counts', () => {
  runOn('ios');
  const [first, second] = [vi.fn(), vi.fn()];
  ADMgr.playVideoAD(first, ADIDEnum.draw);
  // Asked while the first video plays, this request is dropped: it adds no line for the host, and
  // its callback isn't called, as the exact lists below show.
  ADMgr.playVideoAD(second, ADIDEnum.revive);
  page.onPlayVideoCancel('away');
  ADMgr.playVideoAD(second, ADIDEnum.revive);
  page.onPlayVideoFinish('done');
  expect([first.mock.calls, second.mock.calls]).toEqual([[[false, 'away']], [[true, 'done']]]);
  runOn('android');
  ADMgr.playVideoAD(first, ADIDEnum.idleReward);
  page.onPlayVideoFail('');
  // An id forced into the enum type ends in a failure at once and must not leave the manager
  // marked as playing.
  ADMgr.playVideoAD(second, 9 as ADIDEnum);
  expect(second).toHaveBeenLastCalledWith(false, expect.any(String));
  expect([told, ADMgr.ins.isPlayingVideoAD]).toEqual([['video 1', 'video 1', 'video corvane/reward'], false]);
});

test('in a browser no offer asks for a video, and a request for one fails at once', () => {
  const ended = vi.fn();
  ADMgr.playVideoAD(ended, ADIDEnum.draw);
  // The second failure shows that the first one didn't keep the place occupied, since a request
  // during a video gets no answer at all.
  ADMgr.playVideoAD(ended, ADIDEnum.draw);
  expect(ended.mock.calls.map(([isWatched]) => isWatched)).toEqual([false, false]);
  // The single free use is already spent, so a video comes next where a host can play one, and
  // buying where none can.
  const offer = { freeNum: 1, adNum: 1 };
  const next = () => nextUse(offer, { freeNum: 1 });
  expect(next()).toBe(ShopBuyType.buy);
  runOn('android');
  expect(next()).toBe(ShopBuyType.ad);
});

test('events reach the host on iOS and the pixel of a page, and nobody else', () => {
  const tracked: string[] = [];
  // With neither host nor pixel this must pass silently; the tracked list below holds just one
  // placeOrder.
  PlayerTelemetryHelper.placeOrder();
  Object.assign(page, { kwaiq: { instance: () => ({ track: (event: string) => tracked.push(event) }) } });
  PlayerTelemetryHelper.placeOrder();
  PlayerTelemetryHelper.sendRegisterEvent();
  runOn('ios');
  PlayerTelemetryHelper.sendEventSystem('login', '', 'b');
  runOn('android');
  // The pixel is still there and this host has a logEvent, yet neither list gains a line.
  PlayerTelemetryHelper.sendLoginEvent();
  // The pixel was assigned directly, not stubbed, so unstubAllGlobals would leave it for later
  // tests. It goes before the assertion, which may throw.
  delete page.kwaiq;
  expect([tracked, told]).toEqual([['placeOrder', 'completeRegistration'], ['log login##b#null#null']]);
});

test('a host or pixel that fails is as good as none', () => {
  const fail = () => {
    throw new Error('out of order');
  };
  Object.assign(page, { kwaiq: { instance: fail } });
  runOn('ios', { pay: fail, playVideo: fail, logEvent: fail });
  // Needs no assertion: an error that escaped from here would fail the test by itself.
  PlayerTelemetryHelper.sendRegisterEvent();
  delete page.kwaiq;
  const ended = vi.fn();
  ADMgr.playVideoAD(ended, ADIDEnum.draw);
  expect(ended).toHaveBeenCalledWith(false, expect.any(String));
});
