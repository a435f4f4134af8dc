import { type Amount, amountsOf } from 'client/Tool/define/cells';
import type { Message } from 'client/Tool/netWork/protobufBundle/Message';
import AwardExcel from 'client/Script/data/AwardExcel';
import MissionExcel from 'client/Script/data/MissionExcel';
import { playerRecord } from 'client/Script/game/manager/record';

export type Mission = Message<'mission.MissionInfo'>;

/** The `type` of the mission table. */
export enum MissionType {
  daily = 1,
  story = 2,
  achieve = 3,
  /** The chest at the end of a story chapter. */
  chapter = 4,
}

export enum MissionState {
  running = 0,
  /** The reward waits. */
  complete = 1,
  claimed = 2,
}

/** The player's own records of the missions of a type, by id. */
export function missionsOf(type: MissionType): Mission[] {
  const all = playerRecord().missionSetInfo?.missionInfos ?? [];
  return all
    .filter(({ missionId }) => MissionExcel.mission[missionId]?.type === type)
    .sort((a, b) => a.missionId - b.missionId);
}

/** Points of the last daily chest that the player has opened. */
export const openedDailyChest = (): number =>
  Math.max(0, ...(playerRecord().missionSetInfo?.dayActiveGainList ?? []));

/** What an award of a fixed item list holds. */
export const awardItems = (awardId: number | string): Amount[] =>
  amountsOf(AwardExcel.awards[awardId]?.awards);
