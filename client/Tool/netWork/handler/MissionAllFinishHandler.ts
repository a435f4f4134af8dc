import { GameUtil } from 'client/Script/game/util/GameUtil';
import type { IHandler } from '../IHandler';
import { bundle } from '../protobufBundle/bundle';
import { replaceMissions } from './missions';
import { showRewards } from './screens';

/** Missions have been claimed. */
export class MissionAllFinishHandler implements IHandler {
  execute(data: Uint8Array, errorMsg?: string | null): void {
    if (errorMsg) GameUtil.showTips(errorMsg);
    else {
      const { missionInfos, showReward } = bundle.mission.MissionFinishRewardOneKeyResp.decode(data);
      replaceMissions(missionInfos);
      showRewards(showReward);
    }
  }
}
