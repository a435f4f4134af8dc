import type { Amount } from 'client/Tool/define/cells';
import { statusText } from 'client/Tool/netWork/statusText';
import { DataMgr } from 'client/Script/game/manager/DataMgr';
import { showTips } from './toasts';

/** Colours of what the player has, and lacks. */
export const enough = 0x00ff00;
export const tooFew = 0xff0000;

const tooFewDiamonds = 201;

/** Whether the player has all that it takes; nothing named is never enough. */
export const isCovered = (costs: readonly Amount[]): boolean =>
  costs.length > 0 && costs.every(({ id, num }) => DataMgr.ins.getItem(id) >= num);

export const sayTooFewDiamonds = (): void => showTips(statusText(tooFewDiamonds));
