/*
 * Passes the missions that the server reports to `replaceMissions`. A failure is dropped without a
 * word to the player.
 */
import type { IHandler } from '../IHandler';
import { bundle } from '../protobufBundle/bundle';
import { replaceMissions } from './inventory';

/** Missions have moved on. */
export class MissionInfoListHandler implements IHandler {
  execute(data: Uint8Array): void {
    replaceMissions(bundle.mission.MissionInfoUpdateList.decode(data).missionInfoList);
  }

  failed(): void {}
}
