import { enemyPlanes } from '../battle/fleet';
import { craftSprites, enemyTurn } from '../battle/sprites';
import type { Drawing } from '../Drawing';
import { lettering } from './lettering';
import * as p from './paint';
import { glow } from './scenes';

/** Colours of the qualities, from the most common on. */
const qualities = ['#2FC489', '#3C93FF', '#A05CFF', '#FFB02E'];

/** "SR" on a slanted plate in the colour of its rarity. */
function rarity(letters: string, color: string): string {
  const plate = p.rounded([[18, 6], [182, 6], [166, 62], [2, 62]], 8); // prettier-ignore
  const text = lettering(letters, 92, 49, 43, 'title', 2);
  return [
    p.outline([plate], 5),
    p.part(plate, p.linear([p.lighter(color, 0.45), color, p.darker(color, 0.45)]), { edge: 3 }),
    p.outline([text], 7, p.darker(color, 0.75)),
    p.fill(text, p.linear(['#FFFFFF', p.lighter(color, 0.7)])),
  ].join('');
}

export const rarities = (): Drawing[] =>
  ['N', 'R', 'SR', 'SSR'].map((letters, i) =>
    p.drawing(`rarity_${i}`, 190, 70, () => p.at(3, 1, rarity(letters, qualities[i]))),
  );

/** What shines out of a box, by the best quality in it. */
export const boxLights = (): Drawing[] =>
  qualities.map((color, i) =>
    p.drawing(`fx/quality_${i + 1}`, 256, 256, () => glow(128, color), { additive: true, density: 0.5 }),
  );

/** Enemies that the player's plane meets over the hall. */
export const raiders = (): Drawing[] =>
  Object.values(enemyPlanes)
    .slice(0, 3)
    .map((craft, i) => craftSprites(`hall/raider_${i + 1}`, craft, enemyTurn)[0]);
