import { change } from 'client/Script/game/manager/record';
import type { Message } from '../protobufBundle/Message';

/** Missions take the place of their older records; others are left out. */
export function replaceMissions(changed: readonly Message<'mission.MissionInfo'>[]): void {
  const set = change('missionSetInfo').missionSetInfo;
  set.missionInfos = set.missionInfos.map(
    (mission) => changed.findLast(({ missionId }) => missionId === mission.missionId) ?? mission,
  );
}
