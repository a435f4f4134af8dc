/** Equipment: a piece is known by its own `specialId`, not by its row `id`. */
export const equip = {
  AttrInfo: { id: 'int32 = 1', value: 'int64 = 2' },
  EquipDecomposeReq: { specialIds: 'int64[] = 1', isForce: 'bool = 2' },
  EquipDecomposeResp: {
    specialIds: 'int64[] = 1',
    failSpecialIds: 'int64[] = 2',
    showReward: 'item.ItemInfo[] = 3',
  },
  EquipDressOrRemoveReq: {
    specialId: 'int64 = 1',
    action: 'int32 = 2', // 1 put on, 2 take off
  },
  EquipDressOrRemoveResp: {
    replaceId: 'int64 = 1',
    action: 'int32 = 2',
    equipWearIds: 'equip.EquipWearIds = 3',
    info: 'equip.EquipInfo = 4',
  },
  EquipDressReq: { specialId: 'int64 = 1' },
  EquipDressResp: { replaceId: 'int64 = 1', id: 'int32 = 2' },
  EquipInfo: {
    specialId: 'int64 = 1',
    id: 'int32 = 2',
    type: 'int32 = 3',
    dress: 'bool = 4',
    skillId: 'int32 = 5',
    lv: 'int32 = 6',
    star: 'int32 = 7',
    upStarPro: 'int32 = 8',
    quality: 'int32 = 9',
    rangeAtk: 'int32 = 10',
    rangeHp: 'int32 = 11',
  },
  EquipQualityUpReq: { pos: 'int32 = 1' },
  EquipQualityUpResp: { info: 'equip.EquipInfo = 1' },
  EquipSplitReq: { data: 'string = 1' },
  EquipSplitResp: { equipInfos: 'equip.EquipInfo[] = 1', reward: 'item.ItemInfo[] = 2' },
  EquipStrengthenOneKeyReq: {},
  EquipStrengthenOneKeyResp: { posList: 'equip.EquipStrengthenResp[] = 1' },
  EquipStrengthenReq: { pos: 'int32 = 1' },
  EquipStrengthenResp: { pos: 'int64 = 1', attack: 'int64 = 2', lv: 'int32 = 3' },
  EquipUpLvReq: { specialId: 'int64 = 1' },
  EquipUpLvResp: { specialId: 'int64 = 1', info: 'equip.EquipInfo = 2' },
  EquipUpStarReq: { specialId: 'int64 = 1', useItems: 'item.ItemInfo[] = 2' },
  EquipUpStarResp: { specialId: 'int64 = 1', isSuccess: 'bool = 2', info: 'equip.EquipInfo = 3' },
  EquipWashingPreviewReq: { specialId: 'int64 = 1' },
  EquipWashingReq: { specialId: 'int64 = 1' },
  EquipWearIds: {
    id: 'int32 = 1',
    post: 'int32 = 2', // slot, 1 to 5
    specialId: 'int64 = 3', // 0 in an empty slot
  },
  PlayerEquipInfo: { equipWearIds: 'equip.EquipWearIds[] = 1', equipInfo: 'equip.EquipInfo[] = 2' },
} as const;
