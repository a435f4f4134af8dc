/*
 * Shows one piece of equipment in a scroll list and opens its upgrade screen when touched.
 * `refresh` stores the piece, and the later calls read it from there. The cell itself serves as
 * the `EquipLook` that `showEquip` draws on.
 */
import { type Label, type Node, register, type Sprite } from 'engine';
import { BaseScrollViewItem } from 'client/Tool/gameWork/BaseScrollViewItem';
import type { EquipInfo } from 'client/Script/data/GameInfo';
import { UIMgr } from 'client/Script/game/manager/UIMgr';
import { click } from 'client/Script/game/util/click';
import { type EquipLook, showEquip } from './equipLook';
import { showGlow } from './showGlow';

/** A piece of equipment in the hangar's list. */
export class equip_item extends BaseScrollViewItem implements EquipLook {
  lbl_star!: Label;
  lbl_lv!: Label;
  /** Marks what is worn. */
  img_E!: Node;
  icon!: Sprite;
  bg!: Sprite;
  effect_item: Sprite[] = [];

  EquipInfo: EquipInfo | null = null;

  refresh(piece: EquipInfo): void {
    this.EquipInfo = piece;
    // `delequip_item` gives this mark another meaning and sets it again after this method has run.
    this.img_E.active = piece.dress;
    showEquip(this, piece);
    this._setbackAll();
  }

  /**
   * Repeats just the glow for the current piece; `refresh` has already shown it once through
   * `showEquip`.
   */
  showEffect(): void {
    showGlow(this.effect_item, this.EquipInfo?.quality);
  }

  touchItem(): void {
    click();
    UIMgr.SubUI('EquipUpUI', { data: this.EquipInfo?.specialId, opener: this });
  }
}

register('equip_item', equip_item);
