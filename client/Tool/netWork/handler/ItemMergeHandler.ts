import type { PlaneInfo } from 'client/Script/data/GameInfo';
import { change } from 'client/Script/game/manager/record';
import type { EquipUI } from 'client/Script/game/ui/EquipUI';
import { liveScreen } from 'client/Script/game/util/liveScreen';
import { GameUtil } from 'client/Script/game/util/GameUtil';
import type { IHandler } from '../IHandler';
import { bundle } from '../protobufBundle/bundle';

/** Shards have become a plane. */
export class ItemMergeHandler implements IHandler {
  execute(data: Uint8Array, errorMsg?: string | null): void {
    if (errorMsg) return GameUtil.showTips(errorMsg);
    const { itemUseResult: result } = bundle.item.ItemMergeResp.decode(data);
    if (result?.planeInfos.length) {
      this.setItem(result.planeInfos);
      liveScreen<EquipUI>('EquipUI')?.playPlaneConflateEffect();
    }
  }

  private setItem(made: readonly PlaneInfo[]): void {
    const planes = change('planeInfos').planeInfos ?? [];
    planes.forEach((listed, i) => {
      const plane = made.findLast(({ planeId }) => planeId === listed.planeId);
      if (!plane) return;
      // The hangar may still hold the old record.
      listed.isNotGet = false;
      planes[i] = plane;
    });
  }
}
