import type { EquipUpUI } from 'client/Script/game/ui/EquipUpUI';
import { GameUtil } from 'client/Script/game/util/GameUtil';
import { liveScreen } from 'client/Script/game/util/liveScreen';
import { i18nMgr } from '../../i18n/i18nMgr';
import type { IHandler } from '../IHandler';
import { bundle } from '../protobufBundle/bundle';
import { addEquip } from './inventory';

/** A try that fails may cost stars: the piece is taken over either way. */
export class EquipUpStarHandler implements IHandler {
  execute(data: Uint8Array, errorMsg?: string | null): void {
    const workshop = liveScreen<EquipUpUI>('EquipUpUI');
    if (errorMsg) {
      if (workshop) workshop.isRequesting = false;
      return GameUtil.showTips(errorMsg);
    }
    const { isSuccess, info } = bundle.equip.EquipUpStarResp.decode(data);
    GameUtil.showTips(i18nMgr.t(isSuccess ? 'start_Success' : 'start_Failed'));
    addEquip(info);
    workshop?.playStarUpResult(isSuccess, info?.star ?? 0);
  }
}
