import type { Button, Label, Node, Sprite } from 'engine';
import { NodeHelper } from 'client/Script/game/util/NodeHelper';
import type { SkillButton } from './SkillButton';

/** The battle's two skill buttons, with their parts by the names that others know. `SkillButton` is what to read. */
export abstract class SkillNames extends NodeHelper {
  skill1!: SkillButton;
  skill2!: SkillButton;

  refreshSkillButtons(): void {
    this.skill1.refresh();
    this.skill2.refresh();
  }

  useSkill(place: string): void {
    if (place === '1') this.skill1.use();
    if (place === '2') this.skill2.use();
  }

  get btn_skill1(): Button {
    return this.skill1.button;
  }
  get btn_skill2(): Button {
    return this.skill2.button;
  }
  get icon_skill1(): Sprite {
    return this.skill1.icon;
  }
  get icon_skill2(): Sprite {
    return this.skill2.icon;
  }
  get lbl_skill1(): Label {
    return this.skill1.price;
  }
  get lbl_skill2(): Label {
    return this.skill2.price;
  }
  get skillEffectNode1(): Node | null {
    return this.skill1.light;
  }
  get skillEffectNode2(): Node | null {
    return this.skill2.light;
  }
  get finger(): Node | null {
    return this.skill1.finger;
  }
}
