import type { Effect, Line, Voice } from 'engine/sound/synth/Recipe';

const effect = (length: number, peak: number, voices: Voice[], room?: Effect['room']): Effect => ({
  kind: 'effect',
  length,
  peak,
  voices,
  room,
});

/** The same effect many times in a row, each a little different. */
const varied = (sound: Effect): Effect => ({ ...sound, turns: [1, 0.92, 1.07, 0.96, 1.13] });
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

const thump = (from: number, to: number, seconds: number, level = 1, at = 0): Voice => ({
  wave: 'sine',
  at,
  level,
  pitch: [0, from, seconds * 0.25, (from + 2 * to) / 3, seconds, to],
  envelope: struck(seconds),
  drive: 1.6,
});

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
  const length = 0.4 + size * 0.42;
  const debris = Array.from({ length: size < 1 ? 0 : Math.round(size * 3) }, (_, i) =>
    air('band', 900 + ((i * 577) % 1700), struck(0.05 + 0.03 * (i % 3)), {
      at: 0.07 + ((i * 0.618) % 1) * length * 0.55,
      level: 1 / (1 + i * 0.15),
    }),
  );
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

const hit = (pitch: number, peak: number): Effect =>
  effect(0.1, peak, [
    air('band', [0, pitch * 7, 0.06, pitch * 3], struck(0.05), { level: 2.4 }),
    thump(pitch, pitch * 0.35, 0.07, 0.6),
    { wave: 'sine', pitch: pitch * 4.1, envelope: struck(0.04), level: 0.4, bend: { pitch: 1.41, depth: 2 } },
  ]);

/** A steady beam that can be joined to itself. */
const beam = (pitch: number, length: number, peak: number): Effect =>
  effect(length, peak, [
    {
      wave: 'saw',
      pitch,
      copies: 3,
      detune: 22,
      envelope: held(0.1, 0.1),
      length: length - 0.1,
      filter: { kind: 'low', cutoff: 1300, resonance: 1.6 },
      drive: 1.5,
    },
    {
      wave: 'sine',
      pitch: pitch * 3,
      level: 0.4,
      envelope: held(0.03, 0.1),
      length: length - 0.12,
      bend: { pitch: 0.5, depth: 2.5 },
    },
    air('band', 2400, held(0.05, 0.1), { length: length - 0.12, level: 0.18 }),
  ]);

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
        level: 0.9,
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
  storm: (pitch: number) =>
    effect(
      1.4,
      0.8,
      [
        ...[0, 0.09, 0.18, 0.29, 0.42].flatMap((at, i) => [
          thump(pitch * (1 + i * 0.12), pitch * 0.3, 0.3, 0.8, at),
          air('low', [0, 4200, 0.3, 300], struck(0.32), { at, level: 0.7, drive: 1.6 }),
        ]),
        whoosh(1, 250, 1400, 0.6),
      ],
      { length: 1.1, share: 0.3 },
    ),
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
          filter: { kind: 'low', cutoff: [0, 4200, 0.9, 900], resonance: 1.4 },
          drive: 1.8,
        },
        thump(pitch * 1.5, pitch * 0.3, 0.5, 1.1),
        air('band', [0, 2600, 0.9, 900], held(0.01, 0.3), { length: 0.7, level: 0.3 }),
      ],
      { length: 0.9, share: 0.25 },
    ),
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

type SkillSound = keyof typeof skills;

/** Skill number, what it sounds like, and its pitch in Hz. */
const skillSounds: readonly [id: number, sound: SkillSound, pitch: number][] = [
  [1001, 'storm', 140],
  [1002, 'boost', 262],
  [1003, 'ray', 110],
  [1004, 'storm', 110],
  [1005, 'boost', 294],
  [1006, 'shield', 196],
  [1007, 'ray', 147],
  [1008, 'storm', 165],
  [1009, 'shield', 220],
  [1010, 'ray', 131],
  [1011, 'storm', 123],
  [1012, 'boost', 330],
  [1013, 'shield', 247],
  [1014, 'ray', 98],
  [1015, 'boost', 349],
  [1016, 'storm', 98],
  [5001, 'boost', 262],
  [5002, 'shield', 165],
  [5003, 'ray', 123],
  [5004, 'storm', 131],
  [5005, 'boost', 392],
  [5006, 'shield', 262],
  [5007, 'ray', 165],
  [5008, 'storm', 150],
];

// --- the sounds by name ---

const screens: Record<string, Effect> = {
  sound_click: effect(0.09, 0.5, [
    { wave: 'sine', pitch: [0, 1150, 0.03, 760], envelope: struck(0.06) },
    thump(420, 180, 0.05, 0.6),
    air('band', 2600, struck(0.01), { level: 0.5 }),
  ]),
  sound_awards: effect(
    1.3,
    0.65,
    [...sparkle([523, 659, 784, 1047, 1319], 0.075, 0.6), whoosh(0.6, 500, 3000, 0.25)],
    { length: 1.2, share: 0.3 },
  ),
  sound_victory: effect(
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
  sound_fail: effect(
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
  sound_BoxDrawUI_open: effect(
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
  sound_plane_upStar: effect(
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
};

const battle: Record<string, Effect> = {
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
  sound_fight_caution_boss: effect(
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
  sound_fight_death_1: varied(explosion(0.6, 0.6)),
  sound_fight_death_2: varied(explosion(1.3, 0.72)),
  sound_fight_death_3: varied(explosion(2.2, 0.82)),
  sound_fight_death_4: explosion(4, 0.92),
  /** Coins in a row climb a scale. */
  sound_goods_1: {
    ...effect(0.42, 0.36, [...bell(988, 0, 0.12, 0.7), ...bell(1319, 0.07, 0.33)]),
    turns: [1, 1.122, 1.26, 1.498, 1.682, 2],
  },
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
  sound_rocket_exist_15: effect(1.1, 0.55, [
    air('band', [0, 500, 0.25, 1500, 1, 700], held(0.04, 0.4), { length: 0.65, drive: 1.5 }),
    thump(150, 60, 0.3, 0.9),
  ]),
  bullet_laser_exist_4_1001: beam(110, 1.2, 0.5),
  bullet_laser_exist_1: beam(147, 1, 0.1),
  bullet_laser_exist_2: beam(98, 1.4, 0.5),
  bullet_laser_exist_3: beam(131, 1.2, 0.45),
  ef_plane_die_boss: explosion(5, 0.95),
  ef_skill_Invincible: skills.shield(175),
};

const numbered = (name: string, first: number, made: readonly Effect[]): Record<string, Effect> =>
  Object.fromEntries(made.map((sound, i) => [`${name}${first + i}`, sound]));

const leaders = ['sound_victory', 'sound_fail', 'sound_plane_upStar', 'sound_BoxDrawUI_open'];
const inBattle = ['sound_fight_caution_boss', 'ef_plane_die_boss'];

export const effects: Readonly<Record<string, Effect>> = {
  ...screens,
  ...battle,
  ...Object.fromEntries(
    [...leaders, ...inBattle].map((name) => [name, leading((screens[name] ?? battle[name])!)]),
  ),
  ...numbered(
    'sound_fire_',
    1,
    [330, 392, 294, 247, 220, 440, 196, 262].map((pitch, i) =>
      varied(shot(pitch, 0.6 + (i % 4) * 0.2, i === 7 ? 0.2 : 0.34)),
    ),
  ),
  ...numbered(
    'sound_bullet_',
    1,
    [240, 300, 190, 360, 160, 270].map((pitch, i) => varied(hit(pitch, [1, 4].includes(i) ? 0.24 : 0.36))),
  ),
  ...numbered('sound_boss_in_', 201, [55, 49, 58, 46, 52, 62, 44, 65].map(horn)),
  ...Object.fromEntries(skillSounds.map(([id, sound, pitch]) => [`sound_skill_${id}`, skills[sound](pitch)])),
};
