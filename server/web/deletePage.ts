import { loginRefusals } from 'client/Script/data/accountRefusals';
import type { PlayerState } from '../players/PlayerState';
import { readGuestId } from '../players/guestIds';
import { logIn } from '../topics/accounts';
import { findGuest } from '../topics/login';
import type { World } from '../World';
import { page } from './page';
import { textsFor } from './texts';

const missing = 'register_accountNotFound_tips';
const done = 'tips_DeleteOk';

/** Where players delete their account, in a language that the browser asks for. `note` is a text key. */
export async function deletePage(languages?: string, note?: string): Promise<string> {
  const { language, texts } = await textsFor(languages);
  const title = texts.tips_SettingDelete;
  const button = `<button>${title}</button>`;
  const said = note ? `<p role="alert"><strong>${texts[note]}</strong></p>` : '';
  const form = `<form method="post" action="/delete" onsubmit="return confirm(document.querySelector('#warning').innerText)">`;
  const forms = `<p id="warning">${texts.tips_DeleteTxt}</p>
  ${form}
    <input name="account" type="tel" required placeholder="${texts.titleRegUI_phoneNumber} (+55…)" />
    <input name="password" type="password" required placeholder="${texts.titleRegUI_password}" />
    ${button}
  </form>
  <hr />
  ${form}
    <input name="guest" required autocomplete="off" placeholder="${texts.titleRegUI_guest}" />
    ${button}
  </form>`;
  const content = `<h1>${title}</h1>${said}${note === done ? '' : forms}`;
  return page(title, `<article dir="auto">${content}</article>`, language);
}

/** Deletes whoever proves to be the player. */
export function deleteAccount(world: World, body: string, languages?: string): Promise<string> {
  const found = whoIs(world, new URLSearchParams(body));
  if (typeof found === 'string') return deletePage(languages, found);
  world.forget(found.id);
  return deletePage(languages, done);
}

/** The player, or the text key of what is wrong with the form. */
function whoIs(world: World, form: URLSearchParams): PlayerState | string {
  const guest = form.get('guest');
  if (guest !== null) return findGuest(world, readGuestId(guest.trim())) ?? missing;
  const number = (form.get('account') ?? '').replace(/\D/g, '');
  const { code, data } = logIn(world, number, form.get('password') ?? '');
  const owner = data && world.players.find(({ openId }) => openId === data.openId);
  return owner ?? loginRefusals[code] ?? missing;
}
