import BulletExcel from 'client/Script/data/BulletExcel';
import type { EquipRow } from 'client/Script/data/economy/rows';
import EquipExcel from 'client/Script/data/EquipExcel';
import GunExcel from 'client/Script/data/GunExcel';
import { rowsOf } from 'client/Script/data/Table';

/** The names of all that a piece of equipment shows: shots, flashes at its muzzles, hits. */
export const shownBy = ({ gunId = '' }: EquipRow): string[] =>
  String(gunId)
    .split(';')
    .flatMap((id) => {
      const { res, fire_effect, effect } = BulletExcel.bullet[GunExcel.gun[id]?.res ?? 0] ?? {};
      return [res, fire_effect, effect].filter((name) => name !== undefined);
    });

let all: Set<string> | undefined;

/** Whether a shot has a second picture, for equipment of low quality. */
export function hasPlainForm(name: string): boolean {
  all ??= new Set(rowsOf(EquipExcel.equip).flatMap(([, row]) => shownBy(row)));
  return name.startsWith('bullet_normal_') && all.has(name);
}
