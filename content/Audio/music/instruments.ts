/*
 * Holds the fixed sound settings of each player, keyed by the name that the score writes notes
 * under. When a song is composed, `compose` gathers notes per player and spreads the matching
 * entry over them, so kick notes become a part with `name`, `notes`, `level: 0.7` and the two kick
 * voices. A player without notes adds no part to the song. The spread is shallow: the `voices`
 * arrays are shared by all songs that use the player, so changing one in place would alter the
 * others too.
 */
import type { Part } from 'engine/sound/synth/Recipe';

/**
 * Leaves out the two fields that `compose` fills in for each song. It spreads the instrument after
 * them, so a `name` or `notes` given here would replace the player's own; with this type, such an
 * entry fails to compile.
 */
type Instrument = Omit<Part, 'name' | 'notes'>;

/** The band: who plays, how loud, and from where. */
export const instruments = {
  kick: {
    level: 0.7,
    voices: [
      {
        wave: 'sine',
        pitch: [0, 5, 0.025, 1.9, 0.09, 1, 0.3, 0.8],
        envelope: [0.001, 0.3, 0, 0.02],
        drive: 1.5,
      },
      {
        wave: 'noise',
        envelope: [0.001, 0.012, 0, 0.01],
        level: 0.35,
        filter: { kind: 'band', cutoff: 3000 },
      },
    ],
  },
  snare: {
    level: 0.8,
    room: 0.22,
    voices: [
      {
        wave: 'noise',
        envelope: [0.001, 0.19, 0, 0.02],
        filter: { kind: 'band', cutoff: 2300, resonance: 0.5 },
      },
      { wave: 'noise', envelope: [0.001, 0.1, 0, 0.02], level: 0.4, filter: { kind: 'high', cutoff: 5000 } },
      { wave: 'triangle', pitch: [0, 1.7, 0.04, 1], envelope: [0.001, 0.12, 0, 0.02], level: 0.9 },
    ],
  },
  hat: {
    level: 0.44,
    pan: 0.25,
    voices: [{ wave: 'noise', envelope: [0.001, 0.045, 0, 0.01], filter: { kind: 'high', cutoff: 7500 } }],
  },
  crash: {
    level: 0.3,
    wide: true,
    room: 0.2,
    voices: [{ wave: 'noise', envelope: [0.002, 1.9, 0, 0.05], filter: { kind: 'high', cutoff: 4200 } }],
  },
  tom: {
    level: 0.6,
    room: 0.3,
    voices: [{ wave: 'sine', pitch: [0, 1.9, 0.06, 1], envelope: [0.001, 0.32, 0, 0.03], drive: 1.4 }],
  },
  bass: {
    level: 0.28,
    duck: 0.55,
    voices: [
      {
        wave: 'saw',
        copies: 2,
        detune: 9,
        envelope: [0.004, 0.16, 0.55, 0.04],
        filter: { kind: 'low', cutoff: [0, 1500, 0.14, 480], resonance: 1.2 },
        drive: 1.6,
      },
      { wave: 'sine', pitch: 1, envelope: [0.004, 0.1, 0.9, 0.04], level: 0.7 },
    ],
  },
  pad: {
    level: 0.08,
    wide: true,
    duck: 0.45,
    room: 0.35,
    voices: [
      {
        wave: 'saw',
        copies: 4,
        detune: 22,
        envelope: [0.12, 0.6, 0.8, 0.35],
        filter: { kind: 'low', cutoff: [0, 1200, 0.5, 2800, 1.7, 1800] },
      },
    ],
  },
  strings: {
    level: 0.08,
    wide: true,
    room: 0.45,
    voices: [
      {
        wave: 'saw',
        copies: 4,
        detune: 15,
        envelope: [0.2, 0.5, 0.85, 0.5],
        filter: { kind: 'low', cutoff: 3600 },
        vibrato: { speed: 5, depth: 9 },
      },
    ],
  },
  arp: {
    level: 0.13,
    pan: -0.35,
    echo: 0.38,
    duck: 0.3,
    room: 0.2,
    voices: [
      {
        wave: 'square',
        envelope: [0.002, 0.16, 0, 0.05],
        filter: { kind: 'low', cutoff: [0, 4800, 0.14, 900], resonance: 1.3 },
      },
    ],
  },
  bells: {
    level: 0.2,
    pan: 0.35,
    echo: 0.35,
    room: 0.4,
    voices: [{ wave: 'sine', envelope: [0.002, 0.7, 0, 0.1], bend: { pitch: 3, depth: [0, 0.9, 0.3, 0.1] } }],
  },
  vibes: {
    level: 0.26,
    pan: -0.1,
    echo: 0.3,
    room: 0.35,
    voices: [
      { wave: 'sine', envelope: [0.002, 1.1, 0.25, 0.25], bend: { pitch: 4, depth: [0, 0.8, 0.15, 0.1] } },
      { wave: 'triangle', pitch: 2, level: 0.25, envelope: [0.002, 0.5, 0, 0.1] },
    ],
  },
  lead: {
    level: 0.28,
    room: 0.28,
    echo: 0.22,
    voices: [
      {
        wave: 'saw',
        copies: 3,
        detune: 13,
        envelope: [0.012, 0.3, 0.75, 0.12],
        filter: { kind: 'low', cutoff: [0, 2000, 0.05, 5200, 0.6, 3800], resonance: 0.8 },
        vibrato: { speed: 5.6, depth: 17 },
      },
      {
        wave: 'triangle',
        pitch: 0.5,
        envelope: [0.012, 0.3, 0.8, 0.1],
        level: 0.5,
        vibrato: { speed: 5.6, depth: 17 },
      },
    ],
  },
  horns: {
    level: 0.22,
    wide: true,
    room: 0.45,
    voices: [
      {
        wave: 'saw',
        copies: 3,
        detune: 12,
        envelope: [0.05, 0.4, 0.8, 0.2],
        filter: { kind: 'low', cutoff: [0, 500, 0.12, 2000, 0.8, 1200] },
        vibrato: { speed: 4.8, depth: 10 },
      },
    ],
  },
} satisfies Record<string, Instrument>;

/**
 * The union of the keys above, which stays exact because the table is checked with `satisfies`;
 * annotating it as a `Record<string, Instrument>` would widen this to `string`, and a misspelt
 * player in a passage would then compile. The score also writes to `crash`, `tom` and `bass` by
 * literal name and to `kick`, `snare` and `hat` through its drum patterns, so renaming a key means
 * changing those places as well.
 */
export type InstrumentName = keyof typeof instruments;
