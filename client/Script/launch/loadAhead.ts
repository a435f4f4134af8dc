import { firstPkg, resPkg } from 'client/Script/data/GameConfig';
import { GameInfo } from 'client/Script/data/GameInfo';
import PlayerPlaneExcel from 'client/Script/data/PlayerPlaneExcel';
import type { ResPackage } from 'client/Script/data/ResPackage';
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

const load = (pack: ResPackage | null) =>
  new Promise<void>((end) => void ResMgr.ins.preloadResPackage(pack, null, end));

async function loadFirstBattle(): Promise<void> {
  if (GameMgr.lastRPK) return;
  // The loading screen releases it, as it does with what a battle has left.
  GameMgr.lastRPK = DataMgr.ins.getLevelLoadingInfo(1, undefined, beginner());
  await load(GameMgr.lastRPK);
}

/**
 * While the player reads and types, the hall loads, and then the first battle: later battles share most of its assets.
 * Where nobody has played yet, the battle comes first, and the hall while it is flown.
 */
export async function loadAhead(): Promise<void> {
  // A newer version may bring other files.
  if (device.isNative || GameMgr.lastRPK) return;
  if (DataMgr.ins.getTouristAccount() || DataMgr.ins.getOpenIDAccount()) {
    await load(resPkg);
    return loadFirstBattle();
  }
  await load(firstPkg);
  await loadFirstBattle();
  await load(resPkg);
}
