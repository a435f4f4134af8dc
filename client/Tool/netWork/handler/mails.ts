import { change } from 'client/Script/game/manager/record';
import type { Message } from '../protobufBundle/Message';

/** The player's mails, in the order in which they came, to be changed. */
export const mails = (): Message<'email.EmailInfo'>[] => (change('emailInfos').emailInfos ??= []);

/** Leaves these out. */
export function setMail(ids: readonly number[]): void {
  change('emailInfos').emailInfos = mails().filter(({ id }) => !ids.includes(id));
}
