import { firstPkg, homePkg, resPkg, skillPkg } from 'client/Script/data/GameConfig';
import { GameInfo } from 'client/Script/data/GameInfo';
import PlayerPlaneExcel from 'client/Script/data/PlayerPlaneExcel';
import type { ResPackage } from 'client/Script/data/ResPackage';
import { rowsOf } from 'client/Script/data/Table';
import { DataMgr } from 'client/Script/game/manager/DataMgr';
import { ownPart, sharedPackage } from 'client/Script/game/manager/data/LevelPackage';
import { GameMgr } from 'client/Script/game/manager/GameMgr';
import { ResMgr } from 'client/Script/game/manager/ResMgr';
import { device } from 'client/Tool/device';

/** What is known of a player who has never flown. */
function beginner(): GameInfo {
  const [planeId] = rowsOf(PlayerPlaneExcel.plane).find(([, { defaultPlane }]) => defaultPlane)!;
  return Object.assign(new GameInfo(), { planeInfos: [{ planeId, isDrive: true }] });
}

const load = (pack: ResPackage, seen?: ResPackage) =>
  new Promise<void>((end) => void ResMgr.ins.preloadResPackage(pack, null, end, seen));

/** The loading screen releases it, as it does with what a battle has left. */
function firstBattle(): ResPackage {
  return (GameMgr.lastRPK = DataMgr.ins.getLevelLoadingInfo(1, undefined, beginner())!);
}

/** The player logs in with an account, or flies the first battle already: what is needed next is the hall. */
let isHallNext = false;

/**
 * While the player reads and types, the hall loads, and then the first battle: later battles share most of its assets.
 * Where nobody has played yet, only what that battle shows does.
 */
export async function loadAhead(): Promise<void> {
  // A newer version may bring other files.
  if (device.isNative || GameMgr.lastRPK) return;
  if (DataMgr.ins.getTouristAccount() || DataMgr.ins.getOpenIDAccount()) {
    await loadHall();
    if (!GameMgr.lastRPK) await load(firstBattle());
  } else {
    await load(firstPkg);
    if (GameMgr.lastRPK || isHallNext) return;
    const pack = firstBattle();
    await load(pack, ownPart(pack));
  }
}

/** Brings the hall, its first page first, and then what later battles have. */
export async function loadHall(): Promise<void> {
  isHallNext = true;
  for (const pack of [homePkg, resPkg, sharedPackage()]) await load(pack);
}

/** While the first battle is flown. */
export async function loadRest(): Promise<void> {
  await load(skillPkg);
  await loadHall();
}
