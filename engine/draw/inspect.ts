import { input } from '../input/Input';
import type { Point } from '../math/Vec';
import type { Node } from '../scene/Node';
import { director } from '../time/Director';

const finger = 99;
const dragFrames = 10;

function placeOf(target: string | Point): Point {
  if (typeof target !== 'string') return target;
  const node = director.root?.find(target);
  if (!node?.live) throw new Error(`${target} is not on the screen`);
  const { x, y, width, height } = node.worldBox;
  return { x: x + width / 2, y: y + height / 2 };
}

/** What people and tests may do with the running scene. Places are paths of nodes or points of the scene. */
const tools = {
  tap(target: string | Point): void {
    const at = placeOf(target);
    input.feed('start', finger, at);
    input.feed('end', finger, at);
    director.step(1 / 60);
  },

  drag(from: string | Point, to: string | Point): void {
    const [a, b] = [placeOf(from), placeOf(to)];
    input.feed('start', finger, a);
    for (let i = 1; i <= dragFrames; i++) {
      const part = i / dragFrames;
      input.feed('move', finger, { x: a.x + (b.x - a.x) * part, y: a.y + (b.y - a.y) * part });
      director.step(1 / 60);
    }
    input.feed('end', finger, b);
    director.step(1 / 60);
  },

  advance(seconds: number): void {
    director.advance(seconds);
  },
};

export type InspectedScene = Node & typeof tools & Record<string, unknown>;

/** Publishes the root node as `window.scene`, with the tools and whatever the game adds by name. */
export function publishScene(more: Record<string, unknown>): void {
  Object.defineProperty(window, 'scene', {
    configurable: true,
    get: () => director.root && Object.assign(director.root, tools, more),
  });
}
