import type { Node } from 'engine';
import type { RewardChest } from 'client/Script/game/ui/missions/RewardChest';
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

/** How far a preview reaches beyond a chest at the edge of the screen. */
const reach = 50;

/**
 * Shows in a popup what one of several chests in a row holds. Beside the only one, which stands at the right, the first
 * item does so, too.
 */
export function showPreview(
  popup: Node,
  items: readonly ItemEntry[],
  chest: RewardChest,
  row: readonly RewardChest[] = [],
): void {
  const gap = 8;
  const edge = chest === row[0] ? -1 : chest === (row.at(-1) ?? chest) ? 1 : 0;
  hidePreview(popup);
  popup.anchorX = (edge + 1) / 2;
  popup.x = chest.node.x + edge * reach;
  // First of all: the popup's frame finds its place when it becomes active.
  popup.active = true;
  const cells = addItems(popup, items);
  if (!cells.length) return;
  const step = shown * cells[0].width + gap;
  popup.width = step * cells.length;
  const left = -popup.anchorX * (popup.width - gap) + (shown * cells[0].width) / 2;
  if (!row.length) cells.reverse();
  cells.forEach((cell, i) => cell.setPosition(left + step * i, 0));
}

export function hidePreview(popup: Node): void {
  popup.active = false;
  for (const child of [...popup.children]) if (child.getComponent('item_item')) PoolMgr.put(child);
}
