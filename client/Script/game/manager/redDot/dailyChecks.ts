import CommonExcel from 'client/Script/data/CommonExcel';
import MissionExcel from 'client/Script/data/MissionExcel';
import SignExcel from 'client/Script/data/SignExcel';
import { rowsOf } from 'client/Script/data/Table';
import { GameUnlockEnum } from 'client/Script/game/type/Enum';
import { MissionState, missionsOf, MissionType, openedDailyChest } from 'client/Script/game/util/missions';
import { DataMgr } from '../DataMgr';
import { GameMgr } from '../GameMgr';

/** Points from one daily chest to the next, and those of the last. */
const chestStep = 20;
const lastChest = 100;
const totalDaysTrack = 1;

/** Whether a mission of a type can be claimed. */
export const checkRwRedDot = (type: MissionType): boolean =>
  missionsOf(type).some(({ state }) => state === MissionState.complete);

export function CheckTask_dailyBox(): boolean {
  const opened = openedDailyChest();
  const points = DataMgr.ins.getItem(CommonExcel.common.missionDailyActiveItem);
  return points >= opened + chestStep && opened !== lastChest;
}

/** Only the missions of the current chapter count. */
export function CheckTask_storyChapter(): boolean {
  const done = missionsOf(MissionType.chapter).filter(({ state }) => state === MissionState.claimed);
  return missionsOf(MissionType.story).some(
    ({ missionId, state }) =>
      state === MissionState.complete && MissionExcel.mission[missionId]?.mainId === done.length + 1,
  );
}

export function CheckTask_achieveBox(): boolean {
  const [item, needed] = CommonExcel.common.missionAchieveAwards.split('=').map(Number);
  return DataMgr.ins.getItem(item) >= needed;
}

export const hasDailyMission = (): boolean =>
  GameMgr.ins.isUnlock(GameUnlockEnum.TaskDailyUI) &&
  (checkRwRedDot(MissionType.daily) || CheckTask_dailyBox());

export const hasStoryMission = (): boolean =>
  GameMgr.ins.isUnlock(GameUnlockEnum.TaskStoryUI) &&
  (CheckTask_storyChapter() || checkRwRedDot(MissionType.chapter));

export const hasAchievement = (): boolean =>
  GameMgr.ins.isUnlock(GameUnlockEnum.TaskAchieveUI) &&
  (checkRwRedDot(MissionType.achieve) || CheckTask_achieveBox());

export const hasNewMail = (): boolean =>
  (GameMgr.ins.gameInfo.emailInfos ?? []).some(({ receiveTime }) => receiveTime === 0);

/** Today's reward, or that of a number of days. */
export function canSignIn(): boolean {
  const record = GameMgr.ins.gameInfo.systemActivityInfo?.totalDaySignInInfo;
  if (!record) return false;
  const { receiveState, totalDays, receiveDays } = record;
  return (
    receiveState === 0 ||
    rowsOf(SignExcel.signReward).some(
      ([, { typeId, signDay }]) =>
        typeId === totalDaysTrack && signDay <= totalDays && !receiveDays.includes(signDay),
    )
  );
}

/** Whether the player has likes left in a ranking. */
export function checkDailyGiveNum(rankType: number): boolean {
  const given = GameMgr.ins.gameInfo.playerInfo.allGiveRankMap?.findLast(({ key }) => key === rankType);
  return given !== undefined && given.value < CommonExcel.common.rankLikeNum;
}
