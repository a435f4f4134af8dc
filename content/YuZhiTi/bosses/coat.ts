import { returns } from 'client/Script/data/battle/returns';
import { battle } from 'client/Script/game/war/Battle';

/** Which coat the boss of the present level wears: 0 when it hasn't been seen before. */
export const coatWorn = (): 0 | 1 | 2 => returns[battle.level] ?? 0;
