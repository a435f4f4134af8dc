/*
 * Tells from the player's record whether tasks, mail, sign-in or a ranking have something waiting.
 * For the three kinds of task, a function first asks whether the feature is unlocked, then hands
 * the result of the mission check as `current` to the chest check, so that either is enough.
 * Nothing here is remembered between calls: each one reads the record anew.
 */
import CommonExcel from 'client/Script/data/CommonExcel';
import MissionExcel from 'client/Script/data/MissionExcel';
import SignExcel, { Track } from 'client/Script/data/SignExcel';
import { rowsOf } from 'client/Script/data/Table';
import { achievementChest } from 'client/Script/formulas/achievementChest';
import { playerRecord } from 'client/Script/game/manager/record';
import { GameUnlockEnum } from 'client/Script/game/type/Enum';
import {
  dailyChests,
  MissionState,
  missionsOf,
  MissionType,
  openedDailyChest,
} from 'client/Script/game/util/missions';
import { DataMgr } from '../DataMgr';
import { isUnlock } from '../game/unlocks';

// The checks that take `current` return it where they have nothing to add.

/** Whether a mission of a type can be claimed. */
export function checkRwRedDot(type: MissionType): boolean {
  return missionsOf(type).some(({ state }) => state === MissionState.complete);
}

/**
 * A chest's id is also the number of points it takes. With none opened, 20 points reach chest 20
 * and 19 do not. Chests below the highest opened one no longer count.
 */
export function CheckTask_dailyBox(current: boolean): boolean {
  const opened = openedDailyChest();
  const points = DataMgr.ins.getItem(CommonExcel.common.missionDailyActiveItem);
  return dailyChests().some(({ id }) => id > opened && id <= points) || current;
}

/** Only the missions of the current chapter count. */
export function CheckTask_storyChapter(): boolean {
  // The number of claimed chapters plus one is the current chapter, which holds only while
  // chapters are claimed in order.
  const done = missionsOf(MissionType.chapter).filter(({ state }) => state === MissionState.claimed);
  // A mission without a table row yields undefined here and so never matches.
  return missionsOf(MissionType.story).some(
    ({ missionId, state }) =>
      state === MissionState.complete && MissionExcel.mission[missionId]?.mainId === done.length + 1,
  );
}

/** The chests of all chapters count. */
export function CheckTask_storyBox(current: boolean): boolean {
  return current || checkRwRedDot(MissionType.chapter);
}

export function CheckTask_achieveBox(current: boolean): boolean {
  const { item, points } = achievementChest();
  return DataMgr.ins.getItem(item) >= points || current;
}

export function hasDailyMission(): boolean {
  return isUnlock(GameUnlockEnum.TaskDailyUI) && CheckTask_dailyBox(checkRwRedDot(MissionType.daily));
}

export function hasStoryMission(): boolean {
  return isUnlock(GameUnlockEnum.TaskStoryUI) && CheckTask_storyBox(CheckTask_storyChapter());
}

export function hasAchievement(): boolean {
  return isUnlock(GameUnlockEnum.TaskAchieveUI) && CheckTask_achieveBox(checkRwRedDot(MissionType.achieve));
}

/**
 * Only a receive time of 0 counts. The end time is not looked at, so an expired mail that was
 * never opened still shows.
 */
export function hasNewMail(): boolean {
  return (playerRecord().emailInfos ?? []).some(({ receiveTime }) => receiveTime === 0);
}

/** Today's reward, or that of a number of days. */
export function canSignIn(): boolean {
  const record = playerRecord().systemActivityInfo?.totalDaySignInInfo;
  if (!record) return false;
  const { receiveState, totalDays, receiveDays } = record;
  // With 7 days in total and day 2 received, a row for day 7 passes and one for day 8 does not.
  return (
    receiveState === 0 ||
    rowsOf(SignExcel.signReward).some(
      ([, { typeId, signDay }]) =>
        typeId === Track.total && signDay <= totalDays && !receiveDays.includes(signDay),
    )
  );
}

/** Likes that the player has left today in a ranking. */
export function likesLeft(rankType: number): number {
  // The last entry wins if a ranking is listed twice. A ranking without an entry has 0 left, not
  // the full number.
  const given = playerRecord().playerInfo.allGiveRankMap?.findLast(({ key }) => key === rankType);
  return given ? CommonExcel.common.rankLikeNum - given.value : 0;
}

/**
 * The difference turns negative if more was given than the limit, which also means none left.
 */
export const checkDailyGiveNum = (rankType: number): boolean => likesLeft(rankType) > 0;
