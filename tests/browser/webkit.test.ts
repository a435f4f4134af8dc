/*
 * Plays the beginning of the game in WebKit, through a connection that fails once. A game server
 * starts on free ports with a temporary folder, and a small proxy in front of it breaks off one
 * script. The visitor is handed the proxy's address, so the page's requests for files pass through
 * it. From there one page goes through account field, Arabic text, guest login and first flight,
 * each step building on the screen that the last one left open.
 */
import { once } from 'node:events';
import { mkdtemp, rm } from 'node:fs/promises';
import { createServer, request } from 'node:http';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { EditBox, Label } from 'engine';
import type { i18nMgr } from 'client/Tool/i18n/i18nMgr';
import type { Browser } from 'playwright-core';
import { expect, onTestFinished, test } from 'vitest';
import { findWebKit } from '../../tools/browser.mjs';
import { serveGame } from '../../tools/serve';
import type { Scene } from './pilot';
import { Visitor } from './Visitor';
import { openWebKit } from './WebKitPage';

declare const window: { scene?: Scene; i18n: typeof i18nMgr };

const isMissing = !findWebKit();
if (isMissing)
  console.warn("Left out: Safari's engine isn't installed (Debian: webkit2gtk-driver xvfb xauth).");

/** A way to the game on which the first answer with a script is broken off. */
async function openPoorLine(address: string): Promise<string> {
  let isBroken = false;
  const line = createServer((question, reply) => {
    const { method, headers, url = '' } = question;
    const onward = request(new URL(url, address), { method, headers }, (answer) => {
      reply.writeHead(answer.statusCode!, answer.headers);
      // Just the first answer under /assets/game- is cut: the flag is set before any of its data
      // flows, so a second request for the same script gets through whole.
      if (isBroken || !url.startsWith('/assets/game-')) return void answer.pipe(reply);
      isBroken = true;
      // Passes on at most 1000 bytes of each part and then destroys the connection instead of
      // ending it, so the browser sees a failed download and not a short but complete script.
      answer.on('data', (part: Buffer) => reply.write(part.subarray(0, 1000)));
      answer.once('end', () => reply.destroy());
    });
    // At the end, either side may go first.
    onward.on('error', () => reply.destroy());
    question.pipe(onward);
  }).listen(0);
  onTestFinished(() => void line.close());
  // Until the server listens, address() gives null and there is no port to build the address from.
  await once(line, 'listening');
  return `http://localhost:${(line.address() as AddressInfo).port}/`;
}

test.skipIf(isMissing)(
  "in Safari's engine, a new player gets in on a poor line, types, reads Arabic, flies and is rewarded",
  async () => {
    const folder = await mkdtemp(join(tmpdir(), 'corvane-'));
    const game = await serveGame({
      port: 0,
      gamePort: 0,
      dataDir: folder,
      outDir: join(folder, 'page'),
      seed: 1,
    });
    onTestFinished(async () => {
      await game.close();
      await rm(folder, { recursive: true, force: true });
    });
    const page = await openWebKit(540, 960);
    // Visitor asks a Playwright browser for a context and that for a page; these two objects offer
    // just those calls and lead to the WebKit page already open.
    const context = { newPage: async () => page, setDefaultTimeout: () => {} };
    const browser = { newContext: async () => context } as unknown as Browser;
    const visitor = await Visitor.open(browser, await openPoorLine(game.url));
    await visitor.tap('Canvas/UserPrivacyUI/all/btn_out');

    await visitor.tap('Canvas/LoginUI/all/btn_SwitchAccounts');
    const field = 'Canvas/RegisterUI/all/edPassword';
    // Written in two goes, so that a field which loses or replaces its earlier text on the second
    // one fails the check for 'skyward'.
    for (const part of ['sky', 'ward']) await visitor.write(field, part);
    const read = (path: string) => window.scene!.find(path)!.getComponent<EditBox>('EditBox')!.text;
    expect(await page.evaluate(read, field)).toBe('skyward');
    await visitor.tap('Canvas/RegisterUI/all/btn_close');

    // Letters of different fonts don't join, and take more room.
    await page.evaluate(() => window.i18n.setLanguage('ar'));
    await page.waitForFunction(() => document.fonts.check(`600 30px "Noto Sans Arabic"`, 'ا'));
    await page.waitForTimeout(1000);
    const spread = await page.evaluate(() => {
      const { node, text, size } = window
        .scene!.find('Canvas/LoginUI/all/terms/lbl_tips')!
        .getComponent<Label>('Label')!;
      const pen = document.createElement('canvas').getContext('2d')!;
      pen.font = `600 ${size}px "Noto Sans Arabic"`;
      return node.width / pen.measureText(text).width;
    });
    // One decimal place means less than 0.05 off: a ratio of 1.04 passes, 1.06 doesn't.
    expect(spread).toBeCloseTo(1, 1);
    await page.evaluate(() => window.i18n.setLanguage('en'));

    await visitor.tap('Canvas/LoginUI/all/btn_touristLogin');
    await visitor.see('Canvas/GuideLayer/GuideBubbleText/bg');
    await visitor.drag(-110, 220);
    await visitor.fly();
    await visitor.tap('Canvas/VictoryUI/btn_back');
    await visitor.see('Canvas/HomeUI/bottom/start/btn_fight');
    expect(await visitor.text('Canvas/HomeUI/bottom/start/btn_fight/face/lbl_level')).toContain('2');
    await visitor.leave();
  },
);
