import type { IHandler } from '../IHandler';
import { bundle } from '../protobufBundle/bundle';
import { reportFailure } from './reportFailure';
import { takeSignIn } from './signIn';

/** A box for so many days of sign-in. */
export class TotalDaySignInReceiveHandler implements IHandler {
  execute(data: Uint8Array, errorMsg?: string | null): void {
    if (errorMsg) reportFailure(errorMsg);
    else takeSignIn(bundle.systemActivity.TotalDaySignInReceiveAwardResp.decode(data));
  }
}
