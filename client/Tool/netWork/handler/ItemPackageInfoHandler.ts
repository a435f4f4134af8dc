/*
 * Decodes the update and passes its items to `setItem` without `'added'`, as these aren't gains.
 */
import type { IHandler } from '../IHandler';
import { bundle } from '../protobufBundle/bundle';
import { setItem } from './inventory';

/** New totals of items. */
export class ItemPackageInfoHandler implements IHandler {
  execute(data: Uint8Array): void {
    setItem(bundle.item.ItemsUpdateResp.decode(data).items);
  }
}
