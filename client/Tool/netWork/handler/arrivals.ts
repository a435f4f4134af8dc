/*
 * Compares two player records and sums up as rewards what only the newer one has. Equipment and
 * planes are matched by id, items by their count.
 */
import type { GameInfo, Reward } from 'client/Script/data/GameInfo';
import { getReward, sumRewards } from './inventory';

/** What the player has by now and didn't have before. */
export function arrivals(before: GameInfo, now: GameInfo): Reward[] {
  const counts = new Map(before.itemPackage?.items.map(({ id, num }) => [id, num]));
  const pieces = new Set(before.playerEquipInfos.equipInfo.map(({ specialId }) => specialId));
  const planes = new Set(
    before.planeInfos?.filter(({ isNotGet }) => !isNotGet).map(({ planeId }) => planeId),
  );
  // An item that went from 3 to 5 counts as 2, a new one in full. Losses come out negative and are
  // filtered out below.
  const items = now.itemPackage?.items.map(({ id, num }) => ({ id, num: num - (counts.get(id) ?? 0) }));
  return sumRewards(
    getReward({
      equipInfos: now.playerEquipInfos.equipInfo.filter(({ specialId }) => !pieces.has(specialId)),
      planeInfos: now.planeInfos?.filter(({ planeId }) => !planes.has(planeId)),
      items: items?.filter(({ num }) => num > 0),
    }),
  );
}
