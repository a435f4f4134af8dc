import { Animation, Component, register, restartAll } from 'engine';
import { PoolMgr } from 'client/Script/game/manager/PoolMgr';

/** Plays an effect's clip and particles. When the clip has ended, the node goes back to its pool. */
export class EffectAutoPlay extends Component {
  playEnabled = true;
  recycleOnFinish = true;
  /** For boss parts: the effect stays under the part's own parent and moves with the boss. */
  attachToOwner = false;

  override onLoad(): void {
    if (this.getComponent(Animation)) this.node.on('finished', this.onAnimFinished, this);
  }

  play(): void {
    if (!this.playEnabled) return;
    this.getComponent(Animation)?.play();
    restartAll(this.node);
  }

  onAnimFinished(): void {
    if (this.recycleOnFinish) PoolMgr.gamePut(this.node);
  }
}

register('EffectAutoPlay', EffectAutoPlay);
