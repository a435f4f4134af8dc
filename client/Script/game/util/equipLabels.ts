import type { EquipInfo } from 'client/Script/data/GameInfo';
import { hasLevels, hasStars } from 'client/Script/formulas/growth';

/** Whether a piece has levels to show. */
export const checkIsShowLvLabel = (piece?: Pick<EquipInfo, 'id'> | null): boolean => hasLevels(piece?.id);

/** Whether a piece has stars to show. */
export const checkIsShowStarLabel = (piece?: Pick<EquipInfo, 'id'> | null): boolean => hasStars(piece?.id);
