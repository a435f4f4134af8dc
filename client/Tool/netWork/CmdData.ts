export interface Command {
  readonly Cmd: number;
  readonly SubCmd: number;
}

const command = (Cmd: number, SubCmd: number): Command => ({ Cmd, SubCmd });

/** What client and game server say to each other, by name. */
export const CmdData = {
  heartBeatCmd: command(0, 0),

  // Login and the connection
  loginCmd: command(1, 1),
  OutGameCmd: command(1, 2),
  IntoGameCmd: command(1, 3),
  CreatePlayerCmd: command(1, 4),
  /** The server ends the connection. */
  BroadcastCmd: command(1, 5),
  /** A developer command. */
  TestAddSubCmd: command(1, 6),
  SystemTimeSubCmd: command(1, 8),

  // The player
  ExchangeNameSubCmd: command(2, 1),
  ClientDataSubCmd: command(2, 4),
  ExchangeCodeSubCmd: command(2, 6),
  PlayerCountKillPlaneSubCmd: command(2, 8),
  PlayerClickRecordSubCmd: command(2, 9),
  /** A like on a leaderboard. */
  PlayerGiveRankSubCmd: command(2, 11),
  PlayerBindAccountSubCmd: command(2, 12),

  // Main levels
  MainLevelPassSubCmd: command(3, 1),
  /** The idle reward. */
  MainLevelNoHookAwardsSubCmd: command(3, 2),
  MainLevelStartSubCmd: command(3, 3),

  // Missions
  /** The daily chests. */
  MissionFinishSubCmd: command(4, 1),
  /** The achievement chest. */
  MissionFinishRewardSubCmd: command(4, 2),
  /** The missions themselves. */
  MissionAllFinishSubCmd: command(4, 3),
  MissionInfoSubCmd: command(4, 4),
  MissionInfoListSubCmd: command(4, 5),

  // Items
  ItemConsumeSubCmd: command(5, 1),
  /** New totals of items. */
  itemSubCmd: command(5, 2),
  /** New totals of items, equipment and planes. */
  itemAllSubCmd: command(5, 3),
  ItemMergeSubCmd: command(5, 4),
  /** Items, equipment and planes gained. */
  itemAllAddSubCmd: command(5, 5),

  // Shop and boxes
  BuyGoodsSubCmd: command(6, 1),
  BoxDrawSubCmd: command(6, 2),
  GoodsInfoSubCmd: command(6, 3),

  // Leaderboards
  RankingSubCmd: command(9, 1),
  RankingAllCmd: command(9, 2),

  // Mail
  EmailNoticeSubCmd: command(10, 1),
  EmailReceiveRewardSubCmd: command(10, 2),
  EmailDeleteSubCmd: command(10, 3),
  EmailDeleteNoticeSubCmd: command(10, 4),

  // Equipment
  EquipUpLvSubCmd: command(13, 1),
  EquipUpStarSubCmd: command(13, 2),
  EquipDecomposeSubCmd: command(13, 3),
  EquipDressOrRemoveSubCmd: command(13, 4),

  // Planes
  PlaneUpStarSubCmd: command(19, 1),
  PlaneDriveSubCmd: command(19, 2),

  // Orders and payment
  GetOrderCodeSubCmd: command(20, 1),
  CheckOrderInfoSubCmd: command(20, 2),
  PayAwardInfoSubCmd: command(20, 3),
  OrderBaXiPaySubCmd: command(20, 5),
  OrderPayInfoSubCmd: command(20, 6),

  // Sign-in
  TotalDaySignInReceiveSubCmd: command(22, 1),
  SevenDaySignInReceiveSubCmd: command(22, 2),
} as const;
