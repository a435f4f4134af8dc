import { director, type Node, register, restartAll, type Skeleton, tween } from 'engine';
import { DataMgr } from 'client/Script/game/manager/DataMgr';
import { GameMgr } from 'client/Script/game/manager/GameMgr';
import { FightModeEnum } from 'client/Script/game/type/Enum';
import { click } from 'client/Script/game/util/click';
import { showResult } from './battle/showResult';
import { inRow, popTime, RewardBaseUI } from './RewardBaseUI';

/** Where the button back to the hall stands beside the one that leads on. */
const besideNext = -235;

/** A new main level is won: shows what the server gives for it. */
export class VictoryUI extends RewardBaseUI {
  bg!: Node;
  victory!: Skeleton;

  override start(): void {
    director.output?.letGo();
    this.initUI();
    this.closeRanks();
    showResult(this.victory, 'sound_victory');
    const hasNext = DataMgr.ins.getLevel() <= DataMgr.ins.getLastLevel();
    this.at('btn_next').active = hasNext;
    this.at('btn_back').x = hasNext ? besideNext : 0;
    this.at('finale').active = !hasNext;
    if (!hasNext) restartAll(this.at('finale'));
  }

  /** Once all rewards are there, those of a last row that isn't full move to its middle. */
  private closeRanks(): void {
    const cells = this.content.children;
    const places = this.posXList[cells.length % inRow];
    cells.slice(cells.length - places.length).forEach((cell, i) => {
      tween(cell)
        .delay(popTime * cells.length + 0.1)
        .to(0.25, { x: places[i] }, 'cubicOut')
        .start();
    });
  }

  override touchEnd(): void {
    this.closeUI();
  }

  touchBack(): void {
    click();
    this.closeUI();
  }

  touchNext(): void {
    // The answer may have come after an endless battle.
    GameMgr.ins.gameFightMode = FightModeEnum.MAIN;
    GameMgr.ins.nextGame();
    this.closeUI();
  }
}

register('VictoryUI', VictoryUI);
