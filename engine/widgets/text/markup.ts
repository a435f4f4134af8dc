/*
 * Turns marked-up text into runs of one face and one colour each. A single pass over the tags
 * emits the text between them, while a stack of open colours and a count of open bold tags say how
 * it looks.
 */
import type { FontName } from './fonts';
import type { Run } from './layout';

const tag = /<color=(#[0-9a-f]{3,6})>|<\/c(?:olor)?>|<(b)>|<\/b>|<br\s*\/?>/gi;
const entities: Record<string, string> = { '&lt;': '<', '&gt;': '>', '&amp;': '&' };
/**
 * Goes over a piece once, so &amp;lt; becomes &lt; and is not decoded a second time.
 */
const plain = (text: string) => text.replace(/&lt;|&gt;|&amp;/g, (found) => entities[found]);

function colorOf(text: string): number {
  const digits = text.slice(1);
  // Short colours double each digit: #fa0 becomes ffaa00.
  return parseInt(digits.length === 3 ? digits.replace(/./g, '$&$&') : digits, 16);
}

/** Reads `<color=#rrggbb>`, closed by `</color>` or `</c>`, `<b>` and `<br/>`. Anything else is text. */
export function readMarkup(text: string, font: FontName): Run[] {
  const thin = { font, bold: false };
  const thick = { font, bold: true };
  const colors: number[] = [];
  const runs: Run[] = [];
  let bold = 0;
  let from = 0;
  const put = (part: string) => {
    if (part) runs.push({ text: plain(part), face: bold ? thick : thin, color: colors.at(-1) });
  };
  for (const found of text.matchAll(tag)) {
    put(text.slice(from, found.index));
    from = found.index + found[0].length;
    if (found[1]) colors.push(colorOf(found[1]));
    else if (found[2]) bold++;
    else if (/^<br/i.test(found[0])) put('\n');
    else if (/^<\/b>/i.test(found[0])) bold = Math.max(0, bold - 1);
    else colors.pop();
  }
  put(text.slice(from));
  return runs;
}
