/** Numbered levels and the idle reward. */
export const mainLevel = {
  MainLevelInfo: {
    level: 'int32 = 1', // the highest one passed
    isActive: 'bool = 2',
    freeNum: 'int32 = 3',
    adNum: 'int32 = 4',
    receiveNum: 'int32 = 5', // quick claims of the idle reward so far
    receiveTime: 'int64 = 6', // since when the idle reward grows, in seconds
  },
  MainLevelPassReq: { level: 'int32 = 1', planeId: 'int32 = 2' },
  MainLevelPassResp: {
    level: 'int32 = 1',
    passSuccess: 'bool = 2',
    mainLevelInfo: 'mainLevel.MainLevelInfo = 3',
    showReward: 'item.ItemInfo[] = 4',
  },
  MainLevelStartReq: { level: 'int32 = 1', startTime: 'int64 = 2' },
  NoHookReceiveAwardsReq: {
    type: 'int32 = 1', // 1 what has grown, 2 a quick claim
    model: 'int32 = 2', // 1 free, 2 for a video, 3 paid
  },
  NoHookReceiveAwardsResp: {
    type: 'int32 = 1',
    model: 'int32 = 2',
    mainLevelInfo: 'mainLevel.MainLevelInfo = 3',
    showReward: 'item.ItemInfo[] = 4',
  },
} as const;
