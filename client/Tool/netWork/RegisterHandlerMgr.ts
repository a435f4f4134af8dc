/*
 * Fills the table in `HandleMgr`, so that a message from the server reaches the object that
 * handles its command. `registCmd` has to run before the first message is dispatched, because
 * `HandleMgr` drops a command without a handler and says nothing. Each handler but the heartbeat's
 * goes in wrapped by `followed`. A message thus passes from `HandleMgr.dispatch` to the wrapper,
 * which picks `execute`, `failed` or a toast, and then has the screens and the red dots catch up.
 * The table is static and belongs to `HandleMgr`; nothing is kept here but the one instance.
 */
import { redraw } from 'client/Script/game/manager/record';
import { RedDotMgr } from 'client/Script/game/manager/RedDotMgr';
import { showTips } from 'client/Script/game/util/toasts';
import { CmdData, type Command } from './CmdData';
import { HandleMgr } from './HandleMgr';
import { BoxDrawHandler } from './handler/BoxDrawHandler';
import { BroadcastHandler } from './handler/BroadcastHandler';
import { CheckOrderInfoHandler } from './handler/CheckOrderInfoHandler';
import { EmailDeleteHandler } from './handler/EmailDeleteHandler';
import { EmailDeleteNoticeHandler } from './handler/EmailDeleteNoticeHandler';
import { EmailNoticeHandler } from './handler/EmailNoticeHandler';
import { EmailReceiveRewardHandler } from './handler/EmailReceiveRewardHandler';
import { EquipDecomposeHandler } from './handler/EquipDecomposeHandler';
import { EquipDressOrRemoveHandler } from './handler/EquipDressOrRemoveHandler';
import { EquipUpLvHandler } from './handler/EquipUpLvHandler';
import { EquipUpStarHandler } from './handler/EquipUpStarHandler';
import { ExchangeNameHandler } from './handler/ExchangeNameHandler';
import { GetOrderCodeHandler } from './handler/GetOrderCodeHandler';
import { HeartBeatCmdHandler } from './handler/HeartBeatCmdHandler';
import { IntoGameHandler } from './handler/IntoGameHandler';
import { ItemAllPackageAddInfoHandler } from './handler/ItemAllPackageAddInfoHandler';
import { ItemAllPackageInfoHandler } from './handler/ItemAllPackageInfoHandler';
import { ItemConsumeHandler } from './handler/ItemConsumeHandler';
import { ItemMergeHandler } from './handler/ItemMergeHandler';
import { ItemPackageInfoHandler } from './handler/ItemPackageInfoHandler';
import { LoginVerifyHandler } from './handler/LoginVerifyHandler';
import { MainLevelNoHookAwardsHandler } from './handler/MainLevelNoHookAwardsHandler';
import { MainLevelPassHandler } from './handler/MainLevelPassHandler';
import { MainLevelStartHandler } from './handler/MainLevelStartHandler';
import { MissionAllFinishHandler } from './handler/MissionAllFinishHandler';
import { MissionFinishHandler } from './handler/MissionFinishHandler';
import { MissionFinishRewardHandler } from './handler/MissionFinishRewardHandler';
import { MissionInfoListHandler } from './handler/MissionInfoListHandler';
import { OrderBaXiPayHandler } from './handler/OrderBaXiPayHandler';
import { OrderInfoHandler } from './handler/OrderInfoHandler';
import { PayAwardInfoHandler } from './handler/PayAwardInfoHandler';
import { PlaneDriveHandler } from './handler/PlaneDriveHandler';
import { PlaneUpStarHandler } from './handler/PlaneUpStarHandler';
import { PlayerBindAccountHandler } from './handler/PlayerBindAccountHandler';
import { PlayerClickRecordHandler } from './handler/PlayerClickRecordHandler';
import { PlayerGiveRankHandler } from './handler/PlayerGiveRankHandler';
import { RankingAllHandler } from './handler/RankingAllHandler';
import { RankingHandler } from './handler/RankingHandler';
import { SevenDaySignInReceiveHandler } from './handler/SevenDaySignInReceiveHandler';
import { ShopBuyGoodsReqHandler } from './handler/ShopBuyGoodsReqHandler';
import { ShopGoodsInfoReqHandler } from './handler/ShopGoodsInfoReqHandler';
import { SystemTimeHandler } from './handler/SystemTimeHandler';
import { TestAddHandler } from './handler/TestAddHandler';
import { TotalDaySignInReceiveHandler } from './handler/TotalDaySignInReceiveHandler';
import type { IHandler } from './IHandler';

/** After each answer the open screens show what it has changed, and the red dots what waits for the player now. */
const followed = (handler: IHandler): IHandler => ({
  execute(data, errorMsg, errorCode) {
    // The text alone decides: null, undefined and an empty text count as success, whatever
    // `errorCode` holds. The handler then gets nothing but the data, so a handler added through
    // this wrapper has to deal with failures in `failed`; its `execute` never learns of them.
    if (!errorMsg) handler.execute(data);
    else if (handler.failed) handler.failed(errorMsg, errorCode);
    else showTips(errorMsg);
    // Comes after the handler, since it shows what the handler has changed, and follows a failure
    // as well. When the handler throws, neither this nor the update of the red dots is reached.
    redraw();
    RedDotMgr.ins.reFashAllRedDot();
  },
});

/** Says who handles which command. */
export class RegisterHandlerMgr {
  /**
   * Null until `ins` is first read.
   */
  private static made: RegisterHandlerMgr | null = null;

  /**
   * Makes the instance at the first use and gives the same one from then on. Reading it registers
   * nothing: `registCmd` is a call of its own.
   */
  static get ins(): RegisterHandlerMgr {
    return (this.made ??= new RegisterHandlerMgr());
  }

  /**
   * A second run puts a new handler in each place, so whatever the earlier ones kept in their
   * fields no longer counts. The order of the entries is free, because no two commands share a
   * pair of numbers. The compiler accepts any handler for any command: a wrong pairing shows only
   * when the answer comes.
   */
  registCmd(): void {
    const { Cmd, SubCmd } = CmdData.heartBeatCmd;
    // Goes in without the wrapper: heartbeats are answered again and again, and each answer would
    // otherwise redraw the screens and count the red dots anew.
    HandleMgr.addHandler(Cmd, SubCmd, new HeartBeatCmdHandler());
    // The parameters hide the outer `Cmd` and `SubCmd`, which are those of the heartbeat.
    const add = ({ Cmd, SubCmd }: Command, handler: IHandler) =>
      HandleMgr.addHandler(Cmd, SubCmd, followed(handler));

    // The connection and the account
    add(CmdData.loginCmd, new LoginVerifyHandler());
    add(CmdData.IntoGameCmd, new IntoGameHandler());
    add(CmdData.BroadcastCmd, new BroadcastHandler());
    add(CmdData.SystemTimeSubCmd, new SystemTimeHandler());
    add(CmdData.ExchangeNameSubCmd, new ExchangeNameHandler());
    add(CmdData.PlayerBindAccountSubCmd, new PlayerBindAccountHandler());
    // `PlayerCountKillPlaneSubCmd`, the report next to this one in `CmdData`, gets no handler
    // here; unless one is added elsewhere, its answer is dropped.
    add(CmdData.PlayerClickRecordSubCmd, new PlayerClickRecordHandler());
    add(CmdData.TestAddSubCmd, new TestAddHandler());

    // Main levels
    add(CmdData.MainLevelPassSubCmd, new MainLevelPassHandler());
    add(CmdData.MainLevelNoHookAwardsSubCmd, new MainLevelNoHookAwardsHandler());
    add(CmdData.MainLevelStartSubCmd, new MainLevelStartHandler());

    // Missions
    add(CmdData.MissionFinishSubCmd, new MissionFinishHandler());
    // The three names are easily mixed up. By `CmdData`, 4/1 is for the daily chests, 4/2 for the
    // achievement chest and 4/3 for the missions themselves.
    add(CmdData.MissionFinishRewardSubCmd, new MissionFinishRewardHandler());
    add(CmdData.MissionAllFinishSubCmd, new MissionAllFinishHandler());
    add(CmdData.MissionInfoListSubCmd, new MissionInfoListHandler());

    // Items
    add(CmdData.ItemConsumeSubCmd, new ItemConsumeHandler());
    add(CmdData.itemSubCmd, new ItemPackageInfoHandler());
    // 5/2 and 5/3 bring new totals, while 5/5 below brings what was gained. Exchanging the
    // handlers would take a total for a gain.
    add(CmdData.itemAllSubCmd, new ItemAllPackageInfoHandler());
    add(CmdData.ItemMergeSubCmd, new ItemMergeHandler());
    add(CmdData.itemAllAddSubCmd, new ItemAllPackageAddInfoHandler());

    // Shop and boxes
    add(CmdData.BuyGoodsSubCmd, new ShopBuyGoodsReqHandler());
    add(CmdData.BoxDrawSubCmd, new BoxDrawHandler());
    add(CmdData.GoodsInfoSubCmd, new ShopGoodsInfoReqHandler());

    // Leaderboards
    add(CmdData.RankingSubCmd, new RankingHandler());
    add(CmdData.RankingAllCmd, new RankingAllHandler());
    // Stands with the leaderboards for its meaning, though its number, 2/11, is in the player's
    // group.
    add(CmdData.PlayerGiveRankSubCmd, new PlayerGiveRankHandler());

    // Mail
    add(CmdData.EmailNoticeSubCmd, new EmailNoticeHandler());
    add(CmdData.EmailReceiveRewardSubCmd, new EmailReceiveRewardHandler());
    add(CmdData.EmailDeleteSubCmd, new EmailDeleteHandler());
    add(CmdData.EmailDeleteNoticeSubCmd, new EmailDeleteNoticeHandler());

    // Equipment and planes
    add(CmdData.EquipUpLvSubCmd, new EquipUpLvHandler());
    add(CmdData.EquipUpStarSubCmd, new EquipUpStarHandler());
    add(CmdData.EquipDecomposeSubCmd, new EquipDecomposeHandler());
    add(CmdData.EquipDressOrRemoveSubCmd, new EquipDressOrRemoveHandler());
    add(CmdData.PlaneUpStarSubCmd, new PlaneUpStarHandler());
    add(CmdData.PlaneDriveSubCmd, new PlaneDriveHandler());

    // Orders and payment
    add(CmdData.GetOrderCodeSubCmd, new GetOrderCodeHandler());
    add(CmdData.CheckOrderInfoSubCmd, new CheckOrderInfoHandler());
    add(CmdData.PayAwardInfoSubCmd, new PayAwardInfoHandler());
    add(CmdData.OrderBaXiPaySubCmd, new OrderBaXiPayHandler());
    // Not to be confused with `CheckOrderInfoHandler`: this one answers to 20/6, that one to 20/2.
    add(CmdData.OrderPayInfoSubCmd, new OrderInfoHandler());

    // Sign-in
    add(CmdData.TotalDaySignInReceiveSubCmd, new TotalDaySignInReceiveHandler());
    add(CmdData.SevenDaySignInReceiveSubCmd, new SevenDaySignInReceiveHandler());
  }
}
