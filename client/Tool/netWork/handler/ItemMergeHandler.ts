/*
 * Puts the planes that came out of a merge into the record, then plays the effect if the equipment
 * screen is open.
 */
import type { PlaneInfo } from 'client/Script/data/GameInfo';
import { change } from 'client/Script/game/manager/record';
import { liveScreen } from 'client/Script/game/util/liveScreen';
import type { IHandler } from '../IHandler';
import { bundle } from '../protobufBundle/bundle';
import { replaceFirst } from './inventory';

/** Shards have become a plane. */
export class ItemMergeHandler implements IHandler {
  execute(data: Uint8Array): void {
    const { itemUseResult: result } = bundle.item.ItemMergeResp.decode(data);
    // A missing result ends the method here just as an empty list does, so no effect plays for
    // nothing.
    if (!result?.planeInfos.length) return;
    this.setItem(result.planeInfos);
    liveScreen('EquipUI')?.playPlaneConflateEffect();
  }

  private setItem(made: readonly PlaneInfo[]): void {
    const { planeInfos } = change('planeInfos');
    for (const plane of made) replaceFirst(planeInfos, 'planeId', plane);
  }
}
