import { mul } from 'client/Tool/define/decimals';
import { AlgoMath } from 'client/Script/AlgoMath';
import GameExcel from 'client/Script/data/GameExcel';
import { GameMgr } from 'client/Script/game/manager/GameMgr';
import { FightModeEnum } from 'client/Script/game/type/Enum';

const full = 10000;

/** The columns of a plane or of a boss's part that tell how strong it is. */
interface StrengthRow {
  hp?: number;
  atk?: number;
  /** The level's factors don't apply. */
  tempType?: number;
}

/** Health and attack in the present battle: endless enemies grow with each round, and health with the level. */
export function strengthOf(row: StrengthRow, isBoss = false): { MaxHP: number; atk: number } {
  const game = GameMgr.ins;
  const { endlessMonsterUpHP1, endlessMonsterUpATK2 } = GameExcel.main;
  const isEndless = game.gameFightMode === FightModeEnum.ENDLESS;
  const cycles = isEndless ? game.getLevelofCycles() : 0;
  const grown = (value = 0, rate: number) => value + mul(value, cycles * rate) / full;
  const level = row.tempType || game.testLevel ? 0 : isEndless ? game.endlessLevel : game.fightLevel;
  const hp = grown(row.hp, endlessMonsterUpHP1);
  return {
    MaxHP: AlgoMath.getEnemyHp(hp, level, game.gameFightMode, isBoss),
    atk: grown(row.atk, endlessMonsterUpATK2),
  };
}

/** The level by which attacks grow: in endless battles, the player's own main level. */
export function attackLevel(row?: StrengthRow | null): number {
  const { gameFightMode, fightLevel, level } = GameMgr.ins;
  if (row?.tempType) return 0;
  return gameFightMode === FightModeEnum.MAIN ? fightLevel : level;
}
