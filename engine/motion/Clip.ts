import type { EasingName } from './easing';

export type KeyValue = number | string | boolean;

/** [seconds, value, easing towards the next key]. Texts and flags change at their key. */
export type Key = [time: number, value: KeyValue, easing?: EasingName];

export interface Track {
  /** From the animated node to the one that changes; '' is the node itself. */
  path: string;
  /** A field of the node ('x', 'scale', 'opacity', 'color', 'active') or of a component: 'Sprite.picture'. */
  property: string;
  keys: readonly Key[];
  /** Numbers run through their keys in a smooth curve, as flight paths do; easings are left out of account. */
  smooth?: boolean;
}

export interface ClipEvent {
  time: number;
  /** Called by name on every component of the node that has it. */
  operation: string;
  args?: readonly unknown[];
}

/** A movement written as data, played by `Animation`. */
export interface Clip {
  name: string;
  /** Seconds. */
  length: number;
  loop?: boolean;
  tracks: readonly Track[];
  events?: readonly ClipEvent[];
}
