import { register, restartAll } from 'engine';
import type { Reward } from 'client/Script/data/GameInfo';
import { RewardBaseUI } from './RewardBaseUI';

/** Seconds after the opening in which no tap closes the screen: nobody misses a reward by tapping on. */
const holdTime = 0.5;

/** Shows what the player has just got. */
export class RewardUI extends RewardBaseUI {
  static ins: RewardUI;

  canClose = false;

  /** Rewards that come while others show are shown after them. */
  override mustShow(rewards: readonly Reward[]): boolean {
    return rewards.length > 0;
  }

  override start(): void {
    this.canClose = false;
    this.unscheduleAll();
    this.scheduleOnce(() => (this.canClose = true), holdTime);
    restartAll(this.node);
    super.start();
  }

  override touchEnd(): void {
    if (this.canClose) super.touchEnd();
  }
}

register('RewardUI', RewardUI);
