import type { Amount } from 'client/Tool/define/cells';
import { DataMgr } from 'client/Script/game/manager/DataMgr';

/** Whether the player has all that it takes; nothing named is never enough. */
export const isCovered = (costs: readonly Amount[]): boolean =>
  costs.length > 0 && costs.every(({ id, num }) => DataMgr.ins.getItem(id) >= num);
