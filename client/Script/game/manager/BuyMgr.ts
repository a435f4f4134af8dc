import { director, type Node } from 'engine';
import { device } from 'client/Tool/device';
import { answerHost, callHost } from 'client/Tool/hostBridge';
import { i18nMgr } from 'client/Tool/i18n/i18nMgr';
import { NetEnum, WskMgr } from 'client/Tool/netWork/WskMgr';
import { PlayerTelemetryHelper } from 'client/Tool/playerTelemetry/PlayerTelemetryHelper';
import RechargeExcel from 'client/Script/data/RechargeExcel';
import { PayPlatform } from 'client/Script/data/GameConfig';
import { playerRecord } from 'client/Script/game/manager/record';
import { GamesUIFloorEnum } from 'client/Script/game/type/Enum';
import { getOrder, removeOrder, saveOrder } from 'client/Script/game/util/orders';
import { getPayPlatform } from 'client/Script/game/util/platform';
import { UIMgr } from './UIMgr';

const { UIFLOOR_TOP } = GamesUIFloorEnum;

/** Milliseconds between two looks at the connection. */
const connectionCheck = 500;
/** Milliseconds until nobody waits for an order code any more: the request may have been dropped. */
const patience = 15_000;

/** What a store says about a payment; each host application has its own names. */
interface Receipt {
  /** The order code that the game server has given. */
  orderId: string;
  token?: string;
  /** Of the store itself. */
  storeOrderId?: string;
  resultCode?: string;
  appleOrderId?: string;
}

/** What a host tells must not stop the game, whatever it is. */
function readReceipt(text: string): Receipt | null {
  try {
    const receipt = JSON.parse(text) as Receipt | null;
    return receipt?.orderId ? receipt : null;
  } catch {
    console.warn('The store has sent a record that nobody can read');
    return null;
  }
}

/** Purchases that are paid with money: from the shop, over the store or a card, to the server's word. */
export class BuyMgr {
  private static made: BuyMgr | null = null;
  static get ins(): BuyMgr {
    return (this.made ??= new BuyMgr());
  }

  /** Covers the screen while a purchase waits. */
  BuyLoading: Node | null = null;
  private waiting: number | null = null;

  static initMgr(): void {
    const { ins } = this;
    answerHost({
      onAndroidPaySuccess: (record) =>
        void director.clock.after(connectionCheck, () => ins.whenConnected(() => ins.PayOK(record))),
      onAndroidPayFail: () => ins.PayFail(),
      onApplePaySuccess: (record) => ins.PayOK(record),
      onApplePayFail: () => ins.PayFail(),
      supplementOrder: (record) => ins.supplementOrder(record),
    });
  }

  static buyShopItem(projectId: number | string): void {
    this.ins.showBuyLoading();
    void WskMgr.ins.sendGetOrderCode(Number(projectId));
    PlayerTelemetryHelper.placeOrder();
  }

  /** The server has opened an order: the store takes it, or a form asks for the player's card. */
  payOrder(orderCode: string, projectId: number): void {
    this.stopWaiting();
    if (!orderCode || !projectId) {
      console.warn('An order needs a code and a project');
      return this.hideBuyLoading();
    }
    if (device.isNative) this.payInStore(orderCode, projectId);
    else this.payByCard(orderCode, projectId);
  }

  private payByCard(orderId: string, projectIds: number): void {
    const data = { orderId, projectIds };
    if (!device.isApple) UIMgr.createUI('PayUI', { data, floor: UIFLOOR_TOP });
    this.hideBuyLoading();
  }

  private payInStore(orderCode: string, projectId: number): void {
    const product = RechargeExcel.recharge[RechargeExcel.project[projectId]?.rechargeId ?? 0];
    const productIds: Partial<Record<PayPlatform, string>> = {
      [PayPlatform.ANDROID_GOOGLE]: product?.googleRecharge,
      [PayPlatform.ANDROID_XIAOMI]: product?.xiaomiRecharge,
      [PayPlatform.APPLE]: product?.iosRecharge,
    };
    const productId = productIds[getPayPlatform()] ?? '';
    const { id } = playerRecord().playerInfo;
    if (!callHost('pay', [orderCode, productId, id].join('#'))) this.hideBuyLoading();
  }

  // --- what the store answers ---

  private whenConnected(work: () => void): void {
    if (WskMgr.ins.connectStatus === NetEnum.CONNECTED) work();
    else director.clock.after(connectionCheck, () => this.whenConnected(work));
  }

  PayOK(record: string): void {
    console.log('PayOK');
    const receipt = readReceipt(record);
    if (receipt && device.system === 'android') this.check(receipt);
    else if (receipt?.resultCode && device.system === 'ios') {
      const { orderId, resultCode: token, appleOrderId } = receipt;
      saveOrder({ orderId, token, appleOrderId });
      void WskMgr.ins.sendSupplementOrder(orderId, token, appleOrderId ?? '');
    } else return this.PayFail();
    this.hideBuyLoading();
    UIMgr.showTipsUI(i18nMgr.t('googlePayOK'));
  }

  PayFail(): void {
    this.hideBuyLoading();
    UIMgr.showTipsUI(i18nMgr.t('googlePayFail'));
  }

  /** A purchase that the store still holds unfinished. */
  supplementOrder(record: string): void {
    const receipt = readReceipt(record);
    if (receipt) this.whenConnected(() => this.check(receipt));
  }

  private check({ orderId, token = '', storeOrderId = '' }: Receipt): void {
    void WskMgr.ins.sendSupplementOrder(orderId, token, storeOrderId);
  }

  /** The server knows about the payment: the device needn't remember it any longer. */
  supplementOrderOK(orderToken: string): void {
    if (device.system === 'ios') removeOrder(orderToken);
  }

  /** Payments that the server has never confirmed. */
  resendPendingOrders(): void {
    if (device.system !== 'ios') return;
    const orders = getOrder();
    if (!orders.length) console.log('No order waits for the server');
    for (const order of orders) {
      const { orderId, token, appleOrderId } = order ?? {};
      if (orderId && token && appleOrderId) {
        void WskMgr.ins.sendSupplementOrder(orderId, String(token), appleOrderId);
      } else console.error('An order that waits for the server is incomplete');
    }
  }

  // --- the cover ---

  showBuyLoading(): void {
    this.hideBuyLoading();
    this.BuyLoading = UIMgr.createFastResourceUI('BuyLoading', null, UIFLOOR_TOP);
    this.waiting = director.clock.after(patience, () => this.hideBuyLoading());
  }

  hideBuyLoading(): void {
    this.stopWaiting();
    this.BuyLoading?.destroy();
    this.BuyLoading = null;
  }

  private stopWaiting(): void {
    if (this.waiting !== null) director.clock.cancel(this.waiting);
    this.waiting = null;
  }
}
