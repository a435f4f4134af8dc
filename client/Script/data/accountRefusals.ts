/** Text keys by what the account service answers. */
export const loginRefusals: Record<string, string | undefined> = {
  1: 'register_account_tips',
  2: 'register_passwordges_tips',
  3: 'register_accountNotFound_tips',
  4: 'register_password_tips',
  6: 'register_wait_tips',
  7: 'error_1201_ID',
};
export const registerRefusals: typeof loginRefusals = { ...loginRefusals, 5: 'register_accounted_tips' };
