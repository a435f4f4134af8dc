/*
 * Checks the pure helpers of this folder with small tables of input and result, chosen where a
 * rule changes: empty cells, unit steps, half-way rounding, inclusive bounds, the ends of weeks
 * and months. No state passes between the tests. Chance is replaced by fixed or seeded rolls, and
 * dates are built from local parts, so the results depend neither on luck nor on the time zone.
 */
import { describe, expect, test } from 'vitest';
import { amountsOf, fastStringSplit, fastStringSplitToObject } from './cells';
import { chancesFrom } from './chances';
import { add, decimalRound, decimalToNumber, div, mul, sub } from './decimals';
import { formatBigNumber, formatNumberCn, Math_ceil, Math_floor } from './numbers';
import {
  formatCountdown,
  formatDatePattern,
  formatSecondsCn,
  formatTimestamp,
  getEndOfMonthTimestamp,
  getEndOfWeekTimestamp,
  getLastTimeFormat,
  isSameDay,
  printDate,
  printHM,
} from './times';
import { deepClone, isJSON, padZero } from './values';

describe('table cells', () => {
  // Empty pieces between or after separators stay, since only the cell as a whole is tested for
  // emptiness.
  test.each([
    ['', []],
    [0, []],
    ['0', ['0']],
    [undefined, []],
    [7, ['7']],
    ['1;;2', ['1', '', '2']],
    ['3;5;', ['3', '5', '']],
  ])('%j splits into %j', (cell, pieces) => expect(fastStringSplit(cell, ';')).toEqual(pieces));

  test('pieces get their keys, or their place', () => {
    // The third piece has no key of its own, so its place, counted from 1, names it key3.
    expect(fastStringSplitToObject('13=1=x', '=', ['id', 'num'])).toEqual({ id: '13', num: '1', key3: 'x' });
    expect(fastStringSplitToObject('', '=', ['id'])).toBeNull();
  });

  test('costs and rewards name items and how many', () => {
    expect(amountsOf('1=500;102=3')).toEqual([
      { id: 1, num: 500 },
      { id: 102, num: 3 },
    ]);
    expect(amountsOf(undefined)).toEqual([]);
  });
});

describe('exact decimals', () => {
  // The product 2 ** 61 is past the safe integers, so mul takes the decimal path, where its 19
  // digits still fit. toBe also lets NaN match NaN.
  test.each([
    [add(0.1, 0.2), 0.3],
    [add(), 0],
    [sub(0.3, 0.1), 0.2],
    [mul(0.1, 3), 0.3],
    [mul(3, 0.1, 10), 0.3],
    [mul(2 ** 31, 2 ** 30), 2 ** 61],
    [div(0.3, 0.1), 3],
    [div(1, 3), 0.3333333333333333],
    [div(7, 0), Infinity],
    [div(0, 0), NaN],
    [decimalToNumber('-15'), -15],
    [decimalRound(2.345), 2.35],
    [decimalRound(-2.345), -2.35],
  ])('%d is %d', (value, expected) => expect(value).toBe(expected));

  test('a clock of hundredths never drifts', () => {
    let clock = 0;
    for (let tick = 0; tick < 1234; tick++) clock = add(clock, 0.01);
    expect(clock).toBe(12.34);
  });

  // Decimal's constructor throws on such a text; the inner function delays the call until expect
  // can catch it.
  test('what is no number is refused', () => expect(() => add('x', 1)).toThrow());
});

// 0.29 * 100 is 28.999999999999996 as a double, so the floor is 28 and the result 0.28.
test('plain rounding falls short where doubles do', () => {
  expect([Math_floor(0.29), Math_floor(1.15), Math_floor(12.9, 0), Math_ceil(12.341)]).toEqual([
    0.28, 1.14, 12, 12.35,
  ]);
});

test.each([
  [99999.9, '99999'],
  [123456, '123.4K'],
  [120000, '120K'],
  [999999, '999.9K'],
  [1234567, '1234K'],
  [10000000, '10M'],
  [12345678, '12.34M'],
  [1234567890, '1234M'],
  [12345678901, '12.34B'],
])('%d shows as %s', (n, text) => expect(formatBigNumber(n)).toBe(text));

// The cut is made in the digits as text: 120000 splits into 12 and 0000, and the zeros drop out
// together with the point.
test.each([
  [1234, '1234'],
  [12345, '1.23万'],
  [120000, '12万'],
  [99999999, '9999.99万'],
  [1234567890, '12.34亿'],
])('%d shows as %s', (n, text) => expect(formatNumberCn(n)).toBe(text));

test('a deep copy shares nothing, and leaves inherited defaults behind', () => {
  // level sits on the prototype, so the record reads it as 0, but it is no own field for deepClone
  // to visit.
  const record = Object.assign(Object.create({ level: 0 }) as { level: number }, {
    list: [{ a: 1 }],
    none: null,
  });
  const copy = deepClone(record);
  expect(copy).toEqual({ list: [{ a: 1 }], none: {} });
  expect(copy.list[0]).not.toBe(record.list[0]);
  expect(copy.level).toBeUndefined();
});

test('only texts of records and lists count as JSON', () => {
  expect(['{"a":1}', '[]', '1', 'null', '{', 7].map(isJSON)).toEqual([
    true,
    true,
    false,
    false,
    false,
    false,
  ]);
  expect([padZero(5, 2), padZero(7, 3), padZero(123, 2), padZero(5, 0)]).toEqual(['05', '007', '23', '5']);
});

describe('chance', () => {
  const always = (roll: number) => chancesFrom(() => roll);

  test('numbers drawn with a list come once before any comes again', () => {
    let seed = 1;
    const { randomNumber } = chancesFrom(() => (seed = (seed * 16807) % 2147483647) / 2147483647);
    // All draws must share this one list; once it holds all three offsets, the next draw empties
    // it and a new round begins.
    const drawn: number[] = [];
    const draws = Array.from({ length: 12 }, () => randomNumber(3, 1, drawn));
    for (let i = 0; i < 12; i += 3) expect(draws.slice(i, i + 3).sort()).toEqual([1, 2, 3]);
  });

  // At 0.25 the target is 2500, which the first weight just reaches; at 0.2501 it is 2501 and
  // falls to the second.
  test.each([
    [0.9999, [0, 10, 0], 1],
    [0.0001, [0, 10, 0], 1],
    [0.25, [2500, 7500], 0],
    [0.2501, [2500, 7500], 1],
    [0.5, [], undefined],
  ])('at %d the weights %j choose %s', (roll, weights, place) =>
    expect(always(roll).randomWeightIndex(weights)).toBe(place),
  );

  test('bounds are included, and a lone one counts from 0', () => {
    // The bounds may come in either order: 0.999 * 7 floors to 6, and 3 + 6 is 9.
    expect([always(0).randomNumber(9, 3), always(0.999).randomNumber(9, 3)]).toEqual([3, 9]);
    expect([always(0).randomNumber(5), always(0.999).randomNumber(5)]).toEqual([0, 5]);
    expect(always(0.99).oneIn(1)).toBe(true);
    expect(always(0.3).arrayRandomSome([1, 2, 3, 4], 2)).toHaveLength(2);
  });
});

describe('times', () => {
  // Months count from 0, so a 2 means March.
  const at = (...parts: [number, number, number, number?, number?, number?]) =>
    new Date(...parts).getTime() / 1000;
  const morning = at(2024, 2, 5, 7, 8, 9);

  test('dates show in the time of the device', () => {
    expect(formatTimestamp(morning)).toBe('2024-03-05 07:08:09');
    expect(printDate(morning * 1000)).toBe('2024/ 03/05\n07:08:09');
    expect(formatDatePattern(morning, 'd.M.Y h:I')).toBe('5.03.2024 7:08');
  });

  test.each([
    [86400, '1D 0H'],
    [3600, '1H 0m'],
    [3599.9, '59m 59s'],
    [0, '0m 0s'],
  ])('%d seconds are left as %s', (seconds, text) => expect(getLastTimeFormat(seconds)).toBe(text));

  test('durations fill their patterns', () => {
    expect([printHM(59), printHM(3725), printHM(360000)]).toEqual(['00h:00m', '01h:02m', '100h:00m']);
    // 3725 seconds hold no full day, so d becomes empty and the trim removes the blank after it.
    expect(formatCountdown(3725, 'd h:m:s')).toBe('1:02:05');
    expect(formatCountdown(90061, 'd h:m:s')).toBe('01 1:01:01');
    expect([formatSecondsCn(3723), formatSecondsCn(0)]).toEqual(['1时2分3秒', 0]);
  });

  test('weeks end with Sunday, months with their last day', () => {
    const sunday = new Date(2024, 2, 10, 23, 59, 59, 999).getTime() / 1000;
    // Monday the 4th moves on by 6 days, Saturday by 1, and Sunday by 0 because of the remainder
    // by 7.
    for (const day of [4, 9, 10]) expect(getEndOfWeekTimestamp(at(2024, 2, day, 12))).toBe(sunday);
    // Month and day are set in one call, so 31 January never becomes a 31 February that would
    // spill into March.
    expect(new Date(getEndOfMonthTimestamp(at(2024, 0, 31)) * 1000).getDate()).toBe(31);
    expect(new Date(getEndOfMonthTimestamp(at(2024, 1, 3)) * 1000).getDate()).toBe(29);
    expect(isSameDay(morning, at(2024, 2, 5, 23))).toBe(true);
    expect(isSameDay(morning, at(2024, 2, 6))).toBe(false);
  });
});
