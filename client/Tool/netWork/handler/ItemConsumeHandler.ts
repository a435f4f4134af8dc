import { GameEvent } from 'client/Script/game/manager/GameEvent';
import { GameEventEnum } from 'client/Script/game/type/Enum';
import { showTips } from 'client/Script/game/util/toasts';
import { ItemUse } from '../codes';
import type { IHandler } from '../IHandler';
import { bundle } from '../protobufBundle/bundle';

/** Says whether an item took effect. The only one that is used so far brings the player's plane back. */
export class ItemConsumeHandler implements IHandler {
  execute(data: Uint8Array): void {
    const { type, result } = bundle.item.ItemConsumeResp.decode(data);
    if (type === ItemUse.revive) GameEvent.emit(GameEventEnum.revive, result);
  }

  failed(text: string): void {
    showTips(text);
    GameEvent.emit(GameEventEnum.revive, false);
  }
}
