/** Tiles of each ground, which follow each other. */
const tiles = 3;

/** The names of a ground's tiles. */
export const tilesOf = (ground: string): string[] =>
  Array.from({ length: tiles }, (_, i) => `bg/${ground}${i ? `_${i}` : ''}`);
