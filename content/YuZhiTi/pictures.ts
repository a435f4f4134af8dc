import bullets from 'client/Script/data/BulletExcel';
import skills from 'client/Script/data/SkillExcel';
import type { Sheet } from 'content/art/Drawing';
import { drawShot } from 'content/art/battle/armoury';
import {
  bossPartCoats,
  bossPartSprites,
  bossPlaneCoats,
  bossPlaneSprites,
  bossPlaneThirdCoats,
} from 'content/art/battle/bossSprites';
import { airSprites, cloudSprites } from 'content/art/battle/clouds';
import { flames } from 'content/art/battle/flames';
import { enemyPlanes } from 'content/art/battle/fleet';
import { healthBars } from 'content/art/battle/healthBars';
import { hudSprites } from 'content/art/battle/hud';
import { pickupSprites } from 'content/art/battle/pickups';
import { craftSprites, enemyTurn } from 'content/art/battle/sprites';
import { wingMen } from 'content/art/battle/wingMen';
import { hasPlainForm } from 'content/equipmentShots';

/** Every bullet that the tables name. */
const shots = new Set([
  ...Object.values(bullets.bullet).map((row) => row!.res!),
  ...Object.values(skills.skill).flatMap((row) => /^bullet\/(.+)/.exec(row!.res ?? '')?.[1] ?? []),
]);

export const sheets: Sheet[] = [
  {
    name: 'battle',
    drawings: [
      ...[...shots].map((name) => drawShot(name)),
      ...[...shots].filter(hasPlainForm).map((name) => drawShot(name, true)),
      ...pickupSprites,
      ...healthBars,
      ...hudSprites,
      ...flames(),
      ...cloudSprites,
      ...airSprites,
      ...Object.entries(wingMen).flatMap(([name, craft]) => craftSprites(`wingMan/${name}`, craft)),
    ],
  },
  {
    name: 'planes',
    drawings: [
      ...Object.entries(enemyPlanes).flatMap(([name, craft]) =>
        craftSprites(`plane/${name}`, craft, enemyTurn),
      ),
    ],
  },
  { name: 'boss-planes', drawings: bossPlaneSprites },
  { name: 'boss-parts', drawings: bossPartSprites },
  { name: 'boss-plane-coats', drawings: bossPlaneCoats },
  { name: 'boss-plane-third-coats', drawings: bossPlaneThirdCoats },
  { name: 'boss-part-coats', drawings: bossPartCoats },
];
