import type { IHandler } from '../IHandler';
import { bundle } from '../protobufBundle/bundle';
import { replaceMissions } from './missions';
import { reportFailure } from './reportFailure';
import { redraw, showRewards } from './screens';

/** Missions have been claimed. */
export class MissionAllFinishHandler implements IHandler {
  execute(data: Uint8Array, errorMsg?: string | null): void {
    if (errorMsg) reportFailure(errorMsg);
    else {
      const { missionInfos, showReward } = bundle.mission.MissionFinishRewardOneKeyResp.decode(data);
      showRewards(showReward);
      replaceMissions(missionInfos);
      redraw('TaskUI');
    }
  }
}
