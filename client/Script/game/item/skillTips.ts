import { Component, type Label, type Point, register, type RichText } from 'engine';
import { i18nMgr } from 'client/Tool/i18n/i18nMgr';
import type { SkillRecord } from 'client/Script/game/util/skillRecord';

/** Explains a skill in its own figures. A tap puts it away. */
export class skillTips extends Component {
  lbl_name!: Label;
  lbl_Lv!: Label;
  lbl_desc!: RichText;

  /** The skill's text names columns of the record in braces. `worldPos` gives the height of the tip. */
  show(skill: SkillRecord, worldPos?: Point | null): void {
    const { node } = this;
    node.active = true;
    if (worldPos && node.parent) node.setPosition(0, node.parent.toLocal(worldPos).y);
    this.lbl_name.text = i18nMgr.t(skill.skillName);
    this.lbl_Lv.text = skill.level ? `${i18nMgr.t('tips_equipUpLv')} ${skill.level}` : '';
    const valueOf = (_: string, name: string) => String(skill[name as keyof SkillRecord] || '');
    this.lbl_desc.text = i18nMgr.t(skill.desc).replace(/\{(.*?)\}/g, valueOf);
  }

  hide(): void {
    this.node.active = false;
  }
}

register('skillTips', skillTips);
