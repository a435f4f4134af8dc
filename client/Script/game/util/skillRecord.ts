import SkillExcel from 'client/Script/data/SkillExcel';
import type { SkillRow } from 'client/Script/data/battle/rows';
import { DataMgr } from 'client/Script/game/manager/DataMgr';

/** A skill as its texts need it: with the player's power, and the level that its id ends with. */
export type SkillRecord = Partial<Omit<SkillRow, 'power'>> & { power: number; level?: number };

export function skillRecord(skillId: number): SkillRecord {
  const power = DataMgr.ins.getMysSkillPower(skillId);
  const row = SkillExcel.skill[skillId];
  return row ? { ...row, power, level: skillId % 100 } : { power };
}
