/** Goods and draw boxes. */
export const shop = {
  BoxDrawInfo: {
    boxId: 'int32 = 1',
    boxType: 'int32 = 2',
    shopType: 'int32 = 3',
    boughNum: 'int64 = 4',
    freeNum: 'int32 = 5',
    adNum: 'int32 = 6',
    mustNum: 'int32 = 7', // draws counted towards the guaranteed one
    refreshTime: 'int64 = 8',
  },
  BoxDrawReq: {
    boxId: 'int32 = 1',
    drawNum: 'int32 = 2', // 1 or 10
    drawType: 'int32 = 3',
  },
  BoxDrawResp: {
    boxDrawInfo: 'shop.BoxDrawInfo = 1',
    drawNum: 'int32 = 2',
    drawType: 'int32 = 3',
    showReward: 'item.ItemInfo[] = 4',
    cost: 'item.ItemInfo[] = 5',
  },
  BuyGoodsReq: {
    goodsId: 'int32 = 1',
    buyNum: 'int32 = 2',
    buyType: 'int32 = 3', // 1 free, 2 for a video, 3 paid
  },
  BuyGoodsResp: {
    goodsInfo: 'shop.GoodsInfo = 1',
    buyNum: 'int32 = 2',
    buyType: 'int32 = 3',
    reward: 'item.ItemPackageInfo = 4',
    showReward: 'item.ItemInfo[] = 5',
    cost: 'item.ItemInfo[] = 6',
  },
  GoodsInfo: {
    goodsId: 'int32 = 1',
    shopType: 'int32 = 2',
    boughNum: 'int32 = 3',
    firstBuy: 'bool = 4',
    freeNum: 'int32 = 5',
    adNum: 'int32 = 6',
    refreshTime: 'int64 = 7', // seconds
  },
} as const;
