// Writes how wide the letters of the game's fonts are, so that texts can be laid out without a screen.
// To be run again when a font package changes: `tsx tools/content/glyphs.ts`.
import { readFileSync, writeFileSync } from 'node:fs';
import { create, type Font } from 'fontkit';

/**
 * Each path has a `{}` where the name of a script goes, since a font package keeps the letters of
 * every script in a file of its own.
 */
const faces = {
  title: 'exo-2/files/exo-2-{}-800-italic.woff2',
  titleUpright: 'exo-2/files/exo-2-{}-800-normal.woff2',
  body: 'roboto-condensed/files/roboto-condensed-{}-600-normal.woff2',
  bodyBold: 'roboto-condensed/files/roboto-condensed-{}-800-normal.woff2',
};
const scripts = ['latin', 'latin-ext', 'vietnamese', 'cyrillic', 'cyrillic-ext'];
const longestGap = 8;

const open = (path: string) => create(readFileSync(`node_modules/@fontsource/${path}`)) as Font;

/**
 * Widths and cap height come out in thousandths of the font size, whatever units a font counts in.
 * Where several files hold a letter, the first one in the order of `scripts` gives its width.
 */
function measure(fonts: Font[]) {
  const widths = new Map<number, number>();
  for (const font of fonts) {
    const unit = 1000 / font.unitsPerEm;
    for (const code of font.characterSet) {
      if (code >= 0x20 && !widths.has(code)) {
        widths.set(code, Math.round(font.glyphForCodePoint(code).advanceWidth * unit));
      }
    }
  }
  const runs: [number, number[]][] = [];
  for (const code of [...widths.keys()].sort((a, b) => a - b)) {
    const last = runs.at(-1);
    // Counts the letters missing after the last run. A run from 65 with three widths reaches 67,
    // so code 70 has a gap of 2: two -1 fill it and the run goes on. A gap above `longestGap`
    // starts a new run, as the very first letter does.
    const gap = last ? code - (last[0] + last[1].length) : Infinity;
    if (last && gap <= longestGap) last[1].push(...Array<number>(gap).fill(-1), widths.get(code)!);
    else runs.push([code, [widths.get(code)!]]);
  }
  return {
    capHeight: Math.round((fonts[0].capHeight * 1000) / fonts[0].unitsPerEm),
    runs: Object.fromEntries(runs.map(([first, list]) => [first, list.join(' ')])),
  };
}

const index = Object.fromEntries(
  Object.entries(faces).map(([name, path]) => [
    name,
    measure(scripts.map((s) => open(path.replace('{}', s)))),
  ]),
);
writeFileSync('engine/widgets/text/glyphWidths.json', JSON.stringify(index, null, 2) + '\n');
