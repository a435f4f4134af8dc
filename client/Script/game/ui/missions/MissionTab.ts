import { Component, type Node } from 'engine';
import { showList } from 'client/Tool/GridList/showList';
import type { viewListView } from 'client/Tool/GridList/viewListView';
import type { MissionCell } from 'client/Script/game/item/MissionCell';
import { hidePreview } from 'client/Script/game/item/itemRow';
import { PoolMgr } from 'client/Script/game/manager/PoolMgr';
import { type Mission, MissionState } from 'client/Script/game/util/missions';

/** What can be claimed comes first, what is done with last. */
const order = [MissionState.complete, MissionState.running, MissionState.claimed];

export const byState = (a: Mission, b: Mission): number =>
  order.indexOf(a.state) - order.indexOf(b.state) || a.missionId - b.missionId;

/** A page of the missions: a list, and chests above it that show what they hold. */
export abstract class MissionTab extends Component {
  list!: viewListView;
  /** Shows what a chest holds. */
  awardList!: Node;

  protected show(missions: readonly Mission[]): void {
    showList(this.list, missions.length);
  }

  protected bind(cell: Node, missions: readonly Mission[], index: number): void {
    const mission = missions[index];
    if (mission) cell.getComponent<MissionCell>(this.list.poolKey)?.refresh(mission, index);
  }

  hidePreview(): void {
    hidePreview(this.awardList);
  }

  /** Makes every cell draw itself anew at the next `refresh`, and throws away those that wait in the pool. */
  forgetCells(): void {
    const { list } = this;
    PoolMgr.ins.clearPool(list.poolKey);
    for (const cell of list.content?.children ?? []) {
      const mission = cell.getComponent<MissionCell>(list.poolKey);
      if (mission) mission.missionId = -1;
    }
  }
}
