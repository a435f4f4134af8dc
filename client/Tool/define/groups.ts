import { collisionGroups } from 'client/Script/data/CollisionGroups';

/** The one-bit mask of a collision group; 0 for an unknown name. */
export function GroupIdxByName(name: string): number {
  const place = (collisionGroups as readonly string[]).indexOf(name);
  return place < 0 ? 0 : 1 << place;
}
