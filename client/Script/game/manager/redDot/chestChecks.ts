import CommonExcel from 'client/Script/data/CommonExcel';
import { playerRecord } from 'client/Script/game/manager/record';
import { GameLanch } from 'client/Script/GameLanch';
import { idlePrices } from 'client/Script/game/util/idleRewards';

/** The next quick claim costs nothing, or a video. */
export function checkTreasureBoxFree(current: boolean): boolean {
  const { receiveNum = 0 } = playerRecord().mainLevelInfo ?? {};
  return ['free', 'ad'].includes(idlePrices()[receiveNum] ?? '') || current;
}

/** The chest has been filling for as long as it can. */
export function isChestFull(): boolean {
  const { receiveTime = 0 } = playerRecord().mainLevelInfo ?? {};
  return GameLanch.ins.getServerTime() - receiveTime >= CommonExcel.common.mainLevelIdleRewardMaxTime;
}
