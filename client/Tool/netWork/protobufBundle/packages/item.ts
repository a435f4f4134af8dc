/** The bag, using and merging items. */
export const item = {
  ItemAddPackageInfo: {
    items: 'item.ItemInfo[] = 1',
    equipInfos: 'equip.EquipInfo[] = 2',
    planeInfos: 'plane.PlaneInfo[] = 3',
    gemInfos: 'gem.GemInfo[] = 4',
  },
  ItemConsumeReq: { type: 'int32 = 1', itemInfos: 'item.ItemInfo[] = 2' },
  ItemConsumeResp: { type: 'int32 = 1', result: 'bool = 2' },
  ItemInfo: {
    id: 'int32 = 1',
    num: 'int64 = 2', // a total or an amount, as the command says
  },
  ItemMergeReq: { items: 'item.ItemInfo = 1' },
  ItemMergeResp: { itemUseResult: 'item.ItemUseResult = 1' },
  ItemPackageInfo: {
    items: 'item.ItemInfo[] = 1',
    equipInfos: 'equip.EquipInfo[] = 2',
    planeInfos: 'plane.PlaneInfo[] = 3',
    gemInfos: 'gem.GemInfo[] = 4',
  },
  ItemUseResult: {
    planeInfos: 'plane.PlaneInfo[] = 1',
    equipInfos: 'equip.EquipInfo[] = 2',
    itemInfos: 'item.ItemInfo[] = 3',
  },
  ItemsUpdateResp: { items: 'item.ItemInfo[] = 1' },
} as const;
