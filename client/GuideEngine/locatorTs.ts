import { director, type Node } from 'engine';

interface Step {
  symbol: string;
  name: string;
}

/** Called with the node, or with none when it has not shown up in time. */
type Found = (node: Node | null) => void;

const interval = 10;
const timeout = 5000;

/**
 * Finds nodes by selectors: names joined by ">" (anywhere below, or the node itself) or "/" (a child). A node that
 * isn't there yet, or not active, is waited for.
 */
export const LocatorTs = {
  locateNode(root: Node, selector: string, found: Found, until = director.clock.now() + timeout): void {
    const node = this.find(root, selector);
    if (node?.active) found(node);
    else if (director.clock.now() > until || !root.valid) {
      console.warn('The guide finds no', selector);
      found(null);
    } else director.clock.after(interval, () => this.locateNode(root, selector, found, until));
  },

  find(root: Node, selector: string): Node | null {
    return this.parseSelector(selector).reduce<Node | null>(
      (at, { symbol, name }) => (symbol === '/' ? (at?.find(name) ?? null) : this.findNodeByName(at, name)),
      root,
    );
  },

  parseSelector(selector: string): Step[] {
    return [...selector.matchAll(/([/>]?)([^/>]*)/g)]
      .filter(([whole]) => whole)
      .map(([, symbol, name]) => ({ symbol: symbol || '>', name: name.trim() }));
  },

  /** The first node of a name, this one included, depth first. */
  findNodeByName(node: Node | null, name: string): Node | null {
    if (!node || node.name === name) return node;
    for (const child of node.children) {
      const found = this.findNodeByName(child, name);
      if (found) return found;
    }
    return null;
  },
};
