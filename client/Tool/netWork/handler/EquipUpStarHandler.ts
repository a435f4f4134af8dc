import { i18nMgr } from 'client/Tool/i18n/i18nMgr';
import { liveScreen } from 'client/Script/game/util/liveScreen';
import { showTips } from 'client/Script/game/util/toasts';
import type { IHandler } from '../IHandler';
import { bundle } from '../protobufBundle/bundle';
import { addEquip } from './inventory';

/** The figures that change stay in view. */
const aboveWorkbench = 740;

/** A try that fails may cost stars: the piece is taken over either way. */
export class EquipUpStarHandler implements IHandler {
  execute(data: Uint8Array): void {
    const { isSuccess, info } = bundle.equip.EquipUpStarResp.decode(data);
    showTips(i18nMgr.t(isSuccess ? 'start_Success' : 'start_Failed'), null, aboveWorkbench);
    addEquip(info);
    liveScreen('EquipUpUI')?.playStarUpResult(isSuccess, info?.star ?? 0);
  }

  failed(text: string): void {
    liveScreen('EquipUpUI')?.toouchStopAuto();
    showTips(text);
  }
}
