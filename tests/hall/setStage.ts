import { director, ManualClock, node, type Node } from 'engine';
import { GameLanch } from 'client/Script/GameLanch';
import { FingerMgr } from 'client/Script/game/manager/FingerMgr';
import { PoolMgr } from 'client/Script/game/manager/PoolMgr';
import { UIMgr } from 'client/Script/game/manager/UIMgr';

/** A scene with an empty canvas, and as much of the launcher as a test needs. */
export function setStage(launcher: object): Node {
  director.clock = new ManualClock();
  director.root?.destroy();
  PoolMgr.ins.clearAllPools();
  UIMgr.ins.openingUI = {};
  const canvas = node('Canvas', { with: [new FingerMgr()] });
  Object.assign(GameLanch, { ins: { node: node('launcher'), ...launcher } });
  director.run(node('scene', {}, [canvas]));
  return canvas;
}
