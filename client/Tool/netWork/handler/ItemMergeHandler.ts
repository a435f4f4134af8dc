import type { PlaneInfo } from 'client/Script/data/GameInfo';
import { GameMgr } from 'client/Script/game/manager/GameMgr';
import { liveScreen } from 'client/Script/game/util/liveScreen';
import { GameUtil } from 'client/Script/game/util/GameUtil';
import type { IHandler } from '../IHandler';
import { bundle } from '../protobufBundle/bundle';
import { redraw } from './screens';

/** Shards have become a plane. */
export class ItemMergeHandler implements IHandler {
  execute(data: Uint8Array, errorMsg?: string | null): void {
    if (errorMsg) return GameUtil.showTips(errorMsg);
    const { itemUseResult: result } = bundle.item.ItemMergeResp.decode(data);
    if (result?.planeInfos.length) {
      this.setItem(result.planeInfos);
      liveScreen('EquipUI')?.playPlaneConflateEffect();
    }
    if (result?.equipInfos.length) redraw('EquipUI');
    if (result?.itemInfos.length) redraw('ItemUI');
  }

  private setItem(made: readonly PlaneInfo[]): void {
    const planes = GameMgr.ins.gameInfo.planeInfos ?? [];
    planes.forEach((listed, i) => {
      const plane = made.findLast(({ planeId }) => planeId === listed.planeId);
      if (!plane) return;
      // The hangar may still hold the old record.
      listed.isNotGet = false;
      planes[i] = plane;
    });
  }
}
