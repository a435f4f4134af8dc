import { rowsOf, type Table } from 'client/Script/data/Table';
import type { SpawnRow } from 'client/Script/data/battle/rows';

export type LevelRows = Record<string, SpawnRow[] | undefined>;

/** The spawn rows by level, each with its id as `id` and `key`. */
export function groupByLevel(table: Table<SpawnRow>): LevelRows {
  const levels: LevelRows = {};
  for (const [id, row] of rowsOf(table)) {
    row.id = row.key = String(id);
    (levels[row.level] ??= []).push(row);
  }
  return levels;
}
