import type { Sheet } from 'content/art/Drawing';
import { flameSprite } from 'content/art/battle/flames';
import { playerPlanes } from 'content/art/battle/playerPlanes';
import { craftSprites } from 'content/art/battle/sprites';

/** A page for each plane: itself, its shadow, its exhaust flame, and itself in finer detail for the hall. */
export const sheets: Sheet[] = Object.entries(playerPlanes).map(([model, craft]) => {
  const [plane, shadow] = craftSprites(`${model}/plane`, craft);
  const large = { ...plane, name: `${model}/large`, density: 2.8 };
  return { name: model, drawings: [plane, shadow, flameSprite(`${model}/flame`, craft.paint.glow), large] };
});
