import { hostSystem } from './hostBridge';
import { languageCodeOf } from './languageCode';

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

  /** Language and region, such as "de-DE". */
  get languageCode(): string {
    return languageCodeOf(globalThis.navigator?.language || 'en');
  }

  /** The bare language, such as "de". */
  get language(): string {
    return this.languageCode.split('-')[0];
  }

  /** Opens an address outside the game, which gets no hold of it. */
  openUrl(url: string): void {
    globalThis.window?.open(url, '_blank', 'noopener,noreferrer');
  }

  /** Breaks off all that is on its way here. */
  stopLoading(): void {
    globalThis.window?.stop();
  }

  vibrate(milliseconds: number): void {
    globalThis.navigator?.vibrate?.(milliseconds);
  }
}

export const device = new Device();
