import type { Drawing } from '../Drawing';
import { paints } from './paints';
import { flame } from './parts';
import { centred } from './sprites';

/** Width and length of the flame on the picture: the game scales it to the engine. */
export const flameSize = { width: 16, length: 52 };

/** An exhaust flame whose nozzle is the middle of the picture, so that it can flicker from there. */
export const flameSprite = (name: string, color: string): Drawing =>
  centred(name, 30, 66, () => flame(flameSize.width, flameSize.length, color));

/** Flames by their colour: the `glow` of a plane's paint. */
export const flames = (): Drawing[] =>
  Object.entries({
    blue: paints.hero.glow,
    orange: paints.iron.glow,
    pink: paints.violet.glow,
    green: paints.jade.glow,
  }).map(([name, color]) => flameSprite(`flame/${name}`, color));
