/*
 * Stores gained equipment, planes and items through the shared inventory functions, then marks the
 * kinds of which something has come. For items the mark needs at least one that the bag lists.
 */
import ItemExcel from 'client/Script/data/ItemExcel';
import type { ItemInfo } from 'client/Script/data/GameInfo';
import { DataMgr } from 'client/Script/game/manager/DataMgr';
import type { IHandler } from '../IHandler';
import { bundle } from '../protobufBundle/bundle';
import { setEquip, setItem, setPlane } from './inventory';

/** What the player has gained. Only this marks things as new. */
export class ItemAllPackageAddInfoHandler implements IHandler {
  execute(data: Uint8Array): void {
    const { equipInfos, planeInfos, items } = bundle.item.ItemPackageInfo.decode(data);
    setEquip(equipInfos);
    setPlane(planeInfos);
    setItem(items, 'added');
    if (equipInfos.length) DataMgr.ins.setNewEquip(true);
    if (planeInfos.length) DataMgr.ins.setNewPlane(true);
    if (items.some(isListed)) DataMgr.ins.setNewItem(true);
  }
}

/** Whether the bag shows an item. */
function isListed({ id }: ItemInfo): boolean {
  const row = ItemExcel.item[id];
  // An id without a row in the table isn't listed, and neither is one whose `isExhibit` is 1.
  return row !== undefined && row.isExhibit !== 1;
}
