/*
 * Builds the page on which players delete their account and carries out what its forms send. The
 * page has two forms with the same target: one asks for number and password, the other for the
 * guest id. `deleteAccount` tells them apart by the field `guest` and hands over to `deleteGuest`
 * or `deleteOwner`. Each of these gives back a text key, which `deletePage` shows above the forms,
 * or in their place once the deletion is done.
 */
import { loginRefusals } from 'client/Script/data/accountRefusals';
import { readGuestId } from '../players/guestIds';
import { logIn } from '../topics/accounts';
import { findGuest } from '../topics/login';
import type { World } from '../World';
import { page } from './page';
import { textsFor } from './texts';
import type { Visit } from './web';

/**
 * These are keys of the texts, not the texts themselves; the page looks them up in its language.
 */
const missing = 'register_accountNotFound_tips';
const otherVersion = 'error_1201_ID';
const done = 'tips_DeleteOk';

/** Where players delete their account, in a language that the browser asks for. `note` is a text key. */
export async function deletePage(languages?: string, note?: string): Promise<string> {
  const { language, texts } = await textsFor(languages);
  const title = texts.tips_SettingDelete;
  const button = `<button>${title}</button>`;
  const said = note ? `<p role="alert"><strong>${texts[note]}</strong></p>` : '';
  // The question before sending is the text of the paragraph `#warning`, so that id has to stay on
  // the page. Answering no stops the form.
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
  // What follows the # in an address stays in the browser.
  const fill = `<script>
    document.querySelector('[name=guest]').value = location.hash.slice(1);
    history.replaceState(null, '', location.pathname);
  </script>`;
  // After a deletion the forms are gone. The script has to follow them, as it looks for the guest
  // field as soon as it runs.
  const content = `<h1>${title}</h1>${said}${note === done ? '' : forms + fill}`;
  return page(title, `<article dir="auto">${content}</article>`, language);
}

/** Deletes whoever proves to be the player. */
export function deleteAccount({ world, body, sender, languages }: Visit): Promise<string> {
  const form = new URLSearchParams(body);
  // Null means that the field was not sent at all, so it was the form for accounts. An empty guest
  // field still counts as the guest form.
  const guest = form.get('guest');
  const note =
    guest === null ? deleteOwner(world, form, sender) : deleteGuest(world, readGuestId(guest.trim()));
  return deletePage(languages, note);
}

/** Gives the text key of what has become of it. */
function deleteGuest(world: World, id: string): string {
  // The order matters: a player found here is forgotten, one who is elsewhere stays and gets a
  // note, and only then are damaged records tried. If that deletes nothing either, the guest is
  // unknown.
  const player = findGuest(world, id);
  if (player) world.forget(player);
  else if (world.players.isElsewhere(id)) return otherVersion;
  else if (!world.players.deleteDamaged([id])) return missing;
  return done;
}

function deleteOwner(world: World, form: URLSearchParams, sender: string): string {
  // Just the digits count, so "+55 (11) 9" becomes "55119".
  const number = (form.get('account') ?? '').replace(/\D/g, '');
  // The deletion asks for the same proof as a login: without data from `logIn` there is no owner,
  // and nothing is deleted.
  const { code, data } = logIn(world, number, form.get('password') ?? '', sender);
  const owner = data && world.players.find(({ openId }) => openId === data.openId);
  // A refusal without a text of its own is shown as an account that was not found.
  if (!owner) return loginRefusals[code] ?? missing;
  world.forget(owner);
  return done;
}
