/*
 * Fills the window of a lost battle with up to three links to other parts of the game, a line on
 * the endless level reached and a retry. Once onLoad has bound the rows, start fills them through
 * initUI and then shows the result. initUI also keeps the ids in jumpIDList, where touchJump looks
 * them up by position, so list and rows must share one order.
 */
import { Button, director, Label, type Node, register, type Skeleton } from 'engine';
import { fastStringSplit } from 'client/Tool/define/cells';
import { extractAndReplaceContent } from 'client/Tool/i18n/extractAndReplaceContent';
import { i18nMgr } from 'client/Tool/i18n/i18nMgr';
import CommonExcel from 'client/Script/data/CommonExcel';
import JumpExcel from 'client/Script/data/JumpExcel';
import { GameMgr } from 'client/Script/game/manager/GameMgr';
import { FightModeEnum } from 'client/Script/game/type/Enum';
import { showResult } from './battle/showResult';
import { MainUI } from './MainUI';
import { TemplateUI } from './TemplateUI';

/** A lost battle: says where to grow stronger, and offers to try again. */
export class DefeatUI extends TemplateUI {
  bg!: Node;
  victory!: Skeleton;
  /** Where the buttons lead, from the first row on. */
  jumpIDList: string[] = [];

  lbl_1!: Label;
  lbl_2!: Label;
  lbl_3!: Label;
  btn_1!: Button;
  btn_2!: Button;
  btn_3!: Button;

  override onLoad(): void {
    for (const row of [1, 2, 3] as const) {
      this[`lbl_${row}`] = this.at(`lbl_${row}`, Label);
      this[`btn_${row}`] = this.at(`btn_${row}`, Button);
    }
  }

  override start(): void {
    director.output?.letGo();
    this.initUI();
    showResult(this.victory, 'sound_fail');
  }

  override initUI(): void {
    const ids = fastStringSplit(CommonExcel.common.mainLevelFailJumpId, ';');
    // Ids without a row in the table go before the cut to three, so they take up no button:
    // "4;99;7;9" with 99 unknown leaves 4, 7 and 9.
    this.jumpIDList = ids.filter((id) => JumpExcel.jump[id]).slice(0, 3);
    ([1, 2, 3] as const).forEach((row, i) => {
      // With fewer than three ids the last rows find no jump: their label is emptied and their
      // button hidden.
      const jump = JumpExcel.jump[this.jumpIDList[i]];
      this[`lbl_${row}`].text = jump ? i18nMgr.t(jump.name) : '';
      // A jump whose num is zero or less keeps its text but gets no button.
      this[`btn_${row}`].node.active = (jump?.num ?? 0) > 0;
    });
    this.showReached();
  }

  /** Endless levels have no map that would tell how far one has come. */
  private showReached(): void {
    const { gameFightMode, endlessLevel } = GameMgr.ins;
    const isEndless = gameFightMode === FightModeEnum.ENDLESS;
    const text = extractAndReplaceContent(i18nMgr.t('tips_defeatReached'), endlessLevel);
    this.write('lbl_reached', isEndless ? text : '');
  }

  touchJump(_touch: unknown, index: string): void {
    // The index counts from 0 and the rows from 1, so "0" takes the id shown in lbl_1.
    MainUI.ins?.jumoToGame(Number(this.jumpIDList[Number(index)]));
  }

  touchEnd(): void {
    this.touchClose();
  }

  touchAgain(): void {
    GameMgr.ins.retryGame();
    this.touchClose();
  }
}

register('DefeatUI', DefeatUI);
