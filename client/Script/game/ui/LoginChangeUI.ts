import { type EditBox, type Label, register } from 'engine';
import { HttpService } from 'client/Tool/httpRequest/HttpService';
import { i18nMgr } from 'client/Tool/i18n/i18nMgr';
import { WskMgr } from 'client/Tool/netWork/WskMgr';
import { DataMgr } from 'client/Script/game/manager/DataMgr';
import { UIMgr } from 'client/Script/game/manager/UIMgr';
import { click } from 'client/Script/game/util/click';
import { say } from 'client/Script/game/util/say';
import { showTips } from 'client/Script/game/util/toasts';
import { LoginScreen } from './account/LoginScreen';
import type { TemplateUI } from './TemplateUI';

/** Goes on as another guest, whose id the player has brought along. */
export class LoginChangeUI extends LoginScreen {
  /** Id of the guest who plays on this device. */
  ed_cur!: Label;
  /** Id of the guest who is to play. */
  ed_cha!: EditBox;

  declare ui_parent?: TemplateUI;

  override start(): void {
    this.ed_cur.text = `UID:${DataMgr.ins.getTouristAccount() ?? ' –'}`;
  }

  touchChangeLogin(): void {
    const guest = this.ed_cha.text.trim();
    if (!guest || this.isCurrent(guest)) return;
    click();
    // A guest whom the servers don't know would be made anew, and take the place of the one on this device.
    HttpService.ins.requestGetParamMyServerUrl(
      guest,
      ({ data }) => {
        if (Array.isArray(data) && data.length) this.logIn(guest);
        else say('register_accountNotFound_tips');
      },
      () => this.node.live && UIMgr.showTipsUI(i18nMgr.t('serverList_tips_fail')),
    );
  }

  /** While an account plays on the device, its guest can be chosen like any other. */
  private isCurrent(guest: string): boolean {
    return guest === DataMgr.ins.getTouristAccount() && !DataMgr.ins.getOpenIDAccount();
  }

  private logIn(guest: string): void {
    if (!this.node.live || this.ui_closeing) return;
    this.awaitLogin();
    void WskMgr.ins.touristLogin(guest);
  }

  protected override onEntered(): void {
    // Else the next start would bring the account back.
    DataMgr.ins.setOpenIDAccount(null);
    this.closeUI();
    this.ui_parent?.closeUI();
    showTips('switch account success');
  }
}

register('LoginChangeUI', LoginChangeUI);
