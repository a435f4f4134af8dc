import { GameMgr } from 'client/Script/game/manager/GameMgr';
import { RedPathEnum } from 'client/Script/game/manager/RedDotLogic';
import type { Message } from '../protobufBundle/Message';
import { recount, redraw } from './screens';

/** The player's mails, in the order in which they came. */
export const mails = (): Message<'email.EmailInfo'>[] => (GameMgr.ins.gameInfo.emailInfos ??= []);

export function removeMails(ids: readonly number[]): void {
  GameMgr.ins.gameInfo.emailInfos = mails().filter(({ id }) => !ids.includes(id));
}

/** After a mail has come or changed. */
export function refreshMails(): void {
  redraw('MailUI');
  recount(RedPathEnum.Root_Mail);
}
