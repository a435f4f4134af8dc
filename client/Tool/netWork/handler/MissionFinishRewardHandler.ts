import { GameUtil } from 'client/Script/game/util/GameUtil';
import type { IHandler } from '../IHandler';
import { bundle } from '../protobufBundle/bundle';
import { showRewards } from './screens';

/** The achievement chest. */
export class MissionFinishRewardHandler implements IHandler {
  execute(data: Uint8Array, errorMsg?: string | null): void {
    if (errorMsg) return GameUtil.showTips(errorMsg);
    showRewards(bundle.mission.MissionAchieveRewardResp.decode(data).showReward);
  }
}
