import { resPkg } from 'client/Script/data/GameConfig';
import { GameInfo } from 'client/Script/data/GameInfo';
import PlayerPlaneExcel from 'client/Script/data/PlayerPlaneExcel';
import { rowsOf } from 'client/Script/data/Table';
import { DataMgr } from 'client/Script/game/manager/DataMgr';
import { GameMgr } from 'client/Script/game/manager/GameMgr';
import { ResMgr } from 'client/Script/game/manager/ResMgr';
import { device } from 'client/Tool/device';

/** Somebody on the first day. */
function beginner(): GameInfo {
  const [planeId] = rowsOf(PlayerPlaneExcel.plane).find(([, { defaultPlane }]) => defaultPlane)!;
  return Object.assign(new GameInfo(), { planeInfos: [{ planeId, isDrive: true }] });
}

/** While the player reads and types, the hall loads, and then the first battle: later battles share most of its assets. */
export function loadAhead(): void {
  // A newer version may bring other files.
  if (device.isNative || GameMgr.lastRPK) return;
  void ResMgr.ins.preloadResPackage(resPkg, null, () => {
    if (GameMgr.lastRPK) return;
    // The loading screen releases it, as it does with what a battle has left.
    GameMgr.lastRPK = DataMgr.ins.getLevelLoadingInfo(1, undefined, beginner());
    void ResMgr.ins.preloadResPackage(GameMgr.lastRPK);
  });
}
