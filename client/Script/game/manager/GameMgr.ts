import type { Component, Node } from 'engine';
import { GroupIdxByName } from 'client/Tool/define/groups';
import { extractAndReplaceContent } from 'client/Tool/i18n/extractAndReplaceContent';
import { GameInfo } from 'client/Script/data/GameInfo';
import type { ResPackage } from 'client/Script/data/ResPackage';
import type { SpawnRow } from 'client/Script/data/battle/rows';
import { launcher } from 'client/Script/launch/launcher';
import { AlgoMath } from 'client/Script/AlgoMath';
import {
  AudioEnum,
  backToHallEnum,
  BuffTypeEnum,
  FightModeEnum,
  GameModeEnum,
  GameNoticeEnum,
  GamesEnum,
  GamesUIFloorEnum,
  UseSkillEnum,
} from 'client/Script/game/type/Enum';
import { liveScreen } from 'client/Script/game/util/liveScreen';
import { battleScreen } from 'client/Script/game/war/battleScreen';
import { EnemyBirthMgr } from 'client/Script/game/war/EnemyBirthMgr';
import { Player } from 'client/Script/game/war/Player';
import { sub } from 'client/Tool/define/decimals';
import { WskMgr } from 'client/Tool/netWork/WskMgr';
import { AudiosMgr } from './AudiosMgr';
import { BuffMgr } from './BuffMgr';
import { DataMgr } from './DataMgr';
import { GameEvent } from './GameEvent';
import * as levels from './game/levels';
import * as pickups from './game/pickups';
import * as unlocks from './game/unlocks';
import { playerRecord, replaceRecord } from './record';
import { SkillMgr } from './SkillMgr';
import { UIMgr } from './UIMgr';

/** Seconds of the battle's ticks. */
const tick = 0.01;
/** Seconds between the end of a fight, or of the player's plane, and what follows. */
const pause = 1;
/** Seconds without damage, for the flight out of a battle that is won. */
const protection = 5;
const lastGuideLevel = 1;

export const reviveOffer = 'HelpUI';

/** Something that scrolls. */
type Scroller = Component & { setSpeed(speed: number): void };

const host = () => liveScreen('GameUISchedule');

/** A skill button of the battle. */
export interface SkillSlot {
  skillID: string;
  skillType: UseSkillEnum;
  /** The piece of equipment that the skill comes from. */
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
  /** What the launcher has entered the battle with, and leaves it with: the player's own level, or an earlier one. */
  flownLevel: number | null = null;
  /** The level that the battle, or the last one, was started at. */
  fightLevel = 0;
  /** Counted enemies: all, and those that are done. */
  totalPlane = 0;
  nowPlane = 0;
  /** Energy: what skills are paid with. */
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

  /** The level of the fight. */
  getGameLevel(): number {
    return this.gameFightMode === FightModeEnum.MAIN
      ? (this.flownLevel ?? this.level)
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
      UIMgr.createUI('TestUI', { data: { testLevel }, floor: GamesUIFloorEnum.UIFLOOR_TOP });
    } else if (testLevel.length) {
      this.testLevel = testLevel[0];
      this.startEndless(this.testLevel);
    }
  }

  // --- the start of a battle ---

  playGame(enemy: Node, blood: Node, enemyLand: Node): void {
    this.runing = true;
    this.goldNum = this.diamondReviveCount = this.adReviveCount = this.bullet_i = 0;
    this.gameState = GamesEnum.runing;
    this.pickLimitList = {};
    this.goGuide = !DataMgr.ins.checkGuideOver();
    this.fightLevel = this.getGameLevel();
    EnemyBirthMgr.setEnemyInfo(this.fightLevel);
    if (!enemy) console.error('The battle has no layer for enemies');
    this.MapSchedule = this.battleClock(enemy, blood, enemyLand);
    host()?.schedule(this.MapSchedule, tick);
    // `BuffMgr` has the buffs that this game gives. Only code outside it fills `gameBuff`.
    this.BuffSchedule = this.gameBuff[BuffTypeEnum.atkSpeed_sustain] ? () => this.countBuffDown() : null;
    if (this.BuffSchedule) host()?.schedule(this.BuffSchedule, tick);
  }

  /** Counts ticks, not time, and in whole hundredths: enemies come at exact moments. */
  private battleClock(enemy: Node, blood: Node, enemyLand: Node): () => void {
    let ticks = 0;
    return () => {
      if (!this.runing || this.goGuide) return;
      const seconds = ++ticks / 100;
      EnemyBirthMgr.playEnemy(seconds, enemy, blood, enemyLand);
      const label = battleScreen()?.lbl_testtime;
      if (label) label.text = `level:${this.level}  ${seconds}`;
    };
  }

  private countBuffDown(): void {
    const buff = this.gameBuff[BuffTypeEnum.atkSpeed_sustain];
    if (this.runing && buff && buff.time > 0) buff.time = Math.max(0, sub(buff.time, tick));
  }

  // --- the end of a battle ---

  /** A counted enemy is done. */
  checkGame(): void {
    this.nowPlane++;
    GameEvent.emit(GameNoticeEnum.GAMEUI, GameNoticeEnum.gameProgress, this.nowPlane, this.totalPlane);
    if (this.nowPlane < this.totalPlane) return;
    const player = Player.inst;
    // The plane fell together with the last enemy: nobody is left to fly out.
    if (player?.isdie) return this.overGame();
    if (player) player.isInvincible = Math.max(player.isInvincible, protection);
    battleScreen()?.playerLeave(() => this.overGame());
  }

  /** A boss can't be built: it counts as done. */
  countPass(): void {
    this.checkGame();
  }

  overGame(isWin = true): void {
    // Won and lost in the same moment: the first result holds.
    if (this.gameState === GamesEnum.overing) return;
    battleScreen()?.unscheduleAll();
    this.stopSchedules();
    UIMgr.closeUIByName(reviveOffer);
    this.gameState = GamesEnum.overing;
    if (this.gameFightMode === FightModeEnum.MAIN) {
      void WskMgr.ins.sendPlayerCountKillPlane(DataMgr.ins.getPlayerCountKillPlane());
    }
    if (isWin) host()?.scheduleOnce(() => this.leaveWon(), pause);
    else this.leaveFor(backToHallEnum.lose);
  }

  private leaveWon(): void {
    this.runing = false;
    if (this.gameFightMode === FightModeEnum.MAIN) {
      this.endGuide();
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

  /** Who has won the guide's last level, or any later one, has seen all that the guide shows in battle. */
  private endGuide(): void {
    if (this.fightLevel < lastGuideLevel) return;
    DataMgr.ins.setOtherGuideOver('guide_game_useSkill', true, false);
    DataMgr.ins.setGuideOver(true);
  }

  stopSchedules(): void {
    if (this.MapSchedule) host()?.unschedule(this.MapSchedule);
    this.MapSchedule = null;
  }

  // --- the way out of a battle ---

  outGame(): void {
    AudiosMgr.cleanClipMap();
    AudiosMgr.playMusic(AudioEnum.bgm);
    this.endBattle();
  }

  /** Nothing of a battle reaches the next one. */
  private endBattle(): void {
    SkillMgr.ins.clear();
    BuffMgr.ins.clearAllBuff();
    this.gameState = GamesEnum.init;
    this.runing = false;
    this.weaponLevel = 1;
    this.gameBuff = {};
    this.goldNum = 0;
    this.stopSchedules();
    EnemyBirthMgr.clearStageEnemy();
  }

  nextGame(): void {
    AudiosMgr.cleanClipMap();
    this.endBattle();
    if (this.gameFightMode === FightModeEnum.MAIN) {
      void WskMgr.ins.sendMainLevelStart(this.level, launcher().getServerTime());
    }
    launcher().nextGame();
  }

  retryGame(): void {
    SkillMgr.ins.clear();
    launcher().againGame(this.fightLevel || this.getGameLevel());
  }

  // --- death and return ---

  playerDead(): void {
    this.runing = false;
    if (this.gameState !== GamesEnum.overing) host()?.scheduleOnce(() => this.offerRevive(), pause);
  }

  /** The battle waits until the player has chosen. */
  offerRevive(): void {
    // The last enemy may have fallen with the plane.
    if (this.gameState === GamesEnum.runing) UIMgr.createUI(reviveOffer);
  }

  reviveGame(): void {
    this.runing = true;
    Player.inst?.revivePlayer();
  }

  giveUpRevive(): void {
    Player.inst?.removeMySelf();
  }

  // --- ground, skills and pickups ---

  setBGSpeed(speed = 100): void {
    const ground = battleScreen()?.gameBG;
    if (Number.isNaN(speed) || !ground) return;
    for (const kind of ['bgMove', 'bgMoveDown']) {
      ground.getComponentInChildren<Scroller>(kind)?.setSpeed(speed);
    }
  }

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

  dropItem = pickups.dropItem;
  eatItem = pickups.eatItem;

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
