import { Component, type Node, register } from 'engine';
import { GameMgr } from 'client/Script/game/manager/GameMgr';
import { EnemyBoss } from 'client/Script/game/war/EnemyBoss';

/** A boss that shoots for a while before anything can hurt it, behind a bubble that says so. */
export class Shielded extends Component {
  /** How long it has its shield, once it fights. */
  seconds = 0;
  bubble: Node | null = null;

  override update(dt: number): void {
    const [first] = this.getComponent(EnemyBoss)!.stageList;
    const isFighting = first?.stage.some(({ guns }) => guns.some(({ onfire }) => onfire));
    if (!GameMgr.ins.runing || !isFighting || this.seconds <= 0) return;
    this.seconds -= dt;
    const isSafe = Number(this.seconds > 0);
    for (const part of first.stage) part.invincibleType = part.invincibleTime = isSafe;
    this.bubble!.opacity = 230 * Math.min(1, this.seconds * 3);
  }
}

register('Shielded', Shielded);
