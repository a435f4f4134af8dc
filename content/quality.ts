import { AlgoMath } from 'client/Script/AlgoMath';
import EquipExcel from 'client/Script/data/EquipExcel';
import { EquipPostEnum } from 'client/Script/game/type/Enum';
import { Player } from 'client/Script/game/war/Player';
import { shownBy } from './equipmentShots';

let pilot: Player | null = null;
let worn = new Map<string, number>();

function wornQualities(): Map<string, number> {
  const found = new Map<string, number>();
  for (const post of [EquipPostEnum.Weapon, EquipPostEnum.Wingman, EquipPostEnum.Missile]) {
    const row = EquipExcel.equip[AlgoMath.getPlayerUseEquipInfoForPost(post)?.id ?? 0];
    if (row) for (const name of shownBy(row)) found.set(name, Math.max(row.quality, found.get(name) ?? 0));
  }
  return found;
}

/** The quality of the worn piece that shows a shot, a flash or a hit: 1 to 4, or 0 when none does. */
export function qualityOf(name: string): number {
  if (Player.inst !== pilot) {
    pilot = Player.inst;
    worn = wornQualities();
  }
  return worn.get(name) ?? 0;
}

/** How large that is, by quality. From the second to the third, shots change their pictures, too. */
export const sizes = [1, 0.85, 1, 1.05, 1.25];

export const sizeOf = (name: string): number => sizes[qualityOf(name)];
