import { Chance } from 'engine';
import type { EquipInfo } from 'client/Script/data/GameInfo';
import { GameInfo } from 'client/Script/data/GameInfo';
import { Pilot } from '../../tools/tables/pilot';

const piece = (specialId: number, id: number, more: Partial<EquipInfo> = {}) => ({
  ...{ specialId, id, type: Math.floor(id / 10000), dress: true, skillId: 0, lv: 1, star: 1 },
  ...{ upStarPro: 0, quality: 1, rangeAtk: 0, rangeHp: 0 },
  ...more,
});

function player(passedLevel: number, equipInfo: ReturnType<typeof piece>[]): GameInfo {
  const worn = (post: number) => equipInfo.find(({ type }) => type === post)?.specialId ?? 0;
  return Object.assign(new GameInfo(), {
    mainLevelInfo: { level: passedLevel, isActive: true, receiveNum: 0, receiveTime: 0 },
    planeInfos: [{ planeId: 1031, quality: 1, star: 0, isDrive: true, attrInfos: [] }],
    playerEquipInfos: {
      equipWearIds: [1, 2, 3, 4, 5].map((post) => ({ post, specialId: worn(post) })),
      equipInfo,
    },
  });
}

/** Pieces of equipment, and the skills that they bring. */
export type Gear = [id: number, skillId?: number][];

/** A player with the gear that everybody starts with, and more. */
export const newPlayer = (passedLevel: number, more: Gear = []): GameInfo =>
  player(passedLevel, [
    piece(1, 10002),
    piece(2, 20002),
    ...more.map(([id, skillId = 0], i) => piece(i + 3, id, { skillId })),
  ]);

/** A player with the gear that a normal one has by then; another seed, another one's luck. */
export const grownPlayer = (passedLevel: number, seed = 1): GameInfo =>
  wearing(passedLevel, daysUntil(passedLevel, seed).gear);

/** A player who has come as far on the first evening, without a night on the idle chest. */
export function eveningPlayer(passedLevel: number, seed = 1): GameInfo {
  const pilot = new Pilot(new Chance(seed));
  pilot.playOn(passedLevel);
  return wearing(passedLevel, pilot.gear);
}

function wearing(passedLevel: number, gear: Pilot['gear']): GameInfo {
  const worn = [1, 2, 3, 4].flatMap((slot) => gear.worn(slot) ?? []);
  const pieces = worn.map(({ id, lv, star, extra }, i) =>
    piece(i + 1, id, { lv, star, [id < 30000 && id >= 20000 ? 'rangeHp' : 'rangeAtk']: extra }),
  );
  return player(passedLevel, pieces);
}

/** Somebody who has come as far as a level, with what one has by then. */
export const playerAt = (level: number, seed = 1): GameInfo =>
  level < 3 ? newPlayer(level - 1) : grownPlayer(level - 1, seed);

function daysUntil(level: number, seed: number): Pilot {
  const pilot = new Pilot(new Chance(seed));
  while (pilot.level < level && pilot.liveADay(level));
  return pilot;
}
