import type { Node } from 'engine';
import { EffectAutoPlay } from 'client/Tool/gameWork/EffectAutoPlay';

/** Ends the effects of a screen that closes. Otherwise they'd go on playing at its next opening. */
export function endEffects(screen: Node): void {
  for (const effect of screen.getComponentsInChildren(EffectAutoPlay)) effect.onAnimFinished();
}
