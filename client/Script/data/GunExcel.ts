/*
 * Gathers every gun in one table, `gun`. The player's guns come as a ready table, the other six
 * sets from functions called when `gun` is built, and `joined` puts all seven together.
 */
import { bossPartGuns } from './battle/guns/bossPartGuns';
import { bossPlaneGuns } from './battle/guns/bossPlaneGuns';
import { endlessGuns } from './battle/guns/endlessGuns';
import { planeGuns } from './battle/guns/planeGuns';
import { playerGuns } from './battle/guns/playerGuns';
import { skillGuns } from './battle/guns/skillGuns';
import { turnedGuns } from './battle/guns/turns';
import { joined, tables } from './Table';

export default tables({
  gun: () =>
    joined(
      playerGuns,
      planeGuns(),
      endlessGuns(),
      bossPlaneGuns(),
      bossPartGuns(),
      turnedGuns(),
      skillGuns(),
    ),
});
