import { register } from 'engine';
import { NodeHelper } from 'client/Script/game/util/NodeHelper';

/** Carries the timers of a battle: its clock, its buffs, the waves of its bosses. Ends with the battle screen. */
export class GameUISchedule extends NodeHelper {
  static ins: GameUISchedule | null = null;

  override onLoad(): void {
    if (GameUISchedule.ins) this.destroy();
    else GameUISchedule.ins = this;
  }

  override onDestroy(): void {
    if (GameUISchedule.ins === this) GameUISchedule.ins = null;
  }
}

register('GameUISchedule', GameUISchedule);
