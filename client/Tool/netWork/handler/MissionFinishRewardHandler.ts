/*
 * Only shows the reward: unlike the daily chests, this answer carries nothing into the record
 * here.
 */
import type { IHandler } from '../IHandler';
import { bundle } from '../protobufBundle/bundle';
import { showRewards } from './screens';

/** The achievement chest. */
export class MissionFinishRewardHandler implements IHandler {
  execute(data: Uint8Array): void {
    showRewards(bundle.mission.MissionAchieveRewardResp.decode(data).showReward);
  }
}
