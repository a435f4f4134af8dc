import { Component, register } from 'engine';

/** Seconds until it has its whole length, and the share of it that it begins with. */
const [time, first] = [0.13, 0.08];

/** A tracer is longer than its way in its first frames: it grows out of the muzzle. */
export class Tracer extends Component {
  private age = 0;

  override onEnable(): void {
    this.age = 0;
    this.node.scaleY = first;
  }

  override update(dt: number): void {
    if (this.age >= time) return;
    this.age += dt;
    this.node.scaleY = Math.min(1, first + ((1 - first) * this.age) / time);
  }
}

register('Tracer', Tracer);
