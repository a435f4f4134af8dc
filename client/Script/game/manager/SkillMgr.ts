import { director, type Node, type Point } from 'engine';
import { mul } from 'client/Tool/define/decimals';
import type { SkillRow } from 'client/Script/data/battle/rows';
import SkillExcel from 'client/Script/data/SkillExcel';
import { UseSkillEnum } from 'client/Script/game/type/Enum';
import { boom, placeBlast, usualBlast } from './skill/blasts';
import { effects } from './skill/effects';
import type { Volley } from './skill/Volley';

export { meteorShower } from './skill/meteorShower';
export { missileShoot } from './skill/missileShoot';
export { SkillTypeEnum } from './skill/SkillTypeEnum';

interface Cooldown {
  /** Seconds left. */
  cd: number;
  /** When it was last used, in milliseconds; 0 lets the next use through. */
  lastTime: number;
}

/** The skills of the battle, whoever uses them: buttons, pickups, shots and dying enemies. */
export class SkillMgr {
  private static made: SkillMgr | null = null;

  static get ins(): SkillMgr {
    return (this.made ??= new SkillMgr());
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
  uPID = 0;

  useSkill(skillId: number | string, source: UseSkillEnum, node?: Node, atk = 0): void {
    const row = SkillExcel.skill[skillId];
    if (!row) {
      console.error('skillID = ', skillId, ' not exist');
      return;
    }
    const id = String(skillId);
    if (!this.SkillInfo.has(id)) this.addSkill(id);
    const cooldown = this.SkillInfo.get(id)!;
    if (cooldown.lastTime && cooldown.cd !== 0) return;
    cooldown.lastTime = director.clock.now();
    effects[row.skillType]?.(this, { id, row, damage: damageOf(row, source, atk), node });
  }

  // --- cooldowns ---

  addSkill(skillId: number | string): void {
    this.SkillInfo.set(String(skillId), { cd: SkillExcel.skill[skillId]?.cd ?? 0, lastTime: 0 });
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

  // --- blasts ---

  /** Hurts the enemies around a node. Without a scale, the effect is as large as the blast. */
  boom(damage: number, radius: number, node?: Node, effectName = usualBlast, scale = 0): void {
    boom(damage, radius, node, effectName, scale);
  }

  initBoomNode(radius: number, position: Point, damage: number): void {
    placeBlast(radius, position, damage);
  }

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

/** What is picked up is as strong for everybody. */
function damageOf({ power = 0 }: SkillRow, source: UseSkillEnum, atk: number): number {
  const share = power / 10000;
  if (source === UseSkillEnum.eatItem) return Math.floor(share);
  return source in UseSkillEnum ? Math.floor(mul(atk, share)) : 0;
}
