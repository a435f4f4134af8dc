/*
 * Opens a development build of the game, enters it as a guest, and has `openScreens` open and
 * close its screens 200 times inside the page. The numbers measured after the warm-up rounds are
 * then compared with those at the end, to find what piles up.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { Browser, Page } from 'playwright-core';
import { type GameServer, startServer } from 'server/main';
import { createServer, type ViteDevServer } from 'vite';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { launchBrowser } from '../../tools/launchBrowser';
import type { openScreens } from './openScreens';

let folder: string;
let game: GameServer;
let site: ViteDevServer;
let browser: Browser;
let page: Page;
const errors: string[] = [];

beforeAll(async () => {
  folder = mkdtempSync(join(tmpdir(), 'screens-'));
  game = await startServer({ port: 0, dataDir: folder });
  const target = `http://127.0.0.1:${game.port}`;
  // The page talks to its own origin, and these paths are handed on to the game's server.
  const proxy = { '/api': target, '/register': target, '/login': target };
  site = await createServer({ server: { port: 0, hmr: false, watch: null, proxy }, logLevel: 'error' });
  await site.listen();
  // The first flag gives the page `gc()`, which `measure` calls before it reads the memory; the
  // second makes that reading precise.
  browser = await launchBrowser('--js-flags=--expose-gc', '--enable-precise-memory-info');
  page = await browser.newPage({ viewport: { width: 480, height: 854 } });
  page.on('pageerror', (error) => errors.push(String(error)));
  page.on('console', (message) => {
    if (message.type() === 'error') errors.push(message.text());
  });
  await page.addInitScript(`localStorage.setItem('corvane_privacy', 'true')`);
});

afterAll(async () => {
  await browser?.close();
  await site?.close();
  await game?.close();
  rmSync(folder, { recursive: true, force: true });
});

test('every screen opens and closes two hundred times without a trace', async () => {
  await page.goto(`${site.resolvedUrls!.local[0]}?inspect`);
  const server = `scene.find('Canvas/LoginUI/all/btn_Server/lbl_lineName')`;
  await page.waitForFunction(`window.scene && ${server}?.getComponent('Label').text`);
  await page.evaluate(`scene.tap('Canvas/LoginUI/all/btn_touristLogin')`);
  await page.waitForFunction(`scene.find('Canvas/MainUI') || scene.find('Canvas/GameUI')`);

  // Only errors from here on count, not those of the way into the game.
  errors.length = 0;
  const { problems, before, after } = (await page.evaluate(
    `import('/tests/browser/openScreens.ts').then(({ openScreens }) => openScreens(200))`,
  )) as Awaited<ReturnType<typeof openScreens>>;
  expect([problems, errors]).toEqual([[], []]);
  // Nodes and pooled objects must be exactly as many as before; timers and memory get some room
  // below.
  expect(after).toEqual({ ...before, timers: expect.any(Number), megabytes: expect.any(Number) });
  // A screen may have been closed before its timer was due. That one rests with it.
  expect(after.timers - before.timers).toBeLessThan(10);
  expect(after.megabytes).toBeLessThan(before.megabytes * 1.1);
});
