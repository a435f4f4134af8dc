/*
 * Replaces the list of claimed daily chests as a whole with the one from the answer, then shows
 * what the chest gave.
 */
import { change } from 'client/Script/game/manager/record';
import type { IHandler } from '../IHandler';
import { bundle } from '../protobufBundle/bundle';
import { showRewards } from './screens';

/** The daily chests. */
export class MissionFinishHandler implements IHandler {
  execute(data: Uint8Array): void {
    const { gainList, showReward } = bundle.mission.MissionDayActiveRewardResp.decode(data);
    change('missionSetInfo').missionSetInfo.dayActiveGainList = gainList;
    showRewards(showReward);
  }
}
