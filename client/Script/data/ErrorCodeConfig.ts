/** The codes that the game server answers with, from and to. */
const ranges: [first: number, last: number][] = [
  [-1008, -1000],
  [1, 18],
  [100, 116],
  [150, 155],
  [200, 207],
  [250, 251],
  [291, 292],
  [300, 306],
  [400, 412],
  [500, 515],
  [600, 602],
  [650, 650],
  [700, 707],
  [800, 802],
  [850, 850],
  [900, 908],
  [910, 913],
  [950, 953],
  [1001, 1005],
  [1101, 1107],
  [1201, 1203],
  [3001, 3005],
];

const keyOf = (code: number) => `error_${code}_${code < 0 ? 'Id' : 'ID'}`;

/** The text key of each status code. A code without one shows as its number. */
export const ErrorCodeConfig: Readonly<Record<number | string, string | undefined>> = {
  ...Object.fromEntries(
    ranges.flatMap(([first, last]) =>
      Array.from({ length: last - first + 1 }, (_, i) => [first + i, keyOf(first + i)]),
    ),
  ),
  9: '??',
};
