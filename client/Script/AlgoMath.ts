/*
 * Answers questions about equipment, planes, battle strength, power and the shop for whichever
 * player is current. The entries come in two kinds: arrows that fetch the record with player() at
 * the moment of the call and hand it to a formula, and plain references to formulas that are
 * passed on unchanged because they need no current player. No record is kept here, so a change of
 * player shows at the next call. The references are read while the class is being defined, so the
 * formula modules must have been evaluated by then.
 */
import type { BoxDrawInfo, EquipInfo, EquipWearIds, GoodsInfo, PlaneInfo } from './data/GameInfo';
import { addAction, type AttributeSums, computeAdd, computeAllAdd } from './formulas/attributes';
import * as combat from './formulas/combat';
import * as enemies from './formulas/enemies';
import * as equipment from './formulas/equipment';
import * as growth from './formulas/growth';
import * as planes from './formulas/planes';
import * as power from './formulas/power';
import { playerRecord as player } from './game/manager/record';
import { EquipPostEnum } from './game/type/Enum';

/** The formulas over the player of this moment. Those over any player's record are in `formulas/`. */
export class AlgoMath {
  // --- equipment ---

  static getEquipForSpecialId = (specialId: number): EquipInfo | undefined =>
    equipment.getEquipForSpecialId(player(), specialId);
  static getPlayerUseEquipInfoForPost = (post: EquipPostEnum): EquipInfo | undefined =>
    equipment.getPlayerUseEquipInfoForPost(player(), post);
  static getUseEquipSkill = () => equipment.getUseEquipSkill(player());

  /**
   * Taken over as it is, with the formula's own parameters: the caller brings whatever it needs,
   * and player() is not asked.
   */
  static getEquipLvUpInfoForLv = growth.getEquipLvUpInfoForLv;
  static getEquipStarUpInfoForStar = growth.getEquipStarUpInfoForStar;
  static getEquipMaxLv = growth.getEquipMaxLv;
  static checkEquipMaxLv = growth.checkEquipMaxLv;
  static getEquipMaxStar = growth.getEquipMaxStar;
  static checkEquipMaxStar = growth.checkEquipMaxStar;

  // --- planes ---

  static getDrivePlaneId = (): number => planes.getDrivePlaneId(player());
  static getPlaneInfo = (planeId: number): PlaneInfo | undefined => planes.getPlaneInfo(player(), planeId);
  static getPlaneStar = (planeId: number): number => planes.getPlaneStar(player(), planeId);
  static getUsePlaneSkill = (planeId?: number): number => planes.getUsePlaneSkill(player(), planeId);
  static getPlaneStarUpInfoForStar = growth.getPlaneStarUpInfoForStar;
  static getPlaneBaseSkill = growth.getPlaneBaseSkill;

  // --- what planes add up to ---

  static addAction = addAction;
  static computeAdd = computeAdd;
  static computeAllAdd = (planeId: number): AttributeSums => computeAllAdd(player(), planeId);
  /**
   * Gives the same sums as computeAllAdd. In a static field `this` is the class, and the arrow
   * keeps it, so the function can be passed around on its own.
   */
  static computeAllPlaneAdd = (planeId: number): AttributeSums => this.computeAllAdd(planeId);

  // --- into battle ---

  static getMainGunDamage = combat.getMainGunDamage;
  static getMainHP = combat.getMainHP;
  static getFinalDamageAndHP = (): combat.PlaneStrength => combat.getFinalDamageAndHP(player());
  /**
   * Wingman and missile share one formula; only the equipment post tells them apart.
   */
  static getFinalWinManDamage = (): combat.SupportStrength =>
    combat.getSupportDamage(player(), EquipPostEnum.Wingman);
  static getFinalMissileDamage = (): combat.SupportStrength =>
    combat.getSupportDamage(player(), EquipPostEnum.Missile);

  static getEnemyAtk = enemies.getEnemyAtk;
  static computeEnemyAtk = enemies.computeEnemyAtk;
  static getEnemyHp = enemies.getEnemyHp;
  static computeEnemyHp = enemies.computeEnemyHp;

  // --- power ---

  static getEquipPower = power.getEquipPower;
  static getEquipHpPower = power.getEquipHpPower;
  static getAllEquipPower = (worn: readonly EquipWearIds[]): number => power.getAllEquipPower(player(), worn);
  static getPlanePower = (planeId: number): number => power.getPlanePower(player(), planeId);
  static getPower = (): string => power.getPower(player());

  // --- the shop ---

  static getShopItemInfo = (goodsId: number): GoodsInfo | undefined =>
    player().shopInfos?.find((goods) => goods.goodsId === goodsId);
  /**
   * Undefined if the list is not there yet as well as if no box has this id, so callers must allow
   * for both. With duplicates the first one counts.
   */
  static getBoxDrawInfo = (boxId: number): BoxDrawInfo | undefined =>
    player().boxDrawInfos?.find((box) => box.boxId === boxId);
}
