import { type Node, ProgressBar, register, Sprite, Toggle, tween } from 'engine';
import { sub } from 'client/Tool/define/decimals';
import { i18nMgr } from 'client/Tool/i18n/i18nMgr';
import { awaitAnswer } from 'client/Tool/netWork/awaitAnswer';
import { WskMgr } from 'client/Tool/netWork/WskMgr';
import { AlgoMath } from 'client/Script/AlgoMath';
import type { EquipRow } from 'client/Script/data/economy/rows';
import EquipExcel from 'client/Script/data/EquipExcel';
import type { EquipInfo } from 'client/Script/data/GameInfo';
import { hasLevels, hasStars } from 'client/Script/formulas/growth';
import { showGlow } from 'client/Script/game/item/showGlow';
import { AudiosMgr } from 'client/Script/game/manager/AudiosMgr';
import { RedDotLogic } from 'client/Script/game/manager/RedDotLogic';
import { EquipPostEnum } from 'client/Script/game/type/Enum';
import { green, white } from 'client/Script/game/util/markup';
import { mirror } from 'client/Script/game/util/mirror';
import { ResUtil } from 'client/Script/game/util/ResUtil';
import { showPicture } from 'client/Script/game/util/showAsset';
import { endEffects } from './hangar/endEffects';
import type { LevelPanel } from './hangar/LevelPanel';
import type { StarPanel } from './hangar/StarPanel';
import type { StepPanel } from './hangar/StepPanel';
import { TemplateUI } from './TemplateUI';

export enum EquipUpTabEnum {
  lv = 0,
  star = 1,
}

/** From the middle of the buttons down to the window's edge. */
const margin = 112;
/** From the plate that says "maximum" down to the buttons. */
const belowMax = 170;
/** Where the button for wearing stands beside the one for the next step. */
const besideStep = -230;

/**
 * What the bench is doing: nothing; waiting for an answer, or showing it; or keeping the player in suspense about a star
 * that the server has decided on.
 */
type Work = 'none' | 'request' | 'suspense';

/** What others know of the two panels by names of the bench. */
const ofLevels = { isuplv: 'isCovered', isAutoLv: 'isAuto' } as const;
const ofStars = { isupstar: 'isCovered', isAuto: 'isAuto', lastStar: 'lastStar' } as const;
const WithLevels = mirror(TemplateUI, (bench: { levels: LevelPanel }) => bench.levels, ofLevels);
const WithPanels = mirror(WithLevels, (bench: { stars: StarPanel }) => bench.stars, ofStars);

/** A piece of equipment on the workbench: what it can do, what its next level or star adds, and whether to wear it. */
export class EquipUpUI extends WithPanels {
  static ins: EquipUpUI;

  /** The piece's `specialId`. */
  declare ui_data?: number;
  override shows = ['itemPackage', 'playerEquipInfos'] as const;

  EquipInfo: EquipInfo | null = null;
  Info: EquipRow | undefined;
  tap = EquipUpTabEnum.lv;
  levels!: LevelPanel;
  stars!: StarPanel;
  effect_item: Sprite[] = [];
  btn_equip!: Node;

  private doing: Work = 'none';
  private endWait: (() => void) | null = null;

  /** By tab. */
  private get panels(): readonly StepPanel[] {
    return [this.levels, this.stars];
  }

  override onLoad(): void {
    this.btn_equip = this.at('all/btn_equip');
    this.at('all/pb').active = false;
  }

  override start(): void {
    this.tap = EquipUpTabEnum.lv;
    this.reset();
    this.stars.reset();
    this.initUI();
    this.showEffect();
  }

  override beforeCloseUI(): void {
    this.reset();
    endEffects(this.node);
  }

  showEffect(): void {
    showGlow(this.effect_item, this.EquipInfo?.quality);
  }

  override initUI(): void {
    for (const panel of this.panels) panel.isCovered = false;
    if (!this.ui_data) return;
    const piece = AlgoMath.getEquipForSpecialId(this.ui_data);
    const row = EquipExcel.equip[piece?.id ?? 0];
    // The piece is gone: the buttons would still act on the one that was shown before.
    if (!piece || !row) return this.closeUI();
    this.EquipInfo = piece;
    this.Info = row;
    this.stars.lastStar ||= piece.star;
    const ways = this.panels.filter(({ grows }) =>
      grows === 'lv' ? hasLevels(piece.id) : hasStars(piece.id),
    );
    if (!ways.includes(this.panels[this.tap])) this.tap = this.panels.indexOf(ways[0]);
    this.showTabs(ways);
    // A try for a star tells its result by itself.
    if (this.doing === 'suspense') return;
    for (const panel of ways) panel.show();
    this.showPiece(piece);
    this.fitWindow();
    this.showFigures(piece);
    this.showDots();
  }

  private showTabs(ways: readonly StepPanel[]): void {
    this.panels.forEach((panel, tab) => {
      const isShown = tab === this.tap;
      const toggle = this.at(`all/toggle/toggle${tab + 1}`, Toggle);
      toggle.node.active = ways.includes(panel);
      if (isShown) toggle.checked = true;
      panel.node.active = panel.plate.active = isShown;
    });
    this.at('all/pb_star').active = this.tap === EquipUpTabEnum.star;
  }

  /** The window ends below its buttons. At the maximum a single one is left. */
  private fitWindow(): void {
    const { node, plate, button, next } = this.panels[this.tap];
    const max = this.at('all/img_max');
    max.y = plate.y;
    max.active = !next;
    node.active = !max.active;
    const buttons = next ? { x: besideStep, y: button.node.y } : { x: 0, y: max.y - belowMax };
    for (const name of ['btn_equip', 'btn_equipDown']) this.at(`all/${name}`).setPosition(buttons);
    const bg = this.at('all/bg');
    const top = bg.y + bg.height / 2;
    const bottom = buttons.y - margin;
    bg.height = top - bottom;
    bg.y = (top + bottom) / 2;
  }

  private showPiece({ dress: isWorn }: EquipInfo): void {
    const { name, desc, quality, icon } = this.Info!;
    this.at('all/btn_equip').active = !isWorn;
    this.at('all/btn_equipDown').active = isWorn;
    this.write('all/lbl_name', i18nMgr.t(name));
    this.write('all/lbl_desc1', i18nMgr.t(desc));
    showPicture(this.at('all/iconbg', Sprite), `icon_quality${quality}`);
    if (icon) showPicture(this.at('all/icon', Sprite), icon);
    else console.warn('There is no picture of the equipment', this.EquipInfo!.id);
  }

  // --- its figures, and what the next step adds ---

  private showFigures(piece: EquipInfo): void {
    const { grows, preview } = this.panels[this.tap];
    const isArmour = this.Info!.type === EquipPostEnum.Shield;
    const isGun = [EquipPostEnum.Weapon, EquipPostEnum.Wingman, EquipPostEnum.Missile].includes(
      this.Info!.type,
    );
    const line = (key: string, value: number) => white(`${i18nMgr.t(key)} : ${value}`);
    const growth = (key: string, figure: (of: EquipInfo) => number) => {
      const gain = sub(figure(preview), figure(piece));
      return line(key, figure(piece)) + (gain > 0 ? green(`  (+ ${gain})`) : '');
    };
    this.showRow('lv', grows === 'lv' && line('tips_equipUpLv', piece.lv));
    this.showRow('star', grows === 'star' && line('tips_equipUpStar', piece.star));
    this.showRow('fight', growth('tips_equipUpFight', AlgoMath.getEquipPower));
    this.showRow('atk', isGun && growth('tips_equipUpAtk', AlgoMath.getMainGunDamage));
    this.showRow('hp', isArmour && growth('tips_equipUpHp', AlgoMath.getMainHP));
  }

  private showRow(name: string, text: string | false): void {
    this.at(`all/info/row_${name}`).active = text !== false;
    if (text) this.write(`all/info/row_${name}/lbl_${name}`, text);
  }

  private showDots(): void {
    const { levels, stars } = this;
    const show = (name: string, isShown: boolean) => (this.at(`all/${name}`).active = isShown);
    show('btn_equip/redDot_equipbtn', RedDotLogic.checkEquipCell(this.Info!.type, false));
    show('toggle/toggle1/redDot_lv', levels.isCovered);
    show('uplvPanel/btn_lvup/redDot_lvup', levels.isCovered);
    show('toggle/toggle2/redDot_star', stars.isCovered);
    show('upstarPanel/btn_starup/redDot_starup', stars.isCovered);
  }

  // --- steps: one at a time ---

  /** The bench takes no other order meanwhile. */
  get isRequesting(): boolean {
    return this.doing !== 'none';
  }

  /** Begins something, in place of what was done before, and says what follows it after some seconds. */
  work(doing: Work, seconds = 0, next?: () => void): void {
    this.doing = doing;
    this.endWait?.();
    this.unscheduleAll();
    if (next) this.scheduleOnce(next, seconds);
    for (const { button } of this.panels) button.interactable = !this.isRequesting;
  }

  /** A request is on its way. */
  awaitAnswer(): void {
    this.work('request');
    this.endWait = awaitAnswer(() => this.stopRepeating());
  }

  readonly finish = (): void => this.work('none');

  private reset(): void {
    this.finish();
    this.stopRepeating();
  }

  /** Ends the repeating, and the wait for an answer. A star that is decided is still shown. */
  stopRepeating(): void {
    for (const panel of this.panels) panel.isAuto = panel.toggle.checked = false;
    this.at('stopTouchNode').active = false;
    if (this.doing === 'request') this.finish();
  }

  /** Covers the screen while steps repeat: a touch ends that. */
  showAuto(): void {
    this.at('stopTouchNode').active = true;
    this.playPb();
  }

  playPb(seconds = 0.1): void {
    const bar = this.at('all/pb', ProgressBar);
    bar.progress = 0;
    bar.node.active = true;
    tween(bar)
      .to(seconds, { progress: 1 })
      .call(() => (bar.node.active = false))
      .start();
  }

  /** Over the piece. */
  playEffect(name: string): Node | undefined {
    return ResUtil.playEffectOver(name, this.node, this.at('all/iconbg'));
  }

  /** A light runs over the figures. */
  playInfoEffect(isSuccess = true): void {
    const effect = isSuccess ? 'equipUpUI_Light' : 'equipUpUI_LightFail';
    for (const row of this.at('all/info').children) if (row.active) ResUtil.playEffect(effect, row);
  }

  // --- what taps and answers call ---

  touchUpLv = (force?: unknown): void => this.levels.take(force);
  touchUpStar = (force?: unknown): void => this.stars.take(force);
  touchAutoLv = (): void => this.levels.repeat();
  touchAuto = (): void => this.stars.repeat();
  toouchStopAuto = (): void => this.stopRepeating();
  touchCheck = (): void => this.stars.checkHelpers();
  playLvOKEffect = (): void => this.levels.showResult();
  playStarUpResult = (isSuccess: boolean, star: number): void => this.stars.keepInSuspense(isSuccess, star);

  touchTapLv = (): void => this.turnTo(EquipUpTabEnum.lv);
  touchTapStar = (): void => this.turnTo(EquipUpTabEnum.star);

  /** While the bench is busy, the old tab stays chosen. */
  private turnTo(tab: EquipUpTabEnum): void {
    if (!this.isRequesting) this.tap = tab;
    this.initUI();
  }

  touchEquip(): void {
    AudiosMgr.play('sound_equip_apparel');
    this.wear(true);
  }

  touchEquipDown = (): void => this.wear(false);

  private wear(putOn: boolean): void {
    if (this.EquipInfo) void WskMgr.ins.sendEquip(this.EquipInfo.specialId, putOn);
  }

  touchOut(): void {
    if (!this.isRequesting) this.touchClose();
  }
}

register('EquipUpUI', EquipUpUI);
