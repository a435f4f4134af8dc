import { register, Sprite } from 'engine';
import ItemExcel from 'client/Script/data/ItemExcel';
import { ResMgr } from 'client/Script/game/manager/ResMgr';
import { AlignmentArray } from 'client/Tool/AlignmentArray';
import { FloatingToast } from './FloatingToast';

/** An item's picture and count, floating over every screen for a moment. */
export class showIconReward extends FloatingToast {
  icon!: Sprite;
  /** Counts the shows: a picture that comes too late belongs to an earlier one. */
  private show = 0;

  override onLoad(): void {
    super.onLoad();
    this.icon = this.node.at('icon', Sprite);
  }

  override init(text: string, startY: number, itemId?: number): void {
    this.showIcon(itemId);
    super.init(text, startY);
  }

  private showIcon(itemId?: number): void {
    this.icon.picture = '';
    const show = ++this.show;
    const picture = itemId ? ItemExcel.item[itemId]?.res : undefined;
    if (!picture) return;
    ResMgr.ins.getResForBundle(String(picture), undefined, 'picture', (loaded) => {
      if (show === this.show && this.valid) this.icon.picture = loaded;
    });
  }

  protected override write(): void {
    this.icon.getComponent(AlignmentArray)?.setString([this.strlist.str]);
  }
}

register('showIconReward', showIconReward);
