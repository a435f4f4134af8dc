import type { IHandler } from '../IHandler';
import { bundle } from '../protobufBundle/bundle';
import { takeSignIn } from './signIn';

/** A box for so many days of sign-in. */
export class TotalDaySignInReceiveHandler implements IHandler {
  execute(data: Uint8Array): void {
    takeSignIn(bundle.systemActivity.TotalDaySignInReceiveAwardResp.decode(data));
  }
}
