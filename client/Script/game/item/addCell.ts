import type { Node } from 'engine';
import { PoolMgr } from 'client/Script/game/manager/PoolMgr';
import { prefabOf } from 'client/Script/game/util/prefabOf';

/** Puts a cell of that name under a node; nothing while its prefab isn't loaded. */
export const addCell = (name: string, parent?: Node | null): Node | null =>
  PoolMgr.getNode(prefabOf(`item/${name}`), parent);
