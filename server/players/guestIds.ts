import { randomInt } from 'node:crypto';

/** Players type them by eye: no two of these look alike. */
const signs = '23456789ACDEFHJKMNPQRTVWXY';
const length = 16;

const typed = new RegExp(`^[${signs}]{${length}}$`, 'i');
/** As they were made before: in two cases. */
const old = /^[\w-]{32}$/;

export const newGuestId = (): string => Array.from({ length }, () => signs[randomInt(signs.length)]).join('');

/** A guest's id as it is stored; empty when no guest can have it. */
export function readGuestId(text: string): string {
  if (typed.test(text)) return text.toUpperCase();
  return old.test(text) ? text : '';
}
