import { Component, type Node, register } from 'engine';
import { showList } from 'client/Tool/GridList/showList';
import type { viewListView } from 'client/Tool/GridList/viewListView';
import { GameConfig } from 'client/Script/data/GameConfig';
import type { BindEntry, item_bind } from 'client/Script/game/item/item_bind';

/** The ways in which an account can be bound, as the settings show them. */
export class settingBind extends Component {
  viewListView!: viewListView;
  bindInfoList: readonly BindEntry[] = [];

  initUI(): void {
    this.bindInfoList = GameConfig.bindInfoList;
    showList(this.viewListView, this.bindInfoList.length);
  }

  /** Called by the list. */
  updateItem(_list: unknown, index: number, cell: Node): void {
    const entry = this.bindInfoList[index];
    if (entry) cell.getComponent<item_bind>('item_bind')?.refresh(entry);
  }

  hide(): void {
    this.node.active = false;
  }
}

register('settingBind', settingBind);
