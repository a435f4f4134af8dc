import type { Sheet } from 'content/art/Drawing';
import { flameSprite } from 'content/art/battle/flames';
import { playerPlanes } from 'content/art/battle/playerPlanes';
import { craftSprites } from 'content/art/battle/sprites';

/** "player_role_1001/plane", its shadow and its exhaust flame. */
export const sheets: Sheet[] = [
  {
    name: 'player-planes',
    drawings: Object.entries(playerPlanes).flatMap(([model, craft]) => [
      ...craftSprites(`${model}/plane`, craft),
      flameSprite(`${model}/flame`, craft.paint.glow),
    ]),
  },
  // For the hall, where one of them shows large.
  {
    name: 'hall-planes',
    alone: true,
    drawings: Object.entries(playerPlanes).map(([model, craft]) => ({
      ...craftSprites(`${model}/large`, craft)[0],
      density: 2.8,
    })),
  },
];
