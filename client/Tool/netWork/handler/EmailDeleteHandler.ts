import { RedPathEnum } from 'client/Script/game/manager/RedDotLogic';
import { GameUtil } from 'client/Script/game/util/GameUtil';
import type { IHandler } from '../IHandler';
import { bundle } from '../protobufBundle/bundle';
import { removeMails } from './mails';
import { recount, redraw } from './screens';

export class EmailDeleteHandler implements IHandler {
  execute(data: Uint8Array, errorMsg?: string | null): void {
    if (errorMsg) return GameUtil.showTips(errorMsg);
    removeMails(bundle.email.EmailDeleteResp.decode(data).emailIds);
    recount(RedPathEnum.Root_Mail);
    redraw('MailUI');
  }
}
