/** Things that fill up again with time. */
export const recovery = {
  FoodInfo: { time: 'int64 = 1' },
  RecoveryInfo: {
    recoveryId: 'int32 = 1',
    num: 'int32 = 2',
    maxNum: 'int32 = 3',
    time: 'int64 = 4',
    createTimes: 'int64[] = 5',
  },
  RecoveryReceiveReq: { recoveryId: 'int32 = 1', time: 'int64 = 2', oneKey: 'bool = 3' },
  RecoveryRewardResp: { recoveryInfo: 'recovery.RecoveryInfo = 1', reward: 'item.ItemPackageInfo = 2' },
} as const;
