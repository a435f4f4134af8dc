import widths from './glyphWidths.json';

/** 'title': Exo 2, 800, slanted where the script allows it. 'body': Roboto Condensed, 600. */
export type FontName = 'title' | 'body';

export interface Face {
  font: FontName;
  /** Of the body font: 800. */
  bold: boolean;
}

interface GlyphTable {
  /** Height of capitals, in thousandths of the size. */
  capHeight: number;
  /** By the first code point of a run: the widths from there on, in thousandths of the size; -1 is a gap. */
  runs: Record<string, string>;
}

const glyphs: Record<string, GlyphTable> = widths;

const families = { title: 'Exo 2', body: 'Roboto Condensed' };
const latinOnly = /^[\0-\u024f\u1e00-\u20cf\u2100-\u27bf]*$/;

/** Looks for the letters that the two families lack. Languages bring their own and are named first. */
export const otherFamilies: string[] = ['system-ui', 'sans-serif'];

/** What texts need to know of the screen, where there is one. */
export const textScreen = {
  /** Measures letters that the index lacks. */
  measure: null as ((text: string, css: string) => number) | null,
  /** Grows when all texts must be laid out and drawn again: a font has come, or the density has changed. */
  version: 0,
};

const keyOf = (face: Face, text: string) =>
  face.font === 'body' ? (face.bold ? 'bodyBold' : 'body') : latinOnly.test(text) ? 'title' : 'titleUpright';

/** The face as CSS, in pixels. Only Latin letters slant. */
export function cssFont(face: Face, size: number, text: string): string {
  const slant = face.font === 'title' && latinOnly.test(text) ? 'italic ' : '';
  const weight = face.font === 'title' || face.bold ? 800 : 600;
  const list = [`"${families[face.font]}"`, ...otherFamilies.map((f) => (f.includes('-') ? f : `"${f}"`))];
  return `${slant}${weight} ${size}px ${list.join(', ')}`;
}

const tables = new Map<string, Map<number, number>>();

function tableOf(key: string): Map<number, number> {
  let table = tables.get(key);
  if (!table) {
    tables.set(key, (table = new Map()));
    for (const [first, run] of Object.entries(glyphs[key].runs)) {
      for (const [i, width] of run.split(' ').entries())
        if (+width >= 0) table.set(+first + i, +width / 1000);
    }
  }
  return table;
}

const combining = /\p{M}/u;
const wide = /[\u1100-\u115f\u2e80-\ua4cf\uac00-\ud7a3\uf900-\ufaff\ufe30-\ufe4f\uff00-\uff60\uffe0-\uffe6]/;
const emoji = /\p{Extended_Pictographic}/u;

/** Near enough to lay out a screen that nobody sees. */
function guess(letter: string): number {
  if (combining.test(letter)) return 0;
  if (wide.test(letter)) return 1;
  return emoji.test(letter) ? 1.25 : 0.58;
}

/** Width of a text in one line, in units. */
export function textWidth(text: string, face: Face, size: number): number {
  const table = tableOf(keyOf(face, text));
  let width = 0;
  for (const letter of text) {
    const known = table.get(letter.codePointAt(0)!);
    if (known === undefined && textScreen.measure)
      return textScreen.measure(text, cssFont(face, 100, text)) * (size / 100);
    width += known ?? guess(letter);
  }
  return width * size;
}

/** Height of capitals for a size of 1: what centres a line to the eye. */
export const capHeight = (face: Face): number => glyphs[face.font].capHeight / 1000;
