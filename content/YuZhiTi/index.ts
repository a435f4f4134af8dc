/*
 * Joins the prefab families under the folder names by which they are asked for, then passes the
 * result through sounding() to make the bundle that first.ts imports on demand.
 */
import { sounding } from 'content/Audio/sounding';
import { listed, prefabBundle } from 'content/families';
import { backgrounds } from './backgrounds';
import { bigBosses } from './bosses';
import { bullets, missiles } from './bullets';
import { emitters } from './emitters';
import { enemyPlanes } from './enemyPlanes';
import { hintFinger } from './GameFinger';
import { healthBar } from './healthBar';
import { cells } from './items';
import { loadingScene } from './LoadingScene';
import { pickups } from './pickups';
import { playerPlane } from './playerPlane';
import { scenery } from './scenery';
import { hangarScreen, screens } from './ui';
import { wingMen } from './wingMen';

/**
 * Once this bundle has loaded, first.ts no longer looks in its early one, so loadingScene has to
 * be listed here too.
 */
const prefabs = prefabBundle({
  '': listed(loadingScene, hintFinger),
  bg: [backgrounds, scenery],
  bullet: [bullets, missiles],
  emitter: emitters,
  item: [pickups, healthBar, cells],
  plane: [enemyPlanes, bigBosses],
  player: playerPlane,
  UI: [screens, hangarScreen],
  wingMan: wingMen,
});

/** Screens, cells and what flies in a battle. A folder may have several families. */
export const bundle = sounding(prefabs);
