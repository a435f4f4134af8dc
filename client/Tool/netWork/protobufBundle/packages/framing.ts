/** Frames of a battle played together. No command carries them. */
export const framing = {
  FramingBattleReq: { framingId: 'int64 = 1', infoInfo: 'framing.FramingInfo = 2' },
  FramingInfo: {
    playerId: 'int64 = 1',
    type: 'int32 = 2',
    camId: 'int32 = 3',
    post: 'int32 = 4',
    moveDirection: 'int32 = 5',
    gunList: 'int32[] = 6',
    hp: 'int32 = 7',
    hurtGunList: 'int32[] = 8',
    reduceHp: 'int32 = 9',
    callId: 'int32 = 10',
    data: 'string = 11',
  },
  FramingSyncInfo: {
    serverFrameId: 'int64 = 1',
    newFrameId: 'int64 = 2',
    syncFramingId: 'int64 = 3',
    infoList: 'framing.FramingInfo[] = 4',
  },
} as const;
