/** Matches between players. No command carries them. */
export const arena = {
  ArenaAddMatchPondReq: { isUseCoin: 'bool = 1' },
  ArenaAddMatchPondResp: { addMatchTime: 'int64 = 1' },
  ArenaCancelMatchReq: {},
  ArenaMatchConfirmReq: {},
  ArenaMatchSuccessInfo: { roomInfo: 'arena.ArenaRoomInfo = 1' },
  ArenaRoomInfo: {
    roomId: 'int64 = 1',
    season: 'string = 2',
    startTime: 'int64 = 3',
    playerInfos: 'offline.OfflineInfo[] = 4',
  },
} as const;
