export { RedPathEnum } from './redDot/RedPathEnum';
import { RankType } from 'client/Tool/netWork/codes';
import { GameUnlockEnum } from 'client/Script/game/type/Enum';
import * as chest from './redDot/chestChecks';
import * as daily from './redDot/dailyChecks';
import * as hangar from './redDot/hangarChecks';
import * as shop from './redDot/shopChecks';

/**
 * Says for each leaf of the tree whether something waits there: a static operation with the name of its
 * `RedPathEnum` member. A leaf without one shows no dot.
 */
export class RedDotLogic {
  // The hangar and the bag.
  static Root_Equip_equip_cell1 = (): boolean => hangar.isSlotWaiting(1);
  /**
   * These checks are static fields and not static methods, so `Object.keys` lists them.
   * RedDotMgr.test.ts relies on that to remove them all before a test.
   */
  static Root_Equip_equip_cell2 = (): boolean => hangar.isSlotWaiting(2);
  static Root_Equip_equip_cell3 = (): boolean => hangar.isSlotWaiting(3);
  static Root_Equip_equip_cell4 = (): boolean => hangar.isSlotWaiting(4);
  static Root_Equip_equip_cell5 = (): boolean => hangar.isSlotWaiting(5);
  /**
   * Stored as it is, without an arrow around it, since there is no argument to fix. The name has
   * to match the enum member: `RedDotMgr` hands on `RedPathEnum[path]` as the key of the check, so
   * renaming only one side puts the dot out without an error.
   */
  static Root_Equip_equip_newEquip = hangar.isEquipmentNew;
  static Root_Equip_plane = hangar.isPlaneWaiting;
  static Root_Equip_plane_newPlane = hangar.isPlaneNew;
  static Root_Backpack = hangar.isItemNew;
  /**
   * From here on the functions keep their own parameters, so a caller brings the arguments that
   * the leaves above have fixed.
   */
  static checkEquipCell = hangar.checkEquipCell;
  static checkEquip = hangar.checkEquip;
  static checkCellEquipUp = hangar.checkCellEquipUp;
  static checkCellEquipLevel = hangar.checkCellEquipLevel;
  static checkCellEquipStart = hangar.checkCellEquipStart;
  static checkPlanes = hangar.checkPlanes;
  static checkPlaneStarUp = hangar.checkPlaneStarUp;

  // The shop.
  static Root_Shop_Regular_equipBoxOne = (): boolean => shop.canDrawOne(1);
  static Root_Shop_Regular_equipBoxTen = (): boolean => shop.canDrawTen(1);
  /**
   * The argument tells the boxes apart: both equipBox leaves pass 1, both planeBox leaves pass 2.
   * One and Ten of a box must keep the same number.
   */
  static Root_Shop_Regular_planeBoxOne = (): boolean => shop.canDrawOne(2);
  static Root_Shop_Regular_planeBoxTen = (): boolean => shop.canDrawTen(2);
  static Root_Shop_Regular_itemFree = (): boolean => shop.isItemFree(GameUnlockEnum.ShopUI, 1);
  /**
   * Shares `isItemFree` with the leaves before and after it; only the unlock entry and the number
   * differ, 2 here.
   */
  static Root_Shop_Shard = (): boolean => shop.isItemFree(GameUnlockEnum.ShopUI_Fragment, 2);
  static Root_Shop_Monthly = (): boolean => shop.isItemFree(GameUnlockEnum.ShopUI_Arena, 3);
  static checkShopItem = shop.checkShopItem;
  static checkShopItemOnce = shop.checkShopItemOnce;
  static checkShopBoxFree = shop.checkShopBoxFree;
  static checkShopBox = shop.checkShopBox;

  // The idle chest.
  static Root_treasureBox_box = (): boolean => chest.checkTreasureBoxFree(false);
  static Root_treasureBox_full = chest.isChestFull;
  /**
   * The bare function, for callers that choose the argument; the box leaf above always passes
   * false.
   */
  static checkTreasureBoxFree = chest.checkTreasureBoxFree;

  // Missions, mail, sign-in and likes.
  static Root_Task_daily = daily.hasDailyMission;
  static Root_Task_story = daily.hasStoryMission;
  static Root_Task_achieve = daily.hasAchievement;
  static Root_Mail = daily.hasNewMail;
  static Root_Check = daily.canSignIn;
  static Root_Rank_power = (): boolean => daily.checkDailyGiveNum(RankType.power);
  /**
   * Goes by `RankType.level`, although the leaf is called main. Both rankings share one check and
   * differ only in this argument.
   */
  static Root_Rank_main = (): boolean => daily.checkDailyGiveNum(RankType.level);
  static checkRwRedDot = daily.checkRwRedDot;
  static CheckTask_dailyBox = daily.CheckTask_dailyBox;
  static CheckTask_storyChapter = daily.CheckTask_storyChapter;
  static CheckTask_storyBox = daily.CheckTask_storyBox;
  static CheckTask_achieveBox = daily.CheckTask_achieveBox;
  static checkDailyGiveNum = daily.checkDailyGiveNum;
}
