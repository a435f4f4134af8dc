/*
 * Shows a reward as a picture with a count, on top of the motion and pooling of the common toast.
 */
import { register, Sprite } from 'engine';
import ItemExcel from 'client/Script/data/ItemExcel';
import { setPicture, showPicture } from 'client/Script/game/util/showAsset';
import { AlignmentArray } from 'client/Tool/AlignmentArray';
import { FloatingToast } from './FloatingToast';

/** An item's picture and count, floating over every screen for a moment. */
export class showIconReward extends FloatingToast {
  icon!: Sprite;

  override onLoad(): void {
    super.onLoad();
    this.icon = this.node.at('icon', Sprite);
  }

  override init(text: string, startY: number, itemId = 0): void {
    // A toast from the pool may still carry its last picture, so that is cleared before the new
    // one is asked for.
    setPicture(this.icon, '');
    showPicture(this.icon, ItemExcel.item[itemId]?.res);
    super.init(text, startY);
  }

  /**
   * Called from `super.init`, once `strlist` holds the new text. The count goes to the icon's
   * `AlignmentArray`, not to the label that the base class passes.
   */
  protected override write(): void {
    this.icon.getComponent(AlignmentArray)?.setString([this.strlist.str]);
  }
}

register('showIconReward', showIconReward);
