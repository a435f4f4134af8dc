import type { Song } from 'engine/sound/synth/Recipe';
import { compose, type Passage, type Strain } from './score';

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

const hall = () =>
  compose(108, [
    { strain: homeVerse, drums: null, bass: 'long', chords: ['strings'], runs: ['bells', 'fanfare'] },
    {
      strain: homeVerse,
      drums: 'half',
      bass: 'offbeat',
      chords: ['strings'],
      runs: ['arp', 'wave'],
      tune: ['horns'],
    },
    {
      strain: homeChorus,
      drums: 'march',
      bass: 'pulse',
      chords: ['strings', 'pad'],
      runs: ['bells', 'fanfare'],
      tune: ['horns', 'lead'],
      second: 'horns',
    },
    {
      strain: homeVerse,
      drums: 'half',
      bass: 'offbeat',
      chords: ['pad'],
      runs: ['arp', 'climb'],
      tune: ['bells'],
    },
  ]);

// --- battles: a strain to fly in, one to win with ---

/** The order in which every battle tune grows. */
const battle = (
  verse: Strain,
  chorus: Strain,
  drums: 'drive' | 'rush',
  bass: 'gallop' | 'pulse',
): Passage[] => [
  { strain: verse, drums, bass, chords: ['pad'], runs: ['arp', 'climb'] },
  { strain: verse, drums, bass, chords: ['pad'], runs: ['arp', 'wave'], tune: ['lead'] },
  {
    strain: chorus,
    drums,
    bass,
    chords: ['pad', 'strings'],
    tune: ['lead'],
    second: 'horns',
    runs: ['arp', 'climb'],
  },
  {
    strain: verse,
    drums: 'half',
    bass: 'offbeat',
    chords: ['strings'],
    runs: ['bells', 'fanfare'],
    tune: ['horns'],
  },
  { strain: chorus, drums, bass, chords: ['pad', 'strings'], tune: ['lead', 'horns'], second: 'horns' },
];

const dawnVerse: Strain = {
  chords: 'Am F C G Am F G E',
  tune: `a4/1.5 c5/.5 e5/2 | f5/1 e5/.5 d5/.5 c5/2 | g4/1.5 c5/.5 e5/1.5 d5/.5 | d5/1 b4/1 g4/2
         a4/1.5 c5/.5 e5/1 a5/1 | a5/1 g5/.5 f5/.5 e5/1 c5/1 | d5/1.5 e5/.5 f5/1 d5/1 | e5/3 g#4/1`,
};
const dawnChorus: Strain = {
  chords: 'F G Am C F G Am E',
  tune: `c5/1 f5/1 a5/2 | g5/1.5 f5/.5 d5/2 | e5/1 a5/1 c6/1.5 b5/.5 | g5/3 e5/1
         a5/1.5 g5/.5 f5/1 c5/1 | b4/1 d5/1 g5/1 f5/1 | e5/1.5 d5/.5 c5/1 a4/1 | b4/2 e5/1 g#5/1`,
};

const stormVerse: Strain = {
  chords: 'Em C D Bm Em C Am B',
  tune: `e5/.5 e5/.5 b4/1 g4/1 b4/1 | c5/1.5 e5/.5 g5/2 | f#5/1 e5/1 d5/1 a4/1 | b4/3 -/1
         e5/.5 e5/.5 b4/1 e5/1 g5/1 | g5/1.5 f#5/.5 e5/1 c5/1 | a4/1 c5/1 e5/1 a5/1 | f#5/2 d#5/2`,
};
const stormChorus: Strain = {
  chords: 'C D Em G C D Em B',
  tune: `g5/1.5 e5/.5 c5/2 | a5/1.5 f#5/.5 d5/2 | b5/1.5 g5/.5 e5/1 g5/1 | d5/3 b4/1
         e5/1 g5/1 c6/1 b5/1 | a5/1.5 g5/.5 f#5/2 | g5/1 f#5/.5 g5/.5 e5/2 | d#5/1 f#5/1 b5/2`,
};

const skyVerse: Strain = {
  chords: 'Dm Bb F C Dm Bb Gm A',
  tune: `d5/1 a4/.5 d5/.5 f5/2 | f5/.5 e5/.5 d5/1 bb4/2 | c5/1 f5/1 a5/1.5 g5/.5 | e5/3 c5/1
         d5/1 a4/.5 d5/.5 f5/1 a5/1 | bb5/1.5 a5/.5 f5/2 | g5/1 f5/1 d5/1 bb4/1 | c#5/1.5 e5/.5 a5/2`,
};
const skyChorus: Strain = {
  chords: 'Bb C Dm F Bb C Dm A',
  tune: `d5/1 f5/1 bb5/2 | g5/1.5 e5/.5 c5/2 | a5/2 f5/1 d5/1 | c5/1 f5/1 a5/2
         bb5/1 a5/.5 g5/.5 f5/2 | e5/1 g5/1 c6/2 | a5/1.5 g5/.5 f5/1 e5/1 | e5/2 c#5/2`,
};

// --- giants: low, close steps, no rest ---

const ironVerse: Strain = {
  chords: 'Cm Cm Ab G Cm Cm Fm G',
  tune: `c5/.5 c5/.5 eb5/1 d5/1 c5/1 | g4/2 ab4/1 g4/1 | c5/1 eb5/1 ab5/1.5 g5/.5 | g5/2 f5/1 d5/1
         c5/.5 c5/.5 eb5/1 g5/1 eb5/1 | c6/2 bb5/1 g5/1 | ab5/1.5 g5/.5 f5/1 c5/1 | d5/2 b4/2`,
};
const ironChorus: Strain = {
  chords: 'Ab Bb Cm Cm Ab Bb G G',
  tune: `eb5/1.5 c5/.5 ab4/2 | f5/1.5 d5/.5 bb4/2 | g5/1 eb5/1 c5/1 eb5/1 | g5/3 -/1
         ab5/1 g5/1 eb5/1 c5/1 | bb5/1 ab5/1 f5/1 d5/1 | b4/1 d5/1 g5/2 | f5/1 d5/1 b4/2`,
};

const titanVerse: Strain = {
  chords: 'Fm Db Eb Fm Fm Db Bbm C',
  tune: `f4/1 ab4/1 c5/2 | db5/1.5 c5/.5 ab4/2 | bb4/1 g4/1 eb5/1 db5/1 | c5/3 -/1
         f5/1 c5/1 ab4/1 c5/1 | f5/1.5 eb5/.5 db5/2 | db5/1 f5/1 bb5/1 ab5/1 | g5/2 e5/2`,
};
const titanChorus: Strain = {
  chords: 'Db Eb Fm Ab Db Eb C C',
  tune: `f5/1 ab5/1 db5/2 | g5/1 bb5/1 eb5/2 | ab5/1.5 g5/.5 f5/1 c5/1 | eb5/3 c5/1
         f5/1.5 eb5/.5 db5/1 f5/1 | g5/1.5 f5/.5 eb5/1 g5/1 | e5/1 g5/1 c6/2 | bb5/1 g5/1 e5/2`,
};

export const songs: Readonly<Record<string, () => Song>> = {
  bgm_ui: hall,
  bgm_fight_level_1: () => compose(140, battle(dawnVerse, dawnChorus, 'drive', 'gallop')),
  bgm_fight_level_2: () => compose(148, battle(stormVerse, stormChorus, 'rush', 'gallop')),
  bgm_fight_level_3: () => compose(136, battle(skyVerse, skyChorus, 'drive', 'pulse')),
  bgm_fight_boss_401: () => compose(150, battle(ironVerse, ironChorus, 'rush', 'gallop')),
  bgm_fight_boss_402: () => compose(144, battle(titanVerse, titanChorus, 'drive', 'gallop')),
  bgm_fight_boss_901: () => compose(160, battle(titanVerse, ironChorus, 'rush', 'pulse'), -1),
  bgm_fight_boss_902: () => compose(156, battle(ironVerse, titanChorus, 'drive', 'gallop'), 2),
};
