import { register } from 'engine';
import { add, mul } from 'client/Tool/define/decimals';
import { reach, Scroller, showPassing } from './scrolling';

/** Scrolls down what lies along the way of a level. Each thing passes the screen once. */
export class bgMoveDown extends Scroller {
  override update(dt: number): void {
    const { children } = this.node;
    if (this.isMoving) {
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
