import type { Node } from 'engine';
import { PoolMgr } from 'client/Script/game/manager/PoolMgr';
import { ResMgr } from 'client/Script/game/manager/ResMgr';
import { abBundleNameEnum } from 'client/Script/game/type/Enum';

/** Puts a cell of that name under a node; nothing while its prefab isn't loaded. */
export const addCell = (name: string, parent?: Node | null): Node | null =>
  PoolMgr.getNode(ResMgr.ins.getAsset(abBundleNameEnum.Prefab, `item/${name}`, 'prefab'), parent);
