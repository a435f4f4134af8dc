/*
 * Decodes the answer and leaves the rest to `takeSignIn`, which serves the sign-in boxes too.
 */
import type { IHandler } from '../IHandler';
import { bundle } from '../protobufBundle/bundle';
import { takeSignIn } from './signIn';

/** Today's reward. */
export class SevenDaySignInReceiveHandler implements IHandler {
  execute(data: Uint8Array): void {
    takeSignIn(bundle.systemActivity.TotalDaySignInResp.decode(data));
  }
}
