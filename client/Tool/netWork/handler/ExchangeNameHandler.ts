import { change } from 'client/Script/game/manager/record';
import { GameUtil } from 'client/Script/game/util/GameUtil';
import type { IHandler } from '../IHandler';
import { bundle } from '../protobufBundle/bundle';

export class ExchangeNameHandler implements IHandler {
  execute(data: Uint8Array, errorMsg?: string | null): void {
    if (errorMsg) return GameUtil.showTips(errorMsg);
    change('playerInfo').playerInfo.name = bundle.player.ExchangeNameResp.decode(data).name;
  }
}
