/**
 * Messages that nothing in this game sends or reads, kept for others. Some come along as fields of those that it reads.
 */
export const others = {
  // Matches between players.
  arena: {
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
  },
  // Chat records.
  chat: {
    ChatHeadInfo: {
      channel: 'int32 = 1',
      fromHead: 'offline.OfflineHead = 2',
      toHead: 'offline.OfflineHead = 3',
      content: 'string = 4',
      contentType: 'int32 = 5',
      createAt: 'int64 = 6',
    },
    ChatInfo: {
      channel: 'int32 = 1',
      fromPid: 'int64 = 2',
      toPid: 'int64 = 3',
      content: 'string = 4',
      contentType: 'int32 = 5',
      createAt: 'int64 = 6',
    },
    ChatInfoSet: { channel: 'int32 = 1', chatInfos: 'chat.ChatHeadInfo[] = 2' },
  },
  // A second form of the envelope, never sent.
  externalMessage: {
    ExternalMessage: {
      cmdCode: 'int32 = 1',
      protocolSwitch: 'int32 = 2',
      cmdMerge: 'int32 = 3',
      responseStatus: 'int32 = 4',
      validMsg: 'string = 5',
      data: 'bytes = 6',
      msgId: 'int32 = 7',
    },
  },
  // Fashion pieces.
  fashion: {
    FashionInfo: { id: 'int32 = 1', expireTime: 'int32 = 2' },
  },
  // Frames of a battle played together.
  framing: {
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
  },
  // Friends.
  friend: {
    FriendAddBlackReq: { addBlackPlayerId: 'int64 = 1' },
    FriendAddBlackResp: { resultType: 'friend.FriendResultType = 1' },
    FriendAgreeReq: { applyPlayerId: 'int64 = 1', oneKey: 'bool = 2', agree: 'bool = 3' },
    FriendAgreeResp: {
      oneKey: 'bool = 1',
      agree: 'bool = 2',
      friendResultTypeList: 'friend.FriendResultType[] = 3',
    },
    FriendApplyReq: { addPlayerId: 'int64 = 1' },
    FriendApplyResp: { resultType: 'friend.FriendResultType = 1' },
    FriendDailyGiftReq: { sendGiftFriendId: 'int64 = 1', oneKey: 'bool = 2' },
    FriendDailyGiftResp: { friendIds: 'int64[] = 1' },
    FriendDeleteReq: { deleteFriendId: 'int64 = 1' },
    FriendDeleteResp: { resultType: 'friend.FriendResultType = 1' },
    FriendGainGiftReq: { gainFriendId: 'int64 = 1', oneKey: 'bool = 2' },
    FriendGainGiftResp: { friendIds: 'int64[] = 1', itemPackageInfo: 'item.ItemPackageInfo = 2' },
    FriendInfo: {
      offlineHead: 'offline.OfflineHead = 1',
      lastLogin: 'int64 = 2',
      give: 'bool = 3',
      gain: 'int32 = 4',
      chatInfos: 'chat.ChatInfo[] = 5',
    },
    FriendRecommendReq: { page: 'int32 = 1' },
    FriendRecommendResp: { page: 'int32 = 1', players: 'offline.OfflineHead[] = 2' },
    FriendRemoveBlackReq: { removeBlackPlayerId: 'int64 = 1' },
    FriendRemoveBlackResp: { resultType: 'friend.FriendResultType = 1' },
    FriendResultType: { playerId: 'int64 = 1', type: 'int32 = 2' },
    FriendSearchFriendReq: { searchPlayerId: 'int64 = 1' },
    FriendSearchFriendResp: { friendInfo: 'offline.OfflineHead = 1', friendStatus: 'int32 = 2' },
    FriendSetInfo: {
      friends: 'friend.FriendInfo[] = 1',
      blacklists: 'offline.OfflineHead[] = 2',
      applies: 'offline.OfflineHead[] = 3',
      giveCount: 'int32 = 4',
      getCount: 'int32 = 5',
    },
    NewFriendInfo: { friends: 'friend.FriendInfo[] = 1' },
  },
  // Gems.
  gem: {
    GemAttrInfo: { gemId: 'int32 = 1', num: 'int64 = 2' },
    GemComposeOneKeyReq: { data: 'string = 1' },
    GemComposeOneKeyResp: { data: 'gem.GemComposeResp[] = 1' },
    GemComposeReq1: { id: 'string = 1', attrInfos: 'gem.GemAttrInfo[] = 2' },
    GemComposeResp: { gemInfo: 'gem.GemInfo = 1', upGemInfo: 'gem.GemInfo = 2' },
    GemInfo: { id: 'string = 1', attrInfos: 'gem.GemAttrInfo[] = 2' },
    GemMosaicReq: { packIndex: 'int32 = 1', id: 'string = 2', gemId: 'int32 = 3' },
    GemMosaicResp: { packIndex: 'int32 = 1', id: 'string = 2', gemId: 'int32 = 3', index: 'int32 = 4' },
    GemUnloadReq: { packIndex: 'int32 = 1', id: 'string = 2', index: 'int32 = 3' },
    GemUnloadResp: { packIndex: 'int32 = 1', id: 'string = 2', index: 'int32 = 3' },
    GemWashingReq: { id: 'string = 1', gemId: 'int32 = 2' },
    GemWashingResp: { id: 'string = 1', deductGem: 'gem.GemAttrInfo = 2', addGem: 'gem.GemAttrInfo = 3' },
    PlayerGemInfo: { id: 'string = 1', gemId: 'int32 = 2', index: 'int32 = 3' },
  },
  // Rewards of single monsters.
  monster: {
    MonsterBook: {},
    MonsterRewardReq: { id: 'int32 = 1' },
    MonsterRewardResp: { ids: 'int32[] = 1', reward: 'item.ItemPackageInfo = 2' },
  },
  // Passes.
  pass: {
    FinishPassColumnReq: { type: 'int32 = 1', columns: 'int32[] = 2' },
    FinishPassOneKeyReq: {},
    FinishPassReq: { passId: 'int32 = 1', columns: 'int32[] = 2' },
    FinishPassResp: { passInfos: 'pass.PassInfo[] = 1', reward: 'item.ItemPackageInfo = 2' },
    PassInfo: { passId: 'int32 = 1', state: 'int32 = 2', progress: 'int32 = 3' },
    PassTypeSetInfo: { type: 'int32 = 1', passInfoList: 'pass.PassInfo[] = 2' },
    StagePassReq: {},
    UpdatePassResp: { passId: 'int32 = 1', state: 'int32 = 2' },
  },
  // Equipment positions with their gem packs.
  playerEquip: {
    PlayerEquipPosInfo: {
      pos: 'int32 = 1',
      qualityId: 'int32 = 2',
      lv: 'int32 = 3',
      dressEquipId: 'int64 = 4',
      gemPackInfos: 'playerEquip.PlayerGemPackInfo[] = 5',
    },
    PlayerGemPackInfo: { index: 'int32 = 1', gems: 'gem.PlayerGemInfo[] = 2' },
    SelectGemPackReq: { index: 'int32 = 1' },
  },
  // Practice levels.
  practice: {
    PracticeInfo: { practiceType: 'int32 = 1', practiceLv: 'int32 = 2', addLv: 'int32 = 3' },
  },
  // Skill levels.
  skill: {
    SkillInfo: { skillId: 'int32 = 1', skillLv: 'int32 = 2' },
    SkillLvUpReq: { skillId: 'int32 = 1' },
    SkillLvUpResp: { skillId: 'int32 = 1', skillLv: 'int32 = 2' },
  },
  // Stages, their rewards and sweeps.
  stage: {
    BoxRewardReq: { boxId: 'int32 = 1' },
    BoxRewardResp: { crossInfo: 'stage.CrossInfo = 1', reward: 'item.ItemPackageInfo = 2' },
    ChapterRewardReq: { chapterId: 'int32 = 1', deductHp: 'int32 = 2' },
    ChapterRewardResp: { chapterId: 'int32 = 1', rewardPreview: 'item.ItemInfo[] = 2' },
    CrossInfo: { id: 'int32 = 1', deductHp: 'int32 = 2', boxNum: 'int32 = 3' },
    PracticeCrossStageReq: { stageId: 'int32 = 1', practiceType: 'int32 = 2' },
    PracticeCrossStageResp: { stageId: 'int32 = 1', practiceType: 'int32 = 2' },
    PracticeRewardReq: { practiceType: 'int32 = 1' },
    PracticeRewardResp: { info: 'practice.PracticeInfo = 1', reward: 'item.ItemPackageInfo = 2' },
    StageInfo: {
      crossInfos: 'stage.CrossInfo[] = 1',
      lastGameInfo: 'stage.StageRewardResp = 2',
      stageId: 'int32 = 3',
      sweepInfo: 'stage.StageSweepInfo = 4',
      time: 'int64 = 5',
    },
    StageInvitePlayerReq: { searchType: 'int32 = 1' },
    StageInvitePlayerResp: { players: 'offline.OfflineHead[] = 1' },
    StageMonster: { times: 'int32 = 1' },
    StageProgressReq: {},
    StageProgressResp: { stageId: 'int32 = 1', gotIds: 'int32[] = 2' },
    StageProgressRewardReq: { stageId: 'int32 = 1' },
    StageProgressRewardResp: { gotIds: 'int32[] = 1', reward: 'item.ItemInfo[] = 2' },
    StageRewardReq: { stageId: 'int32 = 1', type: 'int32 = 2' },
    StageRewardResp: {
      stageId: 'int32 = 1',
      type: 'int32 = 2',
      chapterId: 'int32 = 3',
      endType: 'int32 = 4',
      reward: 'item.ItemPackageInfo = 5',
      time: 'int64 = 6',
      crossInfo: 'stage.CrossInfo = 7',
    },
    StageStartReq: { stageId: 'int32 = 1', type: 'int32 = 2' },
    StageStartResp: { stageId: 'int32 = 1', type: 'int32 = 2', monsters: 'stage.StageMonster[] = 3' },
    StageSweepInfo: { lastTime: 'int64 = 1' },
    StageSweepReq: {},
    StageSweepResp: { reward: 'item.ItemPackageInfo = 1' },
  },
  // The wall, its skills and skins.
  wall: {
    WallInfo: {
      lv: 'int32 = 1',
      skillInfos: 'skill.SkillInfo[] = 2',
      select: 'int32[] = 3',
      skinId: 'int32 = 4',
    },
    WallLvUpReq: {},
    WallLvUpResp: { lv: 'int32 = 1', skillInfo: 'skill.SkillInfo = 2' },
    WallSelectReq: { skills: 'int32[] = 1' },
    WallSelectResp: { skills: 'int32[] = 1' },
    WallSkillLvUpReq: { skillId: 'int32 = 1' },
    WallSkillLvUpResp: {},
    WallSkinReq: { skinId: 'int32 = 1' },
    WallSkinResp: { skinId: 'int32 = 1' },
  },
  // Notices and exchange codes of the game masters.
  gm: {
    AllGmInfo: { exCodes: 'gm.GmExchangeCodeInfo[] = 1', notices: 'gm.GmNoticeInfo[] = 2' },
    GmExchangeCodeInfo: {},
    GmNoticeInfo: {
      id: 'int64 = 1',
      content: 'string = 2',
      title: 'string = 3',
      startTime: 'int64 = 4',
      endTime: 'int64 = 5',
    },
  },
  // A selection that the server remembers.
  recode: {
    RecodeInfo: { packSelect: 'int32 = 1' },
  },
  // Things that fill up again with time.
  recovery: {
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
  },
  // The envelope as a message. The socket writes and reads it with `MyExternalMessage`.
  'com.varnek.game.collect.proto': {
    MyExternalMessage: {
      cmdCode: 'int32 = 1',
      protocolSwitch: 'int32 = 2',
      cmdMerge: 'int32 = 3',
      responseStatus: 'sint32 = 4',
      validMsg: 'string = 5',
      dataContent: 'bytes = 6',
    },
  },
} as const;
