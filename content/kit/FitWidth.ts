import { Component, register } from 'engine';

/** Keeps its node's children in a centred row, and makes the row smaller when it outgrows its room. */
export class FitWidth extends Component {
  /** 0: no limit. */
  room = 0;
  gap = 2;

  override onEnable(): void {
    for (const child of this.node.children) child.on('size', this.place, this);
    this.place();
  }

  override onDisable(): void {
    for (const child of this.node.children) child.off('size', undefined, this);
  }

  place(): void {
    const shown = this.node.children.filter((child) => child.active);
    const width = shown.reduce((sum, child) => sum + child.width + this.gap, -this.gap);
    let left = -width / 2;
    for (const child of shown) {
      child.x = left + child.width * child.anchorX;
      left += child.width + this.gap;
    }
    this.node.scale = this.room ? Math.min(1, this.room / width) : 1;
  }
}

register('FitWidth', FitWidth);
