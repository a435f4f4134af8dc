import type { IHandler } from '../IHandler';

/** The battle has begun already: nobody waits for this answer. */
export class MainLevelStartHandler implements IHandler {
  execute(): void {}

  failed(text: string): void {
    console.warn(text);
  }
}
