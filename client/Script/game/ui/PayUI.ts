import { EditBox, register } from 'engine';
import { randomInt } from 'client/Tool/dice';
import { i18nMgr } from 'client/Tool/i18n/i18nMgr';
import { WskMgr } from 'client/Tool/netWork/WskMgr';
import { GameConfig } from 'client/Script/data/GameConfig';
import RechargeExcel from 'client/Script/data/RechargeExcel';
import { AudiosMgr } from 'client/Script/game/manager/AudiosMgr';
import { AudioEnum } from 'client/Script/game/type/Enum';
import { GameUtil } from 'client/Script/game/util/GameUtil';
import { TemplateUI } from './TemplateUI';

/** The order that the server has opened, and what it is for. */
interface OpenOrder {
  orderId: string;
  projectIds: number;
}

/** In the gateway's currency, by recharge id. */
const prices: Record<number, string> = {
  1: '570',
  5: '2850',
  10: '5700',
  20: '11400',
  50: '28500',
  100: '57000',
};
const shortestEmail = 5;
/** The gateway asks for an address; the server knows the real one. */
const tradeIP = '127.0.0.1';

/** Lines of the form by their nodes, with the texts that show in them while they are empty. */
const lines = {
  edb_chaName: 'payUI_payNameTips',
  edb_chaEmail: 'payUI_payEmailTips',
  edb_chaPhone: 'payUI_payPhoneTips',
  edb_chaBankCard: 'payUI_payBankCardTips',
  edb_chaBankCode: 'payUI_payBankCodeTips',
};
type Line = keyof typeof lines;

/** Asks for the card that pays an order. None of it is kept or logged. */
export class PayUI extends TemplateUI {
  static ins: PayUI;

  override isPlayAnimation = true;

  private box(line: Line): EditBox | null {
    return this.at(`all/${line}`, EditBox);
  }

  private read(line: Line): string {
    return this.box(line)?.text ?? '';
  }

  override start(): void {
    for (const [line, hint] of Object.entries(lines)) {
      const box = this.box(line as Line);
      if (box) box.placeholder = i18nMgr.t(hint);
    }
  }

  /** The next one at this device needn't see any of it. */
  override beforeCloseUI(): void {
    for (const line of Object.keys(lines) as Line[]) {
      const box = this.box(line);
      if (box) box.text = '';
    }
  }

  /** The text that says what is missing. */
  private missing(): string | undefined {
    if (!this.read('edb_chaName')) return 'payUI_payNameEmptyTips';
    if (this.read('edb_chaEmail').length < shortestEmail) return 'payUI_payEmailEmptyTips';
    if (!this.read('edb_chaPhone')) return 'payUI_payPhoneEmptyTips';
    return this.read('edb_chaBankCard') ? undefined : 'payUI_payBankCardEmptyTips';
  }

  touchPay(): void {
    AudiosMgr.play(AudioEnum.sound_touch);
    const missing = this.missing();
    if (missing) return GameUtil.showTips(i18nMgr.t(missing));
    const order = this.ui_data as OpenOrder | undefined;
    if (order) void WskMgr.ins.sendOrderBaXiPay(this.orderRecord(order));
  }

  private orderRecord({ orderId, projectIds }: OpenOrder) {
    const rechargeId = RechargeExcel.project[projectIds]?.rechargeId ?? 0;
    return {
      appID: GameConfig.payAppId,
      currencyCode: GameConfig.coinCode,
      notifyUrl: GameConfig.notifyUrl,
      outTradeNo: orderId,
      payBankCard: this.read('edb_chaBankCard'),
      payBankCode: 'PIX',
      payEmail: this.read('edb_chaEmail'),
      payName: this.read('edb_chaName'),
      payPhone: this.read('edb_chaPhone'),
      productTitle: RechargeExcel.recharge[rechargeId]?.overRecharge,
      randomNo: randomInt(1, 100_000),
      totalAmount: 100 * Number(prices[rechargeId] ?? 0),
      tradeCode: GameConfig.bankCode,
      tradeIP,
    };
  }

  touchClose(): void {
    AudiosMgr.play(AudioEnum.sound_touch);
    this.closeUI();
  }
}

register('PayUI', PayUI);
