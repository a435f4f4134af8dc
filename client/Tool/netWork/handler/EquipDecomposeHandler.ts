/*
 * Takes the pieces named in the reply out of the player's equipment, then shows what they yielded.
 */
import { change } from 'client/Script/game/manager/record';
import type { IHandler } from '../IHandler';
import { bundle } from '../protobufBundle/bundle';
import { sumRewards } from './inventory';
import { showRewards } from './screens';

/** Pieces have been taken apart. */
export class EquipDecomposeHandler implements IHandler {
  execute(data: Uint8Array): void {
    const { specialIds, showReward } = bundle.equip.EquipDecomposeResp.decode(data);
    this.removeEquip(specialIds);
    showRewards(sumRewards(showReward));
  }

  removeEquip(specialIds: readonly number[]): void {
    const equips = change('playerEquipInfos').playerEquipInfos;
    // Builds a new list, so a reference taken earlier keeps the old pieces. With `specialIds` [7]
    // piece 7 goes; ids that the player doesn't own change nothing.
    equips.equipInfo = equips.equipInfo.filter(({ specialId }) => !specialIds.includes(specialId));
  }
}
