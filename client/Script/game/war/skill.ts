import { degrees, register } from 'engine';
import { CollisionObject } from 'client/Tool/collision/Object';

/** Radians a second. */
const spin = 600;

/** Flies the way that its velocity gives it, and spins. No prefab carries it yet. */
export class skill extends CollisionObject {
  lifeTime = 0;
  /** In radians. */
  angle = 0;

  override update(dt: number): void {
    this.flyOn(dt);
    this.angle += spin * dt;
    this.setAngle(degrees(this.angle));
  }
}

register('skill', skill);
