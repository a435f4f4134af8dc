import type { IHandler } from '../IHandler';
import { bundle } from '../protobufBundle/bundle';
import { setItem } from './inventory';
import { reportFailure } from './reportFailure';
import { redraw } from './screens';

/** New totals of items. */
export class ItemPackageInfoHandler implements IHandler {
  execute(data: Uint8Array, errorMsg?: string | null): void {
    if (errorMsg) return reportFailure(errorMsg);
    setItem(bundle.item.ItemsUpdateResp.decode(data).items);
    redraw('EquipUI', 'EquipUpUI', 'HomeUI');
  }
}
