import type { Drawing } from '../Drawing';
import * as p from './paint';

/** A ring of light: spreads from where the screen is touched, and lies where the guide points. */
export const touchRing = (): Drawing =>
  p.drawing(
    'kit/ring',
    160,
    160,
    () =>
      p.line(p.circle(80, 80, 58), '#38C6F4', 16, `opacity=".55" filter="${p.blur(7)}"`) +
      p.line(p.circle(80, 80, 58), '#DDF8FF', 5),
    { additive: true },
  );
