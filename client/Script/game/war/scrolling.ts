import { Component, type Node, vec } from 'engine';
import { battle } from './Battle';
import { battleScreen } from './battleScreen';

/** How far above and below the middle things on the ground come and go. */
export const reach = 2400;

/** Moves what it carries down, in battle at the speed of the level. */
export abstract class Scroller extends Component {
  /** Pixels per second. */
  speed = 100;
  ismove = true;
  /** In the hall it always moves, at its own speed. */
  isHall = false;
  velocity = vec();

  override start(): void {
    this.setSpeed(this.isHall ? this.speed : battle.row?.bgSpeed || 100);
  }

  setSpeed(speed: number): void {
    this.velocity.y = -speed;
    this.speed = speed;
  }

  protected get isMoving(): boolean {
    return this.isHall || (this.ismove && battle.runing);
  }
}

/** Lets the ground of the battle scroll by, in units a second. */
export function setGroundSpeed(speed = 100): void {
  const ground = battleScreen()?.gameBG;
  if (Number.isNaN(speed) || !ground) return;
  for (const kind of ['bgMove', 'bgMoveDown']) {
    ground.getComponentInChildren<Scroller>(kind)?.setSpeed(speed);
  }
}

/** Shows what has come near the screen; what has passed it goes for good. */
export function showPassing(thing: Node, highest: number): void {
  if (thing.y < -reach) thing.destroy();
  else thing.active = thing.y <= highest;
}
