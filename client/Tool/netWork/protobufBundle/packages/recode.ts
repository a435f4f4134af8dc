/** A selection that the server remembers. */
export const recode = {
  RecodeInfo: { packSelect: 'int32 = 1' },
} as const;
