/*
 * Compares its node's width with the parent's on each update and writes only a difference.
 */
import { Component, register } from 'engine';

/** As wide as its parent. */
export class ParentWidth extends Component {
  override update(): void {
    const { width } = this.node.parent!;
    if (this.node.width !== width) this.node.width = width;
  }
}

register('ParentWidth', ParentWidth);
