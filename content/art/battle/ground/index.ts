import { city } from './city';
import { orbit, storm } from './heights';
import { canyon, desert, jungle, lava, snow } from './land';
import { daySea, nightSea, sea } from './sea';

/** What lies below a battle, by theme: tiles that repeat from bottom to top. */
export const grounds = {
  sea: () => sea(daySea),
  canyon,
  desert,
  snow,
  city,
  nightSea: () => sea(nightSea),
  lava,
  jungle,
  storm,
  orbit,
};

export type GroundName = keyof typeof grounds;
