import type { IHandler } from '../IHandler';
import { bundle } from '../protobufBundle/bundle';

/** The server repeats what was reported; nobody needs it. */
export class PlayerClickRecordHandler implements IHandler {
  execute(data: Uint8Array): void {
    bundle.player.PlayerClickRecordReq.decode(data);
  }
}
