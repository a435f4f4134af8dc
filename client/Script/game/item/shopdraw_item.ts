/*
 * Shows a box to draw from and sends draws of one or ten. refresh works out how the next single
 * draw is paid and how many draws the keys allow, and the labels and both buttons follow from
 * these two values. Free draws and videos serve only the single draw. Draws for keys pass through
 * drawForKeys, which offers to fill up missing keys with diamonds before anything is sent.
 */
import { type Label, type Node, register, type RichText, type Sprite } from 'engine';
import { formatBigNumber } from 'client/Tool/define/numbers';
import { amountsOf } from 'client/Tool/define/cells';
import { BaseScrollViewItem } from 'client/Tool/gameWork/BaseScrollViewItem';
import { extractAndReplaceContent } from 'client/Tool/i18n/extractAndReplaceContent';
import { i18nMgr } from 'client/Tool/i18n/i18nMgr';
import { ShopBuyType } from 'client/Tool/netWork/codes';
import { WskMgr } from 'client/Tool/netWork/WskMgr';
import type { ItemRow } from 'client/Script/data/economy/rows';
import type { BoxDrawInfo } from 'client/Script/data/GameInfo';
import ItemExcel from 'client/Script/data/ItemExcel';
import ShopDrawExcel from 'client/Script/data/ShopDrawExcel';
import { ADIDEnum, ADMgr } from 'client/Script/game/manager/ADMgr';
import { DataMgr } from 'client/Script/game/manager/DataMgr';
import { UIMgr } from 'client/Script/game/manager/UIMgr';
import { GamesUINameEnum, TipsEnum } from 'client/Script/game/type/Enum';
import { click } from 'client/Script/game/util/click';
import { showPicture } from 'client/Script/game/util/showAsset';
import { nextUse } from './nextUse';

/** "3/10", in red while that is too few. */
const holding = (held: number, needed: number): string =>
  `<color=${held < needed ? '#FF0000' : '#FFFFFF'}>${formatBigNumber(held)}</c><color=#ffffff>/${needed}</color>`;

/** A box to draw from, once or ten times. */
export class shopdraw_item extends BaseScrollViewItem {
  itemID = 0;
  useInfo: BoxDrawInfo | null = null;
  /** The key of the box. */
  itemInfo: ItemRow | undefined;
  /** How the next single draw is paid. */
  buyType = ShopBuyType.free;
  /** How many draws the player's keys are good for. */
  useNum = 0;

  lbl_name!: Label;
  /** When something of the best quality is certain. */
  lbl_msg!: RichText;
  lbl_costOne!: RichText;
  lbl_goldTen!: RichText;
  lbl_btnOne!: Label;
  node_ad!: Node;
  /** Pictures of the key. */
  costIcons: Sprite[] = [];
  /** What shows only when a single draw costs a key. */
  oneList: Node[] = [];

  refresh(boxId: number | string, drawInfo: BoxDrawInfo | null | undefined): void {
    const row = ShopDrawExcel.boxDraw[Number(boxId)];
    if (!row) return;
    this.useInfo = drawInfo ?? null;
    this.itemID = Number(boxId);
    // Reads itemID and useInfo, so both have to be set before it.
    this.buyType = this.checkBuyType();
    const [{ id: key, num: perDraw }] = amountsOf(row.costItemList);
    this.itemInfo = ItemExcel.item[key];
    // Counts draws and not keys: 20 keys at 2 a draw are good for 10.
    this.useNum = DataMgr.ins.getItem(key) / perDraw;
    for (const icon of this.costIcons) showPicture(icon, this.itemInfo?.res);
    this.lbl_name.text = i18nMgr.t(row.title);
    // With 50 guaranteed and a mustNum of 12, the text says 38. The count stops at 0 and does not
    // go below.
    const untilCertain = Math.max(0, row.guaranteed - (drawInfo?.mustNum ?? 0));
    this.lbl_msg.text = this.extractAndReplaceContent(i18nMgr.t(row.desc), untilCertain);
    this.lbl_goldTen.text = holding(this.useNum, 10);
    this.showOne();
  }

  /**
   * Relies on itemID having a row, which refresh has checked before it stores the id.
   */
  checkBuyType(): ShopBuyType {
    return nextUse(ShopDrawExcel.boxDraw[this.itemID]!, this.useInfo);
  }

  private showOne(): void {
    const isPaid = this.buyType === ShopBuyType.buy;
    const isVideo = this.buyType === ShopBuyType.ad;
    this.lbl_btnOne.text = i18nMgr.t(isPaid ? 'shop_drawOne' : 'shop_itemFree');
    // Alone on the button, the words stand in its middle.
    this.lbl_btnOne.node.setPosition(isVideo ? -80 : -100, isPaid ? 0 : -18);
    this.node_ad.active = isVideo;
    // Emptied when the draw is free or for a video, so that no key count is left from a draw that
    // was paid.
    this.lbl_costOne.text = isPaid ? holding(this.useNum, 1) : '';
    this.setOneList(isPaid);
  }

  setOneList(isShown: boolean): void {
    for (const node of this.oneList) node.active = isShown;
  }

  extractAndReplaceContent = extractAndReplaceContent;

  touchOne(): void {
    click();
    this.drawBox(1);
  }

  touchTen(): void {
    click();
    this.drawBox(10);
  }

  touchPreview(): void {
    click();
    UIMgr.SubSubUI(GamesUINameEnum.UI_SHOPDRAW, { data: this.itemID, opener: this });
  }

  /**
   * Ten draws always go by keys, even while the next single one is free. They are sent as bought
   * whatever buyType says, which is why the way of paying is an argument of send.
   */
  drawBox(count: number): void {
    const { itemID, buyType } = this;
    const send = (how: ShopBuyType) => void WskMgr.ins.sendBoxDraw(itemID, count, how);
    if (count > 1 || buyType === ShopBuyType.buy) this.drawForKeys(count, () => send(ShopBuyType.buy));
    else if (buyType === ShopBuyType.free) send(buyType);
    else ADMgr.playVideoAD((isWatched) => isWatched && send(buyType), ADIDEnum.draw);
  }

  /** Asks before diamonds are spent on keys that the player lacks; says how many are missing. */
  private drawForKeys(count: number, draw: () => void): void {
    // Enough keys draw at once, without a question.
    if (this.useNum >= count) return draw();
    const [{ id: money, num: price }] = amountsOf(this.itemInfo?.value);
    const missing = count - this.useNum;
    // With keys for 7 of 10 draws and a key at 300 diamonds, 3 are missing and cost 900.
    const cost = price * missing;
    // Both messages name the same number missing and differ in the diamonds: those still lacking,
    // or the whole cost.
    const tell = (key: string, diamonds: number) =>
      this.extractAndReplaceContent(i18nMgr.t(key), diamonds, true, missing);
    const lacking = cost - DataMgr.ins.getItem(money);
    // With 650 diamonds against a cost of 900, the message names the 250 lacking and the draw ends
    // here. With 900 or more, the player is asked next.
    if (lacking > 0) return UIMgr.showTipsUI(tell('shop_draw_notEnough', lacking));
    const question = { msg: tell('shop_draw_check', cost), type: TipsEnum.OK_CANCEL };
    // Only a confirmed question draws; any other answer leaves the keys and diamonds alone.
    UIMgr.showTipsUI(question, null, (confirmed) => confirmed && draw());
  }
}

register('shopdraw_item', shopdraw_item);
