import { GameMgr } from 'client/Script/game/manager/GameMgr';
import type { Message } from '../protobufBundle/Message';

/** Missions take the place of their older records; others are left out. */
export function replaceMissions(changed: readonly Message<'mission.MissionInfo'>[]): void {
  const set = GameMgr.ins.gameInfo.missionSetInfo;
  set.missionInfos = set.missionInfos.map(
    (mission) => changed.findLast(({ missionId }) => missionId === mission.missionId) ?? mission,
  );
}
