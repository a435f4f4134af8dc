/*
 * Takes over the player's name from the server's answer, so the record holds what the server has
 * confirmed.
 */
import { change } from 'client/Script/game/manager/record';
import type { IHandler } from '../IHandler';
import { bundle } from '../protobufBundle/bundle';

export class ExchangeNameHandler implements IHandler {
  execute(data: Uint8Array): void {
    change('playerInfo').playerInfo.name = bundle.player.ExchangeNameResp.decode(data).name;
  }
}
