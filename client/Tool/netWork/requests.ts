/*
 * Turns plain arguments from the game into the bytes of a protobuf message, paired with the
 * command that it goes out under. A table entry joins a command, a codec from the bundle and a
 * small builder that maps arguments to fields; wrappers add flags for how the sender should treat
 * it. Nothing is sent or remembered here: `encode` gives bytes or null, and the flags are plain
 * data for the caller to act on. The signatures of the `WskMgr` operations are derived from the
 * same table, so a changed builder changes them too.
 */
import { getPayPlatform } from 'client/Script/game/util/platform';
import { CmdData, type Command } from './CmdData';
import { Wear } from './codes';
import { deviceId } from './loginRequest';
import { bundle } from './protobufBundle/bundle';
import type { Fields } from './protobufBundle/Message';

/** One kind of request: its command and, from what the game gives, its message. */
export interface Request<A extends unknown[]> {
  /**
   * `receiveFrame` takes such a pair out of each reply and gives it to `deals.end` before it looks
   * at the status, so a refused deal ends just like a granted one.
   */
  command: Command;
  /** The message's bytes, or null when there is nothing to send. */
  encode(...args: A): Uint8Array | null;
  /** Holds a password or a card number: it only goes where nobody on the way can read it. */
  isSecret?: boolean;
  /** Tells the server something: the player goes on at once. */
  isReport?: boolean;
  /** Works once, like a purchase: the same one isn't sent again while it waits for its answer. */
  isDeal?: boolean;
  /** A deal that takes the place of the last one: the player may turn back to what was chosen before. */
  isChoice?: boolean;
}

/**
 * `F` ties the builder to the codec, so fields that the message doesn't take fail to compile. `A`
 * is inferred from the builder's parameters, defaults included: `sendPlayerGiveRank` may be called
 * with two arguments, and `giveNum` is then 1.
 */
function request<F, A extends unknown[]>(
  command: Command,
  message: { encode(fields: F): { finish(): Uint8Array } },
  fields: (...args: A) => F | null,
): Request<A> {
  // No flag is set here; an absent one counts as false. The wrappers and the two secret entries
  // spread this object into a new one to add theirs.
  return {
    command,
    encode(...args) {
      // The builder runs anew for each call, not when the table is made, so values such as
      // `deviceId()` and `getPayPlatform()` are read at the moment of encoding.
      const values = fields(...args);
      // Null from the builder passes straight through: a kill count of 0 gives null, while 3
      // encodes `{ killNum: 3 }`. An empty object is truthy, so requests without fields still give
      // a byte array. Callers must therefore test for null, not for length.
      return values && message.encode(values).finish();
    },
  };
}

/**
 * Typed as `request` itself to stay generic: each call still infers its own fields and arguments.
 */
const report: typeof request = (...parts) => ({ ...request(...parts), isReport: true });
const deal: typeof request = (...parts) => ({ ...request(...parts), isDeal: true });
/**
 * Built on `deal`, so a choice carries both `isDeal` and `isChoice`. Code that handles the two
 * differently has to look at `isChoice` first.
 */
const choice: typeof request = (...parts) => ({ ...deal(...parts), isChoice: true });

/**
 * Read once while the module loads, because the table below takes the codecs as values; the bundle
 * must be complete by then.
 */
const { clientDta, email, engin, equip, item, mainLevel, mission } = bundle;
const { order, plane, player, ranking, shop, systemActivity } = bundle;

/**
 * Item ids with amounts, handed on unchanged as what to consume or what to spend on an equipment
 * star.
 */
type Items = Fields<'item.ItemInfo'>[];

/** What the server needs to know of a card payment. */
const payFields = [
  'randomNo',
  'outTradeNo',
  'totalAmount',
  'productTitle',
  'notifyUrl',
  'tradeIP',
  'payName',
  'payEmail',
  'payPhone',
  'payBankCard',
] as const;

/** What the form gives for an order. */
type PayOrder = Record<(typeof payFields)[number], unknown>;

/** All requests, by the name of the `WskMgr` operation that sends them. */
export const requests = {
  sendSysTemTime: report(CmdData.SystemTimeSubCmd, engin.SyncSystemTimeReq, () => ({})),
  sendTestAdd: request(CmdData.TestAddSubCmd, engin.TestReq, (value: string) => ({ value })),

  sendExchangeName: request(CmdData.ExchangeNameSubCmd, player.ExchangeNameReq, (name: string) => ({ name })),
  sendClientData: report(CmdData.ClientDataSubCmd, clientDta.ClientDataReq, (data: string) => ({ data })),
  sendPlayerCountKillPlane: report(
    CmdData.PlayerCountKillPlaneSubCmd,
    player.PlayerCountKillPlane,
    (killNum: number) => (killNum > 0 ? { killNum } : null),
  ),
  sendPlayerClickRecord: report(
    CmdData.PlayerClickRecordSubCmd,
    player.PlayerClickRecordReq,
    (iconName: string, iconDesc: string) => ({ deviceId: deviceId(), iconName, iconDesc }),
  ),
  sendPlayerGiveRank: request(
    CmdData.PlayerGiveRankSubCmd,
    player.PlayerGiveRankReq,
    (toPlayerId: number, rankType: number, giveNum: number = 1) => ({ toPlayerId, rankType, giveNum }),
  ),
  sendPlayerBindAccount: {
    ...deal(
      CmdData.PlayerBindAccountSubCmd,
      player.PlayerBindAccountReq,
      (account: string, password: string, faceBookOpenId: string | null = null) => ({
        account: Number(account),
        password,
        faceBookOpenId,
      }),
    ),
    isSecret: true,
  },

  sendMainLevelStart: report(
    CmdData.MainLevelStartSubCmd,
    mainLevel.MainLevelStartReq,
    (level: number, startTime: number) => ({ level, startTime }),
  ),
  sendMainLevelPass: deal(
    CmdData.MainLevelPassSubCmd,
    mainLevel.MainLevelPassReq,
    (level: number, planeId: number) => ({ level, planeId }),
  ),
  sendMainLevelNoHookAwards: deal(
    CmdData.MainLevelNoHookAwardsSubCmd,
    mainLevel.NoHookReceiveAwardsReq,
    (type: number, model: number = 1) => ({ type, model }),
  ),

  sendMissionDayActiveReward: deal(
    CmdData.MissionFinishSubCmd,
    mission.MissionDayActiveRewardReq,
    () => ({}),
  ),
  sendMissionFinishReward: deal(
    CmdData.MissionFinishRewardSubCmd,
    mission.MissionAchieveRewardReq,
    () => ({}),
  ),
  sendMissionAllFinish: deal(
    CmdData.MissionAllFinishSubCmd,
    mission.MissionFinishRewardOneKeyReq,
    (type: number, param: string) => ({ type, param }),
  ),

  sendItemConsume: deal(CmdData.ItemConsumeSubCmd, item.ItemConsumeReq, (type: number, itemInfos: Items) => ({
    type,
    itemInfos,
  })),
  sendItemMerge: deal(
    CmdData.ItemMergeSubCmd,
    item.ItemMergeReq,
    (id: number | string, num: number | string) => ({ items: { id, num } }),
  ),

  sendShopBuyGoods: deal(
    CmdData.BuyGoodsSubCmd,
    shop.BuyGoodsReq,
    (goodsId: number | string, buyNum: number = 1, buyType: number = 1) => ({
      goodsId: Number(goodsId),
      buyNum,
      buyType,
    }),
  ),
  sendBoxDraw: deal(
    CmdData.BoxDrawSubCmd,
    shop.BoxDrawReq,
    (boxId: number, drawNum: number, drawType: number) => ({ boxId, drawNum, drawType }),
  ),

  sendRank: request(CmdData.RankingSubCmd, ranking.RankingReq, (rankType: number, page: number) => ({
    rankType,
    page,
  })),
  sendRankingAll: request(CmdData.RankingAllCmd, ranking.RankingAllReq, (page: number) => ({ page })),

  sendEmailReceiveReward: deal(
    CmdData.EmailReceiveRewardSubCmd,
    email.EmailReceiveRewardReq,
    (emailIds: number[]) => ({ emailIds }),
  ),
  sendEmailDelete: deal(CmdData.EmailDeleteSubCmd, email.EmailDeleteReq, (emailIds: number[]) => ({
    emailIds,
  })),

  sendEquipUpLv: deal(CmdData.EquipUpLvSubCmd, equip.EquipUpLvReq, (specialId: number) => ({ specialId })),
  sendEquipUpStar: deal(
    CmdData.EquipUpStarSubCmd,
    equip.EquipUpStarReq,
    (specialId: number, useItems: Items) => ({ specialId, useItems }),
  ),
  sendEquipDecompose: deal(
    CmdData.EquipDecomposeSubCmd,
    equip.EquipDecomposeReq,
    (specialIds: number[], isForce: boolean) => ({ specialIds, isForce }),
  ),
  sendEquip: choice(
    CmdData.EquipDressOrRemoveSubCmd,
    equip.EquipDressOrRemoveReq,
    (specialId: number, putOn: boolean = false) => ({ specialId, action: putOn ? Wear.putOn : Wear.takeOff }),
  ),

  sendPlaneUpStar: deal(CmdData.PlaneUpStarSubCmd, plane.PlaneUpStarReq, (planeId: number) => ({
    planeId,
  })),
  sendPlaneDrive: choice(CmdData.PlaneDriveSubCmd, plane.PlaneDriveReq, (planeId: number) => ({ planeId })),

  sendGetOrderCode: deal(CmdData.GetOrderCodeSubCmd, order.GetOrderCodeReq, (rechargeId: number) => ({
    rechargeId,
    platformType: getPayPlatform(),
  })),
  sendSupplementOrder: request(
    CmdData.CheckOrderInfoSubCmd,
    order.CheckOrderInfoReq,
    (orderCode: string, orderToken: string, orderId: string) => ({
      orderCode,
      platformType: getPayPlatform(),
      orderToken,
      orderId,
    }),
  ),
  sendOrderBaXiPay: {
    ...request(CmdData.OrderBaXiPaySubCmd, order.OrderBaXiPayReq, (pay: PayOrder) =>
      Object.fromEntries(payFields.map((name) => [name, String(pay[name])])),
    ),
    isSecret: true,
  },

  sendTotalDaySignReward: deal(
    CmdData.TotalDaySignInReceiveSubCmd,
    systemActivity.TotalDaySignInReceiveAwardReq,
    (dayNum: number) => ({ dayNum }),
  ),
  sendSevenDaySignReward: deal(
    CmdData.SevenDaySignInReceiveSubCmd,
    systemActivity.TotalDaySignInReq,
    () => ({}),
  ),
};

/**
 * Recovers the argument tuple of an entry. Extra flags such as `isSecret` don't disturb the match;
 * a type that isn't a request gives never.
 */
type ArgumentsOf<R> = R extends Request<infer A> ? A : never;

/** The operations of `WskMgr` that send them. */
export type Senders = {
  /**
   * A new entry in `requests` adds an operation of the same name here. The promise carries no
   * value: answers arrive separately, through `receiveFrame` and `HandleMgr`.
   */
  readonly [Name in keyof typeof requests]: (...args: ArgumentsOf<(typeof requests)[Name]>) => Promise<void>;
};
