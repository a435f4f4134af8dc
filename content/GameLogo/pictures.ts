import type { Sheet } from '../art/Drawing';
import { splash } from '../art/ui/splash';

/** Shown before all else where the launcher plays a logo: small, and there at once. */
export const sheets: Sheet[] = [{ name: 'splash', drawings: splash() }];
