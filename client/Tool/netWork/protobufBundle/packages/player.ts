/** The player's profile, likes, account binding and reports of what the player did. */
export const player = {
  ExchangeCodeReq: { code: 'string = 1' },
  ExchangeCodeResp: { code: 'string = 1', reward: 'item.ItemInfo[] = 2' },
  ExchangeIconReq: { icon: 'int32 = 1' },
  ExchangeIconResp: { icon: 'int32 = 1' },
  ExchangeNameReq: { name: 'string = 1' },
  ExchangeNameResp: { name: 'string = 1' },
  ExchangeSexReq: { sex: 'int32 = 1' },
  ExchangeSexResp: { sex: 'int32 = 1' },
  OtherPlayerReq: { playerId: 'int64 = 1' },
  PlayerBindAccountReq: {
    account: 'int64 = 1', // phone number with its country code
    password: 'string = 2',
    faceBookOpenId: 'string = 3',
  },
  PlayerBindAccountResp: {
    account: 'int64 = 1',
    password: 'string = 2',
    code: 'int32 = 3', // 0 done, 1 to 5 why not
    openId: 'string = 4', // empty when nothing was bound
    faceBookOpenId: 'string = 5',
  },
  PlayerClickRecordReq: { deviceId: 'string = 1', iconName: 'string = 2', iconDesc: 'string = 3' },
  PlayerCountKillPlane: { killNum: 'int32 = 1' },
  PlayerGiveRankReq: {
    toPlayerId: 'int64 = 1',
    rankType: 'int32 = 2', // 1 power, 2 main level
    giveNum: 'int32 = 3',
  },
  PlayerGiveRankResp: {
    toPlayerId: 'int64 = 1',
    rankType: 'int32 = 2',
    giveNum: 'int32 = 3',
    showReward: 'item.ItemInfo[] = 4',
  },
  PlayerInfo: {
    id: 'int64 = 1',
    openId: 'string = 2',
    touristId: 'string = 3',
    name: 'string = 4',
    sex: 'int32 = 5',
    lv: 'int32 = 6',
    icon: 'int32 = 7',
    channelId: 'int32 = 8',
    os: 'int32 = 9',
    battlePower: 'int64 = 10',
    allGiveRankMap: 'common.IntValueListInfo[] = 11', // likes given, by leaderboard
  },
  PlayerInfoUpdateResp: { playerInfo: 'player.PlayerInfo = 1' },
  PlayerReceiveAdRewardsReq: { type: 'int32 = 1', param: 'string = 2' },
  PlayerReceiveAdRewardsResp: { type: 'int32 = 1', result: 'int32 = 2', reward: 'item.ItemInfo[] = 3' },
} as const;
