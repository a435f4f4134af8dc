import { GameUtil } from 'client/Script/game/util/GameUtil';
import type { IHandler } from '../IHandler';

/** What a developer's command does comes by pushes; only a refusal has something to say. */
export class TestAddHandler implements IHandler {
  execute(_data: Uint8Array, errorMsg?: string | null): void {
    if (errorMsg) GameUtil.showTips(errorMsg);
  }
}
