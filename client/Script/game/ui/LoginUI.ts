import { Label, register, Sprite, Toggle } from 'engine';
import { AlignmentArray } from 'client/Tool/AlignmentArray';
import { device } from 'client/Tool/device';
import { i18nMgr } from 'client/Tool/i18n/i18nMgr';
import { LocalManager } from 'client/Tool/LocalManager';
import CommonRes from 'client/Script/data/CommonRes';
import { GamePlatform } from 'client/Script/data/GameConfig';
import { DataMgr } from 'client/Script/game/manager/DataMgr';
import { LoginMgr } from 'client/Script/game/manager/LoginMgr';
import { ServerMgr } from 'client/Script/game/manager/ServerMgr';
import { UIMgr } from 'client/Script/game/manager/UIMgr';
import { TipsEnum } from 'client/Script/game/type/Enum';
import { click } from 'client/Script/game/util/click';
import { getGamePlatform } from 'client/Script/game/util/platform';
import { say } from 'client/Script/game/util/say';
import { loadHall } from 'client/Script/launch/loadAhead';
import { LoginScreen } from './account/LoginScreen';

const waitForList = 0.1;
/** Seconds from one look at the chosen server to the next. */
const refreshEvery = 0.2;
const forbiddenKey = 'told_that_nothing_is_kept';

/** The door to the game: which server it will be, and the button that leads there. */
export class LoginUI extends LoginScreen {
  static ins: LoginUI | null = null;

  /** The line of agreement to the terms. */
  lbl_tipWhite!: AlignmentArray;
  /** Whether the terms are accepted. */
  isTips = true;
  dt = 0;
  /** Pictures of the server's light by their number. */
  stateList = new Map<number, string>();
  serverID = 0;

  private lbl_lineName!: Label;
  private img_ServerLight!: Sprite;

  override onLoad(): void {
    this.lbl_lineName = this.at('all/btn_Server/lbl_lineName', Label);
    this.img_ServerLight = this.at('all/img_ServerLight', Sprite);
  }

  override onDestroy(): void {
    if (LoginUI.ins === this) LoginUI.ins = null;
  }

  override start(): void {
    this.lbl_lineName.text = '';
    this.hideUI();
    this.stateList = ServerMgr.ins.getStateSpfList();
    this.schedule(this.updateIsGetUrl, waitForList);
    this.updateIsGetUrl();
  }

  override update(delta: number): void {
    this.dt += delta;
    if (this.dt <= refreshEvery) return;
    this.dt = 0;
    if (ServerMgr.ins.isGetUrl) this.updateUI(true);
  }

  override beforeCloseUI(): void {
    this.unschedule(this.updateIsGetUrl);
  }

  /** Nobody can log in before there is a server to go to. */
  private readonly updateIsGetUrl = (): void => {
    if (!ServerMgr.ins.isGetUrl) return;
    this.unschedule(this.updateIsGetUrl);
    this.updateUI();
    this.showUI();
    if (LocalManager.isForbidden && LocalManager.checkFirstTime(forbiddenKey)) {
      UIMgr.showTipsUI({ msg: i18nMgr.t('loginUI_notKept'), type: TipsEnum.OK, isTouchBgClose: true });
    }
  };

  override showUI(): void {
    // This button lies over the one for guests, who may just have lost their account.
    this.at('all/btn_login').active = device.isNative && Boolean(LoginMgr.account);
    super.showUI();
  }

  /** Shows the chosen server as the list has it now. */
  updateUI(fromTimer = false): void {
    const servers = ServerMgr.ins;
    const info = servers.getServerInfo();
    if (!info) return;
    servers.nowServerState = servers.getShowStateSpfNumber(info.state, info.type);
    this.at('all/btn_BEBUG').active = servers.isDeveloper;
    this.img_ServerLight.picture = this.stateList.get(servers.nowServerState ?? 0) ?? '';
    this.lbl_lineName.text = info.name;
    servers.applyServerUrl(info.url);
    if (!fromTimer) this.initUI();
    this.lbl_tipWhite.setString([i18nMgr.t('loginUI_white'), i18nMgr.t('loginUI_yellow')]);
  }

  /** The terms count as accepted each time the screen opens. */
  override initUI(): void {
    this.isTips = true;
    this.at('all/terms/tg_btn', Toggle).checked = true;
    if (!DataMgr.ins.getAgreement()) DataMgr.ins.setAgreement(true);
  }

  /** Shows the name of a newly chosen server, or of a developer's line. */
  switchUrlName(): void {
    this.serverID = ServerMgr.ins.getServerID();
    this.lbl_lineName.text = CommonRes.loginUrl[this.serverID]?.name ?? ServerMgr.ins.getServerName();
  }

  // --- logging in ---

  /** With the account of the platform that the game runs on. */
  touchEnd(): void {
    if (!this.checkTerms()) return;
    this.awaitLogin();
    const platform = getGamePlatform();
    if (platform === GamePlatform.ANDROID_GOOGLE || platform === GamePlatform.APPLE) LoginMgr.login();
    else if (platform !== GamePlatform.ANDROID_H5PAY) LoginMgr.touristLogin();
    click();
  }

  /** At once: with the account that the device remembers, or as a guest. */
  touchTouristLogin(): void {
    if (!ServerMgr.ins.isServerAvailable()) {
      say('loginUI_closed');
      return;
    }
    if (!this.checkTerms()) return;
    this.awaitLogin();
    click();
    if (DataMgr.ins.getOpenIDAccount()) LoginMgr.login();
    else LoginMgr.touristLogin();
  }

  private checkTerms(): boolean {
    this.isTips = DataMgr.ins.getAgreement();
    if (!this.isTips) say('loading_tipsAgree');
    return this.isTips;
  }

  // --- the other controls ---

  touchToggle(): void {
    this.isTips = !this.isTips;
    click();
    DataMgr.ins.setAgreement(this.isTips);
  }

  touchChoseLine(): void {
    this.open('SelectServerUI');
  }

  /** Who has an account has won the first battle. */
  touchSwitchAccounts(): void {
    this.open('RegisterUI');
    void loadHall();
  }

  touchTips(): void {
    this.open('LoginTipsUI');
  }

  /** To the developers' own login. */
  touchDEBUG(): void {
    this.open('TestLoginUI');
    this.closeUI();
  }

  private open(screen: string): void {
    UIMgr.createResourceUI(screen, { opener: this });
    click();
  }
}

register('LoginUI', LoginUI);
