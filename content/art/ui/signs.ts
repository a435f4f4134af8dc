import type { Drawing } from '../Drawing';
import { glyphs } from './glyphs';
import { icons } from './icons';
import * as p from './paint';

/** All icons of the interface, 112 by 112. */
export const signs = (): Drawing[] =>
  Object.entries({ ...icons, ...glyphs }).map(([name, draw]) =>
    p.drawing(`icon/${name}`, 112, 112, () => p.at(56, 56, draw())),
  );
