import type { IHandler } from '../IHandler';
import { reportFailure } from './reportFailure';

/** What a developer's command does comes by pushes; only a refusal has something to say. */
export class TestAddHandler implements IHandler {
  execute(_data: Uint8Array, errorMsg?: string | null): void {
    if (errorMsg) reportFailure(errorMsg);
  }
}
