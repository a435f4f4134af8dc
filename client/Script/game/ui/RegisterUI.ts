/*
 * Collects a phone number and a password, checks them, and sends them where the purpose of the
 * opening calls for. Logging in and making an account go over HTTP, and both replies run through
 * take, which either enters the game by toGame or complains. Binding goes over the game connection
 * instead and does not enter anew. toGame hides this screen and the login screen rather than
 * closing them, since a refusal may still need them; onRefused and onEntered settle which it is.
 * The elements found in onLoad must be there before start fills them.
 */
import { EditBox, Label, type Node, register, Toggle } from 'engine';
import { HttpService, type JsonReply } from 'client/Tool/httpRequest/HttpService';
import { i18nMgr } from 'client/Tool/i18n/i18nMgr';
import { WskMgr } from 'client/Tool/netWork/WskMgr';
import { PlayerTelemetryHelper } from 'client/Tool/playerTelemetry/PlayerTelemetryHelper';
import { loginRefusals, registerRefusals } from 'client/Script/data/accountRefusals';
import { GameConfig } from 'client/Script/data/GameConfig';
import { DataMgr } from 'client/Script/game/manager/DataMgr';
import { UIMgr } from 'client/Script/game/manager/UIMgr';
import { bindAccountEnum } from 'client/Script/game/type/Enum';
import { BtnTouchSwallow } from 'client/Script/game/util/BtnTouchSwallow';
import { click } from 'client/Script/game/util/click';
import { showTips } from 'client/Script/game/util/toasts';
import { type AccountForm, findMistake, isValidPhoneNumber } from './account/accountForm';
import { LoginScreen } from './account/LoginScreen';
import { LoginUI } from './LoginUI';

/**
 * The values are strings, yet they double as places: touchSwitchTap turns them into the index of
 * the toggle's child, so they must follow the order of those children.
 */
export enum RegisterModeEnum {
  LOGIN = '0',
  REGISTER = '1',
}

/**
 * Shown with its plus sign; the form takes the sign off before the number is sent.
 */
const countryCode = '+55';

/** Tells the player what to mend, above the lines to write in. */
const complain = (key: string) => showTips(i18nMgr.t(key), null, 300);

/**
 * Accounts with a phone number and a password: to log in with one, to make one, or, when it is opened with data, to
 * give one to the player who is playing.
 */
export class RegisterUI extends LoginScreen {
  edAccount!: EditBox;
  edPassword!: EditBox;
  edPassword2!: EditBox;
  lbl_phoneHead!: Label;
  /** The title. */
  lbl_login!: Label;
  loginPanel!: Node;
  registerPanel!: Node;
  toggle!: Node;
  /** The list of country codes. */
  headPanel!: Node;
  btn_facebook!: Node;
  btn_google!: Node;
  bindInfoList: readonly { name: string; id: bindAccountEnum }[] = [];

  override onLoad(): void {
    this.edAccount = this.at('all/edAccount', EditBox);
    this.edPassword = this.at('all/edPassword', EditBox);
    this.lbl_phoneHead = this.at('all/lbl_phoneHead', Label);
    this.lbl_login = this.at('all/title/lbl_login', Label);
    this.loginPanel = this.at('all/loginPanel');
    this.registerPanel = this.at('all/registerPanel');
    this.edPassword2 = this.at('all/registerPanel/edPassword2', EditBox);
    this.toggle = this.at('all/toggle');
    this.headPanel = this.at('all/headPanel');
    this.btn_facebook = this.at('all/loginPanel/btn_icon/btn_facebook');
    this.btn_google = this.at('all/loginPanel/btn_icon/btn_google');
  }

  override start(): void {
    this.bindInfoList = GameConfig.bindInfoList;
    // A button shows only if the configuration lists its way to bind, so an empty list hides both.
    const offers = (kind: bindAccountEnum) => this.bindInfoList.some(({ id }) => id === kind);
    this.btn_facebook.active = offers(bindAccountEnum.bind_faceBook);
    this.btn_google.active = offers(bindAccountEnum.bind_google);
    this.lbl_phoneHead.text = countryCode;
    this.edAccount.placeholder = i18nMgr.t('titleRegUI_phoneNumber');
    // Contacts hold numbers as "+55 (11) 98765-4321".
    this.edAccount.onPaste = (text) => text.replace(this.lbl_phoneHead.text, '').replace(/\D/g, '');
    this.edPassword.placeholder = i18nMgr.t('titleRegUI_password');
    this.edPassword2.placeholder = i18nMgr.t('titleRegUI_checkPwd');
    this.showUI();
    this.headPanel.active = false;
    this.headPanel.getComponent(BtnTouchSwallow)?.setCallback(() => (this.headPanel.active = false));
    // Called after the elements are set, as a tap would, to bring panels, title and toggle into
    // line. An opening to bind starts on the register side, and the lines below hide the toggle so
    // that the player stays there.
    this.touchSwitchTap(null, this.isBinding ? RegisterModeEnum.REGISTER : RegisterModeEnum.LOGIN);
    this.toggle.active = !this.isBinding;
    this.at('all/sign').active = this.isBinding;
  }

  override beforeCloseUI(): void {
    this.headPanel.getComponent(BtnTouchSwallow)?.clearCallback();
    this.headPanel.active = false;
  }

  private get isBinding(): boolean {
    // Any value but undefined counts as data, even null or 0.
    return this.ui_data !== undefined;
  }

  isValidPhoneNumber(text: string): boolean {
    return isValidPhoneNumber(text);
  }

  // --- taps ---

  touchSwitchTap(_event: unknown, mode: RegisterModeEnum): void {
    // Other values would leave both panels in a wrong state and point at no child of the toggle.
    if (mode !== RegisterModeEnum.LOGIN && mode !== RegisterModeEnum.REGISTER) return;
    const isLogin = mode === RegisterModeEnum.LOGIN;
    this.loginPanel.active = isLogin;
    this.registerPanel.active = !isLogin;
    this.lbl_login.text = i18nMgr.t(isLogin ? 'titleRegUI_login' : 'titleRegUI_register');
    this.toggle.children[Number(mode)].getComponent(Toggle)!.checked = true;
  }

  touchLogin(): void {
    this.login();
  }

  touchRegister(): void {
    this.register();
  }

  touchFacebook(): void {
    click();
    // Without an id from Facebook in the configuration, the tap has only its click.
    if (GameConfig.faceBookOpenId) this.toGame(null, GameConfig.faceBookOpenId);
  }

  touchGoogleLogin(): void {
    click();
  }

  /** To another guest account, in place of this screen. */
  touchGuest(): void {
    click();
    UIMgr.createResourceUI('LoginChangeUI', { opener: LoginUI.ins });
    this.closeUI();
  }

  touchHead(): void {
    this.headPanel.active = !this.headPanel.active;
  }

  override touchClose(): void {
    this.closeUI();
  }

  // --- accounts ---

  private get form(): AccountForm {
    // "+55" and "11987654321" make "5511987654321", so the account is digits alone as long as the
    // line holds digits alone.
    const account = this.lbl_phoneHead.text.replace('+', '') + this.edAccount.text;
    return { account, password: this.edPassword.text };
  }

  login(): void {
    // The getter reads the boxes anew at each use; taking the form once makes sure that what was
    // checked is what is sent.
    const { form } = this;
    if (this.hasMistake(form)) return;
    HttpService.ins.login(
      form.account,
      form.password,
      (reply) => this.take(reply, loginRefusals),
      this.onFailure,
    );
  }

  register(): void {
    // The second password is only for the check for mistakes and goes no further.
    const form = { ...this.form, again: this.edPassword2.text };
    if (this.hasMistake(form)) return;
    const { account, password } = form;
    // The player is already in the game here, so the request goes over the open connection and
    // neither take nor toGame runs.
    if (this.isBinding) return void WskMgr.ins.sendPlayerBindAccount(account, password);
    const take = (reply: JsonReply) => {
      // Reported only once take has accepted the reply, so a refused attempt does not count as a
      // registration.
      if (this.take(reply, registerRefusals)) PlayerTelemetryHelper.sendRegisterEvent();
    };
    HttpService.ins.register(account, password, take, this.onFailure);
  }

  /**
   * Complains as well as answers, so callers have only to stop on true.
   */
  private hasMistake(form: AccountForm): boolean {
    const mistake = findMistake(form);
    if (mistake) complain(mistake);
    return mistake !== null;
  }

  /** Goes on with the account that the service has opened; false when it has not. */
  private take({ code, data }: JsonReply, refusals: typeof loginRefusals): boolean {
    const openId = (data as { openId?: string } | undefined)?.openId;
    // The code may come as 0 or "0". Success also needs an account id, for without one there is
    // nothing to enter with.
    if (Number(code) === 0 && openId) {
      this.toGame(openId);
      return true;
    }
    const refusal = refusals[String(code)];
    if (refusal) complain(refusal);
    return false;
  }

  /**
   * An arrow function in a field, because it is handed over as a bare callback. The screen is
   * still open at this point, so the player can try again.
   */
  private readonly onFailure = (failure: JsonReply): void => {
    console.warn('The account service could not be reached:', failure);
    UIMgr.showTipsUI(i18nMgr.t('serverList_tips_fail'));
  };

  /** Enters the game with an account. The number and the password are kept nowhere. */
  toGame(openId: string | null, faceBookOpenId: string | null = null): void {
    // An entry through Facebook brings no account id, and then the stored one is left alone.
    if (openId) DataMgr.ins.setOpenIDAccount(openId);
    // One id at most goes out: a Facebook id takes the place of the account's.
    void WskMgr.ins.login(faceBookOpenId ? null : openId, faceBookOpenId);
    this.hideUI();
    LoginUI.ins?.hideUI();
    this.awaitLogin();
  }

  /** Here, or on the login screen. */
  protected override onRefused(): void {
    super.onRefused();
    // Undoes the hiding in toGame. The login screen may not exist, hence the question mark.
    LoginUI.ins?.showUI();
  }

  protected override onEntered(): void {
    this.closeUI();
    LoginUI.ins?.closeUI();
  }
}

register('RegisterUI', RegisterUI);
