/*
 * Turns the day's points into a bar, the looks of the chests and a sorted list, beside a clock
 * that counts down to the end of the server's day. initDaily draws everything and starts the clock
 * anew; the points that it stores decide later whether a tap on a chest claims or shows a preview.
 * A chest is known by its threshold throughout: in the name of its node, in the argument of the
 * tap and as the id of its award.
 */
import { type Label, type Node, type ProgressBar, register } from 'engine';
import { diamonds } from 'client/Script/data/itemIds';
import { getEndOfDayTimestamp, getLastTimeFormat } from 'client/Tool/define/times';
import type { AlignmentArray } from 'client/Tool/AlignmentArray';
import type { viewListView } from 'client/Tool/GridList/viewListView';
import { i18nMgr } from 'client/Tool/i18n/i18nMgr';
import { WskMgr } from 'client/Tool/netWork/WskMgr';
import CommonExcel from 'client/Script/data/CommonExcel';
import { GameLanch } from 'client/Script/GameLanch';
import { showPreview } from 'client/Script/game/item/itemRow';
import { DataMgr } from 'client/Script/game/manager/DataMgr';
import {
  awardItems,
  dailyChests,
  type Mission,
  missionsOf,
  MissionType,
  openedDailyChest,
} from 'client/Script/game/util/missions';
import { byState, MissionTab } from './MissionTab';
import type { RewardChest } from './RewardChest';

/**
 * Points that fill the bar: 60 give 0.6, and 120 are held at 1.
 */
const allPoints = 100;

/** Today's missions. Their points open five chests. */
export class DailyMissions extends MissionTab {
  /** Time until the next missions. */
  lbl_time!: Label;
  /** Diamonds in today's chests. */
  lbl_dailyNum1!: AlignmentArray;
  lbl_points!: Label;
  slider_daily!: ProgressBar;
  /** The five chests. The name of each node ends with the points that open it. */
  icon_dailyList: RewardChest[] = [];
  points = 0;

  /** The missions in the order of the list. */
  totalDailyList: Mission[] = [];

  initDaily(): void {
    this.showDiamonds();
    this.countDown();
    const item = DataMgr.ins.getItemInfo(CommonExcel.common.missionDailyActiveItem);
    // If there is no such item, the points keep their last value, which is 0 at first.
    if (item) this.points = Number(item.num);
    this.lbl_points.text = this.points;
    this.slider_daily.progress = Math.min(1, this.points / allPoints);
    const opened = openedDailyChest();
    for (const chest of this.icon_dailyList) {
      const needed = pointsOf(chest);
      // Opened has to be tested first, because an opened chest has enough points as well. With 70
      // points and 40 as the highest opened threshold, 20 and 40 are opened, 60 is due and 80 is
      // closed.
      chest.show(needed <= opened ? 'opened' : this.points >= needed ? 'due' : 'closed');
    }
    this.totalDailyList = missionsOf(MissionType.daily);
    this.soreDailyList();
    this.show(this.totalDailyList);
  }

  soreDailyList(): void {
    this.totalDailyList.sort(byState);
  }

  /** The list's delegate. */
  updateDaily(_list: viewListView, index: number, cell: Node): void {
    this.bind(cell, this.totalDailyList, index);
  }

  private showDiamonds(): void {
    const items = dailyChests().flatMap(({ num }) => awardItems(num));
    const won = items.filter(({ id }) => id === diamonds);
    // Other items in the chests don't count. The sum starts at 0, so chests without diamonds show
    // "0".
    this.lbl_dailyNum1.setString([String(won.reduce((sum, { num }) => sum + num, 0))]);
  }

  private countDown(): void {
    const end = getEndOfDayTimestamp(GameLanch.ins.getServerTime());
    // Without this each initDaily would leave one more timer running. The end is worked out once,
    // so after midnight the clock stays at zero until initDaily runs again.
    this.unscheduleAll();
    this.refreshDailyTime(end);
    this.schedule(() => this.refreshDailyTime(end), 1);
  }

  refreshDailyTime(end: number): void {
    const left = Math.max(0, end - GameLanch.ins.getServerTime());
    const text = ` ${i18nMgr.t('task_daily_time')}  ${getLastTimeFormat(left)}`;
    this.lbl_time.text = text;
  }

  touchDailyBoxItem(_touch: unknown, points: string): void {
    const needed = Number(points);
    // With 70 points and 40 opened, a tap on 60 claims, while 40 and 80 show what they hold. The
    // request doesn't say which chest was tapped.
    if (this.points >= needed && needed > openedDailyChest()) void WskMgr.ins.sendMissionDayActiveReward();
    else this.showDailyReward(needed);
  }

  private showDailyReward(points: number): void {
    const chest = this.icon_dailyList.find((one) => pointsOf(one) === points);
    const award = dailyChests().find(({ id }) => id === points);
    if (chest && award) showPreview(this.awardList, awardItems(award.num), chest, this.icon_dailyList);
  }
}

/**
 * Joins all digits of the name: "box_60" gives 60, but "box2_60" would give 260, so a name may
 * hold no other digits. A name without digits gives 0.
 */
const pointsOf = ({ node }: RewardChest): number => Number(node.name.replace(/\D/g, ''));

register('DailyMissions', DailyMissions);
