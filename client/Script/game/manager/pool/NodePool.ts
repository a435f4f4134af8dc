import type { Node } from 'engine';

/** Nodes that wait outside the scene for their next use. */
export class NodePool {
  private readonly nodes: Node[] = [];

  get size(): number {
    return this.nodes.length;
  }

  /** Holds a node, once. What plays on it rests. */
  put(node: Node): void {
    node.detach(false);
    if (!this.nodes.includes(node)) this.nodes.push(node);
  }

  /** One of the held nodes, unless it has been destroyed meanwhile. */
  take(): Node | null {
    let node = this.nodes.shift();
    while (node && !node.valid) node = this.nodes.shift();
    return node ?? null;
  }

  /** Destroys what is held. */
  clear(): void {
    for (const node of this.nodes.splice(0)) node.destroy();
  }
}
