/*
 * Shows one of the shop's goods and starts its purchase. refresh stores the goods id and the
 * player's record first, since the row, the way of paying and the sold-out test are all derived
 * from them. The type then picks one of three layouts that share the same fields, where parts a
 * layout lacks may be null. touchItem sends free goods to the server at once, plays a video first,
 * opens the purchase window, or hands goods for money to BuyMgr.
 */
import { type Label, type Node, register, type Sprite } from 'engine';
import { amountsOf } from 'client/Tool/define/cells';
import { BaseScrollViewItem } from 'client/Tool/gameWork/BaseScrollViewItem';
import { i18nMgr } from 'client/Tool/i18n/i18nMgr';
import { ShopBuyType } from 'client/Tool/netWork/codes';
import { WskMgr } from 'client/Tool/netWork/WskMgr';
import AwardExcel from 'client/Script/data/AwardExcel';
import type { ShopRow } from 'client/Script/data/economy/rows';
import type { GoodsInfo } from 'client/Script/data/GameInfo';
import { shardTab } from 'client/Script/data/itemIds';
import ItemExcel from 'client/Script/data/ItemExcel';
import RechargeExcel from 'client/Script/data/RechargeExcel';
import ShopExcel from 'client/Script/data/ShopExcel';
import { ADIDEnum, ADMgr } from 'client/Script/game/manager/ADMgr';
import { BuyMgr } from 'client/Script/game/manager/BuyMgr';
import { RedDotLogic } from 'client/Script/game/manager/RedDotLogic';
import { UIMgr } from 'client/Script/game/manager/UIMgr';
import { GamesUINameEnum } from 'client/Script/game/type/Enum';
import { click } from 'client/Script/game/util/click';
import { showPicture } from 'client/Script/game/util/showAsset';
import { nextUse } from './nextUse';
import { showGlow } from './showGlow';

/** Sections whose goods are paid with money. */
const moneySection = 2;

/**
 * Reads only the first entry of a cell. Without an entry it looks up item 0 and gives an empty
 * text as the number, so labels can be written without a check.
 */
const itemOf = (cell?: string) => {
  const [entry] = amountsOf(cell);
  return { item: ItemExcel.item[entry?.id ?? 0], num: entry?.num ?? '' };
};
/**
 * Takes a node or a sprite, which is told by its own node field, and skips a part that the layout
 * does not have.
 */
const show = (part: Node | Sprite | null | undefined, isShown: boolean): void => {
  const node = part && ('node' in part ? part.node : part);
  if (node) node.active = isShown;
};
const write = (label: Label | null, text: string | number): void => {
  if (label) label.text = text;
};

/** One of the shop's goods. */
export class shop_item extends BaseScrollViewItem {
  /** What it sells: diamonds for money (102), gold (103), or anything else (104). */
  type = '104';

  itemID: number | string = 0;
  useInfo: GoodsInfo | null = null;
  buyType = ShopBuyType.free;

  /** How much one gets; for type 104, how many are left. */
  lbl_num!: Label;
  /** For type 104, how many one gets. */
  lbl_count: Label | null = null;
  lbl_gold!: Label;
  node_double: Node | null = null;
  lbl_double: Label | null = null;
  icon!: Sprite;
  iconbg: Sprite | null = null;
  numicon: Sprite | null = null;
  goldicon!: Sprite;
  img_Ad!: Sprite;
  /** Marks shards. */
  img_E: Node | null = null;
  node_price!: Node;
  /** Lies over what is sold out, in place of the price. */
  node_over!: Node;
  redDot!: Node;
  /** Lights of the better qualities: the first one is that of the best. */
  effect_item: Sprite[] = [];

  /**
   * Counts on itemID having a row in the shop table, so it may be read only after refresh has set
   * the id.
   */
  private get row(): ShopRow {
    return ShopExcel.shop[Number(this.itemID)]!;
  }

  private get isSoldOut(): boolean {
    const { limit } = this.row;
    // A limit of 0 means no limit. With a limit of 5 and 5 bought, nothing is left and it is sold
    // out; without a record, none count as bought.
    return limit !== 0 && limit - (this.useInfo?.boughNum ?? 0) <= 0;
  }

  refresh(goodsId: number | string, record: GoodsInfo | null | undefined): void {
    this.useInfo = record ?? null;
    this.node.active = !!record;
    // Leaves before itemID changes, as everything below needs the record. The cell is already
    // hidden by then.
    if (!record) return console.error('The player has no record of the goods', goodsId);
    this.itemID = goodsId;
    // Needs both itemID and useInfo, and showPrice needs its result, so it stands between them.
    this.buyType = this.checkBuyType();
    if (this.type === '102') this.showMoneyGoods(record);
    else if (this.type === '103') this.showGold();
    else this.showStock(record);
    // Goods for money have written their price into lbl_gold themselves; showPrice would replace
    // it with a cost in items.
    if (this.type !== '102') this.showPrice();
    show(this.redDot, RedDotLogic.checkShopItemOnce(false, Number(goodsId)));
    show(this.node_over, this.isSoldOut);
    show(this.node_price, !this.isSoldOut);
  }

  checkBuyType(): ShopBuyType {
    return nextUse(this.row, this.useInfo);
  }

  private showMoneyGoods({ firstBuy }: GoodsInfo): void {
    const { icon, awardsId, projectId } = this.row;
    const project = RechargeExcel.project[projectId ?? 0];
    const { num } = itemOf(AwardExcel.awards[awardsId ?? 0]?.awards);
    showPicture(this.icon, icon);
    write(this.lbl_num, num);
    write(this.lbl_double, `+${num}`);
    if (this.lbl_double) {
      // Brings the layout up to the new number, so that the width read next is not that of the old
      // text.
      this.lbl_num.layout();
      const { x, width } = this.lbl_num.node.box;
      // Puts the bonus 5 behind the right edge of the number. With the number at 20, its box
      // starting at -30 and 60 wide, the bonus stands at 55.
      this.lbl_double.node.x = this.lbl_num.node.x + x + width + 5;
    }
    // Takes both a project that doubles and a record that still has its first purchase.
    show(this.node_double, !!project?.isDouble && !!firstBuy);
    show(this.goldicon, false);
    write(this.lbl_gold, `$${RechargeExcel.recharge[project?.rechargeId ?? 0]?.price ?? ''}`);
  }

  private showGold(): void {
    const { item, num } = itemOf(this.row.item);
    showPicture(this.icon, this.row.icon);
    write(this.lbl_num, num);
    showPicture(this.numicon, item?.res);
  }

  private showStock({ boughNum }: GoodsInfo): void {
    const { limit } = this.row;
    const { item, num } = itemOf(this.row.item);
    show(this.img_E, item?.tabType === shardTab);
    showPicture(this.icon, item?.icon);
    showPicture(this.iconbg, `icon_quality${item?.quality ?? 1}`);
    write(this.lbl_count, num);
    // With a limit of 10 and 3 bought, 7 are left. Goods without a limit show no stock.
    write(this.lbl_num, limit ? `${i18nMgr.t('shop_itemStock')} ${limit - boughNum || 0}` : '');
    // An unknown item counts as quality 0, which puts out all the lights: 4 lights the first one,
    // 3 the others.
    this.updateQualityEffect(item?.quality ?? 0);
  }

  private showPrice(): void {
    const { buyType } = this;
    const { item, num } = itemOf(this.row.cost);
    // A video has no words, because its picture stands for the price.
    const texts = { [ShopBuyType.free]: i18nMgr.t('shop_itemFree'), [ShopBuyType.ad]: '' };
    write(this.lbl_gold, buyType === ShopBuyType.buy ? num : texts[buyType]);
    show(this.goldicon, buyType === ShopBuyType.buy);
    show(this.img_Ad, buyType === ShopBuyType.ad);
    if (buyType === ShopBuyType.buy) showPicture(this.goldicon, item?.res);
  }

  updateQualityEffect(quality: number): void {
    showGlow(this.effect_item, quality);
  }

  touchItem(): void {
    click();
    const { row, itemID, useInfo, buyType } = this;
    // Sends the way of paying that was read at the tap, so a refresh while the video plays does
    // not change it.
    const take = () => void WskMgr.ins.sendShopBuyGoods(itemID, 1, buyType);
    // Money is settled by project and not by buyType, so this comes before the ways of paying are
    // looked at.
    if (ShopExcel.shopType[row.shopTypeId]?.subType === moneySection) {
      return BuyMgr.buyShopItem(String(row.projectId));
    }
    if (this.isSoldOut) return;
    if (buyType === ShopBuyType.free) take();
    else if (buyType === ShopBuyType.ad) {
      // A video that was cancelled or failed answers false, and nothing is sent.
      ADMgr.playVideoAD((isWatched) => isWatched && take(), ADIDEnum.shopGoods);
    } else {
      const data = { itemID, useInfo };
      UIMgr.SubSubUI(GamesUINameEnum.UI_SHOPBUY, { data, opener: this });
    }
  }
}

register('shop_item', shop_item);
