/** The planes owned, their stars and which one flies. */
export const plane = {
  PlaneDriveReq: { planeId: 'int32 = 1' },
  PlaneDriveResp: { replaceId: 'int32 = 1', info: 'plane.PlaneInfo = 2' },
  PlaneInfo: {
    planeId: 'int32 = 1',
    isDrive: 'bool = 2',
    star: 'int32 = 3',
    quality: 'int32 = 4',
    attrInfos: 'equip.AttrInfo[] = 5',
  },
  PlaneUpStarReq: { planeId: 'int32 = 1' },
  PlaneUpStarResp: { planeId: 'int32 = 1', info: 'plane.PlaneInfo = 2' },
} as const;
