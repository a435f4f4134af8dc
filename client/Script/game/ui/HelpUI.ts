import { Label, type Node, register } from 'engine';
import { fastStringSplit } from 'client/Tool/define/cells';
import CommonExcel from 'client/Script/data/CommonExcel';
import { DataMgr } from 'client/Script/game/manager/DataMgr';
import { GameMgr } from 'client/Script/game/manager/GameMgr';
import { paidRevive, sayTooFew } from 'client/Script/game/manager/game/paidRevive';
import { TemplateUI } from './TemplateUI';

const diamondItem = 2;
/** Seconds to think. */
const patience = 10;

/** The plane is shot down: offers to bring it back for diamonds, and gives up when nobody answers. */
export class HelpUI extends TemplateUI {
  bg: Node | null = null;
  /** Seconds left. */
  time = 0;
  /** Of this revive, in diamonds: each one of a battle costs more. */
  price = '';
  lbl_number!: Label;
  lbl_dia!: Label;

  override isPlayAnimation = true;

  override onLoad(): void {
    super.onLoad();
    this.lbl_number = this.fc('all/lbl_number', Label)!;
    this.lbl_dia = this.node.getComponentsInChildren(Label).find(({ node }) => node.name === 'lbl_dia')!;
  }

  override start(): void {
    const prices = fastStringSplit(CommonExcel.common.deathDiamodPrice, ';');
    this.price = prices[GameMgr.ins.diamondReviveCount] || prices[prices.length - 1];
    this.lbl_dia.text = this.price;
    this.initUI();
  }

  initUI(): void {
    this.unscheduleAll();
    this.time = patience;
    this.lbl_number.text = patience;
    this.schedule(this.countDown, 1, patience);
  }

  countDown(): void {
    this.time--;
    this.lbl_number.text = Math.max(0, this.time);
    if (this.time < 0) this.touchSkip();
  }

  touchDiamond(): void {
    if (this.ui_closeing) return;
    const price = Number(this.price);
    if (DataMgr.ins.getItem(diamondItem) < price) return sayTooFew();
    this.unscheduleAll();
    paidRevive.buy(price);
    this.closeUI();
  }

  touchSkip(): void {
    if (this.ui_closeing) return;
    this.unscheduleAll();
    GameMgr.ins.giveUpRevive();
    this.closeUI();
  }
}

register('HelpUI', HelpUI);
