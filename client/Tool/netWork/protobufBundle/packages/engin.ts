/** Login, entering the game, server time and the kick-out notice. */
export const engin = {
  ClientUpdateDataReq: { data: 'string = 1' },
  ClientUpdateDataResp: {
    data: 'string = 1', // JSON text
  },
  CreatePlayerReq: { openId: 'string = 1', icon: 'int32 = 2', sex: 'int32 = 3' },
  CreatePlayerResp: { openId: 'string = 1' },
  ExitReq: {},
  ExitResp: {},
  HeatResp: { data: 'int64 = 1' },
  IntoGameInfoReq: {},
  IntoGameInfoResp: {
    serverTime: 'int64 = 1', // seconds
    serverId: 'int64 = 2',
    openServerTome: 'int64 = 3',
    commonInfo: 'common.CommonInfo = 4',
    playerInfo: 'player.PlayerInfo = 5',
    mainLevelInfo: 'mainLevel.MainLevelInfo = 6',
    playerEquipInfos: 'equip.PlayerEquipInfo = 7',
    itemPackage: 'item.ItemPackageInfo = 8',
    skillInfos: 'skill.SkillInfo[] = 9',
    clientData: 'engin.ClientUpdateDataResp = 10',
    recoveryInfos: 'recovery.RecoveryInfo[] = 11',
    missionSetInfo: 'mission.MissionSetInfo = 12',
    shopInfos: 'shop.GoodsInfo[] = 13',
    boxDrawInfos: 'shop.BoxDrawInfo[] = 14',
    friendSetInfo: 'friend.FriendSetInfo = 15',
    chatInfoSets: 'chat.ChatInfoSet[] = 16',
    emailInfos: 'email.EmailInfo[] = 17',
    recodeInfo: 'recode.RecodeInfo = 18',
    allGmInfo: 'gm.AllGmInfo = 19',
    planeInfos: 'plane.PlaneInfo[] = 20',
    systemActivityInfo: 'systemActivity.SystemActivityInfo = 21',
  },
  KickOutResp: {
    type: 'int32 = 1', // 0 to 2: why
  },
  LoginReq: {
    jwt: 'string = 1',
    openId: 'string = 2',
    deviceId: 'string = 3',
    touristId: 'string = 4', // "-1" asks for a new guest
    gameId: 'int32 = 5',
    icon: 'int32 = 6',
    sex: 'int32 = 7',
    continueGame: 'bool = 8', // the client logs in again by itself
    channel: 'int32 = 9',
    serverId: 'int32 = 10',
    version: 'string = 11',
    faceBookOpenId: 'string = 12',
  },
  LoginResp: {
    jwt: 'string = 1',
    openId: 'string = 2',
    deviceId: 'string = 3',
    touristId: 'string = 4', // kept by the client for its next logins, unless empty
    gameId: 'int32 = 5',
    icon: 'int32 = 6',
    sex: 'int32 = 7',
    continueGame: 'bool = 8',
    faceBookOpenId: 'string = 9',
  },
  SyncSystemTimeReq: {},
  SyncSystemTimeResp: { systemTimeMillis: 'int64 = 1', systemTimeSeconds: 'int64 = 2' },
  TestReq: { value: 'string = 1' },
  TestResp: { isOk: 'bool = 1', value: 'string = 2', result: 'string = 3' },
} as const;
