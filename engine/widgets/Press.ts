/*
 * Eases an amount between 0 (up) and 1 (down). `set` starts the motion, `step` advances it, and
 * `show` applies just the change since the last amount, so shifts and scales from other code
 * survive.
 */
import { clamp } from '../math/Vec';
import { easings } from '../motion/easing';
import type { Node } from '../scene/Node';
import { director, type Motion } from '../time/Director';

export type PressLook = 'sink' | 'scale' | 'none';

const downTime = 0.08;
const upTime = 0.14;
const depth = 7;
const shrinkage = 0.06;

/** Moves a button's face down and up again, on top of whatever else moves the node. */
export class Press implements Motion {
  private down = false;
  private time = 1;
  private from = 0;
  private amount = 0;

  constructor(
    readonly node: Node,
    private readonly look: PressLook,
  ) {}

  set(down: boolean): void {
    // Repeated calls, as on each touch move, must not restart a running motion.
    if (down === this.down || this.look === 'none') return;
    this.down = down;
    this.time = 0;
    // A turn midway starts from the amount reached, so the face doesn't jump.
    this.from = this.amount;
    director.play(this);
  }

  /** Puts the face back at once. */
  reset(): void {
    director.stop(this);
    this.down = false;
    this.show(0);
  }

  step(dt: number): boolean {
    this.time = clamp(this.time + dt / (this.down ? downTime : upTime), 0, 1);
    const to = this.down ? 1 : 0;
    this.show(this.from + (to - this.from) * (this.down ? this.time : easings.backOut(this.time)));
    return this.time < 1;
  }

  private show(amount: number): void {
    if (amount === this.amount) return;
    if (this.look === 'sink') this.node.y += (this.amount - amount) * depth;
    else {
      // Divides the old shrinkage out before the new one goes in: 0 to 1 multiplies by 0.94, 1 to
      // 0 by 1 / 0.94.
      const factor = (1 - amount * shrinkage) / (1 - this.amount * shrinkage);
      this.node.scaleX *= factor;
      this.node.scaleY *= factor;
    }
    this.amount = amount;
  }
}
