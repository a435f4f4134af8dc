import type { Amount } from 'client/Tool/define/cells';
import { DataMgr } from 'client/Script/game/manager/DataMgr';

/** Colours of what the player has, and lacks. */
export const enough = 0x00ff00;
export const tooFew = 0xff0000;

/** Whether the player has all that it takes; nothing named is never enough. */
export const isCovered = (costs: readonly Amount[]): boolean =>
  costs.length > 0 && costs.every(({ id, num }) => DataMgr.ins.getItem(id) >= num);
