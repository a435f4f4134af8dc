import type { Node } from 'engine';
import { PoolMgr } from 'client/Script/game/manager/PoolMgr';
import { addCell } from './addCell';
import type { item_item, ItemEntry } from './item_item';

/** The cells are drawn at this share of their size. */
const shown = 0.6;

/** Adds a small cell for each item. */
export function addItems(parent: Node, items: readonly ItemEntry[]): Node[] {
  return items.flatMap((item) => {
    const cell = addCell('item_task', parent);
    cell?.getComponent<item_item>('item_item')?.refresh(item);
    return cell ?? [];
  });
}

/** Fills the content of a scroll view with a row of items, from the left. */
export function showItemRow(content: Node, items: readonly ItemEntry[]): Node[] {
  const gap = 10;
  const cells = addItems(content, items);
  cells.forEach((cell, i) => {
    const step = shown * cell.width + gap;
    cell.setPosition((shown * cell.width) / 2 + i * step, 0);
    content.width = (i + 1) * step;
  });
  return cells;
}

/** Where a preview stands. */
export interface PreviewPlace {
  x: number;
  /** The edge that stays at `x`: 0 the left one, 0.5 the middle, 1 the right one. */
  anchorX: number;
  /** The first item stands at the right. */
  toLeft?: boolean;
}

/** Shows in a popup what a chest holds. */
export function showPreview(popup: Node, items: readonly ItemEntry[], place: PreviewPlace): Node[] {
  const gap = 8;
  hidePreview(popup);
  popup.anchorX = place.anchorX;
  popup.x = place.x;
  // First of all: the popup's frame finds its place when it becomes active.
  popup.active = true;
  const cells = addItems(popup, items);
  if (!cells.length) return cells;
  const step = shown * cells[0].width + gap;
  popup.width = step * cells.length;
  const left = -place.anchorX * (popup.width - gap) + (shown * cells[0].width) / 2;
  cells.forEach((cell, i) => cell.setPosition(left + step * (place.toLeft ? cells.length - 1 - i : i), 0));
  return cells;
}

export function hidePreview(popup: Node): void {
  popup.active = false;
  for (const child of [...popup.children]) if (child.getComponent('item_item')) PoolMgr.put(child);
}
