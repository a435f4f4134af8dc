/*
 * Describes the game's effects as plain data, from which the synthesizer later computes samples.
 * Small builders make voices, such as bells, brass, thumps and noise; larger ones mix these into
 * an effect with a length in seconds, a peak and perhaps a room. Wrappers then add how a sound
 * behaves when it is asked for again, or whether the music steps back. Everything ends in one
 * table, whose keys are the names the game plays sounds by. Nothing here is random, so each load
 * gives the same recipes.
 */
import type { Effect, Line, Voice } from 'engine/sound/synth/Recipe';

/**
 * The length has to leave the voices time to ring out: the audio test wants the last sample of an
 * effect below 0.01, and its loudest one above 0.08 and below 1. The click, for instance, lasts
 * 0.09 seconds while its longest voice rings for 0.06. Without a room the sound stays dry, as
 * suits the very short ones. What is made here has no turns and no pause between repeats; the
 * wrappers below add those to a copy.
 */
const effect = (length: number, peak: number, voices: Voice[], room?: Effect['room']): Effect => ({
  kind: 'effect',
  length,
  peak,
  voices,
  room,
});

/** The same effect many times in a row, each a little different. */
const varied = (sound: Effect): Effect => ({ ...sound, turns: [1, 0.92, 1.07, 0.96, 1.13] });
/** What is heard all the time: hardly different, and only a few times a second. */
const steady = (sound: Effect): Effect => ({
  ...sound,
  turns: [1, 0.97, 1.02, 0.985, 1.035, 0.96, 1.01],
  apart: 0.17,
});
/** Is heard once, however often its picture asks for it meanwhile. */
const once = (sound: Effect): Effect => ({ ...sound, apart: 1.5, lasts: true });
/** Repeated soon, it climbs a scale. */
const climbing = (sound: Effect): Effect => ({ ...sound, turns: [1, 1.122, 1.26, 1.498, 1.682, 2] });
/** The music steps back for it. */
const leading = (sound: Effect): Effect => ({ ...sound, leads: true });

/** Starts at once, rings out. */
const struck = (seconds: number): Voice['envelope'] => [0.001, seconds, 0, 0.02];
/** Comes up, stays, goes. */
const held = (rise: number, fall: number): Voice['envelope'] => [rise, 0.1, 0.9, fall];

// --- building blocks ---

/** A bar of metal or glass. */
const bell = (pitch: number, at: number, seconds: number, level = 1): Voice[] => [
  {
    wave: 'sine',
    pitch,
    at,
    level,
    envelope: struck(seconds),
    bend: { pitch: 3.01, depth: [0, 1.2, seconds * 0.4, 0.05] },
  },
  { wave: 'triangle', pitch: pitch / 2, at, level: level * 0.35, envelope: struck(seconds * 0.6) },
];

/** A short push of brass. */
const brass = (pitch: number, at: number, length: number, level = 1): Voice => ({
  wave: 'saw',
  pitch,
  at,
  length,
  level,
  copies: 4,
  detune: 16,
  envelope: [0.025, 0.3, 0.75, 0.25],
  filter: { kind: 'low', cutoff: [0, 700, 0.07, 3400, 0.5, 2000], resonance: 0.8 },
  vibrato: { speed: 5.2, depth: 12 },
});

/**
 * A deep blow whose pitch drops quickly at first and then slowly: two thirds of the way are done
 * in the first quarter of the time. The click's thump from 420 to 180 in 0.05 seconds is at (420 +
 * 360) / 3 = 260 after 0.0125 seconds, and reaches 180 at the end. The times of the pitch count
 * from the start of the voice, so they stay the same whatever `at` is. Mind the order of the last
 * two arguments: level comes before at.
 */
const thump = (from: number, to: number, seconds: number, level = 1, at = 0): Voice => ({
  wave: 'sine',
  at,
  level,
  pitch: [0, from, seconds * 0.25, (from + 2 * to) / 3, seconds, to],
  envelope: struck(seconds),
  drive: 1.6,
});

/**
 * Filtered noise, for everything that hisses, cracks or rushes. The cutoff is one frequency, or
 * pairs of time and frequency to glide through. What is in `more` is spread last and so wins over
 * the values set here; a filter given there would replace the whole filter, resonance included. An
 * envelope made by struck dies away by itself, but one made by held stays up, so the caller gives
 * a length with it, as the ray does with 0.7.
 */
const air = (
  kind: 'low' | 'high' | 'band',
  cutoff: Line,
  envelope: Voice['envelope'],
  more: Partial<Voice> = {},
): Voice => ({
  wave: 'noise',
  envelope,
  filter: { kind, cutoff, resonance: 0.8 },
  ...more,
});

/** A burst of fire, from a popping drone (size 0.5) to a falling flagship (size 4). */
function explosion(size: number, peak: number): Effect {
  // Size stretches nearly everything below, as most times are shares of this length: 0.6 gives
  // about 0.65 seconds, 4 gives 2.08 and 5 gives 2.5.
  const length = 0.4 + size * 0.42;
  // Crackles after the main burst, none below size 1 and about three for each unit of size: 1.3
  // gives 4, 5 gives 15. The remainders scatter them without chance. The cutoffs run 900, 1477,
  // 2054, 931 and so on, below 2600, and the starts jump about instead of following one another.
  // At size 1.3 the second crackle starts at about 0.39 seconds and the third at 0.19. No start
  // lies later than 0.07 plus 55% of the length, so even the last one can ring out. Later ones are
  // softer.
  const debris = Array.from({ length: size < 1 ? 0 : Math.round(size * 3) }, (_, i) =>
    air('band', 900 + ((i * 577) % 1700), struck(0.05 + 0.03 * (i % 3)), {
      at: 0.07 + ((i * 0.618) % 1) * length * 0.55,
      level: 1 / (1 + i * 0.15),
    }),
  );
  // The size also decides which layers there are. Up to 1 there is only the burst, its crack and
  // one thump, and no room around them. Above 1 the room comes in, and above 1.5 a second, deeper
  // blow about 0.15 seconds after the first. So death sound 1, of size 0.6, is bare, number 2, of
  // 1.3, gets crackles and a room, and the larger ones get everything. The thump also starts lower
  // as the size grows: 190 / √4 = 95 for a size of 4.
  return effect(
    length,
    peak,
    [
      air('low', [0, 7000, 0.05, 3000, length * 0.5, 900, length, 140], struck(length * 0.85), {
        level: 1.7,
        drive: 2.2,
      }),
      air('high', 2500, struck(0.03), { level: 0.5 }),
      thump(190 / Math.sqrt(size), 34, length * 0.7, 1.3),
      ...(size > 1.5
        ? [
            thump(90, 27, length * 0.6, 1, 0.16),
            air('low', [0, 1500, length, 90], struck(length * 0.7), { at: 0.15, level: 0.8 }),
          ]
        : []),
      ...debris,
    ],
    size > 1 ? { length: 0.5 + size * 0.35, share: 0.3 } : undefined,
  );
}

/** A gun's shot: these sound many times a second, so they are short, round and soft. */
const shot = (pitch: number, body: number, peak: number): Effect =>
  effect(0.13, peak, [
    {
      wave: 'square',
      pitch: [0, pitch * 2.6, 0.03, pitch, 0.1, pitch * 0.45],
      level: 0.6,
      envelope: struck(0.09),
      filter: { kind: 'low', cutoff: [0, 3600, 0.08, 500] },
    },
    thump(pitch * 0.9, pitch * 0.22, 0.1, body * 0.5),
    air('band', 2100, struck(0.03), { level: 1.3 }),
  ]);

/**
 * A bullet striking its target. All three voices follow the one pitch, so a single number moves
 * the whole sound: 240 gives noise that falls from 1680 to 720, a thump from 240 to 84 and a ping
 * at 984. They ring for 0.07 seconds at most, within a length of 0.1, which keeps hits short
 * enough to follow each other closely in battle.
 */
const hit = (pitch: number, peak: number): Effect =>
  effect(0.1, peak, [
    air('band', [0, pitch * 7, 0.06, pitch * 3], struck(0.05), { level: 2.4 }),
    thump(pitch, pitch * 0.35, 0.07, 0.6),
    { wave: 'sine', pitch: pitch * 4.1, envelope: struck(0.04), level: 0.4, bend: { pitch: 1.41, depth: 2 } },
  ]);

/** Seconds in which an endless sound still fades while it begins anew. */
const overlap = 0.18;

/** Something steady that joins itself without a gap. */
const endless = (length: number, peak: number, ...voices: Omit<Voice, 'envelope'>[]): Effect => ({
  ...effect(
    length,
    peak,
    voices.map((voice) => ({ ...voice, length, envelope: [overlap / 3, 0.1, 1, overlap] })),
  ),
  tail: overlap,
  apart: length - overlap,
});

/**
 * The hum of a burning laser: a thick saw at the given pitch, a thinner tone three times as high,
 * and a hiss that is the same for every beam. The voices carry no envelope, because endless gives
 * them the one that lets the end of a round fade under the start of the next. A beam asks for its
 * sound again and again while it burns, and `apart` spaces the rounds: 0.8 - 0.18 = 0.62 seconds
 * for a length of 0.8, or 1.02 for 1.2.
 */
const beam = (pitch: number, length: number, peak: number): Effect =>
  endless(
    length,
    peak,
    {
      wave: 'saw',
      pitch,
      copies: 3,
      detune: 22,
      filter: { kind: 'low', cutoff: 1300, resonance: 1.6 },
      drive: 1.5,
    },
    { wave: 'sine', pitch: pitch * 3, level: 0.4, bend: { pitch: 0.5, depth: 2.5 } },
    { wave: 'noise', level: 0.3, filter: { kind: 'band', cutoff: 4200, resonance: 0.8 } },
  );

/**
 * Air that rushes past: it swells for 40% of the length and fades over the other 60%, so the
 * envelope alone fills the time and no separate length is needed. The filter opens a little
 * longer, up to 45%, and closes to slightly below where it began. With 2.2 seconds from 180 to
 * 2400, it is loudest at 0.88, brightest at 0.99 and ends at 144. It has no start time, so it
 * begins together with its effect.
 */
const whoosh = (length: number, from: number, top: number, level = 1): Voice =>
  air('band', [0, from, length * 0.45, top, length, from * 0.8], [length * 0.4, length * 0.6, 0, 0.05], {
    level,
  });

/** Rising notes, one bell each. */
const sparkle = (pitches: readonly number[], gap: number, seconds: number, at = 0, level = 0.6): Voice[] =>
  pitches.flatMap((pitch, i) => bell(pitch, at + i * gap, seconds, level));

/** The dark horn that announces a giant. */
const horn = (pitch: number): Effect =>
  effect(
    2.6,
    0.85,
    [
      {
        wave: 'saw',
        pitch: [0, pitch * 0.94, 0.12, pitch],
        copies: 6,
        detune: 30,
        length: 1.4,
        envelope: [0.04, 0.5, 0.7, 0.9],
        filter: { kind: 'low', cutoff: [0, 250, 0.18, 1900, 1.6, 420], resonance: 1.1 },
        drive: 2,
      },
      {
        wave: 'saw',
        pitch: pitch * 1.498,
        copies: 4,
        detune: 24,
        level: 0.6,
        length: 1.3,
        envelope: [0.08, 0.5, 0.6, 0.9],
        filter: { kind: 'low', cutoff: [0, 200, 0.25, 1300, 1.6, 350] },
      },
      // What small loudspeakers can play of it.
      {
        wave: 'saw',
        pitch: [0, pitch * 3.76, 0.12, pitch * 4],
        copies: 4,
        detune: 24,
        level: 1.5,
        length: 1.4,
        envelope: [0.05, 0.5, 0.7, 0.8],
        filter: { kind: 'low', cutoff: [0, 500, 0.2, 3200, 1.6, 1100], resonance: 0.9 },
      },
      thump(pitch * 2.4, pitch * 0.5, 0.8, 0.8),
      air('low', [0, 3000, 0.8, 150], struck(0.8), { level: 0.5 }),
    ],
    { length: 2.2, share: 0.35 },
  );

// --- what skills are made of ---

const skills = {
  // A tone climbs an octave in 0.35 seconds while air swells around it, and three quiet bells
  // close it off on top. At a pitch of 165 the tone goes from 165 to 330, and the bells ring at
  // 660, 825 and 990, starting at 0.2, 0.27 and 0.34 seconds. The last has rung out by about 0.84,
  // inside the 1.1 of the effect.
  shield: (pitch: number) =>
    effect(
      1.1,
      0.7,
      [
        whoosh(0.7, 300, 1600, 0.7),
        {
          wave: 'sine',
          pitch: [0, pitch, 0.35, pitch * 2],
          envelope: held(0.05, 0.5),
          length: 0.5,
          bend: { pitch: 2, depth: [0, 0.3, 0.4, 1.4, 1, 0.1] },
        },
        ...sparkle([pitch * 4, pitch * 5, pitch * 6], 0.07, 0.5, 0.2, 0.25),
      ],
      { length: 1, share: 0.3 },
    ),
  // Five blows, each a thump with a burst of noise, over one long rush of air. The gaps widen from
  // 0.09 to 0.13 seconds, so the blows don't tick like a clock. Each thump starts 12% of the base
  // pitch higher than the one before, though all fall to the same depth: at 140 they start at 140,
  // 156.8, 173.6, 190.4 and 207.2, and end at 42. A blow added later than 0.42 needs room before
  // the end at 1.4.
  storm: (pitch: number) =>
    effect(
      1.4,
      0.8,
      [
        ...[0, 0.09, 0.18, 0.29, 0.42].flatMap((at, i) => [
          thump(pitch * (1 + i * 0.12), pitch * 0.3, 0.3, 0.6, at),
          air('low', [0, 5200, 0.3, 500], struck(0.32), { at, level: 1.1, drive: 1.6 }),
        ]),
        whoosh(1, 250, 1400, 0.6),
      ],
      { length: 1.1, share: 0.3 },
    ),
  /** Missiles leave one after the other. */
  launch: (pitch: number) =>
    effect(
      1.2,
      0.75,
      [0, 0.13, 0.27].flatMap((at, i) => [
        thump(pitch * (1.1 + i * 0.15), pitch * 0.4, 0.16, 0.7, at),
        air('band', [0, 500, 0.12, 1300, 0.55, 3400 + i * 500], [0.02, 0.6, 0, 0.05], {
          at,
          level: 1.3,
          drive: 1.4,
        }),
      ]),
      { length: 0.9, share: 0.25 },
    ),
  /** Draws a breath, then pushes everything away. */
  blast: (pitch: number) =>
    effect(
      1.2,
      0.85,
      [
        air('band', [0, 500, 0.16, 3000], [0.16, 0.03, 0, 0.02], { level: 0.7 }),
        thump(pitch * 2, pitch * 0.35, 0.6, 1.2, 0.16),
        air('low', [0, 6000, 0.15, 2600, 0.7, 300], struck(0.7), { at: 0.16, level: 1.1, drive: 1.8 }),
        { wave: 'sine', pitch: [0, pitch * 8, 0.5, pitch * 3], at: 0.16, level: 0.4, envelope: struck(0.5) },
      ],
      { length: 1.2, share: 0.3 },
    ),
  // The saw starts two octaves up and drops onto its pitch within 0.16 seconds, which makes the
  // crack of the discharge; then it sags by a tenth while it burns. At 110 it runs from 440 to 110
  // and on to 99. A thump gives it weight, and noise with a falling cutoff follows it down.
  ray: (pitch: number) =>
    effect(
      1.2,
      0.75,
      [
        {
          wave: 'saw',
          pitch: [0, pitch * 4, 0.16, pitch, 0.9, pitch * 0.9],
          copies: 4,
          detune: 26,
          length: 0.75,
          envelope: [0.01, 0.2, 0.75, 0.3],
          filter: { kind: 'low', cutoff: [0, 6000, 0.9, 2200], resonance: 1.2 },
          drive: 1.8,
        },
        thump(pitch * 1.5, pitch * 0.3, 0.5, 1.1),
        air('band', [0, 2600, 0.9, 900], held(0.01, 0.3), { length: 0.7, level: 0.3 }),
      ],
      { length: 0.9, share: 0.25 },
    ),
  // Four bells climb a major chord above a saw that swells beneath them. The steps are multiples
  // of the pitch: an octave up, then its third, its fifth and the next octave. At 330 that makes
  // 660, 831.6, 990 and 1320, each 0.065 seconds after the last, so the fourth starts at 0.195.
  // Meanwhile the saw rises from 165 to 330 and its filter opens, to close again by 0.9.
  boost: (pitch: number) =>
    effect(
      0.95,
      0.7,
      [
        ...sparkle(
          [2, 2.52, 3, 4].map((step) => pitch * step),
          0.065,
          0.4,
          0,
          0.5,
        ),
        {
          wave: 'saw',
          pitch: [0, pitch * 0.5, 0.4, pitch],
          copies: 3,
          detune: 14,
          level: 0.5,
          length: 0.4,
          envelope: held(0.1, 0.35),
          filter: { kind: 'low', cutoff: [0, 400, 0.4, 2600, 0.9, 700] },
        },
      ],
      { length: 0.9, share: 0.3 },
    ),
};

/** Skill number, what it sounds like, and its pitch in Hz. */
const skillSounds: readonly [id: number, sound: keyof typeof skills, pitch: number][] = [
  [1001, 'storm', 140],
  [1003, 'ray', 110],
  [1004, 'storm', 110],
  [1007, 'ray', 147],
  [1008, 'launch', 165],
  [1010, 'ray', 131],
  [1011, 'storm', 123],
  [1012, 'boost', 330],
  [1013, 'launch', 147],
  [1015, 'boost', 349],
  [1016, 'blast', 98],
  [5001, 'launch', 131],
  [5002, 'shield', 165],
  [5004, 'storm', 117],
  [5006, 'shield', 262],
];

// --- the sounds by name ---

const screens: Record<string, Effect> = {
  sound_click: effect(0.09, 0.5, [
    { wave: 'sine', pitch: [0, 1150, 0.03, 760], envelope: struck(0.06) },
    thump(420, 180, 0.05, 0.6),
    air('band', 2600, struck(0.01), { level: 0.5 }),
  ]),
  sound_awards: once(
    effect(1.3, 0.65, [...sparkle([523, 659, 784, 1047, 1319], 0.075, 0.6), whoosh(0.6, 500, 3000, 0.25)], {
      length: 1.2,
      share: 0.3,
    }),
  ),
  sound_victory: leading(
    effect(
      3.6,
      0.85,
      [
        ...[
          [0, 0.14],
          [0.2, 0.14],
          [0.4, 0.14],
          [0.6, 0.5],
        ].flatMap(([at, length]) => [262, 392, 523].map((pitch) => brass(pitch, at, length))),
        ...[349, 440, 523, 698].map((pitch) => brass(pitch, 1.2, 0.32)),
        ...[392, 494, 587, 784].map((pitch) => brass(pitch, 1.6, 0.32)),
        ...[262, 392, 523, 659, 1047].map((pitch) => brass(pitch, 2, 0.95, 1.1)),
        ...[0, 0.2, 0.4, 0.6, 1.2, 1.6, 2].map((at) => thump(150, 62, 0.4, 1.6, at)),
        air('high', 3500, struck(1.4), { at: 2, level: 0.45 }),
        ...sparkle([1047, 1319, 1568, 2093], 0.08, 0.7, 2.1, 0.3),
      ],
      { length: 1.8, share: 0.35 },
    ),
  ),
  sound_fail: leading(
    effect(
      2.6,
      0.75,
      [
        ...[
          [392, 0],
          [349, 0.32],
          [311, 0.64],
        ].flatMap(([pitch, at]) => [brass(pitch, at, 0.24), brass(pitch / 2, at, 0.24)]),
        ...[131, 196, 262, 311].map((pitch) => brass(pitch, 1, 0.9, 0.9)),
        thump(110, 40, 1, 2, 1),
      ],
      { length: 1.8, share: 0.35 },
    ),
  ),
  sound_BoxDrawUI_open: leading(
    effect(
      1.9,
      0.8,
      [
        whoosh(0.6, 250, 2200, 0.9),
        thump(170, 45, 0.6, 1.3, 0.45),
        air('low', [0, 4500, 0.6, 300], struck(0.6), { at: 0.45, level: 0.6 }),
        ...sparkle([523, 784, 1047, 1319, 1568, 2093], 0.06, 0.8, 0.5, 0.5),
      ],
      { length: 1.5, share: 0.35 },
    ),
  ),
  sound_equip_apparel: effect(
    0.55,
    0.65,
    [
      air('band', 1900, struck(0.05)),
      { wave: 'sine', pitch: 620, envelope: struck(0.22), bend: { pitch: 1.41, depth: [0, 3, 0.2, 0.3] } },
      thump(240, 80, 0.16, 1.1),
      {
        wave: 'sine',
        pitch: 930,
        at: 0.11,
        envelope: struck(0.3),
        bend: { pitch: 1.41, depth: [0, 2.4, 0.2, 0.2] },
      },
      air('band', 2800, struck(0.04), { at: 0.11, level: 0.7 }),
    ],
    { length: 0.6, share: 0.2 },
  ),
  sound_plane_upStar: leading(
    effect(
      2,
      0.75,
      [
        {
          wave: 'saw',
          pitch: [0, 131, 0.7, 523],
          copies: 4,
          detune: 18,
          length: 0.7,
          envelope: held(0.3, 0.3),
          level: 0.6,
          filter: { kind: 'low', cutoff: [0, 300, 0.7, 3200] },
        },
        ...[523, 659, 784].map((pitch) => brass(pitch, 0.75, 0.5, 0.7)),
        thump(160, 55, 0.5, 1.3, 0.75),
        ...sparkle([1047, 1319, 1568, 2093], 0.07, 0.8, 0.78, 0.4),
      ],
      { length: 1.5, share: 0.35 },
    ),
  ),
};

/** What happens on the workbench. */
const workshop: Record<string, Effect> = {
  ef_level_up: climbing(
    effect(
      0.5,
      0.5,
      [thump(260, 90, 0.14, 0.9), air('band', 2600, struck(0.03)), ...sparkle([523, 784], 0.07, 0.3, 0.03)],
      { length: 0.6, share: 0.2 },
    ),
  ),
  ef_star_up: effect(0.9, 0.55, sparkle([784, 1047, 1319, 1568], 0.06, 0.5), { length: 0.9, share: 0.3 }),
  ef_star_fail: once(
    effect(0.6, 0.45, [
      ...[311, 262].map((pitch, i): Voice => ({
        wave: 'triangle',
        pitch: [0, pitch, 0.3, pitch * 0.94],
        at: i * 0.15,
        envelope: struck(0.32),
        filter: { kind: 'low', cutoff: 1500 },
      })),
      thump(120, 50, 0.3, 0.7, 0.15),
    ]),
  ),
  ef_fuse: effect(
    1.2,
    0.65,
    [
      whoosh(0.5, 300, 2600, 0.8),
      thump(180, 50, 0.4, 1.2, 0.3),
      ...[262, 392, 523, 659].flatMap((pitch) => bell(pitch * 2, 0.32, 0.8, 0.35)),
    ],
    { length: 1.2, share: 0.3 },
  ),
};

/** Something gathers its strength for a second. */
const charge = (from: number, to: number, growl: number, peak: number): Effect => ({
  ...effect(1.05, peak, [
    {
      wave: 'saw',
      pitch: [0, from, 1, to],
      copies: 2,
      detune: 18,
      level: [0, 0.3, 0.95, 1],
      length: 0.95,
      envelope: held(0.08, 0.08),
      filter: { kind: 'low', cutoff: [0, 600, 1, 3400], resonance: 1.3 },
    },
    {
      wave: 'sine',
      pitch: [0, from * 2, 1, to * 2],
      level: 0.6,
      length: 0.95,
      envelope: held(0.1, 0.08),
      bend: { pitch: 0.25, depth: [0, growl * 0.3, 1, growl] },
    },
  ]),
  apart: 0.9,
});

/**
 * What is heard during a fight. The explosions share one builder and differ by size, from 0.6 for
 * the first death sound to 5 for the boss, and their peaks grow along from 0.5 to 0.95, staying
 * below the 1 that the audio test allows. The first three deaths are varied, while the two largest
 * sound the same each time. Where no wrapper has the fitting pause, `apart` is written after the
 * spread of the effect, as with ef_hurt, which is kept at least 0.25 seconds from its repeat.
 */
const battle: Record<string, Effect> = {
  /** The player's plane is hit: nothing else sounds as hollow. */
  ef_hurt: {
    ...effect(0.36, 0.6, [
      {
        wave: 'square',
        pitch: [0, 620, 0.05, 400, 0.25, 260],
        envelope: struck(0.26),
        filter: { kind: 'low', cutoff: [0, 3200, 0.25, 700], resonance: 1.4 },
        drive: 1.6,
      },
      air('band', [0, 1700, 0.12, 700], struck(0.14), { level: 1.4, drive: 1.5 }),
      thump(170, 55, 0.26, 1.2),
    ]),
    apart: 0.25,
  },
  ef_charge_1: charge(196, 784, 1, 0.24),
  ef_charge_2: charge(98, 330, 4, 0.34),
  /** A push that one feels, below the sound of each skill. */
  ef_skill_cast: effect(
    0.6,
    0.75,
    [
      thump(190, 38, 0.4, 1.5),
      air('band', [0, 500, 0.12, 3600, 0.4, 900], struck(0.34), { level: 1.1 }),
      ...sparkle([587, 880, 1175], 0.045, 0.3, 0.02),
    ],
    { length: 0.8, share: 0.25 },
  ),
  ef_skill_ready: once(effect(0.4, 0.3, sparkle([880, 1319], 0.08, 0.25))),
  sound_fight_exit: effect(
    2.4,
    0.8,
    [
      whoosh(2.2, 180, 2400),
      {
        wave: 'saw',
        pitch: [0, 70, 0.9, 190, 2.2, 95],
        copies: 4,
        detune: 30,
        length: 1.6,
        envelope: [0.5, 0.5, 0.7, 0.7],
        filter: { kind: 'low', cutoff: [0, 250, 0.9, 1500, 2.2, 300] },
        drive: 1.5,
      },
      thump(120, 38, 0.8, 1, 0.5),
    ],
    { length: 1.4, share: 0.3 },
  ),
  sound_fight_caution_boss: leading(
    effect(
      3,
      0.8,
      [
        ...[0, 0.95, 1.9].flatMap((at): Voice[] => [
          {
            wave: 'saw',
            at,
            pitch: [0, 294, 0.42, 440, 0.8, 294],
            copies: 3,
            detune: 14,
            length: 0.7,
            envelope: held(0.04, 0.18),
            filter: { kind: 'low', cutoff: 1500, resonance: 1.2 },
          },
          thump(130, 42, 0.6, 1.4, at),
        ]),
      ],
      { length: 1.2, share: 0.3 },
    ),
  ),
  sound_fight_caution_missile: effect(
    0.95,
    0.6,
    [0, 0.28, 0.56].flatMap((at): Voice[] => [
      {
        wave: 'square',
        at,
        pitch: 880,
        length: 0.11,
        envelope: held(0.005, 0.05),
        filter: { kind: 'low', cutoff: 2200 },
      },
      { wave: 'sine', at: at + 0.1, pitch: 659, length: 0.08, level: 0.8, envelope: held(0.005, 0.06) },
    ]),
  ),
  sound_fight_death_1: varied(explosion(0.6, 0.5)),
  sound_fight_death_2: varied(explosion(1.3, 0.6)),
  sound_fight_death_3: varied(explosion(2.2, 0.74)),
  sound_fight_death_4: explosion(4, 0.92),
  sound_goods_1: climbing(effect(0.42, 0.31, [...bell(988, 0, 0.12, 0.7), ...bell(1319, 0.07, 0.33)])),
  sound_goods_2: effect(
    0.75,
    0.6,
    [...sparkle([392, 523, 659, 784, 1047], 0.05, 0.3), whoosh(0.4, 500, 2600, 0.3)],
    { length: 0.6, share: 0.2 },
  ),
  sound_goods_3: effect(
    0.7,
    0.6,
    [
      {
        wave: 'sine',
        pitch: [0, 330, 0.3, 660],
        length: 0.3,
        envelope: held(0.03, 0.25),
        vibrato: { speed: 14, depth: 40 },
      },
      ...sparkle([659, 880], 0.1, 0.4, 0.2),
    ],
    { length: 0.6, share: 0.2 },
  ),
  sound_rocket_exist_15: endless(
    1.1,
    0.4,
    {
      wave: 'noise',
      drive: 1.5,
      filter: { kind: 'band', cutoff: [0, 900, 0.55, 1300, 1.1, 900], resonance: 0.9 },
    },
    { wave: 'saw', pitch: 82, level: 0.5, filter: { kind: 'low', cutoff: 500 } },
  ),
  // The player's own beams burn for whole battles; those of skills and enemies don't.
  bullet_laser_exist_1: beam(147, 0.8, 0.12),
  bullet_laser_exist_2: beam(98, 0.8, 0.26),
  bullet_laser_exist_3: beam(131, 0.8, 0.2),
  bullet_laser_exist_4_1001: beam(110, 1.2, 0.3),
  ef_plane_die_boss: leading(explosion(5, 0.95)),
  ef_shield_break: effect(
    0.7,
    0.5,
    [
      air('high', 3000, struck(0.09), { level: 1.1 }),
      thump(240, 70, 0.2, 0.9),
      ...[2637, 1976, 2349, 1568, 1760, 1319].flatMap((pitch, i) => bell(pitch, 0.02 + i * 0.05, 0.22, 0.4)),
    ],
    { length: 0.8, share: 0.25 },
  ),
};

/**
 * Names a list of sounds by their place, counting up from `first`: with 'sound_boss_in_' and 201,
 * the eleven horns become sound_boss_in_201 to sound_boss_in_211. The game finds sounds by these
 * names, so a new sound belongs at the end of its list; put in the middle, it would shift the name
 * of every sound after it.
 */
const numbered = (name: string, first: number, made: readonly Effect[]): Record<string, Effect> =>
  Object.fromEntries(made.map((sound, i) => [`${name}${first + i}`, sound]));

/**
 * All sounds in one table. A name that occurs twice takes the later entry without a word, so the
 * groups must not share names. The seven guns differ in pitch and also in weight, which goes round
 * through 0.6, 0.8, 1 and 1.2 and starts over at the fifth. Skills are built from their list:
 * number 1001 becomes sound_skill_1001, a storm at 140, and each is wrapped in once, so that a
 * picture asking repeatedly doesn't restart it. A new skill needs only a new row there, with a
 * sound that skills has.
 */
export const effects: Readonly<Record<string, Effect>> = {
  ...screens,
  ...workshop,
  ...battle,
  ...numbered(
    'sound_fire_',
    1,
    [330, 392, 294, 247, 220, 440, 196].map((pitch, i) => varied(shot(pitch, 0.6 + (i % 4) * 0.2, 0.34))),
  ),
  ...numbered('sound_bullet_', 1, [varied(hit(240, 0.36)), steady(hit(300, 0.24)), varied(hit(190, 0.36))]),
  // Of the player: high and short, where the music leaves room.
  sound_fire_8: steady(
    effect(0.12, 0.2, [
      { wave: 'triangle', pitch: [0, 2300, 0.05, 900, 0.1, 500], envelope: struck(0.085) },
      air('high', 4500, struck(0.022), { level: 0.5 }),
      thump(230, 80, 0.07, 0.5),
    ]),
  ),
  sound_bullet_5: varied(hit(160, 0.24)),
  ...numbered('sound_boss_in_', 201, [55, 49, 58, 46, 52, 62, 44, 65, 41, 69, 39].map(horn)),
  ...Object.fromEntries(
    skillSounds.map(([id, sound, pitch]) => [`sound_skill_${id}`, once(skills[sound](pitch))]),
  ),
};
