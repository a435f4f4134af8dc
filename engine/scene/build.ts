import type { Component } from './Component';
import { Node } from './Node';
import type { ComponentClass } from './registry';

/** What a prefab may set on a node; `with` lists its components. */
export interface NodeProps extends Partial<
  Pick<
    Node,
    | 'x'
    | 'y'
    | 'z'
    | 'scale'
    | 'scaleX'
    | 'scaleY'
    | 'angle'
    | 'anchorX'
    | 'anchorY'
    | 'width'
    | 'height'
    | 'opacity'
    | 'color'
    | 'active'
    | 'zIndex'
    | 'group'
    | 'passesTouches'
    | 'unpaused'
  >
> {
  with?: Component[];
}

/** A node with its components and children: the word that prefabs are written with. */
export function node(name: string, props: NodeProps = {}, children: readonly (Node | null)[] = []): Node {
  const made = new Node(name);
  const { with: components, ...fields } = props;
  Object.assign(made, fields);
  for (const component of components ?? []) made.addComponent(component);
  for (const child of children) if (child) made.add(child);
  return made;
}

/** A component with its fields set: `part(bgMove, { speed: 80 })`. */
export function part<T extends Component>(type: ComponentClass<T>, fields: Partial<T> = {}): T {
  return Object.assign(new type(), fields);
}

/** Makes new copies of one node tree. Its name is the root node's. */
export interface Prefab {
  readonly name: string;
  create(): Node;
}

export const prefab = (name: string, create: () => Node): Prefab => ({ name, create });
