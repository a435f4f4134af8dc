/** Rewards of single monsters. No command carries them. */
export const monster = {
  MonsterBook: {},
  MonsterRewardReq: { id: 'int32 = 1' },
  MonsterRewardResp: { ids: 'int32[] = 1', reward: 'item.ItemPackageInfo = 2' },
} as const;
