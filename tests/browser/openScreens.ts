// Runs in the page, inside the running game.
import { bundles, Chance, director, input, node, type Node } from 'engine';
import { GameLanch } from 'client/Script/GameLanch';
import { PoolMgr } from 'client/Script/game/manager/PoolMgr';
import { UIMgr } from 'client/Script/game/manager/UIMgr';
import { TemplateUI } from 'client/Script/game/ui/TemplateUI';
import { bundle as early } from 'content/resources';
import { bundle as later } from 'content/YuZhiTi';
import { openData } from './openData';

interface Screen {
  name: string;
  open: (name: string) => TemplateUI | null;
  /** The most nodes that it has had. */
  size: number;
}

/** The developers' panel: a stray tap there changes how the whole game runs. */
const leftOut = 'UI/TestUI';

const warmUp = 60;
const frame = () => director.step(1 / 60);
const countNodes = (root: Node): number => root.children.reduce((sum, child) => sum + countNodes(child), 1);

/** Every screen of the game but the battle's own, which needs a battle. */
async function findScreens(): Promise<Screen[]> {
  const found: Screen[] = [];
  for (const [name, source, open] of [
    ['resources', early, (screen: string) => UIMgr.createResourceUI(screen)],
    ['YuZhiTi', later, (screen: string) => UIMgr.createUI(screen, null, null, openData[screen])],
  ] as const) {
    const bundle = await bundles.load(name);
    for (const path of source.list!('UI', 'prefab')) {
      if (path === leftOut) continue;
      const prefab = await bundle.load(path, 'prefab');
      const sample = prefab.create();
      if (sample.getComponent(prefab.name) instanceof TemplateUI) {
        found.push({ name: prefab.name, open, size: 0 });
      }
      sample.destroy();
    }
  }
  return found;
}

/** Drawn by software, frames take most of the time: one in fifty is enough. */
function drawSeldom(): void {
  const output = director.output!;
  const draw = output.draw.bind(output);
  output.draw = (dt) => {
    if (director.frame % 50 === 0) draw(dt);
  };
}

/** What a leak would add to. */
function measure() {
  (globalThis as { gc?: () => void }).gc?.();
  const { memory } = performance as unknown as { memory: { usedJSHeapSize: number } };
  return {
    nodes: countNodes(director.root!),
    pooled: [...PoolMgr.ins._dictPool.values()].reduce((sum, pool) => sum + pool.size, 0),
    timers: director.timers.count,
    megabytes: Math.round(memory.usedJSHeapSize / 2 ** 20),
  };
}

function tapSomewhere(chance: Chance): void {
  const at = { x: (chance.next() - 0.5) * 900, y: (chance.next() - 0.5) * 1600 };
  input.feed('start', 1, at);
  input.feed('end', 1, at);
}

/** Opens and closes each screen so many times, in random order, and taps about while it closes. */
export async function openScreens(times: number) {
  const screens = await findScreens();
  const canvas = node('Canvas');
  director.run(node('scene', {}, [canvas]));
  drawSeldom();
  // A tap on a button of the settings logs out. The launcher is not in this scene.
  GameLanch.ins.restartGame = () => {};
  const chance = new Chance(5);
  const problems = new Set<string>();

  function visit(entry: Screen, isWarm: boolean): void {
    const { name, open } = entry;
    const screen = open(name);
    if (!screen) throw new Error("doesn't open");
    for (let i = chance.next() * 3; i > 0; i--) frame();
    if (open(name) !== screen) throw new Error('opens twice');
    const size = countNodes(screen.node);
    if (isWarm && size > entry.size) throw new Error(`has grown from ${entry.size} nodes to ${size}`);
    entry.size = Math.max(entry.size, size);
    screen.closeUI();
    for (let i = 0; screen.node.parent; i++) {
      if (i > 100) throw new Error("doesn't close");
      tapSomewhere(chance);
      frame();
    }
  }

  /** What the taps have opened, and what waits for that to close. */
  function clear(): void {
    for (let i = 0; canvas.children.length && i < 200; i++) {
      for (const child of [...canvas.children]) {
        const screen = child.getComponent<TemplateUI>(child.name);
        if (screen?.closeUI) screen.closeUI();
        else child.destroy();
      }
      frame();
    }
  }

  function play(rounds: number, isWarm: boolean): void {
    for (let i = 0; i < rounds; i++) {
      for (const screen of [...screens].sort(() => chance.next() - 0.5)) {
        try {
          visit(screen, isWarm);
        } catch (error) {
          problems.add(`${screen.name}: ${(error as Error).message}`);
        }
        clear();
      }
    }
    director.advance(1);
    clear();
  }

  play(warmUp, false);
  const before = measure();
  play(times - warmUp, true);
  return { screens: screens.length, problems: [...problems], before, after: measure() };
}
