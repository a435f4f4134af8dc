/*
 * Moves missions from running to complete to claimed. Records are made only when needed: a mission
 * without one counts as running with progress 0. Deeds and levels both go through advance, and
 * claiming a mission can advance others in turn.
 */
import MissionExcel, { CountFrom, Deed, MissionState, MissionType } from 'client/Script/data/MissionExcel';
import { rowsOf } from 'client/Script/data/Table';
import type { Message } from 'client/Tool/netWork/protobufBundle/Message';
import type { PlayerState } from '../players/PlayerState';

export { Deed, MissionState, MissionType };
export type MissionInfo = Message<'mission.MissionInfo'>;

const recordOf = (state: PlayerState, id: number) =>
  (state.missions[id] ??= { state: MissionState.running, progress: 0 });

export const missionState = (state: PlayerState, id: number): MissionState =>
  state.missions[id]?.state ?? MissionState.running;

/** The story chapter that the player is in: the first one whose chest isn't claimed. */
export function currentChapter(state: PlayerState): number {
  const chests = rowsOf(MissionExcel.mission).filter(([, { type }]) => type === MissionType.chapter);
  // With two chests claimed the player is in chapter 3. This counts chests instead of looking for
  // a gap, so it relies on their being claimed in order.
  return 1 + chests.filter(([id]) => missionState(state, id) === MissionState.claimed).length;
}

function advance(
  state: PlayerState,
  deed: Deed,
  progressFrom: (before: number) => number,
  chapter = 0,
): void {
  for (const [id, { type, missionTypeId, countType, mainId = 0, condition = 0, num }] of rowsOf(
    MissionExcel.mission,
  )) {
    if (missionTypeId !== deed || missionState(state, id) !== MissionState.running) continue;
    // Such a mission ignores deeds until its chapter is reached; all others gather progress
    // beforehand.
    const isClosed =
      type === MissionType.story && countType === CountFrom.opening && mainId > currentChapter(state);
    // Chapter 0 sets no limit; any other admits only missions whose condition is that chapter.
    if (isClosed || (chapter && condition !== chapter)) continue;
    const mission = recordOf(state, id);
    // The cap makes the comparison below reliable: 8 and 5 more of 10 gives 10, not 13.
    mission.progress = Math.min(num, progressFrom(mission.progress));
    if (mission.progress === num) mission.state = MissionState.complete;
  }
}

/** The player has done something that missions count. */
export const countDeed = (state: PlayerState, deed: Deed, times = 1): void =>
  advance(state, deed, (before) => before + times);

/**
 * Sets progress to the level instead of adding, so calling it twice changes nothing.
 */
export const reachLevel = (state: PlayerState): void => advance(state, Deed.level, () => state.level);

/**
 * Sets the state whatever it was before, so the caller has to make sure that the mission is
 * complete.
 */
export function claimMission(state: PlayerState, id: number): void {
  const { mainId } = MissionExcel.mission[id]!;
  recordOf(state, id).state = MissionState.claimed;
  if (mainId) advance(state, Deed.storyMission, (before) => before + 1, mainId);
}

/** Daily missions start anew. */
export function resetDailyMissions(state: PlayerState): void {
  for (const [id, { type }] of rowsOf(MissionExcel.mission))
    if (type === MissionType.daily) delete state.missions[id];
}

export const missionInfos = (state: PlayerState): MissionInfo[] =>
  rowsOf(MissionExcel.mission).map(([missionId]) => ({
    missionId,
    state: missionState(state, missionId),
    progress: String(state.missions[missionId]?.progress ?? 0),
  }));

/** The missions that stand differently than before. */
export function changedMissions(before: PlayerState, after: PlayerState): MissionInfo[] {
  // Both lists follow the same table, so equal positions mean the same mission.
  const old = missionInfos(before);
  return missionInfos(after).filter(
    ({ state, progress }, i) => state !== old[i]!.state || progress !== old[i]!.progress,
  );
}
