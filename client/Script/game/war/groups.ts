import { GroupIdxByName } from 'client/Tool/define/groups';

/** Who meets whom in a battle: collision groups as bits. */
export const groups = {
  player: GroupIdxByName('player'),
  enemySky: GroupIdxByName('enemy_sky'),
  enemyLand: GroupIdxByName('enemy_land'),
  playerShot: GroupIdxByName('p_bullet'),
  enemyShot: GroupIdxByName('e_bullet'),
  goods: GroupIdxByName('goods'),
};
