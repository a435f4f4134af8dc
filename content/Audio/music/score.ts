import type { Note, Song } from 'engine/sound/synth/Recipe';
import { instruments, type InstrumentName } from './instruments';

/** Eight bars: a chord each, and a tune written as "a4/1.5 c5/.5 -/2": note or rest, and beats. */
export interface Strain {
  chords: string;
  tune: string;
  /** Semitones above what is written. */
  shift?: number;
}

/** A strain in another key. */
export const moved = (strain: Strain, shift: number): Strain => ({ ...strain, shift });

/** How a strain is played. */
export interface Passage {
  strain: Strain;
  drums: DrumStyle | null;
  bass: BassStyle | null;
  /** Who plays the tune. */
  tune?: InstrumentName[];
  /** A second voice below the tune, in notes of the chord. */
  second?: InstrumentName;
  /** Who holds the chords. */
  chords?: InstrumentName[];
  /** Who breaks the chords into running notes, and in which order. */
  runs?: [player: InstrumentName, steps: RunStyle];
}

const beatsInBar = 4;
const barsInStrain = 8;
const steps = { c: 0, d: 2, e: 4, f: 5, g: 7, a: 9, b: 11 } as Record<string, number>;

/** Sixteenths of a bar: X loud, x soft, . rest. */
const drumStyles = {
  drive: { kick: 'X...X...X...X...', snare: '....X.......X...', hat: 'x.Xxx.Xxx.Xxx.Xx' },
  rush: { kick: 'X.....X.X..X....', snare: '....X..x.x..X..x', hat: 'X.x.X.x.X.x.X.x.' },
  march: { kick: 'X.......X.x.....', snare: '....X.xx....X.xx', hat: 'x...x...x...x...' },
  half: { kick: 'X.....x.........', snare: '........X.......', hat: 'x...x...x...x.x.' },
} satisfies Record<string, Partial<Record<InstrumentName, string>>>;
type DrumStyle = keyof typeof drumStyles;

/** Sixteenths: 1 the chord's root, 8 its octave, 5 its fifth. */
const bassStyles = {
  gallop: '1.111.111.111.81',
  pulse: '1.1.1.1.1.1.1.8.',
  offbeat: '1...8.1...1.8.5.',
  long: '1...............',
};
type BassStyle = keyof typeof bassStyles;

/** Notes of the chord by number, a sixteenth or eighth each. */
const runStyles = {
  climb: [0, 1, 2, 3, 4, 3, 2, 1],
  wave: [0, 2, 1, 3, 2, 4, 3, 2],
  fanfare: [0, 2, 3, 2],
};
type RunStyle = keyof typeof runStyles;

function pitchOf(name: string): number {
  const sharp = name.includes('#') ? 1 : name.slice(1).includes('b') ? -1 : 0;
  return steps[name[0]] + sharp + 12 * (Number(name.at(-1)) + 1);
}

/** "F#m" as steps above C: root, third, fifth. */
function chordOf(name: string): [number, number, number] {
  const root = steps[name[0].toLowerCase()] + (name[1] === '#' ? 1 : name[1] === 'b' ? -1 : 0);
  return [root, root + (name.endsWith('m') ? 3 : 4), root + 7];
}

/** The same note in the octave that begins at `low`. */
const within = (pitch: number, low: number) => low + ((((pitch - low) % 12) + 12) % 12);

function readTune(tune: string): Note[] {
  let beat = 0;
  const notes = tune
    .split(/[\s|]+/)
    .filter(Boolean)
    .flatMap((word) => {
      const [name, length] = word.split('/');
      const at = beat;
      beat += Number(length);
      return name === '-' ? [] : [[at, pitchOf(name), Number(length) * 0.94] as Note];
    });
  if (beat !== barsInStrain * beatsInBar) throw new Error(`A tune has ${beat} beats: ${tune}`);
  return notes;
}

/** Writes out a piece, passage after passage, `shift` semitones above its strains. */
export function compose(tempo: number, passages: readonly Passage[], key = 0): Song {
  const written = new Map<InstrumentName, Note[]>();
  const write = (player: InstrumentName, ...notes: Note[]) => {
    if (!written.has(player)) written.set(player, []);
    written.get(player)!.push(...notes);
  };

  passages.forEach((passage, number) => {
    const start = number * barsInStrain * beatsInBar;
    const shift = key + (passage.strain.shift ?? 0);
    const chords = passage.strain.chords.split(/\s+/).map(chordOf);
    if (passage.drums) write('crash', [start, 60, 2]);
    chords.forEach((chord, bar) => {
      const at = start + bar * beatsInBar;
      const last = bar === barsInStrain - 1;
      if (passage.drums) writeDrums(write, passage.drums, at, last);
      if (passage.bass) writeBass(write, passage.bass, at, chord[0] + shift);
      for (const player of passage.chords ?? []) {
        write(player, ...chord.map((pitch): Note => [at, within(pitch + shift, 55), beatsInBar]));
      }
      if (passage.runs) writeRun(write, passage.runs, at, chord, shift);
    });
    const tune = readTune(passage.strain.tune);
    for (const [beat, pitch, length] of tune) {
      for (const player of passage.tune ?? []) write(player, [start + beat, pitch + shift, length]);
      if (!passage.second) continue;
      // A note that comes early belongs to the chord that it waits for.
      const chord = chords[Math.floor((beat + length / 2) / beatsInBar)];
      const below = Math.max(
        ...chord.map((tone) => within(tone, pitch - 14)).filter((tone) => tone <= pitch - 3),
      );
      write(passage.second, [start + beat, below + shift, length]);
    }
  });

  return {
    kind: 'song',
    tempo,
    beats: passages.length * barsInStrain * beatsInBar,
    room: 1.8,
    peak: 0.8,
    parts: [...written].map(([name, notes]) => ({ name, notes, ...instruments[name] })),
  };
}

type Write = (player: InstrumentName, ...notes: Note[]) => void;

function writeDrums(write: Write, style: DrumStyle, at: number, last: boolean): void {
  for (const [player, pattern] of Object.entries(drumStyles[style]) as [InstrumentName, string][]) {
    [...pattern].forEach((mark, i) => {
      if (mark === '.' || (last && i >= 12 && player === 'snare')) return;
      write(player, [at + i / 4, player === 'kick' ? 31 : 55, 0.25, mark === 'X' ? 1 : 0.45]);
    });
  }
  // Each strain ends with a roll that leads into the next one.
  if (last)
    [52, 52, 48, 45, 41, 38].forEach((pitch, i) =>
      write('tom', [at + 2.5 + i / 4, pitch, 0.25, 0.7 + i * 0.06]),
    );
}

function writeBass(write: Write, style: BassStyle, at: number, root: number): void {
  const low = within(root, 33);
  [...bassStyles[style]].forEach((mark, i) => {
    if (mark === '.') return;
    const pitch = low + (mark === '8' ? 12 : mark === '5' ? 7 : 0);
    write('bass', [at + i / 4, pitch, style === 'long' ? 3.8 : 0.22, i % 4 === 0 ? 1 : 0.8]);
  });
}

function writeRun(
  write: Write,
  runs: [InstrumentName, RunStyle],
  at: number,
  chord: number[],
  shift: number,
): void {
  const [player, style] = runs;
  const order = runStyles[style];
  const tones = chord.map((tone) => within(tone + shift, 60)).sort((a, b) => a - b);
  const count = style === 'fanfare' ? 8 : 16;
  for (let i = 0; i < count; i++) {
    const tone = order[i % order.length];
    const pitch = tones[tone % 3] + 12 * Math.floor(tone / 3);
    write(player, [at + (i * beatsInBar) / count, pitch, 0.25, i % 4 === 0 ? 1 : 0.75]);
  }
}
