import { type EditBox, type Label, register } from 'engine';
import { HttpService } from 'client/Tool/httpRequest/HttpService';
import { i18nMgr } from 'client/Tool/i18n/i18nMgr';
import { WskMgr } from 'client/Tool/netWork/WskMgr';
import { AudiosMgr } from 'client/Script/game/manager/AudiosMgr';
import { DataMgr } from 'client/Script/game/manager/DataMgr';
import { UIMgr } from 'client/Script/game/manager/UIMgr';
import { AudioEnum } from 'client/Script/game/type/Enum';
import { GameUtil } from 'client/Script/game/util/GameUtil';
import { LoginScreen } from './account/LoginScreen';
import type { TemplateUI } from './TemplateUI';

/** Goes on as another guest, whose id the player has brought along. */
export class LoginChangeUI extends LoginScreen {
  /** Who the device plays as. */
  ed_cur!: Label;
  /** Who it is to be. */
  ed_cha!: EditBox;

  override isPlayAnimation = true;

  override start(): void {
    this.ed_cur.text = `UID:${DataMgr.ins.getTouristAccount() ?? ' –'}`;
  }

  touchChangeLogin(): void {
    const guest = this.ed_cha.text.trim();
    if (!guest || this.isCurrent(guest)) return;
    AudiosMgr.play(AudioEnum.sound_touch);
    // A guest whom the servers don't know would be made anew, and take the place of the one on this device.
    HttpService.ins.requestGetParamMyServerUrl(
      guest,
      ({ data }) => {
        if (Array.isArray(data) && data.length) this.logIn(guest);
        else GameUtil.showTips(i18nMgr.t('register_accountNotFound_tips'));
      },
      () => UIMgr.showTipsUI(i18nMgr.t('serverList_tips_fail')),
    );
  }

  /** With an account on the device, its guest waits to be taken up again. */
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
    (this.ui_parent as TemplateUI | undefined)?.closeUI();
    GameUtil.showTips('switch account success');
  }

  touchClose(): void {
    AudiosMgr.play(AudioEnum.sound_touch);
    this.closeUI();
  }
}

register('LoginChangeUI', LoginChangeUI);
