import type { BossKind } from 'client/Script/data/battle/bossKinds';
import { type Boss, bosses, bossPlanes, secondCoats } from '../battle/bosses';
import { drawBoss } from '../battle/drawBoss';
import { turnedBy } from '../battle/metal';
import type { Drawing } from '../Drawing';
import { picture } from '../svg';
import * as p from './paint';

/** A boss as it comes, nose down, small enough for the level map. */
const portrait = (name: string, boss: Boss): Drawing =>
  p.drawing(name, 192, 136, () =>
    p.at(
      96,
      68,
      picture(() => turnedBy(180, () => drawBoss(boss))),
      0.2,
      180,
    ),
  );

/** Bosses in one body, and those of many parts. Their names come from the tables. */
export const bossPortraits = (): Drawing[] => [
  ...Object.entries(bossPlanes).map(([number, boss]) => portrait(`pic_small_boss_${number}`, boss)),
  ...Object.entries(bosses).map(([model, boss]) => portrait(`pic_big_boss_${model}`, boss)),
  ...Object.entries(secondCoats).map(([model, { livery }]) =>
    portrait(`pic_big_boss_${model}_second`, { ...bosses[Number(model) as BossKind], livery }),
  ),
];
