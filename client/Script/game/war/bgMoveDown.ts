import { Component, register, vec } from 'engine';
import { add, mul } from 'client/Tool/define/decimals';
import { levelSpeed, reach, showPassing } from './scrolling';
import { battle } from './Battle';

/** Scrolls down what lies along the way of a level. Each thing passes the screen once. */
export class bgMoveDown extends Component {
  /** Pixels per second. */
  speed = 100;
  ismove = true;
  /** In the hall it always moves, at its own speed. */
  isHall = false;
  velocity = vec();

  override start(): void {
    this.setSpeed(this.isHall ? this.speed : levelSpeed());
  }

  setSpeed(speed: number): void {
    this.velocity.y = -speed;
    this.speed = speed;
  }

  override update(dt: number): void {
    const { children } = this.node;
    if (this.isHall || (this.ismove && battle.runing)) {
      const way = mul(this.velocity.y, dt);
      for (const thing of [...children]) {
        thing.y = add(thing.y, way);
        showPassing(thing, reach + thing.height / 2);
      }
    }
    this.ismove = children.length > 0;
  }
}

register('bgMoveDown', bgMoveDown);
