/*
 * Lists the requests that tests can make, each as a tuple of command, request encoder and reply
 * decoder. These are the first three parameters of TestPlayer.ask, so an entry is spread into the
 * call and only the fields are left to write. The const assertion at the end keeps the entries
 * tuples instead of arrays of mixed types; without it the spread would not fit the parameters, and
 * the types of fields and reply could not be inferred from the entry. A new request needs only a
 * new entry here, unless its answer also changes the mirrored state, which takes a branch in
 * TestPlayer.follow.
 */
import { CmdData } from 'client/Tool/netWork/CmdData';
import { bundle } from 'client/Tool/netWork/protobufBundle/bundle';

/**
 * Request and reply types need not differ: recordClick reads its answer with the type that it was
 * sent with.
 */
const { clientDta, email, engin, equip, item, mainLevel, mission } = bundle;
const { order, plane, player, ranking, shop, systemActivity } = bundle;

/**
 * Stands in the decoder's place where the content of the answer isn't read as a message. It gives
 * the number of bytes, so asking with such an entry resolves to a number, and a refusal still
 * throws in ask before this is reached.
 */
const empty = { decode: (bytes: Uint8Array) => bytes.length };

/** What a player can ask for: `player.ask(...asks.passLevel, { level: 1, planeId: 1031 })`. */
export const asks = {
  time: [CmdData.SystemTimeSubCmd, engin.SyncSystemTimeReq, engin.SyncSystemTimeResp],
  develop: [CmdData.TestAddSubCmd, engin.TestReq, engin.TestResp],
  rename: [CmdData.ExchangeNameSubCmd, player.ExchangeNameReq, player.ExchangeNameResp],
  keepData: [CmdData.ClientDataSubCmd, clientDta.ClientDataReq, empty],
  countKills: [CmdData.PlayerCountKillPlaneSubCmd, player.PlayerCountKillPlane, empty],
  recordClick: [CmdData.PlayerClickRecordSubCmd, player.PlayerClickRecordReq, player.PlayerClickRecordReq],
  like: [CmdData.PlayerGiveRankSubCmd, player.PlayerGiveRankReq, player.PlayerGiveRankResp],
  bind: [CmdData.PlayerBindAccountSubCmd, player.PlayerBindAccountReq, player.PlayerBindAccountResp],
  startLevel: [CmdData.MainLevelStartSubCmd, mainLevel.MainLevelStartReq, empty],
  passLevel: [CmdData.MainLevelPassSubCmd, mainLevel.MainLevelPassReq, mainLevel.MainLevelPassResp],
  claimIdle: [
    CmdData.MainLevelNoHookAwardsSubCmd,
    mainLevel.NoHookReceiveAwardsReq,
    mainLevel.NoHookReceiveAwardsResp,
  ],
  openDailyChests: [
    CmdData.MissionFinishSubCmd,
    mission.MissionDayActiveRewardReq,
    mission.MissionDayActiveRewardResp,
  ],
  openAchievementChest: [
    CmdData.MissionFinishRewardSubCmd,
    mission.MissionAchieveRewardReq,
    mission.MissionAchieveRewardResp,
  ],
  claimMissions: [
    CmdData.MissionAllFinishSubCmd,
    mission.MissionFinishRewardOneKeyReq,
    mission.MissionFinishRewardOneKeyResp,
  ],
  revive: [CmdData.ItemConsumeSubCmd, item.ItemConsumeReq, item.ItemConsumeResp],
  merge: [CmdData.ItemMergeSubCmd, item.ItemMergeReq, item.ItemMergeResp],
  buy: [CmdData.BuyGoodsSubCmd, shop.BuyGoodsReq, shop.BuyGoodsResp],
  draw: [CmdData.BoxDrawSubCmd, shop.BoxDrawReq, shop.BoxDrawResp],
  rank: [CmdData.RankingSubCmd, ranking.RankingReq, ranking.RankingSetInfo],
  claimMail: [CmdData.EmailReceiveRewardSubCmd, email.EmailReceiveRewardReq, email.EmailReceiveRewardResp],
  deleteMail: [CmdData.EmailDeleteSubCmd, email.EmailDeleteReq, email.EmailDeleteResp],
  upLevel: [CmdData.EquipUpLvSubCmd, equip.EquipUpLvReq, equip.EquipUpLvResp],
  upStar: [CmdData.EquipUpStarSubCmd, equip.EquipUpStarReq, equip.EquipUpStarResp],
  decompose: [CmdData.EquipDecomposeSubCmd, equip.EquipDecomposeReq, equip.EquipDecomposeResp],
  wear: [CmdData.EquipDressOrRemoveSubCmd, equip.EquipDressOrRemoveReq, equip.EquipDressOrRemoveResp],
  upPlane: [CmdData.PlaneUpStarSubCmd, plane.PlaneUpStarReq, plane.PlaneUpStarResp],
  fly: [CmdData.PlaneDriveSubCmd, plane.PlaneDriveReq, plane.PlaneDriveResp],
  order: [CmdData.GetOrderCodeSubCmd, order.GetOrderCodeReq, order.GetOrderCodeResp],
  checkOrder: [CmdData.CheckOrderInfoSubCmd, order.CheckOrderInfoReq, order.CheckOrderInfoResp],
  payByCard: [CmdData.OrderBaXiPaySubCmd, order.OrderBaXiPayReq, order.OrderBaXiPayResp],
  claimTotalDays: [
    CmdData.TotalDaySignInReceiveSubCmd,
    systemActivity.TotalDaySignInReceiveAwardReq,
    systemActivity.TotalDaySignInReceiveAwardResp,
  ],
  signIn: [
    CmdData.SevenDaySignInReceiveSubCmd,
    systemActivity.TotalDaySignInReq,
    systemActivity.TotalDaySignInResp,
  ],
} as const;
