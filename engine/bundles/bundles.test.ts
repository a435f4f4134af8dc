/*
 * Tests how bundles load, count and release assets along with their picture pages, using a made-up
 * source and page stores. The registry, `pageStore` and the director's clock are shared by all
 * tests, so `afterEach` puts them back. Where loading waits on the clock, a real interval pushes a
 * `ManualClock` on by a second at a time.
 */
import { afterEach, expect, test, vi } from 'vitest';
import {
  bundles,
  director,
  ManualClock,
  PageProgress,
  pageStore,
  prefab,
  Node,
  SystemClock,
  type BundleSource,
} from '../index';

const hall = prefab('Hall', () => new Node('Hall'));
const source: BundleSource = {
  get: (path, kind) => (path === 'UI/Hall' && (!kind || kind === 'prefab') ? hall : undefined),
  // `UI/Lost` is listed but `get` doesn't know it, so loading the folder meets one asset that
  // fails.
  list: () => ['UI/Hall', 'UI/Lost'],
  pages: () => ['hall.webp'],
};

afterEach(() => {
  // Otherwise the next test's `load` would get the old bundle in spite of its new `define`.
  bundles.release('Test');
  pageStore.current = null;
  director.clock = new SystemClock();
});

test('an asset is there while someone uses it, and so are its pictures', async () => {
  const pages = { hold: vi.fn(async () => {}), release: vi.fn() };
  pageStore.current = pages;
  bundles.define('Test', async () => ({ bundle: source }));
  expect(bundles.get('Test')).toBeNull();
  const [bundle, same] = await Promise.all([bundles.load('Test'), bundles.load('Test')]);
  expect(same).toBe(bundle);
  expect(bundle.get('UI/Hall')).toBeNull();
  // Both loads share one entry with two users, and its page is held once. The first release leaves
  // one user, so asset and page stay.
  await Promise.all([bundle.load('UI/Hall', 'prefab'), bundle.load('UI/Hall', 'prefab')]);
  bundle.release('UI/Hall', 'prefab');
  expect(bundle.get('UI/Hall', 'prefab')).toBe(hall);
  expect(bundle.get('UI/Hall', 'sound')).toBeNull();
  expect(pages.release).not.toHaveBeenCalled();
  bundle.release('UI/Hall', 'prefab');
  expect(bundle.get('UI/Hall')).toBeNull();
  expect(pages.release).toHaveBeenCalledExactlyOnceWith('hall.webp');
});

test('pictures that can never be had, or never arrive, keep no asset away and count as done', async () => {
  const clock = new ManualClock();
  director.clock = clock;
  const report = vi.spyOn(console, 'warn').mockReturnValue();
  const time = setInterval(() => clock.advance(1000), 1);
  // The first page fails at all three tries, which marks `lost.webp` as late. The second never
  // settles, but as the page is late already, it is given up after 0 milliseconds instead of
  // 30,000.
  for (const page of [Promise.reject(new Error('blocked')), new Promise<void>(() => {})]) {
    pageStore.current = { hold: () => page, release: () => {}, progress: () => ({ come: 0, size: 9 }) };
    bundles.define('Test', async () => ({ bundle: { ...source, pages: () => ['lost.webp'] } }));
    expect(await (await bundles.load('Test')).load('UI/Hall', 'prefab')).toBe(hall);
    // Late pages are skipped, so the 9 bytes that never came aren't missing.
    expect(new PageProgress().of(['lost.webp']).missing).toBe(0);
    bundles.release('Test');
  }
  clearInterval(time);
  report.mockRestore();
});

test('what fails is tried again, counts towards the progress, and is reported', async () => {
  const clock = new ManualClock();
  director.clock = clock;
  const report = vi.spyOn(console, 'error').mockImplementation(() => {});
  const hold = vi.fn(async () => {}).mockRejectedValueOnce(new Error('offline'));
  pageStore.current = { hold, release: () => {} };
  const load = vi.fn(async () => ({ bundle: source })).mockRejectedValueOnce(new Error('offline'));
  bundles.define('Test', load);
  const time = setInterval(() => clock.advance(1000), 1);
  const progress: string[] = [];
  const assets = await (
    await bundles.load('Test')
  ).loadFolder('UI', 'prefab', (n, all) => progress.push(`${n}/${all}`));
  clearInterval(time);
  // Each mock fails once and works at the second try. `UI/Lost` fails before its pages are asked
  // for, so both calls of `hold` are for `UI/Hall`.
  expect([load, hold].map((mock) => mock.mock.calls.length)).toEqual([2, 2]);
  expect(assets).toEqual([hall]);
  expect(progress).toEqual(['1/2', '2/2']);
  expect(String(report.mock.calls)).toContain('Test has no prefab UI/Lost');
  report.mockRestore();
  // The clock stands still by now, so this must reject without waiting: an undefined name throws
  // before `attempt` is reached.
  await expect(bundles.load('Nowhere')).rejects.toThrow('Nowhere');
});
