/** Leaderboards. */
export const ranking = {
  RankingAllReq: { page: 'int32 = 1' },
  RankingIndex: {
    index: 'int32 = 1', // -1 when not ranked
    value: 'int64 = 2',
    likeCount: 'int32 = 3',
    head: 'offline.OfflineHead = 4',
  },
  RankingReq: {
    rankType: 'int32 = 1', // 1 power, 2 main level
    page: 'int32 = 2',
  },
  RankingSetInfo: {
    rankType: 'int32 = 1',
    total: 'int32 = 2',
    page: 'int32 = 3',
    rankingInfos: 'ranking.RankingIndex[] = 4',
    index: 'int32 = 5', // the player's own rank, -1 when not ranked
    value: 'int64 = 6', // the player's own value
    progressPass: 'mission.MissionInfo[] = 7',
  },
} as const;
