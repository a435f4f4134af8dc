import { Component, type Node } from 'engine';
import { showList } from 'client/Tool/GridList/showList';
import type { viewListView } from 'client/Tool/GridList/viewListView';
import type { MissionCell } from 'client/Script/game/item/MissionCell';
import { hidePreview } from 'client/Script/game/item/itemRow';
import { PoolMgr } from 'client/Script/game/manager/PoolMgr';
import { type Mission, MissionState } from 'client/Script/game/util/missions';

/** What can be claimed comes first, what is done with last. */
const order = [MissionState.complete, MissionState.running, MissionState.claimed];

/** A page of the missions: a list, and chests above it that show what they hold. */
export abstract class MissionTab extends Component {
  list: viewListView | null = null;
  /** Shows what a chest holds. */
  awardList: Node | null = null;
  shown: Mission[] = [];

  /** Shows the player's missions as they are now. */
  abstract draw(): void;

  protected show(missions: readonly Mission[]): void {
    this.shown = [...missions].sort(
      (a, b) => order.indexOf(a.state) - order.indexOf(b.state) || a.missionId - b.missionId,
    );
    if (this.list) showList(this.list, this.shown.length);
  }

  /** The list's delegate. */
  updateCell(list: viewListView, index: number, cell: Node): void {
    const mission = this.shown[index];
    if (mission) cell.getComponent<MissionCell>(list.poolKey)?.refresh(mission, index);
  }

  hidePreview(): void {
    if (this.awardList) hidePreview(this.awardList);
  }

  /** Every cell draws itself anew the next time; those that are out of sight are made anew. */
  forgetCells(): void {
    const { list } = this;
    if (!list) return;
    PoolMgr.ins.clearPool(list.poolKey);
    for (const cell of list.content?.children ?? []) {
      const mission = cell.getComponent<MissionCell>(list.poolKey);
      if (mission) mission.missionId = -1;
    }
  }
}
