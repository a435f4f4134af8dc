import type { Node } from 'engine';

/** Nodes that wait outside the scene for their next use. */
export class NodePool {
  private readonly nodes = new Set<Node>();

  get size(): number {
    return this.nodes.size;
  }

  /** Holds a node, once. What plays on it rests. */
  put(node: Node): void {
    node.detach(false);
    this.nodes.add(node);
  }

  /** One of the held nodes, unless it has been destroyed meanwhile. */
  take(): Node | null {
    for (const node of this.nodes) {
      this.nodes.delete(node);
      if (node.valid) return node;
    }
    return null;
  }

  /** Destroys what is held. */
  clear(): void {
    for (const node of this.nodes) node.destroy();
    this.nodes.clear();
  }
}
