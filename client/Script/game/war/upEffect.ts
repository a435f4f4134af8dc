import { Component, type Node, register } from 'engine';

/** Keeps an effect upright on planes that turn. */
export class upEffect extends Component {
  /** Where the turned nodes begin; by default above its own node. */
  effect: Node | null = null;
  /** Degrees. */
  offsetAngle = 0;
  /** How many nodes further up turn, too. */
  parentUpTime = 0;
  /** Frames since it was last put upright, and how many may pass. */
  dt = 0;
  dtmax = 60;

  override onEnable(): void {
    // Effects come back from their pool below other nodes.
    if (this.started) this.alignUpright();
  }

  override start(): void {
    this.alignUpright();
  }

  override update(): void {
    if (++this.dt <= this.dtmax) return;
    this.dt = 0;
    this.alignUpright();
  }

  alignUpright(): void {
    let turned = this.offsetAngle;
    let at = this.effect ?? this.node.parent;
    for (let i = 0; i <= this.parentUpTime && at; i++, at = at.parent) turned += at.angle;
    this.node.angle = 360 - (turned % 360);
  }
}

register('upEffect', upEffect);
