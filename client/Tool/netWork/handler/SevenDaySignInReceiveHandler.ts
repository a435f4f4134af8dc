import type { IHandler } from '../IHandler';
import { bundle } from '../protobufBundle/bundle';
import { reportFailure } from './reportFailure';
import { takeSignIn } from './signIn';

/** Today's reward. */
export class SevenDaySignInReceiveHandler implements IHandler {
  execute(data: Uint8Array, errorMsg?: string | null): void {
    if (errorMsg) reportFailure(errorMsg);
    else takeSignIn(bundle.systemActivity.TotalDaySignInResp.decode(data));
  }
}
