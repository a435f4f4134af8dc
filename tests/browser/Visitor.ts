import type { Browser, Page } from 'playwright-core';
import type { Label } from 'engine';
import { collisionGroups } from 'client/Script/data/CollisionGroups';
import { flyOn, type Scene } from './pilot';

declare const window: { scene?: Scene };

const width = 540;
const height = 960;
const scale = width / 960;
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
    const context = await browser.newContext({ viewport: { width, height }, hasTouch: true });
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
        const known = window as unknown as Record<string, string>;
        const rests = known[memory] === box;
        known[memory] = box;
        return rests && { x: x + width / 2, y: y + height / 2 };
      },
      [path, `place of ${path}`] as const,
      { polling: 150, timeout: 60_000 },
    );
    const { x, y } = (await place.jsonValue()) as { x: number; y: number };
    return { x: width / 2 + x * scale, y: height / 2 - y * scale };
  }

  async tap(path: string): Promise<void> {
    const { x, y } = await this.see(path);
    await this.page.mouse.click(x, y, { delay: 60 });
  }

  /** With a real finger: browsers press the mouse there afterwards. */
  async touch(path: string): Promise<void> {
    const { x, y } = await this.see(path);
    await this.page.touchscreen.tap(x, y);
  }

  /** Drags the finger sideways, by so many pixels of the page in turn. */
  async drag(...ways: number[]): Promise<void> {
    const { mouse } = this.page;
    let x = width / 2;
    await mouse.move(x, 700);
    await mouse.down();
    for (const way of ways) await mouse.move((x += way), 700, { steps: 12 });
    await mouse.up();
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
