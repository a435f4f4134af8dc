import type { Sheet } from 'content/art/Drawing';
import { backgrounds } from 'content/art/battle/backgrounds';

/** In a module of their own, since they take longest to draw. */
export const sheets: Sheet[] = [{ name: 'backgrounds', drawings: backgrounds, alone: true, quality: 78 }];
