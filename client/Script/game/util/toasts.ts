import { type Component, director, type Node } from 'engine';
import type { Reward } from 'client/Script/data/GameInfo';
import { PoolMgr } from 'client/Script/game/manager/PoolMgr';
import { ResMgr } from 'client/Script/game/manager/ResMgr';

/** What the toasts' components offer. */
type Toast = Component & {
  init(text: string, startY: number, itemId?: number): void;
  moveUp(): void;
};

/** Shows a toast below those that are there, which move up. An empty text shows nothing. */
function showToast(
  prefabName: string,
  component: string,
  text: string,
  parent: Node | null | undefined,
  y: number,
  itemId?: number,
): void {
  const prefab = text ? ResMgr.getUIResourcePrefab(prefabName) : null;
  const place = parent ?? director.root?.find('Canvas');
  if (!prefab || !place) return;
  for (const older of place.getComponentsInChildren<Toast>(component)) older.moveUp();
  const toast = PoolMgr.getNode(prefab, place)?.getComponent<Toast>(component);
  toast?.init(text, y, itemId);
}

/** Tells the player something small. */
export function showTips(text: string, parent?: Node | null, y = 200): void {
  showToast('showTips', 'showTips', text, parent, y);
}

export function showNumberTips(text: string, parent?: Node | null, y = 0): void {
  showToast('showNumber', 'showTips', text, parent, y);
}

/** Shows what was gained, a toast for each item. */
export function showReward(
  rewards: readonly Reward[] | null | undefined,
  parent?: Node | null,
  y = 200,
): void {
  for (const { id, num } of rewards ?? []) {
    showToast('showIconReward', 'showIconReward', `x${num}`, parent, y, id);
  }
}
