import { type Label, type Node, Particles, register, Sprite } from 'engine';
import { formatBigNumber } from 'client/Tool/define/numbers';
import { BaseScrollViewItem } from 'client/Tool/gameWork/BaseScrollViewItem';
import type { ItemRow } from 'client/Script/data/economy/rows';
import { shardTab } from 'client/Script/data/itemIds';
import ItemExcel from 'client/Script/data/ItemExcel';
import { UIMgr } from 'client/Script/game/manager/UIMgr';
import { GamesUINameEnum } from 'client/Script/game/type/Enum';
import { click } from 'client/Script/game/util/click';
import { ResUtil } from 'client/Script/game/util/ResUtil';
import { showPicture } from 'client/Script/game/util/showAsset';
import { showGlow } from './showGlow';

/** What a cell shows. Tables hand over texts, the server numbers. */
export interface ItemEntry {
  id: number | string;
  num: number | string;
}

const effect = 'rewardUI_Item_Light';
/** Colour of the light, by quality. */
const lights = [0xffffff, 0x78f0ff, 0x5a87ff, 0xc864ff, 0xffff50];

/** An item and its count, wherever one is shown outside battle. */
export class item_item extends BaseScrollViewItem {
  item: ItemEntry | null = null;
  ItemInfo: ItemRow | undefined;

  lbl_num!: Label;
  /** Marks a shard. */
  img_E!: Node;
  icon!: Sprite;
  bg!: Sprite;
  /** Where the light of a new reward plays. */
  effect!: Node;
  /** Lights of the better qualities: the first one is that of the best. */
  effect_item: Sprite[] = [];

  refresh(data: ItemEntry): void {
    this.item = data;
    this.ItemInfo = ItemExcel.item[data.id];
    const { ItemInfo: row, img_E: shard, lbl_num: label } = this;
    if (!row) return;
    shard.active = row.tabType === shardTab;
    label.text = formatBigNumber(Number(data.num));
    label.node.active = true;
    showPicture(this.bg, `icon_quality${row.quality}`);
    if (!row.icon) console.warn('item no icon for', data.id);
    showPicture(this.icon, row.icon);
    this.updateQualityEffect();
  }

  updateQualityEffect(): void {
    showGlow(this.effect_item, this.ItemInfo?.quality);
  }

  /** Light in the colour of the quality. */
  playEffect(): void {
    const light = ResUtil.playEffect(effect, this.effect);
    if (!light) return;
    const color = lights[this.ItemInfo?.quality ?? 0] ?? lights[0];
    for (const { node } of light.getComponentsInChildren(Sprite)) node.color = color;
    for (const particles of light.getComponentsInChildren(Particles)) {
      if (particles.data) particles.data = { ...particles.data, startColor: color, endColor: color };
    }
  }

  touchItem(): void {
    click();
    UIMgr.SubSubUI(GamesUINameEnum.UI_ITEM, { data: this.item, opener: this });
  }
}

register('item_item', item_item);
