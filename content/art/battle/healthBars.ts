/*
 * Draws one trough and a filling for each entry of the colour table, all made to be stretched
 * sideways between fixed ends.
 */
import type { Drawing } from '../Drawing';
import { linear, lit, picture } from '../svg';

/**
 * The keys become part of the drawings' names, as green becomes bar/green, so renaming a key
 * renames its drawing.
 */
const colors = { green: '#4ED08A', red: '#FF5A6E', orange: '#FFB23E', blue: '#38C6F4' };

const trough =
  '<rect x="1" y="1" width="58" height="10" rx="5" fill="#060C1E" fill-opacity=".86" stroke="#050B1C" stroke-width="1.5"/>';

/**
 * Round ends of 3.5 fit within the side insets of 5.
 */
function filling(color: string): string {
  const paint = linear(0, 0, 0, 7, [
    [0, lit(color, 0.5)],
    [0.45, color],
    [1, lit(color, -0.35)],
  ]);
  return `<rect width="40" height="7" rx="3.5" fill="${paint}"/>`;
}

/** The small health bars below planes: a trough, and fillings to be stretched inside it. */
export const healthBars: Drawing[] = [
  { name: 'bar/trough', width: 60, height: 12, insets: [8, 0, 8, 0], svg: () => trough },
  ...Object.entries(colors).map(([name, color]): Drawing => ({
    name: `bar/${name}`,
    width: 40,
    height: 7,
    insets: [5, 0, 5, 0],
    svg: () => picture(() => filling(color)),
  })),
];
