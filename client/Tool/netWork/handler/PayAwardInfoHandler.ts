import { GameUtil } from 'client/Script/game/util/GameUtil';
import type { IHandler } from '../IHandler';
import { bundle } from '../protobufBundle/bundle';
import { showRewards } from './screens';

/** What a paid order brings. */
export class PayAwardInfoHandler implements IHandler {
  execute(data: Uint8Array, errorMsg?: string | null): void {
    if (errorMsg) return GameUtil.showTips(errorMsg);
    showRewards(bundle.order.PayAwardInfo.decode(data).showReward);
  }
}
