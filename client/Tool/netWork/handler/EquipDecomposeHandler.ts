import { GameMgr } from 'client/Script/game/manager/GameMgr';
import { GameUtil } from 'client/Script/game/util/GameUtil';
import { liveScreen } from 'client/Script/game/util/liveScreen';
import type { IHandler } from '../IHandler';
import { bundle } from '../protobufBundle/bundle';
import { sumRewards } from './inventory';
import { redraw, showRewards } from './screens';

/** Pieces have been taken apart. */
export class EquipDecomposeHandler implements IHandler {
  execute(data: Uint8Array, errorMsg?: string | null): void {
    if (errorMsg) return GameUtil.showTips(errorMsg);
    const { specialIds, showReward } = bundle.equip.EquipDecomposeResp.decode(data);
    this.removeEquip(specialIds);
    liveScreen('DecomposeEquipUI')?.reSetUI();
    redraw('EquipUI');
    showRewards(sumRewards(showReward));
  }

  removeEquip(specialIds: readonly number[]): void {
    const equips = GameMgr.ins.gameInfo.playerEquipInfos;
    equips.equipInfo = equips.equipInfo.filter(({ specialId }) => !specialIds.includes(specialId));
  }
}
