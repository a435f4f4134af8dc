import * as en from './texts/en';
import type { Texts } from './texts/Texts';

export interface LanguageRow {
  /** In the language itself. */
  name: string;
  /** Its code here. */
  language: string;
  /** The device's code for it, in small letters and with "_". */
  languageCode: string;
}

const row = (name: string, language: string, languageCode: string): LanguageRow => ({
  name,
  language,
  languageCode,
});

const main: Record<number, LanguageRow> = {
  1: row('English', 'en', 'en_en'),
  2: row('中文', 'zh', 'zh_cn'),
  3: row('繁體中文', 'zh_tw', 'zh_hant'),
  4: row('Português', 'pt', 'pt_br'),
  5: row('Español', 'es', 'es_es'),
  6: row('Türkçe', 'tr', 'tr_tr'),
  7: row('Bahasa Melayu', 'ms', 'ms_my'),
  8: row('ไทย', 'th', 'th_th'),
  9: row('日本語', 'ja', 'ja_jp'),
  10: row('Italiano', 'it', 'it_it'),
  11: row('română', 'ro', 'ro_ro'),
  12: row('Deutsch', 'de', 'de_de'),
  13: row('Polski', 'pl', 'pl_pl'),
  14: row('Français', 'fr', 'fr_fr'),
  15: row('Русский', 'ru', 'ru_ru'),
  16: row('हिन्दी', 'hi', 'hi_in'),
  17: row('Filipino', 'en_ph', 'en_ph'),
  18: row('한국인', 'ko', 'ko_kr'),
  19: row('Bahasa Indonesia', 'in_id', 'in_id'),
  20: row('العربية', 'ar', 'ar_sa'),
};

/** What a language's module names: its texts, a topic each. */
type Topics = Record<string, Texts>;

const together = (topics: Topics): Texts => Object.assign({}, ...Object.values(topics)) as Texts;

/** Where the texts of each other language are. */
const files: Record<string, () => Promise<Topics>> = {
  zh: () => import('./texts/zh'),
  zh_tw: () => import('./texts/zh_tw'),
  pt: () => import('./texts/pt'),
  es: () => import('./texts/es'),
  tr: () => import('./texts/tr'),
  ms: () => import('./texts/ms'),
  th: () => import('./texts/th'),
  ja: () => import('./texts/ja'),
  it: () => import('./texts/it'),
  ro: () => import('./texts/ro'),
  de: () => import('./texts/de'),
  pl: () => import('./texts/pl'),
  fr: () => import('./texts/fr'),
  ru: () => import('./texts/ru'),
  hi: () => import('./texts/hi'),
  en_ph: () => import('./texts/en_ph'),
  ko: () => import('./texts/ko'),
  in_id: () => import('./texts/in_id'),
  ar: () => import('./texts/ar'),
};

const texts: Record<string, Texts | undefined> = { en: together(en) };

/** The languages to choose from, and the texts of those that are loaded. */
export default { main, texts };

/** The code of the language that a device or browser means by its full code, or else by its bare one; "" if none. */
export function findLanguage(full: string, bare: string): string {
  const rows = Object.values(main);
  const match =
    (full && rows.find(({ languageCode }) => languageCode === full)) ||
    (bare && rows.find(({ language }) => language === bare));
  return match ? match.language : '';
}

/** Whether a language's texts are still to be loaded. */
export const isWaiting = (code: string): boolean => code in files && !texts[code];

/** Loads the texts of a language that has any. One that can't be had stays away, and English shows. */
export async function loadTexts(code: string): Promise<void> {
  if (!isWaiting(code)) return;
  try {
    texts[code] = together(await files[code]());
  } catch (error) {
    console.warn(`The texts of ${code} can't be loaded`, error);
  }
}
