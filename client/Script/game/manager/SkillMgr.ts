import type { Node } from 'engine';
import type { UseSkillEnum } from 'client/Script/game/type/Enum';

/** Where battle objects ask for skills. There are none yet: nothing comes of it. */
export class SkillMgr {
  private static made: SkillMgr | null = null;

  static get ins(): SkillMgr {
    return (this.made ??= new SkillMgr());
  }

  useSkill(_skillId: number | string, _source: UseSkillEnum, _node?: Node, _atk?: number): void {}
  updateSkill(_dt: number): void {}
  clear(): void {}
}
