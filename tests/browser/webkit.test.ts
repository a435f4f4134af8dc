import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { Browser } from 'playwright-core';
import { expect, test } from 'vitest';
import { findWebKit } from '../../tools/browser.mjs';
import { serveGame } from '../../tools/serve';
import { Visitor } from './Visitor';
import { openWebKit } from './WebKitPage';

const isMissing = !findWebKit();
if (isMissing)
  console.warn("Left out: Safari's engine isn't installed (Debian: webkit2gtk-driver xvfb xauth).");

test.skipIf(isMissing)(
  "in Safari's engine, a new player flies the first battle and is rewarded",
  async () => {
    const folder = await mkdtemp(join(tmpdir(), 'corvane-'));
    const game = await serveGame({
      port: 0,
      gamePort: 0,
      dataDir: folder,
      outDir: join(folder, 'page'),
      seed: 1,
    });
    const page = await openWebKit(540, 960);
    const browser = { newContext: async () => ({ newPage: async () => page }) } as unknown as Browser;
    const visitor = await Visitor.open(browser, game.url);
    await visitor.tap('Canvas/UserPrivacyUI/all/btn_out');
    await visitor.tap('Canvas/LoginUI/all/btn_touristLogin');
    await visitor.see('Canvas/GuideLayer/GuideBubbleText/bg');
    await visitor.drag(-150, 300);
    await visitor.fly();
    await visitor.tap('Canvas/VictoryUI/btn_back');
    await visitor.see('Canvas/HomeUI/bottom/start/btn_fight');
    expect(await visitor.text('Canvas/HomeUI/bottom/start/btn_fight/face/lbl_level')).toContain('2');
    await visitor.leave();
    await game.close();
    await rm(folder, { recursive: true, force: true });
  },
);
