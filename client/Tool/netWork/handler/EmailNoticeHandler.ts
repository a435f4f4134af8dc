/*
 * Puts a mail that the server announces at the end of the player's list; a failure leaves the list
 * alone and shows a tip with its text.
 */
import { showTips } from 'client/Script/game/util/toasts';
import { i18nMgr } from '../../i18n/i18nMgr';
import type { IHandler } from '../IHandler';
import { bundle } from '../protobufBundle/bundle';
import { mails } from './inventory';

/** A new mail. */
export class EmailNoticeHandler implements IHandler {
  execute(data: Uint8Array): void {
    mails().push(bundle.email.EmailInfo.decode(data));
  }

  failed(text: string): void {
    console.warn('A mail could not be delivered');
    showTips(`${i18nMgr.t('tips_mailMail')}: ${text}`);
  }
}
