import { playerRecord } from 'client/Script/game/manager/record';
import type { IHandler } from '../IHandler';
import { bundle } from '../protobufBundle/bundle';
import { replaceMissions } from './inventory';

/** Missions have moved on. */
export class MissionInfoListHandler implements IHandler {
  execute(data: Uint8Array): void {
    const { missionInfoList } = bundle.mission.MissionInfoUpdateList.decode(data);
    if (!playerRecord().missionSetInfo?.missionInfos) return;
    replaceMissions(missionInfoList);
  }

  failed(): void {}
}
