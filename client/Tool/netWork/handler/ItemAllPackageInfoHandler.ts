import type { IHandler } from '../IHandler';
import { bundle } from '../protobufBundle/bundle';
import { setEquip, setItem, setPlane } from './inventory';

/** New totals of items, with new equipment and planes. */
export class ItemAllPackageInfoHandler implements IHandler {
  execute(data: Uint8Array): void {
    const { equipInfos, planeInfos, items } = bundle.item.ItemPackageInfo.decode(data);
    setEquip(equipInfos);
    setPlane(planeInfos);
    setItem(items);
  }
}
