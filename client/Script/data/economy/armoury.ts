import { qualities } from './fleet';

/** A family of equipment: four pieces, one a quality, with the same guns. */
export interface EquipFamily {
  /** Attack, or health of armour, by quality. */
  base: [number, number, number, number];
  guns?: string;
}

const list = (first: number, count: number) => Array.from({ length: count }, (_, i) => first + i).join(';');
const same = (gun: number, count: number) => Array(count).fill(gun).join(';');

/** By slot. Bases are set so that all main guns of a quality are worth the same, and all wing men and missiles. */
export const armoury: Record<number, EquipFamily[]> = {
  1: [
    { base: [139, 209, 303, 466], guns: same(1001101, 3) },
    { base: [450, 675, 975, 1500], guns: '1002101' },
    { base: [120, 180, 260, 400], guns: '1003101' },
    { base: [99, 149, 216, 333], guns: list(1004101, 6) },
    { base: [600, 900, 1300, 2000], guns: '1005101' },
    { base: [30, 45, 65, 100], guns: list(1006101, 20) },
    { base: [999, 1499, 2166, 3333], guns: '1007101' },
    { base: [150, 225, 325, 500], guns: list(1008101, 2) },
    { base: [214, 321, 464, 714], guns: list(1009101, 7) },
    { base: [150, 225, 325, 500], guns: list(1010101, 5) },
    { base: [39, 59, 86, 133], guns: '1011101' },
  ],
  2: [{ base: [42000, 63000, 91000, 140000] }],
  3: [
    { base: [225, 337, 487, 750], guns: list(3001101, 8) },
    { base: [150, 225, 325, 500], guns: list(3002101, 2) },
    { base: [480, 720, 1040, 1600], guns: '3003101' },
    { base: [150, 225, 325, 500], guns: list(3004101, 8) },
    { base: [300, 450, 650, 1000], guns: list(3005101, 2) },
    { base: [999, 1499, 2166, 3333], guns: '3006101' },
    { base: [499, 749, 1083, 1666], guns: list(3007101, 3) },
    { base: [1500, 2250, 3250, 5000], guns: '3008101' },
    { base: [500, 750, 1083, 1666], guns: list(3009101, 2) },
    { base: [240, 360, 520, 800], guns: list(3010101, 5) },
  ],
  4: [
    { base: [1200, 1800, 2600, 4000], guns: '4001101' },
    { base: [240, 360, 520, 800], guns: '4002101' },
    { base: [1500, 2250, 3250, 5000], guns: '4003101' },
    { base: [1000, 1500, 2166, 3333], guns: '4004101' },
    { base: [1200, 1800, 2600, 4000], guns: '4005101' },
    { base: [210, 315, 455, 700], guns: '4006101' },
    { base: [1800, 2700, 3900, 6000], guns: '4007101' },
    { base: [2400, 3600, 5200, 8000], guns: '4008101' },
    { base: [2100, 3150, 4550, 7000], guns: list(4009101, 2) },
    { base: [1050, 1575, 2275, 3500], guns: '4009101;4009102;4009101;4009102' },
  ],
  5: [
    { base: [428, 642, 928, 1428] },
    { base: [94000, 141000, 203000, 313000] },
    { base: [2700, 4050, 5850, 9000] },
    { base: [240, 360, 520, 800] },
    { base: [1950, 2925, 4225, 6500] },
    { base: [330, 495, 715, 1100] },
    { base: [770, 1155, 1668, 2566] },
    { base: [22500, 33750, 48750, 75000] },
  ],
};

export const slots = [1, 2, 3, 4, 5] as const;

/** The pieces of a slot, or of all, and of one quality, or of all. */
export function equipIds(slot?: number, quality?: number): number[] {
  return (slot ? [slot] : slots).flatMap((type) =>
    armoury[type]!.flatMap((_, i) =>
      (quality ? [quality] : qualities).map((q) => type * 10000 + (i + 1) * 10 + q),
    ),
  );
}

/** Skill pieces have pictures of their own kind. */
export function equipIcon(type: number, family: number): string {
  return `icon_${type === 5 ? 'tactic' : 'fort'}_${type * 1000 + family}`;
}
