/*
 * Follows players through the built game in a real browser: loading over good and bad lines, the
 * first battles, a lost connection, accounts and payment. All tests share one server, browser and
 * data folder, but each opens its own page and leaves it at the end. Faults come from two sides:
 * routes hold, drop or replace what the page asks for, and `game.server.world.fault` breaks the
 * game's connection at the server. Progress is read from the level on the hall's start button.
 */
import { readFileSync } from 'node:fs';
import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import type { Browser, Route } from 'playwright-core';
import type { BuyMgr } from 'client/Script/game/manager/BuyMgr';
import type { DataMgr } from 'client/Script/game/manager/DataMgr';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { launchBrowser } from '../../tools/launchBrowser';
import { type ServedGame, serveGame } from '../../tools/serve';
import type { Scene } from './pilot';
import { patience, Visitor } from './Visitor';

/**
 * `scene` is optional because scripts may look for it before the game has set it; `hadLetters` is
 * written by the brackets test alone.
 */
declare const window: { scene?: Scene & { BuyMgr: BuyMgr; DataMgr: DataMgr }; hadLetters?: boolean };

let folder: string;
let game: ServedGame;
let browser: Browser;

beforeAll(async () => {
  folder = await mkdtemp(join(tmpdir(), 'corvane-'));
  game = await serveGame({ port: 0, gamePort: 0, dataDir: folder, outDir: join(folder, 'page'), seed: 1 });
  browser = await launchBrowser();
});

afterAll(async () => {
  // What `beforeAll` didn't get to is still undefined here. The folder goes last, once the server
  // that keeps its data there has closed.
  await browser?.close();
  await game?.close();
  await rm(folder, { recursive: true, force: true });
});

/** From the first look at the page into the guided battle, which begins once the plane has been on both sides. */
async function reachFirstBattle(): Promise<Visitor> {
  const visitor = await Visitor.open(browser, game.url);
  await visitor.tap('Canvas/UserPrivacyUI/all/btn_out');
  await visitor.tap('Canvas/LoginUI/all/btn_touristLogin');
  await visitor.see('Canvas/GuideLayer/GuideBubbleText/bg');
  await visitor.drag(-110, 220);
  return visitor;
}

test('little script is needed before the first screen answers', async () => {
  const visitor = await Visitor.open(browser, game.url);
  await visitor.see('Canvas/UserPrivacyUI/all/btn_out');
  const files = await visitor.page.evaluate(() =>
    performance.getEntriesByType('resource').map(({ name }) => new URL(name).pathname),
  );
  const scripts = files.filter((name) => name.endsWith('.js'));
  // The browser's list tells which scripts were asked for; their weight is taken from the built
  // files on disk, each compressed by itself.
  const sizes = scripts.map((name) => gzipSync(readFileSync(join(folder, 'page', name))).length);
  expect(sizes.reduce((sum, size) => sum + size, 0)).toBeLessThan(400_000);
  // Where a file is lost on its way, the page fetches them all: those that have come don't travel again.
  const travelled = await visitor.page.evaluate(async (script) => {
    // Reading the text to its end completes the request. The script now has several timing
    // entries, and the last is this one; a `transferSize` of 0 means that it came from the cache.
    await (await fetch(script)).text();
    return (performance.getEntriesByName(location.origin + script) as PerformanceResourceTiming[]).at(-1)!
      .transferSize;
  }, scripts[0]);
  expect(travelled).toBe(0);
  await visitor.leave();
});

test('the brackets around the agreement are there with the first picture', async () => {
  // Looks every millisecond from before the page's first script, and asks about the font just
  // once, as soon as the scene exists. A check after `see` could pass with letters that came too
  // late.
  const look = () => {
    const timer = setInterval(() => {
      if (!window.scene) return;
      clearInterval(timer);
      window.hadLetters = document.fonts.check('600 1em "Roboto Condensed"', '【】');
    }, 1);
  };
  const visitor = await Visitor.open(browser, game.url, (page) => page.addInitScript(look));
  await visitor.see('Canvas/UserPrivacyUI/all/btn_out');
  expect(await visitor.page.evaluate(() => window.hadLetters)).toBe(true);
  await visitor.leave();
});

test('a page shows that it loads before any file has come, and minds no script but its own', async () => {
  const page = await browser.newPage();
  let arrive = () => {};
  // The promise runs its function at once, so `arrive` is the real one from here on. Until it is
  // called, every file under `assets` waits.
  const line = new Promise<void>((go) => (arrive = go));
  await page.route('**/assets/*', (route) => line.then(() => route.continue()));
  await page.route('http://elsewhere.example/', (route) => route.abort());
  // `commit` returns as soon as the page itself begins to arrive. The load event would never come
  // while the files are held.
  await page.goto(game.url, { waitUntil: 'commit' });
  const ring = page.locator('#wait');
  await ring.waitFor();
  const lost = page.waitForEvent('requestfailed');
  await page.evaluate(() => {
    document.head.append(
      Object.assign(document.createElement('script'), { src: 'http://elsewhere.example/' }),
    );
  });
  // The foreign script must have failed before the look at `#trouble`, or its absence would prove
  // nothing.
  await lost;
  expect(await page.locator('#trouble').isVisible()).toBe(false);
  arrive();
  await ring.waitFor({ state: 'detached' });
  await page.close();
});

test('a page that loses a file on its way says so, and starts when the line is back', async () => {
  // Each round loses another file: the first script, a later one, and the list of pictures.
  for (const file of ['**/assets/index-*.js', '**/assets/resources-*.js', '**/pictures.json']) {
    const visitor = await Visitor.open(browser, game.url, (page) =>
      page.route(file, (route) => route.abort()),
    );
    const trouble = visitor.page.getByText("The game can't start");
    await trouble.waitFor({ state: 'visible' });
    await visitor.page.unrouteAll();
    // While the server is away, another one may answer in its place.
    await visitor.page.route('**/?inspect', (route) => route.fulfill({ status: 502 }), { times: 2 });
    await visitor.see('Canvas/UserPrivacyUI/all/btn_out');
    expect(await trouble.isVisible()).toBe(false);
    await visitor.leave();
  }
});

test('a page whose first script never comes begins anew', async () => {
  let isDead = true;
  const visitor = await Visitor.open(browser, game.url, (page) =>
    page.route('**/assets/index-*.js', (route) => {
      // The first request is neither answered nor refused and hangs for good. Later ones pass, so
      // the button shows only if the page asks again by itself.
      if (!isDead) return route.continue();
      isDead = false;
    }),
  );
  await visitor.see('Canvas/UserPrivacyUI/all/btn_out');
  await visitor.leave();
});

test('a zoomed page shows all of the game', async () => {
  const visitor = await Visitor.open(browser, game.url);
  await visitor.see('Canvas/UserPrivacyUI/all/btn_out');
  const isWhole = () => {
    const [frame, canvas] = ['#game', '#game canvas'].map((name) => document.querySelector(name)!);
    return canvas.clientHeight === frame.clientHeight;
  };
  expect(await visitor.page.evaluate(isWhole)).toBe(true);
  // The page has half as many pixels then, and each is twice as large.
  await visitor.page.evaluate(() => {
    Object.defineProperty(window, 'devicePixelRatio', { value: 2 * devicePixelRatio });
    // Leaves the upper left quarter: a page of 390 by 844 gives the game 195 by 422.
    document.querySelector<HTMLElement>('#game')!.style.inset = '0 50% 50% 0';
  });
  await visitor.page.waitForFunction(isWhole);
  await visitor.leave();
});

test('while pictures come, the line is free for what the game asks; "stop" and silence only delay them', async () => {
  // These requests are never answered, so each keeps its connection. The list only grows, which
  // lets its length show that the page has asked again.
  const asked: Route[] = [];
  // The two kinds of pictures named after `?!` pass freely; all other `webp` files are held.
  const visitor = await Visitor.open(browser, game.url, (page) =>
    page.route(/content\/(?!resources|GamePictures-servers).*webp/, (route) => void asked.push(route)),
  );
  await visitor.tap('Canvas/UserPrivacyUI/all/btn_out');
  await visitor.tap('Canvas/LoginUI/all/btn_SwitchAccounts');
  await vi.waitUntil(() => asked.length > 1, patience);
  // A second's rest lets the number settle, so that it shows the page's own limit.
  await visitor.page.waitForTimeout(1000);
  // Browsers open six connections to a server.
  expect(asked.length).toBeLessThan(6);
  const atOnce = asked.length;
  await visitor.page.evaluate(() => stop());
  // With 4 held at first, a fifth request shows that the page goes on after `stop()`. A ninth
  // takes more than one new try for each of the 4, so silence mustn't end the tries either.
  await vi.waitUntil(() => asked.length > atOnce, patience);
  // Nobody answers these either.
  await vi.waitUntil(() => asked.length > 2 * atOnce, patience);
  await visitor.leave();
});

const startButton = 'Canvas/HomeUI/bottom/start/btn_fight';
const nextLevel = `${startButton}/face/lbl_level`;
const pausePopup = 'Canvas/PauseGameUI/img_window1';
const phone = '11987654321';
const password = 'open-sesame';

test('a new player flies the first battle, is rewarded, rests in the second, and finds all that again', async () => {
  const visitor = await reachFirstBattle();
  const files = await visitor.page.evaluate(() =>
    performance.getEntriesByType('resource').map(({ name }) => new URL(name).pathname),
  );
  // The hall waits until the battle is flown.
  const hall = files.findIndex((name) => name.startsWith('/content/GamePictures-hall'));
  const before = files.slice(0, hall < 0 ? files.length : hall);
  expect(before.some((name) => name.startsWith('/content/TeXiao-explosions'))).toBe(true);
  await visitor.fly();
  await visitor.tap('Canvas/VictoryUI/btn_back');
  await visitor.tap(startButton);
  await visitor.tap('Canvas/LevelUI/sv/view/content/level_2');
  await visitor.see('Canvas/GameUI/top/btn_puse');
  const { page } = visitor;
  // The first "back" in a battle opens the pause popup and the second closes it.
  await page.goBack();
  await visitor.see(pausePopup);
  await page.goBack();
  await page.waitForFunction((path) => !window.scene!.find(path), pausePopup);
  // Turned on its side, the page shows a picture instead of the game. The popup was closed before,
  // so the button tapped below is there because the turn has paused the battle.
  await page.setViewportSize({ width: 844, height: 390 });
  await page.locator('svg').waitFor({ state: 'visible' });
  await page.setViewportSize({ width: 390, height: 844 });
  await visitor.tap(`${pausePopup}/btn_recover`);
  await visitor.fly();
  await visitor.see('Canvas/VictoryUI/btn_back');

  await visitor.load();
  await visitor.tap('Canvas/LoginUI/all/btn_touristLogin');
  await visitor.see(startButton);
  // Two battles are won, and the guest is known again after the load, so the third level is next.
  expect(await visitor.text(nextLevel)).toContain('3');
  expect(visitor.errors).toEqual([]);
  await visitor.leave();
});

test('a win counts although the connection is lost in the last second of the battle', async () => {
  const visitor = await reachFirstBattle();
  await visitor.fly();
  // Set once the flying is over, so the battle is won but the server doesn't hear of it: the hall
  // still offers level 1.
  game.server.world.fault = () => 'cutBefore';
  await visitor.see(startButton);
  expect(await visitor.text(nextLevel)).toContain('1');
  const reconnect = 'Canvas/netUI/all/btn_out';
  await visitor.see(reconnect);
  // The line must work before the tap on the button. The server is also shared, so a fault left
  // here would reach the next tests.
  game.server.world.fault = null;
  await visitor.tap(reconnect);
  await visitor.tap('Canvas/VictoryUI/btn_back');
  expect(await visitor.text(nextLevel)).toContain('2');
  await visitor.leave();
});

test('by touch alone, a guest moves to another browser, takes an account, pays, leaves, and comes back', async () => {
  const before = await Visitor.open(browser, game.url);
  await before.tap('Canvas/UserPrivacyUI/all/btn_out');
  await before.tap('Canvas/LoginUI/all/btn_touristLogin');
  await before.see('Canvas/GameUI/top');
  // The name of the guest is all that the second browser gets from the first.
  const guest = await before.page.evaluate(() => window.scene!.DataMgr.getTouristAccount()!);
  await before.leave();

  const visitor = await Visitor.open(browser, game.url);
  const { page } = visitor;
  const form = 'Canvas/RegisterUI/all';
  await visitor.tap('Canvas/UserPrivacyUI/all/btn_out');
  await visitor.tap('Canvas/LoginUI/all/btn_SwitchAccounts');
  await visitor.tap(`${form}/loginPanel/btn_icon/btn_guest`);
  await visitor.write('Canvas/LoginChangeUI/all/ed_cha', guest);
  await visitor.tap('Canvas/LoginChangeUI/all/btn_login');
  await visitor.see('Canvas/GuideLayer/GuideBubbleText/bg');
  await visitor.drag(-110, 220);
  await visitor.fly();
  await visitor.tap('Canvas/VictoryUI/btn_back');

  await visitor.tap('Canvas/HomeUI/top/btn_head');
  await visitor.tap('Canvas/SettingUI/all/btn_bind');
  await visitor.tap('Canvas/SettingUI/all/bindNode/sv_bind/view/content/item_bind_0/btn_bind');
  await visitor.write(`${form}/edAccount`, phone);
  // A second touch of the same line leaves the keys where they are.
  await visitor.write(`${form}/edPassword`, password.slice(0, 4));
  await visitor.write(`${form}/edPassword`, password.slice(4));
  await visitor.write(`${form}/registerPanel/edPassword2`, password);
  await visitor.tap(`${form}/registerPanel/btn_register`);
  // The form goes away once the account is taken.
  await page.waitForFunction((path) => !window.scene!.find(path), form);

  await page.evaluate(() => (window.scene!.BuyMgr.constructor as typeof BuyMgr).buyShopItem('2'));
  const card = { Name: 'Ana Lima', Email: 'ana@example.com', Phone: phone, BankCard: '4111111111111111' };
  for (const [line, text] of Object.entries(card))
    await visitor.write(`Canvas/PayUI/all/edb_cha${line}`, text);
  // The payment opens in a page of its own, so waiting for it starts before the tap.
  const gateway = page.context().waitForEvent('page');
  await visitor.tap('Canvas/PayUI/all/btn_pay');
  await (await gateway).getByText('Card Payment').waitFor();

  await visitor.load();
  await visitor.tap('Canvas/LoginUI/all/btn_touristLogin');
  await visitor.tap('Canvas/HomeUI/top/btn_head');
  await visitor.tap('Canvas/SettingUI/all/btn_accounts');
  await visitor.tap('Canvas/LoginUI/all/btn_SwitchAccounts');
  await visitor.write(`${form}/edAccount`, '');
  // A made-up paste event writes nothing by itself: the game has to take the text from it. This is
  // `phone` with a country code and punctuation, and it must lead to the same account.
  await page.evaluate((text) => {
    const clipboardData = new DataTransfer();
    clipboardData.setData('text', text);
    document.activeElement!.dispatchEvent(new ClipboardEvent('paste', { clipboardData, cancelable: true }));
  }, '+55 (11) 98765-4321');
  // The first Enter moves on to the password, the second one logs in.
  await page.keyboard.press('Enter');
  await page.keyboard.type(password);
  await page.keyboard.press('Enter');
  await visitor.see(startButton);
  // The one win from before the account was taken has stayed with the player.
  expect(await visitor.text(nextLevel)).toContain('2');

  // The browser's "back" closes what is open, and leaves from the hall alone.
  await visitor.tap('Canvas/HomeUI/top/btn_head');
  await visitor.see('Canvas/SettingUI/all');
  await page.goBack();
  await page.waitForFunction(() => !window.scene!.find('Canvas/SettingUI'));
  await page.goBack();
  await page.waitForURL('about:blank');
  expect(visitor.errors).toEqual([]);
  await visitor.leave();
});
