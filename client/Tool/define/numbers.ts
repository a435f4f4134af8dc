const power = (places: number) => (places > 0 ? 10 ** places : 1);

/** Rounds down in plain doubles, which can fall just short: `Math_floor(0.29)` is 0.28. */
export const Math_floor = (x: number, places = 2): number => Math.floor(x * power(places)) / power(places);

export const Math_ceil = (x: number, places = 2): number => Math.ceil(x * power(places)) / power(places);

/** From which number on it is shown in how many of which unit, with how many decimals. */
const steps = [
  [1e12, 1e9, 0, 3],
  [1e11, 1e9, 1, 3],
  [1e10, 1e9, 2, 3],
  [1e9, 1e6, 0, 2],
  [1e8, 1e6, 1, 2],
  [1e7, 1e6, 2, 2],
  [1e6, 1e3, 0, 1],
  [1e5, 1e3, 1, 1],
] as const;

/** 123456 as "123.4K". The three unit letters stand for thousands, millions and billions. */
export function formatBigNumber(n: number, units = 'KMB'): string {
  const step = steps.find(([least]) => n >= least);
  if (!step) return String(Math.floor(n));
  const [, unit, places, letter] = step;
  return Math_floor(n / unit, places) + units[letter - 1];
}

/** 12345 as "1.23万"; digits are cut, never rounded. */
export function formatNumberCn(
  n: number | null | undefined,
  decimals = 2,
  chinese = true,
): string | undefined {
  if (n === null || n === undefined) return undefined;
  const digits = String(n);
  if (digits.length < 5) return digits;
  const [unitDigits, unit] = digits.length < 9 ? [4, chinese ? '万' : 'w'] : [8, chinese ? '亿' : 'y'];
  const point = digits.length - unitDigits;
  const fraction = digits.slice(point, point + decimals).replace(/0+$/, '');
  return digits.slice(0, point) + (fraction && `.${fraction}`) + unit;
}
