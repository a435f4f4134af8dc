import { Component } from '../scene/Component';
import { director } from '../time/Director';

/** A component that shows something in its node's box, in its node's colour. */
export abstract class Look extends Component {
  /** Grows whenever something else must be drawn than before, the node's own fields apart. */
  version = 0;

  /** Asks for a redraw. */
  protected redraw(): void {
    this.version++;
    if (this.node) director.changed(this.node);
  }
}
