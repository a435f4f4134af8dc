import { Component } from '../scene/Component';
import type { Node } from '../scene/Node';
import { register } from '../scene/registry';

export type LayoutKind = 'row' | 'column' | 'grid';

/** Places its node's active children side by side, below each other, or in rows that fill the width. */
export class Layout extends Component {
  static override order = 1000;

  kind: LayoutKind = 'row';
  gapX = 0;
  gapY = 0;
  paddingLeft = 0;
  paddingRight = 0;
  paddingTop = 0;
  paddingBottom = 0;
  /** The node takes the size of its content; a grid keeps its width. */
  resize = false;
  /** How children lie across the direction, or all of a grid in its width. */
  align: 'start' | 'center' | 'end' = 'center';

  /** The active children. Kept, as are the loops below, so that the work of each frame leaves no garbage. */
  private readonly shown: Node[] = [];

  /** Sets space between and around all children. */
  set gap(value: number) {
    this.gapX = this.gapY = value;
  }
  set padding(value: number) {
    this.paddingLeft = this.paddingRight = this.paddingTop = this.paddingBottom = value;
  }

  override onLoad(): void {
    this.update();
  }

  /** Runs in every frame; call it when sizes must be right at once. */
  override update(): void {
    const { children } = this.node;
    let count = 0;
    for (let i = 0; i < children.length; i++) {
      const child = children[i];
      if (!child.active) continue;
      child.getComponent(Layout)?.update();
      this.shown[count++] = child;
    }
    if (count < this.shown.length) this.shown.length = count;
    if (this.resize) this.fitNode();
    this.place();
  }

  /** Where the row ends that begins with a child. */
  private rowEnd(first: number): number {
    const { shown, kind, gapX } = this;
    if (kind === 'row') return shown.length;
    let end = first + 1;
    if (kind === 'column') return end;
    const room = this.node.width - this.paddingLeft - this.paddingRight + 0.01;
    let used = widthOf(shown[first]);
    while (end < shown.length && (used += gapX + widthOf(shown[end])) <= room) end++;
    return end;
  }

  private rowWidth(first: number, end: number): number {
    let width = this.gapX * Math.max(0, end - first - 1);
    for (let i = first; i < end; i++) width += widthOf(this.shown[i]);
    return width;
  }

  private rowHeight(first: number, end: number): number {
    let height = 0;
    for (let i = first; i < end; i++) height = Math.max(height, heightOf(this.shown[i]));
    return height;
  }

  private widest(): number {
    let widest = 0;
    for (let first = 0, end; first < this.shown.length; first = end) {
      end = this.rowEnd(first);
      widest = Math.max(widest, this.rowWidth(first, end));
    }
    return widest;
  }

  private fitNode(): void {
    const { node, shown, gapY } = this;
    let height = 0;
    for (let first = 0, end; first < shown.length; first = end) {
      end = this.rowEnd(first);
      height += this.rowHeight(first, end) + (first ? gapY : 0);
    }
    const width = this.kind === 'grid' ? node.width : this.widest() + this.paddingLeft + this.paddingRight;
    node.setSize(width, height + this.paddingTop + this.paddingBottom);
  }

  private place(): void {
    const { node, shown, kind, align } = this;
    const room = node.width - this.paddingLeft - this.paddingRight;
    const across = align === 'start' ? 0 : align === 'end' ? 1 : 0.5;
    const single = kind === 'row';
    const widest = kind === 'grid' ? this.widest() : 0;
    let top = (1 - node.anchorY) * node.height - this.paddingTop;
    for (let first = 0, end; first < shown.length; first = end) {
      end = this.rowEnd(first);
      // A lone row is centred in the node's height, others are as high as their highest child.
      const high = single ? node.height - this.paddingTop - this.paddingBottom : this.rowHeight(first, end);
      const spare = room - (widest || this.rowWidth(first, end));
      let left = this.paddingLeft - node.anchorX * node.width + (single ? 0 : spare * across);
      for (let i = first; i < end; i++) {
        const child = shown[i];
        const spareHeight = high - heightOf(child);
        const below = top - high + spareHeight * (single ? 1 - across : 0.5);
        moveTo(child, left + widthOf(child) * child.anchorX, below + heightOf(child) * child.anchorY);
        left += widthOf(child) + this.gapX;
      }
      top -= high + this.gapY;
    }
  }
}

const widthOf = (node: Node) => node.width * Math.abs(node.scaleX);
const heightOf = (node: Node) => node.height * Math.abs(node.scaleY);

/** A node that lies there already isn't marked as moved. */
function moveTo(node: Node, x: number, y: number): void {
  if (Math.abs(node.x - x) > 1e-6 || Math.abs(node.y - y) > 1e-6) node.setPosition(x, y);
}

register('Layout', Layout);
