/*
 * Lets the player pick a count of one shop row, shows what that many cost, and sends the purchase.
 * Opening starts at a count of 1; each tap on add or less and each move of the slider stores a new
 * count and runs initUI again. There the maximum is worked out afresh, and total price, count,
 * slider and buttons are written to match. Buying sends the count as it stands and doesn't close
 * the popup.
 */
import { register, Slider, Sprite } from 'engine';
import { setAllDark } from 'client/Tool/define/nodes';
import { type Amount, amountsOf } from 'client/Tool/define/cells';
import { i18nMgr } from 'client/Tool/i18n/i18nMgr';
import { ShopBuyType } from 'client/Tool/netWork/codes';
import { WskMgr } from 'client/Tool/netWork/WskMgr';
import type { GoodsInfo } from 'client/Script/data/GameInfo';
import ItemExcel from 'client/Script/data/ItemExcel';
import ShopExcel from 'client/Script/data/ShopExcel';
import { showGlow } from 'client/Script/game/item/showGlow';
import { DataMgr } from 'client/Script/game/manager/DataMgr';
import { click } from 'client/Script/game/util/click';
import { showPicture } from 'client/Script/game/util/showAsset';
import { TemplateUI } from './TemplateUI';

/** What is bought, and what the player has bought of it before. */
interface Purchase {
  /**
   * Key of a row in ShopExcel.shop, not of the item sold: that one comes from the row's own item
   * cell.
   */
  itemID: number | string;
  useInfo: GoodsInfo | null;
}

/** How many of one of the shop's goods the player wants to have. */
export class ShopBuyUI extends TemplateUI {
  declare ui_data?: Purchase;

  buyNum = 1;
  maxBuyNum = 0;
  /** Lights of the better qualities: the first one is that of the best. */
  effect_item: Sprite[] = [];

  override start(): void {
    this.buyNum = 1;
    this.initUI();
  }

  private get goods() {
    return { row: ShopExcel.shop[Number(this.ui_data?.itemID)], useInfo: this.ui_data?.useInfo };
  }

  override initUI(): void {
    const { row, useInfo } = this.goods;
    if (!row) return;
    const [cost] = amountsOf(row.cost);
    // With a limit of 5 and 2 bought, 3 are left. Without a limit, or with 0, the player's holding
    // decides: 250 held at a price of 100 give 2.
    const left = row.limit
      ? row.limit - (useInfo?.boughNum ?? 0)
      : Math.floor(DataMgr.ins.getItem(cost.id) / cost.num);
    this.maxBuyNum = Math.max(0, left);
    // More bought than the limit allows: a count of 0 keeps buyItem from sending anything.
    if (left < 0) this.buyNum = 0;
    this.showItem(amountsOf(row.item)[0]?.id);
    this.showPrice(cost);
    this.showChoice();
  }

  private showItem(id: number): void {
    const item = ItemExcel.item[id];
    if (!item) return;
    this.write('all/lbl_name', i18nMgr.t(item.name));
    this.write('all/lbl_desc', i18nMgr.t(item.desc));
    showPicture(this.at('all/cell/iconbg', Sprite), `icon_quality${item.quality}`);
    showPicture(this.at('all/cell/icon', Sprite), item.icon);
    showGlow(this.effect_item, item.quality);
  }

  private showPrice({ id, num }: Amount): void {
    showPicture(this.at('all/btn_buy/face/price/sp_icon', Sprite), ItemExcel.item[id]?.res);
    this.write('all/btn_buy/face/price/lbl_price', num * this.buyNum);
  }

  private showChoice(): void {
    const { buyNum, maxBuyNum } = this;
    this.write('all/lbl_num', `${i18nMgr.t('tips_shopBuyItemNum')}:${buyNum}/${maxBuyNum}`);
    // A maximum of 0 would divide by zero, so the slider stands full instead.
    this.at('all/slider', Slider).progress = maxBuyNum ? buyNum / maxBuyNum : 1;
    setAllDark(this.at('all/btn_add'), buyNum === maxBuyNum);
    setAllDark(this.at('all/btn_less'), buyNum === 1);
  }

  // --- taps ---

  touchAdd(): void {
    this.choose(Math.max(this.buyNum, Math.min(this.buyNum + 1, this.maxBuyNum)));
  }

  touchLess(): void {
    // Stops at 1, yet a count of 0 stays 0, where the inner max alone would raise it.
    this.choose(Math.min(this.buyNum, Math.max(this.buyNum - 1, 1)));
  }

  private choose(count: number): void {
    click();
    this.buyNum = count;
    this.initUI();
  }

  touchSlider(slider: Slider): void {
    // At a maximum of 10, a progress of 0.37 gives 3, and initUI then sets the slider to 3 / 10, a
    // whole count. Progress 0 gives 1.
    this.buyNum = Math.max(1, Math.floor(slider.progress * this.maxBuyNum));
    this.initUI();
  }

  touchBuy(): void {
    click();
    this.buyItem();
  }

  buyItem(): void {
    const { ui_data: purchase, buyNum } = this;
    if (purchase && buyNum) void WskMgr.ins.sendShopBuyGoods(purchase.itemID, buyNum, ShopBuyType.buy);
  }

  touchEnd(): void {
    this.touchClose();
  }
}

register('ShopBuyUI', ShopBuyUI);
