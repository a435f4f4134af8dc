import { Component, type Prefab, register } from 'engine';
import { zzzBoundaryManager } from './zzzBoundaryManager';

/** Starts the game. The ball keeps score and health of its own, and nothing tells this one of them. */
export class zzzBallGameMgr extends Component {
  static instance: zzzBallGameMgr | null = null;

  /** Unused: the boundary manager has its own. */
  ballPrefab: Prefab | null = null;
  score = 0;
  health = 100;

  override onLoad(): void {
    if (zzzBallGameMgr.instance) this.destroy();
    else zzzBallGameMgr.instance = this;
  }

  override onDestroy(): void {
    if (zzzBallGameMgr.instance === this) zzzBallGameMgr.instance = null;
  }

  override start(): void {
    this.initializeGame();
  }

  initializeGame(): void {
    this.score = 0;
    this.health = 100;
    this.createBall();
  }

  createBall(): void {
    zzzBoundaryManager.ins!.initializeAndLaunchBall();
  }

  updateScore(points: number): void {
    this.score += points;
  }

  changeHealth(amount: number): void {
    this.health += amount;
    if (this.health <= 0) this.gameOver();
  }

  gameOver(): void {}
}

register('zzzBallGameMgr', zzzBallGameMgr);
