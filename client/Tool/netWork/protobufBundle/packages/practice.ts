/** Practice levels. No command carries them. */
export const practice = {
  PracticeInfo: { practiceType: 'int32 = 1', practiceLv: 'int32 = 2', addLv: 'int32 = 3' },
} as const;
