/*
 * Shows one possible content of a box by its icon and quality frame, and opens the item's window
 * when tapped. refresh keeps the id as it was given, which touchItem later passes on.
 */
import { type Node, register, type Sprite } from 'engine';
import { deepClone } from 'client/Tool/define/values';
import { BaseScrollViewItem } from 'client/Tool/gameWork/BaseScrollViewItem';
import type { ItemRow } from 'client/Script/data/economy/rows';
import ItemExcel from 'client/Script/data/ItemExcel';
import { UIMgr } from 'client/Script/game/manager/UIMgr';
import { GamesUINameEnum } from 'client/Script/game/type/Enum';
import { click } from 'client/Script/game/util/click';
import { showPicture } from 'client/Script/game/util/showAsset';

/** One of the things that a box can give. */
export class shopDrawShow_item extends BaseScrollViewItem {
  id: number | string = 0;
  ItemInfo: ItemRow | undefined;

  icon!: Sprite;
  bg!: Sprite;
  effect: Node | null = null;
  effect_item: Sprite[] = [];

  refresh(id: number | string, isCentred = false): void {
    const row = ItemExcel.item[Number(id)];
    this.id = id;
    // A copy, so that changes made to ItemInfo do not reach the shared table.
    this.ItemInfo = deepClone(row);
    // An id without a row stops here: the id is already kept, but the pictures stay as they were.
    if (!row) return;
    showPicture(this.bg, `icon_quality${row.quality}`);
    showPicture(this.icon, row.icon);
    if (isCentred) this.icon.node.setPosition(0, 0);
  }

  touchItem(): void {
    click();
    const data = { id: this.id, num: 1 };
    UIMgr.SubSubUI(GamesUINameEnum.UI_ITEM, { data, opener: this });
  }
}

register('shopDrawShow_item', shopDrawShow_item);
