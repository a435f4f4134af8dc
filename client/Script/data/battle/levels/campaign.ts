import type { Table } from '../../Table';
import type { SpawnRow } from '../rows';
import { firstLevel } from './first';
import { rowsOfWaves } from './pace';
import { addRows, rowsOfScore } from './score';
import { squadrons } from './tens/01-squadrons';
import { chain } from './tens/02-chain';
import { rocketeers } from './tens/03-rockets';
import { rings } from './tens/04-rings';
import { spirals } from './tens/05-spirals';
import { raiders } from './tens/06-raiders';
import { swarm } from './tens/07-swarm';
import { light } from './tens/08-light';
import { mines } from './tens/09-mines';
import { crowns } from './tens/10-crown';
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
