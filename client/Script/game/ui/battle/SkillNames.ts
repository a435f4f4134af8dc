import { mirror } from 'client/Script/game/util/mirror';
import { NodeHelper } from 'client/Script/game/util/NodeHelper';
import type { SkillButton } from './SkillButton';

/** A screen with the battle's two skill buttons. `SkillButton` is what to read. */
class SkillButtons extends NodeHelper {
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
}

// The names by which others know the parts of the buttons.
const WithFirst = mirror(SkillButtons, ({ skill1 }: SkillButtons) => skill1, {
  btn_skill1: 'button',
  icon_skill1: 'icon',
  lbl_skill1: 'price',
  skillEffectNode1: 'light',
  finger: 'finger',
});
export const SkillNames = mirror(WithFirst, ({ skill2 }: SkillButtons) => skill2, {
  btn_skill2: 'button',
  icon_skill2: 'icon',
  lbl_skill2: 'price',
  skillEffectNode2: 'light',
});
