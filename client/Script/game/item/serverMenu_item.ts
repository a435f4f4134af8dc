/*
 * Shows one entry of the server list's menu and, when tapped, asks the screen to switch to the
 * entry's page. refresh must come after onLoad, which collects the labels it writes to.
 */
import { Label, register } from 'engine';
import { knownScreen } from 'client/Script/game/util/liveScreen';
import { click } from 'client/Script/game/util/click';
import { NodeHelper } from 'client/Script/game/util/NodeHelper';

export interface MenuEntry {
  page: number;
  name: string;
}

/** Leads to a page of the server list. */
export class serverMenu_item extends NodeHelper {
  /** One for each state of the button. */
  lbl_serverName: Label[] = [];
  dataInfo: MenuEntry | null = null;

  override onLoad(): void {
    this.lbl_serverName = this.node.getComponentsInChildren(Label);
  }

  refresh(entry: MenuEntry): void {
    this.dataInfo = entry;
    // The same name goes to every label, so it stays right whichever state is showing.
    for (const label of this.lbl_serverName) label.text = entry.name;
  }

  touchSwitch(): void {
    click();
    if (this.dataInfo) knownScreen('SelectServerUI')?.switchPage(this.dataInfo.page);
  }
}

register('serverMenu_item', serverMenu_item);
