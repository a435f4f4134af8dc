/*
 * Builds one row for each level from 1 to 100, with equipment and plane figures worked out from
 * the level, then adds rows with figures written by hand. Those keys start at 101, so they replace
 * no level's row.
 */
import { tables, type Table } from './Table';

/** Accounts prepared for trying out a level: the game server makes them at a developer's command. */

interface HighPlayerRow {
  level: number;
  equipNum: number;
  equipLv: number;
  equipStar: number;
  planeNum: number;
  planeStar: number;
  itemNum: number;
}

type Figures = [level: number, equips: number, lv: number, star: number, planes: number, planeStar: number];

const row = ([level, equipNum, equipLv, equipStar, planeNum, planeStar]: Figures, itemNum = 999999995) => ({
  level,
  equipNum,
  equipLv,
  equipStar,
  planeNum,
  planeStar,
  itemNum,
});

/**
 * The pieces meet at the borders: 20 gives 20, 35 gives 20 + 20 = 40, 50 gives 60 and 80 gives 80.
 */
function equipLv(level: number): number {
  if (level <= 20 || level > 80) return level;
  return level <= 50 ? 20 + Math.ceil(((level - 20) * 4) / 3) : 60 + Math.ceil(((level - 50) * 2) / 3);
}

/**
 * Level 20 gives 5 and 21 gives 6. A border itself doesn't count yet: 27 stays at 6, 28 gives 7.
 */
function equipStar(level: number): number {
  if (level <= 20) return Math.ceil(level / 4);
  return 6 + [27, 35, 40, 45, 50, 65].filter((last) => level > last).length;
}

const planeStar = (level: number) => [20, 50, 80].filter((last) => level > last).length;

function highPlayer(): Table<HighPlayerRow> {
  const table: Table<HighPlayerRow> = {};
  for (let level = 1; level <= 100; level++)
    table[level] = row([level, 1, equipLv(level), equipStar(level), 1, planeStar(level)]);
  return {
    ...table,
    101: row([-1, -1, -1, -1, -1, -1], 999999997),
    102: row([-1, 1, -1, -1, 1, -1], 999999998),
    103: row([-1, 1, 100, 15, 1, 5], 999999996),
    201: row([98, 1, 100, 15, 1, 5]),
    320: row([20, 1, 20, 5, 1, 1]),
    335: row([35, 1, 47, 8, 1, 1]),
    360: row([60, 1, 67, 11, 1, 2]),
    380: row([80, 1, 80, 12, 1, 2]),
    390: row([90, 1, 90, 14, 1, 3]),
  };
}

export default tables({ highPlayer });
