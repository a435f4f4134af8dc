import { textWidth, type Face } from './fonts';

/** A stretch of text in one look. Without a colour it takes the node's. */
export interface Run {
  text: string;
  face: Face;
  color?: number;
}

export interface Line {
  runs: Run[];
  width: number;
}

/** Lines of text, ready to be drawn. */
export interface TextBlock {
  lines: Line[];
  size: number;
  /** Distance of the lines, in units. */
  leading: number;
  /** Of the longest line. */
  width: number;
  height: number;
}

/** Written without spaces, letter by letter. Korean has spaces. */
const wide = '\u2e80-\u9fff\uf900-\ufaff\uff00-\uffef';
const cjk = new RegExp(`[${wide}]`);
const lettersAndWords = new RegExp(`[${wide}]|[^${wide}]+`, 'g');
const notFirst = /^[、。，．！？：；）」』】〉》”’ー々っゃゅょッャュョ・…!?,.:;)\]%]/;
const notLast = /[（「『【〈《“‘([]$/;
/** A word, with the signs that some languages set apart from it: "Prêt ?", "« Pilote »", "30 %". */
const wordsWithSigns = /(?:« )?\S+(?: [:;!?»%]+(?!\S))*\s*|\s+/g;
const spaceless = /[\u0e00-\u0eff\u1780-\u17ff]/;

const segments = (text: string, granularity: 'word' | 'grapheme'): string[] =>
  'Segmenter' in Intl
    ? Array.from(new Intl.Segmenter('th', { granularity }).segment(text), ({ segment }) => segment)
    : [...text];

/** Letters as one sees them: with their vowel signs and accents. */
const lettersOf = (text: string) => segments(text, 'grapheme');

/** Where a word of letters may be broken: signs keep to what they belong to. */
function partsOf(word: string): string[] {
  const parts: string[] = [];
  for (const chunk of word.match(lettersAndWords)!) {
    for (const part of spaceless.test(chunk) ? segments(chunk, 'word') : [chunk]) {
      const last = parts.at(-1) ?? '';
      const holds = last && (notLast.test(last) || notFirst.test(part) || !part.trim());
      if (holds) parts[parts.length - 1] += part;
      else parts.push(part);
    }
  }
  return parts;
}

/** Cuts a text where a line may break; spaces stay at the end of their piece. */
const pieces = (text: string): string[] =>
  (text.match(wordsWithSigns) ?? []).flatMap((word) =>
    cjk.test(word) || spaceless.test(word) ? partsOf(word) : word,
  );

/** Breaks runs into lines no wider than `wrap` (0: only at line ends in the text). */
export function breakLines(runs: readonly Run[], size: number, wrap: number): Line[] {
  let line: Line = { runs: [], width: 0 };
  const lines = [line];
  const next = () => lines.push((line = { runs: [], width: 0 }));
  const put = (run: Run, text: string, width: number) => {
    const last = line.runs.at(-1);
    if (last && last.face === run.face && last.color === run.color) last.text += text;
    else line.runs.push({ ...run, text });
    line.width += width;
  };
  const room = wrap + 0.01;

  for (const run of runs) {
    for (const [i, paragraph] of run.text.split(/\r?\n/).entries()) {
      if (i) next();
      if (!wrap) {
        if (paragraph) put(run, paragraph, textWidth(paragraph, run.face, size));
        continue;
      }
      for (const piece of pieces(paragraph)) {
        const width = textWidth(piece, run.face, size);
        const visible = piece.endsWith(' ') ? textWidth(piece.trimEnd(), run.face, size) : width;
        if (line.width && line.width + visible > room) next();
        if (visible <= room) put(run, piece, width);
        else {
          for (const letter of lettersOf(piece)) {
            const own = textWidth(letter, run.face, size);
            if (letter !== ' ' && line.width && line.width + own > room) next();
            put(run, letter, own);
          }
        }
      }
    }
  }
  for (const each of lines) trimEnd(each, size);
  return lines;
}

function trimEnd(line: Line, size: number): void {
  for (let last = line.runs.at(-1); last?.text.endsWith(' '); last = line.runs.at(-1)) {
    const text = last.text.trimEnd();
    line.width -= textWidth(last.text.slice(text.length), last.face, size);
    last.text = text;
    if (!text) line.runs.pop();
  }
}

export function layOut(runs: readonly Run[], size: number, wrap: number, lineHeight: number): TextBlock {
  const lines = breakLines(runs, size, wrap);
  const leading = size * lineHeight;
  return {
    lines,
    size,
    leading,
    width: Math.max(...lines.map((line) => line.width)),
    height: lines.length * leading,
  };
}

const oneLineDownTo = 0.7;
const steps = 0.95;
const smallest = 0.3;

/** Makes a text smaller until it fits its box. One line that would get too small becomes two. */
export function shrink(
  runs: readonly Run[],
  size: number,
  box: { width: number; height: number },
  wraps: boolean,
  lineHeight: number,
): TextBlock {
  const single = layOut(runs, size, wraps ? box.width : 0, lineHeight);
  if (!wraps && single.width > 0) {
    const factor = Math.min(1, box.width / single.width);
    const hasSpace = runs.some((run) => run.text.trim().includes(' '));
    if (factor >= oneLineDownTo || !hasSpace) return layOut(runs, size * factor, 0, lineHeight);
  }
  for (let factor = 1; ; factor *= steps) {
    const block = layOut(runs, size * factor, box.width, lineHeight);
    if (factor < smallest || (block.height <= box.height && !breaksWords(block, runs))) return block;
  }
}

/** Whether a line ends inside a word. */
function breaksWords(block: TextBlock, runs: readonly Run[]): boolean {
  const words = new Set(runs.flatMap((run) => run.text.split(/\s+/)));
  return block.lines.some((line) => {
    const end = line.runs.at(-1)?.text.split(/\s+/).at(-1);
    return !!end && !words.has(end) && !cjk.test(end) && !spaceless.test(end);
  });
}

/** Keeps the lines that fit the box; the last one ends in "…" when something is missing. */
export function clampText(
  runs: readonly Run[],
  size: number,
  box: { width: number; height: number },
  wraps: boolean,
  lineHeight: number,
): TextBlock {
  const block = layOut(runs, size, wraps ? box.width : 0, lineHeight);
  const fitting = wraps ? Math.max(1, Math.floor(box.height / block.leading + 0.01)) : block.lines.length;
  const cut = block.lines.length > fitting;
  block.lines.length = Math.min(block.lines.length, fitting);
  for (const [i, line] of block.lines.entries()) {
    if (line.width > box.width + 0.01 || (cut && i === fitting - 1)) shorten(line, size, box.width);
  }
  block.width = Math.max(...block.lines.map((line) => line.width));
  block.height = block.lines.length * block.leading;
  return block;
}

function shorten(line: Line, size: number, room: number): void {
  for (let last = line.runs.at(-1); last; last = line.runs.at(-1)) {
    const others = line.width - textWidth(last.text, last.face, size);
    for (let letters = lettersOf(last.text); letters.length; letters = letters.slice(0, -1)) {
      const text = letters.join('').trimEnd() + '…';
      const width = others + textWidth(text, last.face, size);
      if (width > room) continue;
      last.text = text;
      line.width = width;
      return;
    }
    line.runs.pop();
    line.width = others;
  }
}
