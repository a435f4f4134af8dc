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
];
