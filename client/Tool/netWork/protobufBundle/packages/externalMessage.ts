/** A second form of the envelope, never sent. */
export const externalMessage = {
  ExternalMessage: {
    cmdCode: 'int32 = 1',
    protocolSwitch: 'int32 = 2',
    cmdMerge: 'int32 = 3',
    responseStatus: 'int32 = 4',
    validMsg: 'string = 5',
    data: 'bytes = 6',
    msgId: 'int32 = 7',
  },
} as const;
