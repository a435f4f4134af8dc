/** What the account service answers, beside 0 for success. */
export enum AccountAnswer {
  badAccount = 1,
  wrongPassword = 2,
  noAccount = 3,
  badPassword = 4,
  accountTaken = 5,
  tooManyMistakes = 6,
  otherVersion = 7,
}

/** What the player reads then, by text keys. */
export const loginRefusals: Record<string, string | undefined> = {
  [AccountAnswer.badAccount]: 'register_account_tips',
  [AccountAnswer.wrongPassword]: 'register_passwordges_tips',
  [AccountAnswer.noAccount]: 'register_accountNotFound_tips',
  [AccountAnswer.badPassword]: 'register_password_tips',
  [AccountAnswer.tooManyMistakes]: 'register_wait_tips',
  [AccountAnswer.otherVersion]: 'error_1201_ID',
};
export const registerRefusals: typeof loginRefusals = {
  ...loginRefusals,
  [AccountAnswer.accountTaken]: 'register_accounted_tips',
};
