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
    const children = this.node.children.filter((child) => child.active);
    for (const child of children) child.getComponent(Layout)?.update();
    const rows = this.rows(children);
    if (this.resize) this.fitNode(rows);
    this.place(rows);
  }

  private rows(children: Node[]): Node[][] {
    if (this.kind === 'row') return [children];
    if (this.kind === 'column') return children.map((child) => [child]);
    const room = this.node.width - this.paddingLeft - this.paddingRight + 0.01;
    const rows: Node[][] = [];
    let used = Infinity;
    for (const child of children) {
      const width = widthOf(child);
      if (used + this.gapX + width > room) {
        rows.push([child]);
        used = width;
      } else {
        rows.at(-1)!.push(child);
        used += this.gapX + width;
      }
    }
    return rows;
  }

  private rowWidth(row: Node[]): number {
    return sum(row.map(widthOf)) + this.gapX * Math.max(0, row.length - 1);
  }

  private fitNode(rows: Node[][]): void {
    const { node } = this;
    const width = Math.max(0, ...rows.map((row) => this.rowWidth(row)));
    const height = sum(rows.map(rowHeight)) + this.gapY * Math.max(0, rows.length - 1);
    node.setSize(
      this.kind === 'grid' ? node.width : width + this.paddingLeft + this.paddingRight,
      height + this.paddingTop + this.paddingBottom,
    );
  }

  private place(rows: Node[][]): void {
    const { x, y, width, height } = this.node.box;
    const room = width - this.paddingLeft - this.paddingRight;
    const across = { start: 0, center: 0.5, end: 1 }[this.align];
    const single = this.kind === 'row';
    const widest = Math.max(0, ...rows.map((row) => this.rowWidth(row)));
    let top = y + height - this.paddingTop;
    for (const row of rows) {
      // A lone row is centred in the node's height, others are as high as their highest child.
      const high = single ? height - this.paddingTop - this.paddingBottom : rowHeight(row);
      const spare = room - (this.kind === 'grid' ? widest : this.rowWidth(row));
      let left = x + this.paddingLeft + (this.kind === 'row' ? 0 : spare * across);
      for (const child of row) {
        const w = widthOf(child);
        const h = heightOf(child);
        const below = top - high + (high - h) * (single ? 1 - across : 0.5);
        moveTo(child, left + w * child.anchorX, below + h * child.anchorY);
        left += w + this.gapX;
      }
      top -= high + this.gapY;
    }
  }
}

const widthOf = (node: Node) => node.width * Math.abs(node.scaleX);
const heightOf = (node: Node) => node.height * Math.abs(node.scaleY);
const rowHeight = (row: Node[]) => Math.max(0, ...row.map(heightOf));
const sum = (values: number[]) => values.reduce((all, value) => all + value, 0);

/** Leaves a node unmarked that already lies there. */
function moveTo(node: Node, x: number, y: number): void {
  if (Math.abs(node.x - x) > 1e-6 || Math.abs(node.y - y) > 1e-6) node.setPosition(x, y);
}

register('Layout', Layout);
