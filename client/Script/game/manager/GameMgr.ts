import type { Node } from 'engine';
import { extractAndReplaceContent } from 'client/Tool/i18n/extractAndReplaceContent';
import GameExcel from 'client/Script/data/GameExcel';
import { GameInfo } from 'client/Script/data/GameInfo';
import LevelConfigExcel from 'client/Script/data/LevelConfigExcel';
import type { ResPackage } from 'client/Script/data/ResPackage';
import { rowsOf } from 'client/Script/data/Table';
import { launcher } from 'client/Script/launch/launcher';
import { AlgoMath } from 'client/Script/AlgoMath';
import {
  AudioEnum,
  backToHallEnum,
  BuffTypeEnum,
  FightModeEnum,
  GameModeEnum,
  GamesEnum,
  GamesUIFloorEnum,
  UseSkillEnum,
} from 'client/Script/game/type/Enum';
import { liveScreen } from 'client/Script/game/util/liveScreen';
import { mirror, same } from 'client/Script/game/util/mirror';
import { Battle, battle, enter } from 'client/Script/game/war/Battle';
import { battleScreen } from 'client/Script/game/war/battleScreen';
import { EnemyBirthMgr } from 'client/Script/game/war/EnemyBirthMgr';
import { groups } from 'client/Script/game/war/groups';
import { setGroundSpeed } from 'client/Script/game/war/scrolling';
import { fastStringSplit } from 'client/Tool/define/cells';
import { sub } from 'client/Tool/define/decimals';
import { WskMgr } from 'client/Tool/netWork/WskMgr';
import { AudiosMgr } from './AudiosMgr';
import { DataMgr } from './DataMgr';
import * as pickups from './game/pickups';
import * as unlocks from './game/unlocks';
import { playerRecord, replaceRecord } from './record';
import { SkillMgr } from './SkillMgr';
import { UIMgr } from './UIMgr';

/** Seconds of the battle's ticks. */
const tick = 0.01;
/** Seconds from a win until the battle is left. */
const pause = 1;

/** What others know of the battle by the names of this manager. */
// prettier-ignore
const shown = same(
  'runing', 'gameState', 'goGuide', 'totalPlane', 'nowPlane', 'goldNum', 'diamondReviveCount', 'adReviveCount',
  'bullet_i', 'useSkill1', 'useSkill2', 'pickLimitList', 'MapSchedule', 'BuffSchedule', 'weaponLevel', 'gameBuff',
  'enemyBirthInfo', 'enemyBirthRocketInfo',
);

const host = () => liveScreen('GameUISchedule');

/** The player's record, the choice of a level, and the way through a battle: `Battle` is the one in progress. */
export class GameMgr extends mirror(Object, () => battle, shown) {
  private static made: GameMgr | null = null;

  static get ins(): GameMgr {
    return (this.made ??= new GameMgr());
  }

  static Group_PLAYER = groups.player;
  static Group_ENEMY_SKY = groups.enemySky;
  static Group_ENEMY_LAND = groups.enemyLand;
  static Group_P_BULLET = groups.playerShot;
  static Group_E_BULLET = groups.enemyShot;
  static Group_GOODS = groups.goods;

  /** What the last battle has loaded. */
  static lastRPK: ResPackage | null = null;

  gameMode = GameModeEnum.NONE;

  // --- level choice ---

  gameFightMode = FightModeEnum.MAIN;
  /** The endless level to play next, or in play. */
  endlessLevel = 1;
  /** The endless level that a developer has chosen, with enemies as weak as at first. */
  testLevel = 0;
  /** The level at which the last battle began. */
  fightLevel = 0;
  private maxLevel = 0;

  /** The first step of every start-up. */
  static initMgr(): void {
    replaceRecord(new GameInfo());
  }

  /** The player's record, by the name that others know. */
  get gameInfo(): GameInfo {
    return playerRecord();
  }
  set gameInfo(record: GameInfo) {
    replaceRecord(record);
  }

  // --- levels ---

  /** The player's own main level, the next to play: never beyond the last one. */
  get level(): number {
    return Math.min(DataMgr.ins.getLevel(), DataMgr.ins.getLastLevel());
  }
  set level(level: number) {
    DataMgr.ins.setLevel(level);
  }

  /** The level of the fight. Endless levels start again behind the last one. */
  getGameLevel(): number {
    if (battle.level) return battle.level;
    return this.gameFightMode === FightModeEnum.MAIN
      ? this.level
      : this.endlessLevel % this.getMaxLevel() || this.getMaxLevel();
  }

  /** How many endless levels there are, test levels apart. */
  getMaxLevel(): number {
    this.maxLevel ||= rowsOf(LevelConfigExcel.levelEndless).filter(([, row]) => !row.isTest).length;
    return this.maxLevel;
  }

  /** How often all endless levels have been flown before this one. */
  getLevelofCycles(level?: number): number {
    const flown = (level || this.endlessLevel) / this.getMaxLevel();
    return flown > 1 ? Math.floor(flown) : 0;
  }

  startEndless(level?: number): void {
    this.gameFightMode = FightModeEnum.ENDLESS;
    this.endlessLevel = level || 1;
    if (!level) this.testLevel = 0;
    launcher().startFight(this.endlessLevel);
  }

  /** For developers: starts the test level, or asks which if there are several. */
  startTestLevel(): void {
    const testLevel = fastStringSplit(GameExcel.main.testLevel, ';').map(Number);
    if (testLevel.length > 1) {
      UIMgr.createUI('TestUI', { data: { testLevel }, floor: GamesUIFloorEnum.UIFLOOR_TOP });
    } else if (testLevel.length) {
      this.testLevel = testLevel[0];
      this.startEndless(this.testLevel);
    }
  }

  // --- into a battle ---

  /** From the loading screen on, the player is in a battle: at the own level, or at an earlier one. */
  enterBattle(level: number): void {
    const isMain = this.gameFightMode === FightModeEnum.MAIN;
    const isTest = this.endlessLevel === this.testLevel;
    this.leaveBattle();
    const next = {
      mode: this.gameFightMode,
      level: isMain ? level : this.getGameLevel(),
      cycles: isMain ? 0 : this.getLevelofCycles(),
      healthLevel: isMain ? level : isTest ? 0 : this.endlessLevel,
      attackLevel: isMain ? level : this.level,
      isLesson: !DataMgr.ins.checkGuideOver(),
    };
    enter(Object.assign(new Battle((isWin) => this.endBattle(isWin)), next));
    this.initSkill();
  }

  /** Fills the skill buttons. */
  initSkill(): void {
    const plane = AlgoMath.getUsePlaneSkill();
    const equip = AlgoMath.getUseEquipSkill();
    battle.useSkill1 = plane ? { skillID: String(plane), skillType: UseSkillEnum.plane } : null;
    battle.useSkill2 = equip?.skillId
      ? {
          skillID: String(equip.skillId),
          skillType: UseSkillEnum.equip,
          specialId: String(equip.specialId),
        }
      : null;
  }

  playGame(enemy: Node, blood: Node, enemyLand: Node): void {
    battle.runing = true;
    battle.gameState = GamesEnum.runing;
    battle.goGuide = battle.isLesson;
    this.fightLevel = this.getGameLevel();
    EnemyBirthMgr.setEnemyInfo(this.fightLevel);
    if (!enemy) console.error('The battle has no layer for enemies');
    battle.MapSchedule = this.battleClock(enemy, blood, enemyLand);
    host()?.schedule(battle.MapSchedule, tick);
    // `BuffMgr` has the buffs that this game gives. Only code outside it fills `gameBuff`, at any moment.
    battle.BuffSchedule = () => this.countBuffDown();
    host()?.schedule(battle.BuffSchedule, tick);
  }

  /** Counts ticks, not time, and in whole hundredths: enemies come at exact moments. */
  private battleClock(enemy: Node, blood: Node, enemyLand: Node): () => void {
    let ticks = 0;
    return () => {
      if (!battle.runing || battle.goGuide) return;
      const seconds = ++ticks / 100;
      EnemyBirthMgr.playEnemy(seconds, enemy, blood, enemyLand);
      const label = battleScreen()?.lbl_testtime;
      if (label) label.text = `level:${this.level}  ${seconds}`;
    };
  }

  private countBuffDown(): void {
    const buff = battle.gameBuff[BuffTypeEnum.atkSpeed_sustain];
    if (battle.runing && buff && buff.time > 0) buff.time = Math.max(0, sub(buff.time, tick));
  }

  // --- out of it ---

  private endBattle(isWin: boolean): void {
    if (battle.mode === FightModeEnum.MAIN) void WskMgr.ins.sendPlayerCountKillPlane(battle.kills);
    if (isWin) host()?.scheduleOnce(() => this.leaveWon(), pause);
    else this.leaveFor(backToHallEnum.lose);
  }

  private leaveWon(): void {
    battle.runing = false;
    if (battle.mode === FightModeEnum.MAIN) {
      // Who has won a level has seen all that the guide shows in battle.
      DataMgr.ins.setOtherGuideOver('guide_game_useSkill', true, false);
      DataMgr.ins.setGuideOver(true);
      this.leaveFor(backToHallEnum.win);
    } else {
      this.endlessLevel++;
      UIMgr.createUI('VictoryEndlessUI');
    }
  }

  private leaveFor(result: backToHallEnum): void {
    this.outGame();
    launcher().openHall(result);
  }

  outGame(): void {
    AudiosMgr.cleanClipMap();
    AudiosMgr.playMusic(AudioEnum.bgm);
    this.leaveBattle();
  }

  /** All that belongs to the battle goes with it. */
  leaveBattle(): void {
    battle.stopSchedules();
    enter(new Battle());
  }

  nextGame(): void {
    AudiosMgr.cleanClipMap();
    this.leaveBattle();
    if (this.gameFightMode === FightModeEnum.MAIN) {
      void WskMgr.ins.sendMainLevelStart(this.level, launcher().getServerTime());
    }
    launcher().nextGame();
  }

  retryGame(): void {
    launcher().againGame(this.fightLevel || this.getGameLevel());
  }

  // --- the battle's own operations, by the names that others know ---

  checkGame = (): void => battle.checkGame();
  /** A boss can't be built: it counts as done. */
  countPass = (): void => battle.checkGame();
  overGame = (isWin = true): void => battle.overGame(isWin);
  stopSchedules = (): void => battle.stopSchedules();
  playerDead = (): void => battle.playerDead();
  reviveGame = (): void => battle.reviveGame();
  giveUpRevive = (): void => battle.giveUpRevive();
  getBullet_i = (): number => battle.getBullet_i();
  setBGSpeed = setGroundSpeed;
  dropItem = pickups.dropItem;
  eatItem = pickups.eatItem;

  useSkill(skillId: number | string, source: UseSkillEnum, node?: Node, atk?: number): void {
    SkillMgr.ins.useSkill(skillId, source, node, atk);
  }

  // --- features that unlock ---

  isUnlock = unlocks.isUnlock;
  checkAllAndUnlock = unlocks.checkAllAndUnlock;
  checkUnlockCondition = unlocks.checkUnlockCondition;
  showUnlockTips = unlocks.showUnlockTips;
  extractContent = unlocks.extractContent;
  extractAndReplaceContent = extractAndReplaceContent;
}
