import type { Sheet } from 'content/art/Drawing';
import { boomFrames, flashes, pieces } from 'content/art/battle/effects';
import { alarms } from 'content/art/battle/hud';

export const sheets: Sheet[] = [
  { name: 'explosions', drawings: boomFrames, quality: 82 },
  { name: 'flashes', drawings: [...flashes, ...pieces, ...alarms] },
];
