import type { IHandler } from '../IHandler';
import { bundle } from '../protobufBundle/bundle';
import { mails, setMail } from './inventory';

/** A mail has changed: it comes anew, as the last one. */
export class EmailDeleteNoticeHandler implements IHandler {
  execute(data: Uint8Array): void {
    const mail = bundle.email.EmailInfo.decode(data);
    setMail([mail.id]);
    mails().push(mail);
  }
}
