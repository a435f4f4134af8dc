/*
 * Gathers the effects of battle and menus into one bundle and passes it through sounding, so what
 * other code imports is the result of that call, not the plain bundle.
 */
import { sounding } from 'content/Audio/sounding';
import { listed, prefabBundle } from 'content/families';
import { alarms } from './alarms';
import { explosions } from './explosions';
import { clearSky, flyOut } from './flyOut';
import { hangarEffects } from './hangar';
import { charges, flashes, hits, shotGlances, shotOut } from './hits';
import { thumbsUp, click, coinArrives, rewardLight } from './menus';
import { skills } from './skills';

/**
 * Single prefabs go in through listed; families stand beside it as they are.
 */
const effects = prefabBundle({
  '': [
    hits,
    flashes,
    charges,
    explosions,
    skills,
    alarms,
    hangarEffects,
    listed(shotOut, shotGlances, clearSky, flyOut, thumbsUp, click, coinArrives, rewardLight),
  ],
});

/** Effects: each plays by itself and goes back to its pool. */
export const bundle = sounding(effects);
