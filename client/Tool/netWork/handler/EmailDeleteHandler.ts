/*
 * Passes the ids in the server's reply to `setMail`, which takes those mails out.
 */
import type { IHandler } from '../IHandler';
import { bundle } from '../protobufBundle/bundle';
import { setMail } from './inventory';

export class EmailDeleteHandler implements IHandler {
  execute(data: Uint8Array): void {
    setMail(bundle.email.EmailDeleteResp.decode(data).emailIds);
  }
}
