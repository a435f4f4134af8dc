/*
 * Sets the game's clock by the server's time in seconds. A failed request is ignored without a
 * message.
 */
import { GameLanch } from 'client/Script/GameLanch';
import type { IHandler } from '../IHandler';
import { bundle } from '../protobufBundle/bundle';

export class SystemTimeHandler implements IHandler {
  execute(data: Uint8Array): void {
    GameLanch.ins.setServerTime(bundle.engin.SyncSystemTimeResp.decode(data).systemTimeSeconds);
  }

  failed(): void {}
}
