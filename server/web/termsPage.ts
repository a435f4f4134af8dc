import Language, { findLanguage, loadTexts } from 'client/Script/data/Language';
import { page } from './page';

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

const escape = (text: string) => text.replaceAll('&', '&amp;').replaceAll('<', '&lt;');

/** The user agreement, with what happens to players' data, in a language that the browser asks for. */
export async function termsPage(languages = ''): Promise<string> {
  const language = languageOf(languages);
  await loadTexts(language);
  const { loginTipsUI_title: title, loginTipsUI_txt: text } = (Language.texts[language] ??
    Language.texts.en)!;
  const lines = escape(text).split('\r\n').filter(Boolean);
  const content = lines.map((line) =>
    line.startsWith('【') ? `<h2>${line.slice(1, -1)}</h2>` : `<p>${line}</p>`,
  );
  const article = `<article dir="auto"><h1>${title}</h1>${content.join('')}</article>`;
  return page(title, article, language.replace('_', '-'));
}
