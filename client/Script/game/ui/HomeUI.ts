/*
 * Draws the first page of the hall and leads from it to the other windows. The start sets up the
 * scenery, the plane and the idle chest, then initUI fills in all that depends on the player's
 * progress: unlocked buttons, fight power, money and level. Two offers, a finger on the missions
 * and the sign-in window, are put off until after that and decide for themselves whether they are
 * due. Taps either open a window over the page or go through MainUI, which handles the jumps
 * between pages.
 */
import { Label, type Node, register, Skeleton, Sprite } from 'engine';
import type { Reward } from 'client/Script/data/GameInfo';
import { diamonds, gold } from 'client/Script/data/itemIds';
import { i18nMgr } from 'client/Tool/i18n/i18nMgr';
import { AlgoMath } from 'client/Script/AlgoMath';
import { DataMgr } from 'client/Script/game/manager/DataMgr';
import { FingerGuideEnum, FingerMgr } from 'client/Script/game/manager/FingerMgr';
import { GameMgr } from 'client/Script/game/manager/GameMgr';
import { isUnlock } from 'client/Script/game/manager/game/unlocks';
import { PoolMgr } from 'client/Script/game/manager/PoolMgr';
import { playerRecord } from 'client/Script/game/manager/record';
import { UIMgr } from 'client/Script/game/manager/UIMgr';
import { GamesUINameEnum, GameUnlockEnum } from 'client/Script/game/type/Enum';
import { liveScreen } from 'client/Script/game/util/liveScreen';
import { click } from 'client/Script/game/util/click';
import { prefabOf } from 'client/Script/game/util/prefabOf';
import { showPlane } from 'client/Script/game/util/showAsset';
import { bgMove } from 'client/Script/game/war/bgMove';
import { autoPlay } from './hall/autoPlay';
import { IdleChest } from './hall/IdleChest';
import { shopJump } from './hall/jumps';
import { showPhoto } from './hall/showPhoto';
import { MainUI } from './MainUI';
import { TemplateUI } from './TemplateUI';

/** The hall's first page: the player's plane over the sea, and the ways to everything else. */
export class HomeUI extends TemplateUI {
  static ins: HomeUI;

  override shows = ['itemPackage', 'playerEquipInfos', 'planeInfos', 'mainLevelInfo'] as const;

  override isAddRemoveUI = false;

  lbl_gold!: Label;
  lbl_diamond!: Label;
  lbl_level!: Label;
  lbl_fight!: Label;
  /** The plane that the player flies. */
  player!: Skeleton;
  btn_mail!: Node;
  btn_record!: Node;
  btn_rw!: Node;
  bg!: Node;
  bgnode: Node | null = null;
  bgmove: bgMove | null = null;

  /** For a level number to test. Nothing in the game shows it. */
  ed!: Node;

  /** The scene in which the player's plane flies. */
  antoPlay!: autoPlay;

  /** What the squadron brings in while the player is away. */
  chest!: IdleChest;

  override onLoad(): void {
    this.lbl_gold = this.at('top/gold/lbl_gold', Label);
    this.lbl_diamond = this.at('top/diamond/lbl_diamond', Label);
    this.lbl_level = this.at('bottom/start/btn_fight/face/lbl_level', Label);
    this.lbl_fight = this.at('top/btn_head/lbl_fight', Label);
    // Lies inside the antoPlay scene fetched below, so the skeleton that start gives its look is
    // the one in that scene.
    this.player = this.at('bottom/antoPlay/player', Skeleton);
    this.btn_mail = this.at('bottom/btn_mail');
    this.btn_record = this.at('bottom/btn_record');
    this.btn_rw = this.at('bottom/btn_rw');
    this.antoPlay = this.at('bottom/antoPlay', autoPlay);
    this.chest = this.at('bottom/box', IdleChest);
    this.bg = this.at('bg');
    this.ed = this.at('ed');
  }

  override start(): void {
    this.showBackground();
    showPlane(this.player, AlgoMath.getDrivePlaneId(), 'idle');
    showPhoto(this.at('top/btn_head/head', Sprite));
    this.chest.clearGold();
    this.antoPlay.playSpine();
    this.initUI();
  }

  private showBackground(): void {
    // The background is kept once made, so a repeated start only calls initMove on it. If the pool
    // gave none, bgnode is still null and the next start asks again.
    if (this.bgnode) return this.bgmove?.initMove();
    const prefab = prefabOf('bg/gameGBHome');
    this.bgnode = PoolMgr.get(prefab, this.bg);
    this.bgnode?.setPosition(0, 0, 0);
    this.bgmove = this.bgnode?.getComponent(bgMove) ?? null;
  }

  override initUI(): void {
    // Comes before the two offers below, which go by whether their button is active: a locked
    // feature is neither pointed at nor opened.
    this.updateUIUnlock();
    DataMgr.ins.initGameInformation();
    this.updateFightPower();
    this.lbl_gold.text = String(DataMgr.ins.getItem(gold));
    this.lbl_diamond.text = String(DataMgr.ins.getItem(diamonds));
    this.chest.checkBoxProgress();
    this.updateLevel();
    // Both offers run after this method has finished, and test their conditions at that moment,
    // not now.
    this.scheduleOnce(this.pointAtMissions);
    this.scheduleOnce(this.offerSignIn);
  }

  updateUIUnlock(): void {
    this.btn_rw.active = isUnlock(GameUnlockEnum.TaskUI);
    this.btn_mail.active = isUnlock(GameUnlockEnum.MailUI);
    this.btn_record.active = isUnlock(GameUnlockEnum.SignInUI);
  }

  updateFightPower(): void {
    this.lbl_fight.text = AlgoMath.getPower();
  }

  updateLevel(): void {
    this.lbl_level.text = i18nMgr.t('main_Level') + GameMgr.ins.level;
  }

  /** Until the player has seen the missions. */
  private readonly pointAtMissions = (): void => {
    // An arrow field, like offerSignIn, so that it keeps its `this` when the scheduler calls it.
    const { btn_rw: button } = this;
    if (!button.active || DataMgr.ins.checkotherGuideOver(FingerGuideEnum.guide_btn)) return;
    // The finger is placed relative to the button, half a button's width along x, and belongs to
    // it as its parent.
    const finger = FingerMgr.ins.addFinger(FingerGuideEnum.guide_btn, { x: button.width / 2, y: 0 }, button);
    // It comes from the right: picture and name stay free.
    if (finger) finger.angle = 54;
  };

  /** Opens the sign-in by itself, once, while today's reward waits. How a battle has ended is seen first. */
  private readonly offerSignIn = (): void => {
    // The player may have left the page between the scheduling and this call, or while a battle's
    // result was showing.
    if (!this.node.live) return;
    const result = liveScreen('VictoryUI') ?? liveScreen('DefeatUI');
    // Hands itself on as the callback, so every condition is tested afresh once the result is
    // closed.
    if (result) return result.afterClose(this.offerSignIn);
    const signIn = playerRecord().systemActivityInfo?.totalDaySignInInfo;
    // Without sign-in data receiveState is undefined, which also differs from 0, so nothing opens
    // until the data is there.
    if (!this.btn_record.active || signIn?.receiveState !== 0 || DataMgr.ins.isOpenedSignInUI) return;
    UIMgr.SubSubUI(GamesUINameEnum.UI_CHECK);
  };

  showEditBox(): void {
    this.ed.active = true;
  }

  // --- answers about the idle chest ---

  showBoxEffect(rewards: readonly Reward[], seconds: number): void {
    this.chest.showBoxEffect(rewards, seconds);
  }

  hideMask(): void {
    this.chest.hideMask();
  }

  // --- taps ---

  /** To the map. The hall sleeps until a jump leads back to it. */
  touchFight(): void {
    click();
    // Only the node is switched off, so MainUI.ins stays usable: the map calls jumoToGame on it to
    // come back.
    MainUI.ins.node.active = false;
    UIMgr.SubUI(GamesUINameEnum.UI_LEVEL, { data: GameMgr.ins.level });
    this.closeUI();
  }

  touchMail = (): void => this.open(GamesUINameEnum.UI_MAIL);
  touchBackPack = (): void => this.open(GamesUINameEnum.UI_BACKPACK);
  touchHead = (): void => this.open(GamesUINameEnum.UI_SETTING);
  touchRw = (): void => this.open(GamesUINameEnum.UI_TASK);
  touchRecord = (): void => this.open(GamesUINameEnum.UI_CHECK);
  touchLeader = (): void => this.open(GamesUINameEnum.UI_LEADERBOARDUI);

  private open(name: GamesUINameEnum): void {
    click();
    UIMgr.SubUI(name);
  }

  touchShop(): void {
    click();
    // The shop is reached by a jump within the hall, not opened as a window like those that go
    // through open.
    MainUI.ins.jumoToGame(shopJump);
  }
}

register('HomeUI', HomeUI);
