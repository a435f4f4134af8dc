import type { IncomingMessage } from 'node:http';
import { newGuestId, readGuestId } from './players/guestIds';

/** What a client sends for a guest who has no id yet. */
const unnamed = '-1';
/** The longest that browsers allow: 400 days, from each visit on. */
const lifetime = 400 * 86_400;

/** Cookies are shared by all ports of a host. */
const nameOf = ({ headers }: IncomingMessage) => `guest${/:(\d+)$/.exec(headers.host ?? '')?.[1] ?? ''}`;

/** The guest that a browser plays as: the one that it names, or the one whose cookie it has kept, or a new one. */
export function guestOf(request: IncomingMessage): string {
  const named = new URLSearchParams(request.url!.split('?')[1]).get('touristId') || unnamed;
  const cookies = request.headers.cookie?.split('; ') ?? [];
  const name = `${nameOf(request)}=`;
  const kept = cookies.find((cookie) => cookie.startsWith(name))?.slice(name.length) ?? '';
  return readGuestId(named === unnamed ? kept : named) || newGuestId();
}

/** Browsers delete what scripts have stored sooner than what a server has set. */
export function cookieFor(request: IncomingMessage, guestId: string): string {
  const secure = request.headers.origin?.startsWith('https:') ? '; Secure' : '';
  return `${nameOf(request)}=${guestId}; Path=/; Max-Age=${lifetime}; HttpOnly; SameSite=Strict${secure}`;
}
