import { bossPartGuns } from './battle/guns/bossPartGuns';
import { bossPlaneGuns } from './battle/guns/bossPlaneGuns';
import { endlessGuns } from './battle/guns/endlessGuns';
import { planeGuns } from './battle/guns/planeGuns';
import { playerGuns } from './battle/guns/playerGuns';
import { skillGuns } from './battle/guns/skillGuns';
import { turnedGuns } from './battle/guns/turns';
import type { GunRow } from './battle/rows';
import { tables, type Table } from './Table';

export default tables({
  gun: (): Table<GunRow> => ({
    ...playerGuns,
    ...planeGuns(),
    ...endlessGuns(),
    ...bossPlaneGuns(),
    ...bossPartGuns(),
    ...turnedGuns(),
    ...skillGuns(),
  }),
});
