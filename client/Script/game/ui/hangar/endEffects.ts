import type { Node } from 'engine';
import { EffectAutoPlay } from 'client/Tool/gameWork/EffectAutoPlay';

/** For a screen that closes: what still plays on it would go on at the next opening, over something else. */
export function endEffects(screen: Node): void {
  for (const effect of screen.getComponentsInChildren(EffectAutoPlay)) effect.onAnimFinished();
}
