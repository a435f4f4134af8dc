/*
 * Fills one line of a plane's star table: stars, bonus text, figure and, for a skill, a magnifier.
 * refresh looks up the attribute of the row, and its numType decides how num is read. The skill is
 * resolved into skillInfo before anything is written, because figureOf and touchMagnifier both
 * read it. writeLine comes last, as places along the line depend on the texts.
 */
import { type Label, type Node, register, type Sprite } from 'engine';
import { reFashLabel } from 'client/Tool/define/nodes';
import { Math_floor } from 'client/Tool/define/numbers';
import { extractAndReplaceContent } from 'client/Tool/i18n/extractAndReplaceContent';
import { i18nMgr } from 'client/Tool/i18n/i18nMgr';
import AttributeExcel from 'client/Script/data/AttributeExcel';
import SkillExcel from 'client/Script/data/SkillExcel';
import type { PlaneStarUpRow } from 'client/Script/data/economy/rows';
import { liveScreen } from 'client/Script/game/util/liveScreen';
import { NodeHelper } from 'client/Script/game/util/NodeHelper';
import { type SkillRecord, skillRecord } from 'client/Script/game/util/skillRecord';

/** How the number of a bonus is meant. */
enum NumType {
  amount = 1,
  share = 2,
  skill = 3,
}

const starWidth = 47;

/** What a star of a plane brings. */
export class planeUp_Item extends NodeHelper {
  sp_star!: Sprite;
  lbl!: Label;
  lbl_val!: Label;
  /** Explains the skill that the star brings. */
  img_bigmir!: Node;
  img_lock!: Node;

  skillInfo: SkillRecord | null = null;

  refresh(row: PlaneStarUpRow, isLocked: boolean): void {
    const attribute = AttributeExcel.attribute[row.attributeId];
    const isSkill = attribute?.numType === NumType.skill;
    // For a skill, num is the id of a skill and not a figure. Any other bonus sets null, which
    // also clears the skill of a row shown before.
    this.skillInfo = isSkill && SkillExcel.skill[row.num] ? skillRecord(row.num) : null;
    if (isSkill && !this.skillInfo) console.warn('There is no skill', row.num);
    this.sp_star.node.width = starWidth * row.star;
    // Without stars below it, the line stands in the middle.
    for (const { node } of [this.lbl, this.lbl_val]) node.y = row.star ? 22 : 0;
    // Follows the label, so it has to come after the loop that moves the label.
    this.img_bigmir.y = this.lbl.node.y;
    this.img_lock.active = isLocked;
    this.img_bigmir.active = isSkill;
    this.writeLine(
      extractAndReplaceContent(i18nMgr.t(attribute?.desc), ''),
      this.figureOf(row, attribute?.numType),
    );
  }

  private figureOf({ num }: PlaneStarUpRow, type: NumType | undefined): string {
    if (type === NumType.amount) return `+${num}`;
    // A num of 1250 is divided by 100 and reads +12.5%.
    if (type === NumType.share) return `+${Math_floor(num / 100, 2)}%`;
    return this.skillInfo ? i18nMgr.t(this.skillInfo.skillName) : '';
  }

  /** Bonus, value and magnifier stand in a line. */
  private writeLine(bonus: string, value: string): void {
    const [label, figure] = [this.lbl, this.lbl_val];
    label.text = bonus;
    figure.text = value;
    reFashLabel(label);
    reFashLabel(figure);
    // Widths count only once the texts are written. A label at 0 that is 100 wide puts the figure
    // at 105; a figure 40 wide then puts the magnifier at 155.
    figure.node.x = label.node.x + label.node.width + 5;
    this.img_bigmir.x = figure.node.x + figure.node.width + 10;
  }

  touchMagnifier(): void {
    if (this.skillInfo) liveScreen('PlaneUpUI')?.showSkill(this.skillInfo, this.node.worldPosition);
  }
}

register('planeUp_Item', planeUp_Item);
