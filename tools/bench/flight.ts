import type { Page } from 'playwright-core';
import type { Bench } from './Bench';
import { onPage } from './browser';

const patience = 180_000;
/** How many times slower than this machine a player's device is taken to be. */
const slowdown = 4;
/** After loading, browsers tidy up their memory for so many seconds, however little a page leaves behind. */
const warmUp = 20;
const seconds = 15;

/** Makes the page note how long the script of each frame takes, in milliseconds. */
const watchFrames = `{
  const { director } = scene;
  const step = director.step;
  window.frames = [];
  director.step = (time) => {
    const start = performance.now();
    step.call(director, time);
    frames.push(performance.now() - start);
  };
}`;

/** Flies in circles, scrolls the list, opens the texts and closes them again. */
async function play(page: Page, seconds: number): Promise<void> {
  const { width, height } = page.viewportSize()!;
  const end = Date.now() + seconds * 1000;
  const drag = async (x: number, y: number, steps: number, at: (part: number) => [number, number]) => {
    await page.mouse.move(x, y);
    await page.mouse.down();
    for (let i = 1; i <= steps; i++) await page.mouse.move(...at(i / steps));
    await page.mouse.up();
  };
  while (Date.now() < end) {
    const turn = (part: number): [number, number] => [
      width * (0.5 + 0.4 * Math.sin(part * 2 * Math.PI)),
      height * (0.6 + 0.15 * Math.cos(part * 2 * Math.PI)),
    ];
    await drag(...turn(0), 120, turn);
    await drag(width * 0.5, height * 0.92, 15, (part) => [width * (0.5 - 0.4 * part), height * 0.92]);
    await page.evaluate(`scene.tap('flight/controls/texts')`);
    await page.waitForTimeout(500);
    await page.evaluate(`scene.tap('flight/Scripts/all/btn_ok')`);
    await page.waitForFunction(`!scene.find('flight/Scripts').active`);
  }
}

interface TraceEvent {
  name: string;
  /** Microseconds that the thread was busy. */
  tdur?: number;
}

const median = (values: number[]) => values.sort((a, b) => a - b)[values.length >> 1];

/** The gallery's scene with everything in it, on a slow device. Drawing by software is left out of account. */
export const bench: Bench = () =>
  onPage('tools/gallery/#Flight', async (page) => {
    await page.waitForFunction(`window.scene?.find('flight')`, null, { timeout: patience });
    await page.waitForTimeout(3000);
    const devtools = await page.context().newCDPSession(page);
    await devtools.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
    await devtools.send('HeapProfiler.collectGarbage');
    await play(page, warmUp);
    await page.evaluate(watchFrames);
    const browser = page.context().browser()!;
    await browser.startTracing(page, { categories: ['devtools.timeline', 'v8'] });
    await play(page, seconds);
    const trace = JSON.parse(String(await browser.stopTracing())) as { traceEvents: TraceEvent[] };
    const pauses = trace.traceEvents.filter(({ name }) => name === 'MinorGC' || name === 'MajorGC');
    const frames = (await page.evaluate('frames')) as number[];
    const longest = Math.max(0, ...pauses.map(({ tdur = 0 }) => tdur / 1000));
    const what = `a flight in a browser ${slowdown} times slower`;
    return [
      { what: `${what}: script a frame`, value: median(frames), unit: 'ms', limit: 8 },
      { what: 'longest garbage pause', value: longest, unit: 'ms', limit: 16 },
      { what: 'garbage pauses a second', value: pauses.length / seconds, unit: '' },
      { what: 'frames a second', value: frames.length / seconds, unit: '' },
    ];
  });
