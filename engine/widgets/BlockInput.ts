import { Component } from '../scene/Component';
import { register } from '../scene/registry';

/** Keeps touches that start on its node from what lies below. */
export class BlockInput extends Component {
  override onEnable(): void {
    this.node.on('touchstart', this.take, this);
  }

  override onDisable(): void {
    this.node.off('touchstart', this.take, this);
  }

  private take(): void {}
}

register('BlockInput', BlockInput);
