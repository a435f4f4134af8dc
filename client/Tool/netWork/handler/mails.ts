import { GameMgr } from 'client/Script/game/manager/GameMgr';
import type { Message } from '../protobufBundle/Message';

/** The player's mails, in the order in which they came. */
export const mails = (): Message<'email.EmailInfo'>[] => (GameMgr.ins.gameInfo.emailInfos ??= []);

/** Leaves these out. */
export function setMail(ids: readonly number[]): void {
  GameMgr.ins.gameInfo.emailInfos = mails().filter(({ id }) => !ids.includes(id));
}
