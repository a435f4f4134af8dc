/*
 * Serves the whole game from a temporary folder and follows guests through it in a real browser:
 * coming back, deleting the account, and playing without storage. The tests share one game and one
 * browser, but each opens its own page or visitor. Besides the page, they use the server's world
 * directly, to change a player or to see whether one still exists.
 */
import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { Browser } from 'playwright-core';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { asks } from 'server/testing/asks';
import { TestPlayer } from 'server/testing/TestPlayer';
import { launchBrowser } from '../../tools/launchBrowser';
import { type ServedGame, serveGame } from '../../tools/serve';
import type { Scene } from './pilot';
import { Visitor } from './Visitor';

declare const window: { scene: Scene };

let folder: string;
let game: ServedGame;
let browser: Browser;

beforeAll(async () => {
  folder = await mkdtemp(join(tmpdir(), 'corvane-'));
  game = await serveGame({ port: 0, gamePort: 0, dataDir: folder, outDir: join(folder, 'page'), seed: 1 });
  // It would keep foreign pages from this machine by itself.
  browser = await launchBrowser('--disable-features=LocalNetworkAccessChecks');
});

afterAll(async () => {
  await browser?.close();
  await game?.close();
  // The folder goes last, after the game that keeps its data there has closed. The question marks
  // let this run even if the setup failed halfway.
  await rm(folder, { recursive: true, force: true });
});

/** Logs in; gives the player's number. */
async function enter(visitor: Visitor): Promise<number> {
  await visitor.tap('Canvas/LoginUI/all/btn_touristLogin');
  // The wait ends at the first id that is not zero or missing, so a login still under way does not
  // count.
  const player = await visitor.page.waitForFunction(() => window.scene.GameMgr.gameInfo.playerInfo?.id);
  return (await player.jsonValue()) as number;
}

test('a guest whose browser has forgotten everything is the same player, and no foreign page gets in', async () => {
  const visitor = await Visitor.open(browser, game.url);
  const { page } = visitor;
  await visitor.tap('Canvas/UserPrivacyUI/all/btn_out');
  const id = await enter(visitor);
  game.server.world.surprise(id, ({ state }) => void (state.level = 12));
  // Only localStorage is emptied. The browser context with its cookies stays, so the player has to
  // be recognised by something other than localStorage.
  await page.evaluate(() => localStorage.clear());
  await visitor.load();
  await visitor.tap('Canvas/UserPrivacyUI/all/btn_out');
  expect(await enter(visitor)).toBe(id);

  // The answer is made up here without any network; it serves to give the page a foreign origin.
  await page.route('http://elsewhere.example/', (route) => route.fulfill({ body: 'Hello' }));
  await page.goto('http://elsewhere.example/');
  const visit = (address: string) =>
    page.evaluate(
      (address) =>
        new Promise((tell) => {
          const socket = new WebSocket(address);
          // The first event decides: a close after an opening no longer changes the promise.
          socket.onopen = () => tell('open');
          socket.onclose = () => tell('refused');
        }),
      address,
    );
  expect(await visit(`ws://localhost:${game.server.port}?touristId=-1`)).toBe('refused');
  await visitor.leave();
});

test('a guest can delete the account: the page knows the id', async () => {
  const guest = await new TestPlayer(game.server.port).enter();
  await guest.ask(...asks.rename, { name: 'Ace' });
  const { id } = guest.state.playerInfo!;
  const page = await browser.newPage();
  // Playwright dismisses dialogs that nobody listens for, which would answer no, so this must
  // stand before the click.
  page.on('dialog', (dialog) => void dialog.accept());
  await page.goto(`${game.url}delete#${guest.touristId}`);
  // The id after the # must have vanished from the address once the page has loaded.
  expect(page.url()).toBe(`${game.url}delete`);
  await page.getByRole('button').last().click();
  await page.getByText('Your account is deleted').waitFor();
  expect(game.server.world.players.get(id)).toBeUndefined();
  guest.leave();
  await page.close();
});

test('where nothing may be stored, the login screen says once that progress will not be kept', async () => {
  const visitor = await Visitor.open(browser, game.url, (page) =>
    page.addInitScript(() => {
      // The script runs before any of the page's own, so even the first access to the storage
      // throws, and the game has to catch it for `errors` to stay empty.
      const forbid = () => {
        throw new DOMException('Forbidden', 'SecurityError');
      };
      Object.defineProperty(window, 'localStorage', { get: forbid });
    }),
  );
  await visitor.tap('Canvas/UserPrivacyUI/all/btn_out');
  await visitor.tap('Canvas/TipsUI/all/btn_ok');
  expect(await enter(visitor)).toBeGreaterThan(0);
  expect(visitor.errors).toEqual([]);
  await visitor.leave();
});
