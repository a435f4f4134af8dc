import type { Sheet } from '../art/Drawing';
import { splash } from '../art/ui/splash';

/** The first thing that a player sees: small, and there at once. */
export const sheets: Sheet[] = [{ name: 'splash', drawings: splash() }];
