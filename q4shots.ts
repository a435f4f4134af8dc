/*
 * Plays the client in a browser against a local server with an emptied data folder and leaves PNG
 * screenshots in /tmp/work-4. The game server listens on port 4141, Vite serves the page on 4140
 * and forwards the API paths to it, and Chromium logs in as a tourist and restarts a fight with
 * added equipment. Then the module named by the first command-line argument takes over, with
 * `run`, `shot` and `page` as its tools.
 */
import { rmSync, mkdirSync, existsSync } from 'node:fs';
import { chromium } from 'playwright-core';
import { startServer } from 'server/main';
import { createServer } from 'vite';
import { findBrowser } from './tools/browser.mjs';
const dir = '/tmp/work-4/data';
rmSync(dir, { recursive: true, force: true }); mkdirSync(dir, { recursive: true });
const game = await startServer({ port: 4141, dataDir: dir, seed: 1 });
const target = 'http://127.0.0.1:4141';
const site = await createServer({ cacheDir: '/tmp/work-4/vite', server: { port: 4140, hmr: false, watch: null, proxy: { '/api': target, '/register': target, '/login': target } }, logLevel: 'error' });
await site.listen();
const browser = await chromium.launch({ executablePath: findBrowser(), args: ['--no-sandbox', '--use-angle=swiftshader', '--enable-unsafe-swiftshader'] });
const page = await browser.newPage({ viewport: { width: 480, height: 854 }, deviceScaleFactor: 2 });
page.on('pageerror', (e) => console.log('ERR', e.stack));
page.on('console', (m) => ['error', 'warning'].includes(m.type()) && console.log(m.type(), m.text().slice(0, 300)));
await page.addInitScript(`localStorage.setItem('corvane_privacy', 'true')`);
await page.goto('http://127.0.0.1:4140/?inspect');
await page.waitForFunction(`window.scene && scene.find('Canvas/LoginUI/all/btn_Server/lbl_lineName')?.getComponent('Label').text`, null, { timeout: 120000 });
await page.evaluate(`scene.tap('Canvas/LoginUI/all/btn_touristLogin')`);
await page.waitForFunction(`scene.find('Canvas/GameUI/player')`, null, { timeout: 120000 });
await page.waitForTimeout(1500);
const run = (code: string) => page.evaluate(code);
let n = 0;
const shot = async (name: string) => {
  // One last frame is drawn, then the page rests while it is captured.
  await page.evaluate(async () => {
    // Speed 0 holds the game still while frames go on being counted. The wait ends four frames
    // later, and then an empty `draw` covers the drawing method until it is deleted after the
    // capture.
    const { director } = (window as any).scene; const o = director.output; director.speed = 0;
    const seen = director.frame; while (director.frame < seen + 4) await new Promise((go) => setTimeout(go, 30));
    o.draw = () => {};
  });
  await page.waitForTimeout(400);
  await page.screenshot({ path: `/tmp/work-4/${name}.png`, timeout: 60000 });
  await run(`(() => { delete scene.director.output.draw; scene.director.speed = 1; })()`); console.log('shot', name, ++n);
};
// The slots must point at pieces that exist: post 3 gets 900 + 3 = 903, the first piece pushed,
// and post 5 gets 905, the second. The fight is restarted after these changes, not before.
await run(`(() => {
  const { DataMgr, GameMgr } = scene;
  DataMgr.setGuideOver(true);
  const info = GameMgr.gameInfo;
  info.mainLevelInfo = { ...info.mainLevelInfo, level: 1 };
  const piece = (specialId, id, type, skillId) => ({ specialId, id, type, dress: true, skillId, lv: 1, star: 1, upStarPro: 0, quality: 1, rangeAtk: 0, rangeHp: 0 });
  info.playerEquipInfos.equipInfo.push(piece(903, 30011, 3, 0), piece(905, 50021, 5, 50021001));
  for (const w of info.playerEquipInfos.equipWearIds) if (w.post === 3 || w.post === 5) w.specialId = 900 + w.post;
  GameMgr.initSkill(); GameMgr.fightLevel = 2; GameMgr.retryGame();
})()`);
await page.waitForTimeout(500);
// The player node was there before the retry too, so the pause above gives the loading screen time
// to appear before its absence counts as loaded.
await page.waitForFunction(`!scene.find('Canvas/LoadingUI') && scene.find('Canvas/GameUI/player')`, null, { timeout: 120000 });
await page.waitForTimeout(500);
await import(process.argv[2]).then(({ default: play }) => play({ run, shot, page }));
await browser.close(); await site.close(); await game.close(); process.exit(0);
