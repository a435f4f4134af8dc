import { PlayerTelemetryHelper } from 'client/Tool/playerTelemetry/PlayerTelemetryHelper';
import { GameLanch } from 'client/Script/GameLanch';
import { DataMgr } from 'client/Script/game/manager/DataMgr';
import { GameEvent } from 'client/Script/game/manager/GameEvent';
import { GameMgr } from 'client/Script/game/manager/GameMgr';
import { ServerMgr } from 'client/Script/game/manager/ServerMgr';
import { UIMgr } from 'client/Script/game/manager/UIMgr';
import { GameModeEnum, TipsEnum } from 'client/Script/game/type/Enum';
import { isInBattle } from 'client/Script/launch/isInBattle';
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
    if (status === accountMissing) {
      DataMgr.ins.clearGold();
      // Else every login would ask for it again. Another tab may have an account of its own by now.
      if (DataMgr.ins.getOpenIDAccount() === WskMgr.ins.useID) DataMgr.ins.setOpenIDAccount(null);
    }
    GameEvent.emit(GameEvent.EVENT_LOGIN, null, text);
    // A battle needs no connection: the player hears of it afterwards, if the next login is refused as well.
    if (isInBattle()) return WskMgr.ins.lose();
    // Else it would come back once it is lost, and log in by itself below whatever the player is doing.
    WskMgr.ins.closeWebSocketConnection();
    // Once a login screen has let the player in, nothing else leads to another try.
    const startAnew = () => GameMgr.ins.gameMode === GameModeEnum.ONLINE && GameLanch.ins.restartGame();
    UIMgr.showTipsUI({ msg: text, type: TipsEnum.OK, isTouchBgClose: true }, null, startAnew);
  }
}
