import EquipExcel from 'client/Script/data/EquipExcel';
import type { EquipInfo } from 'client/Script/data/GameInfo';

const typeUpOf = (piece?: Pick<EquipInfo, 'id'> | null): number =>
  EquipExcel.equip[piece?.id || 0]?.typeUp ?? 0;

/** Whether a piece has levels to show. */
export const checkIsShowLvLabel = (piece?: Pick<EquipInfo, 'id'> | null): boolean =>
  [1, 3].includes(typeUpOf(piece));

/** Whether a piece has stars to show. */
export const checkIsShowStarLabel = (piece?: Pick<EquipInfo, 'id'> | null): boolean =>
  [2, 3].includes(typeUpOf(piece));
