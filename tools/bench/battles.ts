import { setFlagsFromString } from 'node:v8';
import { runInNewContext } from 'node:vm';
import { director, type Node } from 'engine';
import { dodger } from '../../tests/battle/dodger';
import { Fight } from '../../tests/battle/Fight';
import { loadContent } from '../../tests/battle/loadContent';
import type { Bench } from './Bench';

const battles = 50;
/** Pools and caches are full after these. */
const warmUp = 10;

const count = (node: Node): number => node.children.reduce((sum, child) => sum + count(child), 1);

setFlagsFromString('--expose-gc');
const cleanUp = runInNewContext('gc') as () => void;

/** Megabytes in use, without what only waits to be done or cleared away. */
async function memory(): Promise<number> {
  await new Promise(setImmediate);
  cleanUp();
  return process.memoryUsage().heapUsed / 1e6;
}

/** The most nodes that a battle has had at once, looked at each second. */
function fight(level: number): number {
  const battle = new Fight({ level, pilot: dodger });
  let most = 0;
  while (battle.result === null) {
    battle.play(1);
    most = Math.max(most, count(director.root!));
  }
  battle.leave();
  return most;
}

/** Many battles one after the other leave nothing behind. */
export const bench: Bench = async () => {
  await loadContent();
  const nodes: number[] = [];
  const used: number[] = [];
  const start = performance.now();
  for (let i = 0; i < battles; i++) {
    nodes.push(fight((i % 2) + 1));
    used.push(await memory());
  }
  const seconds = (performance.now() - start) / 1000;
  const [early, late] = [Math.min(...used.slice(warmUp, warmUp + 10)), Math.min(...used.slice(-10))];
  return [
    { what: 'levels 1 and 2 in turn, one battle', value: seconds / battles, unit: 's', limit: 2 },
    {
      what: 'nodes in the last battle to those in an early one',
      value: nodes.at(-1)! / nodes[1],
      unit: 'times',
      limit: 1.01,
    },
    { what: 'memory after 50 battles to that after 20', value: late / early, unit: 'times', limit: 1.03 },
    {
      what: 'timers and motions left over',
      value: director.timers.count + [...director.playing()].length,
      unit: '',
      limit: 0,
    },
  ];
};
