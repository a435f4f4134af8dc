import PlaneExcel from '../../PlaneExcel';
import type { Table } from '../../Table';
import { secondsUnseen } from '../flightPath';
import { usualSpeed } from '../flights';
import type { SpawnRow } from '../rows';
import type { Figure, Spawn } from './figures';

/** A level as it is written: figure after figure. */
export type Score = Figure[];

/** Seconds between a warning and what it announces. */
const warnings = { boss: { type: 1, time: 2 }, rocket: { type: 2, time: 1.5 } };

/** Hardly anything stops it, and its touch is the end: a mark shows its lane. */
function isDeadly(enemy: number): boolean {
  const { hp = 0, isBoss } = PlaneExcel.plane[enemy] ?? {};
  return hp > 50_000 && !isBoss;
}

const hundredths = (seconds: number) => Math.round(seconds * 100) / 100;

/** There are thousands of rows: each holds only what differs from the usual. */
function rowOf(level: number, spawn: Spawn, start: number, speed: number): SpawnRow {
  const showtime = hundredths(start + spawn.at);
  const { enemy, x, y, flight, loop, shield } = spawn;
  const warn = spawn.warn ?? (isDeadly(enemy) ? 'rocket' : undefined);
  // A boss of many parts has no flight: it moves by itself.
  const row: SpawnRow = flight
    ? { level, showtime, enemyID: enemy, posX: x, flyin: flight, flyinSpeed: speed }
    : { level, showtime, enemyID: enemy, posX: x };
  if (y) row.posY = y;
  // Strong weapons would empty the sky before anybody has seen who was in it.
  if (flight) row.invincible = shield ?? hundredths(secondsUnseen(flight, x, y ?? 0) / speed);
  if (shield) row.isInvincibleEffect = 1;
  if (loop) {
    row.fly = loop;
    row.flySpeed = usualSpeed;
  }
  if (warn) {
    row.warnType = warnings[warn].type;
    row.warnTime = warnings[warn].time;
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
