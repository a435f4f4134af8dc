import type { IHandler } from '../IHandler';

/** What a developer's command does comes by pushes; only a refusal has something to say. */
export class TestAddHandler implements IHandler {
  execute(): void {}
}
