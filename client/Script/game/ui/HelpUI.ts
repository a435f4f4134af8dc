/*
 * Runs the window in which a shot-down player can be revived, by a video or for diamonds, before a
 * countdown ends. The start shows the price, then lays out the buttons and sets the countdown
 * going. A watched video, a purchase and a skip each close the window, and the countdown ends by
 * calling the skip itself. The revive counts live in the battle, not here, so price and video
 * offer depend on what was used before.
 */
import { Label, type Node, register } from 'engine';
import { diamonds } from 'client/Script/data/itemIds';
import { fastStringSplit } from 'client/Tool/define/cells';
import CommonExcel from 'client/Script/data/CommonExcel';
import { ADIDEnum, ADMgr } from 'client/Script/game/manager/ADMgr';
import { DataMgr } from 'client/Script/game/manager/DataMgr';
import { paidRevive } from 'client/Script/game/manager/game/paidRevive';
import { sayTooFewDiamonds } from 'client/Script/game/util/costs';
import { battle } from 'client/Script/game/war/Battle';
import { TemplateUI } from './TemplateUI';

/** Where the diamond button stands beside that of the video. */
const besideVideo = 204;
/** Seconds. */
const timeToThink = 10;

/** The plane is shot down: offers to bring it back for diamonds, and gives up when nobody answers. */
export class HelpUI extends TemplateUI {
  bg: Node | null = null;
  /** Seconds left. */
  time = 0;
  lbl_number!: Label;
  lbl_dia!: Label;
  btn_ad!: Node;
  btn_diamond!: Node;

  override onLoad(): void {
    this.lbl_number = this.at('all/lbl_number', Label);
    this.btn_ad = this.at('all/btn_ad');
    this.btn_diamond = this.at('all/btn_diamond');
    this.lbl_dia = this.btn_diamond.at('face/words/lbl_dia', Label);
  }

  /** Of this revive, in diamonds: each further one of a battle costs more. */
  get price(): string {
    // Past the end of the list the last price holds: with '10;20;30' and a count of 3, prices[3]
    // is undefined and '30' is taken.
    const prices = fastStringSplit(CommonExcel.common.deathDiamodPrice, ';');
    return prices[battle.diamondReviveCount] || prices[prices.length - 1];
  }

  override start(): void {
    this.lbl_dia.text = this.price;
    this.initUI();
  }

  override initUI(): void {
    const hasVideo = ADMgr.hasVideos && battle.adReviveCount < CommonExcel.common.deathAdNum;
    this.btn_ad.active = hasVideo;
    this.btn_diamond.x = hasVideo ? besideVideo : 0;
    this.time = timeToThink;
    this.lbl_number.text = timeToThink;
    this.startCountDown();
  }

  override beforeCloseUI(): void {
    // A tick after closing could reach touchSkip and give up a battle that has just been revived.
    this.unscheduleAll();
  }

  private startCountDown(): void {
    this.schedule(this.countDown, 1, this.time);
  }

  countDown(): void {
    this.time--;
    this.lbl_number.text = Math.max(0, this.time);
    // 0 still shows for one tick: from 10, the tenth tick shows 0, the eleventh brings -1 and
    // gives up.
    if (this.time < 0) this.touchSkip();
  }

  /** The countdown rests while the video plays. */
  touchWacth(): void {
    this.unschedule(this.countDown);
    ADMgr.playVideoAD((isWatched) => {
      if (this.ui_closeing || !this.node.parent) return;
      // The time was not reset, so the count goes on from the seconds left when the video began.
      if (!isWatched) return this.startCountDown();
      battle.reviveGame();
      battle.adReviveCount++;
      this.closeUI();
    }, ADIDEnum.revive);
  }

  touchDiamond(): void {
    const price = Number(this.price);
    if (DataMgr.ins.getItem(diamonds) < price) return sayTooFewDiamonds();
    paidRevive.buy(price);
    this.closeUI();
  }

  touchSkip(): void {
    battle.giveUpRevive();
    this.closeUI();
  }
}

register('HelpUI', HelpUI);
