import { Component, Mask, type Node, type Prefab, runTap, type ScrollView, type Tap } from 'engine';

/**
 * What the lists share: cells that stand in rows in the content of a scroll view. "Row" stands for a line of cells across
 * the way of the content.
 */
export abstract class CellGrid extends Component {
  /** What new cells are made from. */
  prefab: Prefab | null = null;
  /** Name of the cells' pool. */
  poolKey = '';
  /** Called with (list, index, cell) to show an entry in a cell; also again for the same entry. */
  delegate: Tap | null = null;
  /** Number of entries. */
  totalCount = 0;
  spaceX = 5;
  spaceY = 5;

  scrollView: ScrollView | null = null;
  content: Node | null = null;
  view: Node | null = null;
  itemWidth = 0;
  itemHeight = 0;
  /** From row to row, gap included. */
  itemSize = 0;
  /** From cell to cell in a row. */
  spaceSize = 0;
  /** Cells in a row. */
  cellNum = 1;
  /** Rows that the entries need. */
  needCount = 0;
  contentSize = 0;

  protected get isVertical(): boolean {
    return this.scrollView!.vertical;
  }

  /** The child that shows part of the content. */
  protected findView(): Node | null {
    return this.node.children.find((child) => child.getComponent(Mask)) ?? null;
  }

  protected show(cell: Node, index: number): void {
    this.call(this.delegate, index, cell);
  }

  /** Calls an operation of the screen. Without a node in the record, it is found above the list. */
  protected call(tap: Tap | null, ...args: unknown[]): void {
    if (tap?.operation) runTap(tap, this.node.parent, this, ...args);
  }

  /** Lays the content out in the part of it that shows, from its start. */
  protected layOut({ width, height }: Node): void {
    const content = this.content!;
    const [pitchX, pitchY] = [this.itemWidth + this.spaceX, this.itemHeight + this.spaceY];
    if (this.isVertical) {
      [this.itemSize, this.spaceSize] = [pitchY, pitchX];
      content.width = width;
      content.setAnchor(0.5, 1);
      content.setPosition(0, height / 2);
    } else {
      [this.itemSize, this.spaceSize] = [pitchX, pitchY];
      content.height = height;
      content.setAnchor(0, 0.5);
      content.setPosition(-width / 2, 0);
    }
    this.cellNum = Math.max(1, Math.floor((this.isVertical ? width : height) / this.spaceSize));
    this.resize();
  }

  /** Where an entry stands in the content: rows one after the other, each in the middle of the way. */
  protected placeOf(index: number): { x: number; y: number } {
    const along = this.itemSize * (Math.floor(index / this.cellNum) + 0.5);
    const across = this.spaceSize * ((index % this.cellNum) - (this.cellNum - 1) / 2);
    return this.isVertical ? { x: across, y: -along } : { x: along, y: -across };
  }

  /** Makes room for all entries. */
  protected resize(): void {
    this.needCount = Math.ceil(this.totalCount / this.cellNum);
    this.contentSize = this.needCount * this.itemSize;
    if (this.isVertical) this.content!.height = this.contentSize;
    else this.content!.width = this.contentSize;
  }
}
