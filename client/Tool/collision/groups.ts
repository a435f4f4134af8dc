import { collisionGroups } from 'client/Script/data/CollisionGroups';

export { GroupIdxByName } from 'client/Tool/define/groups';

type Group = (typeof collisionGroups)[number];

/** Which groups meet; each pair stands once. The default group holds what only gathers pickups. */
const meetings: readonly [Group, Group][] = [
  ['default', 'goods'],
  ['player', 'enemy_sky'],
  ['player', 'enemy_land'],
  ['player', 'e_bullet'],
  ['enemy_sky', 'p_bullet'],
  ['enemy_land', 'p_bullet'],
];

/** The bits of all groups that a group meets. */
export function MaskBitByGroup(groupIndex: number): number {
  const own = collisionGroups[groupIndex];
  let mask = 0;
  for (const [a, b] of meetings) {
    if (a === own) mask |= 1 << collisionGroups.indexOf(b);
    if (b === own) mask |= 1 << collisionGroups.indexOf(a);
  }
  return mask;
}
