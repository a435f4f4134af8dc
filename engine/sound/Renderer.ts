/*
 * Hands recipes to one worker, started at the first call, and matches its replies to the waiting
 * promises by id.
 */
import type { Recipe } from './synth/Recipe';

/** Renders recipes in a thread of its own, in the order in which they are asked for. */
export class Renderer {
  private worker: Worker | null = null;
  private readonly waiting = new Map<number, (channels: Float32Array<ArrayBuffer>[]) => void>();
  private lastId = 0;

  render(recipe: Recipe, rate: number): Promise<Float32Array<ArrayBuffer>[]> {
    this.worker ??= this.hire();
    const id = ++this.lastId;
    this.worker.postMessage({ id, recipe, rate });
    // The callback is stored at once, in the same turn as the post, so it is in place before the
    // event of a reply can run.
    return new Promise((done) => this.waiting.set(id, done));
  }

  private hire(): Worker {
    const worker = new Worker(new URL('./synth/worker.ts', import.meta.url), { type: 'module' });
    worker.addEventListener('message', ({ data }) => {
      this.waiting.get(data.id)?.(data.channels);
      this.waiting.delete(data.id);
    });
    worker.addEventListener('error', (event) => console.error(`Sounds can't be made: ${event.message}`));
    return worker;
  }
}
