/** The envelope as a message. The socket writes and reads it with `MyExternalMessage`. */
export const envelope = {
  MyExternalMessage: {
    cmdCode: 'int32 = 1',
    protocolSwitch: 'int32 = 2',
    cmdMerge: 'int32 = 3',
    responseStatus: 'sint32 = 4',
    validMsg: 'string = 5',
    dataContent: 'bytes = 6',
  },
} as const;
