/*
 * Plays the built game in a real browser against a local server, first with an Android
 * application's object on the page, then without one. Requests to `home` are caught by
 * `answerFromHome`, which serves what a test has put in `newest` and passes the rest to the local
 * server. `wrap` records in the page what the game tells the application; `told` and `hears` read
 * that record. Both tests share the server, the browser and `newest`.
 */
import { createHash } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { Manifest } from 'client/Tool/hotUpdate/Manifest';
import type { ADMgr } from 'client/Script/game/manager/ADMgr';
import type { BuyMgr } from 'client/Script/game/manager/BuyMgr';
import type { DataMgr } from 'client/Script/game/manager/DataMgr';
import type { Browser, Page, Route } from 'playwright-core';
import sharp from 'sharp';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { launchBrowser } from '../../tools/launchBrowser';
import { type ServedGame, serveGame } from '../../tools/serve';
import type { Scene } from './pilot';
import { Visitor } from './Visitor';

declare const window: {
  scene: Scene & {
    ADMgr: ADMgr;
    BuyMgr: BuyMgr;
    DataMgr: DataMgr;
    gameDefine: { captureScreenToFile(): void };
  };
  told: string[];
  onAndroidPaySuccess(record: string): void;
  onPlayVideoFinish(report: string): void;
};

/** Where the build is told that its servers are. */
const home = 'https://play.example';
/**
 * The manifest gives its length as a size in bytes, so it must stay plain ASCII, with one byte to
 * a character.
 */
const news = 'Clear skies';

let folder: string;
let game: ServedGame;
let browser: Browser;
/** What that server's folder of the newest build holds. */
const newest: Record<string, string> = {};

beforeAll(async () => {
  folder = await mkdtemp(join(tmpdir(), 'host-'));
  // The address has to be in the environment before `serveGame` makes the page.
  process.env.VITE_SERVER = home;
  game = await serveGame({ port: 0, gamePort: 0, dataDir: folder, outDir: join(folder, 'page'), seed: 1 });
  browser = await launchBrowser();
});

afterAll(async () => {
  delete process.env.VITE_SERVER;
  await browser?.close();
  await game?.close();
  await rm(folder, { recursive: true, force: true });
});

async function answerFromHome(route: Route): Promise<void> {
  const { pathname, search } = new URL(route.request().url());
  // `/update/news.txt` gives the key `news.txt`. A path that is no key goes on to the local server
  // with its query; `slice(1)` drops its slash because `game.url` ends with one.
  const file = newest[pathname.replace('/update/', '')];
  const reply = file
    ? { body: file }
    : { response: await route.fetch({ url: game.url + pathname.slice(1) + search }) };
  // The page comes from the local server, so `home` is another origin to it: without this header
  // the browser would keep the replies from the game.
  await route.fulfill({ ...reply, headers: { 'access-control-allow-origin': '*' } });
}

/** An Android application around the page, which writes down what it is told. */
async function wrap(page: Page): Promise<void> {
  await page.route(`${home}/**`, answerFromHome);
  // Runs before the page's own scripts, and again at each load, so `told` holds only what was said
  // since the last load.
  await page.addInitScript(() => {
    const told: string[] = (window.told = []);
    const tell = (what: string) => (text: string) => void told.push(`${what} ${text}`);
    const names = ['pay', 'playVideo', 'checkRecord', 'saveFile', 'setSearchPaths', 'restart'];
    const host = Object.fromEntries(names.map((name) => [name, tell(name)]));
    Object.assign(window, { CorvaneAndroid: { ...host, getSearchPaths: () => '[]' } });
  });
}

/**
 * Goes by prefix: `saveFile` finds every saved file, `saveFile screenshot.png` that one alone.
 */
const told = (visitor: Visitor, what: string) =>
  visitor.page.evaluate((what) => window.told.filter((text) => text.startsWith(what)), what);
const hears = (visitor: Visitor, what: string) =>
  visitor.page.waitForFunction((what) => window.told.some((text) => text.startsWith(what)), what);

/** Rows of an image's brightness, from the top down. */
const rows = async (image: Buffer) => [
  ...(await sharp(image).greyscale().resize(1, 8, { fit: 'fill' }).raw().toBuffer()),
];

test('in an application, players sign in, get the newest version, buy in the store and watch videos', async () => {
  const local = JSON.parse(readFileSync(join(folder, 'page/project.manifest'), 'utf8')) as Manifest;
  const record = { size: news.length, digest: createHash('sha256').update(news).digest('hex') };
  const next = { ...local, version: '1.0.1', files: { ...local.files, 'news.txt': record } };
  Object.assign(newest, { 'project.manifest': JSON.stringify(next), 'news.txt': news });
  const visitor = await Visitor.open(browser, game.url, wrap);
  const { page } = visitor;

  // A new device remembers no account: the way in is that of guests.
  await visitor.tap('Canvas/UserPrivacyUI/all/btn_out');
  await visitor.see('Canvas/LoginUI/all/btn_touristLogin');
  expect(await page.evaluate(() => window.scene.find('Canvas/LoginUI/all/btn_login')!.live)).toBe(false);
  const body = { account: '5511912345678', password: 'sky-barley-8' };
  const reply = await page.request.post(`${game.url}register`, { data: body });
  const { data } = (await reply.json()) as { data: { openId: string } };
  await page.evaluate((id) => window.scene.DataMgr.setOpenIDAccount(id), data.openId);
  await visitor.load();
  await visitor.tap('Canvas/LoginUI/all/btn_login');
  expect(await told(visitor, 'checkRecord')).toHaveLength(3);

  await visitor.tap('Canvas/TipsUI/all/btn_ok');
  await hears(visitor, 'restart');
  // A record reads `saveFile <path>#<base64>`, so the split gives the path first and the content
  // second. The order of the files counts too: the manifest is saved after the file that it lists.
  const saved = (await told(visitor, 'saveFile')).map((text) => text.split('#'));
  expect(saved.map(([path]) => path.split('/').pop())).toEqual(['news.txt', 'project.manifest']);
  expect(atob(saved[0][1])).toBe(news);

  // The newest version starts.
  newest['project.manifest'] = JSON.stringify(local);
  await visitor.load();
  await visitor.see('Canvas/LoginUI/all/btn_login');
  await page.evaluate(() => window.scene.gameDefine.captureScreenToFile());
  const [, picture] = (await told(visitor, 'saveFile screenshot.png'))[0].split('#');
  // Both pictures shrink to eight rows, so their sizes may differ, but one that is upside down or
  // blank doesn't match. The spread of more than 20 makes sure that the screen itself isn't too
  // even to tell.
  const [kept, seen] = [await rows(Buffer.from(picture, 'base64')), await rows(await page.screenshot())];
  expect(Math.max(...seen) - Math.min(...seen)).toBeGreaterThan(20);
  for (const [i, brightness] of kept.entries()) expect(Math.abs(brightness - seen[i])).toBeLessThan(5);
  await visitor.tap('Canvas/LoginUI/all/btn_login');
  await visitor.see('Canvas/GameUI/top');

  // The manager on `scene` is an instance and `buyShopItem` is static, hence the way through its
  // constructor.
  await page.evaluate(() => (window.scene.BuyMgr.constructor as typeof BuyMgr).buyShopItem('2'));
  await hears(visitor, 'pay');
  // For instance, `pay A#package_5#7` splits into `pay`, `A`, `package_5` and `7`, and `slice(1)`
  // drops the first.
  const [order, product, player] = (await told(visitor, 'pay'))[0].split(/[ #]/).slice(1);
  const id = await page.evaluate(() => window.scene.GameMgr.gameInfo.playerInfo.id);
  expect([product, player]).toEqual(['package_5', String(id)]);
  await page.evaluate((orderId) => {
    window.onAndroidPaySuccess(JSON.stringify({ orderId, token: 'paid', storeOrderId: '1' }));
  }, order);
  await visitor.tap('Canvas/TipsUI/all/btn_ok');

  // The video is asked for and reported as finished in one go, so the callback has to run within
  // the report: if it came later, `ends` would return empty.
  const ends = await page.evaluate(() => {
    const ends: boolean[] = [];
    (window.scene.ADMgr.constructor as typeof ADMgr).playVideoAD((isWatched) => ends.push(isWatched), 1);
    window.onPlayVideoFinish('');
    return ends;
  });
  expect([ends, await told(visitor, 'playVideo')]).toEqual([[true], ['playVideo corvane/reward']]);
  expect(visitor.errors).toEqual([]);
  await visitor.leave();
});

test('in a browser there is no account of a platform, and pictures of the screen are downloaded', async () => {
  const visitor = await Visitor.open(browser, game.url, (page) => page.route(`${home}/**`, answerFromHome));
  const { page } = visitor;
  await visitor.tap('Canvas/UserPrivacyUI/all/btn_out');
  await visitor.see('Canvas/LoginUI/all/btn_touristLogin');
  expect(await page.evaluate(() => window.scene.find('Canvas/LoginUI/all/btn_login')!.live)).toBe(false);
  // Waiting starts before the picture is taken, or the download could come unnoticed.
  const download = page.waitForEvent('download');
  await page.evaluate(() => window.scene.gameDefine.captureScreenToFile());
  expect((await download).suggestedFilename()).toBe('screenshot.png');
  await visitor.leave();
});
