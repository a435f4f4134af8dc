import type { Table } from '../../Table';
import type { SpawnRow } from '../rows';
import { firstLevel } from './first';
import { rowsOfWaves } from './pace';
import { addRows, rowsOfScore } from './score';
import { squadrons } from './tens/1-10';
import { chain } from './tens/11-20';
import { rocketeers } from './tens/21-30';
import { rings } from './tens/31-40';
import { spirals } from './tens/41-50';
import { raiders } from './tens/51-60';
import { swarm } from './tens/61-70';
import { light } from './tens/71-80';
import { mines } from './tens/81-90';
import { crowns } from './tens/91-100';
import { waves } from './waves';

const tens = [squadrons, chain, rocketeers, rings, spirals, raiders, swarm, light, mines, crowns];

/** Flights get faster from ten to ten, and a little calmer after each boss. */
function tempoOf(level: number): number {
  const [ten, step] = [Math.floor((level - 1) / 10), (level - 1) % 10];
  return 1 + ten * 0.03 + [0, 0.01, 0.02, 0.03, 0.04, 0.01, 0.03, 0.04, 0.05, 0.05][step]!;
}

/** The main levels and the waves that bosses summon. */
export function campaign(): Table<SpawnRow> {
  const table: Table<SpawnRow> = {};
  // The waves come first: with ids as far apart as theirs, the table fills twice as fast.
  for (const [wave, score] of Object.entries(waves())) addRows(table, rowsOfScore(Number(wave), score));
  addRows(table, firstLevel());
  for (const ten of tens) {
    for (const [level, score] of Object.entries(ten()))
      addRows(table, rowsOfWaves(Number(level), score, tempoOf(Number(level))));
  }
  return table;
}
