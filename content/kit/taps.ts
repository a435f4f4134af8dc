import type { Tap, Taps } from 'engine';

/** The records for a tap: by the operation's name and the text that it gets, or as given. */
export function tapsOf(tap: Taps | undefined, text?: string): Tap[] {
  if (tap === undefined) return [];
  if (typeof tap === 'string') return [{ operation: tap, text }];
  return 'operation' in tap ? [tap] : [...tap];
}
