import { GameUtil } from 'client/Script/game/util/GameUtil';
import type { IHandler } from '../IHandler';
import { bundle } from '../protobufBundle/bundle';
import { setItem } from './inventory';

/** New totals of items. */
export class ItemPackageInfoHandler implements IHandler {
  execute(data: Uint8Array, errorMsg?: string | null): void {
    if (errorMsg) return GameUtil.showTips(errorMsg);
    setItem(bundle.item.ItemsUpdateResp.decode(data).items);
  }
}
