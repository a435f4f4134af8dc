import GameExcel from 'client/Script/data/GameExcel';
import LevelConfigExcel from 'client/Script/data/LevelConfigExcel';
import { rowsOf } from 'client/Script/data/Table';
import { fastStringSplit } from 'client/Tool/define/cells';

/** How many endless levels there are, test levels apart. */
export const countEndlessLevels = (): number =>
  rowsOf(LevelConfigExcel.levelEndless).filter(([, row]) => !row.isTest).length;

/** Endless levels start again behind the last one. */
export const foldEndless = (level: number, count: number): number =>
  level > count ? level % count || count : level;

/** How often all endless levels have been flown before this one. */
export const endlessCycles = (level: number, count: number): number =>
  level > count ? Math.floor(level / count) : 0;

/** The levels that developers start from. */
export const testLevels = (): number[] => fastStringSplit(GameExcel.main.testLevel, ';').map(Number);
