import { type Node, register, Sprite, Toggle } from 'engine';
import { deepClone } from 'client/Tool/define/values';
import { sub } from 'client/Tool/define/decimals';
import { i18nMgr } from 'client/Tool/i18n/i18nMgr';
import { WskMgr } from 'client/Tool/netWork/WskMgr';
import { AlgoMath } from 'client/Script/AlgoMath';
import EquipExcel from 'client/Script/data/EquipExcel';
import type { EquipInfo } from 'client/Script/data/GameInfo';
import { showGlow } from 'client/Script/game/item/showGlow';
import { AudiosMgr } from 'client/Script/game/manager/AudiosMgr';
import { RedDotLogic } from 'client/Script/game/manager/RedDotLogic';
import { EquipPostEnum } from 'client/Script/game/type/Enum';
import { ResUtil } from 'client/Script/game/util/ResUtil';
import { showPicture } from 'client/Script/game/util/showAsset';
import { StarPanel } from './hangar/StarPanel';
import { Workshop } from './hangar/Workshop';
import { green, white } from 'client/Script/game/util/markup';

export enum EquipUpTabEnum {
  lv = 0,
  star = 1,
}

/** Ways in which a piece grows. */
const levels = 1;
const stars = 2;
const both = 3;

/** From the middle of the buttons to the window's edge, and to the costs when nothing else is between them. */
const margin = 112;
const belowCosts = 170;
/** Where the button for wearing stands beside the one for the next step. */
const besideStep = -230;

/** Seconds between levels that repeat, and until the next one by hand. */
const pace = 0.5;
const rest = 0.1;

/** A piece of equipment on the workbench: what it can do, what its next level or star takes, and whether to wear it. */
export class EquipUpUI extends Workshop {
  static ins: EquipUpUI;

  /** The piece's `specialId`. */
  declare ui_data?: number;
  override shows = ['itemPackage', 'playerEquipInfos'] as const;

  override isPlayAnimation = true;

  tap = EquipUpTabEnum.lv;
  stars!: StarPanel;
  /** The next level can be paid. */
  isuplv = false;
  effect_item: Sprite[] = [];
  btn_equip!: Node;

  override onLoad(): void {
    this.btn_equip = this.at('all/btn_equip');
    this.stars = this.at('all/upstarPanel', StarPanel);
    this.stars.bench = this;
    this.at('all/pb').active = false;
  }

  override start(): void {
    this.tap = EquipUpTabEnum.lv;
    this.stars.lastStar = 0;
    this.toouchStopAuto();
    for (const name of ['toggle_UpCheck', 'toggle_StarCheck']) {
      this.at(`all/upstarPanel/${name}`, Toggle).checked = false;
    }
    this.initUI();
    this.showEffect();
  }

  showEffect(): void {
    showGlow(this.effect_item, this.EquipInfo?.quality);
  }

  override initUI(): void {
    this.isuplv = this.stars.isupstar = false;
    if (!this.ui_data) return;
    const piece = AlgoMath.getEquipForSpecialId(this.ui_data);
    const row = EquipExcel.equip[piece?.id ?? 0];
    // The piece is gone: the buttons would still act on the one that was shown before.
    if (!piece || !row) return this.closeUI();
    this.EquipInfo = piece;
    this.Info = row;
    this.stars.lastStar ||= piece.star;
    this.showTabs(row.typeUp);
    // A try for a star tells its result by itself.
    if (this.doing === 'suspense') return;
    this.showPiece(piece);
    if (row.typeUp !== stars) this.showLevels(piece);
    if (row.typeUp !== levels) this.stars.show(this.tap === EquipUpTabEnum.star);
    this.fitWindow();
    this.showFigures(piece);
    this.showDots();
  }

  private showTabs(ways: number): void {
    if (ways === levels) this.tap = EquipUpTabEnum.lv;
    if (ways === stars) this.tap = EquipUpTabEnum.star;
    const isLevel = this.tap === EquipUpTabEnum.lv;
    this.at('all/toggle/toggle1').active = [levels, both].includes(ways);
    this.at('all/toggle/toggle2').active = [stars, both].includes(ways);
    this.at(`all/toggle/toggle${isLevel ? 1 : 2}`, Toggle).checked = true;
    for (const name of ['uplvPanel', 'uplv_di']) this.at(`all/${name}`).active = isLevel;
    for (const name of ['upstarPanel', 'upstar_di', 'pb_star']) this.at(`all/${name}`).active = !isLevel;
  }

  /** The window ends below its buttons. At the maximum a single one is left. */
  private fitWindow(): void {
    const isLevel = this.tap === EquipUpTabEnum.lv;
    const max = this.at('all/img_max');
    max.y = this.at(isLevel ? 'all/uplv_di' : 'all/upstar_di').y;
    const step = this.at(isLevel ? 'all/uplvPanel/btn_lvup' : 'all/upstarPanel/btn_starup');
    const buttons = max.active ? { x: 0, y: max.y - belowCosts } : { x: besideStep, y: step.y };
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

  private showLevels({ id, lv }: EquipInfo): void {
    const next = AlgoMath.checkEquipMaxLv(id, lv) ? undefined : AlgoMath.getEquipLvUpInfoForLv(id, lv + 1);
    if (this.tap === EquipUpTabEnum.lv) {
      this.at('all/img_max').active = !next;
      this.at('all/uplvPanel').active = next !== undefined;
    }
    if (next) this.isuplv = this.showCosts('uplvPanel', next.costList);
  }

  // --- its figures, and what the next step adds ---

  private showFigures(piece: EquipInfo): void {
    const isLevel = this.tap === EquipUpTabEnum.lv;
    const isArmour = this.Info!.type === EquipPostEnum.Shield;
    const isGun = [EquipPostEnum.Weapon, EquipPostEnum.Wingman, EquipPostEnum.Missile].includes(
      this.Info!.type,
    );
    const next = this.preview(piece);
    const line = (key: string, value: number) => white(`${i18nMgr.t(key)} : ${value}`);
    const growth = (key: string, figure: (of: EquipInfo) => number) => {
      const gain = sub(figure(next), figure(piece));
      return line(key, figure(piece)) + (gain > 0 ? green(`  (+ ${gain})`) : '');
    };
    this.showRow('lv', isLevel && line('tips_equipUpLv', piece.lv));
    this.showRow('star', !isLevel && line('tips_equipUpStar', piece.star));
    this.showRow('fight', growth('tips_equipUpFight', AlgoMath.getEquipPower));
    this.showRow('atk', isGun && growth('tips_equipUpAtk', AlgoMath.getMainGunDamage));
    this.showRow('hp', isArmour && growth('tips_equipUpHp', AlgoMath.getMainHP));
  }

  private showRow(name: string, text: string | false): void {
    this.at(`all/info/row_${name}`).active = text !== false;
    if (text) this.write(`all/info/row_${name}/lbl_${name}`, text);
  }

  /** The piece one step on, if there is one. */
  private preview(piece: EquipInfo): EquipInfo {
    const { id, lv, star } = piece;
    const next = deepClone(piece);
    if (this.tap === EquipUpTabEnum.lv) next.lv += AlgoMath.checkEquipMaxLv(id, lv) ? 0 : 1;
    else next.star += AlgoMath.checkEquipMaxStar(id, star) ? 0 : 1;
    return next;
  }

  private showDots(): void {
    const show = (name: string, isShown: boolean) => (this.at(`all/${name}`).active = isShown);
    show('btn_equip/redDot_equipbtn', RedDotLogic.checkEquipCell(this.Info!.type, false));
    show('toggle/toggle1/redDot_lv', this.isuplv);
    show('uplvPanel/btn_lvup/redDot_lvup', this.isuplv);
    show('toggle/toggle2/redDot_star', this.stars.isupstar);
    show('upstarPanel/btn_starup/redDot_starup', this.stars.isupstar);
  }

  // --- levels ---

  touchAutoLv(): void {
    this.isAutoLv = this.at('all/uplvPanel/toggle_autoUpLv', Toggle).checked;
  }

  touchUpLv(force: unknown = false): void {
    if (this.isRequesting && force !== true) return;
    if (!this.isuplv) {
      const { id, lv } = this.EquipInfo!;
      if (!AlgoMath.checkEquipMaxLv(id, lv)) this.sayTooFew();
      if (this.isAutoLv) this.toouchStopAuto();
      return;
    }
    if (this.isAutoLv) this.showAuto();
    this.doing = 'request';
    void WskMgr.ins.sendEquipUpLv(this.EquipInfo!.specialId);
  }

  playLvOKEffect(): void {
    if (!this.node.live) return;
    ResUtil.playEffect('equipUpUi_leverUp', this.node, true, this.center);
    this.playInfoEffect();
    if (this.isAutoLv) this.scheduleOnce(() => this.goOn(), pace);
    else this.scheduleOnce(this.finish, rest);
  }

  /** The next level, unless the player has stopped the repeating meanwhile. */
  private goOn(): void {
    if (this.isAutoLv) this.touchUpLv(true);
  }

  playStarUpResult(isSuccess: boolean, star: number): void {
    this.stars.playStarUpResult(isSuccess, star);
  }

  // --- taps ---

  touchTapLv(): void {
    this.turnTo(EquipUpTabEnum.lv);
  }

  touchTapStar(): void {
    this.turnTo(EquipUpTabEnum.star);
  }

  /** While the bench is busy, the old tab stays chosen. */
  private turnTo(tab: EquipUpTabEnum): void {
    if (!this.isRequesting) this.tap = tab;
    this.initUI();
  }

  touchEquip(): void {
    AudiosMgr.play('sound_equip_apparel');
    this.wear(true);
  }

  touchEquipDown(): void {
    this.wear(false);
  }

  private wear(putOn: boolean): void {
    if (this.EquipInfo) void WskMgr.ins.sendEquip(this.EquipInfo.specialId, putOn);
  }

  touchOut(): void {
    if (!this.isRequesting) this.touchClose();
  }
}

register('EquipUpUI', EquipUpUI);
