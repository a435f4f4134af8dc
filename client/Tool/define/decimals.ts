import Decimal from 'decimal.js';

type Operand = number | string | null | undefined;

const isWhole = (a: Operand, b: Operand) => Number.isSafeInteger(a) && Number.isSafeInteger(b);
const decimal = (value: Operand) => new Decimal(value ?? 0);

/** The exact decimal sum: `add(0.1, 0.2)` is 0.3. */
export function add(a: Operand = 0, b: Operand = 0): number {
  if (isWhole(a, b)) return (a as number) + (b as number);
  return decimal(a).plus(decimal(b)).toNumber();
}

export function sub(a: Operand = 0, b: Operand = 0): number {
  if (isWhole(a, b)) return (a as number) - (b as number);
  return decimal(a).minus(decimal(b)).toNumber();
}

/** The exact decimal product. The number of places is taken for its callers' sake and changes nothing. */
export function mul(a: Operand = 0, b: Operand = 0, _places = 2): number {
  if (isWhole(a, b) && Number.isSafeInteger((a as number) * (b as number)))
    return (a as number) * (b as number);
  return decimal(a).times(decimal(b)).toNumber();
}

/** The decimal quotient at 20 digits. The number of places changes nothing. */
export function div(a: Operand = 0, b: Operand = 0, _places = 2): number {
  return decimal(a).dividedBy(decimal(b)).toNumber();
}

export const decimalToNumber = (value: Operand): number => decimal(value).toNumber();

/** Rounds half away from zero. */
export const decimalRound = (value: Operand, places = 2): number =>
  decimal(value).toDecimalPlaces(places, Decimal.ROUND_HALF_UP).toNumber();
