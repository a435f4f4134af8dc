/*
 * Carries the children of its node down one step a frame while the battle runs. The speed is read
 * at load and becomes a velocity at start; showPassing then hides, shows or destroys each child by
 * its new height.
 */
import { Component, register, vec } from 'engine';
import GameExcel from 'client/Script/data/GameExcel';
import { reach, showPassing } from './scrolling';
import { battle } from './Battle';

/** Moves what stands on the ground down with it. */
export class landMoveDown extends Component {
  /** Pixels per second. */
  speed = 100;
  ismove = true;
  velocity = vec();

  override onLoad(): void {
    this.speed = GameExcel.main.backgroundMoveSpeed;
  }

  override start(): void {
    this.velocity.y = -this.speed;
  }

  override update(dt: number): void {
    const { children } = this.node;
    this.ismove = children.length > 0;
    if (!this.ismove || !battle.runing) return;
    // Goes through a copy, because showPassing may destroy a child midway.
    for (const thing of [...children]) {
      thing.setPosition(thing.x + this.velocity.x * dt, thing.y + this.velocity.y * dt);
      showPassing(thing, reach);
    }
  }
}

register('landMoveDown', landMoveDown);
