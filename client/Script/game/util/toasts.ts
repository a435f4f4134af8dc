import { type Component, director, type Node } from 'engine';
import type { ItemInfo } from 'client/Script/data/GameInfo';
import { PoolMgr } from 'client/Script/game/manager/PoolMgr';
import { ResMgr } from 'client/Script/game/manager/ResMgr';

/** What the toasts' components offer. */
type Toast = Component & {
  init(text: string, holdTime: number, callback: (() => void) | null, y: number, itemId?: number): void;
  moveUp(): void;
};

const holdTime = 0.7;

/** Shows a toast below those that are there, which move up. */
function showToast(
  prefabName: string,
  component: string,
  text: string,
  parent: Node | null | undefined,
  y: number,
  itemId?: number,
): void {
  const prefab = ResMgr.getUIResourcePrefab(prefabName);
  const place = parent ?? director.root?.find('Canvas');
  if (!prefab || !place) return;
  for (const older of place.getComponentsInChildren<Toast>(component)) older.moveUp();
  const toast = PoolMgr.getNode(prefab, place)?.getComponent<Toast>(component);
  toast?.init(text, holdTime, null, y, itemId);
}

/** Tells the player something small. An empty text shows nothing. */
export function showTips(text: string, parent?: Node | null, y = 200): void {
  if (text) showToast('showTips', 'showTips', text, parent, y);
}

export function showNumberTips(text: string, parent?: Node | null, y = 0): void {
  showToast('showNumber', 'showTips', text, parent, y);
}

/** Shows what was gained, a toast for each item. */
export function showReward(
  rewards: readonly Pick<ItemInfo, 'id' | 'num'>[] | null | undefined,
  parent?: Node | null,
  y = 200,
): void {
  for (const { id, num } of rewards ?? []) {
    showToast('showIconReward', 'showIconReward', `x${num}`, parent, y, id);
  }
}
