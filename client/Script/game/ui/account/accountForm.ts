/** What the player has filled in. */
export interface AccountForm {
  /** The phone number with the digits of its country in front. */
  account: string;
  password: string;
  /** The password once more, where it is asked for. */
  again?: string;
}

export const isValidPhoneNumber = (text: string): boolean => /^\+?(?!.* )\d{10,15}$/.test(text);

const isPassword = (text: string) => /^\S{6,16}$/.test(text);

/** Text key of the first thing that is wrong with a form; null when nothing is. */
export function findMistake({ account, password, again }: AccountForm): string | null {
  if (!isValidPhoneNumber(account) || account.length > 15) return 'register_account_tips';
  if (!isPassword(password)) return 'register_password_tips';
  if (again === undefined) return null;
  if (!isPassword(again)) return 'register_password2_tips';
  return again === password ? null : 'register_password_notSame';
}
