/** A family of player planes: four planes, one a quality, that look alike and share their way to fight. */
export interface PlaneFamily {
  id: number;
  /** Number of its model and picture. */
  look: number;
  /** Each of the four planes has a skill of its own. */
  ownSkills?: boolean;
}

export const qualities = [1, 2, 3, 4] as const;

export const planeFamilies: PlaneFamily[] = [
  { id: 101, look: 1005 },
  { id: 102, look: 1002 },
  { id: 103, look: 1001, ownSkills: true },
  { id: 104, look: 1004 },
  { id: 107, look: 1003 },
  { id: 108, look: 1008 },
  { id: 109, look: 1014, ownSkills: true },
  { id: 111, look: 1011 },
  { id: 112, look: 1012 },
  { id: 113, look: 1013 },
  { id: 114, look: 1007 },
  { id: 115, look: 1015, ownSkills: true },
  { id: 116, look: 1016 },
];

/** Planes of one quality, or of all. */
export function planeIds(quality?: number): number[] {
  return planeFamilies.flatMap(({ id }) => (quality ? [quality] : qualities).map((q) => id * 10 + q));
}

/** A plane's shards are the item with this id. */
export const shardOf = (planeId: number) => planeId + 1000;
