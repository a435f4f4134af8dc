import { PlayerTelemetryHelper } from 'client/Tool/playerTelemetry/PlayerTelemetryHelper';
import { DataMgr } from 'client/Script/game/manager/DataMgr';
import { GameEvent } from 'client/Script/game/manager/GameEvent';
import { ServerMgr } from 'client/Script/game/manager/ServerMgr';
import { UIMgr } from 'client/Script/game/manager/UIMgr';
import { TipsEnum } from 'client/Script/game/type/Enum';
import { deepClone } from '../../define/values';
import { entry } from '../entry';
import type { IHandler } from '../IHandler';
import { bundle } from '../protobufBundle/bundle';
import { WskMgr } from '../WskMgr';

/** "No such account". */
const accountMissing = 6;

export class LoginVerifyHandler implements IHandler {
  execute(data: Uint8Array): void {
    const reply = bundle.engin.LoginResp.decode(data);
    PlayerTelemetryHelper.sendLoginEvent();
    GameEvent.emit(GameEvent.EVENT_LOGIN, reply);
    entry.begin();
    if (reply.touristId) {
      WskMgr.ins.touristID = reply.touristId;
      DataMgr.ins.setTouristAccount(reply.touristId);
    }
    ServerMgr.ins.stop();
    ServerMgr.ins.loginConfig = deepClone(reply);
  }

  failed(text: string, status?: number | null): void {
    console.warn(text);
    GameEvent.emit(GameEvent.EVENT_LOGIN, null, text);
    UIMgr.showTipsUI({ msg: text, type: TipsEnum.OK, isTouchBgClose: true });
    if (status !== accountMissing) return;
    DataMgr.ins.clearGold();
    // Else every login would ask for it again.
    DataMgr.ins.setOpenIDAccount(null);
  }
}
