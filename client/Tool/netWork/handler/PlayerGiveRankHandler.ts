/*
 * Shows the reward and adds the new likes to the player's count for that leaderboard: 5 and 3 more
 * make 8. Without an entry for the leaderboard, no count changes.
 */
import { change } from 'client/Script/game/manager/record';
import { showReward } from 'client/Script/game/util/toasts';
import type { IHandler } from '../IHandler';
import { bundle } from '../protobufBundle/bundle';

/** The player has given likes, and gets something for them. */
export class PlayerGiveRankHandler implements IHandler {
  execute(data: Uint8Array): void {
    const { rankType, giveNum, showReward: gained } = bundle.player.PlayerGiveRankResp.decode(data);
    showReward(gained);
    for (const given of change('playerInfo').playerInfo.allGiveRankMap) {
      if (given.key === rankType) given.value += giveNum;
    }
  }
}
