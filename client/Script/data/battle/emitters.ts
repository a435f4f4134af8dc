import BossPartExcel from '../BossPartExcel';
import EquipExcel from '../EquipExcel';
import PlaneExcel from '../PlaneExcel';
import SkillExcel from '../SkillExcel';
import { rowsOf } from '../Table';

/** A muzzle's place on a plane that is drawn nose up. One that takes turns fires from the other side next time. */
type Muzzle = [x: number, y: number, takesTurns?: boolean];

/** Side by side, `width` from the first to the last. */
function abreast(count: number, width: number, y: number): Muzzle[] {
  if (count === 1) return [[0, y]];
  return Array.from({ length: count }, (_, i) => [Math.round(((i / (count - 1)) * 2 - 1) * (width / 2)), y]);
}

/** Where wing men fly, from the player's plane: one to each side. */
export const escort = { x: 138, y: -36 };

/**
 * On the noses of two wing men, as many guns on each. They share the odd one: the last of five, else the first, which
 * is of a kind of its own.
 */
function escorts(count: number): Muzzle[] {
  const each = Math.floor(count / 2);
  const muzzles = [-1, 1].flatMap((side) =>
    abreast(each, (each - 1) * 8, escort.y + 36).map(([x, y]): Muzzle => [x + side * escort.x, y]),
  );
  if (count % 2) muzzles.splice(count === 5 ? 4 : 0, 0, [-escort.x, escort.y + 36, true]);
  return muzzles;
}

/** Where the muzzles sit, by the beginning of the emitter's name; the first that fits holds. */
const layouts: [start: string, place: (count: number) => Muzzle[]][] = [
  ['gun_location_skill_504', (count) => abreast(count, 840, -960)],
  ['gun_location_skill_', (count) => Array<Muzzle>(count).fill([0, 0])],
  ['gun_location_equip_', (count) => abreast(count, Math.min(count * 14, 60), 66)],
  ['gun_location_winman_30081', (count) => abreast(count, 220, 20)],
  // Guns are handed out from right to left.
  ['gun_location_winman_', escorts],
  ['gun_location_missile_', (count) => abreast(count, 110, 10)],
  ['gun_location_2001', (count) => abreast(count, 96, 20)],
  ['gun_location_8002', (count) => abreast(count, 130, 10)],
  ['gun_location_', (count) => abreast(count, 50, 34)],
  ['gun_boss_', (count) => abreast(count, 320, 80)],
  // Rings leave its middle, sweeping shots both sides of it, and the last guns stand far apart.
  ['bigBoss5_emitler2', (count) => [[0, 50], [-40, 50], [40, 50], [0, 50], ...abreast(count - 4, 360, 50)]], // prettier-ignore
  ['bigBoss', (count) => abreast(count, 80, 50)],
];

let counts: Map<string, number> | undefined;

/** Emitters by name, with as many muzzles as the gun lists of their owners have entries. */
export function emitterSizes(): Map<string, number> {
  if (counts) return counts;
  counts = new Map();
  const owners = [
    ...rowsOf(PlaneExcel.plane).map(([, row]) => [row.emitter, row.gun] as const),
    ...rowsOf(BossPartExcel.bossPart).map(([, row]) => [row.emitter, row.gun] as const),
    ...rowsOf(SkillExcel.skill).map(([, row]) => [row.emitterId, row.gunId] as const),
    ...rowsOf(EquipExcel.equip).map(([, row]) => [row.emitterId, row.gunId] as const),
  ];
  for (const [emitter, guns] of owners) {
    if (!emitter) continue;
    const size = guns ? String(guns).split(';').length : 0;
    counts.set(emitter, Math.max(size, counts.get(emitter) ?? 0));
  }
  return counts;
}

/** The muzzles of an emitter, in the order in which it gets its guns; none for an unknown name. */
export function muzzles(emitter: string): Muzzle[] {
  const size = emitterSizes().get(emitter) ?? 0;
  const layout = layouts.find(([start]) => emitter.startsWith(start));
  return size && layout ? layout[1](size) : [];
}
