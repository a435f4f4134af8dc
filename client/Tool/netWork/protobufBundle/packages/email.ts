/** Mail: `id` is the mail, `emailId` its template. Times are server seconds. */
export const email = {
  EmailDeleteReq: { emailIds: 'int64[] = 1' },
  EmailDeleteResp: { emailIds: 'int64[] = 1' },
  EmailInfo: {
    id: 'int64 = 1',
    emailId: 'int32 = 2',
    endTime: 'int64 = 3',
    sendTime: 'int64 = 4',
    receiveTime: 'int64 = 5', // 0 until the reward is claimed
    free: 'bool = 6',
    title: 'string = 7',
    content: 'string = 8',
    replaceData: 'string[] = 9',
    reward: 'item.ItemInfo[] = 10',
    equips: 'equip.EquipInfo[] = 11',
    planes: 'plane.PlaneInfo[] = 12',
  },
  EmailReadReq: { emailId: 'int64 = 1' },
  EmailReadResp: { emailInfo: 'email.EmailInfo = 1' },
  EmailReceiveRewardReq: { emailIds: 'int64[] = 1' },
  EmailReceiveRewardResp: { emailInfos: 'email.EmailInfo[] = 1', rewardList: 'item.ItemPackageInfo = 2' },
} as const;
