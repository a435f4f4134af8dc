import { Button, Label, type Node, register, Sprite, tween } from 'engine';
import { amountsOf } from 'client/Tool/define/cells';
import { add, mul } from 'client/Tool/define/decimals';
import { AlgoMath } from 'client/Script/AlgoMath';
import PlayerPlaneExcel from 'client/Script/data/PlayerPlaneExcel';
import SkillExcel from 'client/Script/data/SkillExcel';
import { AudiosMgr } from 'client/Script/game/manager/AudiosMgr';
import { DataMgr } from 'client/Script/game/manager/DataMgr';
import { FingerGuideEnum, FingerMgr } from 'client/Script/game/manager/FingerMgr';
import { SkillMgr } from 'client/Script/game/manager/SkillMgr';
import { NodeHelper } from 'client/Script/game/util/NodeHelper';
import { ResUtil } from 'client/Script/game/util/ResUtil';
import { showPicture } from 'client/Script/game/util/showAsset';
import { battleScreen } from 'client/Script/game/war/battleScreen';
import { battle, type SkillSlot } from 'client/Script/game/war/Battle';

const hint = FingerGuideEnum.guide_game_useSkill;
const dimmed = 100;

/** A skill that the player buys with the energy of the battle: the plane's, or that of the worn equipment. */
export class SkillButton extends NodeHelper {
  /** 1 is the plane's, 2 that of the equipment. */
  place: 1 | 2 = 1;

  button!: Button;
  icon!: Sprite;
  price!: Label;
  /** Shows how long the skill still cools down. */
  cool!: Sprite;
  /** Shines while the skill can be bought. */
  light: Node | null = null;
  /** Shows beginners the plane's skill. */
  finger: Node | null = null;

  private get skill(): SkillSlot | null {
    return this.place === 1 ? battle.useSkill1 : battle.useSkill2;
  }

  private get row() {
    return SkillExcel.skill[this.skill?.skillID ?? 0];
  }

  /** In energy. */
  private get cost(): number {
    return amountsOf(this.row?.price)[0]?.num || 0;
  }

  private get isUsable(): boolean {
    return battle.goldNum >= this.cost && !SkillMgr.ins.checkSkillIsUse(this.skill!.skillID);
  }

  override onLoad(): void {
    const path = `btn_skill${this.place}`;
    this.button = this.at(path, Button);
    this.icon = this.at(`${path}/icon_skill${this.place}`, Sprite);
    this.price = this.at(`${path}/price/lbl_skill${this.place}`, Label);
    this.cool = this.at(`cool_skill${this.place}`, Sprite);
  }

  setUp(): void {
    this.light = ResUtil.playEffect('skill_ready', this.icon.node, false) ?? null;
    if (this.skill) {
      this.price.text = String(this.cost);
      showPicture(this.icon, this.row?.skillIcon);
    }
    this.refresh();
  }

  refresh(): void {
    const { button, light, skill } = this;
    button.node.active = skill !== null;
    if (!skill) return;
    const { isUsable } = this;
    button.node.opacity = isUsable ? 255 : dimmed;
    button.interactable = isUsable;
    if (light) light.active = isUsable;
    if (this.place === 1 && isUsable) this.pointAt();
  }

  /** Gold and cooldown decide whether the skill can be used. */
  override update(): void {
    const { skill } = this;
    if (!skill) return;
    const whole = this.row?.cd ?? 0;
    const left = SkillMgr.ins.SkillInfo.get(skill.skillID)?.cd ?? 0;
    this.cool.fill = whole && left / whole;
    if (this.button.interactable !== this.isUsable) this.refresh();
  }

  // --- the finger ---

  /** Beginners are shown their first skill as soon as they can use it. */
  private pointAt(): void {
    if (DataMgr.ins.checkGuideOver() || DataMgr.ins.checkotherGuideOver(hint)) this.removeFinger();
    else this.finger ??= this.showFinger();
  }

  /** The finger comes and goes: enemies fly there, too. */
  private showFinger(): Node | null {
    const { x, y, width, parent } = this.button.node;
    const finger = FingerMgr.ins.addFinger(hint, { x: x - width / 2, y }, parent);
    if (finger) {
      // It comes from the left: icon and price stay free.
      finger.scaleX = -1;
      finger.angle = -54;
      tween(finger).delay(4).to(0.3, { opacity: 0 }).delay(12).to(0.3, { opacity: 255 }).forever().start();
    }
    return finger;
  }

  private removeFinger(): void {
    if (this.finger) FingerMgr.ins.removeFinger(hint);
    this.finger = null;
  }

  // --- its use ---

  touch(): void {
    this.use();
    if (this.place !== 1 || DataMgr.ins.checkotherGuideOver(hint)) return;
    DataMgr.ins.setOtherGuideOver(hint, true);
    this.removeFinger();
  }

  /** Takes the price and lets the skill loose. */
  use(): void {
    const { skill, cost, row } = this;
    const screen = battleScreen();
    if (!skill || !screen || !this.isUsable) return;
    if (row?.skillAudio) AudiosMgr.play(row.skillAudio);
    if (!cost) return;
    const atk = this.place === 1 ? planeAttack() : equipAttack(skill);
    battle.addGold(-cost);
    SkillMgr.ins.useSkill(skill.skillID, skill.skillType, screen.player, atk);
  }
}

function planeAttack(): number {
  const player = battle.player;
  const bonus = (player?.plane.skillPercent ?? 0) / 10000;
  return mul(PlayerPlaneExcel.plane[player?.planeID ?? 0]?.atk ?? 0, add(1, bonus));
}

function equipAttack({ specialId }: SkillSlot): number {
  const piece = AlgoMath.getEquipForSpecialId(Number(specialId));
  return piece ? AlgoMath.getMainGunDamage(piece) : 0;
}

register('SkillButton', SkillButton);
