/**
 * A value that stays, or its way over time: [seconds, value, seconds, value, ...]. Between two points it changes by
 * even ratios, as the ear hears pitch.
 */
export type Line = number | readonly number[];

/** One source of sound. */
export interface Voice {
  wave: 'sine' | 'triangle' | 'saw' | 'square' | 'noise';
  /** Hz; in an instrument, the factor on the pitch of its note. */
  pitch?: Line;
  /** Volume, from 0 on. */
  level?: Line;
  /** Seconds up to full volume, seconds down to the held volume, that volume, and seconds to silence after the end. */
  envelope: readonly [attack: number, decay: number, hold: number, release: number];
  /** Seconds before it begins. */
  at?: number;
  /** Seconds from its beginning to its release; in an instrument, the length of its note. */
  length?: number;
  /** Copies of the wave, spread over so many cents: they make it full. */
  copies?: number;
  detune?: number;
  /** Wavers so many times a second, by so many cents, once the tone has stood for a moment. */
  vibrato?: { speed: number; depth: number };
  /** Another sine bends this sine: its pitch as a factor, and how far it bends. Bells, metal, growls. */
  bend?: { pitch: number; depth: Line };
  filter?: { kind: 'low' | 'high' | 'band'; cutoff: Line; resonance?: number };
  /** Overdrive, from 1 on. */
  drive?: number;
}

/** Reflections of a room. */
export interface Room {
  /** Seconds until it is silent. */
  length: number;
  /** Share of the whole sound, 0 to 1. */
  share: number;
}

/** A single sound. */
export interface Effect {
  kind: 'effect';
  /** Seconds. */
  length: number;
  /** Seconds that it rings on after that, into what follows. */
  tail?: number;
  voices: readonly Voice[];
  room?: Room;
  /** Its loudest point, 0 to 1. */
  peak?: number;
  /** Asked for again within so many seconds, it doesn't sound twice. */
  apart?: number;
  /** It also waits as long after one that was left out: a thing that goes on and on sounds at its beginning. */
  lasts?: boolean;
  /** Factors on its pitch: each time it plays again soon, it takes the next one. */
  turns?: readonly number[];
  /** The music steps back while it plays. */
  leads?: boolean;
}

/** Beat, pitch (60 is middle C, one a semitone), length in beats, volume. */
export type Note = readonly [beat: number, pitch: number, beats: number, volume?: number];

/** The notes of one instrument. */
export interface Part {
  name: string;
  voices: readonly Voice[];
  notes: readonly Note[];
  level: number;
  /** -1 left, 1 right. */
  pan?: number;
  /** Sounds different on both sides, as a large ensemble does. */
  wide?: boolean;
  /** Share that goes into the room. */
  room?: number;
  /** Share that comes back after three quarters of a beat, and again. */
  echo?: number;
  /** How far it gives way to the part "kick". */
  duck?: number;
}

/** A piece of music that leads back into its own beginning. */
export interface Song {
  kind: 'song';
  /** Beats a minute. */
  tempo: number;
  beats: number;
  parts: readonly Part[];
  room: number;
  peak?: number;
}

export type Recipe = Effect | Song;

export const lengthOf = (recipe: Recipe): number =>
  recipe.kind === 'song' ? (recipe.beats * 60) / recipe.tempo : recipe.length;
