/*
 * Tells a view whether to draw again, by comparing size, anchor and version with the last call.
 * The new values are remembered at once, so a caller must act on true: the next call answers
 * false.
 */
import type { Node } from '../../scene/Node';

/** Remembers the node's fields that a look depends on. */
export class Seen {
  private version = -1;
  private width = 0;
  private height = 0;
  private anchorX = 0;
  private anchorY = 0;

  changed(node: Node, version: number): boolean {
    const { width, height, anchorX, anchorY } = node;
    if (
      version === this.version &&
      width === this.width &&
      height === this.height &&
      anchorX === this.anchorX &&
      anchorY === this.anchorY
    ) {
      return false;
    }
    Object.assign(this, { version, width, height, anchorX, anchorY });
    return true;
  }
}
