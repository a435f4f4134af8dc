import { padZero } from './values';

const minute = 60;
const hour = 60 * minute;
const day = 24 * hour;

const two = (value: number) => String(value).padStart(2, '0');
const clockTime = (date: Date) =>
  `${two(date.getHours())}:${two(date.getMinutes())}:${two(date.getSeconds())}`;

/** "2024-03-05 07:08:09", in the device's time zone, as all calendar functions here. */
export function formatTimestamp(seconds: number): string {
  const date = new Date(seconds * 1000);
  return `${date.getFullYear()}-${two(date.getMonth() + 1)}-${two(date.getDate())} ${clockTime(date)}`;
}

/** "2024/ 03/05", a line feed, "07:08:09". */
export function printDate(milliseconds: number): string {
  const date = new Date(milliseconds);
  return `${date.getFullYear()}/ ${two(date.getMonth() + 1)}/${two(date.getDate())}\n${clockTime(date)}`;
}

/** Fills y, m, d, h, i, s into a pattern; upper-case ones with two digits. */
export function formatDatePattern(seconds: number, pattern = 'Y-M-D H:I:S'): string {
  const date = new Date(seconds * 1000);
  const parts: Record<string, number> = {
    y: date.getFullYear(),
    m: date.getMonth() + 1,
    d: date.getDate(),
    h: date.getHours(),
    i: date.getMinutes(),
    s: date.getSeconds(),
  };
  return pattern.replace(/[ymdhis]/gi, (letter) => {
    const value = parts[letter.toLowerCase()];
    return letter === letter.toLowerCase() ? String(value) : two(value);
  });
}

const split = (seconds: number) => ({
  days: Math.floor(seconds / day),
  hours: Math.floor((seconds % day) / hour),
  minutes: Math.floor((seconds % hour) / minute),
  seconds: Math.floor(seconds % minute),
});

/** The two largest units of a remaining time: "1D 3H", "5H 7m", "12m 5s". */
export function getLastTimeFormat(remaining: number): string {
  const { days, hours, minutes, seconds } = split(remaining);
  if (remaining >= day) return `${days}D ${hours}H`;
  if (remaining >= hour) return `${hours}H ${minutes}m`;
  return `${minutes}m ${seconds}s`;
}

/** "01h:02m"; the hours go on past 99. */
export const printHM = (seconds: number): string =>
  `${two(Math.floor(seconds / hour))}h:${two(split(seconds).minutes)}m`;

/** Fills d, h, m and s into a pattern; days only when there are any. */
export function formatCountdown(time: number, pattern = 'd h:m:s'): string {
  const { days, hours, minutes, seconds } = split(time);
  return pattern
    .replaceAll('d', days > 0 ? padZero(days, 2) : '')
    .replaceAll('h', String(hours))
    .replaceAll('m', padZero(minutes, 2))
    .replaceAll('s', padZero(seconds, 2))
    .trim();
}

/** "1时2分3秒"; 0 stays the number 0. */
export function formatSecondsCn(time: number, pattern = 'h:m:s'): string | 0 {
  if (time === 0) return 0;
  const hours = Math.floor(time / hour);
  const minutes = Math.floor((time - hours * hour) / minute);
  const units: Record<string, string> = {
    h: `${hours}时`,
    m: `${minutes}分`,
    s: `${time - hours * hour - minutes * minute}秒`,
  };
  return [...pattern].map((letter) => units[letter] ?? '').join('');
}

/** The last millisecond of a local day, in seconds; `pick` moves the date to that day. */
function endOfDay(seconds: number, pick: (date: Date) => void = () => {}): number {
  const date = new Date(seconds * 1000);
  pick(date);
  return date.setHours(23, 59, 59, 999) / 1000;
}

export const getEndOfDayTimestamp = (seconds: number): number => endOfDay(seconds);

/** Weeks end with Sunday. */
export const getEndOfWeekTimestamp = (seconds: number): number =>
  endOfDay(seconds, (date) => date.setDate(date.getDate() + ((7 - date.getDay()) % 7)));

export const getEndOfMonthTimestamp = (seconds: number): number =>
  endOfDay(seconds, (date) => date.setMonth(date.getMonth() + 1, 0));

export function isSameDay(a: number, b: number, inSeconds = true): boolean {
  const unit = inSeconds ? 1000 : 1;
  return new Date(a * unit).toDateString() === new Date(b * unit).toDateString();
}
