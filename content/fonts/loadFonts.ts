import { otherFamilies } from 'engine';
import { languageNames, scriptFonts } from './scriptFonts';

const loaded = new Set<string>();
let hasNames = false;
/** Behind the letters of the language itself: those of one word join only if they come from one font. */
const nameFamily = 'Language Names';

/**
 * Brings the letters of a language, if it has any of its own, and shows texts in them from then on. Until they are
 * there, and if they can't be had, the device's own letters show.
 */
export async function loadFonts(language: string, folder = 'fonts/'): Promise<void> {
  if (!hasNames) addLanguageNames(folder);
  hasNames = true;
  const font = scriptFonts[language];
  if (!font) return;
  const { family } = font;
  const others = otherFamilies.filter((name) => name !== family);
  otherFamilies.splice(0, otherFamilies.length, family, ...others);
  if (loaded.has(language)) return;
  loaded.add(language);
  const face = new FontFace(family, `url(${folder}${language}.woff2)`, { weight: '100 900' });
  document.fonts.add(face);
  try {
    await face.load();
  } catch {
    document.fonts.delete(face);
    loaded.delete(language);
  }
}

/** Adds the letters with which languages write their own names. The browser fetches them when such a name shows. */
function addLanguageNames(folder: string): void {
  otherFamilies.unshift(nameFamily);
  for (const [language, name] of Object.entries(languageNames)) {
    const unicodeRange = [...name].map((letter) => `U+${letter.codePointAt(0)!.toString(16)}`).join();
    const source = `url(${folder}name-${language}.woff2)`;
    document.fonts.add(new FontFace(nameFamily, source, { weight: '600', unicodeRange }));
  }
}
