import { director, Label, type Node, register, ScrollView, Slider, Sprite } from 'engine';
import { WskMgr } from 'client/Tool/netWork/WskMgr';
import { AlgoMath } from 'client/Script/AlgoMath';
import CommonExcel from 'client/Script/data/CommonExcel';
import Language from 'client/Script/data/Language';
import { rowsOf } from 'client/Script/data/Table';
import { addCell } from 'client/Script/game/item/addCell';
import { GameLanch } from 'client/Script/GameLanch';
import type { item_language } from 'client/Script/game/item/item_language';
import { AudiosMgr } from 'client/Script/game/manager/AudiosMgr';
import { LoginMgr } from 'client/Script/game/manager/LoginMgr';
import { playerRecord } from 'client/Script/game/manager/record';
import { ResMgr } from 'client/Script/game/manager/ResMgr';
import { ServerMgr } from 'client/Script/game/manager/ServerMgr';
import { UIMgr } from 'client/Script/game/manager/UIMgr';
import { GamesUIFloorEnum, GamesUINameEnum } from 'client/Script/game/type/Enum';
import { openUrl } from 'client/Script/game/util/addresses';
import { click } from 'client/Script/game/util/click';
import { showPhoto } from './hall/showPhoto';
import { settingBind } from './settingBind';
import { TemplateUI } from './TemplateUI';

/** Taps on the developers' button within so many seconds, beyond which their panel opens. */
const fewTaps = 10;
const tapTime = 5;

/** The pilot's profile, and what the player can set. */
export class SettingUI extends TemplateUI {
  static ins: SettingUI | null = null;

  /** The languages to choose from. */
  sv!: ScrollView;
  lbl_name!: Label;
  lbl_ID!: Label;
  lbl_fight!: Label;
  head!: Sprite;
  slider_music!: Slider;
  slider_sound!: Slider;
  /** The ways to bind the account, over the rest. */
  bindNode!: Node;
  bindFun!: settingBind;
  touchTestTime = 0;

  override onLoad(): void {
    this.sv = this.at('all/sv', ScrollView);
    this.lbl_name = this.at('all/lbl_name', Label);
    this.lbl_ID = this.at('all/lbl_ID', Label);
    this.lbl_fight = this.at('all/lbl_fight', Label);
    this.head = this.at('all/head', Sprite);
    this.slider_music = this.at('all/slider_music', Slider);
    this.slider_sound = this.at('all/slider_sound', Slider);
    this.bindNode = this.at('all/bindNode');
    this.bindFun = this.bindNode.getComponent(settingBind)!;
  }

  override beforeCloseUI(): void {
    this.unscheduleAll();
    this.touchTestTime = 0;
  }

  override initUI(): void {
    this.showLanguages(false);
    this.bindNode.active = false;
    const player = playerRecord().playerInfo;
    this.lbl_name.text = player?.name ?? '';
    this.lbl_ID.text = `ID: ${player?.id ?? ''}`;
    this.lbl_fight.text = `F${AlgoMath.getPower()}`;
    showPhoto(this.head);
    this.at('all/btn_Set_sditor').active = ResMgr.getUIPrefab(GamesUINameEnum.UI_NAMECHANGE) !== null;
    this.slider_music.progress = AudiosMgr.getSavedMusicVolume();
    this.slider_sound.progress = AudiosMgr.getSavedEffectsVolume();
  }

  // --- sound ---

  sliderMusicListen(slider: Slider): void {
    AudiosMgr.setMusicVolume(slider.progress);
  }

  sliderSoundListen(slider: Slider): void {
    AudiosMgr.setEffectsVolume(slider.progress);
  }

  // --- language ---

  /** Shows the languages, or hides them. */
  touchLanguageEnd(): void {
    click();
    this.showLanguages(!this.sv.node.active);
  }

  private showLanguages(isShown: boolean): void {
    this.sv.node.active = isShown;
    this.sv.content!.clearChildren(true);
    if (isShown) this.scheduleOnce(this.listLanguages);
  }

  private readonly listLanguages = (): void => {
    for (const [, language] of rowsOf(Language.main)) {
      const node = addCell('item_language', this.sv.content);
      node?.getComponent<item_language>('item_language')?.refresh(language);
    }
  };

  // --- the account ---

  touchUrl(): void {
    const { urlPrivacyAgreement: url } = CommonExcel.common;
    if (url) openUrl(url);
  }

  /** The page is told a guest's id, which nobody knows by heart. No server sees what follows the #. */
  touchDelete(): void {
    const { urlDeleteAccount: url } = CommonExcel.common;
    const guest = playerRecord().playerInfo?.touristId;
    if (url) openUrl(guest ? `${url}#${guest}` : url);
  }

  touchChangeName(): void {
    UIMgr.SubSubUI(GamesUINameEnum.UI_NAMECHANGE);
  }

  touchBind(): void {
    this.showLanguages(false);
    this.bindNode.active = true;
    this.bindFun.initUI();
  }

  /** Back to the login screen. */
  touchSwitchAccount(): void {
    WskMgr.ins.firstGame = true;
    LoginMgr.loginOut();
    // Also when this screen closes in the same frame, and while a battle is paused.
    director.clock.after(0, () => GameLanch.ins.restartGame());
  }

  /** A burst of taps opens the developers' panel, where the server lets them in. */
  touchTestEnd(): void {
    if (!ServerMgr.ins.isDeveloper) return;
    if (this.touchTestTime === 0) this.scheduleOnce(this.forgetTaps, tapTime);
    this.touchTestTime++;
    if (this.touchTestTime <= fewTaps) return;
    UIMgr.createUI('TestUI', { floor: GamesUIFloorEnum.UIFLOOR_TOP });
  }

  private readonly forgetTaps = (): void => {
    this.touchTestTime = 0;
  };

  touchEnd(): void {
    this.closeUI();
  }
}

register('SettingUI', SettingUI);
