import type { Prefab } from 'engine';
import { ResMgr } from 'client/Script/game/manager/ResMgr';
import { abBundleNameEnum } from 'client/Script/game/type/Enum';

/** A prefab by its path, such as "item/link", if it is loaded. */
export const prefabOf = (path: string): Prefab | null =>
  ResMgr.ins.getAsset(abBundleNameEnum.Prefab, path, 'prefab');
