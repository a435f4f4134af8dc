import { Component, type Node, register } from 'engine';

/** Lets the fire of a blast grow only so far: of a vast one, the ring alone fills the screen. */
export class FireLimit extends Component {
  /** What burns, and how wide it is drawn. */
  parts: readonly (readonly [part: Node, size: number])[] = [];
  /** In times of that. */
  most = 1.6;

  override update(): void {
    const share = Math.min(1, this.most / this.node.scale);
    for (const [part, size] of this.parts) {
      if (part.width !== size * share) part.setSize(size * share, size * share);
    }
  }
}

register('FireLimit', FireLimit);
