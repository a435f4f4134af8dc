/*
 * Loads and releases packages and single assets through `ResMgr`, from bundles made up in memory
 * and under a clock moved by hand. A test starts loads without waiting for them, lets `settle`
 * carry them to their end, then compares the reports, the callbacks or what `getAsset` still
 * finds. `ResMgr.ins` is the same in all tests, so the bundles Sky and Sea are released and
 * defined anew before each one.
 */
import { type AssetKind, bundles, director, ManualClock } from 'engine';
import { beforeEach, expect, test, vi } from 'vitest';
import { fillBundles } from 'client/Script/game/testing/fillBundles';
import { ResMgr } from './ResMgr';

const clip = (name: string) => ({ name, length: 1, tracks: [] });
const clips = (...urls: string[]) => ({ assetType: 'clip' as AssetKind, urls });

let clock: ManualClock;
/**
 * Silenced but recorded: the failures that are expected end up here, and the first test reads
 * their texts.
 */
const error = vi.spyOn(console, 'error').mockReturnValue();
vi.spyOn(console, 'log').mockReturnValue();

beforeEach(() => {
  director.clock = clock = new ManualClock();
  error.mockClear();
  for (const name of ['Sky', 'Sea']) {
    bundles.release(name);
    // A path that begins with "no" has no asset, so loading it fails.
    bundles.define(name, async () => ({
      bundle: { get: (path) => (path.startsWith('no') ? undefined : clip(path)) },
    }));
  }
});

/** Lets loads go on that wait for each other and for the clock. */
async function settle(): Promise<void> {
  for (let i = 0; i < 40; i++) {
    // Lets the promises that are ready run before the clock moves on.
    await new Promise((resolve) => setImmediate(resolve));
    // Thirty steps of 1 ms suit assets that start a millisecond apart; ten steps of a second then
    // let longer timers fall due.
    clock.advance(i < 30 ? 1 : 1000);
  }
}

test('packages report on their own: each asset once, missing ones too, then the end', async () => {
  const reports: string[] = [];
  const load = (name: string, content: Parameters<ResMgr['preloadResPackage']>[0]) =>
    ResMgr.ins.preloadResPackage(
      content,
      (now, total) => reports.push(`${name} ${now}/${total}`),
      () => reports.push(`${name} end`),
    );
  // Three paths in all: one that loads, one missing in its bundle, and one whose bundle was never
  // defined. `loadRes` counts failures too, so the count still reaches 3/3.
  void load('a', { Sky: clips('one', 'nothing'), Sea: clips(), Gone: clips('lost') });
  void load('b', { Sky: clips('one') });
  // With no paths the total is 0, and `end` is called without any progress before it.
  void load('empty', { Sea: clips() });
  await settle();
  const of = (name: string) => reports.filter((report) => report.startsWith(name));
  expect(of('a')).toEqual(['a 1/3', 'a 2/3', 'a 3/3', 'a end']);
  expect(of('b')).toEqual(['b 1/1', 'b end']);
  expect(of('empty')).toEqual(['empty end']);
  // Sorted, so that the order in which the failures arrive doesn't matter.
  expect(error.mock.calls.map(([text]) => text).sort()).toEqual([
    "The bundle Gone can't be loaded",
    "lost can't be loaded",
    "nothing can't be loaded",
  ]);
});

test('a package goes on loading when the clock is set back', async () => {
  const end = vi.fn();
  void ResMgr.ins.preloadResPackage({ Sky: clips('one', 'two', 'three') }, null, end);
  await new Promise((resolve) => setImmediate(resolve));
  clock.advance(1);
  // An hour back, after the first asset has started. `due` now lies an hour ahead, and waiting for
  // the difference would outlast the ten seconds or so of `settle`; the loader waits 1 ms each
  // time instead.
  clock.set(clock.now() - 3_600_000);
  await settle();
  expect(end).toHaveBeenCalledOnce();
});

test('a released package leaves alone what another one uses', async () => {
  // The objects are kept because a package is known by identity: releasing an equal copy would
  // find no uses.
  const [first, second] = [{ Sky: clips('one', 'two') }, { Sky: clips('two') }];
  void ResMgr.ins.preloadResPackage(first);
  void ResMgr.ins.preloadResPackage(second);
  await settle();
  const left = () => ['one', 'two'].filter((path) => ResMgr.ins.getAsset('Sky', path));
  expect(left()).toEqual(['one', 'two']);
  await ResMgr.ins.releaseResPackage(first);
  // The first release has emptied the package's list of uses, so this one gives nothing back.
  // Otherwise it would take "two" from the second package.
  await ResMgr.ins.releaseResPackage(first);
  expect(left()).toEqual(['two']);
  await ResMgr.ins.releaseResPackage(second);
  expect(left()).toEqual([]);
});

test('one asset is loaded with its bundle, and exactly one callback called', async () => {
  const [loaded, failed] = [vi.fn(), vi.fn()];
  expect(ResMgr.ins.getAsset('Sky', 'one')).toBeNull();
  ResMgr.ins.getResForBundle('one', 'Sky', 'clip', loaded, failed);
  ResMgr.ins.getResForBundle('nothing', 'Sky', 'clip', loaded, failed);
  await settle();
  // Both requests share the two callbacks, so one call of each shows that neither request was
  // answered twice.
  expect([loaded.mock.calls, failed.mock.calls.length]).toEqual([[[clip('one')]], 1]);
});

test('screens come from two bundles', async () => {
  // `create` is never called here; only the name of the prefab is looked at.
  const prefab = (name: string) => ({ name, create: () => null as never });
  await fillBundles({
    YuZhiTi: { 'UI/ShopUI': prefab('ShopUI') },
    resources: { 'UI/netUI': prefab('netUI') },
  });
  // `call` is needed because both static methods reach the manager through `this.ins`, and taken
  // out of the class they would lose `this`.
  const found = [ResMgr.getUIPrefab, ResMgr.getUIResourcePrefab].flatMap((find) =>
    ['ShopUI', 'netUI'].map((name) => find.call(ResMgr, name)?.name),
  );
  expect(found).toEqual(['ShopUI', undefined, undefined, 'netUI']);
});
