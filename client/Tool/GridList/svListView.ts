import { Mask, type Node, register } from 'engine';
import { RecyclingList } from './RecyclingList';

/**
 * A recycling list whose cells go back to the pool of their own name. `reload` shows the entries anew. No screen has
 * one yet.
 */
export class svListView extends RecyclingList {
  override start(): void {
    this.build();
  }

  clear(): void {
    for (const cell of this.items) this.putItem(cell);
    this.items = [];
  }

  protected override findView(): Node | null {
    return this.node.getComponentInChildren(Mask)?.node ?? null;
  }

  addItem(node: Node): void {
    this.attachItem(node);
  }

  /** Goes back to the start, with the same cells. */
  reload(): void {
    this.scrollView?.stop();
    this.reUpdateItem();
  }

  reUpdateItem(): void {
    const { items, cellNum } = this;
    if (!this.scrollView || !items.length) return;
    this.resize();
    this.scrollView.scrollTo({ x: 0, y: 1 });
    this.position_front = 0;
    this.position_back = items.length / cellNum - 1;
    this.lastContentPos = 0;
    const isShort = this.totalCount <= items.length;
    items.forEach((cell, index) => {
      this.setSlot(cell, index);
      this.setItemActive(cell, !isShort || index < this.totalCount);
      this.show(cell, index);
    });
  }

  remove(): void {}
}

register('svListView', svListView);
