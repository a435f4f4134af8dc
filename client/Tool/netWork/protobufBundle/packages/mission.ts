/** Missions and their chests. */
export const mission = {
  MissionAchieveRewardReq: {},
  MissionAchieveRewardResp: { showReward: 'item.ItemInfo[] = 1' },
  MissionDayActiveRewardReq: {},
  MissionDayActiveRewardResp: {
    gainList: 'int32[] = 1', // points of the daily chests claimed
    showReward: 'item.ItemInfo[] = 2',
  },
  MissionFinishRewardOneKeyReq: {
    type: 'int32 = 1', // 1 daily, 2 story, 3 achievement, 4 chapter chest
    param: 'string = 2', // the chapter of a story mission, else "0"
  },
  MissionFinishRewardOneKeyResp: {
    type: 'int32 = 1',
    missionInfos: 'mission.MissionInfo[] = 2',
    showReward: 'item.ItemInfo[] = 3',
  },
  MissionInfo: {
    missionId: 'int32 = 1',
    state: 'int32 = 2', // 0 running, 1 to claim, 2 claimed
    progress: 'string = 3', // a number in decimal
  },
  MissionInfoUpdateList: { missionInfoList: 'mission.MissionInfo[] = 1' },
  MissionSetInfo: {
    dayActiveGainList: 'int32[] = 1', // points of the daily chests claimed
    missionInfos: 'mission.MissionInfo[] = 2',
  },
} as const;
