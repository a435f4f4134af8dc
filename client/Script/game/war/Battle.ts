import type { SpawnRow } from 'client/Script/data/battle/rows';
import { levelRow } from 'client/Script/data/LevelConfigExcel';
import { GameEvent } from 'client/Script/game/manager/GameEvent';
import { UIMgr } from 'client/Script/game/manager/UIMgr';
import {
  type BuffTypeEnum,
  FightModeEnum,
  GameNoticeEnum,
  GamesEnum,
  type UseSkillEnum,
} from 'client/Script/game/type/Enum';
import { liveScreen } from 'client/Script/game/util/liveScreen';
import { battleScreen } from './battleScreen';
import type { Player } from './Player';

export const reviveOffer = 'HelpUI';
/** Seconds from the fall of the plane until the player is asked. */
const pause = 1;
/** Seconds without damage, for the flight out of a battle that is won. */
const protection = 5;

/** A skill button of the battle. */
export interface SkillSlot {
  skillID: string;
  skillType: UseSkillEnum;
  /** The piece of equipment that the skill comes from. */
  specialId?: string;
}

/** One battle, from its loading screen until the player leaves it. All that belongs to it ends with it. */
export class Battle {
  // --- what is flown ---

  mode = FightModeEnum.MAIN;
  /** The row of the level; 0 when nobody flies. */
  level = 0;
  /** How often all endless levels have been flown before this one. */
  cycles = 0;
  /** The levels by which the enemies' health and attacks grow; 0 leaves them as they are. */
  healthLevel = 0;
  attackLevel = 0;
  /** A beginner learns to fly, and can't be shot down. */
  isLesson = false;
  /** The plane's skill, and that of the worn skill equipment. */
  useSkill1: SkillSlot | null = null;
  useSkill2: SkillSlot | null = null;

  // --- how it goes ---

  /** Everything in the battle holds still while this is false. */
  runing = false;
  gameState = GamesEnum.init;
  /** The beginner guide leads: the battle clock waits. */
  goGuide = false;
  player: Player | null = null;
  /** Counted enemies: all, and those that are done. */
  totalPlane = 0;
  nowPlane = 0;
  /** Enemies that were shot down. */
  kills = 0;
  /** Energy: what skills are paid with. */
  goldNum = 0;
  /** Revives, by how they were paid. */
  diamondReviveCount = 0;
  adReviveCount = 0;
  /** The last bullet's number. */
  bullet_i = 0;
  /** How many of each limited pickup have dropped. */
  pickLimitList: Record<string, number | undefined> = {};
  /** The ticks of the battle clock and of the buff timers. */
  MapSchedule: (() => void) | null = null;
  BuffSchedule: (() => void) | null = null;

  // --- only for others ---

  weaponLevel = 1;
  gameBuff: { [type in BuffTypeEnum]?: { time: number } } = {};
  enemyBirthInfo: SpawnRow[][] = [];
  enemyBirthRocketInfo: { time: number; posX: number }[][] = [];

  private readonly parts = new Map<new () => unknown, unknown>();

  /** `ended` hears of the end of the fight, once. */
  constructor(private readonly ended: (isWin: boolean) => void = () => {}) {}

  /** What each battle has one of, such as its skills: made when it is first asked for. */
  its<Part>(Kind: new () => Part): Part {
    if (!this.parts.has(Kind)) this.parts.set(Kind, new Kind());
    return this.parts.get(Kind) as Part;
  }

  get row() {
    return levelRow(this.level, this.mode);
  }

  /** A number for the next bullet. */
  getBullet_i(): number {
    return ++this.bullet_i;
  }

  /** Gives energy, or takes it. */
  addGold(amount: number): void {
    this.goldNum += amount;
    GameEvent.emit(GameNoticeEnum.GAMEUI, GameNoticeEnum.gold);
  }

  // --- the end ---

  /** A counted enemy is done. */
  checkGame(): void {
    const { player } = this;
    this.nowPlane++;
    GameEvent.emit(GameNoticeEnum.GAMEUI, GameNoticeEnum.gameProgress, this.nowPlane, this.totalPlane);
    if (this.nowPlane < this.totalPlane) return;
    // The plane fell together with the last enemy: nobody is left to fly out.
    if (player?.isdie) return this.overGame();
    if (player) player.isInvincible = Math.max(player.isInvincible, protection);
    battleScreen()?.playerLeave(() => this.overGame());
  }

  overGame(isWin = true): void {
    // Won and lost in the same moment: the first result holds.
    if (this.gameState === GamesEnum.overing) return;
    battleScreen()?.unscheduleAll();
    this.stopSchedules();
    UIMgr.closeUIByName(reviveOffer);
    this.gameState = GamesEnum.overing;
    this.ended(isWin);
  }

  stopSchedules(): void {
    if (this.MapSchedule) liveScreen('GameUISchedule')?.unschedule(this.MapSchedule);
    this.MapSchedule = null;
  }

  // --- death and return ---

  playerDead(): void {
    this.runing = false;
    if (this.gameState === GamesEnum.overing) return;
    liveScreen('GameUISchedule')?.scheduleOnce(() => this.offerRevive(), pause);
  }

  /** The battle waits until the player has chosen. */
  offerRevive(): void {
    // The last enemy may have fallen with the plane.
    if (this.gameState === GamesEnum.runing) UIMgr.createUI(reviveOffer);
  }

  giveUpRevive(): void {
    this.player?.removeMySelf();
  }

  reviveGame(): void {
    this.runing = true;
    this.player?.revivePlayer();
  }
}

/** The battle that the player is in. In the hall, one that nobody flies. */
export let battle = new Battle();

/** From now on, this is the battle. */
export function enter(next: Battle): void {
  battle = next;
}
