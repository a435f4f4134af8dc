import type { Table } from '../../Table';
import { usualSpeed } from '../flights';
import type { SpawnRow } from '../rows';
import type { Figure, Spawn } from './figures';

/** A level as it is written: figure after figure. */
export type Score = Figure[];

/** Seconds between a warning and what it announces. */
const warnings = {
  boss: { type: 1, time: 3 },
  rocket: { type: 2, time: 1.5 },
  none: { type: 0, time: 0 },
};

const hundredths = (seconds: number) => Math.round(seconds * 100) / 100;

/** A boss of many parts has no flight: it moves by itself. */
function rowOf(level: number, spawn: Spawn, start: number, speed: number): SpawnRow {
  const warning = warnings[spawn.warn ?? 'none'];
  const row: SpawnRow = {
    level,
    showtime: hundredths(start + spawn.at),
    enemyID: spawn.enemy,
    posX: spawn.x,
    posY: spawn.y ?? 0,
    warnType: warning.type,
    warnTime: warning.time,
  };
  if (spawn.flight) {
    row.flyin = spawn.flight;
    row.flyinSpeed = speed;
    row.fly = spawn.loop ?? 0;
    row.flySpeed = usualSpeed;
  }
  return row;
}

/**
 * The spawn rows of a level, in order of time. `tempo` 1 is the pace of the first levels; `breath` is
 * the pause between two figures, in seconds.
 */
export function rowsOfScore(level: number, score: Score, tempo = 1, breath = 0): SpawnRow[] {
  const speed = hundredths(usualSpeed * tempo);
  const rows: SpawnRow[] = [];
  let start = 1;
  for (const { spawns, length } of score) {
    for (const spawn of spawns) rows.push(rowOf(level, spawn, start, speed));
    start += length + breath;
  }
  return rows.sort((a, b) => a.showtime - b.showtime);
}

/** Adds a level's rows to the table: ids are the level's number and a running one. */
export function addRows(table: Table<SpawnRow>, rows: SpawnRow[]): void {
  rows.forEach((row, i) => (table[row.level * 1000 + i + 1] = row));
}
