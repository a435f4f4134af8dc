/** Notices and exchange codes of the game masters. */
export const gm = {
  AllGmInfo: { exCodes: 'gm.GmExchangeCodeInfo[] = 1', notices: 'gm.GmNoticeInfo[] = 2' },
  GmExchangeCodeInfo: {},
  GmNoticeInfo: {
    id: 'int64 = 1',
    content: 'string = 2',
    title: 'string = 3',
    startTime: 'int64 = 4',
    endTime: 'int64 = 5',
  },
} as const;
