import { GameInfo } from 'client/Script/data/GameInfo';

const piece = (specialId: number, id: number, type: number) => ({
  ...{ specialId, id, type, dress: true, skillId: 0, lv: 1, star: 1 },
  ...{ upStarPro: 0, quality: 1, rangeAtk: 0, rangeHp: 0 },
});

/** A player with the gear that everybody starts with. */
export function newPlayer(passedLevel: number): GameInfo {
  return Object.assign(new GameInfo(), {
    mainLevelInfo: { level: passedLevel, isActive: true, receiveNum: 0, receiveTime: 0 },
    planeInfos: [{ planeId: 1031, quality: 1, star: 0, isDrive: true, attrInfos: [] }],
    playerEquipInfos: {
      equipWearIds: [1, 2, 3, 4, 5].map((post) => ({ post, specialId: post <= 2 ? post : 0 })),
      equipInfo: [piece(1, 10002, 1), piece(2, 20002, 2)],
    },
  });
}
