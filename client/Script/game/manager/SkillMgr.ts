import { director, type Node } from 'engine';
import { mul } from 'client/Tool/define/decimals';
import type { SkillRow } from 'client/Script/data/battle/rows';
import CommonRes from 'client/Script/data/CommonRes';
import SkillExcel from 'client/Script/data/SkillExcel';
import { UseSkillEnum } from 'client/Script/game/type/Enum';
import { ResUtil } from 'client/Script/game/util/ResUtil';
import { battle } from 'client/Script/game/war/Battle';
import { battleScreen } from 'client/Script/game/war/battleScreen';
import { blast, placeBlast } from 'client/Script/game/war/blast';
import { MAIN_EMITTER_KEY } from 'client/Script/game/war/emitterKeys';
import type { Player } from 'client/Script/game/war/Player';
import type { shield } from 'client/Script/game/war/shield';
import { showSign } from 'client/Script/game/war/showSign';
import { BuffMgr, GamesBuffEnum } from './BuffMgr';
import { meteorShower } from './skill/meteorShower';
import { missileShoot } from './skill/missileShoot';
import { SkillTypeEnum } from './skill/SkillTypeEnum';
import type { Volley } from './skill/Volley';

export { meteorShower, missileShoot, SkillTypeEnum };

interface Cooldown {
  /** Seconds left. */
  cd: number;
  /** When it was used, in milliseconds; 0 if it may be used again meanwhile. */
  lastTime: number;
}

/** A skill in use. */
interface Use {
  id: string;
  row: SkillRow;
  damage: number;
  /** Where a blast goes. */
  node?: Node;
}

const { missile, boom, invincible, shoot, heal, boomKeep, atkSpeed, meteor, layerShoot, mainShoot } =
  SkillTypeEnum;
/** Types that nothing can use again before they have cooled down. The others only keep their button waiting. */
const waiting: number[] = [missile, boom, meteor, mainShoot];

const flier = (): Player | null => (battle.player?.valid ? battle.player : null);

/** The last number that a second weapon of the same skill has got, in all battles. */
let weapons = 0;

/** The skills of the battle, whoever uses them: buttons, pickups, shots and dying enemies. */
export class SkillMgr {
  static get ins(): SkillMgr {
    return battle.its(SkillMgr);
  }

  /** Skills that cool down, by id. */
  readonly SkillInfo = new Map<string, Cooldown>();
  /** Types of skills that are in use. */
  skillList: Record<string, boolean> = {};
  /** Volleys that run side by side, and those that run alone. */
  reuseList: Volley[] = [];
  missile: Volley | null = null;
  meteor: Volley | null = null;

  /** Tells the weapons of one skill apart. */
  get uPID(): number {
    return weapons;
  }

  useSkill(skillId: number | string, source: UseSkillEnum, node?: Node, atk = 0): void {
    const row = SkillExcel.skill[skillId];
    if (!row) {
      console.error('skillID = ', skillId, ' not exist');
      return;
    }
    const id = String(skillId);
    const cooldown = this.SkillInfo.get(id);
    if (cooldown?.lastTime && cooldown.cd !== 0) return;
    this.addSkill(id, waiting.includes(row.skillType) ? director.clock.now() : 0);
    if (source === UseSkillEnum.plane || source === UseSkillEnum.equip) showCast(source);
    this.effects[row.skillType]?.({ id, row, damage: damageOf(row, source, atk), node });
  }

  // --- cooldowns ---

  addSkill(skillId: number | string, lastTime = 0): void {
    this.SkillInfo.set(String(skillId), { cd: SkillExcel.skill[skillId]?.cd ?? 0, lastTime });
  }

  checkSkillIsUse(skillId: number | string): boolean {
    return this.SkillInfo.has(String(skillId));
  }

  updateSkill(dt: number): void {
    for (const [id, cooldown] of this.SkillInfo) {
      cooldown.cd -= dt;
      if (cooldown.cd <= 0) this.SkillInfo.delete(id);
    }
  }

  // --- what each type does ---

  private readonly effects: Record<number, ((use: Use) => void) | undefined> = {
    [missile]: (use) => this.sendVolley('missile', missileShoot, use),
    [boom]: ({ row, damage, node }) => this.boom(damage, row.radius ?? 0, node),
    [invincible]: (use) => this.raiseShield(use),
    [shoot]: (use) => this.addWeapon(use),
    [heal]: (use) => this.healPlane(use),
    [boomKeep]: (use) => this.keepBlasting(use),
    [atkSpeed]: ({ row }) => this.speedUp(row),
    [meteor]: (use) => this.sendVolley('meteor', meteorShower, use),
    [layerShoot]: (use) => this.addWeapon(use, battleScreen()?.bullet),
    [mainShoot]: (use) => this.swapWeapon(use),
  };

  /** Ends the last volley of its kind, unless several may run side by side. */
  private sendVolley(
    kind: 'missile' | 'meteor',
    Kind: new (id: string, damage: number) => Volley,
    { id, row, damage }: Use,
  ): void {
    if (row.ifReuse) this.reuseList.push(new Kind(id, damage));
    else {
      this[kind]?.stop();
      this[kind] = new Kind(id, damage);
    }
    this.addSkillID(SkillTypeEnum[kind]);
  }

  private raiseShield({ row: { time = 0, res } }: Use): void {
    const player = flier();
    const up = player?.shield?.getComponent<shield>('shield');
    if (up) {
      up.liveTime = Math.max(up.liveTime, time);
      return;
    }
    if (res && player) battleScreen()?.addShield(time, player.node, res);
    this.addSkillID(invincible);
  }

  /** Another weapon beside the plane's own. One that runs already gets a twin, or its full time again. */
  private addWeapon({ id, row, damage }: Use, layer?: Node): void {
    const { time = 0, ifReuse, emitterId, gunId } = row;
    const player = flier();
    const isUp = player?.hasEmitter(id);
    if (isUp && !ifReuse) player!.setEmitter(id, time);
    else player?.addEmitter(isUp ? `${id}${++weapons}` : id, time, emitterId, gunId, damage, layer);
  }

  /** Another weapon in the place of the plane's own. */
  private swapWeapon({ id, row: { time, emitterId, gunId }, damage }: Use): void {
    if (battle.runing) flier()?.swichEmitter(MAIN_EMITTER_KEY, time, emitterId, gunId, damage, true);
    else console.error('A weapon can be swapped in battle alone', id);
  }

  private healPlane({ row: { power, res } }: Use): void {
    const player = flier();
    player?.healingHP(Math.floor((player.MaxHP * power) / 10000));
    if (res && player) ResUtil.playEffect(res, player.node);
  }

  private speedUp({ power, time = 0, ifReuse, res }: SkillRow): void {
    const buffs = BuffMgr.ins;
    const type = GamesBuffEnum.atkSpeed;
    if (buffs.getBuffForType(type) && !ifReuse) {
      buffs.resetBuffTimeForType(type, time);
      return;
    }
    const shown = res ? ResUtil.playEffectInNode(res, flier()?.node, false) : null;
    buffs.addBuff(type, power, time, shown);
  }

  /** Blasts one after another, wherever the node is by then; a pickup's go off around the plane. */
  private keepBlasting({ row, damage, node = flier()?.node }: Use): void {
    const { time = 0, num = 1, radius = 0, res = '' } = row;
    const total = Math.max(1, Math.round(time * num));
    const screen = battleScreen();
    let count = 0;
    const next = () => {
      if (!battle.runing) return;
      this.boom(damage, radius, node, res, 1);
      if (++count === total) screen?.unschedule(next);
    };
    screen?.schedule(next, 1 / num);
  }

  boom = blast;
  initBoomNode = placeBlast;

  // --- the end ---

  clear(): void {
    this.cleanAllSkill();
    for (const volley of [...this.reuseList, this.missile, this.meteor]) volley?.stop();
    this.missile = this.meteor = null;
    this.reuseList = [];
    this.SkillInfo.clear();
  }

  addSkillID(key: number | string): void {
    this.skillList[key] = true;
  }

  removeSkillID(key: number | string): void {
    this.skillList[key] = false;
  }

  cleanAllSkill(): void {
    this.skillList = {};
  }
}

/** Whatever the skill itself looks like: the player feels that one was used, and sees which. */
function showCast(source: UseSkillEnum.plane | UseSkillEnum.equip): void {
  const screen = battleScreen();
  if (!screen) return;
  ResUtil.playEffect(CommonRes.res.skill_cast.path, screen.effect);
  const { icon } = source === UseSkillEnum.plane ? screen.skill1 : screen.skill2;
  showSign(icon.picture);
}

/** What is picked up is as strong for everybody. */
function damageOf({ power = 0 }: SkillRow, source: UseSkillEnum, atk: number): number {
  const share = power / 10000;
  if (source === UseSkillEnum.eatItem) return Math.floor(share);
  return source in UseSkillEnum ? Math.floor(mul(atk, share)) : 0;
}
