import { EditBox, register } from 'engine';
import { randomInt } from 'client/Tool/dice';
import { i18nMgr } from 'client/Tool/i18n/i18nMgr';
import { WskMgr } from 'client/Tool/netWork/WskMgr';
import { GameConfig } from 'client/Script/data/GameConfig';
import RechargeExcel from 'client/Script/data/RechargeExcel';
import { click } from 'client/Script/game/util/click';
import { say } from 'client/Script/game/util/say';
import { TemplateUI } from './TemplateUI';

/** The order that the server has opened, and what it is for. */
interface OpenOrder {
  orderId: string;
  projectIds: number;
}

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
const lineNames = Object.keys(lines) as Line[];

/** Asks for the card that pays an order. None of it is kept or logged. */
export class PayUI extends TemplateUI {
  declare ui_data?: OpenOrder;

  private box(line: Line): EditBox {
    return this.at(`all/${line}`, EditBox);
  }

  private read(line: Line): string {
    return this.box(line).text;
  }

  override start(): void {
    for (const line of lineNames) this.box(line).placeholder = i18nMgr.t(lines[line]);
  }

  /** Whoever plays next on this device must not see the card. */
  override beforeCloseUI(): void {
    for (const line of lineNames) this.box(line).text = '';
  }

  /** The text that says what is missing. */
  private missing(): string | undefined {
    if (!this.read('edb_chaName')) return 'payUI_payNameEmptyTips';
    if (this.read('edb_chaEmail').length < shortestEmail) return 'payUI_payEmailEmptyTips';
    if (!this.read('edb_chaPhone')) return 'payUI_payPhoneEmptyTips';
    return this.read('edb_chaBankCard') ? undefined : 'payUI_payBankCardEmptyTips';
  }

  touchPay(): void {
    click();
    const missing = this.missing();
    if (missing) return say(missing);
    if (this.ui_data) void WskMgr.ins.sendOrderBaXiPay(this.orderRecord(this.ui_data));
  }

  private orderRecord({ orderId, projectIds }: OpenOrder) {
    const product = RechargeExcel.recharge[RechargeExcel.project[projectIds]?.rechargeId ?? 0];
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
      productTitle: product?.overRecharge,
      randomNo: randomInt(1, 100_000),
      totalAmount: 100 * (product?.cardPrice ?? 0),
      tradeCode: GameConfig.bankCode,
      tradeIP,
    };
  }
}

register('PayUI', PayUI);
