/**
 * The bosses that are made of parts, by the numbers in the names of their prefabs and pictures. Rows, guns, drawings,
 * movements and levels all call them by these names.
 */
export const bossKinds = {
  battleship: 1,
  crab: 2,
  manta: 3,
  orb: 4,
  ark: 5,
  spider: 6,
  dreadnought: 7,
  cruiser: 8,
} as const;

export type BossKind = (typeof bossKinds)[keyof typeof bossKinds];
