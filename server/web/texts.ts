import Language, { findLanguage, loadTexts } from 'client/Script/data/Language';
import type { Texts } from 'client/Script/data/texts/Texts';
import { languageCodeOf } from 'client/Tool/languageCode';

/** The first language of a browser's list that the game speaks. */
function languageOf(list: string): string {
  for (const entry of list.split(',')) {
    const code = languageCodeOf(entry.split(';')[0].trim()).toLowerCase().replace('-', '_');
    const match = findLanguage(code, code.split('_')[0]);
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
