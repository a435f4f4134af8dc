import type { IHandler } from '../IHandler';

/** The connection itself answers heartbeats. */
export class HeartBeatCmdHandler implements IHandler {
  execute(): void {}
}
