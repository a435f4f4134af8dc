/*
 * Takes over a piece after a level upgrade and plays the effect if the bench is open; a failure
 * stops the bench's automatic mode and shows the text.
 */
import { redraw } from 'client/Script/game/manager/record';
import { liveScreen } from 'client/Script/game/util/liveScreen';
import { showTips } from 'client/Script/game/util/toasts';
import type { IHandler } from '../IHandler';
import { bundle } from '../protobufBundle/bundle';
import { addEquip } from './inventory';

export class EquipUpLvHandler implements IHandler {
  execute(data: Uint8Array): void {
    addEquip(bundle.equip.EquipUpLvResp.decode(data).info);
    // Must follow `addEquip`, or screens would be drawn with the old level.
    redraw();
    liveScreen('EquipUpUI')?.playLvOKEffect();
  }

  failed(text: string): void {
    liveScreen('EquipUpUI')?.toouchStopAuto();
    showTips(text);
  }
}
