import { GameMgr } from 'client/Script/game/manager/GameMgr';
import { RedPathEnum } from 'client/Script/game/manager/RedDotLogic';
import type { Message } from '../protobufBundle/Message';
import { recount, redraw } from './screens';

/** The player's mails, in the order in which they came. */
export const mails = (): Message<'email.EmailInfo'>[] => (GameMgr.ins.gameInfo.emailInfos ??= []);

export function removeMails(ids: readonly number[]): void {
  GameMgr.ins.gameInfo.emailInfos = mails().filter(({ id }) => !ids.includes(id));
}

/** After each change of the mails. */
export function refreshMails(): void {
  redraw('MailUI');
  recount(RedPathEnum.Root_Mail);
}
