/*
 * Tabulates arena ranks with their score thresholds and awards, and the awards by day and by
 * season place. The ranks are built by one helper from the few numbers in which they differ.
 */
import type { Table } from './Table';

/** Kept as design data: nothing reads this module. */

interface RankRow {
  name: number;
  score: number;
  allowNum?: number;
  winAwards: string;
  failAwards: string;
  settlementName?: number;
  protectNum?: number;
  K1: number;
  k2: number;
  f: number;
  t: number;
  a: number;
}

/**
 * Optional fields are left out rather than set to undefined. tier(9, 800, 100, 20, 300) gives
 * winAwards "1=100;2=100", failAwards "1=20;2=20" and settlementName 8; the first rank has neither
 * settlementName nor protectNum.
 */
const tier = (name: number, score: number, win: number, fail: number, allowNum?: number): RankRow => ({
  name,
  score,
  ...(allowNum && { allowNum }),
  winAwards: `1=${win};2=${win}`,
  failAwards: `1=${fail};2=${fail}`,
  ...(name > 1 && { settlementName: name - 1, protectNum: 5 }),
  K1: 100,
  k2: 100,
  f: 400,
  t: 100,
  a: 2,
});

const rank: Table<RankRow> = {
  1: tier(1, 0, 100, 20),
  2: tier(2, 100, 120, 30),
  3: tier(3, 200, 150, 20),
  4: tier(4, 300, 120, 30),
  5: tier(5, 400, 150, 50),
  6: tier(6, 500, 200, 30),
  7: tier(7, 600, 100, 20),
  8: tier(8, 700, 120, 30),
  9: tier(9, 800, 100, 20, 300),
  10: tier(10, 1000, 200, 30, 500),
};

const dayAward: Table<{ awards: number }> = {
  1: { awards: 1 },
  2: { awards: 2 },
  3: { awards: 3 },
  4: { awards: 4 },
  5: { awards: 5 },
  6: { awards: 6 },
  7: { awards: 7 },
  8: { awards: 8 },
  9: { awards: 9 },
  10: { awards: 10 },
};

/**
 * Besides the numbered rows there is one under `id` that holds text, so a loop over all keys meets
 * it too.
 */
const seasonAwards: Table<{ rank: string; awards: number | '' }> = {
  1: { rank: '1', awards: 1 },
  2: { rank: '2', awards: 2 },
  3: { rank: '3', awards: 3 },
  4: { rank: '4-10', awards: 4 },
  5: { rank: '11-50', awards: 5 },
  6: { rank: '51-100', awards: 6 },
  id: { rank: 'rank', awards: '' },
};

export default { rank, dayAward, seasonAwards };
