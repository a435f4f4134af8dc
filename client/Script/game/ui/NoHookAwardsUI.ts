/*
 * Shows the rewards earned while idle, with their rate per minute, and sells extra quick claims
 * for the day. The rate comes from the tables by the passed level, the idle time from ui_parent,
 * and the number of claims already made from the player record. That number is also the index of
 * the next price in arrayCost, which decides both the look of the button and what a touch on it
 * does. A price is 'free', 'ad' or an amount of diamonds.
 */
import { Button, Label, type Node, register, RichText, ScrollView, Sprite } from 'engine';
import { diamonds } from 'client/Script/data/itemIds';
import { printHM } from 'client/Tool/define/times';
import { Math_floor } from 'client/Tool/define/numbers';
import { fastStringSplit, fastStringSplitToObject } from 'client/Tool/define/cells';
import { i18nMgr } from 'client/Tool/i18n/i18nMgr';
import { IdleClaim, ShopBuyType } from 'client/Tool/netWork/codes';
import { WskMgr } from 'client/Tool/netWork/WskMgr';
import AwardExcel from 'client/Script/data/AwardExcel';
import CommonExcel from 'client/Script/data/CommonExcel';
import ItemExcel from 'client/Script/data/ItemExcel';
import LevelConfigExcel from 'client/Script/data/LevelConfigExcel';
import { ADIDEnum, ADMgr } from 'client/Script/game/manager/ADMgr';
import { DataMgr } from 'client/Script/game/manager/DataMgr';
import { passedLevel, playerRecord } from 'client/Script/game/manager/record';
import { click } from 'client/Script/game/util/click';
import { sayTooFewDiamonds } from 'client/Script/game/util/costs';
import { idlePrices } from 'client/Script/game/util/idleRewards';
import { showPicture } from 'client/Script/game/util/showAsset';
import { RewardBaseUI } from './RewardBaseUI';

/** What the squadron has brought in while the player was away, and a few more loads of it for the day. */
export class NoHookAwardsUI extends RewardBaseUI {
  /** The seconds in which the rewards came in. */
  declare ui_parent?: number;
  override shows = ['mainLevelInfo'] as const;

  /** What each item brings in a minute. */
  yields: { label: Label; icon: Sprite }[] = [];
  lbl_idleTime!: RichText;
  lbl_gettime!: RichText;
  /** The price on the button. */
  lbl_price!: Label;
  node_ad!: Node;
  node_diamond!: Node;
  node_free!: Node;
  node_noTimes!: Node;
  btn_receive!: Button;
  /** Prices of the day's quick claims. */
  arrayCost: string[] = [];

  override onLoad(): void {
    this.content = this.at('all/sv/view/content');
    // The position in this array matters: showYields gives the first award to the first label and
    // icon, and so on.
    this.yields = [1, 2, 3].map((i) => ({
      label: this.at(`all/rate/lbl_${i}`, Label),
      icon: this.at(`all/rate/sp_res${i}`, Sprite),
    }));
    this.lbl_idleTime = this.at('all/lbl_idleTime', RichText);
    this.lbl_gettime = this.at('all/lbl_gettime', RichText);
    this.btn_receive = this.at('all/btn_receive', Button);
    this.node_ad = this.at('all/btn_receive/face/node_ad');
    this.node_diamond = this.at('all/btn_receive/face/node_diamond');
    this.node_free = this.at('all/btn_receive/face/node_free');
    this.node_noTimes = this.at('all/btn_receive/face/node_noTimes');
    this.lbl_price = this.at('all/btn_receive/face/node_diamond/lbl_price', Label);
  }

  /**
   * Claims already made, which makes it the index of the next price too. It counts as 0 while the
   * record has no mainLevelInfo.
   */
  private get used(): number {
    return playerRecord().mainLevelInfo?.receiveNum ?? 0;
  }

  override initUI(): void {
    // Has to come before showClaims, which reads the prices from arrayCost.
    this.arrayCost = idlePrices();
    this.showYields();
    this.showTime();
    this.showClaims();
    super.initUI();
    // Comes after the base class has run, since it depends on layoutType, which this class only
    // reads.
    this.showMiddle();
  }

  /** A single row stands in the middle of the list, and stays there. */
  private showMiddle(): void {
    const list = this.at('all/sv', ScrollView);
    // Scrolling is switched on for the move, as an earlier showing may have left it locked.
    // Afterwards it stays on only for layoutType 2.
    list.vertical = true;
    list.scrollTo({ x: 0, y: this.layoutType === 1 ? 0.5 : 1 });
    list.vertical = this.layoutType === 2;
  }

  private showYields(): void {
    const level = LevelConfigExcel.levelConfig[passedLevel()];
    // The awards are one string, with entries parted by ';' and the fields of an entry by '='.
    const awards = fastStringSplit(AwardExcel.awards[level?.idleAwards1 ?? 0]?.awards, ';');
    this.yields.forEach(({ label, icon }, i) => {
      const entry = fastStringSplitToObject(awards[i], '=', ['id', 'value', 'gl']);
      // The value is a range, of which the label shows the middle: '10_20' gives 10 and 20, and so
      // '+15/m'.
      const [least = 0, most = 0] = fastStringSplit(entry?.value, '_').map(Number);
      label.text = entry ? `+${Math_floor((least + most) / 2, 1)}/m` : '';
      // With fewer awards than places, a place without an entry gets an empty text and no icon.
      icon.node.active = !!entry;
      showPicture(icon, ItemExcel.item[Number(entry?.id)]?.icon);
    });
  }

  private showTime(): void {
    const { mainLevelIdleRewardMaxTime: longest } = CommonExcel.common;
    // Time beyond the longest is not shown: with a limit of 7200 seconds, 9000 seconds away appear
    // as 7200. A missing time counts as 0.
    const idle = Math.min(this.ui_parent ?? 0, longest);
    const [shown, most] = [idle, longest].map(printHM);
    this.lbl_idleTime.text = `<color=#ffffff>${i18nMgr.t('lbl_IdleTime')} ${shown} / ${most} </color>`;
  }

  private showClaims(): void {
    const { used, arrayCost } = this;
    // Never below 0, even if the record counts more claims than there are prices. With the prices
    // 'free', 'ad' and '50' and two claims made, one is left and costs 50.
    const left = Math.max(0, arrayCost.length - used);
    const price = arrayCost[used];
    this.node_ad.active = price === 'ad';
    this.node_free.active = price === 'free';
    // Needs the test of left, because once the claims are used up price is undefined, which is
    // neither 'ad' nor 'free' and would show the diamonds.
    this.node_diamond.active = left > 0 && price !== 'ad' && price !== 'free';
    this.node_noTimes.active = !left;
    this.btn_receive.interactable = left > 0;
    this.lbl_price.text = price ?? '';
    const words = i18nMgr.t('tips_IdleRewardsRemain');
    this.lbl_gettime.text = `${words} <color=#6beba6>${left}</color>/${arrayCost.length}`;
  }

  touchReceive(): void {
    const price = this.arrayCost[this.used];
    // No price at this index means that no claim is left, so the touch has no effect at all.
    if (price === undefined) return;
    click();
    const claim = (payment: ShopBuyType) =>
      void WskMgr.ins.sendMainLevelNoHookAwards(IdleClaim.quick, payment);
    if (price === 'free') claim(ShopBuyType.free);
    else if (price === 'ad') {
      // The claim is sent from the callback, and only if the video was watched; breaking it off
      // leaves the claim unused.
      ADMgr.playVideoAD((isWatched) => isWatched && claim(ShopBuyType.ad), ADIDEnum.idleReward);
    } else if (DataMgr.ins.getItem(diamonds) >= Number(price)) claim(ShopBuyType.buy);
    else sayTooFewDiamonds();
  }

  override touchClose(): void {
    click();
    super.touchClose();
  }
}

register('NoHookAwardsUI', NoHookAwardsUI);
