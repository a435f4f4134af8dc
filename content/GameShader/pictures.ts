/*
 * Draws the ball, the arrow that aims it, and the block used for walls, targets and health bar.
 */
import type { Drawing, Sheet } from '../art/Drawing';
import { inks } from '../art/battle/inks';
import { orb } from '../art/battle/shots';

/**
 * Moves the origin to the middle of the square: at size 160 the arrow's tip at (0, -76) lands on
 * (80, 4).
 */
const middle = (size: number, drawing: string) =>
  `<g transform="translate(${size / 2} ${size / 2})">${drawing}</g>`;

/** From the ball outwards. */
const arrow =
  '<path d="M-4 -22L-3 -54H-11L0 -76L11 -54H3L4 -22Z" fill="#FFC64B" stroke="#081126" stroke-width="2"/>';

/** Tinted by whoever shows it, and stretched. */
const block: Drawing = {
  ...{ name: 'zzzsc', width: 32, height: 32, insets: [6, 6, 6, 6] },
  // The corners end 6 units in, 1 of margin and 5 of radius, so they lie within the insets.
  svg: () =>
    '<rect x="1" y="1" width="30" height="30" rx="5" fill="#fff" stroke="#0A1024" stroke-width="1.4"/>' +
    '<path d="M6 4H26" stroke="#fff" stroke-width="2"/><path d="M5 28H27" stroke="#0A1024" stroke-opacity=".3" stroke-width="3"/>',
};

export const sheets: Sheet[] = [
  {
    name: 'ball',
    drawings: [
      { name: 'bullet_normal_4_1001_1', width: 56, height: 56, svg: () => middle(56, orb(14, inks.snow)) },
      block,
      {
        ...{ name: 'zzzlight', width: 160, height: 160 },
        svg: () => middle(160, arrow),
      },
    ],
  },
];
