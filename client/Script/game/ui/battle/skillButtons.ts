/*
 * Runs the two skill buttons of a battle, with their parts kept as shared state on the screen.
 * setUpSkills has to come first, because the other functions read the fields that it fills. After
 * that, followSkills compares in each frame what a button shows with what gold and cooldown allow,
 * and asks the screen for a refresh where they differ. buySkill takes the gold and starts the
 * skill with an attack that depends on the button. The component at the end fades its node by
 * distance to the plane and shares nothing with the rest.
 */
import { Button, Component, Label, type Node, register, Sprite, tween } from 'engine';
import { amountsOf } from 'client/Tool/define/cells';
import { add, mul } from 'client/Tool/define/decimals';
import { AlgoMath } from 'client/Script/AlgoMath';
import GameExcel from 'client/Script/data/GameExcel';
import PlayerPlaneExcel from 'client/Script/data/PlayerPlaneExcel';
import SkillExcel from 'client/Script/data/SkillExcel';
import { AudiosMgr } from 'client/Script/game/manager/AudiosMgr';
import { DataMgr } from 'client/Script/game/manager/DataMgr';
import { FingerGuideEnum, FingerMgr } from 'client/Script/game/manager/FingerMgr';
import { GameMgr, type SkillSlot } from 'client/Script/game/manager/GameMgr';
import { ResMgr } from 'client/Script/game/manager/ResMgr';
import { SkillMgr } from 'client/Script/game/manager/SkillMgr';
import { ResUtil } from 'client/Script/game/util/ResUtil';
import { battleScreen } from 'client/Script/game/war/battleScreen';
import { Player } from 'client/Script/game/war/Player';
import type { GameUI } from '../GameUI';

// The two skills that the player buys with the gold of the battle: the plane's, and that of the worn equipment.

type Place = 1 | 2;
const places: readonly Place[] = [1, 2];

const hint = FingerGuideEnum.guide_game_useSkill;
/** Shines while a skill can be bought. */
const shine = 'skill_ready';
const dimmed = 100;

/**
 * Null stands for a place without a skill; callers check for it before they ask for a price.
 */
const slotAt = (place: Place): SkillSlot | null => GameMgr.ins[`useSkill${place}`];

/** In battle gold. */
const priceOf = ({ skillID }: SkillSlot): number => amountsOf(SkillExcel.skill[skillID]?.price)[0]?.num || 0;

function isUsable(slot: SkillSlot): boolean {
  return GameMgr.ins.goldNum >= priceOf(slot) && !SkillMgr.ins.checkSkillIsUse(slot.skillID);
}

/**
 * Fills the screen's fields for both places, even where the slot is empty, so that refreshSkills
 * can reach the button and hide it. Price and picture are set only for a filled slot.
 */
export function setUpSkills(screen: GameUI): void {
  for (const place of places) {
    const path = `skills/skill${place}/btn_skill${place}`;
    screen[`btn_skill${place}`] = screen.fc(path, Button)!;
    screen[`cool_skill${place}`] = screen.fc(`skills/skill${place}/cool_skill${place}`, Sprite)!;
    const icon = (screen[`icon_skill${place}`] = screen.fc(`${path}/icon_skill${place}`, Sprite)!);
    const label = (screen[`lbl_skill${place}`] = screen.fc(`${path}/price/lbl_skill${place}`, Label)!);
    const slot = slotAt(place);
    if (slot) {
      label.text = String(priceOf(slot));
      // The picture comes through a callback, and by then the icon may have been destroyed, hence
      // the check of icon.valid.
      ResMgr.ins.getResForBundle(
        String(SkillExcel.skill[slot.skillID]?.skillIcon),
        undefined,
        'picture',
        (picture) => icon.valid && (icon.picture = picture),
        (error) => console.warn('A skill has no icon', slot.skillID, error),
      );
    }
    screen[`skillEffectNode${place}`] = ResUtil.playEffect(shine, icon.node, false) ?? null;
  }
}

export function refreshSkills(screen: GameUI): void {
  for (const place of places) {
    const slot = slotAt(place);
    const button = screen[`btn_skill${place}`];
    const light = screen[`skillEffectNode${place}`];
    button.node.active = slot !== null;
    if (!slot) continue;
    const usable = isUsable(slot);
    button.node.opacity = usable ? 255 : dimmed;
    // This flag doubles as the memory of what the button last showed: followSkills compares it
    // with isUsable to decide on a refresh.
    button.interactable = usable;
    if (light) light.active = usable;
    if (place === 1 && usable) pointAt(screen);
  }
}

/** Beginners are shown their first skill as soon as they can use it. */
function pointAt(screen: GameUI): void {
  const { node } = screen.btn_skill1;
  // Runs at every refresh in which the first skill is usable, so a finger that is already there is
  // kept and no second one is added.
  if (DataMgr.ins.checkGuideOver() || DataMgr.ins.checkotherGuideOver(hint)) removeFinger(screen);
  else screen.finger ??= showFinger(node);
}

/** It comes and goes: enemies fly there, too. */
function showFinger({ position, parent }: Node): Node | null {
  const finger = FingerMgr.ins.addFinger(hint, position, parent);
  if (finger) {
    // The hand lies towards the middle of the screen.
    finger.scaleX = -1;
    // Waits 4, fades out over 0.3, stays away for 12 and returns over 0.3, so each round takes
    // 16.6.
    tween(finger).delay(4).to(0.3, { opacity: 0 }).delay(12).to(0.3, { opacity: 255 }).forever().start();
  }
  return finger;
}

function removeFinger(screen: GameUI): void {
  // Without a finger on the screen the manager isn't called, so this may run at any refresh.
  if (screen.finger) FingerMgr.ins.removeFinger(hint);
  screen.finger = null;
}

/** Each frame: how long skills still cool down. What that changes about their buttons shows at once. */
export function followSkills(screen: GameUI): void {
  let isChanged = false;
  for (const place of places) {
    const slot = slotAt(place);
    if (!slot) continue;
    const whole = SkillExcel.skill[slot.skillID]?.cd ?? 0;
    const left = SkillMgr.ins.SkillInfo.get(slot.skillID)?.cd ?? 0;
    // A skill without a cooldown gives 0 here and avoids a division by zero. With 3 left of 12, a
    // quarter is covered.
    screen[`cool_skill${place}`].fill = whole && left / whole;
    // Once one button differs, the other needs no comparison, as a single refresh after the loop
    // brings both up to date.
    isChanged ||= screen[`btn_skill${place}`].interactable !== isUsable(slot);
  }
  if (isChanged) screen.refreshSkillButtons();
}

export function touchSkill(screen: GameUI, place: Place): void {
  screen.useSkill(String(place));
  const button = screen[`btn_skill${place}`];
  button.interactable = false;
  // The setting counts ten-thousandths: 5000 would give a delay of 0.5.
  screen.scheduleOnce(() => screen.refreshSkillButtons(), GameExcel.main.skllBuiltCool / 10000);
  if (place !== 1 || DataMgr.ins.checkotherGuideOver(hint)) return;
  // Must be noted before later refreshes, or pointAt would bring the finger back. A touch is
  // enough for this, whether or not the skill was bought.
  DataMgr.ins.setOtherGuideOver(hint, true);
  removeFinger(screen);
}

/** Takes the price and lets the skill loose. */
export function buySkill(screen: GameUI, place: string): void {
  // The place arrives as text; anything but '1' or '2' counts as an empty slot and ends the call.
  const slot = place === '1' || place === '2' ? slotAt(place === '1' ? 1 : 2) : null;
  if (!slot) return;
  const game = GameMgr.ins;
  const { skillID, skillType } = slot;
  const audio = SkillExcel.skill[skillID]?.skillAudio;
  if (audio) AudiosMgr.play(audio);
  const price = priceOf(slot);
  if (!price || game.goldNum < price) return;
  const atk = place === '1' ? planeAttack() : equipAttack(slot);
  game.goldNum -= price;
  // Comes after the gold is taken, so both buttons are judged by what is left: with 100 gold and a
  // price of 80, another skill for 30 is locked.
  screen.refreshSkillButtons();
  game.useSkill(skillID, skillType, screen.player, atk);
  screen.changeGold();
}

/**
 * The bonus is kept in ten-thousandths: an atk of 200 with a skillPercent of 2500 gives 200 × 1.25
 * = 250. A plane without a row gives 0.
 */
function planeAttack(): number {
  const player = Player.inst;
  const bonus = (player?.plane.skillPercent ?? 0) / 10000;
  return mul(PlayerPlaneExcel.plane[player?.planeID ?? 0]?.atk ?? 0, add(1, bonus));
}

/**
 * The attack is that of the piece of equipment to which the slot's specialId leads, or 0 if there
 * is none.
 */
function equipAttack({ specialId }: SkillSlot): number {
  const piece = AlgoMath.getEquipForSpecialId(Number(specialId));
  return piece ? AlgoMath.getMainGunDamage(piece) : 0;
}

/** Hardly shows while the player's plane is near: what comes for it must not hide there. */
export class StepsAside extends Component {
  private readonly near = 230;
  private readonly faint = 70;

  override update(dt: number): void {
    const { node } = this;
    const plane = battleScreen()?.player;
    if (!plane) return;
    // The plane lives elsewhere in the tree, so its place is brought into the parent's space, in
    // which node.x and node.y are measured.
    const place = node.parent!.toLocal(plane.worldPosition);
    const isNear = Math.hypot(place.x - node.x, place.y - node.y) < this.near;
    const way = 1000 * dt;
    // Moves by a step per frame and stops at the limits. From 255 down to 70 are 185 steps, which
    // at 1000 per unit of dt take 0.185.
    node.opacity = isNear ? Math.max(this.faint, node.opacity - way) : Math.min(255, node.opacity + way);
  }
}

register('StepsAside', StepsAside);
