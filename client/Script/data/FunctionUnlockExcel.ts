import type { UnlockRow } from './economy/rows';
import type { Table } from './Table';

/** Opens once a main level is passed. */
const level = (param: number, words = 101): UnlockRow => ({
  type: 1,
  condition: 1,
  param,
  floatWords: `FunctionUnlockExcel_funcUnlock_floatWords_${words}`,
});

const funcUnlock: Table<UnlockRow> = {
  101: level(1),
  102: level(1, 102),
  /** Level 10, and 3 days after the server has opened. */
  201: { ...level(0), type: 3, condition: '1|2', param: '10|3' },
  301: level(5, 301),
  401: level(1),
  501: level(10),
  601: level(1, 601),
  602: level(1),
  603: level(1),
  701: level(2),
  702: level(2, 702),
  703: level(10),
  704: level(30, 704),
  901: level(999, 901),
  1001: level(30, 1001),
  1101: level(2),
  // The leaderboard's, which nothing asks for: it is always open.
  1201: level(15),
};

export default { funcUnlock };
