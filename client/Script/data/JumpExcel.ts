/*
 * Maps jump ids to their targets. `num` needn't equal the id: 7 has the same `num` as 2.
 */
import type { JumpRow } from './economy/rows';
import type { Table } from './Table';

/**
 * Without an unlock id the spread adds nothing, so the field is absent rather than undefined.
 */
const row = (id: number, num: number, FunctionUnlockId?: number): JumpRow => ({
  name: `JumpExcel_jump_name_${id}`,
  num,
  ...(FunctionUnlockId && { FunctionUnlockId }),
});

const jump: Table<JumpRow> = {
  1: row(1, 1),
  2: row(2, 2, 101),
  3: row(3, 3, 601),
  4: row(4, 4, 401),
  5: row(5, 5, 102),
  6: row(6, 0),
  7: row(7, 2, 101),
  8: row(8, 3),
  101: row(101, 101),
  102: row(102, 102, 301),
  201: row(201, 201, 703),
  202: row(202, 202, 702),
  203: row(203, 203, 704),
};

export default { jump };
