import type { EquipUpUI } from 'client/Script/game/ui/EquipUpUI';
import { GameUtil } from 'client/Script/game/util/GameUtil';
import { liveScreen } from 'client/Script/game/util/liveScreen';
import { i18nMgr } from '../../i18n/i18nMgr';
import type { IHandler } from '../IHandler';
import { bundle } from '../protobufBundle/bundle';
import { addEquip } from './inventory';

/** A try that fails may cost stars: the piece is taken over either way. */
export class EquipUpStarHandler implements IHandler {
  execute(data: Uint8Array): void {
    const { isSuccess, info } = bundle.equip.EquipUpStarResp.decode(data);
    GameUtil.showTips(i18nMgr.t(isSuccess ? 'start_Success' : 'start_Failed'));
    addEquip(info);
    liveScreen<EquipUpUI>('EquipUpUI')?.playStarUpResult(isSuccess, info?.star ?? 0);
  }

  failed(text: string): void {
    liveScreen<EquipUpUI>('EquipUpUI')?.toouchStopAuto();
    GameUtil.showTips(text);
  }
}
