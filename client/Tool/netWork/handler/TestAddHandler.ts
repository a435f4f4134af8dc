import type { IHandler } from '../IHandler';

/** Not registered: developer commands show their effect by pushes. */
export class TestAddHandler implements IHandler {
  execute(_data: Uint8Array, errorMsg?: string | null): void {
    if (errorMsg) console.warn(errorMsg);
  }
}
