import { DataMgr } from 'client/Script/game/manager/DataMgr';
import { change } from 'client/Script/game/manager/record';
import { GamesUINameEnum } from 'client/Script/game/type/Enum';
import { GameUtil } from 'client/Script/game/util/GameUtil';
import { isInBattle } from 'client/Script/launch/isInBattle';
import { passRequest } from 'client/Script/launch/passRequest';
import type { IHandler } from '../IHandler';
import { bundle } from '../protobufBundle/bundle';
import { showRewards } from './screens';

/** A level is won, and the server knows: what it gives for that is shown over the hall. */
export class MainLevelPassHandler implements IHandler {
  execute(data: Uint8Array, errorMsg?: string | null, errorCode?: number | null): void {
    const isKnown = passRequest.answered(errorCode);
    if (errorMsg) {
      if (!isKnown) GameUtil.showTips(errorMsg);
      return;
    }
    const { passSuccess, mainLevelInfo, showReward } = bundle.mainLevel.MainLevelPassResp.decode(data);
    if (!passSuccess) return;
    change('mainLevelInfo').mainLevelInfo = mainLevelInfo;
    DataMgr.ins.initGameInformation();
    // It may come late, after a lost connection: nothing stops the finger that flies.
    if (isInBattle()) GameUtil.showReward(showReward);
    else showRewards(showReward, GamesUINameEnum.UI_VICTORY);
  }
}
