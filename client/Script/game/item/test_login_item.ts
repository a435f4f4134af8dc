import { Label, register } from 'engine';
import { BaseScrollViewItem } from 'client/Tool/gameWork/BaseScrollViewItem';
import type { TemplateUI } from 'client/Script/game/ui/TemplateUI';
import { setNetUrl } from 'client/Script/game/util/addresses';

export interface LineEntry {
  str: string;
  /** Of the login-server table. */
  key: string | number;
  /** The screen that lists the line. */
  owner?: TemplateUI | null;
}

/** For developers: switches to a line of login servers. */
export class test_login_item extends BaseScrollViewItem {
  lbl_num!: Label;
  info: LineEntry | null = null;

  override onLoad(): void {
    super.onLoad();
    this.lbl_num = this.at('lbl_num', Label);
  }

  refresh(entry: LineEntry): void {
    this.info = entry;
    this.lbl_num.text = entry.str;
  }

  touch(): void {
    if (this.info && setNetUrl(this.info.key)) this.info.owner?.closeUI();
  }
}

register('test_login_item', test_login_item);
