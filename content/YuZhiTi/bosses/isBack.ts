import { returns } from 'content/art/battle/bosses';
import { GameMgr } from 'client/Script/game/manager/GameMgr';

/** Whether the boss of the present level has been seen before: then it wears its second coat. */
export const isBack = (): boolean => returns.has(GameMgr.ins.getGameLevel());
