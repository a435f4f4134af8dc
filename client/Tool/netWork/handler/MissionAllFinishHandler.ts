/*
 * Brings the claimed missions up to date in the record, then shows the rewards of the whole claim
 * in a single call.
 */
import type { IHandler } from '../IHandler';
import { bundle } from '../protobufBundle/bundle';
import { replaceMissions } from './inventory';
import { showRewards } from './screens';

/** Missions have been claimed. */
export class MissionAllFinishHandler implements IHandler {
  execute(data: Uint8Array): void {
    const { missionInfos, showReward } = bundle.mission.MissionFinishRewardOneKeyResp.decode(data);
    replaceMissions(missionInfos);
    showRewards(showReward);
  }
}
