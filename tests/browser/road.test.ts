import { readFileSync } from 'node:fs';
import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import type { EditBox } from 'engine';
import type { Browser } from 'playwright-core';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { launchBrowser } from '../../tools/launchBrowser';
import { type ServedGame, serveGame } from '../../tools/serve';
import type { Scene } from './pilot';
import { Visitor } from './Visitor';

declare const window: { scene?: Scene };

let folder: string;
let game: ServedGame;
let browser: Browser;

beforeAll(async () => {
  folder = await mkdtemp(join(tmpdir(), 'corvane-'));
  game = await serveGame({ port: 0, gamePort: 0, dataDir: folder, outDir: join(folder, 'page'), seed: 1 });
  browser = await launchBrowser();
});

afterAll(async () => {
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
  await visitor.drag(-150, 300);
  return visitor;
}

test('little script is needed before the first screen answers', async () => {
  const visitor = await Visitor.open(browser, game.url);
  await visitor.see('Canvas/UserPrivacyUI/all/btn_out');
  const files = await visitor.page.evaluate(() =>
    performance.getEntriesByType('resource').map(({ name }) => new URL(name).pathname),
  );
  const scripts = files.filter((name) => name.endsWith('.js'));
  const sizes = scripts.map((name) => gzipSync(readFileSync(join(folder, 'page', name))).length);
  expect(sizes.reduce((sum, size) => sum + size, 0)).toBeLessThan(400_000);
  await visitor.leave();
});

test('a page that cannot start says so', async () => {
  const page = await browser.newPage();
  await page.route('**/pictures.json', (route) => route.abort());
  await page.goto(game.url);
  await page.getByText("The game can't start").waitFor({ state: 'visible' });
  await page.close();
});

test('a finger opens a text field, and closes it by touching something else', async () => {
  const visitor = await Visitor.open(browser, game.url);
  const { keyboard } = visitor.page;
  await visitor.touch('Canvas/UserPrivacyUI/all/btn_out');
  await visitor.touch('Canvas/LoginUI/all/btn_SwitchAccounts');
  const [field, label] = ['Canvas/RegisterUI/all/edPassword', 'Canvas/RegisterUI/all/loginPanel/lbl_other'];
  for (const letter of 'ab') {
    await visitor.touch(field);
    await visitor.page.waitForTimeout(500);
    await keyboard.type(letter);
  }
  await visitor.touch(label);
  await visitor.page.waitForTimeout(500);
  await keyboard.type('c');
  const text = await visitor.page.evaluate(
    (path) => window.scene!.find(path)!.getComponent<EditBox>('EditBox')!.text,
    field,
  );
  expect(text).toBe('ab');
  await visitor.leave();
});

const startButton = 'Canvas/HomeUI/bottom/start/btn_fight';
const nextLevel = `${startButton}/face/lbl_level`;

test('a new player flies the first battle, is rewarded, goes on to the second, and finds all that again', async () => {
  const visitor = await reachFirstBattle();
  await visitor.fly();
  await visitor.tap('Canvas/VictoryUI/btn_back');
  await visitor.tap(startButton);
  await visitor.tap('Canvas/LevelUI/sv/view/content/level_2');
  await visitor.fly();
  await visitor.see('Canvas/VictoryUI/btn_back');

  await visitor.load();
  await visitor.tap('Canvas/LoginUI/all/btn_touristLogin');
  await visitor.see(startButton);
  expect(await visitor.text(nextLevel)).toContain('3');
  expect(visitor.errors).toEqual([]);
  await visitor.leave();
});

test('a win counts although the connection is lost in the last second of the battle', async () => {
  const visitor = await reachFirstBattle();
  await visitor.fly();
  game.server.world.fault = () => 'cutBefore';
  await visitor.see(startButton);
  expect(await visitor.text(nextLevel)).toContain('1');
  game.server.world.fault = null;
  await visitor.tap('Canvas/VictoryUI/btn_back');
  expect(await visitor.text(nextLevel)).toContain('2');
  await visitor.leave();
});
