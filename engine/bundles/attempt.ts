import { director } from '../time/Director';

/** Milliseconds before the second and the third try. */
const waits = [300, 1500];

/** Does what may fail for a moment, such as a download: up to three times. */
export async function attempt<T>(work: () => Promise<T>): Promise<T> {
  for (const wait of waits) {
    try {
      return await work();
    } catch {
      await new Promise<void>((go) => director.clock.after(wait, go));
    }
  }
  return work();
}
