import { bundles } from 'engine';
import Language, { findLanguage, isWaiting, loadTexts } from 'client/Script/data/Language';
import { device } from 'client/Tool/device';
import { LocalManager } from 'client/Tool/LocalManager';
import type { i18nLabel } from './i18nLabel';
import type { i18nMoreLabel } from './i18nMoreLabel';
import type { i18nSprite } from './i18nSprite';

const languageKey = 'languageDef_zenthar';
const fallback = 'en';

interface DeviceLanguage {
  languageCode: string;
  language: string;
}

/** Gives the texts and pictures of the chosen language, and shows localised components anew when it changes. */
export class i18nMgr {
  /** Code of the current language; empty until the first text is asked for. */
  static uselanguage = '';
  /** Brings a language's letters. The start file sets it. */
  static loadLetters: (code: string) => Promise<void> = async () => {};
  /** Keys that the current language lacked so far; they show in English. */
  static readonly missing = new Set<string>();

  static labelArr: i18nLabel[] = [];
  static morelabelArr: i18nMoreLabel[] = [];
  static spriteArr: i18nSprite[] = [];

  /** The text of a key, or the key itself where there is none. What is no text gives none. */
  static t(key: unknown): string {
    this.checkInit();
    return typeof key === 'string' ? this.getUseStringFromKey(key) : '';
  }

  static getUseStringFromKey(key: string): string {
    return this.find(key) || key;
  }

  /** The text with its marks #0, #1, ... replaced; "#10" is the tenth mark only if there are so many. */
  static _getLabel(key: string, params?: readonly (string | number)[] | null): string {
    this.checkInit();
    const text = this.getUseStringFromKey(key);
    if (!params?.length) return text;
    return text.replace(/#(\d+)/g, (mark, digits: string) => {
      for (let length = digits.length; length > 0; length--) {
        const number = digits.slice(0, length);
        if (String(Number(number)) === number && Number(number) < params.length) {
          return params[Number(number)] + digits.slice(length);
        }
      }
      return mark;
    });
  }

  /** A text between the texts of two keys; a key without a text adds nothing. */
  static _getMoreLabel(main: string, prefixKey: string, suffixKey: string): string {
    this.checkInit();
    return this.find(prefixKey) + main + this.find(suffixKey);
  }

  /** An entry of a table that is ordered by language. */
  static getTableText(
    key: string,
    table?: Record<string, Record<string, unknown> | undefined> | null,
  ): string {
    this.checkInit();
    const text = table?.[this.uselanguage]?.[key];
    return typeof text === 'string' ? text : '';
  }

  private static find(key: string): string {
    const own = Language.texts[this.uselanguage]?.[key];
    if (own) return own;
    const english = Language.texts[fallback]![key] ?? '';
    if (english && !isWaiting(this.uselanguage)) this.missing.add(key);
    return english;
  }

  /** Hands over the picture's name, or nothing if the language has no such picture. */
  static loadLanguageSprite(name: string, callback: (picture: string | null) => void): void {
    this.checkInit();
    const path = `i18n/sprite/${this.uselanguage}/${name}`;
    bundles
      .load('resources')
      .then((resources) => resources.load(path, 'picture'))
      .then(callback, () => callback(null));
  }

  // --- the current language ---

  static getLanguage(): string {
    this.checkInit();
    return this.uselanguage;
  }

  /**
   * Makes a language the player's choice and shows all localised components in it. Resolves when its texts are
   * there: wait for that before building a screen anew.
   */
  static async setLanguage(code = fallback): Promise<void> {
    LocalManager.write(languageKey, code);
    this.uselanguage = code;
    this.missing.clear();
    void this.loadLetters(code);
    // What shows stays as it is until the texts are there.
    if (isWaiting(code)) await loadTexts(code);
    if (this.uselanguage === code) this.reload();
  }

  /** Makes the stored choice current, or the device's language at the first start. */
  static checkInit(): void {
    if (!this.uselanguage) void this.setLanguage(LocalManager.read(languageKey, this.getDefualtLanguage()));
  }

  /** Resolves when the texts of the current language are there. Wait for it before the first screen. */
  static async ready(): Promise<void> {
    await loadTexts(this.getLanguage());
  }

  static getDefualtLanguage(): string {
    return this.matchLanguage(this.getSystemLanguage()) || fallback;
  }

  static getSystemLanguage(): DeviceLanguage {
    const { languageCode, language } = device;
    console.log('Language of the device:', languageCode, language);
    return { languageCode, language };
  }

  static matchLanguage(system?: DeviceLanguage | null): string {
    if (!system) return '';
    return findLanguage(this.normalizeLanguageCode(system.languageCode), system.language);
  }

  /** "zh-CN" as "zh_cn". */
  static normalizeLanguageCode(code: string): string {
    return code.replace(/[-#\s]/g, '_').toLowerCase();
  }

  // --- the components that follow the language ---

  static _addOrDelLabel(label: i18nLabel, add: boolean): void {
    addOrRemove(this.labelArr, label, add);
  }

  static _addOrDelMoreLabel(label: i18nMoreLabel, add: boolean): void {
    addOrRemove(this.morelabelArr, label, add);
  }

  static _addOrDelSprite(sprite: i18nSprite, add: boolean): void {
    addOrRemove(this.spriteArr, sprite, add);
  }

  static reloadLabel(): void {
    for (const label of [...this.labelArr, ...this.morelabelArr]) label._resetValue();
  }

  static reloadSprite(): void {
    for (const sprite of [...this.spriteArr]) sprite._resetValue();
  }

  private static reload(): void {
    this.reloadLabel();
    this.reloadSprite();
  }
}

function addOrRemove<T>(list: T[], item: T, add: boolean): void {
  if (add) list.push(item);
  else if (list.includes(item)) list.splice(list.indexOf(item), 1);
}

Object.assign(globalThis, { i18n: i18nMgr });
