import EquipExcel from 'client/Script/data/EquipExcel';
import PlayerPlaneExcel from 'client/Script/data/PlayerPlaneExcel';
import { rowsOf, type Table, tables } from 'client/Script/data/Table';
import type { EquipLvUpRow, EquipStarUpRow, PlaneStarUpRow } from 'client/Script/data/economy/rows';

/** The rows of one template or plane by level or star, with the highest of them. */
export type Group<Row> = { [number: number]: Row | undefined } & { max: number };
export type Groups<Row> = Record<string, Group<Row> | undefined>;

/** Groups rows by one column, and numbers them by another. */
function group<Row>(table: Table<Row>, by: keyof Row, number: keyof Row): Groups<Row> {
  const groups: Groups<Row> = {};
  for (const [, row] of rowsOf(table)) {
    const own = (groups[String(row[by])] ??= { max: 0 });
    const place = Number(row[number]);
    own[place] = row;
    own.max = Math.max(own.max, place);
  }
  return groups;
}

/** A star may raise health too. */
export type StarRow = EquipStarUpRow & { hp?: number };

/** How equipment and planes grow. */
export const growth = tables({
  equipLevels: () => group(EquipExcel.equipLvUp, 'lvUpTemp', 'lv'),
  equipStars: () => group<StarRow>(EquipExcel.equipStarUp, 'starUpTemp', 'star'),
  planeStars: () => group(PlayerPlaneExcel.planeStarUp, 'planeId', 'star'),
});

/** Whether a piece of equipment has levels, and stars: `typeUp` has a bit for each. */
export const hasLevels = (equipId = 0): boolean => Boolean((EquipExcel.equip[equipId]?.typeUp ?? 0) & 1);
export const hasStars = (equipId = 0): boolean => Boolean((EquipExcel.equip[equipId]?.typeUp ?? 0) & 2);

const levelsOf = (equipId: number) => growth.equipLevels[EquipExcel.equip[equipId]?.lvUpTemp ?? ''];
const starsOf = (equipId: number) => growth.equipStars[EquipExcel.equip[equipId]?.starUpTemp ?? ''];

export function getEquipLvUpInfoForLv(equipId: number, lv: number): EquipLvUpRow | undefined {
  const row = levelsOf(equipId)?.[lv];
  if (!row) console.warn('equip level upgrade information is empty equipID = ', equipId, lv);
  return row;
}

export function getEquipStarUpInfoForStar(equipId: number, star: number): StarRow | undefined {
  const row = starsOf(equipId)?.[star];
  if (!row) console.warn('equip star upgrade information is empty equipID = ', equipId, star);
  return row;
}

export const getEquipMaxLv = (equipId: number): number => levelsOf(equipId)?.max ?? 1;

export const checkEquipMaxLv = (equipId: number, lv: number): boolean => lv >= getEquipMaxLv(equipId);

export const getEquipMaxStar = (equipId: number): number => starsOf(equipId)?.max ?? 0;

export const checkEquipMaxStar = (equipId: number, star: number): boolean =>
  star === getEquipMaxStar(equipId);

export function getPlaneStarUpInfoForStar(planeId: number, star: number): PlaneStarUpRow | undefined {
  const row = growth.planeStars[planeId]?.[star];
  if (!row) console.warn(`plane ${planeId} has no row for star = ${star}`);
  return row;
}

/** The skill that a plane has from the start; 0 for none. */
export const getPlaneBaseSkill = (planeId: number): number => growth.planeStars[planeId]?.[0]?.num ?? 0;
