/** A sign that stands in the place of a letter, in thousandths of the letters' size. */
export interface Sign {
  /** Room that it takes in a line. */
  width: number;
  /** Its outline in straight lines, clockwise. */
  points: readonly (readonly [x: number, y: number])[];
}

/** The font that holds them. A label whose `signs` are these shows power as a bolt where its text says "F". */
export const signFamily = 'Game Signs';

const bolt: Sign['points'] = [
  [410, 800],
  [30, 330],
  [240, 330],
  [165, -80],
  [560, 410],
  [345, 410],
];
const diamond: Sign['points'] = [
  [250, 610],
  [460, 355],
  [250, 100],
  [40, 355],
];

const arrow: Sign['points'] = [
  [260, 690],
  [490, 50],
  [30, 50],
];
const turned: Sign['points'] = [
  [260, 50],
  [30, 690],
  [490, 690],
];

export const signs: Record<string, Sign> = {
  F: { width: 660, points: bolt },
  '⬥': { width: 480, points: diamond },
  '▲': { width: 520, points: arrow },
  '▼': { width: 520, points: turned },
};
