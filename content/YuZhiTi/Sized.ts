import { Component, register } from 'engine';
import { sizeOf } from 'content/quality';

/** Shows a weapon's picture as large as the weapon is good. */
export class Sized extends Component {
  /** The name of the shot, flash or hit in its table. */
  shown = '';
  axis: 'scale' | 'scaleX' = 'scale';

  override onEnable(): void {
    this.node[this.axis] = sizeOf(this.shown);
  }
}

register('Sized', Sized);
