import type { Arsenal, EquipInfo } from 'client/Script/data/GameInfo';
import { EquipPostEnum } from 'client/Script/game/type/Enum';
import { getEquipStarUpInfoForStar } from './growth';

/** The gun of those who wear none. */
export const bareGun = 10001;

/** What a bare gun and bare armour are worth, by slot. */
const bareIds: Record<number, number | undefined> = {
  [EquipPostEnum.Weapon]: bareGun,
  [EquipPostEnum.Shield]: 20001,
};

const barePiece = (id: number, type: number): EquipInfo => ({
  specialId: 0,
  id,
  type,
  dress: false,
  skillId: 0,
  lv: 1,
  star: 1,
  upStarPro: 0,
  quality: 1,
  rangeAtk: 0,
  rangeHp: 0,
});

export const getEquipForSpecialId = (player: Arsenal, specialId: number): EquipInfo | undefined =>
  player.playerEquipInfos?.equipInfo.find((piece) => piece.specialId === Number(specialId));

/** The piece worn in a slot. An empty gun or armour slot gives the bare one, the others nothing. */
export function getPlayerUseEquipInfoForPost(player: Arsenal, post: EquipPostEnum): EquipInfo | undefined {
  const worn = player.playerEquipInfos?.equipWearIds.findLast((entry) => entry.post === post)?.specialId;
  const bareId = bareIds[post];
  return !worn && bareId ? barePiece(bareId, post) : getEquipForSpecialId(player, worn ?? 0);
}

/** The skill of the piece in the skill slot; nothing when that is empty. */
export function getUseEquipSkill(player: Arsenal): { skillId: number; specialId?: number } | undefined {
  const slot = player.playerEquipInfos?.equipWearIds.find((entry) => entry.post === EquipPostEnum.Skill);
  if (!slot) return { skillId: 0 };
  if (!slot.specialId) return undefined;
  const piece = getEquipForSpecialId(player, slot.specialId);
  const skillId = piece && getEquipStarUpInfoForStar(piece.id, piece.star)?.skillId;
  return { skillId: skillId ?? 0, specialId: slot.specialId };
}
