import ItemExcel from 'client/Script/data/ItemExcel';
import type { ItemInfo } from 'client/Script/data/GameInfo';
import { DataMgr } from 'client/Script/game/manager/DataMgr';
import { RedPathEnum } from 'client/Script/game/manager/RedDotLogic';
import type { IHandler } from '../IHandler';
import { bundle } from '../protobufBundle/bundle';
import { setEquip, setItem, setPlane } from './inventory';
import { reportFailure } from './reportFailure';
import { recount, redraw } from './screens';

/** The tab of the bag with what the hangar uses. */
const materialTab = 3;

/** What the player has gained. Only this marks things as new. */
export class ItemAllPackageAddInfoHandler implements IHandler {
  execute(data: Uint8Array, errorMsg?: string | null): void {
    if (errorMsg) return reportFailure(errorMsg);
    const { equipInfos, planeInfos, items } = bundle.item.ItemPackageInfo.decode(data);
    setEquip(equipInfos);
    setPlane(planeInfos);
    setItem(items, 'added');
    if (equipInfos.length) {
      DataMgr.ins.setNewEquip(true);
      recount(RedPathEnum.Root_Equip);
    }
    if (planeInfos.length) {
      DataMgr.ins.setNewPlane(true);
      recount(RedPathEnum.Root_Equip);
    }
    if (items.length) {
      items.forEach(markNew);
      recount(RedPathEnum.Root_Equip);
    }
    redraw('EquipUI', 'EquipUpUI', 'HomeUI', 'ShopUI', 'TaskUI');
  }
}

function markNew({ id }: ItemInfo): void {
  const row = ItemExcel.item[id];
  if (!row || row.isExhibit === 1) return;
  DataMgr.ins.setNewItem(true);
  recount(RedPathEnum.Root_Backpack);
  if (row.tabType === materialTab) recount(RedPathEnum.Root_Equip);
}
