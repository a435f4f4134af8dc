/** Chat records. No command carries them. */
export const chat = {
  ChatHeadInfo: {
    channel: 'int32 = 1',
    fromHead: 'offline.OfflineHead = 2',
    toHead: 'offline.OfflineHead = 3',
    content: 'string = 4',
    contentType: 'int32 = 5',
    createAt: 'int64 = 6',
  },
  ChatInfo: {
    channel: 'int32 = 1',
    fromPid: 'int64 = 2',
    toPid: 'int64 = 3',
    content: 'string = 4',
    contentType: 'int32 = 5',
    createAt: 'int64 = 6',
  },
  ChatInfoSet: { channel: 'int32 = 1', chatInfos: 'chat.ChatHeadInfo[] = 2' },
} as const;
