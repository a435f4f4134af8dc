import { degrees, register, vec } from 'engine';
import { CollisionObject } from 'client/Tool/collision/Object';

/** Radians a second. */
const spin = 600;

const next = vec();

/** Flies the way that its velocity gives it, and spins. No prefab carries it yet. */
export class skill extends CollisionObject {
  lifeTime = 0;
  /** In radians. */
  angle = 0;

  override update(dt: number): void {
    const { velocity } = this;
    const { x, y, z } = this.getPosition();
    next.x = x + velocity.x * dt;
    next.y = y + velocity.y * dt;
    next.z = z + velocity.z * dt;
    this.angle += spin * dt;
    this.setAngle(degrees(this.angle));
    this.setPosition(next);
  }
}

register('skill', skill);
