import { type Label, type Node, register, type Sprite } from 'engine';
import { BaseScrollViewItem } from 'client/Tool/gameWork/BaseScrollViewItem';
import type { EquipInfo } from 'client/Script/data/GameInfo';
import { askToDecompose } from 'client/Script/game/ui/hangar/askToDecompose';
import { click } from 'client/Script/game/util/click';
import { liveScreen } from 'client/Script/game/util/liveScreen';
import { type EquipLook, showEquip } from './equipLook';
import { showGlow } from './showGlow';

const bestQuality = 4;

/** A piece of equipment that can be chosen to be taken apart. */
export class delequip_item extends BaseScrollViewItem implements EquipLook {
  lbl_star!: Label;
  lbl_lv!: Label;
  /** Marks what is chosen. */
  img_E!: Node;
  icon!: Sprite;
  bg!: Sprite;
  effect_item: Sprite[] = [];

  EquipInfo: EquipInfo | null = null;
  isChose = false;

  refresh(piece: EquipInfo, isChosen = false): void {
    this.EquipInfo = piece;
    this.mark(isChosen);
    showEquip(this, piece);
    this._setbackAll();
  }

  showQualityEffect(): void {
    showGlow(this.effect_item, this.EquipInfo?.quality);
  }

  setChose(isChosen: boolean): void {
    this.isChose = isChosen;
  }

  private mark(isChosen: boolean): void {
    this.setChose(isChosen);
    this.img_E.active = isChosen;
  }

  /** Asks before a piece of value is chosen, not when it is left out again. */
  touchItem(): void {
    click();
    const piece = this.EquipInfo;
    if (!piece) return;
    const isValuable = piece.quality === bestQuality || piece.lv > 1 || piece.star > 1;
    if (!isValuable || this.isChose) return this.touchOk();
    // By the time of the answer the cell may show another piece.
    askToDecompose((isSure) => isSure && this.EquipInfo === piece && this.touchOk());
  }

  touchOk(): void {
    if (!this.EquipInfo) return;
    liveScreen('DecomposeEquipUI')?.choseItem(this.EquipInfo.specialId);
    this.mark(!this.isChose);
  }
}

register('delequip_item', delequip_item);
