import { type Node, tween } from 'engine';

/** What a shader's properties are written to. */
export interface Material {
  setProperty(name: string, value: number): void;
}

/** A number that writes itself into the material whenever it changes. */
const propertyOf = (material: Material, name: string, from: number) => {
  let value = from;
  return {
    get value() {
      return value;
    },
    set value(next: number) {
      value = next;
      material.setProperty(name, next);
    },
  };
};

/** Moves a property from one value to another. */
export function runShader(
  material: Material | null,
  property: string,
  from: number,
  to: number,
  seconds = 1,
  done?: () => void,
): void {
  if (!material) return;
  const target = propertyOf(material, property, from);
  tween(target)
    .to(seconds, { value: to })
    .call(() => done?.())
    .start();
}

/** Moves a property there and back. */
export function runShaderAndBack(
  material: Material | null,
  property: string,
  from: number,
  to: number,
  seconds = 1,
  done?: () => void,
): void {
  if (!material) return;
  const target = propertyOf(material, property, from);
  tween(target)
    .to(seconds, { value: to })
    .to(seconds, { value: from })
    .call(() => done?.())
    .start();
}

/** Moves a property to and fro without end. The node's x carries the value, so the node moves with it. */
export function runShaderLoop(
  node: Node | null,
  material: Material | null,
  property: string,
  from: number,
  to: number,
  seconds = 1,
  done?: () => void,
): void {
  if (!node || !material) return;
  material.setProperty(property, from);
  const carrier = {
    get x() {
      return node.x;
    },
    set x(value: number) {
      node.x = value;
      material.setProperty(property, value);
    },
  };
  const loop = tween(carrier)
    .to(seconds, { x: to })
    .to(seconds, { x: from })
    .call(() => done?.());
  tween(node).then(loop).forever().start();
}
