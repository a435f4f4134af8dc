/** Fashion pieces. No command carries them. */
export const fashion = {
  FashionInfo: { id: 'int32 = 1', expireTime: 'int32 = 2' },
} as const;
