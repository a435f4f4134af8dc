import { mul } from 'client/Tool/define/decimals';
import { AlgoMath } from 'client/Script/AlgoMath';
import { wrathOf } from 'client/Script/data/battle/guns/endlessGuns';
import BossExcel from 'client/Script/data/BossExcel';
import GameExcel from 'client/Script/data/GameExcel';
import LevelConfigExcel from 'client/Script/data/LevelConfigExcel';
import PlaneExcel from 'client/Script/data/PlaneExcel';
import { FightModeEnum } from 'client/Script/game/type/Enum';
import { battle } from './Battle';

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
  const { endlessMonsterUpHP1, endlessMonsterUpATK2 } = GameExcel.main;
  const { mode, cycles, healthLevel } = battle;
  const grown = (value = 0, rate: number) => value + mul(value, cycles * rate) / full;
  const hp = grown(row.hp, endlessMonsterUpHP1);
  return {
    MaxHP: AlgoMath.getEnemyHp(hp, row.tempType ? 0 : healthLevel, mode, isBoss),
    atk: grown(row.atk, endlessMonsterUpATK2),
  };
}

/** What a share of its attack, in 1/10000, does in this battle. */
export const attackOf = (row: StrengthRow | null | undefined, atk: number, power: number, isBoss: boolean) =>
  AlgoMath.getEnemyAtk(atk, row?.tempType ? 0 : battle.attackLevel, power, battle.mode, isBoss);

/** Most planes have more health than this for each unit of the campaign's attack. Endless enemies spare the others. */
const usualHealth = 120;

/** How many times as hard as its guns say an enemy of this kind hits somebody who has come so far. */
export function wrathOfEndless(id: number): number {
  const { mode, cycles, attackLevel, player } = battle;
  const reached = LevelConfigExcel.levelConfig[attackLevel];
  if (mode === FightModeEnum.MAIN || !reached) return 1;
  const isBoss = Boolean(BossExcel.boss[id] ?? PlaneExcel.plane[id]?.isBoss);
  return wrathOf(Math.min(reached.planeAtkTemp, player!.MaxHP / usualHealth), cycles, isBoss);
}
