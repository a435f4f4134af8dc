import type { Browser, Page } from 'playwright-core';
import type { EditBox, Label } from 'engine';
import { collisionGroups } from 'client/Script/data/CollisionGroups';
import { flyOn, type Scene } from './pilot';

declare const window: { scene?: Scene };

const phone = {
  viewport: { width: 390, height: 844 },
  hasTouch: true,
  isMobile: true,
  // Software draws the pictures here: a sixteenth of the pixels shows where everything is.
  deviceScaleFactor: 0.25,
};
/** Milliseconds that a busy machine may need to show something. */
export const patience = 300_000;
const enemyShot = collisionGroups.indexOf('e_bullet');

/** Somebody with a fresh browser who sees the game's page and has one finger. */
export class Visitor {
  /** What went wrong on the page. */
  readonly errors: string[] = [];

  private constructor(
    readonly page: Page,
    private readonly url: string,
  ) {
    page.on('pageerror', (error) => this.errors.push(error.stack ?? String(error)));
  }

  /** `prepare` is called before the page loads. */
  static async open(
    browser: Browser,
    url: string,
    prepare?: (page: Page) => Promise<unknown>,
  ): Promise<Visitor> {
    const context = await browser.newContext(phone);
    context.setDefaultTimeout(patience);
    const visitor = new Visitor(await context.newPage(), `${url}?inspect`);
    await prepare?.(visitor.page);
    await visitor.load();
    return visitor;
  }

  async load(): Promise<void> {
    await this.page.goto(this.url);
  }

  /** Waits until a node shows and rests. */
  async see(path: string): Promise<{ x: number; y: number }> {
    const place = await this.page.waitForFunction(
      ([path, memory]) => {
        const node = window.scene?.find(path);
        if (!node?.live) return null;
        const { x, y, width, height } = node.worldBox;
        const box = [x, y, width, height].join();
        const known = window as unknown as Record<string, { box: string; frame: number } | undefined>;
        const { frame } = window.scene!.director;
        if (known[memory]?.box !== box) known[memory] = { box, frame };
        // Busy machines may not have drawn anything in between.
        const rests = frame > known[memory].frame + 2;
        const page = document.querySelector('canvas')!.getBoundingClientRect();
        const scale = page.width / 960;
        return (
          rests && {
            x: page.x + page.width / 2 + (x + width / 2) * scale,
            y: page.y + page.height / 2 - (y + height / 2) * scale,
          }
        );
      },
      [path, `place of ${path}`] as const,
      { polling: 150 },
    );
    return (await place.jsonValue()) as { x: number; y: number };
  }

  async tap(path: string): Promise<void> {
    const { x, y } = await this.see(path);
    await this.page.touchscreen.tap(x, y);
  }

  /** Drags the finger sideways, by so many pixels of the page in turn. */
  async drag(...ways: number[]): Promise<void> {
    const steps = 12;
    const devtools = await this.page.context().newCDPSession(this.page);
    const touch = (
      type: 'touchStart' | 'touchMove' | 'touchEnd',
      ...touchPoints: { x: number; y: number }[]
    ) => devtools.send('Input.dispatchTouchEvent', { type, touchPoints });
    let x = phone.viewport.width / 2;
    await touch('touchStart', { x, y: 700 });
    for (const way of ways) {
      for (let i = 0; i < steps; i++) await touch('touchMove', { x: (x += way / steps), y: 700 });
    }
    await touch('touchEnd');
  }

  /** Writes into an edit box, key by key. */
  async write(path: string, text: string): Promise<void> {
    await this.tap(path);
    await this.page.waitForFunction(
      (path) => window.scene!.find(path)!.getComponent<EditBox>('EditBox')!.editing,
      path,
    );
    await this.page.keyboard.type(text);
  }

  text(path: string): Promise<string> {
    return this.page.evaluate((path) => window.scene!.find(path)!.getComponent<Label>('Label')!.text, path);
  }

  /** Flies until no enemy is left, quicker than a player could. */
  async fly(): Promise<void> {
    await this.see('Canvas/GameUI/top');
    await this.page.evaluate(() => window.scene!.director.chance.seed(1));
    while (!(await this.page.evaluate(flyOn, enemyShot))) await this.page.waitForTimeout(20);
  }

  async leave(): Promise<void> {
    await this.page.context().close();
  }
}
