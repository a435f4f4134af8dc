import { type Amount, amountsOf } from 'client/Tool/define/cells';
import type { Message } from 'client/Tool/netWork/protobufBundle/Message';
import AwardExcel from 'client/Script/data/AwardExcel';
import CommonExcel from 'client/Script/data/CommonExcel';
import MissionExcel, { MissionState, MissionType } from 'client/Script/data/MissionExcel';
import { playerRecord } from 'client/Script/game/manager/record';

export { MissionState, MissionType };
export type Mission = Message<'mission.MissionInfo'>;

/** The player's own records of the missions of a type, by id. */
export function missionsOf(type: MissionType): Mission[] {
  const all = playerRecord().missionSetInfo?.missionInfos ?? [];
  return all
    .filter(({ missionId }) => MissionExcel.mission[missionId]?.type === type)
    .sort((a, b) => a.missionId - b.missionId);
}

/** Points that open each daily chest, and its award. */
export const dailyChests = (): Amount[] => amountsOf(CommonExcel.common.missionDailyActiveAwards);

/** Points of the last daily chest that the player has opened. */
export const openedDailyChest = (): number =>
  Math.max(0, ...(playerRecord().missionSetInfo?.dayActiveGainList ?? []));

/** What an award of a fixed item list holds. */
export const awardItems = (awardId: number | string): Amount[] =>
  amountsOf(AwardExcel.awards[awardId]?.awards);
