import { Mask, type Node, register, ScrollView } from 'engine';
import { PoolMgr } from 'client/Script/game/manager/PoolMgr';
import { prefabOf } from 'client/Script/game/util/prefabOf';
import { CellGrid } from './CellGrid';

/**
 * A long list or grid in a scroll view, with cells only where one looks. To show new data, set `totalCount`, forget
 * `lastContentY` and call `init`; the first time, `totalCount` alone is enough.
 */
export class viewListView extends CellGrid {
  /** Says what will come here, while there is nothing. */
  hint: Node | null = null;

  /** The place of each entry in the content. */
  itemList: { posx: number; posy: number }[] = [];
  /** The cell of each entry in view. */
  itemVisibleList = new Map<number, Node>();
  isinit = false;
  isLaidOut = false;
  /** The content's place at the last layout, in whole units. */
  lastContentY: number | undefined;

  override onLoad(): void {
    this.view = this.node.getComponentInChildren(Mask)?.node ?? null;
  }

  override start(): void {
    const isMeasured = this.measure();
    this.scrollView = this.getComponent(ScrollView);
    if (!isMeasured || !this.scrollView) return;
    this.content = this.scrollView.content;
    this.content?.clearChildren();
    this.node.on('scrolling', this.onListScroll, this);
    // A larger window shows more cells.
    this.view?.on('size', this.refill, this);
    this.init();
  }

  /** Without a prefab of its own, the list takes the loaded one that is named like its pool. */
  private measure(): boolean {
    this.prefab ??= prefabOf(`item/${this.poolKey}`);
    const cell = PoolMgr.get(this.prefab, null, this.poolKey);
    if (!cell) {
      console.error(`The cell ${this.poolKey} is not loaded`);
      return false;
    }
    this.itemWidth = cell.width;
    this.itemHeight = cell.height;
    PoolMgr.put(cell, this.poolKey);
    return true;
  }

  /** Shows the entries anew. Before the list has started there is nothing to do: it lays itself out then. */
  init(): void {
    if (!this.content) return;
    if (this.isLaidOut) this.onListScroll();
    else if (this.initParam()) {
      this.addItems();
      this.isLaidOut = true;
    }
  }

  private refill(): void {
    this.lastContentY = undefined;
    this.init();
  }

  /** Lays the content out for the first time. False when nothing masks it. */
  initParam(): boolean {
    this.content!.clearChildren();
    const mask = this.findView();
    if (!mask) {
      console.error(`The list ${this.node.name} needs a child with a mask`);
      return false;
    }
    this.layOut(mask);
    return true;
  }

  addItems(): void {
    this.itemVisibleList.clear();
    this.itemList = [];
    this.addSlots();
    this.scheduleOnce(() => {
      this.isinit = true;
      this.updateItem();
    });
  }

  /** The first look at what is in view. */
  updateItem(): void {
    if (this.isinit) this.showCells(false);
  }

  /** Follows the content: every whole unit that it moves shows all cells in view anew. */
  onListScroll(): void {
    const content = this.content!;
    const place = () => Math.floor(this.isVertical ? content.y : content.x);
    if (place() === this.lastContentY) return;
    this.updatePos();
    this.lastContentY = place();
    this.showCells(true);
  }

  /** Makes room for `totalCount` entries. */
  updatePos(): void {
    const before = this.contentSize;
    this.resize();
    this.addSlots();
    if (this.contentSize < before) this.scrollBack();
  }

  /** A list that has become shorter may have been scrolled beyond its new end. */
  private scrollBack(): void {
    const { content, extent, contentSize } = this;
    const end = Math.max(0, contentSize - extent);
    if (this.scrolled <= end) return;
    if (this.isVertical) content!.y = extent / 2 + end;
    else content!.x = -extent / 2 - end;
  }

  /** Places depend on the index alone: those that are there stay. */
  private addSlots(): void {
    const { itemList, cellNum } = this;
    while (itemList.length < this.needCount * cellNum) {
      const { x: posx, y: posy } = this.placeOf(itemList.length);
      itemList.push({ posx, posy });
    }
  }

  /** The visible length along the way of the content. */
  private get extent(): number {
    const view = this.view!;
    return this.isVertical ? view.height : view.width;
  }

  /** How far the content has moved on. */
  private get scrolled(): number {
    const { content, extent } = this;
    return this.isVertical ? content!.y - extent / 2 : -extent / 2 - content!.x;
  }

  private showCells(again: boolean): void {
    const { scrolled, itemSize, cellNum, itemVisibleList: cells } = this;
    // A row that only touches the edge of the view counts.
    const first = Math.max(0, Math.ceil(scrolled / itemSize - 1)) * cellNum;
    const inView = (Math.floor((scrolled + this.extent) / itemSize) + 1) * cellNum;
    // `totalCount` may have grown since the last layout.
    const end = Math.min(inView, this.totalCount, this.itemList.length);
    for (const index of [...cells.keys()]) if (index < first || index >= end) this.giveBack(index);
    for (let index = first; index < end; index++) {
      const cell = cells.get(index);
      if (cell?.parent !== this.content) this.createItem(this.content!, index);
      else if (again) this.show(cell, index);
    }
  }

  createItem(parent: Node, index: number): void {
    const cell = PoolMgr.get(this.prefab!, parent, this.poolKey);
    const { posx, posy } = this.itemList[index];
    cell.setPosition(posx, posy);
    cell.name = `${this.poolKey}_${index}`;
    this.itemVisibleList.set(index, cell);
    this.show(cell, index);
  }

  /** The cell gets back the name by which its next user files it. */
  private giveBack(index: number): void {
    const cell = this.itemVisibleList.get(index)!;
    this.itemVisibleList.delete(index);
    if (cell.parent !== this.content) return;
    cell.name = this.poolKey;
    PoolMgr.put(cell, this.poolKey);
  }
}

register('viewListView', viewListView);
