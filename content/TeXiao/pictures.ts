/*
 * Sorts the battle's drawings into four sheets. Explosion frames part by name prefix, the others
 * by the set of early names, and each pair of filters is a test and its opposite, so no drawing is
 * left out or lands on both sheets of a pair.
 */
import type { Drawing, Sheet } from 'content/art/Drawing';
import { boomFrames, flashes, pieces } from 'content/art/battle/effects';
import { alarms } from 'content/art/battle/hud';

/** The first battle shows them: its shots and skills, and planes that fly in and out. */
const early = new Set([
  ...['beam/azure', 'beam/cyan', 'beam/gold', 'beam/orange', 'beam/snow', 'hit/snow_0'],
  ...['glow/azure', 'glow/cyan', 'glow/gold', 'glow/magenta', 'glow/orange', 'glow/snow'],
  ...['cyan', 'magenta'].flatMap((ink) => [0, 1, 2].map((i) => `hit/${ink}_${i}`)),
  ...['alarm/edges', 'ember', 'ring/gold', 'ring/white', 'smoke/light', 'spark/white'],
]);
/**
 * The whole name must match: hit/snow_0 is early, but a hit/snow_1 goes to the flashes sheet.
 */
const isEarly = ({ name }: Drawing) => early.has(name);
const isMedium = ({ name }: Drawing) => name.startsWith('boom/medium');
const others = [...flashes, ...pieces, ...alarms];

export const sheets: Sheet[] = [
  { name: 'explosions', drawings: boomFrames.filter(isMedium), quality: 82 },
  { name: 'sparks', drawings: others.filter(isEarly) },
  { name: 'blasts', drawings: boomFrames.filter((drawing) => !isMedium(drawing)), quality: 82 },
  { name: 'flashes', drawings: others.filter((drawing) => !isEarly(drawing)) },
];
