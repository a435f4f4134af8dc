/*
 * Shows two tracks of sign-in rewards, one for the seven days and one of boxes for total days, and
 * sends the claims for them. initUI reads both tracks from the table and the state from the
 * player's record, makes the day cells the first time, and then sets buttons, lights, covers and
 * boxes. Claims go out through WskMgr and change nothing here themselves; a change of
 * systemActivityInfo in the record brings initUI round again. Rewards are tied to their nodes by
 * place alone.
 */
import { type Label, type Node, type ProgressBar, register } from 'engine';
import { Math_floor } from 'client/Tool/define/numbers';
import type { Message } from 'client/Tool/netWork/protobufBundle/Message';
import { WskMgr } from 'client/Tool/netWork/WskMgr';
import type { SignRewardRow } from 'client/Script/data/economy/rows';
import SignExcel, { Track } from 'client/Script/data/SignExcel';
import { rowsOf } from 'client/Script/data/Table';
import { addCell } from 'client/Script/game/item/addCell';
import type { item_item } from 'client/Script/game/item/item_item';
import { hidePreview, showPreview } from 'client/Script/game/item/itemRow';
import { DataMgr } from 'client/Script/game/manager/DataMgr';
import { playerRecord } from 'client/Script/game/manager/record';
import { awardItems } from 'client/Script/game/util/missions';
import type { RewardChest } from './missions/RewardChest';
import { catchTouches } from './missions/touchCatcher';
import { TemplateUI } from './TemplateUI';

type SignIn = Message<'systemActivity.TotalDaySignInInfo'>;

/**
 * Rows keep the order of the table, and the screen relies on it: the first sevenDays row is day 1,
 * and the last row of total is the measure for the progress bar.
 */
export const rewardsOf = (track: Track): SignRewardRow[] =>
  rowsOf(SignExcel.signReward)
    .map(([, row]) => row)
    .filter(({ typeId }) => typeId === track);

/** A reward for each day of a week, and boxes for the days that add up. Closing the screen signs in, too. */
export class SignInUI extends TemplateUI {
  static ins: SignInUI;

  override shows = ['systemActivityInfo'] as const;

  slider_check!: ProgressBar;
  lbl_totalDay!: Label;
  /** The rewards' places, day after day. */
  icon_totalList: Node[] = [];
  // One for each day: the button that claims the reward, the cover of a claimed one, and the light behind today's.
  touch_iconNode: Node[] = [];
  cover_iconNode: Node[] = [];
  effect_iconNode: Node[] = [];
  box_totalList: RewardChest[] = [];
  lbl_totalList: Label[] = [];
  /** What a box holds. */
  awardList!: Node;
  upTouch: Node | null = null;

  dailyInfo: SignRewardRow[] = [];
  monthInfo: SignRewardRow[] = [];
  /** The rewards of the seven days, in their places. */
  dailyAwardItem: item_item[] = [];

  override start(): void {
    DataMgr.ins.isOpenedSignInUI = true;
    this.initUI();
    this.upTouch = catchTouches(this.node, this.upTouch, () => this.hideAward());
  }

  private get record(): SignIn | null | undefined {
    return playerRecord().systemActivityInfo?.totalDaySignInInfo;
  }

  override initUI(): void {
    this.hideAward();
    this.dailyInfo = rewardsOf(Track.sevenDays);
    this.monthInfo = rewardsOf(Track.total);
    const { record, monthInfo } = this;
    if (!record) return;
    this.lbl_totalDay.text = record.totalDays;
    // Cells are made once and stay for later openings; making them again would put a second cell
    // in each place.
    if (!this.dailyAwardItem.length) this.creatorItem();
    this.slider_check.progress = Math_floor(record.totalDays / monthInfo.at(-1)!.signDay);
    this.lbl_totalList.forEach((label, i) => (label.text = monthInfo[i].signDay));
    this.setTotalBoxEffect(record);
    this.setSevenIconEffect(record);
  }

  creatorItem(): void {
    // Awards are laid flat, so places match days only while each day yields one item. touchCover
    // counts on that too.
    const rewards = this.dailyInfo.flatMap(({ awardsId }) => awardItems(awardsId));
    this.dailyAwardItem = rewards.flatMap((reward, i) => {
      const item = addCell('item_sign', this.icon_totalList[i])?.getComponent<item_item>('item_item');
      item?.refresh(reward);
      return item ?? [];
    });
  }

  // --- the seven days ---

  setSevenIconEffect({ consecutiveDays, receiveState }: SignIn): void {
    const canClaim = receiveState === 0;
    // On consecutiveDays 3 with receiveState 0, days 1 and 2 are covered and day 3 has button and
    // light. Once receiveState is no longer 0, day 3 is covered as well and both go off.
    this.dailyInfo.forEach((_, i) => {
      const day = i + 1;
      const isToday = day === (consecutiveDays || 1);
      this.touch_iconNode[i].active = isToday && canClaim;
      // At consecutiveDays 0, day 1 stands in for today and stays lit even if there is nothing to
      // claim.
      this.effect_iconNode[i].active = isToday && (canClaim || !consecutiveDays);
      this.cover_iconNode[i].active = day < consecutiveDays || (day === consecutiveDays && !canClaim);
    });
  }

  touchSevenIcon(_touch: unknown, index: number | string): void {
    // The index counts from 0, so 2 is day 3. A tap on a day other than today's does nothing.
    if (Number(index) + 1 === (this.record?.consecutiveDays || 1)) this.checkTodaySign();
  }

  touchCover(_touch: unknown, index: number | string): void {
    this.dailyAwardItem[Number(index)]?.touchItem();
  }

  checkTodaySign(): void {
    if (this.record?.receiveState === 0) this.touchDay();
  }

  touchDay(): void {
    void WskMgr.ins.sendSevenDaySignReward();
  }

  // --- the days that add up ---

  setTotalBoxEffect(record: SignIn): void {
    this.box_totalList.forEach((box, i) => {
      const day = this.monthInfo[i].signDay;
      // With totalDays 10 and receiveDays [3], a box for day 3 is opened, one for day 7 due and
      // one for day 14 closed. Due must be asked first, as 'opened' is simply what remains.
      box.show(isDue(record, day) ? 'due' : record.totalDays < day ? 'closed' : 'opened');
    });
  }

  checkTotal(_touch: unknown, index: number | string): void {
    const { record } = this;
    const day = this.monthInfo[Number(index)]?.signDay;
    if (!record || !day) return;
    if (isDue(record, day)) this.touchTotal(day);
    else this.showTotalAward(Number(index));
  }

  touchTotal(dayNum: number): void {
    void WskMgr.ins.sendTotalDaySignReward(dayNum);
  }

  showTotalAward(index: number): void {
    const { box_totalList: boxes, monthInfo } = this;
    showPreview(this.awardList, awardItems(monthInfo[index].awardsId), boxes[index], boxes);
  }

  private hideAward(): void {
    hidePreview(this.awardList);
  }

  touchEnd(): void {
    // The claim is sent without waiting for its answer, so closing isn't held up.
    this.checkTodaySign();
    this.touchClose();
  }
}

const isDue = ({ totalDays, receiveDays }: SignIn, day: number): boolean =>
  totalDays >= day && !receiveDays.includes(day);

register('SignInUI', SignInUI);
