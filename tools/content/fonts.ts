import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import subsetFont from 'subset-font';
import Language, { loadTexts } from 'client/Script/data/Language';
import { languageNames, scriptFonts } from 'content/fonts/scriptFonts';
import { writeWhole } from './writeWhole';

const out = '.cache/public/fonts';
const stampFile = '.cache/content/fonts.json';

/** Signs that numbers and prices bring into any text. */
const always = '0123456789.,:;!?%+-×/()[]"\'… ';

/**
 * Writes a font for each language whose letters the game's two families lack. It holds the letters that the
 * language's texts use; others, as in players' names, come from the device. A second, tiny one writes the language's
 * own name, for the list of languages.
 */
export async function buildFonts(): Promise<void> {
  const stamps: Record<string, string> = existsSync(stampFile)
    ? JSON.parse(readFileSync(stampFile, 'utf8'))
    : {};
  mkdirSync(out, { recursive: true });
  mkdirSync('.cache/content', { recursive: true });
  for (const [language, { file }] of Object.entries(scriptFonts)) {
    const fonts = { [language]: await lettersOf(language), [`name-${language}`]: languageNames[language] };
    for (const [name, letters] of Object.entries(fonts)) {
      const target = join(out, `${name}.woff2`);
      const stamp = createHash('sha1').update(`${file} ${letters}`).digest('hex');
      if (!letters || (stamps[name] === stamp && existsSync(target))) continue;
      const font = readFileSync(`node_modules/@fontsource/${file}`);
      writeWhole(target, await subsetFont(font, letters, { targetFormat: 'woff2' }));
      stamps[name] = stamp;
    }
  }
  writeWhole(stampFile, JSON.stringify(stamps));
}

/** All letters of a language's texts, and those that some are drawn from, each once; none while it has no texts. */
async function lettersOf(language: string): Promise<string> {
  await loadTexts(language);
  const own = Language.texts[language];
  if (!own) return '';
  const letters = always + Object.values(own).join('');
  return [...new Set(letters + letters.normalize('NFKD'))].sort().join('');
}
