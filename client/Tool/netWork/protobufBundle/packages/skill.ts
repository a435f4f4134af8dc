/** Skill levels. No command carries them. */
export const skill = {
  SkillInfo: { skillId: 'int32 = 1', skillLv: 'int32 = 2' },
  SkillLvUpReq: { skillId: 'int32 = 1' },
  SkillLvUpResp: { skillId: 'int32 = 1', skillLv: 'int32 = 2' },
} as const;
