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
  /** It holds a part of a word that is too long for any line. */
  cut?: boolean;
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

/** Written without spaces, as is Thai. Korean has them. */
const wide = '\u2e80-\u9fff\uf900-\ufaff\uff00-\uffef';
const thai = '\u0e00-\u0eff\u1780-\u17ff';
const spaceless = new RegExp(`[${wide}${thai}]`);
const isThai = new RegExp(`[${thai}]`);
const scripts = new RegExp(`[${wide}]+|[^${wide}]+`, 'g');
const notFirst = /^[、。，．！？：；）」』】〉》”’ー々っゃゅょッャュョ・…!?,.:;)\]%]/;
const notLast = /[\d（「『【〈《“‘([]$|^[おご再]$/;
/** Japanese particles and endings make a phrase with the word before them, but not across a stop or an object. */
const ending = /^(?![おご]$)[\u3041-\u309f]+$/;
const stop = /[、。！？：；…を\s]$/;
/** A word, with the signs that some languages set apart from it: "Prêt ?", "« Pilote »", "30 %". */
const wordsWithSigns = /(?:« )?\S+(?: [:;!?»%]+(?!\S))*\s*|\s+/g;

type Parts = 'word' | 'grapheme';
/** Made when a text first needs them: it takes browsers a while. */
const segmenters: Partial<Record<Parts, Intl.Segmenter>> = {};

function cut(text: string, granularity: Parts): string[] {
  if (!('Segmenter' in Intl)) return [...text];
  const segmenter = (segmenters[granularity] ??= new Intl.Segmenter('th', { granularity }));
  return Array.from(segmenter.segment(text), ({ segment }) => segment);
}

/** Letters as one sees them: with their vowel signs and accents. */
const lettersOf = (text: string) => cut(text, 'grapheme');

/** Whether no line may end between two parts of a text. */
const belongs = (part: string, last: string): boolean =>
  !part.trim() ||
  notFirst.test(part) ||
  notLast.test(last) ||
  (ending.test(part) && !stop.test(last)) ||
  (isThai.test(part) && lettersOf(part).length === 1);

/** Where a text without spaces may be broken: between words. */
function partsOf(word: string): string[] {
  const parts: string[] = [];
  for (const chunk of word.match(scripts)!) {
    for (const part of spaceless.test(chunk) ? cut(chunk, 'word') : [chunk]) {
      const last = parts.at(-1) ?? '';
      if (last && belongs(part, last)) parts[parts.length - 1] += part;
      else parts.push(part);
    }
  }
  return parts;
}

/** Cuts a text where a line may break; spaces stay at the end of their piece. */
const pieces = (text: string): string[] =>
  (text.match(wordsWithSigns) ?? []).flatMap((word) => (spaceless.test(word) ? partsOf(word) : word));

/** Cuts runs into stretches, one for each of the texts. Together the texts are all that the runs say. */
export function cutRuns(runs: readonly Run[], texts: readonly string[]): Run[][] {
  let [current, from] = [0, 0];
  return texts.map((text) => {
    const stretch: Run[] = [];
    for (let left = text.length; left > 0;) {
      const run = runs[current];
      const part = run.text.slice(from, from + left);
      if (part) stretch.push({ ...run, text: part });
      left -= part.length;
      from += part.length;
      if (from === run.text.length) [current, from] = [current + 1, 0];
    }
    return stretch;
  });
}

/** What stands between the line ends of a text. */
function paragraphsOf(runs: readonly Run[]): Run[][] {
  const paragraphs: Run[][] = [[]];
  for (const run of runs) {
    for (const [i, text] of run.text.split(/\r?\n/).entries()) {
      if (i) paragraphs.push([]);
      if (text) paragraphs.at(-1)!.push({ ...run, text });
    }
  }
  return paragraphs;
}

/** Without the spaces at the end. */
function visibleWidth(runs: readonly Run[], size: number): number {
  const { text, face } = runs.at(-1)!;
  const whole = runs.reduce((sum, run) => sum + textWidth(run.text, run.face, size), 0);
  return whole - textWidth(text.slice(text.trimEnd().length), face, size);
}

/** Breaks runs into lines no wider than `wrap` (0: only at line ends in the text). */
export function breakLines(runs: readonly Run[], size: number, wrap: number): Line[] {
  let line: Line = { runs: [], width: 0 };
  const lines = [line];
  const next = () => lines.push((line = { runs: [], width: 0 }));
  const put = (run: Run, text = run.text) => {
    const last = line.runs.at(-1);
    if (last && last.face === run.face && last.color === run.color) last.text += text;
    else line.runs.push({ ...run, text });
    line.width += textWidth(text, run.face, size);
  };
  const room = wrap + 0.01;
  const putLetters = (run: Run) => {
    for (const letter of lettersOf(run.text)) {
      const own = textWidth(letter, run.face, size);
      if (letter !== ' ' && line.width && line.width + own > room) next();
      put(run, letter);
      line.cut = true;
    }
  };

  for (const [i, paragraph] of paragraphsOf(runs).entries()) {
    if (i) next();
    // A word may change its look on the way.
    const text = paragraph.map((run) => run.text).join('');
    const words = wrap ? cutRuns(paragraph, pieces(text)) : [paragraph];
    for (const word of words) {
      const visible = wrap && visibleWidth(word, size);
      if (line.width && line.width + visible > room) next();
      for (const run of word) {
        if (visible <= room) put(run);
        else putLetters(run);
      }
    }
  }
  for (const each of lines) trimEnd(each, size);
  return lines;
}

function trimEnd(line: Line, size: number): void {
  for (let last = line.runs.at(-1); last && /\s$/.test(last.text); last = line.runs.at(-1)) {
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

/** Breaks the lines of a text anew, so that they are about as long as each other. */
export function balance(runs: readonly Run[], block: TextBlock): TextBlock {
  const { size, lines, leading } = block;
  let best = block;
  let [low, high] = [block.width / 2, block.width];
  while (lines.length > 1 && high - low > size / 2) {
    const width = (low + high) / 2;
    const narrower = layOut(runs, size, width, leading / size);
    if (narrower.lines.length > lines.length || breaksWords(narrower)) low = width;
    else [best, high] = [narrower, width];
  }
  return best;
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
    if (factor < smallest || (block.height <= box.height && !breaksWords(block))) return block;
  }
}

const breaksWords = ({ lines }: TextBlock): boolean => lines.some((line) => line.cut);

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
