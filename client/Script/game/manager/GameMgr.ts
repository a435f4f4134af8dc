import type { Node, Point } from 'engine';
import { GroupIdxByName } from 'client/Tool/define/groups';
import { extractAndReplaceContent } from 'client/Tool/i18n/extractAndReplaceContent';
import { GameInfo } from 'client/Script/data/GameInfo';
import type { ResPackage } from 'client/Script/data/ResPackage';
import type { SpawnRow } from 'client/Script/data/battle/rows';
import { launcher } from 'client/Script/launch/launcher';
import { AlgoMath } from 'client/Script/AlgoMath';
import {
  type BuffTypeEnum,
  FightModeEnum,
  GameModeEnum,
  GamesEnum,
  GamesUIFloorEnum,
  UseSkillEnum,
} from 'client/Script/game/type/Enum';
import { DataMgr } from './DataMgr';
import * as battle from './game/battle';
import * as levels from './game/levels';
import * as pickups from './game/pickups';
import * as unlocks from './game/unlocks';
import { SkillMgr } from 'client/Script/game/manager/SkillMgr';
import { UIMgr } from './UIMgr';

/** A skill button of the battle. */
export interface SkillSlot {
  skillID: string;
  skillType: UseSkillEnum;
  /** The piece of equipment that it comes from. */
  specialId?: string;
}

/** The player's record, the level choice and the battle in progress. */
export class GameMgr {
  private static made: GameMgr | null = null;

  static get ins(): GameMgr {
    return (this.made ??= new GameMgr());
  }

  // Collision groups as bits.
  static Group_PLAYER = GroupIdxByName('player');
  static Group_ENEMY_SKY = GroupIdxByName('enemy_sky');
  static Group_ENEMY_LAND = GroupIdxByName('enemy_land');
  static Group_P_BULLET = GroupIdxByName('p_bullet');
  static Group_E_BULLET = GroupIdxByName('e_bullet');
  static Group_GOODS = GroupIdxByName('goods');

  /** What the last battle has loaded. */
  static lastRPK: ResPackage | null = null;

  /** What the server knows about the player. */
  gameInfo = new GameInfo();
  gameMode = GameModeEnum.NONE;

  // --- level choice ---

  gameFightMode = FightModeEnum.MAIN;
  /** The endless level to play next, or in play. */
  endlessLevel = 1;
  testLevel = 0;
  private maxLevel = 0;

  // --- the battle ---

  /** Everything in the battle holds still while this is false. */
  runing = false;
  gameState = GamesEnum.init;
  /** The beginner guide leads: the battle clock waits. */
  goGuide = false;
  /** The level that the battle was started at. */
  fightLevel = 0;
  /** Counted enemies: all, and those that are done. */
  totalPlane = 0;
  nowPlane = 0;
  /** Battle gold. */
  goldNum = 0;
  weaponLevel = 1;
  /** Revives in this battle, by how they were paid. */
  diamondReviveCount = 0;
  adReviveCount = 0;
  /** The last bullet's number. */
  bullet_i = 0;
  /** The plane's skill, and that of the worn skill equipment. */
  useSkill1: SkillSlot | null = null;
  useSkill2: SkillSlot | null = null;
  gameBuff: { [type in BuffTypeEnum]?: { time: number } } = {};
  /** How many of each limited pickup have dropped. */
  pickLimitList: Record<string, number | undefined> = {};
  /** What the present boss stage still sends. */
  enemyBirthInfo: SpawnRow[][] = [];
  enemyBirthRocketInfo: { time: number; posX: number }[][] = [];
  /** The ticks of the battle clock and of the buff timers. */
  MapSchedule: (() => void) | null = null;
  BuffSchedule: (() => void) | null = null;

  /** The first step of every start-up. */
  static initMgr(): void {
    this.ins.gameInfo = new GameInfo();
  }

  // --- levels ---

  /** The main level to play: never beyond the last one. */
  get level(): number {
    return Math.min(DataMgr.ins.getLevel(), DataMgr.ins.getLastLevel());
  }
  set level(level: number) {
    DataMgr.ins.setLevel(level);
  }

  /** The level of the fight. */
  getGameLevel(): number {
    return this.gameFightMode === FightModeEnum.MAIN
      ? this.level
      : levels.foldEndless(this.endlessLevel, this.getMaxLevel());
  }

  /** How many endless levels there are. */
  getMaxLevel(): number {
    return (this.maxLevel ||= levels.countEndlessLevels());
  }

  getLevelofCycles(level?: number): number {
    return levels.endlessCycles(level || this.endlessLevel, this.getMaxLevel());
  }

  startEndless(level?: number): void {
    this.gameFightMode = FightModeEnum.ENDLESS;
    this.endlessLevel = level || 1;
    launcher().startFight(this.endlessLevel);
  }

  /** For developers: starts the test level, or asks which if there are several. */
  startTestLevel(): void {
    const testLevel = levels.testLevels();
    if (testLevel.length > 1) {
      UIMgr.createUI('TestUI', null, null, { testLevel }, null, GamesUIFloorEnum.UIFLOOR_TOP);
    } else if (testLevel.length) {
      this.testLevel = testLevel[0];
      this.startEndless(this.testLevel);
    }
  }

  // --- the course of a battle ---

  playGame = (enemy: Node, blood: Node, enemyLand: Node): void =>
    battle.playGame(this, enemy, blood, enemyLand);
  /** A counted enemy is done. */
  checkGame = (): void => battle.checkGame(this);
  /** A boss can't be built: it counts as done. */
  countPass = (): void => this.checkGame();
  overGame = (isWin = true): void => battle.overGame(this, isWin);
  outGame = (): void => battle.outGame(this);
  nextGame = (): void => battle.nextGame(this);
  retryGame = (): void => battle.retryGame(this);
  playerDead = (): void => battle.playerDead(this);
  reviveGame = (): void => battle.reviveGame(this);
  giveUpRevive = (): void => battle.giveUpRevive(this);
  stopSchedules = (): void => battle.stopSchedules(this);
  setBGSpeed = (speed = 100): void => battle.setBGSpeed(speed);

  /** Fills the skill buttons before a fight. */
  initSkill(): void {
    const plane = AlgoMath.getUsePlaneSkill();
    const equip = AlgoMath.getUseEquipSkill();
    this.useSkill1 = plane ? { skillID: String(plane), skillType: UseSkillEnum.plane } : null;
    this.useSkill2 = equip?.skillId
      ? {
          skillID: String(equip.skillId),
          skillType: UseSkillEnum.equip,
          specialId: String(equip.specialId),
        }
      : null;
  }

  useSkill(skillId: number | string, source: UseSkillEnum, node?: Node, atk?: number): void {
    SkillMgr.ins.useSkill(skillId, source, node, atk);
  }

  /** A number for the next bullet. */
  getBullet_i(): number {
    return ++this.bullet_i;
  }

  dropItem = (id: number | string, place: Point): void => pickups.dropItem(this, id, place);
  eatItem = (id: number | string): void => pickups.eatItem(this, id);

  // --- features that unlock ---

  private get passedLevel(): number {
    return this.gameInfo.mainLevelInfo?.level ?? 0;
  }

  isUnlock = (featureId: string | number): boolean => unlocks.isUnlock(featureId, this.passedLevel);
  checkAllAndUnlock = (conditions: string | number, params?: string | number): boolean =>
    unlocks.checkAllAndUnlock(conditions, params, this.passedLevel);
  checkUnlockCondition = (kind: string | number, param?: string | number): boolean =>
    unlocks.checkUnlockCondition(kind, param, this.passedLevel);
  showUnlockTips = (featureId: string | number): void => unlocks.showUnlockTips(featureId);
  extractContent = unlocks.extractContent;
  extractAndReplaceContent = extractAndReplaceContent;
}
