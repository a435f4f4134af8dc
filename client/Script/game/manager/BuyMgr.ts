import type { Node } from 'engine';
import { device } from 'client/Tool/device';
import { GamesUIFloorEnum } from 'client/Script/game/type/Enum';
import { removeOrder } from 'client/Script/game/util/orders';
import { UIMgr } from './UIMgr';

/** Purchases that are paid with money. */
export class BuyMgr {
  private static made: BuyMgr | null = null;
  static get ins(): BuyMgr {
    return (this.made ??= new BuyMgr());
  }

  /** Covers the screen while a purchase waits. */
  BuyLoading: Node | null = null;

  /** Asks the player for the card that pays an order. */
  payOrder(orderCode: string, projectId: number): void {
    if (!orderCode || !projectId) return console.warn('An order needs a code and a project');
    const data = { orderId: orderCode, projectIds: projectId };
    UIMgr.createUI('PayUI', null, null, data, null, GamesUIFloorEnum.UIFLOOR_TOP);
    this.hideBuyLoading();
  }

  /** The server knows about the payment: the device needn't remember it any longer. */
  supplementOrderOK(orderToken: string): void {
    if (device.system === 'ios') removeOrder(orderToken);
  }

  hideBuyLoading(): void {
    this.BuyLoading?.destroy();
    this.BuyLoading = null;
  }
}
