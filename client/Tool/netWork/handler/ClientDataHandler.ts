import type { IHandler } from '../IHandler';
import { bundle } from '../protobufBundle/bundle';

/** Not registered: the client needs no answer to its data. */
export class ClientDataHandler implements IHandler {
  execute(data: Uint8Array, errorMsg?: string | null): void {
    if (!errorMsg) bundle.clientDta.ClientDataResp.decode(data);
  }
}
