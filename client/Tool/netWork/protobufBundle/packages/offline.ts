/** What others see of a player who may be away. */
export const offline = {
  OfflineHead: {
    playerId: 'int64 = 1',
    name: 'string = 2',
    sex: 'int32 = 3',
    lv: 'int32 = 4',
    icon: 'int32 = 5',
  },
  OfflineInfo: {
    head: 'offline.OfflineHead = 1',
    pow: 'int64 = 2',
    mainLevel: 'int32 = 3',
    dressedEquips: 'equip.EquipInfo[] = 4',
    planeInfo: 'plane.PlaneInfo = 5',
  },
} as const;
