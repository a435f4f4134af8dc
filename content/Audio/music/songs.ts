import type { Song } from 'engine/sound/synth/Recipe';
import { compose, moved, type Passage, type Strain } from './score';

// --- the hall: wide, bright and unhurried ---

const homeVerse: Strain = {
  chords: 'D A Bm G D A G A',
  tune: `f#4/1.5 a4/.5 d5/2 | c#5/1 b4/.5 a4/.5 e4/2 | f#4/1 b4/1 d5/1.5 c#5/.5 | b4/3 -/1
         f#4/1.5 a4/.5 d5/1 f#5/1 | e5/1.5 d5/.5 c#5/2 | d5/1 b4/1 g4/1 b4/1 | a4/3 -/1`,
};
const homeChorus: Strain = {
  chords: 'G A Bm D G A D D',
  tune: `b4/1 d5/1 g5/2 | f#5/1.5 e5/.5 c#5/2 | d5/1 f#5/1 b5/1.5 a5/.5 | f#5/3 -/1
         g5/1.5 f#5/.5 d5/1 b4/1 | c#5/1 e5/1 a5/1 g5/1 | f#5/1.5 e5/.5 d5/2 | d5/2 -/2`,
};

/** A stroll through the hangar: always a little ahead of the beat. */
const homeStroll: Strain = {
  chords: 'D F#m G A D F#m G A',
  tune: `a4/.5 d5/1 e5/.5 f#5/2 | e5/.5 f#5/1 e5/.5 c#5/2 | b4/.5 d5/1 e5/.5 d5/1 b4/1 | c#5/1.5 b4/.5 a4/1 -/1
         a4/.5 d5/1 e5/.5 f#5/1.5 g5/.5 | a5/1.5 f#5/.5 e5/.5 c#5/1.5 | b4/.5 d5/1 e5/.5 g5/1 f#5/1 | e5/3 -/1`,
};

/** A look out of the window: the same hall in the minor. */
const homeBridge: Strain = {
  chords: 'Bm F#m G D Em Bm G A',
  tune: `f#5/2 d5/1 e5/1 | c#5/3 a4/1 | b4/1.5 c#5/.5 d5/1 g5/1 | f#5/3 -/1
         g5/2 e5/1 f#5/1 | d5/3 b4/1 | b4/1.5 c#5/.5 d5/1 e5/1 | c#5/2 e5/1 a4/1`,
};

/** Two steps down: in C, as the fanfares and rewards that sound above it. */
const hall = () =>
  compose(
    108,
    [
      {
        ...{ strain: homeVerse, drums: null, bass: 'long', chords: ['strings'] },
        ...{ runs: ['bells', 'fanfare'], tune: ['horns'] },
      },
      {
        ...{ strain: homeStroll, drums: 'half', bass: 'offbeat', chords: ['strings'] },
        ...{ runs: ['arp', 'wave'], tune: ['lead'] },
      },
      {
        ...{ strain: homeChorus, drums: 'march', bass: 'pulse', chords: ['strings', 'pad'] },
        ...{ runs: ['bells', 'fanfare'], tune: ['horns', 'lead'], second: 'horns' },
      },
      {
        ...{ strain: homeBridge, drums: 'half', bass: 'offbeat', chords: ['pad'] },
        ...{ runs: ['arp', 'climb'], tune: ['vibes'] },
      },
      {
        ...{ strain: homeChorus, drums: 'march', bass: 'pulse', chords: ['strings', 'pad'] },
        ...{ runs: ['arp', 'climb'], tune: ['lead'], second: 'horns' },
      },
    ],
    -2,
  );

// --- battles: a strain to fly in, one to win with ---

/** The order in which every battle tune grows: most battles hear its first half only. */
const battle = (
  verse: Strain,
  chorus: Strain,
  drums: 'drive' | 'rush',
  bass: 'gallop' | 'pulse',
): Passage[] => [
  { strain: verse, drums, bass, chords: ['pad'], runs: ['arp', 'wave'], tune: ['lead'] },
  { strain: chorus, drums, bass, chords: ['pad', 'strings'], tune: ['lead'], second: 'horns' },
  {
    strain: verse,
    drums: 'half',
    bass: 'offbeat',
    chords: ['strings'],
    runs: ['bells', 'fanfare'],
    tune: ['horns'],
  },
  { strain: verse, drums, bass, chords: ['pad'], runs: ['arp', 'climb'], tune: ['vibes'] },
  {
    strain: chorus,
    drums,
    bass,
    chords: ['pad', 'strings'],
    runs: ['arp', 'climb'],
    tune: ['lead', 'horns'],
    second: 'horns',
  },
];

/** Heroic: a long note, then a run up to it. */
const dawnVerse: Strain = {
  chords: 'Am F C G Am F G E',
  tune: `e5/1.5 a4/.5 c5/.5 d5/.5 e5/1 | f5/1.5 e5/1.5 c5/1 | e5/1.5 g4/.5 c5/.5 d5/.5 e5/1 | d5/1.5 b4/1.5 -/1
         e5/1.5 a4/.5 c5/.5 d5/.5 e5/1 | a5/1.5 g5/1.5 f5/1 | g5/.5 f5/.5 d5/1 b4/.5 d5/.5 f5/.5 e5/1.5 d5/.5 b4/.5 g#4/1 -/1`,
};
const dawnChorus: Strain = {
  chords: 'F G Am C F G Am E',
  tune: `a5/1.5 f5/.5 g5/.5 a5/1 b5/2 a5/.5 g5/1 b5/1 | c6/1.5 b5/.5 a5/.5 b5/1 g5/2 f5/.5 e5/1 -/1
         a5/1.5 f5/.5 g5/.5 a5/1 b5/2 a5/.5 g5/1 b5/1 | c6/1.5 b5/.5 a5/.5 c6/1 b5/2.5 g#5/1 e5/1`,
};

/** A riff that hammers on one note, and a wide chorus in the major. */
const stormVerse: Strain = {
  chords: 'Em Em C D Em Em C B',
  tune: `e5/.5 e5/1 e5/.5 d5/.5 e5/.5 g5/1 | f#5/.5 e5/1 d5/.5 b4/1 -/1
         c5/.5 c5/1 c5/.5 b4/.5 c5/.5 e5/1 | f#5/.5 e5/1 d5/.5 a4/1 -/1
         e5/.5 e5/1 e5/.5 d5/.5 e5/.5 g5/1 | b5/.5 a5/1 g5/.5 e5/1 -/1
         g5/.5 g5/1 g5/.5 f#5/.5 e5/.5 c5/1 | d#5/1.5 f#5/1.5 b5/1`,
};
const stormChorus: Strain = {
  chords: 'G D Em C G D C B',
  tune: `d5/.5 g5/.5 b5/1.5 a5/.5 g5/.5 a5/2 g5/.5 f#5/1 d5/1 | g5/1.5 f#5/.5 e5/.5 f#5/1 g5/2 e5/.5 c5/1 -/1
         d5/.5 g5/.5 b5/1.5 a5/.5 g5/.5 a5/2 g5/.5 f#5/1 a5/1 | g5/1.5 f#5/.5 g5/.5 a5/1 b5/2.5 f#5/1 d#5/1`,
};

/** The bright one: F major, skipping upwards. */
const skyVerse: Strain = {
  chords: 'F C Dm Bb F C Gm C',
  tune: `c5/.5 f5/.5 a5/1.5 g5/.5 f5/1 | g5/1.5 e5/1.5 c5/1 | d5/.5 f5/.5 a5/1.5 g5/.5 f5/1 | f5/1.5 d5/1.5 -/1
         c5/.5 f5/.5 a5/1.5 g5/.5 f5/1 | c6/1.5 g5/1.5 e5/1 | bb5/.5 a5/.5 g5/1 f5/.5 d5/1 e5/1.5 g5/1 c5/1 -/1`,
};
const skyChorus: Strain = {
  chords: 'Bb C Am Dm Bb C F F',
  tune: `d5/1 f5/.5 bb5/1 a5/.5 bb5/.5 c6/2 bb5/.5 g5/1 e5/1 | a5/1 g5/.5 a5/1 g5/.5 e5/.5 f5/2 e5/.5 d5/1 -/1
         d5/1 f5/.5 bb5/1 a5/.5 bb5/.5 c6/2 bb5/.5 g5/1 bb5/1 | a5/1.5 g5/.5 f5/1 g5/.5 f5/2.5 -/1 c5/1`,
};

// --- giants: low, close steps, no rest ---

/** Two blows, a breath, a crooked answer: the fourth is raised, the second lowered. */
const ironVerse: Strain = {
  chords: 'Cm Cm Db Cm Cm Cm Ab G',
  tune: `c5/.5 c5/.5 -/.5 eb5/.5 d5/.5 c5/.5 g4/1 | c5/.5 c5/.5 -/.5 f#5/.5 f5/.5 eb5/.5 c5/1
         db5/.5 db5/.5 -/.5 f5/.5 eb5/.5 db5/.5 ab4/1 | c5/1.5 g4/1.5 -/1
         c5/.5 c5/.5 -/.5 eb5/.5 d5/.5 c5/.5 g4/1 | c5/.5 c5/.5 -/.5 f#5/.5 f5/.5 eb5/.5 c5/1
         eb5/.5 eb5/.5 -/.5 ab5/.5 g5/.5 eb5/.5 c5/1 | b4/1 d5/1 f5/1 g5/1`,
};
const ironChorus: Strain = {
  chords: 'Fm Cm Ab Eb Fm Cm Db G',
  tune: `ab5/1.5 bb5/.5 c6/1 bb5/.5 g5/2 f5/.5 eb5/1 g5/1 | c6/1.5 bb5/.5 ab5/1 c6/.5 bb5/2 ab5/.5 g5/1 -/1
         ab5/1.5 bb5/.5 c6/1 bb5/.5 g5/2 f5/.5 eb5/1 g5/1 | ab5/1.5 g5/.5 f5/1 ab5/.5 g5/2.5 f5/1 d5/1`,
};

/** A slow climb over a falling bass; the second time an octave higher. */
const titanVerse: Strain = {
  chords: 'Fm Eb Db C Fm Eb Db C',
  tune: `f4/1.5 g4/.5 ab4/.5 c5/1.5 | bb4/1.5 g4/1.5 -/1 | f4/1.5 g4/.5 ab4/.5 db5/1.5 | c5/1.5 bb4/.5 g4/1 e4/1
         f5/1.5 g5/.5 ab5/.5 c6/1.5 | bb5/1.5 g5/1.5 -/1 | ab5/1.5 g5/.5 f5/.5 db5/1.5 | e5/1.5 g5/1.5 c5/1`,
};
const titanChorus: Strain = {
  chords: 'Db Ab Eb Fm Db Ab C C',
  tune: `f5/1 eb5/.5 f5/1 g5/.5 f5/.5 ab5/2 g5/.5 f5/1 eb5/1 | g5/1 f5/.5 g5/1 ab5/.5 bb5/.5 c6/2 bb5/.5 ab5/1 -/1
         f5/1 eb5/.5 f5/1 g5/.5 f5/.5 ab5/2 g5/.5 f5/1 eb5/1 | g5/1 ab5/.5 g5/1 f5/.5 e5/.5 g5/2.5 e5/1 c5/1`,
};

export const songs: Readonly<Record<string, () => Song>> = {
  bgm_ui: hall,
  bgm_fight_level_1: () => compose(140, battle(dawnVerse, dawnChorus, 'drive', 'gallop')),
  bgm_fight_level_2: () => compose(148, battle(stormVerse, stormChorus, 'rush', 'gallop')),
  bgm_fight_level_3: () => compose(136, battle(skyVerse, skyChorus, 'drive', 'pulse')),
  bgm_fight_boss_401: () => compose(150, battle(ironVerse, ironChorus, 'rush', 'gallop')),
  bgm_fight_boss_402: () => compose(144, battle(titanVerse, titanChorus, 'drive', 'gallop')),
  bgm_fight_boss_901: () => compose(160, battle(moved(titanVerse, -5), ironChorus, 'rush', 'pulse'), -1),
  bgm_fight_boss_902: () => compose(156, battle(moved(ironVerse, -7), titanChorus, 'drive', 'gallop'), 2),
};
