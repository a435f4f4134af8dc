/*
 * Shows the rewards that come with the payment, and leaves the player record alone.
 */
import type { IHandler } from '../IHandler';
import { bundle } from '../protobufBundle/bundle';
import { showRewards } from './screens';

/** What a paid order brings. */
export class PayAwardInfoHandler implements IHandler {
  execute(data: Uint8Array): void {
    showRewards(bundle.order.PayAwardInfo.decode(data).showReward);
  }
}
