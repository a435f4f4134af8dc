import { Component, register } from 'engine';

/** Lifts its node above its siblings. No prefab carries it yet. */
export class upIIndex extends Component {
  drawOrder = 2;

  override start(): void {
    this.node.zIndex = this.drawOrder;
  }
}

register('upIIndex', upIIndex);
