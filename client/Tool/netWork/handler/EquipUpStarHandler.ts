/*
 * Reports how a star upgrade went, stores the piece as the server returns it, and lets an open
 * bench play the result. A refused request changes no piece: it stops the bench's automatic mode
 * and shows the text.
 */
import { liveScreen } from 'client/Script/game/util/liveScreen';
import { sayOverBench } from 'client/Script/game/util/say';
import { showTips } from 'client/Script/game/util/toasts';
import type { IHandler } from '../IHandler';
import { bundle } from '../protobufBundle/bundle';
import { addEquip } from './inventory';

/** A try that fails may cost stars: the piece is taken over either way. */
export class EquipUpStarHandler implements IHandler {
  execute(data: Uint8Array): void {
    const { isSuccess, info } = bundle.equip.EquipUpStarResp.decode(data);
    sayOverBench(isSuccess ? 'start_Success' : 'start_Failed');
    addEquip(info);
    liveScreen('EquipUpUI')?.playStarUpResult(isSuccess, info?.star ?? 0);
  }

  failed(text: string): void {
    liveScreen('EquipUpUI')?.toouchStopAuto();
    showTips(text);
  }
}
