import type { Bench } from './Bench';
import { onPage } from './browser';

const patience = 180_000;

/** Milliseconds a frame, as `draw/page.ts` measures them. */
type Result = Record<'nodes' | 'bare', { script: number; whole: number }>;

/** What moving sprites cost as nodes, against the drawing library alone, in a browser without a graphics card. */
export const bench: Bench = () =>
  onPage('tools/bench/draw/', async (page) => {
    await page.waitForFunction('window.result', null, { timeout: patience });
    const { nodes, bare } = (await page.evaluate('window.result')) as Result;
    const whole = nodes.whole / bare.whole;
    return [
      { what: '3,000 moving sprites: nodes to bare objects', value: whole, unit: 'times', limit: 1.25 },
      { what: 'their script alone', value: nodes.script / bare.script, unit: 'times' },
      { what: 'their script as nodes', value: nodes.script, unit: 'ms' },
    ];
  });
