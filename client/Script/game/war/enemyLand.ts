import { register } from 'engine';
import { ResUtil } from 'client/Script/game/util/ResUtil';
import { EnemyUnit } from './EnemyUnit';
import { reach } from './scrolling';

/** Just above the place at which things on the ground are destroyed. */
const end = 100 - reach;

/** An enemy on the ground. It scrolls with the ground, and so does its wreck. */
export class enemyLand extends EnemyUnit {
  override update(dt: number): void {
    super.update(dt);
    // Otherwise its node would be destroyed without a death, and the level would wait for that for ever.
    if (this.isinitEnemy && this.parnetNode && this.parnetNode.y < end) this.death(false);
  }

  protected override playDeathEffect(name: string): void {
    const effect = ResUtil.playEffectOver(name, this.node.parent?.parent, this.node, false);
    if (effect) effect.angle = this.node.angle;
  }
}

register('enemyLand', enemyLand);
