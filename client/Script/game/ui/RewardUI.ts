import { register, restartAll } from 'engine';
import { i18nMgr } from 'client/Tool/i18n/i18nMgr';
import type { Reward } from 'client/Script/data/GameInfo';
import ItemExcel from 'client/Script/data/ItemExcel';
import { RewardBaseUI } from './RewardBaseUI';

/** Seconds after the opening in which no tap closes the screen: nobody misses a reward by tapping on. */
const holdTime = 0.5;

/** Shows what the player has just got. */
export class RewardUI extends RewardBaseUI {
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

  /** A single reward is named. */
  override initUI(): void {
    super.initUI();
    const [only, more] = this.ui_data ?? [];
    const name = only && !more ? ItemExcel.item[only.id]?.name : undefined;
    this.write('all/lbl_name', name ? i18nMgr.t(name) : '');
  }

  override touchEnd(): void {
    if (this.canClose) super.touchEnd();
  }
}

register('RewardUI', RewardUI);
