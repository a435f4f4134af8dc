import type { Table } from '../../Table';
import type { SpawnRow } from '../rows';
import { rowsWithCompany } from './company';
import { firstLevel } from './first';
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

/** The levels, ten by ten, with the light planes that keep them company, one every so many seconds. */
const tens = [
  { score: squadrons, light: [1002001, 1003001], every: 0.7 },
  { score: chain, light: [1011001, 1011001, 1012001], every: 0.5 },
  { score: rocketeers, light: [1021001, 1021001, 1023001], every: 0.6 },
  { score: rings, light: [1041001], every: 0.7 },
  { score: spirals, light: [1071001], every: 0.8 },
  { score: raiders, light: [1011001], every: 0.9 },
  { score: swarm, light: [1021001], every: 0.9 },
  { score: light, light: [1071001], every: 0.9 },
  { score: mines, light: [1041001], every: 0.9 },
  { score: crowns, light: [1071001], every: 0.9 },
];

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
  for (const { score: ten, light: planes, every } of tens) {
    for (const [level, score] of Object.entries(ten())) {
      addRows(table, rowsWithCompany(Number(level), score, tempoOf(Number(level)), planes, every));
    }
  }
  return table;
}
