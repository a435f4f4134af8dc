import type { Drawing } from '../Drawing';
import { at, picture } from '../svg';
import { type Craft, drawCraft, reachOf } from './craft';
import { turnedBy } from './metal';

/** A picture around a middle: half its width, half its height, and what is drawn there. */
export function centred(
  name: string,
  halfWidth: number,
  halfHeight: number,
  draw: () => string,
  rest: Partial<Drawing> = {},
): Drawing {
  const [x, y] = [Math.ceil(halfWidth), Math.ceil(halfHeight)];
  return { name, width: 2 * x, height: 2 * y, svg: () => picture(() => at(x, y, draw())), ...rest };
}

/** All enemies fly nose down: the game turns their node, so the light must fall from the other side. */
export const enemyTurn = 180;

/** A plane and its shadow. The plane points up, its engines without flames. */
export function craftSprites(name: string, craft: Craft, turn = 0): Drawing[] {
  const { x, y } = reachOf(craft);
  const draw = () => turnedBy(turn, () => drawCraft(craft));
  return [centred(name, x, y, draw), shadow(name, x, y, draw)];
}

const toNavy =
  '<filter id="navy" x="-20%" y="-20%" width="140%" height="140%" color-interpolation-filters="sRGB">' +
  '<feColorMatrix values="0 0 0 0 .015 0 0 0 0 .05 0 0 0 0 .13 0 0 0 1 0"/><feGaussianBlur stdDeviation="3"/></filter>';

/** The soft dark outline that the game lays below a plane, once near and once far beneath it. */
export function shadow(name: string, halfWidth: number, halfHeight: number, draw: () => string): Drawing {
  const dark = () => `${toNavy}<g filter="url(#navy)">${draw()}</g>`;
  return centred(`${name}_shadow`, halfWidth + 8, halfHeight + 8, dark, { density: 0.5 });
}
