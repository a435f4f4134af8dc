import { type Label, type Node, register, type Skeleton } from 'engine';
import { GameLanch } from 'client/Script/GameLanch';
import { GameMgr } from 'client/Script/game/manager/GameMgr';
import { click } from 'client/Script/game/util/click';
import { showResult } from './battle/showResult';
import { RewardBaseUI } from './RewardBaseUI';

/** An endless level is won: says which one comes next. The stopped battle still lies below. */
export class VictoryEndlessUI extends RewardBaseUI {
  bg!: Node;
  victory!: Skeleton;
  lbl!: Label;

  override start(): void {
    this.initUI();
    showResult(this.victory, 'sound_victory');
    this.lbl.text = `LEVEL:${GameMgr.ins.endlessLevel}`;
  }

  override touchEnd(): void {
    this.closeUI();
  }

  touchNext(): void {
    if (this.ui_closeing) return;
    GameMgr.ins.nextGame();
    this.closeUI();
  }

  touchBack(): void {
    if (this.ui_closeing) return;
    click();
    GameMgr.ins.outGame();
    GameLanch.ins.openHall();
    this.closeUI();
  }
}

register('VictoryEndlessUI', VictoryEndlessUI);
