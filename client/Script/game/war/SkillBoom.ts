import { degrees, type Node, register } from 'engine';
import type { Body } from 'client/Tool/collision/Body';
import { CollisionObject, type Trigger } from 'client/Tool/collision/Object';
import { showStruck } from './impact';
import { metTarget } from './targets';

/** Radians a second. */
const spin = 600;

/** What a blast does: hurts once whatever enemy it touches, and is gone in the next frame. What shows is an effect. */
export class SkillBoom extends CollisionObject {
  power = 0;
  private turned = 0;

  startBoom(layer: Node): void {
    this.insert(layer);
    this.scheduleOnce(this.BoomOver);
  }

  readonly BoomOver = (): void => {
    this.remove(false);
    this.node.destroy();
  };

  override onTrigger(other: Body, state: Trigger): void {
    const target = this.power === 0 ? null : metTarget(other, state);
    if (!target) return;
    showStruck(other.object!.node);
    target.reduceHealth(this.power);
  }

  override update(dt: number): void {
    this.flyOn(dt);
    this.turned += spin * dt;
    this.setAngle(degrees(this.turned));
  }
}

register('SkillBoom', SkillBoom);
