/*
 * Serves the game from a new temporary folder and leads a browser page through a first visit, on a
 * slowed line and processor. A devtools session sets these brakes and also reports the bytes
 * received and the time worked. All stages share one running count of bytes that is read at chosen
 * moments, so each figure includes those before it and the steps must keep their order.
 */
import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { Scene } from '../../tests/browser/pilot';
import { launchBrowser } from '../launchBrowser';
import { serveGame } from '../serve';
import type { Bench } from './Bench';

/**
 * Functions handed to the page see its window by this type; `scene` is missing until the game has
 * set it.
 */
declare const window: { scene?: Scene };

/** A phone on a mobile connection. */
const line = { offline: false, latency: 50, downloadThroughput: 9e6 / 8, uploadThroughput: 3e6 / 8 };
const slowdown = 4;
/** Seconds for which the player reads the login screen. */
const reading = 5;
/** The page of pictures that comes after the hall's. */
const last = 'YuZhiTi-skills';
/**
 * Milliseconds, for each wait by itself: three minutes.
 */
const patience = 180_000;

/** The way of a new player: from the page's address to the first screen, from ENTER to the first battle, to the hall. */
export const bench: Bench = async () => {
  const folder = await mkdtemp(join(tmpdir(), 'corvane-'));
  // Port 0 lets the system choose a free port, so the address has to be read from `game.url`.
  const game = await serveGame({ port: 0, gamePort: 0, dataDir: folder, outDir: join(folder, 'page') });
  const browser = await launchBrowser();
  try {
    const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
    const devtools = await page.context().newCDPSession(page);
    await devtools.send('Network.enable');
    await devtools.send('Network.emulateNetworkConditions', line);
    await devtools.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
    let bytes = 0;
    // Counts bytes as they came over the line, so compressed files count with their compressed
    // size.
    devtools.on('Network.dataReceived', ({ encodedDataLength }) => (bytes += encodedDataLength));
    // Waits until the node exists and is live. The path is handed over as an argument because the
    // function runs in the page, where it can't reach variables from here.
    const see = (path: string) =>
      page.waitForFunction((path) => window.scene?.find(path)?.live, path, { timeout: patience });
    await devtools.send('Performance.enable');
    /** Seconds that the page's thread has worked: time that other programs take doesn't count. */
    const worked = async () => {
      const { metrics } = await devtools.send('Performance.getMetrics');
      return metrics.find(({ name }) => name === 'ThreadTime')!.value;
    };
    const timed = async (work: () => Promise<unknown>) => {
      const before = await worked();
      const start = performance.now();
      await work();
      // `time` is worked out before the thread's time is asked for again, so that question doesn't
      // lengthen it. The thread's time is a running total, hence the difference.
      return { time: (performance.now() - start) / 1000, work: (await worked()) - before };
    };
    const first = await timed(async () => {
      await page.goto(`${game.url}?inspect`);
      await see('Canvas/UserPrivacyUI/all/btn_out');
    });
    // Copied now, because the count goes on rising.
    const firstBytes = bytes;
    await page.evaluate(() => window.scene!.tap('Canvas/UserPrivacyUI/all/btn_out'));
    await see('Canvas/LoginUI/all/btn_touristLogin');
    // This pause lies outside both timed stretches, but what loads during it counts towards the
    // bytes until the first battle.
    await page.waitForTimeout(1000 * reading);
    let battleBytes = 0;
    const battle = await timed(async () => {
      await page.evaluate(() => window.scene!.tap('Canvas/LoginUI/all/btn_touristLogin'));
      await see('Canvas/GameUI/top');
      // Read as soon as the battle's screen is live, while the loading screen may still cover it;
      // the time runs on until that is gone.
      battleBytes = bytes;
      await page.waitForFunction(() => !window.scene!.find('Canvas/LoadingUI'), null, { timeout: patience });
    });
    // Runs in the page, so `performance` is the page's own and lists what it has loaded.
    const hasCome = (file: string) =>
      performance.getEntriesByType('resource').some(({ name }) => name.includes(file));
    await page.waitForFunction(hasCome, last, { timeout: patience });
    const kilobytes = (what: string, value: number, limit: number) => ({
      what: `kilobytes until ${what}`,
      value: value / 1000,
      unit: 'kB',
      limit,
    });
    // The line carries 1,125,000 bytes a second, so 760 kB would take it about 0.68 s, a little
    // under the limit of 0.75 s.
    return [
      kilobytes('the first screen', firstBytes, 760),
      kilobytes('the first battle', battleBytes, 1500),
      kilobytes('all of the hall is there, too', bytes, 4600),
      { what: 'from the address to the first screen', value: first.time, unit: 's' },
      {
        what: 'of which the line alone needs',
        value: firstBytes / line.downloadThroughput,
        unit: 's',
        limit: 0.75,
      },
      { what: 'of which the page works', value: first.work, unit: 's' },
      { what: 'from ENTER to the first battle', value: battle.time, unit: 's' },
      { what: 'of which the page works', value: battle.work, unit: 's' },
    ];
  } finally {
    // The folder goes last, since the server has its data and the built page in it.
    await browser.close();
    await game.close();
    await rm(folder, { recursive: true, force: true });
  }
};
