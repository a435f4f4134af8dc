import { page } from './page';
import { textsFor } from './texts';

const escape = (text: string) => text.replaceAll('&', '&amp;').replaceAll('<', '&lt;');

/** The user agreement, with what happens to players' data, in a language that the browser asks for. */
export async function termsPage(languages?: string): Promise<string> {
  const { language, texts } = await textsFor(languages);
  const { loginTipsUI_title: title, loginTipsUI_txt: text } = texts;
  const lines = escape(text).split('\r\n').filter(Boolean);
  const content = lines.map((line) =>
    line.startsWith('【') ? `<h2>${line.slice(1, -1)}</h2>` : `<p>${line}</p>`,
  );
  return page(title, `<article dir="auto"><h1>${title}</h1>${content.join('')}</article>`, language);
}
