import { levelRow } from 'client/Script/data/LevelConfigExcel';
import { div, mul } from 'client/Tool/define/decimals';
import { FightModeEnum } from 'client/Script/game/type/Enum';

/** An enemy's attack at a level; a level without a row leaves it as it is. Factors are in 1/10000. */
export function getEnemyAtk(
  atk: number,
  level: number | string,
  gunFactor: number,
  mode = FightModeEnum.MAIN,
  isBoss = false,
): number {
  const row = levelRow(level, mode);
  return computeEnemyAtk(atk, (isBoss ? row?.bossAtkTemp : row?.planeAtkTemp) || 10000, gunFactor);
}

export const computeEnemyAtk = (value = 1, factor = 10000, gunFactor = 10000): number =>
  Math.floor(mul(mul(value, div(factor, 10000)), div(gunFactor, 10000)));

/** An enemy's health at a level: at least 1. */
export function getEnemyHp(
  hp: number,
  level: number | string,
  mode = FightModeEnum.MAIN,
  isBoss = false,
): number {
  const row = levelRow(level, mode);
  return computeEnemyHp(hp, (isBoss ? row?.bossHpTemp : row?.planeHpTemp) || 10000) || 1;
}

export const computeEnemyHp = (value = 1, factor = 10000): number =>
  Math.floor(mul(value, div(factor, 10000)));
