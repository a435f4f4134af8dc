import { returns } from 'client/Script/data/battle/returns';
import { GameMgr } from 'client/Script/game/manager/GameMgr';

/** Which coat the boss of the present level wears: 0 when it hasn't been seen before. */
export const coatWorn = (): 0 | 1 | 2 => returns[GameMgr.ins.getGameLevel()] ?? 0;
