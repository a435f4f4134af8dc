import Language from 'client/Script/data/Language';

interface ScriptFont {
  family: string;
  /** In the folder of the font packages. */
  file: string;
}

const noto = (script: string, family: string, subset: string): ScriptFont => ({
  family: `Noto Sans ${family}`,
  file: `noto-sans-${script}/files/noto-sans-${script}-${subset}-700-normal.woff2`,
});

/** Fonts of the languages that are written in letters of their own, by the language's code. */
export const scriptFonts: Record<string, ScriptFont> = {
  zh: noto('sc', 'SC', 'chinese-simplified'),
  zh_tw: noto('tc', 'TC', 'chinese-traditional'),
  ja: noto('jp', 'JP', 'japanese'),
  ko: noto('kr', 'KR', 'korean'),
  th: noto('thai', 'Thai', 'thai'),
  hi: noto('devanagari', 'Devanagari', 'devanagari'),
  ar: noto('arabic', 'Arabic', 'arabic'),
};

/** What those languages call themselves, by code. */
export const languageNames: Record<string, string> = Object.fromEntries(
  Object.values(Language.main)
    .filter(({ language }) => language in scriptFonts)
    .map(({ language, name }) => [language, name]),
);
