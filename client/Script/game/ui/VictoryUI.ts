import { type Node, register, type Skeleton } from 'engine';
import { AudiosMgr } from 'client/Script/game/manager/AudiosMgr';
import { GameMgr } from 'client/Script/game/manager/GameMgr';
import { AudioEnum } from 'client/Script/game/type/Enum';
import { celebrate } from './battle/celebrate';
import { RewardBaseUI } from './RewardBaseUI';

/** A new main level is won: shows what the server gives for it. */
export class VictoryUI extends RewardBaseUI {
  bg: Node | null = null;
  victory: Skeleton | null = null;

  override start(): void {
    this.initUI();
    celebrate(this.victory);
  }

  override touchEnd(): void {
    this.closeUI();
  }

  touchBack(): void {
    if (this.ui_closeing) return;
    AudiosMgr.play(AudioEnum.sound_touch);
    this.closeUI();
  }

  touchNext(): void {
    if (this.ui_closeing) return;
    GameMgr.ins.nextGame();
    this.closeUI();
  }
}

register('VictoryUI', VictoryUI);
