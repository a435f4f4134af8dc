/** Levels whose boss has been seen before, and which coat it wears there: its second one, or its third. */
export const returns: Readonly<Record<number, 1 | 2>> = {
  ...{ 13: 1, 23: 1, 27: 1, 33: 1, 37: 2, 43: 1, 47: 1, 50: 1, 57: 1 },
  ...{ 63: 1, 67: 2, 73: 1, 77: 2, 80: 1, 83: 1, 87: 2, 90: 1, 93: 1, 97: 1 },
};

/** The picture of a great boss on the map: in the coat in which one will meet it. Smaller ones that return have none there. */
export const portraitAt = (level: number, picture: string | undefined): string | undefined =>
  returns[level] && picture?.startsWith('pic_big_boss_') ? `${picture}_second` : picture;
