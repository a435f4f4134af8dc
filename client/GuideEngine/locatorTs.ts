import { director, Node } from 'engine';

interface Step {
  symbol: string;
  name: string;
}

/** Says which selector has led to no node in time. */
interface Failure {
  error: 'timeout';
  LocatorTs: string;
}
type Found = (error: Failure | null, node?: Node) => void;

const interval = 10;
const timeout = 5000;
const separators = /[/.>#,]/g;
const canvas = 'Canvas';

/**
 * Finds nodes by selectors: names joined by ">" (anywhere below, or the node itself), "/" (a child) or "." (what a
 * field of the node holds); "#" and "," lead nowhere else. A node that isn't there yet, or not active, is waited for.
 */
export const LocatorTs = {
  /** Answers what is there now, and calls back once the node can be used. */
  locateNode(
    root: Node,
    selector: string,
    callback?: Found,
    until = director.clock.now() + timeout,
  ): Node | null {
    const steps = this.parseSelector(selector);
    const node = steps.reduce<Node | null>((at, step) => at && this.follow(at, step), root);
    if (!callback) return node;
    if (node?.active) callback(null, node);
    else if (director.clock.now() > until || !root.valid) callback({ error: 'timeout', LocatorTs: selector });
    else director.clock.after(interval, () => this.locateNode(root, selector, callback, until));
    return node;
  },

  follow(node: Node, { symbol, name }: Step): Node | null {
    if (symbol === '>') return this.findNodeByName(node, name);
    if (symbol === '/') return node.children.find((child) => child.name === name) ?? null;
    if (symbol !== '.') return node;
    const held: unknown = Reflect.get(node, name);
    return held instanceof Node ? held : null;
  },

  parseSelector(selector: string): Step[] {
    const symbols = ['>', ...(selector.match(separators) ?? [])];
    return selector.split(separators).map((name, i) => ({ symbol: symbols[i], name: name.trim() }));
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

  /** The selector that leads to a node from the canvas. */
  getNodeFullPath(node: Node): string {
    const names: string[] = [];
    for (let at: Node | null = node; at && at.name !== canvas; at = at.parent) names.unshift(at.name);
    return names.join('/');
  },
};

Object.assign(globalThis, { LocatorTs });
