import { Button, director, Label, Node, screen, Sprite } from 'engine';

const white = 0xffffff;
const dark = 0x7d7d7d;
const dim = 0xb9b9b9;

/** Greys every sprite on the node and below it, or gives it its colours back. */
export function setAllGrey(node: Node, grey = true): void {
  const sprite = node.getComponent(Sprite);
  if (sprite) sprite.gray = grey;
  for (const child of node.children) setAllGrey(child, grey);
}

/** Darkens the node, its children and their children; deeper ones keep their colour. */
export function setAllDark(node: Node, isDark = true, withLabels = false): void {
  setNodeDark(node, isDark, withLabels);
  for (const child of node.children) {
    for (const grandchild of child.children) setNodeDark(grandchild, isDark, withLabels);
    setNodeDark(child, isDark, withLabels);
  }
}

export function setNodeDark(node: Node, isDark: boolean, withLabels = false): void {
  if (withLabels || !node.getComponent(Label)) node.color = isDark ? dark : white;
}

export function setButtonEnable(node: Node, enabled: boolean): void {
  const button = node.getComponent(Button);
  if (!button) return;
  button.interactable = enabled;
  node.color = enabled ? white : dim;
}

export function setButtonOpacity(node: Node, enabled: boolean): void {
  const button = node.getComponent(Button);
  if (!button) return;
  button.interactable = enabled;
  node.opacity = enabled ? 255 : 125;
}

/** Lays the label out now, so that its node's size fits the new text within this frame. */
export const reFashLabel = (label: Label): void => label.layout();

const persistentName = 'PersistRoot';
const persistent = new Set<Node>();

/** Keeps a node when another scene runs; makes one, as large as the window, if none is given. */
export function createPersistRootNode(node = makeRoot()): Node {
  if (!director.beforeFrame.includes(moveAlong)) director.beforeFrame.push(moveAlong);
  persistent.add(node);
  return node;
}

function makeRoot(): Node {
  const root = new Node(persistentName);
  root.setSize(screen.width, screen.height);
  director.root?.add(root);
  return root;
}

function moveAlong(): void {
  for (const node of persistent) {
    if (!node.valid) persistent.delete(node);
    else if (!director.root?.contains(node)) director.root?.add(node);
  }
}

export function removePersistRootNode(node?: Node | null): void {
  const kept = node ?? director.root?.children.find((child) => child.name === persistentName);
  if (kept) persistent.delete(kept);
}
