import { Component, type Label, type Point, register, type RichText } from 'engine';
import { i18nMgr } from 'client/Tool/i18n/i18nMgr';
import type { SkillRecord } from 'client/Script/game/util/skillRecord';

/** Explains a skill in its own figures. A tap puts it away. */
export class skillTips extends Component {
  lbl_name: Label | null = null;
  lbl_Lv: Label | null = null;
  lbl_desc: RichText | null = null;

  /** Its texts name columns of the record in braces. With a place, it comes up at that height. */
  show(skill: SkillRecord, worldPos?: Point | null): void {
    const { node } = this;
    if (worldPos && node.parent) node.setPosition(0, node.parent.toLocal(worldPos).y);
    if (this.lbl_name) this.lbl_name.text = i18nMgr.t(skill.skillName);
    if (this.lbl_Lv) this.lbl_Lv.text = skill.level ? `${i18nMgr.t('tips_equipUpLv')} ${skill.level}` : '';
    const valueOf = (_: string, name: string) => String(skill[name as keyof SkillRecord] || '');
    if (this.lbl_desc) this.lbl_desc.text = i18nMgr.t(skill.desc).replace(/\{(.*?)\}/g, valueOf);
  }

  hide(): void {
    this.node.active = false;
  }
}

register('skillTips', skillTips);
