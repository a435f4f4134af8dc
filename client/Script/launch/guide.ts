/*
 * Runs a guide task chosen by name, unless the guide is already over. An unknown name only leaves
 * a warning, so the caller carries on.
 */
import type { GameLanch } from 'client/Script/GameLanch';
import { GuideTask } from 'client/Script/game/guide/GuideTask';
import { DataMgr } from 'client/Script/game/manager/DataMgr';
import { starGuide } from 'client/GuideEngine/starGuide';

export function startGuide(launch: GameLanch, taskName = GuideTask.firstTask.name): void {
  if (DataMgr.ins.checkGuideOver()) return;
  const task = GuideTask[taskName];
  if (task) launch.getComponent(starGuide)?.runTask(task, task.name);
  else console.warn('not find guideName = ', taskName);
}
