import CommonExcel from 'client/Script/data/CommonExcel';
import EquipExcel from 'client/Script/data/EquipExcel';
import type { EquipInfo, EquipWearIds, ItemInfo } from 'client/Script/data/GameInfo';
import { getEquipStarUpInfoForStar, growth, hasLevels, hasStars } from 'client/Script/formulas/growth';
import type { Cell } from 'client/Tool/define/cells';
import type { Chances } from '../chance';
import type { PlayerState } from '../players/PlayerState';
import { ensure, Status } from '../Refusal';
import { rangeList } from './awards';
import { itemList, sumUp } from './items';

const slots = [1, 2, 3, 4, 5];

/** What a piece has on top of its base. The table gives shares of the base, in 1/10000. */
function rollExtra(base: number | undefined, range: Cell, chance: Chances): number {
  const rolls = rangeList(range);
  const { min, max } = rolls[chance.randomWeightIndex(rolls.map(({ weight }) => weight)) ?? -1] ?? {
    min: 0,
    max: 0,
  };
  return Math.floor(((base ?? 0) * chance.randomInt(min, max)) / 10000);
}

/** The skill that a piece for the skill slot gives at its star; 0 for all others. */
export const skillOf = ({ id, star }: Pick<EquipInfo, 'id' | 'star'>): number =>
  EquipExcel.equip[id]!.type === 5 ? (getEquipStarUpInfoForStar(id, star)?.skillId ?? 0) : 0;

/** The price of all levels and stars that a piece has: what goes into a gun isn't lost with it. */
export function spentOn({ id, lv, star }: Pick<EquipInfo, 'id' | 'lv' | 'star'>): ItemInfo[] {
  const { lvUpTemp = 0, starUpTemp = 0 } = EquipExcel.equip[id]!;
  const levels = hasLevels(id) ? growth.equipLevels[lvUpTemp] : undefined;
  const stars = hasStars(id) ? growth.equipStars[starUpTemp] : undefined;
  const steps = [
    ...Array.from({ length: lv }, (_, i) => levels?.[i + 1]),
    ...Array.from({ length: star }, (_, i) => stars?.[i + 1]),
  ];
  return sumUp(steps.flatMap((step) => itemList(step?.costList))).filter(({ num }) => num > 0);
}

/** Makes a new piece; the caller puts it where it belongs. */
export function makePiece(state: PlayerState, id: number, chance: Chances): EquipInfo {
  const { type, quality, atk, hp, rangeAtk, rangeHp } = EquipExcel.equip[id]!;
  const { initEquipLv: lv, initEquipStar: star } = CommonExcel.common;
  return {
    specialId: ++state.lastSpecialId,
    id,
    type,
    dress: false,
    skillId: skillOf({ id, star }),
    lv,
    star,
    upStarPro: 0,
    quality,
    rangeAtk: rollExtra(atk, rangeAtk, chance),
    rangeHp: rollExtra(hp, rangeHp, chance),
  };
}

export function pieceOf(state: PlayerState, specialId: number): EquipInfo {
  const piece = state.equips.find((candidate) => candidate.specialId === specialId);
  ensure(piece, Status.noSuchEquipment);
  return piece;
}

export const wornIn = (state: PlayerState, post: number): EquipInfo | undefined =>
  state.equips.find(({ dress, type }) => dress && type === post);

export const slotInfo = (state: PlayerState, post: number): EquipWearIds => ({
  id: post,
  post,
  specialId: wornIn(state, post)?.specialId ?? 0,
});

export const slotInfos = (state: PlayerState): EquipWearIds[] => slots.map((post) => slotInfo(state, post));
