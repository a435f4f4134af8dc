import { Component, register } from 'engine';
import type { Gun } from './Gun';

/** Steps the guns of an emitter, in the order in which they were added. */
export class emitterShoot extends Component {
  readonly gunList: Gun[] = [];

  addGun(gun: Gun): void {
    this.gunList.push(gun);
  }

  override update(dt: number): void {
    for (let i = 0; i < this.gunList.length; i++) this.gunList[i].updateFire(dt);
  }

  override onDestroy(): void {
    this.gunList.length = 0;
  }
}

register('emitterShoot', emitterShoot);
