import Language, { findLanguage, loadTexts } from 'client/Script/data/Language';
import type { Texts } from 'client/Script/data/texts/Texts';

/** The first language of a browser's list that the game speaks. */
function languageOf(list: string): string {
  for (const tag of list.toLowerCase().split(',')) {
    const code = tag.split(';')[0].trim().replace('-', '_');
    // "zh_tw" is one of the game's own codes.
    const match = findLanguage(code, code) || findLanguage('', code.split('_')[0]);
    if (match) return match;
  }
  return 'en';
}

/** The game's texts in a language that the browser asks for, and its code for a page. */
export async function textsFor(languages = ''): Promise<{ language: string; texts: Texts }> {
  const language = languageOf(languages);
  await loadTexts(language);
  return { language: language.replace('_', '-'), texts: Language.texts[language] ?? Language.texts.en! };
}
