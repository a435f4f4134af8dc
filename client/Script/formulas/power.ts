/*
 * Turns equipment and planes into the single power number of the player. `getPower` adds the flown
 * plane's worth to that of the worn pieces; a piece is valued by its slot type, through its guns,
 * its health or its skill. Damage and health come from the combat formulas, and the weights from
 * the tables, in 1/10000. Missing pieces or rows count as 0, so a gap lowers the total instead of
 * stopping the screen.
 */
import CommonExcel from 'client/Script/data/CommonExcel';
import EquipExcel from 'client/Script/data/EquipExcel';
import type { Arsenal, EquipInfo, EquipWearIds } from 'client/Script/data/GameInfo';
import GunExcel from 'client/Script/data/GunExcel';
import PlayerPlaneExcel from 'client/Script/data/PlayerPlaneExcel';
import SkillExcel from 'client/Script/data/SkillExcel';
import { fastStringSplit } from 'client/Tool/define/cells';
import { mul } from 'client/Tool/define/decimals';
import { EquipPostEnum } from 'client/Script/game/type/Enum';
import { getMainGunDamage, getMainHP } from './combat';
import { getEquipForSpecialId } from './equipment';
import { getEquipStarUpInfoForStar } from './growth';
import { getDrivePlaneId, getPlaneStar, getUsePlaneSkill } from './planes';

/**
 * Read once at load: later changes to the common table don't reach these.
 */
const { powerAtkValue, powerHpValue, powerPlaneStarValue } = CommonExcel.common;

const skillWeight = (skillId: number) => (SkillExcel.skill[skillId]?.powerValue ?? 0) / 10000;

/** What a piece of equipment is worth. */
export function getEquipPower(piece?: EquipInfo | null): number {
  if (!piece) {
    console.warn('Get equipment power = 0, there is no equipment');
    return 0;
  }
  const row = EquipExcel.equip[piece.id];
  if (!row) {
    console.warn('Get equipment power = 0, equipment information is empty');
    return 0;
  }
  switch (row.type) {
    case EquipPostEnum.Weapon:
    case EquipPostEnum.Wingman:
    case EquipPostEnum.Missile:
      return gunPower(piece, fastStringSplit(row.gunId, ';'));
    case EquipPostEnum.Shield:
      return getEquipHpPower(piece);
    case EquipPostEnum.Skill: {
      // The skill depends on the star, so a star without a row makes the piece worth 0.
      const skillId = getEquipStarUpInfoForStar(piece.id, piece.star)?.skillId ?? 0;
      return Math.floor(mul(getMainGunDamage(piece), skillWeight(skillId)));
    }
    default:
      return 0;
  }
}

/** Each gun counts on its own, as often as it is listed. */
function gunPower(piece: EquipInfo, gunIds: string[]): number {
  const damage = getMainGunDamage(piece);
  // Rounding down inside the sum keeps each gun a whole number, so the order of the ids doesn't
  // matter.
  return gunIds.reduce((power, id) => {
    const gun = GunExcel.gun[id];
    if (!gun) console.warn(`equipment ${piece.id}: no gun gunID = ${id}`);
    return power + (gun ? Math.floor((((damage * gun.gunValue) / 10000) * powerAtkValue) / 10000) : 0);
  }, 0);
}

export const getEquipHpPower = (piece: EquipInfo): number =>
  Math.floor((getMainHP(piece) * powerHpValue) / 10000);

export function getAllEquipPower(player: Arsenal, worn: readonly EquipWearIds[]): number {
  // Empty slots find no piece and are skipped below, before `getEquipPower` would warn. Bare
  // pieces never come from this lookup.
  const pieces = worn.map(({ specialId }) => getEquipForSpecialId(player, specialId));
  return pieces.reduce((power, piece) => power + (piece ? getEquipPower(piece) : 0), 0);
}

/** What a plane is worth: its skill, which counts for planes not owned too, and its stars. */
export function getPlanePower(player: Arsenal, planeId: number): number {
  const row = PlayerPlaneExcel.plane[planeId];
  if (!row) {
    console.warn('Get plane power = 0, there is no plane', planeId);
    return 0;
  }
  // Left unrounded here, so that skill and stars are rounded down together.
  const stars = mul(getPlaneStar(player, planeId), powerPlaneStarValue / 10000);
  return Math.floor(mul(row.atk, skillWeight(getUsePlaneSkill(player, planeId))) + stars);
}

/** The player's power as the screens show it. */
export const getPower = (player: Arsenal): string =>
  String(
    getPlanePower(player, getDrivePlaneId(player)) +
      getAllEquipPower(player, player.playerEquipInfos?.equipWearIds ?? []),
  );
