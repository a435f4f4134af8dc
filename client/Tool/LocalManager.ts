import { director } from 'engine';

/** The device's storage: texts by key. */
export type TextStorage = Pick<Storage, 'getItem' | 'setItem' | 'removeItem' | 'clear'>;

type Key = string;
type Plain = string | number | boolean;

/** Keeps texts for as long as the game runs: where there is no storage, or none may be used. */
export class MemoryStorage implements TextStorage {
  private readonly texts = new Map<string, string>();
  getItem = (key: string) => this.texts.get(key) ?? null;
  setItem = (key: string, value: string) => void this.texts.set(key, value);
  removeItem = (key: string) => void this.texts.delete(key);
  clear = () => this.texts.clear();
}

const dayMarkPrefix = 'day_mark_';
const restoreTimerSuffix = '_restore_timer';
const firstRunKey = 'first_run_done';
const firstRunDayKey = 'first_run_day';
/** The audio manager's switch of sound effects. */
const effectsKey = 'MusicEffect';

const now = () => director.clock.now();
const today = () => new Date(now());

/** The calendar fields of a date by their letters. */
const calendarOf = (date: Date): Record<string, number> => ({
  Y: date.getFullYear(),
  M: date.getMonth(),
  D: date.getDate(),
  h: date.getHours(),
  m: date.getMinutes(),
  s: date.getSeconds(),
});

/** The one door to the device's storage. Every value is a text there; an empty one counts as missing. */
class LocalStore {
  private opened: TextStorage | null = null;
  /** The browser lets this page keep nothing. */
  isForbidden = false;

  get storage(): TextStorage {
    return (this.opened ??= this.open());
  }
  set storage(storage: TextStorage) {
    this.opened = storage;
  }

  private open(): TextStorage {
    try {
      return globalThis.localStorage ?? new MemoryStorage();
    } catch {
      this.isForbidden = true;
      return new MemoryStorage();
    }
  }

  // --- values ---

  write(key: Key, value: Plain | null | undefined): void {
    if (!key || value === null || value === undefined) return;
    try {
      this.storage.setItem(key, String(value));
    } catch (error) {
      console.warn('The device keeps nothing more:', error);
    }
  }

  writeString(key: Key, text: string | null | undefined): void {
    this.write(key, text);
  }

  read(key: Key): string | null;
  read<T>(key: Key, missing: T): string | T;
  read(key: Key, missing: unknown = null): unknown {
    return this.storage.getItem(key) || missing;
  }

  /** The leading whole number; not-a-number when there is none. */
  readInt(key: Key, missing?: Plain | null): number {
    return parseInt(String(this.read(key, missing)));
  }

  readFloat(key: Key, missing?: Plain | null): number {
    return parseFloat(String(this.read(key, missing)));
  }

  /** True for "true" and 1. */
  readBool(key: Key, missing?: Plain | null): boolean {
    const value = this.read(key, missing);
    return value === 'true' || Number(value) === 1;
  }

  /** Records and lists are kept as JSON, plain values as by `write`. */
  writeObject(key: Key, value: unknown, filter?: (key: string, value: unknown) => unknown): void {
    this.write(key, typeof value === 'object' ? JSON.stringify(value, filter) : (value as Plain));
  }

  /** Throws on a text that is no JSON. */
  readObject<T = unknown>(key: Key, missing: T | null = null): T | null {
    const text = this.read(key);
    return text === null ? missing : (JSON.parse(text) as T);
  }

  removeItem(key: Key): void {
    if (key) this.storage.removeItem(key);
  }

  clear(): void {
    this.storage.clear();
  }

  // --- day marks: days change at midnight UTC ---

  /** Today as "20240305". */
  getYMD(): string {
    const date = today();
    const two = (value: number) => String(value).padStart(2, '0');
    return `${date.getUTCFullYear()}${two(date.getUTCMonth() + 1)}${two(date.getUTCDate())}`;
  }

  isSameDay(key: Key): boolean {
    return this.read(key) === this.getYMD();
  }

  resetSameDayData(key: Key): void {
    if (!this.isSameDay(key)) this.write(key, this.getYMD());
  }

  /** True once a day. */
  checkNewDay(key: Key): boolean {
    const isNew = !this.isSameDay(key);
    this.resetSameDayData(key);
    return isNew;
  }

  /** True once for good. */
  checkFirstTime(key: Key): boolean {
    const isFirst = !this.readBool(key, false);
    if (isFirst) this.write(key, true);
    return isFirst;
  }

  // --- counters that start anew each day ---

  addCountOnDay(key: Key): number {
    const count = this.getAddCountOnDay(key) + 1;
    this.write(key, count);
    return count;
  }

  getAddCountOnDay(key: Key): number {
    if (this.checkNewDay(dayMarkPrefix + key)) this.write(key, 0);
    return this.readInt(key, 0);
  }

  reduceCount(key: Key, n = 1): void {
    this.write(key, Math.max(0, this.readInt(key, n) - n));
  }

  // --- timers and countdowns, in seconds ---

  getNowSeconds(): number {
    return Math.floor(now() / 1000);
  }

  /** Seconds since the timer started; a missing one starts now. */
  getTimer(key: Key): number {
    const start = this.readInt(key, 0);
    if (start) return this.getNowSeconds() - start;
    this.write(key, this.getNowSeconds());
    return 0;
  }

  /** Starts the timer as if it had run for `back` seconds. */
  resetTimer(key: Key, back = 0): void {
    this.write(key, this.getNowSeconds() - back);
  }

  /** Seconds left. A missing countdown starts now if asked to, and is over otherwise. */
  getCountdown(key: Key, seconds = 0, start = false): number {
    const end = this.readInt(key, 0);
    if (end) return Math.max(0, end - this.getNowSeconds());
    const length = start ? seconds : 0;
    this.resetCountdown(key, length);
    return length;
  }

  resetCountdown(key: Key, seconds = 0): void {
    this.write(key, this.getNowSeconds() + seconds);
  }

  /** Today's local midnight and that much more. */
  getDayTime(days = 0, hours = 0, minutes = 0, seconds = 0, milliseconds = 0): number {
    const midnight = today().setHours(0, 0, 0, 0);
    return Math.floor(
      (midnight + (((days * 24 + hours) * 60 + minutes) * 60 + seconds) * 1000 + milliseconds) / 1000,
    );
  }

  /** Until the local midnight that opens the day after tomorrow by UTC. */
  getSecondsToDayAfterTomorrow(): number {
    const date = today();
    const then = new Date(date.getUTCFullYear(), date.getUTCMonth(), date.getUTCDate() + 2);
    return (then.getTime() - now()) / 1000;
  }

  /** Whether two times agree in the calendar fields named: Y, M, D, h, m, s. */
  isSameTime(a: number, b: number, fields = 'YMDhms', inMilliseconds = false): boolean {
    const [first, second] = [a, b].map((time) => calendarOf(new Date(inMilliseconds ? time : time * 1000)));
    return [...fields].every((field) => first[field] === second[field]);
  }

  // --- counts that grow by one every `interval` seconds, up to `max` ---

  /** `time`: seconds into the running interval; `preCount`: the count as stored, before what time has added. */
  getRestoreData(key: Key, max: number, interval: number): { count: number; time: number; preCount: number } {
    const timerKey = key + restoreTimerSuffix;
    const preCount = this.readInt(key, max);
    if (preCount >= max) return { count: preCount, time: 0, preCount };

    const running = this.getTimer(timerKey);
    const gained = Math.floor(running / interval);
    if (preCount + gained < max) {
      return { count: preCount + gained, time: running - gained * interval, preCount };
    }
    this.write(key, max);
    this.resetTimer(timerKey);
    return { count: max, time: 0, preCount: max };
  }

  /** Spends n; false when there isn't enough. */
  useRestoreData(key: Key, max: number, interval: number, n = 1): boolean {
    const { count, preCount } = this.getRestoreData(key, max, interval);
    if (count < n) return false;
    if (count >= max && count - n < max) this.resetTimer(key + restoreTimerSuffix);
    this.write(key, preCount - n);
    return true;
  }

  resetRestoreData(key: Key, value: number): void {
    this.write(key, value);
  }

  // --- first start ---

  /** Switches the effects on. The music's own switch has another key than "BackMusic", and stays as it is. */
  resetAudioSetting(): void {
    this.write('BackMusic', true);
    this.write(effectsKey, true);
  }

  checkFirstRun(): void {
    if (this.checkFirstTime(firstRunKey)) this.resetAudioSetting();
    this.resetSameDayData(firstRunDayKey);
  }
}

export const LocalManager = new LocalStore();

Object.assign(globalThis, { LocalManager });
