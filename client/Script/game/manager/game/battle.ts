import type { Node } from 'engine';
import type { GameMgr } from 'client/Script/game/manager/GameMgr';

// The course of a battle, from its start to its end. `GameMgr` holds the state and calls these.

export function playGame(_game: GameMgr, _enemy: Node, _blood: Node, _enemyLand: Node): void {}
export function checkGame(_game: GameMgr): void {}
export function overGame(_game: GameMgr, _isWin: boolean): void {}
export function outGame(_game: GameMgr): void {}
export function nextGame(_game: GameMgr): void {}
export function retryGame(_game: GameMgr): void {}
export function playerDead(_game: GameMgr): void {}
export function reviveGame(_game: GameMgr): void {}
export function giveUpRevive(_game: GameMgr): void {}
export function stopSchedules(_game: GameMgr): void {}
export function setBGSpeed(_speed: number): void {}
