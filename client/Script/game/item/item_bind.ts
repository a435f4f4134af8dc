import { Label, type Node, register, Sprite } from 'engine';
import { BaseScrollViewItem } from 'client/Tool/gameWork/BaseScrollViewItem';
import { i18nMgr } from 'client/Tool/i18n/i18nMgr';
import { DataMgr } from 'client/Script/game/manager/DataMgr';
import { ServerMgr } from 'client/Script/game/manager/ServerMgr';
import { UIMgr } from 'client/Script/game/manager/UIMgr';
import { bindAccountEnum, GamesUIFloorEnum } from 'client/Script/game/type/Enum';

export interface BindEntry {
  /** A text key. */
  name: string;
  id: bindAccountEnum;
}

const { bind_account, bind_faceBook, bind_google } = bindAccountEnum;

/** Ways with an icon each, and how to tell whether the account is bound that way. */
const ways: [bindAccountEnum, () => boolean][] = [
  [bind_account, () => Boolean(DataMgr.ins.getOpenIDAccount())],
  [bind_faceBook, () => Boolean(ServerMgr.ins.loginConfig?.faceBookOpenId)],
  [bind_google, () => false],
];

/** A way to bind the account, and whether that has been done. */
export class item_bind extends BaseScrollViewItem {
  icon!: Sprite;
  lbl_name!: Label;
  btn_bind!: Node;
  /** Lies on the button, or stands alone. */
  lbl_tips!: Label;
  /** Pictures of phone, Facebook and Google. */
  iconList: string[] = [];
  Id = '';

  override onLoad(): void {
    this.icon = this.at('icon', Sprite);
    this.lbl_name = this.at('lbl_name', Label);
    this.btn_bind = this.at('btn_bind');
    this.lbl_tips = this.at('lbl_tips', Label);
  }

  refresh(entry?: BindEntry): void {
    if (!entry) return;
    this.lbl_name.text = i18nMgr.t(entry.name);
    this.Id = entry.id;
    this.checkIsBind();
  }

  checkIsBind(): void {
    const index = ways.findIndex(([id]) => id === this.Id);
    if (index < 0) return;
    const isBound = ways[index][1]();
    this.icon.picture = this.iconList[index];
    this.btn_bind.active = !isBound;
    this.lbl_tips.text = i18nMgr.t(isBound ? 'tips_SettingBinding' : 'tips_SettingBtnBind');
  }

  touchBind(): void {
    if (this.Id !== bind_account) return;
    const { UIFLOOR_THREE } = GamesUIFloorEnum;
    UIMgr.createResourceUI('RegisterUI', { data: 1, opener: this, floor: UIFLOOR_THREE });
  }
}

register('item_bind', item_bind);
