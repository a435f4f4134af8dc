/*
 * Fills the reward screen of its base class for a won endless level, and offers the way on or back
 * to the hall. Both level numbers come from endlessLevel, which by now names the next one.
 */
import { type Label, type Node, register, type Skeleton } from 'engine';
import { extractAndReplaceContent } from 'client/Tool/i18n/extractAndReplaceContent';
import { i18nMgr } from 'client/Tool/i18n/i18nMgr';
import { GameLanch } from 'client/Script/GameLanch';
import { GameMgr } from 'client/Script/game/manager/GameMgr';
import { click } from 'client/Script/game/util/click';
import { showResult } from './battle/showResult';
import { RewardBaseUI } from './RewardBaseUI';

/** An endless level is won. The way on says which one comes next. The stopped battle still lies below. */
export class VictoryEndlessUI extends RewardBaseUI {
  bg!: Node;
  victory!: Skeleton;
  lbl!: Label;

  override start(): void {
    this.initUI();
    showResult(this.victory, 'sound_victory');
    const { endlessLevel: next } = GameMgr.ins;
    this.lbl.text = `LEVEL:${next}`;
    // The level just won is one lower: with 8 as the next, the plate speaks of 7.
    this.write('plate/lbl_cleared', extractAndReplaceContent(i18nMgr.t('tips_victoryCleared'), next - 1));
  }

  override touchEnd(): void {
    this.closeUI();
  }

  touchNext(): void {
    GameMgr.ins.nextGame();
    this.closeUI();
  }

  touchBack(): void {
    click();
    // The battle is left before the hall opens, and this screen closes last.
    GameMgr.ins.outGame();
    GameLanch.ins.openHall();
    this.closeUI();
  }
}

register('VictoryEndlessUI', VictoryEndlessUI);
