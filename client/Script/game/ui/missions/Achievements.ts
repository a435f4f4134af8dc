/*
 * Draws the player's points against the price of the chest and fills the list with the missions
 * whose turn has come. initAchieve reads it all anew and keeps the points, the price and the
 * sorted missions in fields. The look of the chest, a tap on it and the list's delegate work from
 * these fields, so new points count from the next initAchieve on.
 */
import { type Label, type Node, type ProgressBar, register } from 'engine';
import type { viewListView } from 'client/Tool/GridList/viewListView';
import { i18nMgr } from 'client/Tool/i18n/i18nMgr';
import { WskMgr } from 'client/Tool/netWork/WskMgr';
import MissionExcel from 'client/Script/data/MissionExcel';
import { achievementChest } from 'client/Script/formulas/achievementChest';
import { showPreview } from 'client/Script/game/item/itemRow';
import { DataMgr } from 'client/Script/game/manager/DataMgr';
import {
  awardItems,
  type Mission,
  MissionState,
  missionsOf,
  MissionType,
} from 'client/Script/game/util/missions';
import { byState, MissionTab } from './MissionTab';
import type { RewardChest } from './RewardChest';

/** The achievements, in chains that show one step after the other. Their points open a chest again and again. */
export class Achievements extends MissionTab {
  lbl_points!: Label;
  bar_achieve!: ProgressBar;
  chest!: RewardChest;
  nowAchieveNum = 0;
  /** Points that open the chest. */
  totalAchieveNum = 0;

  /** The missions in the order of the list. */
  nowAchieveList: Mission[] = [];

  initAchieve(): void {
    const { item, points: needed } = achievementChest();
    const points = DataMgr.ins.getItem(item);
    // Both numbers have to be stored before the chest is drawn, as isChestDue compares the fields.
    // With 30 of 50 points the bar stands at 0.6 and the chest is closed; at 50 it is due.
    this.nowAchieveNum = points;
    this.totalAchieveNum = needed;
    this.lbl_points.text = `${i18nMgr.t('task_achievePoint')} ${points}/${needed}`;
    this.bar_achieve.progress = points / needed;
    this.chest.show(this.isChestDue ? 'due' : 'closed');
    // The filter gives an array of its own, so sorting it in place leaves the one from missionsOf
    // alone. This has to come before show, since the delegate looks missions up by their index
    // here.
    this.nowAchieveList = visible(missionsOf(MissionType.achieve));
    this.soreAchieveList();
    this.show(this.nowAchieveList);
  }

  soreAchieveList(): void {
    this.nowAchieveList.sort(byState);
  }

  /** The list's delegate. */
  updateAchieve(_list: viewListView, index: number, cell: Node): void {
    this.bind(cell, this.nowAchieveList, index);
  }

  private get isChestDue(): boolean {
    return this.nowAchieveNum >= this.totalAchieveNum;
  }

  touchAchieveBoxItem(): void {
    if (this.isChestDue) void WskMgr.ins.sendMissionFinishReward();
    else this.showAchieveReward();
  }

  private showAchieveReward(): void {
    const { award } = achievementChest();
    showPreview(this.awardList, awardItems(award), this.chest);
  }
}

/** Those whose predecessor has been claimed. */
function visible(missions: readonly Mission[]): Mission[] {
  // Collected from the whole list first, so the order of the missions doesn't matter. If 2 follows
  // 1 and 3 follows 2, with 1 claimed and 2 running, then 1 and 2 are shown and 3 is held back.
  const claimed = new Set(
    missions.filter(({ state }) => state === MissionState.claimed).map(({ missionId }) => missionId),
  );
  return missions.filter(({ missionId }) => {
    // Without a row or a predecessor a mission starts its chain and is shown at once.
    const before = MissionExcel.mission[missionId]?.unlockId;
    return !before || claimed.has(before);
  });
}

register('Achievements', Achievements);
