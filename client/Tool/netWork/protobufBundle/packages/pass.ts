/** Passes. No command carries them. */
export const pass = {
  FinishPassColumnReq: { type: 'int32 = 1', columns: 'int32[] = 2' },
  FinishPassOneKeyReq: {},
  FinishPassReq: { passId: 'int32 = 1', columns: 'int32[] = 2' },
  FinishPassResp: { passInfos: 'pass.PassInfo[] = 1', reward: 'item.ItemPackageInfo = 2' },
  PassInfo: { passId: 'int32 = 1', state: 'int32 = 2', progress: 'int32 = 3' },
  PassTypeSetInfo: { type: 'int32 = 1', passInfoList: 'pass.PassInfo[] = 2' },
  StagePassReq: {},
  UpdatePassResp: { passId: 'int32 = 1', state: 'int32 = 2' },
} as const;
