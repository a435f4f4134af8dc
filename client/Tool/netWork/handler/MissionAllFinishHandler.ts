import { RedPathEnum } from 'client/Script/game/manager/RedDotLogic';
import type { IHandler } from '../IHandler';
import { bundle } from '../protobufBundle/bundle';
import { replaceMissions } from './missions';
import { reportFailure } from './reportFailure';
import { recount, redraw, showRewards } from './screens';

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
    recount(RedPathEnum.Root_Task, RedPathEnum.Root_Shop);
  }
}
