import EquipExcel from 'client/Script/data/EquipExcel';
import type { Arsenal, EquipInfo } from 'client/Script/data/GameInfo';
import { EquipPostEnum } from 'client/Script/game/type/Enum';
import { mul } from 'client/Tool/define/decimals';
import { computeAllAdd } from './attributes';
import { getPlayerUseEquipInfoForPost } from './equipment';
import { getEquipLvUpInfoForLv, getEquipStarUpInfoForStar, hasLevels, hasStars } from './growth';
import { getDrivePlaneId } from './planes';

/** What the player's plane goes into battle with. Percentages are in 1/10000. */
export interface PlaneStrength {
  damage: number;
  hp: number;
  hpPercent: number;
  atkdPercent: number;
  skillPercent: number;
}

export type SupportStrength = Omit<PlaneStrength, 'skillPercent'>;

/** The damage of a piece: its level's and its star's share of the base, each rounded down, and its own bonus. */
export function getMainGunDamage(piece: EquipInfo): number {
  const row = EquipExcel.equip[piece.id];
  const base = row?.atk || 1;
  const level = hasLevels(piece.id) && getEquipLvUpInfoForLv(piece.id, piece.lv || 1)?.power;
  const star = hasStars(piece.id) && getEquipStarUpInfoForStar(piece.id, piece.star || 1)?.power;
  const share = (rate: number | false | undefined) => Math.floor(mul(base, (rate || 0) / 10000));
  return Math.floor(share(level) + share(star) + (piece.rangeAtk || 0)) || 1;
}

/** The health of a piece: as its damage, but rounded down once, and it may be 0. */
export function getMainHP(piece: EquipInfo): number {
  const row = EquipExcel.equip[piece.id];
  const base = row?.hp || 1;
  const level = hasLevels(piece.id) ? getEquipLvUpInfoForLv(piece.id, piece.lv) : { hp: 0 };
  if (!level) console.warn('Armor level upgrade information is empty equioID = ', piece.id);
  const star = hasStars(piece.id) ? getEquipStarUpInfoForStar(piece.id, piece.star) : undefined;
  const share = (rate: number | undefined) => mul(base, (rate ?? 0) / 10000);
  return Math.floor(share(level?.hp) + share(star?.hp) + (piece.rangeHp || 0));
}

/** Plain doubles on purpose: 120 and 2.5 % more is 122, not 123. */
const raise = (value: number, percent: number) => Math.floor(value * (1 + percent / 10000));

export function getFinalDamageAndHP(player: Arsenal): PlaneStrength {
  const sums = computeAllAdd(player, getDrivePlaneId(player));
  const gun = getPlayerUseEquipInfoForPost(player, EquipPostEnum.Weapon);
  const armour = getPlayerUseEquipInfoForPost(player, EquipPostEnum.Shield);
  return {
    damage: gun ? raise(getMainGunDamage(gun), sums.aktPercent) : 0,
    hp: armour ? raise(getMainHP(armour), sums.hpPercent) : 0,
    hpPercent: sums.hpPercent,
    atkdPercent: sums.aktPercent,
    skillPercent: sums.allAtkPercent,
  };
}

/** The damage of the wing man or the missiles: no attribute raises it. */
export function getSupportDamage(
  player: Arsenal,
  post: EquipPostEnum.Wingman | EquipPostEnum.Missile,
): SupportStrength {
  const piece = getPlayerUseEquipInfoForPost(player, post);
  return { damage: piece ? getMainGunDamage(piece) : 0, hp: 0, hpPercent: 0, atkdPercent: 0 };
}
