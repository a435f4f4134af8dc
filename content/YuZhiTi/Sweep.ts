import { Component, register } from 'engine';
import { battle } from 'client/Script/game/war/Battle';
import { Bullet } from 'client/Script/game/war/Bullet';

/** Seconds from one side to the other. */
const crossing = 2.4;

/** Swings a beam over the sky, from the side on which it begins to the other one and back, like a searchlight. */
export class Sweep extends Component {
  /** The number of the shot: beams come from a pool. */
  private shot = -1;
  private time = 0;
  private reach = 0;

  override update(dt: number): void {
    if (!battle.runing) return;
    const beam = this.getComponent(Bullet)!;
    if (beam.bullet_i !== this.shot) {
      this.shot = beam.bullet_i;
      this.time = 0;
      this.reach = beam.myAngle - 90;
    }
    this.time += dt;
    const way = (this.time / crossing) % 2;
    beam.myAngle = 90 + this.reach * (way < 1 ? 1 - 2 * way : 2 * way - 3);
  }
}

register('Sweep', Sweep);
