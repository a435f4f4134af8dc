import { GameUtil } from 'client/Script/game/util/GameUtil';
import type { IHandler } from '../IHandler';
import { bundle } from '../protobufBundle/bundle';

/** The server repeats what was reported; nobody needs it. */
export class PlayerClickRecordHandler implements IHandler {
  execute(data: Uint8Array, errorMsg?: string | null): void {
    if (errorMsg) return GameUtil.showTips(errorMsg);
    bundle.player.PlayerClickRecordReq.decode(data);
  }
}
