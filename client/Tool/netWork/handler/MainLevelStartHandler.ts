import type { IHandler } from '../IHandler';

/** The battle has begun already: nobody waits for this answer. */
export class MainLevelStartHandler implements IHandler {
  execute(_data: Uint8Array, errorMsg?: string | null): void {
    if (errorMsg) console.warn(errorMsg);
  }
}
