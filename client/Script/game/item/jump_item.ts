import { type Label, register } from 'engine';
import { i18nMgr } from 'client/Tool/i18n/i18nMgr';
import JumpExcel from 'client/Script/data/JumpExcel';
import { knownScreen } from 'client/Script/game/util/liveScreen';
import { NodeHelper } from 'client/Script/game/util/NodeHelper';

/** Names a place where an item can be had, and leads there. */
export class jump_item extends NodeHelper {
  lbl!: Label;
  id: number | string = 0;

  refresh(id: number | string): void {
    this.id = id;
    this.lbl.text = i18nMgr.t(JumpExcel.jump[id]?.name);
  }

  touchJump(): void {
    knownScreen('MainUI')?.jumoToGame(this.id);
  }
}

register('jump_item', jump_item);
