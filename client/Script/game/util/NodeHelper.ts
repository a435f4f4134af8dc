import { Component, type Lookup, type Node, register, TextLook } from 'engine';

/** The base of screens and list cells, which find their parts below the own node. */
export class NodeHelper extends Component {
  /** The node at a path of child names, "all/edPassword", if it is there. */
  f(path: string): Node | null {
    return this.node.find(path);
  }

  /** The component on the node at a path. Says so when there is none. */
  fc<T extends Component>(path: string, type: Lookup<T>): T | null {
    if (!path || !type) {
      console.warn('fc needs a path and a component type', path);
      return null;
    }
    const node = this.f(path);
    if (!node) {
      console.warn(`${this.node.name} has no node ${path}`);
      return null;
    }
    const component = node.getComponent(type);
    if (!component) console.warn(`${this.node.name}/${path} lacks the component`, type);
    return component;
  }

  /** The node at a path, or its component of a type. Throws when there is none. */
  at(path: string): Node;
  at<T extends Component>(path: string, type: Lookup<T>): T;
  at(path: string, type?: Lookup<Component>): Node | Component {
    return type ? this.node.at(path, type) : this.node.at(path);
  }

  /** Writes into the label at a path. */
  write(path: string, text: string | number): void {
    this.at(path, TextLook).text = text;
  }
}

register('NodeHelper', NodeHelper);
