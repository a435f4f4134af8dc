import { type Node, register, tween } from 'engine';
import { deepClone } from 'client/Tool/define/values';
import type { Reward } from 'client/Script/data/GameInfo';
import ItemExcel from 'client/Script/data/ItemExcel';
import { addCell } from 'client/Script/game/item/addCell';
import type { item_item } from 'client/Script/game/item/item_item';
import { TemplateUI } from './TemplateUI';

/** Panels of the item details. */
export enum ItemPanelEnum {
  None = 0,
  usePanel = 1,
  jumpPanel = 2,
}

export const inRow = 4;
const rowHeight = 182;
const startHeight = 650;
/** Seconds that each cell takes, one after the other. */
export const popTime = 0.06;
const growTime = 0.1;

/** The base of screens that show what the player gets, in cells that pop in one by one. */
export class RewardBaseUI extends TemplateUI {
  declare ui_data?: readonly Reward[];

  itemPrefabName = 'item_item';
  content!: Node;
  MAX_REWARD = 0;
  /** Height of the first of several rows. */
  startY = -110;
  /** Places of the cells in a row, by their number. */
  posXList: Record<number, number[]> = {
    0: [],
    1: [0],
    2: [-112, 112],
    3: [-202, 0, 202],
    4: [-285, -95, 95, 285],
  };
  /** 1: a single row in the middle; 2: rows of four from the top. */
  layoutType?: 1 | 2;

  override onLoad(): void {
    this.content = this.at('sv/view/content');
  }

  override initUI(): void {
    if (!Array.isArray(this.ui_data)) return;
    this.MAX_REWARD = this.ui_data.length;
    this.playEffect();
  }

  playEffect(): void {
    if (!this.MAX_REWARD) return;
    this.content.clearChildren(true);
    this.layoutType = this.MAX_REWARD <= inRow ? 1 : 2;
    this.layoutRewards(this.sortRewardList(deepClone([...this.ui_data!])));
  }

  /** Sorts the list itself: by the items' type, the best of each first. */
  sortRewardList(list: Reward[] = []): Reward[] {
    const row = ({ id }: Reward) => ItemExcel.item[id];
    return list.sort(
      (a, b) => (row(a)?.type ?? 0) - (row(b)?.type ?? 0) || (row(b)?.quality ?? 0) - (row(a)?.quality ?? 0),
    );
  }

  layoutRewards(list: readonly Reward[]): void {
    const { content } = this;
    content.height = startHeight;
    list.forEach((reward, i) => {
      const cell = addCell(this.itemPrefabName, content);
      if (!cell) return;
      cell.setPosition(this.placeOf(i, list.length));
      // A cell from the pool still shows its last item.
      Object.assign(cell, { scale: 0, opacity: 0, takesTouches: false });
      tween(cell)
        .delay(popTime * i)
        .to(popTime, { scale: 1 })
        .call(() => this.fill(cell, reward))
        .start();
    });
  }

  private placeOf(i: number, count: number): { x: number; y: number } {
    if (this.layoutType === 1) return { x: this.posXList[count][i], y: -startHeight / 2 };
    return { x: this.posXList[inRow][i % inRow], y: this.startY - rowHeight * Math.floor(i / inRow) };
  }

  private fill(cell: Node, reward: Reward): void {
    Object.assign(cell, { opacity: 255, takesTouches: true });
    const item = cell.getComponent<item_item>('item_item');
    item?.refresh(reward);
    item?.playEffect();
    const { content } = this;
    if (this.layoutType !== 2 || Math.abs(cell.y) + rowHeight / 2 <= content.height) return;
    content.height += rowHeight;
    tween(content).by(growTime, { y: rowHeight }).start();
  }

  touchEnd(): void {
    this.content.clearChildren(true);
    this.closeUI();
  }

  override touchClose(): void {
    this.touchEnd();
  }

  /** Also for screens that close without a tap: an opening without rewards leaves the cells as they are. */
  override finishCloseUI(cb?: (() => void) | null): void {
    this.content.clearChildren(true);
    super.finishCloseUI(cb);
  }
}

register('RewardBaseUI', RewardBaseUI);
