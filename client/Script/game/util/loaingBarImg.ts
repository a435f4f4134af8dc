import { Component, register } from 'engine';

/** Rides on the end of a growing bar, whose node is its parent. */
export class loaingBarImg extends Component {
  override update(): void {
    if (this.node.parent) this.node.x = this.node.parent.width;
  }
}

register('loaingBarImg', loaingBarImg);
