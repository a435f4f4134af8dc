import { type Component, type Label, type Node } from 'engine';
import { sub } from 'client/Tool/define/decimals';
import { WskMgr } from 'client/Tool/netWork/WskMgr';
import { launcher } from 'client/Script/launch/launcher';
import {
  AudioEnum,
  backToHallEnum,
  BuffTypeEnum,
  FightModeEnum,
  GameNoticeEnum,
  GamesEnum,
} from 'client/Script/game/type/Enum';
import type { PauseGameUI } from 'client/Script/game/ui/PauseGameUI';
import { liveScreen } from 'client/Script/game/util/liveScreen';
import { battleScreen } from 'client/Script/game/war/battleScreen';
import { EnemyBirthMgr } from 'client/Script/game/war/EnemyBirthMgr';
import { Player } from 'client/Script/game/war/Player';
import { AudiosMgr } from 'client/Script/game/manager/AudiosMgr';
import { BuffMgr } from 'client/Script/game/manager/BuffMgr';
import { DataMgr } from 'client/Script/game/manager/DataMgr';
import { GameEvent } from 'client/Script/game/manager/GameEvent';
import type { GameMgr } from 'client/Script/game/manager/GameMgr';
import { ResMgr } from 'client/Script/game/manager/ResMgr';
import { SkillMgr } from 'client/Script/game/manager/SkillMgr';
import { UIMgr } from 'client/Script/game/manager/UIMgr';

// The course of a battle, from its start to its end. `GameMgr` holds the state and calls these.

/** Seconds of the battle's ticks. */
const tick = 0.01;
/** From the end of a fight to what follows it. */
const pause = 1;
/** For the flight out of a battle that is won. */
const protection = 5;
/** Who has won this main level, or a later one, has seen all that the beginner guide shows in battle. */
const lastGuideLevel = 1;

export const reviveOffer = 'HelpUI';

const host = () => liveScreen('GameUISchedule');

const pauseScreen = () => UIMgr.ins.openingUI.PauseGameUI as PauseGameUI | undefined;

// --- the start ---

export function playGame(game: GameMgr, enemy: Node, blood: Node, enemyLand: Node): void {
  game.runing = true;
  game.goldNum = game.diamondReviveCount = game.adReviveCount = game.bullet_i = 0;
  game.gameState = GamesEnum.runing;
  game.pickLimitList = {};
  game.goGuide = !DataMgr.ins.checkGuideOver();
  initBattle(game, enemy, blood, enemyLand);
}

function initBattle(game: GameMgr, enemy: Node, blood: Node, enemyLand: Node): void {
  game.fightLevel = game.getGameLevel();
  EnemyBirthMgr.setEnemyInfo(game.fightLevel);
  if (!enemy) console.error('The battle has no layer for enemies');
  game.MapSchedule = battleClock(game, enemy, blood, enemyLand);
  host()?.schedule(game.MapSchedule, tick);
  // Timed buffs live in `BuffMgr`; the timer for those of the game itself runs only in a battle that begins with one.
  game.BuffSchedule = game.gameBuff[BuffTypeEnum.atkSpeed_sustain] ? () => countBuffDown(game) : null;
  if (game.BuffSchedule) host()?.schedule(game.BuffSchedule, tick);
}

/** Counts ticks, not time, and in whole hundredths: enemies come at exact moments. */
function battleClock(game: GameMgr, enemy: Node, blood: Node, enemyLand: Node): () => void {
  let ticks = 0;
  return () => {
    if (!game.runing || game.goGuide) return;
    const seconds = ++ticks / 100;
    EnemyBirthMgr.playEnemy(seconds, enemy, blood, enemyLand);
    const label = (battleScreen() as { lbl_testtime?: Label } | null)?.lbl_testtime;
    if (label) label.text = `level:${game.level}  ${seconds}`;
  };
}

function countBuffDown(game: GameMgr): void {
  const buff = game.gameBuff[BuffTypeEnum.atkSpeed_sustain];
  if (game.runing && buff && buff.time > 0) buff.time = Math.max(0, sub(buff.time, tick));
}

export function stopSchedules(game: GameMgr): void {
  if (game.MapSchedule) host()?.unschedule(game.MapSchedule);
  game.MapSchedule = null;
}

// --- the end ---

export function checkGame(game: GameMgr): void {
  game.nowPlane++;
  GameEvent.emit(GameNoticeEnum.GAMEUI, GameNoticeEnum.gameProgress, game.nowPlane, game.totalPlane);
  if (game.nowPlane < game.totalPlane) return;
  const player = Player.inst;
  // It fell together with the last enemy: nobody is left to fly out.
  if (player?.isdie) return game.overGame();
  if (player) player.isInvincible = Math.max(player.isInvincible, protection);
  battleScreen()?.playerLeave(() => game.overGame());
}

export function overGame(game: GameMgr, isWin: boolean): void {
  // Won and lost in the same moment: the first one holds.
  if (game.gameState === GamesEnum.overing) return;
  battleScreen()?.unscheduleAll();
  stopSchedules(game);
  UIMgr.closeUIByName(reviveOffer);
  game.gameState = GamesEnum.overing;
  pauseScreen()?.touchClose();
  if (game.gameFightMode === FightModeEnum.MAIN) {
    void WskMgr.ins.sendPlayerCountKillPlane(DataMgr.ins.getPlayerCountKillPlane());
  }
  if (isWin) host()?.scheduleOnce(() => leaveWon(game), pause);
  else leaveFor(game, backToHallEnum.lose);
}

function leaveWon(game: GameMgr): void {
  game.runing = false;
  if (game.gameFightMode === FightModeEnum.MAIN) {
    checkGuideLevel(`level${game.level}`);
    leaveFor(game, backToHallEnum.win);
  } else {
    game.endlessLevel++;
    UIMgr.createUI('VictoryEndlessUI');
  }
}

function leaveFor(game: GameMgr, result: backToHallEnum): void {
  game.runing = false;
  game.outGame();
  launcher().openHall(result);
}

/** Ends the beginner guide once its last level, or any later one, is won. */
function checkGuideLevel(levelKey: string): void {
  if (Number(levelKey.replace('level', '')) < lastGuideLevel) return;
  DataMgr.ins.setOtherGuideOver('guide_game_useSkill', true, false);
  DataMgr.ins.setGuideOver(true);
}

// --- leaving ---

export function outGame(game: GameMgr): void {
  AudiosMgr.cleanClipMap();
  AudiosMgr.playMusic(AudioEnum.bgm);
  endBattle(game);
}

/** Nothing of a battle reaches the next one. */
function endBattle(game: GameMgr): void {
  SkillMgr.ins.clear();
  BuffMgr.ins.clearAllBuff();
  game.gameState = GamesEnum.init;
  game.runing = false;
  game.weaponLevel = 1;
  game.gameBuff = {};
  game.goldNum = 0;
  stopSchedules(game);
  EnemyBirthMgr.clearStageEnemy();
}

export function nextGame(game: GameMgr): void {
  AudiosMgr.cleanClipMap();
  endBattle(game);
  if (game.gameFightMode === FightModeEnum.MAIN) {
    void WskMgr.ins.sendMainLevelStart(game.level, launcher().getServerTime());
  }
  launcher().nextGame();
}

export function retryGame(game: GameMgr): void {
  SkillMgr.ins.clear();
  // After a replay, the hall has put the player's own level back.
  if (game.gameFightMode === FightModeEnum.MAIN && game.fightLevel) game.level = game.fightLevel;
  launcher().againGame(game.getGameLevel());
}

// --- death and return ---

export function playerDead(game: GameMgr): void {
  game.runing = false;
  if (game.gameState === GamesEnum.overing) return;
  host()?.scheduleOnce(() => offerRevive(game), pause);
  pauseScreen()?.closeUI();
}

/** The battle waits until the player has chosen. */
export function offerRevive(game: GameMgr): void {
  // The last enemy may have fallen with the plane.
  if (game.gameState !== GamesEnum.runing) return;
  if (ResMgr.getUIPrefab(reviveOffer)) UIMgr.createUI(reviveOffer);
  else game.giveUpRevive();
}

export function reviveGame(game: GameMgr): void {
  game.runing = true;
  pauseScreen()?.touchClose();
  Player.inst?.revivePlayer();
}

export function giveUpRevive(_game: GameMgr): void {
  Player.inst?.dontRevive();
}

// --- the ground ---

/** Something that scrolls. */
type Scroller = Component & { setSpeed(speed: number): void };

export function setBGSpeed(speed: number): void {
  const ground = battleScreen()?.gameBG;
  if (Number.isNaN(speed) || !ground) return;
  for (const kind of ['bgMove', 'bgMoveDown']) ground.getComponentInChildren<Scroller>(kind)?.setSpeed(speed);
}
