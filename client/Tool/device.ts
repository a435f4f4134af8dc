import { hostSystem } from './hostBridge';

/** What the game runs on. */
class Device {
  get system(): 'browser' | 'android' | 'ios' {
    return hostSystem() ?? 'browser';
  }

  get isNative(): boolean {
    return this.system !== 'browser';
  }

  /** A phone or tablet whose maker asks for its own store, even if the game runs in its browser. */
  get isApple(): boolean {
    return this.system === 'ios' || /iPhone|iPad|iPod/.test(globalThis.navigator?.userAgent ?? '');
  }

  /** Language and region, such as "de-DE"; "zh-Hant" wherever Chinese is written in the traditional way. */
  get languageCode(): string {
    const locale = localeOf(globalThis.navigator?.language || 'en').maximize();
    if (locale.language === 'zh' && locale.script === 'Hant') return 'zh-Hant';
    return `${oldCodes[locale.language] ?? locale.language}-${locale.region ?? ''}`;
  }

  /** The bare language, such as "de". */
  get language(): string {
    return this.languageCode.split('-')[0];
  }

  /** Opens an address outside the game, which gets no hold of it. */
  openUrl(url: string): void {
    globalThis.window?.open(url, '_blank', 'noopener,noreferrer');
  }

  vibrate(milliseconds: number): void {
    globalThis.navigator?.vibrate?.(milliseconds);
  }
}

/** Not every device gives a name that is one. */
function localeOf(name: string): Intl.Locale {
  try {
    return new Intl.Locale(name);
  } catch {
    return new Intl.Locale('en');
  }
}

/** Devices say "id" for Indonesian and "fil" for Filipino, the language list "in" and English of the Philippines. */
const oldCodes: Record<string, string> = { id: 'in', fil: 'en', tl: 'en' };

export const device = new Device();
