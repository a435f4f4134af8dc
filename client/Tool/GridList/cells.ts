import { type Component, Mask, type Node, runTap, type Tap } from 'engine';

/** What a list calls on its screen. Without a node in the record, it is found above the list. */
export type Delegate = Tap | null;

export function callDelegate(list: Component, delegate: Delegate, ...args: unknown[]): void {
  if (delegate?.operation) runTap(delegate, list.node.parent, list, ...args);
}

/** The child that shows part of the content. */
export const maskedChild = (node: Node): Node | null =>
  node.children.find((child) => child.getComponent(Mask)) ?? null;

/** How many cells stand side by side. */
export const cellsAcross = (room: number, pitch: number): number => Math.max(1, Math.floor(room / pitch));
