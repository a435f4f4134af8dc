import { laterPartGuns } from './bossPartGuns';
import { laterPlaneGuns } from './bossPlaneGuns';

let guns: Map<number, number> | undefined;

/** What bosses shoot with when half of them is gone, by what they have begun with. */
export const laterGuns = (): ReadonlyMap<number, number> =>
  (guns ??= new Map([...laterPartGuns(), ...laterPlaneGuns()]));
