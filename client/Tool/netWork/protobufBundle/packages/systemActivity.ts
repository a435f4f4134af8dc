/** Sign-in rewards. */
export const systemActivity = {
  SystemActivityInfo: { totalDaySignInInfo: 'systemActivity.TotalDaySignInInfo = 1' },
  TotalDaySignInInfo: {
    receiveState: 'int32 = 1',
    totalDays: 'int32 = 2',
    consecutiveDays: 'int32 = 3',
    receiveDays: 'int32[] = 4',
  },
  TotalDaySignInReceiveAwardReq: { dayNum: 'int32 = 1' },
  TotalDaySignInReceiveAwardResp: {
    dayNum: 'int32 = 1',
    totalDaySignInInfo: 'systemActivity.TotalDaySignInInfo = 2',
    showReward: 'item.ItemInfo[] = 3',
  },
  TotalDaySignInReq: {},
  TotalDaySignInResp: {
    totalDaySignInInfo: 'systemActivity.TotalDaySignInInfo = 1',
    showReward: 'item.ItemInfo[] = 2',
  },
} as const;
