/** The collision groups; a node's `group` is the place in this list. */
export const collisionGroups = [
  'default',
  'player',
  'enemy_sky',
  'p_bullet',
  'enemy_land',
  'e_bullet',
  'goods',
] as const;
