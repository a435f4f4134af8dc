import { type Node, runTap, ScrollView, type Tap } from 'engine';
import { PoolMgr } from 'client/Script/game/manager/PoolMgr';
import { CellGrid } from './CellGrid';

/**
 * What `svListView` and `GridListView` share: a block of rows that covers the view and one row more. A row that has
 * left the view moves to the other end of the block and shows the entries that come next there. `reset` changes the
 * number of entries.
 */
export abstract class RecyclingList extends CellGrid {
  /** Called with (list) when the cells have been made. */
  initFinish: Tap | null = null;
  /** Called with (cell) for each cell by `updateItems`. */
  delegateUpdate: Tap | null = null;

  /** The cells, row after row. */
  items: Node[] = [];
  /** The visible length and one row more. */
  bufferSize = 0;
  /** A row moves when it is further than this from the middle of the view. */
  bufferZone = 0;
  /** How far it moves. */
  offset = 0;
  /** The rows that the first and the last row of the block show. */
  position_front = 0;
  position_back = 0;
  lastContentPos = 0;

  /** Gives all cells back. */
  abstract clear(): void;

  protected build(): void {
    this.scrollView = this.getComponent(ScrollView);
    if (!this.scrollView || !this.prefab) return;
    this.content = this.scrollView.content;
    this.content?.clearChildren();
    this.node.on('scrolling', this.updateItem, this);
    this.init();
  }

  override onDestroy(): void {
    this.clear();
  }

  /** Shows this many entries, from the first one. */
  reset(count: number): void {
    this.scrollView?.stop();
    this.clear();
    this.totalCount = count;
    this.init();
  }

  /** Asks the screen to refresh every cell, hidden ones too. */
  updateItems(): void {
    const { delegateUpdate } = this;
    if (!delegateUpdate?.operation) return;
    for (const cell of this.items) runTap(delegateUpdate, this.node.parent, cell);
  }

  putItem(node: Node): void {
    PoolMgr.put(node);
  }

  getItem(): Node | null {
    if (this.poolKey) return this.getPoolItem(this.poolKey);
    console.error(`The list ${this.node.name} has no poolKey`);
    return null;
  }

  getPoolItem(key: string): Node | null {
    return PoolMgr.get(this.prefab, null, key);
  }

  init(): void {
    if (this.initParam()) this.addItems();
    else this.finish();
  }

  // --- cells: all that places, shows or hides them goes through these ---

  setItemPosition(node: Node, x: number, y: number): void {
    node.setPosition(x, y);
  }
  setItemPositionX(node: Node, x: number): void {
    node.x = x;
  }
  setItemPositionY(node: Node, y: number): void {
    node.y = y;
  }
  setItemActive(node: Node, active: boolean): void {
    node.active = active;
  }

  /** Takes a new cell in. */
  attachItem(node: Node): void {
    if (node.parent) this.setItemActive(node, true);
    else this.content!.add(node);
  }

  getPositionInView(node: Node): { x: number; y: number } {
    return this.node.toLocal(node.parent!.toWorld(node.position));
  }

  // --- layout ---

  private get contentPos(): number {
    return this.isVertical ? this.content!.y : this.content!.x;
  }

  /** Measures everything and goes back to the start. False when the list can't show anything. */
  initParam(): boolean {
    this.position_back = -1;
    this.position_front = 0;
    this.itemSize = 0;
    const view = (this.view = this.findView());
    if (!view) console.error('不能没有Mask组件');
    if (!view || !this.content || !this.measure()) return false;
    this.layOut(view);
    this.bufferSize = (this.isVertical ? view.height : view.width) + this.itemSize;
    this.scrollView!.scrollTo({ x: 0, y: 1 });
    this.lastContentPos = this.contentPos;
    return true;
  }

  private measure(): boolean {
    const sample = this.getItem();
    if (!sample) return false;
    this.itemWidth = sample.width;
    this.itemHeight = sample.height;
    this.putItem(sample);
    return true;
  }

  addItems(): void {
    const { cellNum } = this;
    // No more than there are entries for.
    const heldRows = Math.min(Math.ceil(this.bufferSize / this.itemSize), this.needCount);
    for (let row = 0; row < heldRows; row++) {
      this.position_back++;
      for (let column = 0; column < cellNum; column++) {
        const cell = this.getItem()!;
        this.attachItem(cell);
        this.items.push(cell);
        const index = this.position_back * cellNum + column;
        if (index >= this.totalCount) this.setItemActive(cell, false);
        else {
          this.setSlot(cell, index);
          this.show(cell, index);
        }
      }
    }
    this.offset = this.itemSize * heldRows;
    this.bufferZone = this.bufferSize / 2;
    this.finish();
  }

  protected setSlot(cell: Node, index: number): void {
    const { x, y } = this.placeOf(index);
    this.setItemPosition(cell, x, y);
  }

  protected finish(): void {
    this.call(this.initFinish);
  }

  // --- scrolling ---

  updateItem(): void {
    const { content, lastContentPos } = this;
    if (!content) return;
    const { contentPos } = this;
    const toStart = this.isVertical ? contentPos < lastContentPos : contentPos > lastContentPos;
    // A long jump passes several blocks.
    while (this.moveRows(toStart));
    this.lastContentPos = contentPos;
    if (content.y < 0) content.y = 0;
  }

  /** Moves each row that has gone too far, once. False when there was none. */
  private moveRows(toStart: boolean): boolean {
    const { items, cellNum } = this;
    let moved = false;
    for (let i = 0; i < items.length; i += cellNum) {
      if (!this.isDue(items[i], toStart)) continue;
      this.moveRow(items.slice(i, i + cellNum), toStart);
      moved = true;
    }
    return moved;
  }

  /** Whether a row is out of view and has a place to go to. */
  private isDue(first: Node, toStart: boolean): boolean {
    const { isVertical, bufferZone, offset } = this;
    const inView = this.getPositionInView(first);
    // Both count onwards along the way of the content.
    const ahead = isVertical ? -inView.y : inView.x;
    const place = isVertical ? -first.y : first.x;
    return toStart
      ? ahead > bufferZone && place - offset > 0
      : ahead < -bufferZone && place + offset < this.contentSize;
  }

  private moveRow(row: readonly Node[], toStart: boolean): void {
    const step = toStart ? -1 : 1;
    this.position_front += step;
    this.position_back += step;
    // Several rows may move at once, in any order: what each shows follows from its place.
    const place = (this.isVertical ? -row[0].y : row[0].x) + step * this.offset;
    const shown = Math.round(place / this.itemSize - 0.5);
    row.forEach((cell, column) => {
      if (this.isVertical) this.setItemPositionY(cell, cell.y - step * this.offset);
      else this.setItemPositionX(cell, cell.x + step * this.offset);
      const index = shown * this.cellNum + column;
      const isUsed = index < this.totalCount;
      if (cell.active !== isUsed) this.setItemActive(cell, isUsed);
      if (isUsed) this.show(cell, index);
    });
  }

  /** `seconds` on the way; 0 is at once. */
  scrollToRow(row: number, seconds = 1): void {
    const along = row * this.itemSize;
    this.scrollView?.scrollToOffset(this.isVertical ? { x: 0, y: along } : { x: along, y: 0 }, seconds);
  }

  scrollToBottom(seconds = 1): void {
    this.scrollView?.scrollToBottom(seconds);
  }

  scrollToTop(seconds = 1): void {
    this.scrollView?.scrollToTop(seconds);
  }
}
