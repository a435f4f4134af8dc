import { register } from 'engine';
import { ResUtil } from 'client/Script/game/util/ResUtil';
import { EnemyUnit } from './EnemyUnit';
import { reach } from './scrolling';

/** Within a frame of the place where the ground takes away all that stands on it. */
const end = 100 - reach;

/** An enemy on the ground: it scrolls with it, and so does what is left of it. */
export class enemyLand extends EnemyUnit {
  override update(dt: number): void {
    super.update(dt);
    // It goes before the ground takes it, or the level would wait for it for ever.
    if (this.isinitEnemy && this.parnetNode && this.parnetNode.y < end) this.death(false);
  }

  protected override playDeathEffect(name: string): void {
    const layer = this.node.parent?.parent;
    const effect = ResUtil.playEffectInNode(name, layer, false, this.placeIn(layer));
    if (effect) effect.angle = this.node.angle;
  }
}

register('enemyLand', enemyLand);
