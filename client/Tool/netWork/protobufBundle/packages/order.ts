/** Purchases: orders, their check, the card payment and its result. */
export const order = {
  CheckOrderInfoReq: {
    orderCode: 'string = 1',
    platformType: 'int32 = 2',
    orderId: 'string = 3',
    orderToken: 'string = 4',
  },
  CheckOrderInfoResp: {
    orderCode: 'string = 1',
    orderStatus: 'int32 = 2', // 0 confirmed
    sendAwardStatus: 'int32 = 3',
    orderToken: 'string = 4',
    errorCode: 'int32 = 5',
  },
  GetOrderCodeReq: {
    rechargeId: 'int32 = 1', // row of the recharge table "project"
    platformType: 'int32 = 2',
  },
  GetOrderCodeResp: { rechargeId: 'int32 = 1', orderCode: 'string = 2' },
  OrderBaXiPayReq: {
    appID: 'string = 1',
    currencyCode: 'string = 2',
    tradeCode: 'string = 3',
    randomNo: 'string = 4',
    outTradeNo: 'string = 5',
    totalAmount: 'string = 6',
    productTitle: 'string = 7',
    notifyUrl: 'string = 8',
    tradeIP: 'string = 9',
    payName: 'string = 10',
    payEmail: 'string = 11',
    payPhone: 'string = 12',
    sign: 'string = 13',
    payBankCard: 'string = 14',
    payBankCode: 'string = 15',
    payViewUrl: 'string = 16',
  },
  OrderBaXiPayResp: {
    appID: 'string = 1',
    randomNo: 'string = 2',
    outTradeNo: 'string = 3',
    productTitle: 'string = 4',
    payName: 'string = 5',
    payEmail: 'string = 6',
    payPhone: 'string = 7',
    payStatus: 'int32 = 8',
    payUrl: 'string = 9', // the page where the player pays
  },
  OrderPayFailInfo: {
    orderCode: 'string = 1',
    platformType: 'int32 = 2',
    failType: 'int32 = 3',
    failMsg: 'string = 4',
  },
  OrderPayInfo: {
    orderCode: 'string = 1',
    platformType: 'int32 = 2',
    orderId: 'string = 3',
    code: 'int32 = 4', // 0 paid
  },
  PayAwardInfo: {
    orderCode: 'string = 1',
    orderToken: 'string = 2',
    projectId: 'int32 = 3',
    isDouble: 'bool = 4',
    showReward: 'item.ItemInfo[] = 5',
  },
} as const;
