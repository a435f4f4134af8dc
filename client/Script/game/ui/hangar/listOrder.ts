import type { EquipInfo, ListedPlane } from 'client/Script/data/GameInfo';

/** Compares by one figure after the other. */
const byAll =
  <T>(...figures: ((entry: T) => number)[]) =>
  (a: T, b: T): number => {
    for (const figure of figures) {
      const difference = figure(a) - figure(b);
      if (difference) return difference;
    }
    return 0;
  };

/** The best pieces first. */
export const equipOrder = byAll<EquipInfo>(
  ({ quality }) => -quality,
  ({ lv }) => -lv,
  ({ star }) => -star,
  ({ type }) => type,
  ({ id }) => -id,
);

/** The player's own planes first, the one that is flown before all. */
export const planeOrder = byAll<ListedPlane>(
  ({ isNotGet }) => Number(isNotGet === true),
  ({ isDrive }) => -Number(isDrive),
  ({ quality }) => -quality,
  ({ star }) => -star,
  ({ planeId }) => planeId,
);
