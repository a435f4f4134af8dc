/** The wall, its skills and skins. No command carries them. */
export const wall = {
  WallInfo: {
    lv: 'int32 = 1',
    skillInfos: 'skill.SkillInfo[] = 2',
    select: 'int32[] = 3',
    skinId: 'int32 = 4',
  },
  WallLvUpReq: {},
  WallLvUpResp: { lv: 'int32 = 1', skillInfo: 'skill.SkillInfo = 2' },
  WallSelectReq: { skills: 'int32[] = 1' },
  WallSelectResp: { skills: 'int32[] = 1' },
  WallSkillLvUpReq: { skillId: 'int32 = 1' },
  WallSkillLvUpResp: {},
  WallSkinReq: { skinId: 'int32 = 1' },
  WallSkinResp: { skinId: 'int32 = 1' },
} as const;
