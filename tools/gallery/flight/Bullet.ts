import { Component, screen } from 'engine';
import { Target } from './Target';

/** Flies up until it hits a target or leaves the screen. */
export class Bullet extends Component {
  speed = 1500;
  /** Called when its flight is over. */
  spent: () => void = () => {};

  override update(dt: number): void {
    const { node } = this;
    node.y += this.speed * dt;
    const target = Target.at(node.x, node.y);
    target?.hit();
    if (target || node.y > screen.height / 2) this.spent();
  }
}
