/** Devices say "id" for Indonesian and "fil" for Filipino, the language list "in" and English of the Philippines. */
const oldCodes: Record<string, string> = { id: 'in', fil: 'en', tl: 'en' };

/**
 * Language and region that a device or browser means by its name for a language, such as "de-DE"; "zh-Hant" wherever
 * Chinese is written in the traditional way.
 */
export function languageCodeOf(name: string): string {
  const given = localeOf(name);
  // Filling in what a name leaves out takes long at the start, and most names are whole.
  const locale = given.region && given.language !== 'zh' ? given : given.maximize();
  if (locale.language === 'zh' && locale.script === 'Hant') return 'zh-Hant';
  return `${oldCodes[locale.language] ?? locale.language}-${locale.region ?? ''}`;
}

/** Not every device gives a name that is one. */
function localeOf(name: string): Intl.Locale {
  try {
    return new Intl.Locale(name);
  } catch {
    return new Intl.Locale('en');
  }
}
