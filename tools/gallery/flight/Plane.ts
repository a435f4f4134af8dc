import { clamp, Component, screen, type Touch } from 'engine';

/** Flies to the finger that touches the sky: the node that it lies in. */
export class Plane extends Component {
  /** Share of the way that is left after a second. */
  lag = 1e-6;

  private readonly aim = { x: 0, y: -300 };

  override onEnable(): void {
    this.node.parent!.on('touchstart', this.follow, this);
    this.node.parent!.on('touchmove', this.follow, this);
  }

  override onDisable(): void {
    this.node.parent!.off('touchstart', this.follow, this);
    this.node.parent!.off('touchmove', this.follow, this);
  }

  private follow(touch: Touch): void {
    this.aim.x = clamp(touch.x, -screen.width / 2, screen.width / 2);
    this.aim.y = touch.y;
  }

  override update(dt: number): void {
    const { node, aim } = this;
    const left = this.lag ** dt;
    node.setPosition(aim.x + (node.x - aim.x) * left, aim.y + (node.y - aim.y) * left);
  }
}
