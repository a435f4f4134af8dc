import type { IHandler } from '../IHandler';
import { bundle } from '../protobufBundle/bundle';
import { reportFailure } from './reportFailure';

/** The server repeats what was reported; nobody needs it. */
export class PlayerClickRecordHandler implements IHandler {
  execute(data: Uint8Array, errorMsg?: string | null): void {
    if (errorMsg) return reportFailure(errorMsg);
    bundle.player.PlayerClickRecordReq.decode(data);
  }
}
