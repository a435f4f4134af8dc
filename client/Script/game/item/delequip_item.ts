import { register } from 'engine';
import type { EquipInfo } from 'client/Script/data/GameInfo';
import { askToDecompose } from 'client/Script/game/ui/hangar/askToDecompose';
import { click } from 'client/Script/game/util/click';
import { liveScreen } from 'client/Script/game/util/liveScreen';
import { equip_item } from './equip_item';

const bestQuality = 4;

/** A piece of equipment that can be chosen to be taken apart. Its mark means that it is. */
export class delequip_item extends equip_item {
  isChose = false;

  override refresh(piece: EquipInfo, isChosen = false): void {
    super.refresh(piece);
    this.mark(isChosen);
  }

  showQualityEffect(): void {
    this.showEffect();
  }

  setChose(isChosen: boolean): void {
    this.isChose = isChosen;
  }

  private mark(isChosen: boolean): void {
    this.setChose(isChosen);
    this.img_E.active = isChosen;
  }

  /** Asks before a piece of value is chosen, not when it is left out again. */
  override touchItem(): void {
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
