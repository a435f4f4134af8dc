import { amountsOf } from 'client/Tool/define/cells';
import { AlgoMath } from 'client/Script/AlgoMath';
import type { EquipInfo } from 'client/Script/data/GameInfo';
import PlayerPlaneExcel from 'client/Script/data/PlayerPlaneExcel';
import { rowsOf } from 'client/Script/data/Table';
import { growth } from 'client/Script/formulas/growth';
import { playerRecord } from 'client/Script/game/manager/record';
import { GameUnlockEnum } from 'client/Script/game/type/Enum';
import { isCovered } from 'client/Script/game/util/costs';
import { checkIsShowLvLabel, checkIsShowStarLabel } from 'client/Script/game/util/equipLabels';
import { DataMgr } from '../DataMgr';
import { isUnlock } from '../game/unlocks';

// What waits in the hangar and in the bag. The checks that take `current` return it where they have nothing to add.

const slots = () => playerRecord().playerEquipInfos;

/** A slot can be filled, or its piece improved. */
export function isSlotWaiting(slot: number): boolean {
  return isUnlock(GameUnlockEnum.EquipUI) && checkCellEquipUp(slot, checkEquipCell(slot, false));
}

export function isEquipmentNew(): boolean {
  return isUnlock(GameUnlockEnum.EquipUI) && DataMgr.ins.getNewEquip();
}

export function isPlaneWaiting(): boolean {
  return isUnlock(GameUnlockEnum.Equip_PlaneUI) && checkPlanes(DataMgr.ins.getNewPlane());
}

export function isPlaneNew(): boolean {
  return isUnlock(GameUnlockEnum.Equip_PlaneUI) && DataMgr.ins.getNewPlane();
}

export function isItemNew(): boolean {
  return isUnlock(GameUnlockEnum.ItemUI) && DataMgr.ins.getNewItem();
}

/** Whether there is a piece for an empty slot. */
export function checkEquipCell(slot: number, current: boolean): boolean {
  const isEmpty = slots().equipWearIds.some(({ post, specialId }) => post === slot && !specialId);
  return isEmpty ? checkEquip(slot) : current;
}

/** Whether the player has a piece of a type, worn or not. */
export function checkEquip(type: number): boolean {
  return slots().equipInfo.some((piece) => piece.type === type);
}

export function checkCellEquipUp(slot: number, current: boolean): boolean {
  return checkCellEquipLevel(slot, current) || checkCellEquipStart(slot, current) || current;
}

export function checkCellEquipLevel(slot: number, current: boolean): boolean {
  const piece = wornPiece(slot);
  if (!piece || !checkIsShowLvLabel(piece)) return current;
  const { id, lv } = piece;
  return !AlgoMath.checkEquipMaxLv(id, lv) && canPay(AlgoMath.getEquipLvUpInfoForLv(id, lv + 1));
}

export function checkCellEquipStart(slot: number, current: boolean): boolean {
  const piece = wornPiece(slot);
  if (!piece || !checkIsShowStarLabel(piece)) return current;
  const { id, star } = piece;
  return !AlgoMath.checkEquipMaxStar(id, star) && canPay(AlgoMath.getEquipStarUpInfoForStar(id, star + 1));
}

const canPay = (row?: { costList: string }) => isCovered(amountsOf(row?.costList));

function wornPiece(slot: number): EquipInfo | undefined {
  const worn = slots().equipWearIds.find(({ post }) => post === slot);
  return worn && AlgoMath.getEquipForSpecialId(worn.specialId);
}

/** A plane can be built, or get a star. */
export function checkPlanes(current: boolean): boolean {
  const owned = playerRecord().planeInfos?.filter((plane) => !plane.isNotGet);
  const isOwned = (id: number) => owned?.some(({ planeId }) => planeId === id);
  const planes = rowsOf(PlayerPlaneExcel.plane);
  return (
    planes.some(([id, row]) => !isOwned(id) && isCovered(amountsOf(row.mergeItemList))) ||
    planes.reduce((found, [id]) => (isOwned(id) ? checkPlaneStarUp(found, id) : found), current)
  );
}

/** Whether a plane's next star can be paid; without the plane, that is its first. */
export function checkPlaneStarUp(current: boolean, planeId: number): boolean {
  return canPay(growth.planeStars[planeId]?.[AlgoMath.getPlaneStar(planeId) + 1]) || current;
}
