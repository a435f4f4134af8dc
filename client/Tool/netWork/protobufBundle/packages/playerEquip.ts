/** Equipment positions with their gem packs. No command carries them. */
export const playerEquip = {
  PlayerEquipPosInfo: {
    pos: 'int32 = 1',
    qualityId: 'int32 = 2',
    lv: 'int32 = 3',
    dressEquipId: 'int64 = 4',
    gemPackInfos: 'playerEquip.PlayerGemPackInfo[] = 5',
  },
  PlayerGemPackInfo: { index: 'int32 = 1', gems: 'gem.PlayerGemInfo[] = 2' },
  SelectGemPackReq: { index: 'int32 = 1' },
} as const;
