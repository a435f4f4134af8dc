import { GameMgr } from 'client/Script/game/manager/GameMgr';
import type { IHandler } from '../IHandler';
import { bundle } from '../protobufBundle/bundle';
import { reportFailure } from './reportFailure';

export class ExchangeNameHandler implements IHandler {
  execute(data: Uint8Array, errorMsg?: string | null): void {
    if (errorMsg) return reportFailure(errorMsg);
    GameMgr.ins.gameInfo.playerInfo.name = bundle.player.ExchangeNameResp.decode(data).name;
  }
}
