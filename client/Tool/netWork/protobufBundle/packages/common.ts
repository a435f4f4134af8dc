/** Wrappers around single values and lists. */
export const common = {
  BoolValue: { value: 'bool = 1' },
  BoolValueList: { values: 'bool[] = 1' },
  ByteValueList: { values: 'bytes[] = 1' },
  CommonInfo: { serverTime: 'int64 = 1', serverId: 'int64 = 2' },
  IntValue: { value: 'int32 = 1' },
  IntValueList: { values: 'int32[] = 1' },
  IntValueListInfo: { key: 'int32 = 1', value: 'int32 = 2' },
  LongValue: { value: 'int64 = 1' },
  LongValueList: { values: 'int64[] = 1' },
  ResponseMessage: { resp: 'string = 1' },
  StringValue: { value: 'string = 1' },
  StringValueList: { values: 'string[] = 1' },
} as const;
